namespace Tembra.App.Core.Session;

/// <summary>What device management does for the session store.</summary>
public static class DeviceSeam
{
    public static Func<DataController, bool>? StartUpdate { get; set; }
    public static Func<Task>? Capture { get; set; }
    public static Func<Task>? SendInfo { get; set; }
    public static Func<Task>? SendEvents { get; set; }
    public static CaptureAppLogEvent? RecordEvent { get; set; }
}

/// <summary>Captures and uploads what is known of the device, its application events and its debug logs.</summary>
internal sealed class DeviceReports(DataController store)
{
    public async Task Capture()
    {
        await (DeviceSeam.Capture?.Invoke() ?? Task.CompletedTask);
        store.isDeviceInfoCaptured = true;
    }

    public Task SendInfo() => DeviceSeam.SendInfo?.Invoke() ?? Task.CompletedTask;

    public Task SendEvents() => DeviceSeam.SendEvents?.Invoke() ?? Task.CompletedTask;

    public void RecordEvent(string eventType, string description) =>
        DeviceSeam.RecordEvent?.Invoke(eventType, description);

    public async Task SendDebugLogs()
    {
        if (store.isDebugSyncinProgress || !Constants.logToFile)
            return;
        if (store.user is not { } user)
        {
            Settings.DebugLog("SendDebugLogs || Exception Ex: nobody is signed in", Settings.DEBUG_INFO3);
            return;
        }

        store.isDebugSyncinProgress = true;
        try
        {
            await new TeacherService().UploadAllDebugLogs(user.id);
        }
        finally
        {
            store.isDebugSyncinProgress = false;
        }
    }
}
