namespace Tembra.Server.Content;

/// <summary>Something to download: a game, a world or a picture, with the keys that it is asked for by.</summary>
/// <param name="Name">Names its bundle, so it is unique and fit to be a folder's name.</param>
public sealed record ContentItem(
    string Name,
    string Label,
    IReadOnlyList<string> Keys,
    IReadOnlyList<ContentFile> Files
)
{
    /// <summary>For a single asset, the path of its file.</summary>
    public string Asset { get; init; } = "";
}

/// <summary>A file of a bundle. Its bytes are not read, or drawn, until the bundle is asked for.</summary>
/// <param name="Size">Its length; an estimate for a file that is yet to be drawn.</param>
/// <param name="Stamp">Any text that changes when the bytes do.</param>
public sealed record ContentFile(string Path, long Size, string Stamp, Func<byte[]> Read)
{
    /// <summary>Null when the folder has no such file.</summary>
    /// <param name="version">
    /// Of the whole folder. Without one the file's date counts, which changes when it is copied.
    /// </param>
    public static ContentFile? OnDisk(string folder, string path, string? version) =>
        new FileInfo(System.IO.Path.Combine(folder, path)) is { Exists: true } file
            ? new(
                path,
                file.Length,
                version ?? $"{file.Length} {file.LastWriteTimeUtc.Ticks}",
                () => File.ReadAllBytes(System.IO.Path.Combine(folder, path))
            )
            : null;
}
