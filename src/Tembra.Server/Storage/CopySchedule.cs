namespace Tembra.Server.Storage;

/// <summary>
/// Has the records copied soon after the start, then every hour and at the end if something has changed. A new school
/// is copied at once, and so is one that has just been mended, or that the last run left without its last copy. Each
/// copy is read through, which is how damage comes out that nobody has met.
/// </summary>
internal sealed class CopySchedule(Records records, DatabaseCopies copies, BackendOptions options)
{
    /// <summary>Long enough to stay out of the way of the application's own start.</summary>
    private static readonly TimeSpan FirstWait = TimeSpan.FromMinutes(1);
    private static readonly TimeSpan Pause = TimeSpan.FromHours(1);

    private readonly ResultUpgrade upgrade = new(records);
    private readonly CancellationTokenSource ending = new();
    private ITimer? timer;

    /// <summary>The first copy is taken in any case: the last run may have been killed before its own.</summary>
    private int? changesCopied;
    private bool hasToldOfRoom;

    /// <param name="isNew">The school, or what is in it since it was mended, is in no copy yet.</param>
    public void Start(bool isNew) =>
        timer = options.Time.CreateTimer(
            _ => Try(CopyChanges, ending.Token),
            null,
            isNew || !copies.AreComplete ? TimeSpan.Zero : FirstWait,
            Pause
        );

    /// <summary>Closes the records, puts them in order and copies them.</summary>
    /// <param name="hurry">Leaves the rest to the next run.</param>
    public async Task End(CancellationToken hurry)
    {
        await ending.CancelAsync().ConfigureAwait(false);
        if (timer is not null)
            await timer.DisposeAsync().ConfigureAwait(false);
        var changes = records.Changes;
        records.Dispose();
        if (changes == changesCopied)
            Try(copies.MarkAsComplete, hurry);
        else if (timer is not null && changes > 0)
            Try(() => copies.TakeLast(hurry), hurry);
    }

    private void Try(Action work, CancellationToken cancel)
    {
        try
        {
            work();
        }
        catch (UnauthorizedAccessException problem)
        {
            options.OnNotice?.Invoke($"Tembra cannot keep copies of its records: {problem.Message}");
            timer?.Change(Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);
        }
        catch (Exception error)
        {
            if (!cancel.IsCancellationRequested)
                options.OnError?.Invoke(error);
        }
    }

    /// <summary>The upgrade comes last: nobody waits for it.</summary>
    private void CopyChanges()
    {
        var changes = records.Changes;
        if (changes == changesCopied)
            return;
        if (copies.Take(ending.Token) != Condition.Sound)
        {
            records.Mend();
            changes = records.Changes;
            copies.Take(ending.Token);
        }
        changesCopied = changes;
        if (copies.LackRoom && !hasToldOfRoom)
        {
            hasToldOfRoom = true;
            options.OnNotice?.Invoke("The disk has too little room for a copy of Tembra's records. Please make some.");
        }
        upgrade.Run(ending.Token);
    }
}
