namespace Tembra.Engine.Time;

/// <summary>Work off the main thread whose answer arrives on it, at the start of a frame.</summary>
public static class Background
{
    public static Task<T> Run<T>(Func<T> work) => Track(Task.Run(work));

    public static Task Run(Action work) => Track(Task.Run(work));

    /// <summary>Runs asynchronous work whose own awaits stay off the main thread.</summary>
    public static Task<T> Run<T>(Func<Task<T>> work) => Track(Task.Run(work));

    /// <summary>Follows a task that is already under way and does not itself need the main thread.</summary>
    public static Task<T> Track<T>(Task<T> work)
    {
        var answer = new TaskCompletionSource<T>();
        WhenDone(work, () => answer.SetFromTask(work));
        return answer.Task;
    }

    /// <inheritdoc cref="Track{T}"/>
    public static Task Track(Task work)
    {
        var answer = new TaskCompletionSource();
        WhenDone(work, () => answer.SetFromTask(work));
        return answer.Task;
    }

    private static void WhenDone(Task work, Action onMainThread)
    {
        var scheduler = GameLoop.Current.Scheduler;
        scheduler.BeginBackground();
        work.ContinueWith(_ => scheduler.EndBackground(onMainThread), TaskScheduler.Default);
    }
}
