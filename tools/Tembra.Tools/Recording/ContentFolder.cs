namespace Tembra.Tools.Recording;

/// <summary>The repository's content folder, as the recording tools write to it.</summary>
public static class ContentFolder
{
    public static string PathOf(string asset) => Path.GetFullPath(asset, Assets.Shipped.Folder);

    /// <summary>The file appears whole or not at all, so an interrupted run can simply be run again.</summary>
    public static void Save(string asset, byte[] bytes)
    {
        var path = PathOf(asset);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path + ".tmp", bytes);
        File.Move(path + ".tmp", path, overwrite: true);
    }
}
