namespace Tembra.App.Content.Uploads;

/// <summary>
/// Finished games that the backend has not confirmed. They go oldest first, one at a time, and after a failure that
/// the backend answered they go again on a <see cref="RetrySchedule"/>.
/// </summary>
public sealed class TransactionTembraSessionController
{
    private const string LogPrefix = "TransactionControllerTembraSession || OnTembraSessionsResponse || ";
    private const int TooManyRequests = 429;

    private readonly RecordFileQueue<TransactionTembraSession> queue = new(
        "transactionsession",
        record => record.tembraSession.child_user_id >= 1
    );
    private readonly RetrySchedule schedule = new();
    private readonly Dictionary<TembraSession, TembraSessionResponse?> awaited = [];
    private double? sendDueAt;
    private bool isSending;

    public IEnumerable<TembraSession> Pending => queue.Records.Select(record => record.tembraSession);

    public void AddAndSave(TembraSession session)
    {
        Settings.DebugLog("Transaction: Save", Settings.DEBUG_INFO2);
        queue.Add(new TransactionTembraSession { tembraSession = session });
        schedule.Reset();
    }

    /// <summary>Sends after the schedule's current wait, in game time, unless a send is due sooner already.</summary>
    public void FlushData()
    {
        var isWaiting = sendDueAt is not null;
        sendDueAt = Math.Min(sendDueAt ?? double.MaxValue, Clock.Time + schedule.waitSeconds);
        if (!isWaiting)
            Routine.Start(SendDataAndCleanQueueSessions);
    }

    /// <summary>Queues a session and sends it at once, after any older ones. A failure waits for the next flush.</summary>
    /// <returns>The answer to this session, or the failure that kept it from being sent.</returns>
    public async Task<TembraSessionResponse> AddAndSend(TembraSession session)
    {
        AddAndSave(session);
        awaited[session] = null;
        await Wait.While(() => isSending);
        var failure = awaited[session] is null ? await SendPending() : null;
        awaited.Remove(session, out var answer);
        return answer ?? failure ?? new TembraSessionResponse();
    }

    private async Task SendDataAndCleanQueueSessions()
    {
        await Wait.Until(() => Clock.Time >= sendDueAt && !isSending);
        sendDueAt = null;
        if (!Pending.Any())
        {
            await UploadQueues.RefreshTeacher();
            return;
        }

        if (await SendPending() is not { } failure)
            return;
        if (failure.statusCode == 0)
        {
            Settings.DebugLog(LogPrefix + "Failure bcoz of Internet  || No Retry ", Settings.DEBUG_INFO1);
            return;
        }

        schedule.Step();
        Settings.DebugLog(
            $"{LogPrefix}Failure  || Next Retry wait in seconds : {schedule.waitSeconds}",
            Settings.DEBUG_INFO1
        );
        FlushData();
    }

    /// <summary>A session that is refused stays, but does not hold up later ones: it may be another teacher's.</summary>
    /// <returns>The last failure; null when all were confirmed.</returns>
    private async Task<TembraSessionResponse?> SendPending()
    {
        isSending = true;
        try
        {
            TembraSessionResponse? failure = null;
            foreach (var record in queue.Records)
            {
                if (await Send(record) is not { success: false } answer)
                    continue;

                failure = answer;
                if (answer.statusCode is 0 or TooManyRequests or >= 500)
                    break;
            }
            return failure;
        }
        finally
        {
            isSending = false;
        }
    }

    private async Task<TembraSessionResponse> Send(TransactionTembraSession record)
    {
        Settings.DebugLog("in sendDataAndCleanQueueSessions", Settings.DEBUG_INFO2);
        var answer = await new ChildService().SendSession(record.tembraSession);
        UploadQueues.LogAnswer("Transaction Session Controller || OnTembraSessionsResponse: ", answer);
        UploadQueues.Report("Child Session", answer);

        if (awaited.ContainsKey(record.tembraSession))
            awaited[record.tembraSession] = answer;
        if (answer.success)
        {
            queue.Remove(record);
            schedule.Reset();
            Settings.DebugLog(LogPrefix + "Success ", Settings.DEBUG_INFO1);
        }
        return answer;
    }
}
