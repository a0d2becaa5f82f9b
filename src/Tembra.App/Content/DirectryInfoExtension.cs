namespace Tembra.App.Content;

/// <summary>Folder sizes, and the decimal units in which the cache is measured.</summary>
public static class DirectryInfoExtension
{
    private const long BytesInMegabyte = 1_000_000;
    private const float MegabytesInGigabyte = 1000;

    /// <summary>The length of the folder's files; 0 for a missing folder. Downloads may go on meanwhile.</summary>
    public static long GetDirectorySize(this DirectoryInfo? folder, bool recursive = true) =>
        Directory.Exists(folder?.FullName)
            ? folder
                .EnumerateFiles("*", new EnumerationOptions { RecurseSubdirectories = recursive, AttributesToSkip = 0 })
                .Sum(file => file.Exists ? file.Length : 0)
            : 0;

    public static long ConvertMegaByteToBytes(int megabytes) => megabytes * BytesInMegabyte;

    public static int ConvertBytesToMegaBytes(long bytes) => (int)(bytes / BytesInMegabyte);

    public static float ConvertMegabytesToGigabytes(int megabytes) => megabytes / MegabytesInGigabyte;
}
