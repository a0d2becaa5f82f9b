using System.Buffers;
using System.Diagnostics.CodeAnalysis;

namespace Tembra.App.Core;

/// <summary>
/// Turns text from a server into a file name that can neither leave its folder nor replace our own files.
/// </summary>
public static class SafeFileName
{
    private const int MaxLength = 200;

    private static readonly SearchValues<char> Forbidden = SearchValues.Create("/\\:*?\"<>|");
    private static readonly string[] OwnExtensions =
    [
        DataSaver.RecordExtension,
        DataSaver.UnreadableExtension,
        ".json",
        ".log",
        AtomicFile.TemporaryExtension,
    ];
    private static readonly string[] OwnNames = ["gameList.txt", "tembra_db", DebugLogFiles.FolderName];

    /// <summary>Whether the text is one plain file or folder name.</summary>
    public static bool IsPlain([NotNullWhen(true)] string? name) =>
        name is { Length: > 0 and <= MaxLength }
        && !name.AsSpan().ContainsAny(Forbidden)
        && !name.Contains("..")
        && !name.Any(char.IsControl)
        && name[^1] is not ('.' or ' ');

    /// <summary>Whether the text is a plain name that none of the application's own files can have.</summary>
    public static bool IsSafe([NotNullWhen(true)] string? name) =>
        IsPlain(name)
        && !OwnExtensions.Any(own => name.EndsWith(own, StringComparison.OrdinalIgnoreCase))
        && !OwnNames.Any(own => name.StartsWith(own, StringComparison.OrdinalIgnoreCase));

    /// <summary>What follows the last "/" of an address, without its query; null when that is not safe.</summary>
    public static string? Of(string? address) =>
        address?.Split('?')[0] is { } place && place[(place.LastIndexOf('/') + 1)..] is var name && IsSafe(name)
            ? name
            : null;

    /// <summary>The full path at which a downloaded file is kept; null when its name is not safe.</summary>
    public static string? InDataFolder(string? address, string prefix = "") =>
        Of(address) is { } name && IsSafe(prefix + name) ? Settings.LocalDataPath + prefix + name : null;
}
