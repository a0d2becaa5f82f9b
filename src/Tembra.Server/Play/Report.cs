using Tembra.Server.Catalogue;

namespace Tembra.Server.Play;

/// <summary>One game that a child has played.</summary>
internal sealed record Result(Step Step, bool Passed);

/// <summary>How a child has done so far.</summary>
/// <param name="results">In the order in which they were played.</param>
internal sealed class Report(IReadOnlyList<Result> results)
{
    private readonly Dictionary<Step, Tries> tries = Count(results);

    private readonly HashSet<string> lessons =
    [
        .. results
            .Select(result => result.Step.Game)
            .Where(game => game.Kind != GameKind.CheckUp)
            .Select(game => game.Lesson),
    ];

    private Dictionary<(string, string), bool> Topics =>
        field ??= results
            .GroupBy(result => result.Step.Game.Topic)
            .ToDictionary(topic => topic.Key, topic => topic.Last().Passed);

    public Result? Last => results.LastOrDefault();

    public Result? BeforeLast => results.ElementAtOrDefault(results.Count - 2);

    /// <summary>Whether at least two of the latest four games, apart from check-ups, were failed.</summary>
    public bool IsStruggling { get; } =
        results.TakeLast(4).Count(result => !result.Passed && result.Step.Game.Kind != GameKind.CheckUp) >= 2;

    public IEnumerable<Step> Latest(int count) => results.TakeLast(count).Select(result => result.Step);

    /// <summary>Whether the child has played a game that teaches the lesson.</summary>
    public bool HasMet(string lesson) => lessons.Contains(lesson);

    /// <summary>Whether the child passed what they last played of the topic.</summary>
    public bool WentWell((string, string) topic) => Topics.GetValueOrDefault(topic);

    public int Plays(Step step) => tries.GetValueOrDefault(step).Plays;

    public bool HasPassed(Step step) => tries.GetValueOrDefault(step).HasPassed;

    /// <summary>How many other games have been played since; all of them when this one never was.</summary>
    public int Since(Step step) => results.Count - tries.GetValueOrDefault(step).Last;

    /// <summary>How often it has been failed since it was last passed.</summary>
    public int Failures(Step step) => tries.GetValueOrDefault(step).Failures;

    private static Dictionary<Step, Tries> Count(IReadOnlyList<Result> results)
    {
        var tries = new Dictionary<Step, Tries>(results.Count);
        foreach (var (place, (step, passed)) in results.Index())
        {
            var before = tries.GetValueOrDefault(step);
            tries[step] = new(
                before.Plays + 1,
                before.HasPassed || passed,
                passed ? 0 : before.Failures + 1,
                Last: place + 1
            );
        }
        return tries;
    }

    /// <param name="Last">Its place among all games, from 1.</param>
    private readonly record struct Tries(int Plays, bool HasPassed, int Failures, int Last);
}
