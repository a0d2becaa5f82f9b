using System.Security.Cryptography;
using System.Text;

namespace Tembra.Server.Content;

/// <summary>
/// The catalogue as an earlier start made it, so that the same content need not be listed and sorted again.
/// </summary>
internal sealed class SavedCatalog(BackendOptions options)
{
    private readonly string path = Path.Combine(options.Folder, "catalog");

    /// <summary>Null when there is none, or when it is damaged or of other content.</summary>
    public byte[]? Read() =>
        Attempt(() =>
            File.Exists(path)
            && File.ReadAllBytes(path) is { Length: > SHA256.HashSizeInBytes } bytes
            && bytes[SHA256.HashSizeInBytes..] is var catalog
            && Seal(catalog).SequenceEqual(bytes[..SHA256.HashSizeInBytes])
                ? catalog
                : null
        );

    public void Write(byte[] catalog) =>
        Attempt(() =>
        {
            Directory.CreateDirectory(options.Folder);
            File.WriteAllBytes(path, [.. Seal(catalog), .. catalog]);
            return catalog;
        });

    /// <summary>It can be done without, so a failing disk is only reported.</summary>
    private byte[]? Attempt(Func<byte[]?> work)
    {
        try
        {
            return options.ContentVersion is null ? null : work();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            options.OnError?.Invoke(error);
            return null;
        }
    }

    private byte[] Seal(byte[] catalog) =>
        HMACSHA256.HashData(Encoding.UTF8.GetBytes(options.ContentVersion!), catalog);
}
