using Tembra.Server.Catalogue;

namespace Tembra.Server.Play;

/// <summary>For each domain the age, in months, whose games a child wins three times in four.</summary>
internal sealed class Levels
{
    /// <summary>Nobody begins below it. All do whose date of birth is missing or cannot be right.</summary>
    private const int LowestStart = 36;

    /// <summary>A child begins so far below their age.</summary>
    private const int Caution = 12;

    /// <summary>Whoever seems older has another date of birth than the records say.</summary>
    private const int OldestAge = 120;

    /// <summary>Nobody falls below it, so there is always something to try alone.</summary>
    private const double Lowest = 34;

    /// <summary>How many months a result moves the level if it was the opposite of what was to be expected.</summary>
    private const double LongestMove = 3;

    /// <summary>The same for the first result. The second moves it half as far, the third a third, and so on.</summary>
    private const double LongestFirstMove = 24;

    /// <summary>Of games that are so much harder than the level, a child wins about half.</summary>
    private const double Slope = 6;

    private readonly double start;
    private readonly Dictionary<string, double> levels;

    /// <param name="results">In the order in which they were played.</param>
    /// <param name="age">In months.</param>
    public Levels(IEnumerable<Result> results, int age)
    {
        start = age > OldestAge ? LowestStart : Math.Max(LowestStart, age - Caution);
        // Nearly everybody passes guided games and drawings, so they tell nothing.
        levels = results
            .Where(result => result.Step.Game is { Kind: GameKind.Core or GameKind.CheckUp, IsDrawing: false })
            .GroupBy(result => result.Step.Game.Domain)
            .ToDictionary(
                domain => domain.Key,
                domain => domain.Index().Aggregate(start, (level, next) => Move(level, next.Item, next.Index + 1))
            );
    }

    public double this[string domain] => levels.GetValueOrDefault(domain, start);

    /// <summary>A result moves the level the more, the less it was to be expected.</summary>
    /// <param name="place">Among the results of its domain, from 1.</param>
    private static double Move(double level, Result result, int place)
    {
        var chance = 3 / (3 + Math.Exp((result.Step.Game.Months - level) / Slope));
        var longest = Math.Max(LongestMove, LongestFirstMove / place);
        return Math.Max(Lowest, level + longest * ((result.Passed ? 1 : 0) - chance));
    }
}
