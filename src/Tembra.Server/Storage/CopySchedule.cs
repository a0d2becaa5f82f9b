using Microsoft.Data.Sqlite;

namespace Tembra.Server.Storage;

/// <summary>
/// Has the database copied soon after the start, then every hour and at the end if something has changed. A new school
/// is copied at once, so that there is never one without a copy. Each copy is read through, which is how damage comes out
/// that the start has not seen.
/// </summary>
internal sealed class CopySchedule(Database database, DatabaseCopies copies, BackendOptions options)
{
    private const int Never = -1;

    /// <summary>Long enough to stay out of the way of the application's own start.</summary>
    private static readonly TimeSpan FirstWait = TimeSpan.FromMinutes(1);
    private static readonly TimeSpan Pause = TimeSpan.FromHours(1);

    private readonly ResultUpgrade upgrade = new(database);
    private readonly CancellationTokenSource ending = new();
    private readonly Lock atWork = new();
    private ITimer? timer;

    /// <summary>The first copy is taken in any case: the last run may have been killed before its own.</summary>
    private int changesCopied = Never;

    public void Start(bool hasNewSchool) =>
        timer = options.Time.CreateTimer(
            _ => Work(),
            null,
            hasNewSchool || !copies.Exist ? TimeSpan.Zero : FirstWait,
            Pause
        );

    /// <summary>Looks at once whether the database is damaged.</summary>
    public void Hurry()
    {
        changesCopied = Never;
        timer?.Change(TimeSpan.Zero, Pause);
    }

    /// <param name="hurry">Leaves the rest to the next run.</param>
    public async Task End(CancellationToken hurry)
    {
        if (timer is null)
            return;

        await ending.CancelAsync().ConfigureAwait(false);
        await timer.DisposeAsync().ConfigureAwait(false);
        timer = null;
        if (database.Changes > 0)
            Try(
                () =>
                {
                    if (database.IsMostlyFree)
                        database.Shrink(hurry);
                    CopyChanges(hurry);
                },
                hurry
            );
    }

    private void Work()
    {
        if (!atWork.TryEnter())
            return;
        try
        {
            Try(
                () =>
                {
                    if (!IsKeptUp())
                        Restore();
                },
                ending.Token
            );
        }
        finally
        {
            atWork.Exit();
        }
    }

    private void Try(Action work, CancellationToken cancel)
    {
        try
        {
            work();
        }
        catch (Exception error)
        {
            if (!cancel.IsCancellationRequested)
                options.OnError?.Invoke(error);
        }
    }

    /// <returns>False if the database turns out to be damaged.</returns>
    private bool IsKeptUp()
    {
        try
        {
            upgrade.Run(ending.Token);
            return CopyChanges(ending.Token);
        }
        catch (SqliteException error) when (Examination.FindsDamage(error))
        {
            return false;
        }
    }

    private bool CopyChanges(CancellationToken cancel)
    {
        var changes = database.Changes;
        if (changes == changesCopied)
            return true;
        if (!copies.Take(cancel))
            return false;
        changesCopied = changes;
        return true;
    }

    private void Restore()
    {
        string? notice = null;
        try
        {
            database.Replace(() => notice = copies.RestoreIfDamaged(waits: false));
        }
        catch (Exception problem) when (problem is IOException or SqliteException)
        {
            notice = problem.Message;
            timer?.Change(Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);
        }
        if (notice is not null)
            options.OnNotice?.Invoke(notice);
    }
}
