using System.Diagnostics;
using Tembra.Desktop.Devices;
using Tembra.Desktop.Display;

namespace Tembra.Desktop;

/// <summary>Steps the loop at the display's pace. It draws only what has changed, and sleeps for the rest of each frame.</summary>
internal sealed class FramePump(Window window, GameLoop loop)
{
    /// <summary>A drawn frame sleeps a little short, so that the display's own beat sets the pace where it has one.</summary>
    private const double DrawnFrameShare = 0.9;

    /// <summary>A screen that has stood still for so many frames is looked at only on every second beat.</summary>
    private const int FramesUntilStill = 20;
    private const double StillFrameShare = 2;

    private readonly EventReader events = new(window, loop.Input);

    private long lastStep;

    /// <summary>Shows the window with the first frame of a scene.</summary>
    public void Open(SceneRecipe scene)
    {
        SceneLoader.Load(scene);
        loop.Step(0);
        window.Show();
        Draw();
    }

    public void Run()
    {
        lastStep = Stopwatch.GetTimestamp();
        for (var undrawn = 0; events.ReadAll(); )
        {
            var start = Step();
            var draws = loop.NeedsDrawing && window.CanBeSeen;
            if (draws)
                Draw();
            if (!draws && undrawn == FramesUntilStill - 1)
                Memory.Tidy();
            undrawn = draws ? 0 : Math.Min(undrawn + 1, FramesUntilStill);
            Rest(
                start,
                window.RefreshInterval
                    * undrawn switch
                    {
                        0 => DrawnFrameShare,
                        FramesUntilStill => StillFrameShare,
                        _ => 1,
                    }
            );
        }
    }

    private long Step()
    {
        var now = Stopwatch.GetTimestamp();
        loop.Step(Stopwatch.GetElapsedTime(lastStep, now).TotalSeconds);
        return lastStep = now;
    }

    /// <summary>An answer that arrives meanwhile is taken at once, so that a chain of requests does not cost a frame each.</summary>
    private void Rest(long start, TimeSpan frame)
    {
        while (frame - Stopwatch.GetElapsedTime(start) is { Ticks: > 0 } rest && loop.WaitForAnswer(rest))
            Step();
    }

    private void Draw()
    {
        var size = window.PixelSize;
        loop.Draw(window.Surface.BeginFrame(size), size.Width, size.Height);
        window.Surface.Present();
    }
}
