using Tembra.Server.Catalogue;

namespace Tembra.Server.Play;

/// <summary>One strand of the curriculum, as far as a child has come in it.</summary>
/// <param name="games">Those of the strand, by age.</param>
internal sealed class Strand(IReadOnlyCollection<CurriculumGame> games, Report report)
{
    private readonly List<CurriculumGame> checkUps =
    [
        .. games.Where(game => game.Kind == GameKind.CheckUp && !report.IsTooEasy(game)),
    ];

    public (string Domain, string Strand) Key { get; } = games.First().StrandKey;

    /// <summary>Those that teach.</summary>
    public List<Step> Games { get; } = [.. games.Where(game => game.Kind != GameKind.CheckUp).Select(Step.Teaching)];

    /// <summary>How many games of other strands have been played since the last one of this.</summary>
    public int Since => field == 0 ? field = Games.Select(report.Since).DefaultIfEmpty().Min() : field;

    /// <summary>The check-up on entry that is still to be taken, once its age is within reach.</summary>
    public Step? Entry => CheckUp(SessionType.Entry) is { } step && report.IsInReach(step.Game) ? step : null;

    /// <summary>The check-up that comes once the strand is won.</summary>
    public Step? Exit => CheckUp(SessionType.Exit);

    /// <summary>
    /// The easiest check-up that is still to be taken on entry or exit, unless an easier one was failed.
    /// </summary>
    private Step? CheckUp(SessionType type) =>
        checkUps.Select(game => new Step(game, type)).FirstOrDefault(step => !report.HasPassed(step)) is { } step
        && report.Plays(step) == 0
            ? step
            : null;
}
