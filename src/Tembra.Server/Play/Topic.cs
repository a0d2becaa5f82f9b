using Tembra.Server.Catalogue;

namespace Tembra.Server.Play;

/// <summary>One strand of the curriculum, as far as a child has come in it.</summary>
internal sealed class Topic
{
    private readonly Report report;
    private readonly List<CurriculumGame> checkUps;

    /// <param name="games">Those of the strand, by age.</param>
    public Topic(IReadOnlyCollection<CurriculumGame> games, Report report)
    {
        this.report = report;
        Key = games.First().Topic;
        checkUps = [.. games.Where(game => game.Kind == GameKind.CheckUp)];
        Games = [.. games.Except(checkUps).Select(Step.Teaching)];
        Since = Games.Select(report.Since).DefaultIfEmpty().Min();
        Entry = Games.Exists(step => report.Plays(step) > 0) ? null : Due(SessionType.Entry);
        Exit = Games.Count > 0 && Games.All(report.HasPassed) ? Due(SessionType.Exit) : null;
    }

    public (string Domain, string Subdomain) Key { get; }

    /// <summary>Those that teach.</summary>
    public List<Step> Games { get; }

    /// <summary>How many games of other strands have been played since the last one of this.</summary>
    public int Since { get; }

    /// <summary>The check-up that comes before anything else here.</summary>
    public Step? Entry { get; }

    /// <summary>The check-up that comes once everything here has been passed.</summary>
    public Step? Exit { get; }

    /// <summary>The easiest check-up not taken yet, unless an easier one was failed.</summary>
    private Step? Due(SessionType type) =>
        checkUps.Select(game => new Step(game, type)).FirstOrDefault(step => !report.HasPassed(step)) is { } step
        && report.Plays(step) == 0
            ? step
            : null;
}
