/*
 * Measures drawing into a bitmap in memory, for each size of window, with one game held at a turn.
 * Timing gives the cost of a frame after the whole screen is invalidated. A run of ordinary frames
 * then gives the processor time of stepping the game and drawing only what changed.
 */
using System.Diagnostics;
using SkiaSharp;
using Tembra.Playtesting.Players;

namespace Tembra.Tools.Benchmarks;

/// <summary>
/// What the screen costs without a graphics card: while a game waits for the child, and when everything changes.
/// </summary>
public sealed class WaitingBenchmark() : Benchmark("waiting")
{
    private const string Game = "GP_Game_029";
    private const double FramesPerSecond = 60;
    private const int Frames = 600;

    /// <summary>Sizes of the window, each with the share of a core that updating and drawing may take.</summary>
    private static readonly (int Width, int Height, double MostPercent)[] Sizes =
    [
        (1280, 800, 15),
        (1920, 1080, 25),
        (3840, 2160, 100),
    ];

    public override IEnumerable<Figure> Measure()
    {
        using var tester = new Playtester(Game);
        tester.PlayToTurn(1);
        var host = tester.Host;
        host.FrameTime = 1 / FramesPerSecond;

        foreach (var (width, height, most) in Sizes)
        {
            using var window = new SKBitmap(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque));
            using var canvas = new SKCanvas(window);
            void Draw() => host.Loop.DrawChanges(canvas, width, height);

            Draw();
            var whole = Timing.Of(
                () =>
                {
                    // Without this, DrawChanges would have little to do after the first run, and
                    // the figure would not be that of a whole frame.
                    Screen.Invalidate();
                    Draw();
                },
                runsPerBatch: 5
            );
            yield return new($"{width} x {height}: a frame in which everything changes", whole.Milliseconds, "ms");

            // Processor time, unlike the clock, leaves out time spent idle, and it counts all
            // threads of the process.
            var before = Process.GetCurrentProcess().TotalProcessorTime;
            for (var frame = 0; frame < Frames; frame++)
            {
                host.Loop.Step(host.FrameTime);
                Draw();
            }
            var spent = (Process.GetCurrentProcess().TotalProcessorTime - before).TotalSeconds;
            // The frames run as fast as they can, but stand for 600 / 60 = 10 seconds of play. So
            // 1.5 seconds of processor time give 100 * 1.5 * 60 / 600 = 15 %.
            yield return new(
                $"{width} x {height}: share of a core at {FramesPerSecond} pictures a second",
                100 * spent * FramesPerSecond / Frames,
                "%"
            )
            {
                AtMost = most,
            };
        }
    }
}
