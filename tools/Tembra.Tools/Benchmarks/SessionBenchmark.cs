/*
 * Shows whether the application keeps growing as game follows game, and how long it takes to reach
 * a game it has loaded before. Measure starts one application and plays a row of games, a second
 * row, then the first row again, reading the process's memory between them. The passes share that
 * application and one drawing surface, so their order matters: the first fills the caches, and the
 * later ones show what still grows.
 */
using System.Diagnostics;
using SkiaSharp;
using Tembra.Art.Speech;
using Tembra.Hosting;
using Tembra.Playtesting;
using Tembra.Playtesting.Players;

namespace Tembra.Tools.Benchmarks;

/// <summary>Hundreds of games in a row in the whole application, through catalogue, cache and load.</summary>
/// <remarks>
/// Run it alone, from a published folder: other benchmarks hide the growth, and compiling on the spot adds to it.
/// </remarks>
public sealed class SessionBenchmark() : Benchmark("session")
{
    private const int Games = 100;
    private const double SecondsInEach = 12;
    private const int DrawingsInEach = 30;
    private const double BytesPerMegabyte = 1 << 20;

    public override IEnumerable<Figure> Measure()
    {
        string[] games =
        [
            .. Playtester.Games.Where(game => game.Language == Language.English).Select(game => game.Name),
        ];
        // Spreads the picks evenly over the catalogue. With 250 games, shift 0 takes 0, 2, 5, 7
        // and shift 1 takes 1, 3, 6, 8. The rows share no game from 200 games upwards, and shift 1
        // needs more than 100 to stay within the array.
        string[] Row(int shift) => [.. Enumerable.Range(0, Games).Select(i => games[i * games.Length / Games + shift])];
        var (first, others) = (Row(shift: 0), Row(shift: 1));
        NativeHeap.ReturnFreedMemory();
        using var pixels = SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height));
        using var app = new TestApp();
        app.PlayAs();
        app.Router.GoToGameState();

        double Visit(string game)
        {
            var start = Stopwatch.GetTimestamp();
            World.Find<GameSceneManager>()!.OnClickLoadButton(game);
            app.RunUntil(() => SceneLoader.Active.Name == game);
            app.Loop.Draw(pixels.Canvas, Screen.Width, Screen.Height);
            var loading = Stopwatch.GetElapsedTime(start).TotalMilliseconds;

            for (var drawn = 0; drawn < DrawingsInEach; drawn++)
            {
                app.Run(SecondsInEach / DrawingsInEach);
                app.Loop.Draw(pixels.Canvas, Screen.Width, Screen.Height);
            }
            return loading;
        }

        // Keeps the cost of the very first load out of the starting figure. Taking the last of the
        // row also means that the pass begins with a change of scene, which RunUntil waits for.
        Visit(first[^1]);
        var atFirst = Resident();
        Array.ForEach(first, game => Visit(game));
        var warm = Resident();
        Array.ForEach(others, game => Visit(game));
        var wide = Resident();
        double[] loads = [.. first.Select(Visit).Order()];

        yield return new("from one cached game to the next, median", loads[Games / 2], "ms") { AtMost = 50 };
        yield return new("the slowest of those", loads[^1], "ms");
        yield return new($"growth over the first {Games} games, as caches fill", warm - atFirst, "MB");
        yield return new($"growth over {Games} other games", wide - warm, "MB") { AtMost = 10 };
        yield return new($"growth over the first {Games} again", Resident() - wide, "MB") { AtMost = 10 };
    }

    private static double Resident()
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        return Environment.WorkingSet / BytesPerMegabyte;
    }
}
