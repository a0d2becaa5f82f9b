namespace Tembra.Engine.Platform;

/// <summary>A place that holds content files, addressed by paths such as "pictures/zebra.svg".</summary>
public interface IAssetSource
{
    bool Exists(string path);

    /// <summary>The file's bytes, or null when this source lacks it.</summary>
    Stream? Open(string path);
}

/// <summary>Read-only content: whatever has been mounted, latest first, and then the shipped content folder.</summary>
public static class Assets
{
    private static IAssetSource[] mounted = [];

    /// <summary>The content folder beside the program or, in a checkout, at the root of the repository.</summary>
    public static FolderAssets Shipped { get; } = new(FindContentFolder());

    public static void Mount(IAssetSource source) => mounted = [source, .. mounted];

    public static void Unmount(IAssetSource source) => mounted = [.. mounted.Where(other => other != source)];

    public static void UnmountAll() => mounted = [];

    public static bool Exists(string path) => mounted.Any(source => source.Exists(path)) || Shipped.Exists(path);

    public static Stream? Open(string path)
    {
        foreach (var source in mounted)
            if (source.Open(path) is { } stream)
                return stream;
        return Shipped.Open(path);
    }

    public static byte[]? ReadBytes(string path)
    {
        using var stream = Open(path);
        if (stream is null)
            return null;
        using var bytes = new MemoryStream();
        stream.CopyTo(bytes);
        return bytes.ToArray();
    }

    public static string? ReadText(string path)
    {
        if (Open(path) is not { } stream)
            return null;
        using var reader = new StreamReader(stream);
        return reader.ReadToEnd();
    }

    private static string FindContentFolder()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
        {
            var content = Path.Combine(folder.FullName, "content");
            if (Directory.Exists(content))
                return content;
        }
        return Path.Combine(AppContext.BaseDirectory, "content");
    }
}

/// <summary>The files below one folder.</summary>
public sealed class FolderAssets(string folder) : IAssetSource
{
    public string Folder { get; } = Path.GetFullPath(folder);

    public bool Exists(string path) => Locate(path) is not null;

    public Stream? Open(string path) => Locate(path) is { } file ? File.OpenRead(file) : null;

    private string? Locate(string path)
    {
        var file = Path.GetFullPath(path, Folder);
        var inside = Path.TrimEndingDirectorySeparator(Folder) + Path.DirectorySeparatorChar;
        return file.StartsWith(inside, StringComparison.Ordinal) && File.Exists(file) ? file : null;
    }
}
