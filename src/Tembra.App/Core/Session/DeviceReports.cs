/*
 * Capture gathers the device's facts and, if someone is signed in, sends them; the event log
 * follows a successful send. Debug logs go their own way through SendDebugLogs, which needs a
 * signed-in user. Progress is kept in flags on the store, where other code can see it.
 */
using Tembra.App.Device;

namespace Tembra.App.Core.Session;

/// <summary>Captures and uploads what is known of the device, its application events and its debug logs.</summary>
internal sealed class DeviceReports(DataController store)
{
    public async Task Capture()
    {
        Settings.DebugLog("In SilentCaptureDeviceInfo CAPTURE STARTED  bool :" + store.isDeviceInfoCaptured);
        Preferences.SetInt(PlayerPrefsConstants.ToCaptureDeviceInfo, 1);
        var captured = await TryCapture();
        if (captured)
            Settings.DebugLog(
                "In OncallBackRecievedCalculateNetSpeed isDeviceInfoCaptured :" + store.isDeviceInfoCaptured
            );
        // Set even after a failed capture, so it tells that an attempt has ended, not that it
        // succeeded. Sending depends on the local result instead.
        store.isDeviceInfoCaptured = true;
        if (captured && store.user is not null)
            await SendInfo();
    }

    /// <summary>The event log follows whenever the backend has answered.</summary>
    public async Task SendInfo()
    {
        Settings.DebugLog("DataController || SendDeviceInfo");
        if (await new DeviceReport().SendDeviceInfo(logPrefix: "DataController || "))
            await SendEvents();
    }

    public Task SendEvents() => DeviceLogsService.SendDeviceLogs(prune: true);

    public async Task SendDebugLogs()
    {
        // The flag is checked and set with no await in between, so a call made during an upload
        // returns at once.
        if (store.isDebugSyncinProgress || !Constants.logToFile)
            return;
        // Kept in a local, so the check and the upload use the same user.
        if (store.user is not { } user)
        {
            Settings.DebugLog("SendDebugLogs || Exception Ex: nobody is signed in");
            return;
        }

        store.isDebugSyncinProgress = true;
        // The flag is reset even when the upload throws, or no later upload could start; the
        // exception still reaches the caller.
        try
        {
            await new TeacherService().UploadAllDebugLogs(user.id);
        }
        finally
        {
            store.isDebugSyncinProgress = false;
        }
    }

    private static async Task<bool> TryCapture()
    {
        // Turns a failure into false, so Capture can finish. If the local facts fail, the network
        // is not tried.
        try
        {
            var report = new DeviceReport();
            await report.CaptureLocalFacts();
            await report.CaptureNetwork();
            return true;
        }
        catch (Exception error)
        {
            Settings.LogException("In CaptureDeviceInfo Coroutine Exception:", error, Settings.DEBUG_INFO2);
            return false;
        }
    }
}
