/*
 * Runs each chosen game in one style or in all styles that the playtester has for it, and prints a
 * line for each run. A run passes when its result has no faults; an exception counts as a failure
 * of that run alone, so the others still go ahead. The exit code is 1 if any run failed.
 */
using System.CommandLine;
using Tembra.Games.Kit;
using Tembra.Playtesting.Players;

namespace Tembra.Tools.Playing;

/// <summary>Lets the playtester play games, and says how each run went.</summary>
public sealed class PlayCommand : Command
{
    private readonly GamesArgument games = new();
    private readonly Option<bool> all = new("--all") { Description = "Play every game." };
    private readonly Option<Style?> style = new("--style") { Description = "Only this style." };
    private readonly Option<int> seed = new("--seed")
    {
        Description = "Other random input for the random style.",
        DefaultValueFactory = _ => 1,
    };

    private readonly Option<bool> records = new("--records")
    {
        Description = "Print what was recorded, to be compared before and after a change.",
    };

    public PlayCommand()
        : base("play", "Play games without a window, through real input.")
    {
        Add(games);
        Add(all);
        Add(style);
        Add(seed);
        Add(records);
        SetAction(line => Run(games.In(line), line.GetValue(style), line.GetValue(seed), line.GetValue(records)));
        Validators.Add(result =>
        {
            // The pattern binds tighter than the comparison, so this reads: all equals "names were
            // given". Both true or both false is an error. Without this check, giving no name
            // would quietly play every game, as GamesArgument takes an empty list for all.
            if (result.GetValue(all) == result.GetValue(games) is [_, ..])
                result.AddError("Name a game, or give --all.");
        });
    }

    private static int Run(IEnumerable<GameRecipe> games, Style? only, int seed, bool listsRecords)
    {
        var failed = 0;
        foreach (var game in games)
        foreach (var style in only is { } one ? [one] : Playtester.StylesFor(game))
        {
            var (passed, report) = Play(game, style, seed, listsRecords);
            Console.WriteLine(
                $"{(passed ? "ok" : "FAILED")}\t{game.Name}\t{style.ToString().ToLowerInvariant()}\t{report}"
            );
            failed += passed ? 0 : 1;
        }
        return failed == 0 ? 0 : 1;
    }

    private static (bool Passed, string Report) Play(GameRecipe game, Style style, int seed, bool listsRecord)
    {
        try
        {
            // Only the random style uses the seed.
            var result = style == Style.Random ? RandomPlay.Play(game, seed) : Playtester.Play(game.Name, style);
            var faults = string.Join("; ", result.Faults());
            // The summary is printed even when there are faults, which then follow it, so that two
            // outputs can be compared line by line.
            if (listsRecord)
                return (faults == "", faults == "" ? result.Summary : $"{result.Summary}\t{faults}");
            // Not reaching the end is no failure in itself; only faults decide that. The text just
            // tells how the run stopped.
            var outcome =
                result.ReachedTheEnd ? $"{result.Record.percentage} {result.Record.gameStatus}"
                : style == Style.Random ? "left unfinished"
                : "left for inactivity";
            return faults == "" ? (true, $"{outcome} after {result.Seconds:0} s") : (false, faults);
        }
        catch (Exception failure)
        {
            // Four lines of the message at most, joined by bars, keep the report to one line for
            // each run.
            return (false, string.Join(" | ", failure.Message.Split('\n', StringSplitOptions.TrimEntries).Take(4)));
        }
    }
}
