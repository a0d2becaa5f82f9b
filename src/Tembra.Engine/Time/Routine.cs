namespace Tembra.Engine.Time;

/// <summary>
/// An asynchronous method running on the frame loop. Once stopped it is never resumed, whatever it was awaiting,
/// so its <c>finally</c> blocks do not run.
/// </summary>
public sealed class Routine
{
    private readonly Scheduler scheduler;
    private readonly Component? owner;
    private bool stopped;
    private bool finished;

    internal Routine(Scheduler scheduler, Component? owner)
    {
        this.scheduler = scheduler;
        this.owner = owner;
        Context = new RoutineContext(this);
    }

    public bool IsRunning => !finished && !IsStopped;

    internal static Routine Current =>
        (SynchronizationContext.Current as RoutineContext)?.Routine ?? GameLoop.Current.Scheduler.Root;

    internal SynchronizationContext Context { get; }
    internal bool IsStopped => stopped || owner is { IsDestroyed: true };

    /// <summary>Runs at once up to its first wait, and belongs to no object: it outlives scene loads.</summary>
    public static Routine Start(Func<Task> body) => new Routine(GameLoop.Current.Scheduler, null).Begin(body);

    public void Stop() => stopped = true;

    /// <summary>Awaiting a routine waits until it has finished or been stopped.</summary>
    public Wait GetAwaiter() => Wait.Until(() => !IsRunning);

    internal Routine Begin(Func<Task> body)
    {
        Resume(() => _ = Supervise(body));
        return this;
    }

    internal void Resume(Action continuation)
    {
        if (IsStopped)
            return;

        var outer = SynchronizationContext.Current;
        SynchronizationContext.SetSynchronizationContext(Context);
        Log.Guard(continuation);
        SynchronizationContext.SetSynchronizationContext(outer);
    }

    private async Task Supervise(Func<Task> body)
    {
        try
        {
            await body();
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
        finished = true;
    }

    /// <summary>Brings an awaited task's continuation back to the main thread and to its own routine.</summary>
    private sealed class RoutineContext(Routine routine) : SynchronizationContext
    {
        public Routine Routine => routine;

        public override void Post(SendOrPostCallback callback, object? state) =>
            routine.scheduler.Post(routine, () => callback(state));

        public override SynchronizationContext CreateCopy() => this;
    }
}
