using System.Diagnostics;
using Tembra.Desktop.Devices;
using Tembra.Desktop.Display;

namespace Tembra.Desktop;

/// <summary>
/// Steps the loop at the display's pace. It draws only what has changed, and sleeps for the rest of each frame.
/// </summary>
internal sealed class FramePump(Window window, Speakers speakers, GameLoop loop)
{
    /// <summary>Where the display sets the pace, the sleep before it ends a little short of its beat.</summary>
    private const double ShareBeforeBeat = 0.9;

    /// <summary>A screen that has stood still for so many frames is looked at only on every second beat.</summary>
    private const int FramesUntilStill = 20;
    private const double StillFrameShare = 2;

    /// <summary>By then the first page stands, unless its answers are still on their way.</summary>
    private static readonly TimeSpan StartUp = TimeSpan.FromSeconds(3);

    private long opened;
    private bool hasStarted;
    private long lastStep;

    /// <summary>When the next frame is due.</summary>
    private long due;

    /// <summary>How many frames in a row have changed nothing, up to <see cref="FramesUntilStill"/>.</summary>
    private int undrawn;

    /// <summary>Shows the window with the first frame of a scene.</summary>
    public void Open(SceneRecipe scene)
    {
        SceneLoader.Load(scene);
        loop.Step(0);
        window.Show();
        Draw();

        // Drawn only now, while the backend is still starting, it keeps nobody waiting.
        WindowIcon.PutOn(window);
    }

    /// <summary>Runs until the window is closed.</summary>
    public void Run() => RunWhile(() => true);

    /// <summary>Runs until some work that goes on elsewhere is over, whether or not it succeeds.</summary>
    /// <returns>False if the window has been closed before.</returns>
    public bool RunUntil(Task work)
    {
        // Its end is an answer, and so does not wait for the next frame.
        _ = Background.Track(work.ContinueWith(_ => { }, TaskScheduler.Default));
        return RunWhile(() => !work.IsCompleted);
    }

    private bool RunWhile(Func<bool> goesOn)
    {
        opened = lastStep = due = Stopwatch.GetTimestamp();
        using var events = new EventReader(window, speakers, loop.Input, whileHeld: RunFrameIfDue);
        while (goesOn())
        {
            if (!events.ReadAll())
                return false;
            speakers.Recover();
            Rest(until: RunFrame());
        }
        return true;
    }

    /// <returns>When the next frame is due.</returns>
    private long RunFrame()
    {
        WindowFocus.Current.CanBeSeen = window.CanBeSeen;
        var start = Step();
        if (!hasStarted && Stopwatch.GetElapsedTime(opened) > StartUp)
            EndStart();
        var draws = loop.NeedsDrawing && WindowFocus.Current.CanBeSeen;
        if (draws)
            Draw();
        if (!draws && undrawn == FramesUntilStill - 1)
            Memory.Tidy();
        undrawn = draws ? 0 : Math.Min(undrawn + 1, FramesUntilStill);
        return NextDue(start, draws, isStill: undrawn == FramesUntilStill);
    }

    private void RunFrameIfDue()
    {
        if (Stopwatch.GetTimestamp() >= due)
            RunFrame();
    }

    /// <summary>What start-up has left behind goes once, whether or not anything moves on the first page.</summary>
    private void EndStart()
    {
        hasStarted = loop.WaitForBackground(TimeSpan.Zero);
        if (hasStarted)
            Memory.Tidy();
    }

    /// <summary>
    /// Counted from when this frame was due, not from when the computer woke up, so that the pace is even.
    /// </summary>
    private long NextDue(long start, bool hasDrawn, bool isStill)
    {
        var interval = window.RefreshInterval.TotalSeconds * Stopwatch.Frequency;
        if (hasDrawn && window.Surface.WaitsForDisplay)
            return due = start + (long)(interval * ShareBeforeBeat);
        return due = Math.Max(start, due + (long)(interval * (isStill ? StillFrameShare : 1)));
    }

    private long Step()
    {
        var now = Stopwatch.GetTimestamp();
        loop.Step(Stopwatch.GetElapsedTime(lastStep, now).TotalSeconds);
        return lastStep = now;
    }

    /// <summary>
    /// An answer that arrives meanwhile is taken at once, so that a chain of requests does not cost a frame each.
    /// </summary>
    private void Rest(long until)
    {
        while (
            Stopwatch.GetElapsedTime(Stopwatch.GetTimestamp(), until) is { Ticks: > 0 } rest && loop.WaitForAnswer(rest)
        )
            Step();
    }

    private void Draw() => window.Surface.Show(loop, window.PixelSize);
}
