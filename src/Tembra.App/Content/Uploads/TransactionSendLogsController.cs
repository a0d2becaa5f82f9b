/*
 * Queues support messages and lets the inherited pass post them one by one; an entry leaves the
 * queue only on success, so a later flush offers a failed one again.
 */
namespace Tembra.App.Content.Uploads;

/// <summary>Messages to support that the backend has not confirmed. Each is known by all that it says.</summary>
public sealed class TransactionSendLogsController()
    : UploadPass<TransactionSendLogs>("TransactionSendLogsEmail Exception : ")
{
    private const float waitSeconds = 0.1f;

    /// <summary>
    /// A record without a request, or with id 0, gets null instead of a key.
    /// </summary>
    private readonly RecordFileQueue<TransactionSendLogs> queue = new(
        "TransactionSendLogsEmail",
        record => record.sendLogsRequest is { id: not 0 } request ? Json.Serialize(request) : null
    );

    public override IReadOnlyList<TransactionSendLogs> Pending => queue.Records;

    public void SaveTransactionFile(SendLogsEmailRequestBody request)
    {
        if (request.id != 0)
            queue.Add(new() { sendLogsRequest = request });
    }

    /// <summary>
    /// An exception here skips the removal; the pass logs it and goes on to the next entry.
    /// </summary>
    protected override async Task Send(TransactionSendLogs entry)
    {
        await Wait.RealSeconds(waitSeconds);
        Settings.DebugLog("in sendDataAndCleanQueueSendLogsRequest");
        if ((await new TeacherService().SendEmailToKelboSupport(entry.sendLogsRequest)).success)
            queue.Remove(entry);
    }
}
