using Tembra.Server.Catalogue;

namespace Tembra.Server.Play;

/// <summary>
/// A child's way through some games. Domains and strands take turns, and each strand offers the game nearest to the
/// child's level that is still to be won.
/// </summary>
/// <param name="games">By age.</param>
/// <param name="isTrack">A teacher has chosen the games, so those that are too hard yet come up too.</param>
internal sealed class Walk(IReadOnlyCollection<CurriculumGame> games, Report report, bool isTrack = false)
{
    /// <summary>Of so many games in a row, two may be check-ups.</summary>
    private const int CheckUpSpan = 8;

    /// <summary>
    /// How many others come before a game comes again. From then on it is three times as many, and later nine times. So
    /// all games of a strand are met before one comes for the fourth time.
    /// </summary>
    private const int Rest = 20;

    /// <summary>How far above the child's level a game may be, in months.</summary>
    private const int Reach = 5;

    /// <summary>How much farther a guided game may be, since it helps.</summary>
    private const int Help = 12;

    private readonly List<Topic> topics =
    [
        .. Curriculum.TopicsOf(games).Select(topic => new Topic([.. topic], report)),
    ];

    private readonly ILookup<string, Step> lessons = games
        .Where(game => game.Kind is GameKind.Core or GameKind.Guided)
        .Select(Step.Teaching)
        .ToLookup(step => step.Game.Lesson);

    /// <summary>The games to come, the first of which is the one to play.</summary>
    public IEnumerable<Step> Next()
    {
        var mayCheck = report.Latest(CheckUpSpan - 1).Count(step => step.Game.Kind == GameKind.CheckUp) < 2;
        var inTurn = InTurn.ToList();
        return Practice
            .Concat(CheckUps.Where(step => mayCheck && step.Game.Topic != report.Last?.Step.Game.Topic))
            .Concat(inTurn.DistinctBy(step => step.Game.Topic))
            .Concat(inTurn)
            .Concat(topics.Select(topic => topic.Entry).OfType<Step>())
            .Concat(topics.SelectMany(topic => topic.Games))
            .Select(Opening)
            .Distinct();
    }

    /// <summary>After a failed game, a guided one of the same lesson or else the nearest easier one of its strand.</summary>
    private IEnumerable<Step> Practice =>
        report.Last is { Passed: false, Step.Game: { Kind: GameKind.Core } failed }
            ? (
                from topic in topics
                where topic.Key == failed.Topic
                from step in topic.Games
                let game = step.Game
                where game.Kind == GameKind.Guided && Freshness(step) == 1
                where game.Lesson == failed.Lesson ? game.Level <= failed.Level : game.Months <= failed.Months
                orderby game.Lesson == failed.Lesson descending, game.Months descending
                select step
            ).Take(1)
            : [];

    /// <summary>The next one of a strand that has games within reach, and of strands that are all won.</summary>
    private IEnumerable<Step> CheckUps =>
        topics
            .Where(topic => topic.Games.Exists(step => Lead(step.Game) <= Reach))
            .Select(topic => topic.Entry)
            .OfType<Step>()
            .Take(1)
            .Concat(topics.Select(topic => topic.Exit).OfType<Step>());

    /// <summary>The games of the open strands, the best first.</summary>
    private IEnumerable<Step> InTurn =>
        topics
            .Where(topic => topic.Entry is null)
            .SelectMany(topic => topic.Games, (topic, step) => (Step: step, topic.Since, IsReady: IsReady(step.Game)))
            .OrderByDescending(option => option.IsReady || isTrack)
            .ThenBy(option => option.Step.Game.Domain == report.Last?.Step.Game.Domain)
            .ThenByDescending(option => Freshness(option.Step))
            .ThenByDescending(option => option.IsReady)
            .ThenBy(option => report.HasPassed(option.Step))
            .ThenByDescending(option => option.Since)
            .ThenBy(option => Math.Abs(Lead(option.Step.Game)))
            .Select(option => option.Step);

    /// <summary>A lesson opens with a guided game.</summary>
    private Step Opening(Step step) =>
        step.Type == SessionType.Core && !report.HasMet(step.Game.Lesson)
            ? lessons[step.Game.Lesson]
                .Where(other => other.Game.Kind == GameKind.Guided)
                .OrderBy(other => other.Game.Level > step.Game.Level)
                .ThenBy(other => Math.Abs(other.Game.Months - step.Game.Months))
                .FirstOrDefault(step)
            : step;

    /// <summary>Whether the child will probably win the game, and has learnt what comes before it.</summary>
    private bool IsReady(CurriculumGame game) =>
        Lead(game) <= (game.Kind == GameKind.Guided ? Reach + Help : Reach)
        && HasWon(game.Lesson, game.Level - 1)
        && game.After.All(HasLearnt);

    /// <summary>How far the game is above the child's level, in months.</summary>
    private double Lead(CurriculumGame game) => game.Months - report.Level(game.Domain);

    /// <summary>1 for a game that has rested, and less the shorter ago it was played.</summary>
    private double Freshness(Step step) =>
        report.Plays(step) is > 0 and var plays
            ? Math.Min(1, report.Since(step) / (Rest * Math.Pow(3, Math.Min(plays, 3) - 1)))
            : 1;

    private bool HasLearnt((string Lesson, int Level) needed) =>
        !lessons.Contains(needed.Lesson) || (report.HasMet(needed.Lesson) && HasWon(needed.Lesson, needed.Level));

    /// <summary>Whether the child has won a core game as hard as any up to this level, where there is one.</summary>
    private bool HasWon(string lesson, int level)
    {
        var core = lessons[lesson].Where(step => step.Game.Kind == GameKind.Core).ToList();
        var highest = core.Select(step => step.Game.Level).Where(other => other <= level).DefaultIfEmpty().Max();
        return highest == 0 || core.Exists(step => step.Game.Level >= highest && report.HasPassed(step));
    }
}
