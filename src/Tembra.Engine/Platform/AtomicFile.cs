using System.Text;

namespace Tembra.Engine.Platform;

/// <summary>
/// The one way files are saved, moved and deleted. A reader, or a crash, sees the old content or the new and never a
/// part of either. Safe on any thread.
/// </summary>
public static class AtomicFile
{
    /// <summary>Ends the name of a file that is still being written.</summary>
    public const string TemporaryExtension = ".tmp";

    public static void WriteText(string path, string text) => Write(path, Encoding.UTF8.GetBytes(text));

    public static void Write(string path, byte[] bytes) => Write(path, stream => stream.Write(bytes));

    /// <summary>
    /// Replaces the file with what <paramref name="write"/> produces, making its folder when missing.
    /// </summary>
    public static void Write(string path, Action<Stream> write)
    {
        using var draft = new FileDraft(path);
        write(draft.Stream);
        draft.Commit();
    }

    /// <summary>Moves a file over whatever is at the destination.</summary>
    public static void Move(string from, string to)
    {
        Announce(FileOperation.Replace, to);
        CreateFolderOf(to);
        File.Move(from, to, overwrite: true);
    }

    /// <returns>Whether there was a file to delete.</returns>
    public static bool Delete(string path)
    {
        if (!File.Exists(path))
            return false;

        Announce(FileOperation.Delete, path);
        File.Delete(path);
        return true;
    }

    /// <summary>Tells the failures of a disk, which callers expect, from faults in the program.</summary>
    public static bool IsDiskFailure(Exception error) => error is IOException or UnauthorizedAccessException;

    internal static void Announce(FileOperation operation, string path) =>
        Host.Current.Find<IFileMonitor>()?.Before(operation, path);

    internal static void CreateFolderOf(string path) =>
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
}
