using SkiaSharp;
using Tembra.Games.Drawing.Painting.Input;
using Tembra.Headless;
using Tembra.Playtesting.Players;

namespace Tembra.Tools.Benchmarks;

/// <summary>
/// What it costs to follow a hand that crosses the whole canvas in every frame, and what undo may hold.
/// </summary>
public sealed class DrawingBenchmark() : Benchmark("drawing")
{
    private const int Strokes = 50;

    public override IEnumerable<Figure> Measure()
    {
        foreach (
            var (scene, line) in ((string, string)[])[("Game_639", "in sand"), ("Game_940", "with the large brush")]
        )
        {
            using var tester = new Playtester(scene);
            tester.PlayToTurn(1);
            if (World.FindByName("tool Brush_Large") is { } brush)
                tester.Host.Tap(brush);
            var input = World.Find<ScreenCameraController>()!;
            yield return new($"a frame of a stroke across the canvas, {line}", Scribble(tester.Host, input), "ms")
            {
                AtMost = 4,
            };

            for (var stroke = 0; stroke < Strokes; stroke++)
            {
                tester.Host.Tap(input.Owner);
                input.MakeSnapshot();
            }
            var held = input.Canvas.UndoManager.SnapshotPool.BytesHeld / 1e6;
            yield return new($"undo memory after {Strokes} strokes, {line}", held, "MB") { AtMost = 25 };
        }
    }

    /// <summary>
    /// Painting the picture is the frame's own work; putting it on the screen is the graphics card's.
    /// </summary>
    private static double Scribble(TestHost host, ScreenCameraController input)
    {
        // So short a frame that no reminder or time limit falls within the measurement.
        const double Frame = 1e-4;
        var area = input.Camera.Bounds.Grown(-0.3f);
        Vector2[] corners = [area.Min, area.Max, area.Min with { Y = area.Max.Y }, area.Max with { Y = area.Min.Y }];
        using var commands = new SKNoDrawCanvas(Screen.Width, Screen.Height);
        var next = 0;

        host.Loop.Input.PointerDown(Screen.ToPixels(area.Center));
        var timing = Timing.Of(
            () =>
            {
                host.Loop.Input.PointerMove(Screen.ToPixels(corners[next++ % corners.Length]));
                host.Loop.Step(Frame);
                host.Loop.Draw(commands, Screen.Width, Screen.Height);
            },
            runsPerBatch: 20
        );
        if (input.ContextByLineId.Count == 0)
            throw new InvalidOperationException("No line was being drawn.");
        host.Loop.Input.ReleaseAll();
        return timing.Milliseconds;
    }
}
