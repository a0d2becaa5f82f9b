using System.Diagnostics;
using Tembra.Desktop.Devices;
using Tembra.Desktop.Display;

namespace Tembra.Desktop;

/// <summary>Steps the loop at the display's pace. It draws only what has changed, and sleeps for the rest of each frame.</summary>
internal sealed class FramePump(Window window, GameLoop loop)
{
    /// <summary>A drawn frame sleeps a little short, so that the display's own beat sets the pace where it has one.</summary>
    private const double DrawnFrameShare = 0.9;

    private readonly EventReader events = new(window, loop.Input);

    public void Run()
    {
        loop.Step(0);
        window.Show();
        var previous = Stopwatch.GetTimestamp();
        while (events.ReadAll())
        {
            var start = Stopwatch.GetTimestamp();
            loop.Step(Stopwatch.GetElapsedTime(previous, start).TotalSeconds);
            previous = start;

            var draws = loop.NeedsDrawing && window.CanBeSeen;
            if (draws)
                Draw();
            var rest = window.RefreshInterval * (draws ? DrawnFrameShare : 1) - Stopwatch.GetElapsedTime(start);
            if (rest > TimeSpan.Zero)
                SDL_DelayNS((ulong)rest.TotalNanoseconds);
        }
    }

    private void Draw()
    {
        var size = window.PixelSize;
        loop.Draw(window.Surface.BeginFrame(size), size.Width, size.Height);
        window.Surface.Present();
    }
}
