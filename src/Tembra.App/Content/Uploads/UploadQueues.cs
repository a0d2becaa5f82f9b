namespace Tembra.App.Content.Uploads;

/// <summary>What the upload queues have in common.</summary>
internal static class UploadQueues
{
    public static void LogAnswer(string prefix, ApiResult answer) =>
        Settings.DebugLog(prefix + Json.Serialize(answer), Settings.DEBUG_INFO1);

    /// <summary>Notes in the device log how a send ended.</summary>
    public static void Report(string what, ApiResult answer) =>
        DataController.RaiseAppEvent(
            AppEventType.sync_event,
            $"{what} - send {(answer.success ? "success" : "failure")}"
        );
}
