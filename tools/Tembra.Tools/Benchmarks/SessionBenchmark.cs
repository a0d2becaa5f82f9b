using System.Diagnostics;
using SkiaSharp;
using Tembra.Art.Speech;
using Tembra.Testing.App;
using Tembra.Testing.App.Playtesting;

namespace Tembra.Tools.Benchmarks;

/// <summary>A hundred games in a row in the whole application, through catalogue, cache and load.</summary>
/// <remarks>Run it alone: what another benchmark has left resident hides the growth.</remarks>
public sealed class SessionBenchmark() : Benchmark("session")
{
    private const int Games = 100;
    private const double SecondsInEach = 12;
    private const double BytesPerMegabyte = 1 << 20;

    public override IEnumerable<Figure> Measure()
    {
        string[] games =
        [
            .. Playtester.Games.Where(game => game.Language == Language.English).Select(game => game.Name),
        ];
        string[] row = [.. Enumerable.Range(0, Games).Select(i => games[i * games.Length / Games])];
        using var pixels = SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height));
        using var app = new TestApp();
        app.PlayAs();

        double Visit(string game)
        {
            var start = Stopwatch.GetTimestamp();
            World.Find<GameSceneManager>()!.OnClickLoadButton(game);
            app.RunUntil(() => SceneLoader.Active.Name == game);
            app.Loop.Draw(pixels.Canvas, Screen.Width, Screen.Height);
            var loading = Stopwatch.GetElapsedTime(start).TotalMilliseconds;

            app.Run(SecondsInEach);
            app.Loop.Draw(pixels.Canvas, Screen.Width, Screen.Height);
            return loading;
        }

        // The first time round downloads the games, and fills the bounded caches of pictures and sound.
        Visit(row[^1]);
        var atFirst = Resident();
        Array.ForEach(row, game => Visit(game));
        var warm = Resident();
        double[] loads = [.. row.Select(Visit).Order()];

        yield return new("from one cached game to the next, median", loads[Games / 2], "ms") { AtMost = 100 };
        yield return new("the slowest of those", loads[^1], "ms");
        yield return new($"growth over the first {Games} games, as caches fill", warm - atFirst, "MB");
        yield return new($"growth over {Games} more", Resident() - warm, "MB") { AtMost = 10 };
    }

    private static double Resident()
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        return Environment.WorkingSet / BytesPerMegabyte;
    }
}
