namespace Tembra.Server.Storage;

/// <summary>
/// Has the database copied soon after the start, then every hour and at the end if something has changed. A new school
/// is copied at once, so that there is never one without a copy.
/// </summary>
internal sealed class CopySchedule(Database database, DatabaseCopies copies, BackendOptions options) : IDisposable
{
    private const int Never = -1;

    /// <summary>Long enough to stay out of the way of the application's own start.</summary>
    private static readonly TimeSpan FirstWait = TimeSpan.FromMinutes(1);
    private static readonly TimeSpan Pause = TimeSpan.FromHours(1);

    private Timer? timer;

    /// <summary>The first copy is taken in any case: the last run may have been killed before its own.</summary>
    private int changesCopied = Never;

    public void Start(bool hasNewSchool) =>
        timer = new Timer(_ => CopyChanges(), null, hasNewSchool || !copies.Exist ? TimeSpan.Zero : FirstWait, Pause);

    public void Dispose()
    {
        if (timer is null)
            return;

        using var ended = new ManualResetEvent(false);
        timer.Dispose(ended);
        ended.WaitOne();
        timer = null;
        if (database.Changes > 0)
            CopyChanges();
    }

    private void CopyChanges()
    {
        try
        {
            var changes = database.Changes;
            if (changes == changesCopied)
                return;
            copies.Take();
            changesCopied = changes;
        }
        catch (Exception error)
        {
            options.OnError?.Invoke(error);
        }
    }
}
