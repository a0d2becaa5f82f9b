using System.CommandLine;
using System.IO.Enumeration;
using Tembra.Games.Kit;
using Tembra.Playtesting.Players;

namespace Tembra.Tools.Playing;

/// <summary>Lets the playtester play games, and says how each run went.</summary>
public sealed class PlayCommand : Command
{
    private readonly Argument<string[]> names = new("NAME")
    {
        Description = "Scene names, in which * and ? match anything.",
    };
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
        Add(names);
        Add(all);
        Add(style);
        Add(seed);
        Add(records);
        SetAction(line =>
            Run(
                line.GetValue(all) ? ["*"] : line.GetValue(names) ?? [],
                line.GetValue(style),
                line.GetValue(seed),
                line.GetValue(records)
            )
        );
    }

    private static int Run(string[] patterns, Style? only, int seed, bool listsRecords)
    {
        if (
            patterns
                .DefaultIfEmpty("")
                .FirstOrDefault(pattern => !Playtester.Games.Any(game => Matches(pattern, game))) is
            { } unknown
        )
        {
            Console.Error.WriteLine(unknown == "" ? "Name a game, or give --all." : $"No game is named {unknown}.");
            return 2;
        }

        var failed = 0;
        foreach (var game in Playtester.Games.Where(game => patterns.Any(pattern => Matches(pattern, game))))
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

    private static bool Matches(string pattern, GameRecipe game) =>
        FileSystemName.MatchesSimpleExpression(pattern, game.Name);

    private static (bool Passed, string Report) Play(GameRecipe game, Style style, int seed, bool listsRecord)
    {
        try
        {
            var result = style == Style.Random ? RandomPlay.Play(game, seed) : Playtester.Play(game.Name, style);
            var faults = string.Join("; ", result.Faults());
            if (listsRecord)
                return (faults == "", faults == "" ? result.Summary : $"{result.Summary}\t{faults}");
            var outcome =
                result.ReachedTheEnd ? $"{result.Record.percentage} {result.Record.gameStatus}"
                : style == Style.Random ? "left unfinished"
                : "left for inactivity";
            return faults == "" ? (true, $"{outcome} after {result.Seconds:0} s") : (false, faults);
        }
        catch (Exception failure)
        {
            return (false, string.Join(" | ", failure.Message.Split('\n', StringSplitOptions.TrimEntries).Take(4)));
        }
    }
}
