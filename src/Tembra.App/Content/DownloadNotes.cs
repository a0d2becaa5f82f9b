namespace Tembra.App.Content;

/// <summary>What every download path notes: where it fetches from, how it ended and how fast it went.</summary>
internal static class DownloadNotes
{
    public const string NotEnoughSpace = "Not enough space to download the games. Need to stop the async task";
    public const string CacheIsFull = "Cache is full. we will need to delete some games here.";

    private const int BytesInKilobyte = 1024;

    public static void Starting(string path, string key) =>
        Settings.DebugLog(
            $"{Constants.deviceSerialNumber} || {path} || URL || {FetchablesManager.remoteLoadPath}-{key}",
            Settings.DEBUG_INFO3
        );

    public static void Ended(string path, bool succeeded) =>
        Settings.DebugLog($"|| {path} || Handle {(succeeded ? "Succeeded" : "Failed")}", Settings.DEBUG_INFO1);

    /// <param name="startedAt">On the real-time clock.</param>
    public static void Speed(long bytes, float startedAt)
    {
        var kilobytes = bytes / BytesInKilobyte;
        var speed = kilobytes / (double)Math.Max(Clock.RealTime - startedAt, Clock.RealDelta);
        DataController.dataController.DownloadDataSpeed = speed;
        ContentScreens.Overlay?.DecideOnDownloadSpeedPopupVisibility(speed, kilobytes);
    }
}
