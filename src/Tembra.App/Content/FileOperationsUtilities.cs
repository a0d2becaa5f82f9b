namespace Tembra.App.Content;

/// <summary>Work on the folder trees of the content cache. Safe on a worker.</summary>
public static class FileOperationsUtilities
{
    /// <summary>
    /// Moves every file of a tree to the same place in another. A file that cannot be moved stays behind.
    /// </summary>
    /// <param name="progress">Told the files moved so far and their total.</param>
    /// <returns>Whether every file was moved.</returns>
    public static bool CopyCache(string source, string destination, Action<int, int>? progress = null)
    {
        var files = Directory.GetFiles(source, "*", SearchOption.AllDirectories);
        AppLogs.Debug("Total Files : " + files.Length);

        var moved = 0;
        foreach (var file in files)
        {
            if (!TryMove(file, Path.Combine(destination, Path.GetRelativePath(source, file))))
                continue;
            moved++;
            progress?.Invoke(moved, files.Length);
        }
        return moved == files.Length;
    }

    public static void DeleteDirectory(string path)
    {
        if (Directory.Exists(path))
            Directory.Delete(path, recursive: true);
    }

    /// <summary>Deletes a folder with all in it; a failure is only logged.</summary>
    public static void TryDeleteDirectory(string path) => Try(() => DeleteDirectory(path));

    public static long GetTotalFreeSpace() => DeviceFacts.Current.FreeBytes(Host.Current.DataFolder);

    /// <summary>Deletes every version folder of the cache whose name is not one to keep.</summary>
    public static void DeleteCahceFile(IReadOnlySet<string> keep, string cachePath)
    {
        foreach (var version in VersionFolders(cachePath).Where(version => !keep.Contains(version.Name)))
            TryDeleteDirectory(version.FullName);
    }

    /// <summary>The folders two levels down in the cache; none when it cannot be listed.</summary>
    public static List<DirectoryInfo> VersionFolders(string cachePath)
    {
        List<DirectoryInfo> versions = [];
        if (Directory.Exists(cachePath))
            Try(() =>
                versions = [.. new DirectoryInfo(cachePath).GetDirectories().SelectMany(b => b.GetDirectories())]
            );
        return versions;
    }

    private static bool TryMove(string from, string to)
    {
        if (!File.Exists(to))
            return Try(() => AtomicFile.Move(from, to));

        Settings.DebugLog($"Could not move {from}: the cache already holds a file of that name");
        return false;
    }

    private static bool Try(Action step)
    {
        try
        {
            step();
            return true;
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            Settings.DebugLog(error.ToString(), Settings.DEBUG_ERROR);
            return false;
        }
    }
}
