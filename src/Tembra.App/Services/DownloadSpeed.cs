namespace Tembra.App.Services;

/// <summary>Tells the session and the overlay how fast the last download was.</summary>
internal static class DownloadSpeed
{
    private const int BytesInKilobyte = 1024;

    /// <param name="startedAt">On the real-time clock. What is done within a frame counts as having taken one.</param>
    /// <returns>Kilobytes, and kilobytes a second.</returns>
    public static (long Size, double Speed) Report(long bytes, double startedAt)
    {
        var size = bytes / BytesInKilobyte;
        var speed = size / Math.Max(Clock.RealTime - startedAt, Clock.RealDelta);
        dataController.DownloadDataSpeed = speed;
        overlayController?.DecideOnDownloadSpeedPopupVisibility(speed, size);
        return (size, speed);
    }
}
