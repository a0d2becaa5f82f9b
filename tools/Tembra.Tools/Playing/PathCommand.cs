/*
 * For each named child this plays simulated school days and prints one of three reports: figures
 * for the year, a list of games for a number of days, or figures for each learning track. The
 * simulation itself is in SchoolYear and the child's skill in Learner; this command picks the mode
 * and lays out the text. The option for tracks wins over the one for days.
 */
using System.CommandLine;
using Tembra.Hosting;
using Tembra.Server.Catalogue;

namespace Tembra.Tools.Playing;

/// <summary>Takes simulated children through a school year, and tells what a teacher would ask about it.</summary>
public sealed class PathCommand : Command
{
    private const int NameWidth = 30;
    private const int ValueWidth = 26;
    private const int DaysOnTrack = 100;

    private readonly Option<string[]> children = new("--child")
    {
        Description = "Only these children.",
        AllowMultipleArgumentsPerToken = true,
        DefaultValueFactory = _ => [.. Learner.Names],
    };
    private readonly Option<int> seed = new("--seed") { Description = "Other luck.", DefaultValueFactory = _ => 1 };
    private readonly Option<double> ability = new("--ability")
    {
        Description = "Multiplies the odds of winning.",
        DefaultValueFactory = _ => 1,
    };
    private readonly Option<int> days = new("--days") { Description = "List the games of so many days instead." };
    private readonly Option<bool> tracks = new("--tracks")
    {
        Description =
            "Tell instead how much of each strand and domain, as a learning track, comes before a game comes a fourth time, "
            + "and how many different games at least in a week.",
    };
    private readonly Option<DirectoryInfo> keep = new("--keep")
    {
        Description = "Leave each child's school in a new folder of this one, for why to explain its games.",
    };

    public PathCommand()
        : base(
            "path",
            "Play a school year with invented children, which takes some 10 s for each. For a real child see why."
        )
    {
        // Other names are turned down while the line is parsed, so Learner.Of does not get to
        // throw for them.
        Add(children.AcceptOnlyFromAmong([.. Learner.Names]));
        Add(seed);
        Add(ability);
        Add(days);
        Add(tracks);
        Add(keep);
        SetAction(line =>
        {
            foreach (var name in line.GetRequiredValue(children))
            {
                Console.WriteLine($"\n{name}");
                var school = line.GetValue(keep) is { } kept ? Path.Combine(kept.FullName, name) : null;
                // A school that exists already is not played into. The command stops there with 1,
                // after the children before it have been played and printed. Without a folder to
                // keep, the path is null, for which Exists gives false.
                if (Directory.Exists(school))
                {
                    Console.Error.WriteLine($"{school} is there already.");
                    return 1;
                }
                if (school is not null)
                    Directory.CreateDirectory(school);
                // A learner remembers what it practised, so each run needs a new one. Sharing one
                // between tracks would let the first track make the second easier.
                Learner Child() => Learner.Of(name, line.GetValue(ability));
                if (line.GetValue(tracks))
                    Print(Tracks(Child, line.GetValue(seed)));
                else if (line.GetValue(days) is > 0 and var count)
                    List(SchoolYear.Play(Child(), line.GetValue(seed), count, folder: school));
                else
                    Print(YearFigures.Of(SchoolYear.Play(Child(), line.GetValue(seed), folder: school)));
            }
            return 0;
        });
    }

    /// <summary>
    /// Every core or guided game that exists in the child's language counts twice, under its strand
    /// and under its domain. Each of these names is then played as a track of its own for 100
    /// school days, with the same seed and a new child. The select is lazy, so a track is played
    /// only when Print asks for its line.
    /// </summary>
    private static IEnumerable<(string Name, string Value)> Tracks(Func<Learner> child, int seed) =>
        from game in GameCatalogue.Games
        where game.Kind is GameKind.Core or GameKind.Guided && (game.HasSpanish || child().Language == 1)
        from name in new[] { game.Strand, game.Domain }
        group game by name into track
        select (track.Key, YearFigures.OfTrack(SchoolYear.Play(child(), seed, DaysOnTrack, track.Key), track.Count()));

    private static void Print(IEnumerable<(string Name, string Value)> figures)
    {
        // Values line up as long as names stay shorter than the 30 columns kept for them.
        foreach (var (name, value) in figures)
            Console.WriteLine(name.PadRight(NameWidth) + value.PadRight(ValueWidth).TrimEnd());
    }

    private static void List(IEnumerable<PlayedGame> games)
    {
        foreach (var (day, game, passed, _) in games)
            Console.WriteLine(
                string.Join('\t', day, passed ? "passed" : "failed", game.Scene, game.Strand, game.Name, game.Months)
            );
    }
}
