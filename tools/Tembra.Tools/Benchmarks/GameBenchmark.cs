/*
 * Times the building and the perfect playing of every English game, and reports the median and the
 * slowest of each. The two lists of times are filled in the order of the games, which lets a time
 * be traced back to its game.
 */
using System.Diagnostics;
using Tembra.Art.Speech;
using Tembra.Games.Kit;
using Tembra.Playtesting.Players;

namespace Tembra.Tools.Benchmarks;

/// <summary>What it costs to build a game's scene, and to play the game through without a window.</summary>
public sealed class GameBenchmark() : Benchmark("games")
{
    public override IEnumerable<Figure> Measure()
    {
        GameRecipe[] games = [.. Playtester.Games.Where(game => game.Language == Language.English)];
        // Every game is played once unmeasured, so that compiling code and first loading do not
        // count against whichever game comes first.
        Array.ForEach(games, game => Playtester.Play(game.Name, Style.Perfect));

        List<double> builds = [];
        List<double> runs = [];
        foreach (var game in games)
        {
            var watch = Stopwatch.StartNew();
            using var tester = new Playtester(game);
            builds.Add(watch.Elapsed.TotalMilliseconds);
            tester.PlayToEnd();
            // The watch has run on since before the scene was built, so a run's time includes its
            // building.
            runs.Add(watch.Elapsed.TotalSeconds);
        }

        yield return new(
            $"building a scene, median of {games.Length}",
            builds.Order().ElementAt(games.Length / 2),
            "ms"
        )
        {
            AtMost = 50,
        };
        yield return new("building the slowest scene", builds.Max(), "ms") { AtMost = 50 };
        yield return new("a whole perfect run, median", runs.Order().ElementAt(games.Length / 2), "s") { AtMost = 0.3 };
        // The position of the longest time in the unsorted list is also the position of its game.
        yield return new($"the slowest perfect run, {games[runs.IndexOf(runs.Max())].Name}", runs.Max(), "s")
        {
            AtMost = 0.3,
        };
    }
}
