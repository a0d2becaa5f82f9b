namespace Tembra.App.Content.Uploads;

/// <summary>What the upload queues have in common.</summary>
internal static class UploadQueues
{
    /// <summary>Notes in the device log how a send ended.</summary>
    public static void Report(string what, ApiResult answer) =>
        DataController.RaiseAppEvent(
            AppEventType.sync_event,
            $"{what} - send {(answer.success ? "success" : "failure")}"
        );
}
