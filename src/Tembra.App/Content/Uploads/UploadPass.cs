namespace Tembra.App.Content.Uploads;

/// <summary>A queue that offers each entry once a flush, one at a time. What fails waits for the next flush.</summary>
/// <param name="faultPrefix">Begins the log line of an entry that could not be sent.</param>
public abstract class UploadPass<TEntry>(string faultPrefix)
    where TEntry : class
{
    private Routine? pass;

    /// <summary>What waits, oldest first.</summary>
    public abstract IReadOnlyList<TEntry> Pending { get; }

    protected string FaultPrefix => faultPrefix;

    /// <summary>Starts a pass unless one runs. A running pass also reaches entries added meanwhile.</summary>
    public void FlushData()
    {
        if (pass is not { IsRunning: true })
            pass = Routine.Start(Pass);
    }

    /// <summary>Posts the entry, and takes it off the queue when the backend confirms it.</summary>
    protected abstract Task Send(TEntry entry);

    private async Task Pass()
    {
        HashSet<TEntry> offered = [];
        while (Pending.FirstOrDefault(offered.Add) is { } entry)
        {
            try
            {
                await Send(entry);
            }
            catch (Exception error)
            {
                Settings.LogException(FaultPrefix, error);
            }
        }
    }
}
