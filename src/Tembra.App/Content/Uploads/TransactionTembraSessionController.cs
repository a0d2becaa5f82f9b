namespace Tembra.App.Content.Uploads;

/// <summary>
/// Finished games that the backend has not confirmed. A new one is sent at once; those that failed go again together,
/// oldest first, on a <see cref="RetrySchedule"/> for as long as the backend answers.
/// </summary>
public sealed class TransactionTembraSessionController
{
    private const string LogPrefix = "TransactionControllerTembraSession || OnTembraSessionsResponse || ";
    private const int TooManyRequests = 429;

    /// <summary>A child waits no longer than this for their results to be taken in.</summary>
    private const double Patience = 3;

    private readonly RecordFileQueue<TransactionTembraSession> queue = new(
        "transactionsession",
        record =>
            record.tembraSession is { child_user_id: >= 1 } played
                ? (played.child_user_id, played.game_id, played.start_date)
                : null
    );
    private readonly RetrySchedule schedule = new();
    private readonly HashSet<TransactionTembraSession> inFlight = [];
    private (TransactionTembraSession Record, Component Game)? ending;
    private double? sendDueAt;
    private double quietUntil;
    private bool isSending;

    public IEnumerable<TembraSession> Pending => queue.Records.Select(record => record.tembraSession);

    public void AddAndSave(TembraSession session) => Queue(session);

    /// <summary>
    /// Saves the result of a game that still plays its ending. Only once that game has gone is it sent from here.
    /// </summary>
    public void Keep(TembraSession session, Component game) => ending = (Queue(session), game);

    /// <summary>
    /// Sends after the schedule's current wait, also while a game is held, unless a send is due sooner already.
    /// </summary>
    public void FlushData()
    {
        var isWaiting = sendDueAt is not null;
        sendDueAt = Math.Min(sendDueAt ?? double.MaxValue, Clock.RealTime + schedule.waitSeconds);
        if (!isWaiting)
            Routine.Start(SendDataAndCleanQueueSessions);
    }

    /// <summary>
    /// Queues a session and sends it at once, whatever has become of older ones. A child waits for the answer.
    /// </summary>
    public async Task<TembraSessionResponse> AddAndSend(TembraSession session)
    {
        var answer = await Send(Queue(session), SecondTry.Of);
        if ((answer.IsAccepted || answer.statusCode != 0) && Pending.Any())
            FlushData();
        return answer;
    }

    /// <summary>
    /// Sends what the child has played, before the backend is asked what comes next. Whatever takes longer goes on by
    /// itself, also when the screen that waits for it has gone.
    /// </summary>
    public async Task Deliver(int child)
    {
        var sending = Routine.Start(() => SendResultsOf(child));
        var end = Clock.RealTime + Patience;
        await Wait.While(() => sending.IsRunning && Clock.RealTime < end);
    }

    /// <summary>The child's reward counter by what is still on its way; null when nothing is.</summary>
    public int? StarsOf(int child) => ResultsOf(child).LastOrDefault()?.tembraSession.reward_counter;

    private IEnumerable<TransactionTembraSession> ResultsOf(int child) =>
        queue.Records.Where(record => record.tembraSession.child_user_id == child);

    private TransactionTembraSession Queue(TembraSession session)
    {
        Settings.DebugLog("Transaction: Save");
        var record = new TransactionTembraSession { tembraSession = session };
        queue.Add(record);
        schedule.Reset();
        return record;
    }

    private async Task SendDataAndCleanQueueSessions()
    {
        await Wait.Until(() => Clock.RealTime >= sendDueAt && Clock.RealTime >= quietUntil && !isSending);
        sendDueAt = null;
        if (!Pending.Any())
        {
            await RefreshTeacher();
            return;
        }

        if (await SendPending() is not { } status)
            return;
        if (status == 0)
        {
            Settings.DebugLog(LogPrefix + "Failure bcoz of Internet  || No Retry ");
            return;
        }

        schedule.Step();
        Settings.DebugLog($"{LogPrefix}Failure  || Next Retry wait in seconds : {schedule.waitSeconds}");
        FlushData();
    }

    /// <summary>With nothing to send, the signed-in adult's learning-track record is refreshed instead.</summary>
    private static async Task RefreshTeacher()
    {
        if (dataController?.user is { } user)
            await new TeacherService().FetchTeacher(user.id);
    }

    /// <summary>
    /// A session on which the backend fails, or which it never answers, stays without holding up the others.
    /// </summary>
    /// <returns>Null when all were confirmed; 0 when the others had no answer; else the status of a failure.</returns>
    private async Task<long?> SendPending()
    {
        isSending = true;
        queue.SaveAgain();
        try
        {
            long? status = null;
            foreach (var record in queue.Records)
            {
                if (!IsFree(record) || await Send(record, post => post()) is not { IsAccepted: false } answer)
                    continue;

                status = Math.Max(status ?? 0, answer.statusCode);
                if (answer.statusCode == TooManyRequests || Clock.RealTime < quietUntil)
                    break;
            }
            return status;
        }
        finally
        {
            isSending = false;
        }
    }

    private async Task SendResultsOf(int child)
    {
        foreach (var record in ResultsOf(child))
        {
            await Wait.While(() => inFlight.Contains(record));
            if (
                IsFree(record)
                && await Send(record, post => post()) is { IsAccepted: false, statusCode: 0 or TooManyRequests }
            )
                return;
        }
    }

    /// <summary>Whether the record still waits, and nobody else is about to send it.</summary>
    private bool IsFree(TransactionTembraSession record) =>
        queue.Records.Contains(record)
        && !inFlight.Contains(record)
        && !(ending is var (kept, game) && kept == record && game.IsAlive());

    /// <summary>
    /// The backend may have the child's newest result already, though its answer got lost. An older one that comes
    /// later must not set the stars back.
    /// </summary>
    private Task<TembraSessionResponse> Post(TembraSession session)
    {
        session.reward_counter = StarsOf(session.child_user_id) ?? session.reward_counter;
        return new ChildService().SendSession(session);
    }

    private async Task<TembraSessionResponse> Send(
        TransactionTembraSession record,
        Func<Func<Task<TembraSessionResponse>>, Task<TembraSessionResponse>> make
    )
    {
        Settings.DebugLog("in sendDataAndCleanQueueSessions");
        inFlight.Add(record);
        var answer = await make(() => Post(record.tembraSession));
        inFlight.Remove(record);
        quietUntil = Math.Max(
            quietUntil,
            Clock.RealTime + Math.Min(answer.Undelivered?.RetryAfter ?? 0, RetrySchedule.LongestWait)
        );
        Settings.LogAnswer("Transaction Session Controller || OnTembraSessionsResponse: ", answer);
        UploadQueues.Report("Child Session", answer);

        if (answer.IsAccepted)
        {
            // The child's older results are late from now on. With this counter, neither the newest that waits nor a
            // backend that takes each for the latest sets the stars back.
            foreach (var late in ResultsOf(record.tembraSession.child_user_id).TakeWhile(other => other != record))
            {
                late.tembraSession.reward_counter = record.tembraSession.reward_counter;
                queue.Add(late);
            }
            queue.Remove(record);
            schedule.Reset();
            Settings.DebugLog(LogPrefix + "Success ");
        }
        return answer;
    }
}
