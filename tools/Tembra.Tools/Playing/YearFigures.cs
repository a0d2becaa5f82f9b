/*
 * Turns a list of played games into printable statistics: name and value pairs for a school year,
 * and one summary string for a track. The year's plays are first sorted into overlapping lists, by
 * kind, first meeting and early days, and small helpers then count, average or measure gaps in
 * them. The order of the list stands for the order of play. Both public methods need at least one
 * game, because Min and Max throw on an empty sequence.
 */
using Tembra.Server.Catalogue;

namespace Tembra.Tools.Playing;

/// <summary>What a teacher would ask about the games of a school year.</summary>
public static class YearFigures
{
    private const int Week = 5;
    private const int Month = 30;

    /// <summary>
    /// An iterator: a figure is computed only when the caller's enumeration reaches it.
    /// </summary>
    public static IEnumerable<(string Name, string Value)> Of(IReadOnlyList<PlayedGame> year)
    {
        var alone = year.Where(play => play.Game is { Kind: GameKind.Core, IsDrawing: false }).ToList();
        var teaching = year.Where(play => play.Game.Kind != GameKind.CheckUp).ToList();
        // DistinctBy keeps the first play of each game, so Day in this list is the day the game
        // was met.
        var firstTimes = year.DistinctBy(play => play.Game).ToList();
        var start = year.Where(play => play.Day <= 2).ToList();

        yield return ("Core games passed, %", Percent(alone, play => play.Passed));
        yield return ("  in each 30 days", ByMonth(alone, plays => Percent(plays, play => play.Passed)));
        yield return (
            "Age of the games, months",
            ByMonth(teaching, plays => $"{plays.Average(play => play.Game.Months):0}")
        );
        yield return ("Core, guided, check-ups", Kinds(year));
        yield return ("Games met", $"{firstTimes.Count} of {year.Count}");
        yield return ("  new in each 30 days", ByMonth(firstTimes, plays => $"{plays.Count}"));
        // Only weeks with some play are looked at; one that brought nothing new gives 0.
        yield return (
            "  fewest new in a week",
            $"{year.Select(WeekOf).Distinct().Min(week => firstTimes.Count(play => WeekOf(play) == week))}"
        );
        yield return ("  most known in a row", $"{LongestWaitForNew(year)}");
        yield return ("Again by the next day, %", Percent(year, Again(year).Contains));
        var failed = Returns(year, play => play is { Passed: false, Game.Kind: GameKind.Core });
        // Of the sorted gaps 3, 5, 8, 9 this takes index 2, so 8. Without any gaps it shows 0.
        yield return ("Failed, back after (median)", $"{failed.ElementAtOrDefault(failed.Count / 2)}");
        var won = Returns(year, play => play is { Passed: true, Game.Kind: not GameKind.CheckUp });
        yield return ("Won, back after (soonest)", $"{won.FirstOrDefault()}");
        yield return ("Of one domain in a row", $"{LongestRun(year)}");
        yield return (
            "Check-ups on days 1 and 2",
            $"{start.Count(play => play.Game.Kind == GameKind.CheckUp)} of {start.Count}"
        );
        yield return ("  strands", $"{start.Where(teaching.Contains).CountBy(play => play.Game.Strand).Count()}");
    }

    /// <summary>
    /// How many games of a track a child has met when one comes for the fourth time, and the fewest in a week.
    /// </summary>
    public static string OfTrack(IReadOnlyList<PlayedGame> plays, int size)
    {
        Dictionary<CurriculumGame, int> times = [];
        foreach (var play in plays)
            if ((times[play.Game] = times.GetValueOrDefault(play.Game) + 1) > 3)
                break;
        // Covers all plays, also those after the loop above has stopped.
        var week = plays.GroupBy(WeekOf, play => play.Game).Min(games => games.Distinct().Count());
        return $"{times.Count} of {size}, {week} a week";
    }

    /// <summary>
    /// Days count from 1: days 1 to 5 give week 0, and day 6 gives week 1.
    /// </summary>
    private static int WeekOf(PlayedGame play) => (play.Day - 1) / Week;

    /// <summary>
    /// Max keeps an empty list from dividing by zero, so it gives 0; 2 of 3 gives 66.7.
    /// </summary>
    private static string Percent(IReadOnlyCollection<PlayedGame> plays, Func<PlayedGame, bool> counts) =>
        $"{100.0 * plays.Count(counts) / Math.Max(1, plays.Count):0.#}";

    /// <summary>
    /// Groups stand in order of first appearance, and 30 days without plays are left out, not shown
    /// as a gap.
    /// </summary>
    private static string ByMonth(IEnumerable<PlayedGame> plays, Func<List<PlayedGame>, string> value) =>
        string.Join(' ', plays.GroupBy(play => (play.Day - 1) / Month).Select(month => value([.. month])));

    private static string Kinds(IReadOnlyList<PlayedGame> year) =>
        string.Join(
            ' ',
            new[] { GameKind.Core, GameKind.Guided, GameKind.CheckUp }.Select(kind =>
                year.Count(play => play.Game.Kind == kind)
            )
        );

    private static HashSet<PlayedGame> Again(IEnumerable<PlayedGame> year)
    {
        // Compared by reference, so that each play counts for itself even if another has equal
        // values.
        HashSet<PlayedGame> again = new(ReferenceEqualityComparer.Instance);
        Dictionary<CurriculumGame, int> days = [];
        foreach (var play in year)
        {
            if (days.TryGetValue(play.Game, out var day) && play.Day - day <= 1)
                again.Add(play);
            // Moves on with every play: of a game played on days 3, 4 and 6, only the play on day
            // 4 is marked.
            days[play.Game] = play.Day;
        }
        return again;
    }

    private static int LongestWaitForNew(IReadOnlyList<PlayedGame> year)
    {
        // First meetings at places 0, 1 and 4 of 5 plays, with the end added, give waits of 0, 2
        // and 0. The added end makes known games after the last new one count too.
        var places = year.Index()
            .DistinctBy(play => play.Item.Game)
            .Select(play => play.Index)
            .Append(year.Count)
            .ToList();
        return places.Zip(places.Skip(1), (place, next) => next - place - 1).Max();
    }

    /// <summary>How many games later those games came again, the soonest first.</summary>
    private static List<int> Returns(IReadOnlyList<PlayedGame> year, Func<PlayedGame, bool> counts)
    {
        var games = year.Select(play => play.Game).ToList();
        // A game at place 4 that is next played at place 7 gives 3. IndexOf gives -1 if it never
        // returns, so the gap is negative and is dropped.
        return
        [
            .. year.Index()
                .Where(play => counts(play.Item))
                .Select(play => games.IndexOf(play.Item.Game, play.Index + 1) - play.Index)
                .Where(gap => gap > 0)
                .Order(),
        ];
    }

    private static int LongestRun(IEnumerable<PlayedGame> year)
    {
        var (longest, run, last) = (0, 0, "");
        foreach (var domain in year.Select(play => play.Game.Domain))
        {
            run = domain == last ? run + 1 : 1;
            (longest, last) = (Math.Max(longest, run), domain);
        }
        return longest;
    }
}
