/*
 * Writes the start and end log lines of a download and holds messages about lack of room; callers
 * pass the path name that tells their lines apart. The remote load path is read at each call.
 */
namespace Tembra.App.Content;

/// <summary>What every download path notes: where it fetches from, and how it ended.</summary>
internal static class DownloadNotes
{
    public const string NotEnoughSpace = "Not enough space to download the games. Need to stop the async task";
    public const string CacheIsFull = "Cache is full. we will need to delete some games here.";

    public static void Starting(string path, string key) =>
        Settings.DebugLog(
            $"{Constants.deviceSerialNumber} || {path} || URL || {FetchablesManager.remoteLoadPath}-{key}"
        );

    public static void Ended(string path, bool succeeded) =>
        Settings.DebugLog($"|| {path} || Handle {(succeeded ? "Succeeded" : "Failed")}");
}
