using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;

namespace Tembra.Server.Content;

/// <summary>Files that travel as one zip archive. Size and version come from the list alone.</summary>
internal sealed class Bundle
{
    private const int ArchiveOverhead = 22;
    private const int EntryOverhead = 76;
    private const int VersionDigits = 32;

    private readonly List<ContentFile> files;

    public Bundle(string name, IEnumerable<ContentFile> contents, bool isShared)
    {
        files = [.. contents.DistinctBy(file => file.Path).OrderBy(file => file.Path, StringComparer.Ordinal)];
        var listing = string.Join('\n', files.Select(file => $"{file.Path} {file.Stamp}").Prepend(name));

        Name = name;
        IsShared = isShared;
        Size =
            ArchiveOverhead + files.Sum(file => EntryOverhead + 2 * Encoding.UTF8.GetByteCount(file.Path) + file.Size);
        Version = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(listing)))[..VersionDigits];
    }

    public string Name { get; }

    public string Version { get; }

    public long Size { get; }

    public bool IsShared { get; }

    /// <summary>Entries are stored as they are: sound and pictures are compressed already, or small.</summary>
    public byte[] Build()
    {
        using var bytes = new MemoryStream();
        using (var archive = new ZipArchive(bytes, ZipArchiveMode.Create, leaveOpen: true))
        {
            foreach (var file in files)
            {
                using var entry = archive.CreateEntry(file.Path, CompressionLevel.NoCompression).Open();
                entry.Write(file.Read());
            }
        }
        return bytes.ToArray();
    }
}
