/*
 * Sorts waits into two lists and resumes the ripe ones through their routine, which restores its
 * own synchronization context. Background threads hand their answers in through the posted queue,
 * and each pass over a list ends by draining it.
 */
using System.Collections.Concurrent;

namespace Tembra.Engine.Time;

/// <summary>
/// Keeps everything that waits, and resumes it on the main thread in the order in which it began to wait.
/// </summary>
internal sealed class Scheduler
{
    /// <summary>Keeps a sum of frame times from missing its mark by a rounding error.</summary>
    private const double Tolerance = 1e-6;

    private readonly FrameClock clock;
    private readonly List<Sleeper> sleepers = [];
    private readonly List<Sleeper> untilEndOfFrame = [];
    private readonly ConcurrentQueue<(Routine Routine, Action Continuation)> posted = new();
    private readonly object backgroundGate = new();
    private int backgroundJobs;

    public Scheduler(FrameClock clock)
    {
        this.clock = clock;
        Root = new Routine(this, null);
    }

    /// <summary>Stands for all code that runs outside any routine.</summary>
    public Routine Root { get; }

    public void Add(Wait wait, Action continuation)
    {
        // Seconds(0.5) begun at game time 2 is due at 2.499999. Conditions and end-of-frame waits
        // ignore this value.
        var due = wait.Duration + (wait.Kind == WaitKind.GameTime ? clock.Time : clock.RealTime) - Tolerance;
        var list = wait.Kind == WaitKind.EndOfFrame ? untilEndOfFrame : sleepers;
        list.Add(new Sleeper(wait, continuation, Routine.Current, due, clock.Frame));
    }

    public void Post(Routine routine, Action continuation) => posted.Enqueue((routine, continuation));

    public void RunPosted()
    {
        while (posted.TryDequeue(out var next))
            next.Routine.Resume(next.Continuation);
    }

    public void ResumeDue() => Resume(sleepers);

    public void ResumeEndOfFrame() => Resume(untilEndOfFrame);

    public void BeginBackground()
    {
        lock (backgroundGate)
            backgroundJobs++;
    }

    public void EndBackground(Action onMainThread)
    {
        // Queued before the count drops, so once WaitForBackground sees zero, the answers of
        // finished jobs are already in the queue.
        Post(Root, onMainThread);
        lock (backgroundGate)
        {
            backgroundJobs--;
            Monitor.PulseAll(backgroundGate);
        }
    }

    public bool WaitForAnswer(TimeSpan patience)
    {
        lock (backgroundGate)
            return !posted.IsEmpty || Monitor.Wait(backgroundGate, patience);
    }

    public bool WaitForBackground(TimeSpan patience)
    {
        lock (backgroundGate)
        {
            // Patience starts afresh after each pulse, so it bounds the gap between finished jobs
            // and not the whole wait.
            while (backgroundJobs > 0)
                if (!Monitor.Wait(backgroundGate, patience))
                    return false;
            return true;
        }
    }

    private void Resume(List<Sleeper> list)
    {
        // A continuation may wait again and append to this list, so the count is fixed first and
        // the newcomer is left for the next pass. With A, B, C where only B is due and waits
        // again, the list becomes A, C, C, B, and removing one entry at index 2 leaves A, C, B.
        var (count, kept) = (list.Count, 0);
        for (var i = 0; i < count; i++)
        {
            var sleeper = list[i];
            if (sleeper.Routine.IsStopped || sleeper.Wait.Owner is { IsDestroyed: true })
                continue;
            if (IsDue(sleeper))
                sleeper.Routine.Resume(sleeper.Continuation);
            else
                list[kept++] = sleeper;
        }
        list.RemoveRange(kept, count - kept);
        RunPosted();
    }

    /// <summary>
    /// The frame check holds back a wait of zero seconds, such as NextFrame, whose due time has
    /// already passed when it is added.
    /// </summary>
    private bool IsDue(in Sleeper sleeper) =>
        sleeper.Wait.Kind switch
        {
            WaitKind.GameTime => clock.Frame > sleeper.Frame && clock.Time >= sleeper.Due,
            WaitKind.RealTime => clock.Frame > sleeper.Frame && clock.RealTime >= sleeper.Due,
            WaitKind.Condition => Holds(sleeper),
            _ => true,
        };

    private static bool Holds(in Sleeper sleeper)
    {
        try
        {
            return sleeper.Wait.IsCompleted;
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
            // Returning true takes the failed wait off the list, and the stopped routine ignores
            // its continuation. Root is spared because stopping it would silence all code outside
            // routines, background answers included.
            if (sleeper.Routine != GameLoop.Current.Scheduler.Root)
                sleeper.Routine.Stop();
            return true;
        }
    }

    private readonly record struct Sleeper(Wait Wait, Action Continuation, Routine Routine, double Due, long Frame);
}
