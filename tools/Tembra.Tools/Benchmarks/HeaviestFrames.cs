using System.Diagnostics;
using SkiaSharp;
using Tembra.Art.Speech;
using Tembra.Games.Kit;
using Tembra.Playtesting.Players;

namespace Tembra.Tools.Benchmarks;

/// <summary>Plays every game while issuing each frame's drawing, and finds the one whose frames cost most.</summary>
public sealed class HeaviestFrames() : Benchmark("heaviest")
{
    private const int Finalists = 5;

    public override IEnumerable<Figure> Measure()
    {
        // The heaviest few are measured again, so that one disturbed run does not decide.
        var (game, milliseconds) = Playtester
            .Games.Where(game => game.Language == Language.English)
            .OrderByDescending(SlowFrame)
            .Take(Finalists)
            .Select(game => (game, time: SlowFrame(game)))
            .MaxBy(run => run.time);
        yield return new($"a frame of {game.Name}, 99th percentile", milliseconds, "ms") { AtMost = 2 };
    }

    private static double SlowFrame(GameRecipe game)
    {
        using var commands = new SKNoDrawCanvas(Screen.Width, Screen.Height);
        using var tester = new Playtester(game) { LooksClosely = false };
        List<double> frames = [];
        tester.Host.Stepped += updating =>
        {
            var start = Stopwatch.GetTimestamp();
            tester.Host.Loop.Draw(commands, Screen.Width, Screen.Height);
            frames.Add((updating + Stopwatch.GetElapsedTime(start)).TotalMilliseconds);
        };
        tester.PlayToEnd();
        return frames.Order().ElementAt(frames.Count * 99 / 100);
    }
}
