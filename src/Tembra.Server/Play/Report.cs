using Tembra.Server.Catalogue;

namespace Tembra.Server.Play;

/// <summary>One game that a child has played.</summary>
internal sealed record Result(Step Step, bool Passed);

/// <summary>How a child has done so far.</summary>
/// <param name="results">In the order in which they were played.</param>
/// <param name="age">In months; 0 if it is not known.</param>
internal sealed class Report(IReadOnlyList<Result> results, int age)
{
    /// <summary>In months above the level.</summary>
    private const double Reach = 4;

    /// <summary>In months below the level.</summary>
    private const double Easy = 12;

    private readonly Dictionary<Step, Tries> tries = Count(results);
    private readonly Levels levels = new(results, age);

    private readonly HashSet<string> lessons =
    [
        .. results
            .Select(result => result.Step.Game)
            .Where(game => game.Kind != GameKind.CheckUp)
            .Select(game => game.Lesson),
    ];

    public Result? Last => results.LastOrDefault();

    public IEnumerable<Step> Latest(int count) => results.TakeLast(count).Select(result => result.Step);

    /// <summary>How far the game is above the age whose games the child wins three times in four, in months.</summary>
    public double Lead(CurriculumGame game) => game.Months - levels[game.Domain];

    /// <summary>Whether the child may manage it alone.</summary>
    public bool IsInReach(CurriculumGame game) => Lead(game) <= Reach;

    /// <summary>Whether it need not be won.</summary>
    public bool IsTooEasy(CurriculumGame game) => Lead(game) < -Easy;

    /// <summary>Whether the child has played a game that teaches the lesson.</summary>
    public bool HasMet(string lesson) => lessons.Contains(lesson);

    public int Plays(Step step) => tries.GetValueOrDefault(step).Plays;

    public int Wins(Step step) => tries.GetValueOrDefault(step).Wins;

    /// <summary>Whether it was passed when it was last played.</summary>
    public bool HasPassed(Step step) => Plays(step) > 0 && Failures(step) == 0;

    /// <summary>How often it has been failed since it was last passed.</summary>
    public int Failures(Step step) => tries.GetValueOrDefault(step).Failures;

    /// <summary>How many games ago it was last played; endlessly many when it never was.</summary>
    public int Since(Step step) => tries.TryGetValue(step, out var game) ? results.Count - game.Last : int.MaxValue;

    /// <summary>How many games have been played since the last one that was new to the child.</summary>
    public int SinceNew { get; } =
        results.Count
        - results.Index().DistinctBy(play => play.Item.Step.Game).Select(play => play.Index + 1).LastOrDefault();

    private static Dictionary<Step, Tries> Count(IReadOnlyList<Result> results)
    {
        var tries = new Dictionary<Step, Tries>(results.Count);
        foreach (var (place, (step, passed)) in results.Index())
        {
            var before = tries.GetValueOrDefault(step);
            tries[step] = new(
                before.Plays + 1,
                before.Wins + (passed ? 1 : 0),
                passed ? 0 : before.Failures + 1,
                Last: place + 1
            );
        }
        return tries;
    }

    /// <param name="Last">Its latest place among all games, from 1.</param>
    private readonly record struct Tries(int Plays, int Wins, int Failures, int Last);
}
