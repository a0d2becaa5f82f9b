using Tembra.Server.Catalogue;

namespace Tembra.Server.Play;

/// <summary>One strand of the curriculum, from its easiest game to its hardest, as far as a child has come in it.</summary>
internal sealed class Topic
{
    /// <summary>However well the child does on entry, only so great a part of the strand is skipped, and never all of it.</summary>
    private const int LongestSkip = 4;

    private readonly Report report;
    private readonly List<Step> sequence;
    private readonly List<CurriculumGame> checkUps;

    /// <summary>The child has shown on entry that they can skip what is for this age; -1 while they have not.</summary>
    private readonly int known;

    /// <param name="games">Those of the strand, by age.</param>
    public Topic(IReadOnlyCollection<CurriculumGame> games, Report report)
    {
        this.report = report;
        sequence = [.. Curriculum.SequenceOf(games.Where(game => game.Kind is GameKind.Core or GameKind.Guided))];
        checkUps = [.. games.Where(game => game.Kind == GameKind.CheckUp)];
        var (first, last) = (sequence.FirstOrDefault()?.Game.Months ?? 0, sequence.LastOrDefault()?.Game.Months ?? 0);
        known = Math.Min(
            CheckUps(SessionType.Entry).Where(report.HasPassed).Select(step => step.Game.Months).LastOrDefault(-1),
            Math.Min(first + (last - first) / LongestSkip, last - 1)
        );
        HasBegun = CheckUps(SessionType.Entry).Any(step => report.Plays(step) > 0);
        Entry = sequence.Exists(step => report.Plays(step) > 0) ? null : Due(SessionType.Entry);
        Exit = sequence.Count > 0 && Sequence.All(report.HasPassed) ? Due(SessionType.Exit) : null;
    }

    /// <summary>What the child is to play here, without what they know already.</summary>
    public IEnumerable<Step> Sequence => sequence.Where(step => step.Game.Months > known);

    public int CheckUpCount => checkUps.Count;

    public bool HasBegun { get; }

    /// <summary>The check-up that comes before anything else here.</summary>
    public Step? Entry { get; }

    /// <summary>The check-up that comes once everything here has been passed.</summary>
    public Step? Exit { get; }

    /// <summary>The easiest check-up not taken yet, unless an easier one was failed.</summary>
    private Step? Due(SessionType type) =>
        CheckUps(type).FirstOrDefault(step => !report.HasPassed(step)) is { } step && report.Plays(step) == 0
            ? step
            : null;

    private IEnumerable<Step> CheckUps(SessionType type) => checkUps.Select(game => new Step(game, type));
}
