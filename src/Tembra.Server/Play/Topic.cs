using Tembra.Server.Catalogue;

namespace Tembra.Server.Play;

/// <summary>One strand of the curriculum, from its easiest game to its hardest, as far as a child has come in it.</summary>
internal sealed class Topic
{
    /// <summary>The most that a child can skip, in months.</summary>
    private const int LongestSkip = 9;

    private readonly Report report;
    private readonly List<Step> sequence;
    private readonly List<CurriculumGame> checkUps;

    /// <summary>The age for which the child has shown on entry that they know everything; 0 when that is not known.</summary>
    private readonly int known;

    /// <param name="games">Those of the strand, by age.</param>
    public Topic(IReadOnlyCollection<CurriculumGame> games, Report report)
    {
        this.report = report;
        sequence = [.. Curriculum.SequenceOf(games.Where(game => game.Kind is GameKind.Core or GameKind.Guided))];
        checkUps = [.. games.Where(game => game.Kind == GameKind.CheckUp)];
        known = Math.Min(
            CheckUps(SessionType.Entry).Where(report.HasPassed).Select(step => step.Game.Months).LastOrDefault(),
            sequence.Select(step => step.Game.Months).FirstOrDefault() + LongestSkip
        );
    }

    /// <summary>What the child is to play here, without what they know already.</summary>
    public IEnumerable<Step> Sequence => sequence.Where(step => step.Game.Months > known);

    public int CheckUpCount => checkUps.Count;

    public bool HasBegun => CheckUps(SessionType.Entry).Any(step => report.Plays(step) > 0);

    /// <summary>The check-up that comes before anything else here.</summary>
    public Step? Entry => sequence.Exists(step => report.Plays(step) > 0) ? null : Due(SessionType.Entry);

    /// <summary>The check-up that comes once everything here has been passed.</summary>
    public Step? Exit => Sequence.All(report.HasPassed) ? Due(SessionType.Exit) : null;

    /// <summary>
    /// The age at which the step comes up. What is left of the strand is spread over the time of the whole, so that a
    /// child who starts further on in some strands still plays all of them side by side.
    /// </summary>
    public double Turn(Step step)
    {
        var (first, last) = (sequence[0].Game.Months, sequence[^1].Game.Months);
        return known < first
            ? step.Game.Months
            : last - (last - first) * (last - step.Game.Months) / (last - known + 0.0);
    }

    /// <summary>The easiest check-up not taken yet, unless an easier one was failed.</summary>
    private Step? Due(SessionType type) =>
        CheckUps(type).FirstOrDefault(step => !report.HasPassed(step)) is { } step && report.Plays(step) == 0
            ? step
            : null;

    private IEnumerable<Step> CheckUps(SessionType type) => checkUps.Select(game => new Step(game, type));
}
