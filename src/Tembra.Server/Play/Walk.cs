using Tembra.Server.Catalogue;

namespace Tembra.Server.Play;

/// <summary>
/// A child's way through some games. Domains and strands take turns, and each strand offers what the child has failed
/// there, or else the game nearest to the child's level that is still to be won.
/// </summary>
/// <param name="games">By age.</param>
/// <param name="isTrack">A teacher has chosen the games, so those that are too easy or too hard come up too.</param>
internal sealed class Walk(IReadOnlyCollection<CurriculumGame> games, Report report, bool isTrack = false)
{
    /// <summary>Of so many games in a row, two may be check-ups.</summary>
    private const int CheckUpSpan = 8;

    /// <summary>How many others come before a failed game comes again.</summary>
    private const int ShortRest = 15;

    /// <summary>How many come before a game that was won comes again, or one that was failed three times in a row.</summary>
    private const int LongRest = 60;

    /// <summary>After so many games that the child knows comes a new one.</summary>
    private const int KnownInARow = 8;

    /// <summary>How far above the child's level a game may be, in months, while there are others.</summary>
    private const int Reach = 4;

    /// <summary>Beyond that, a guided game is as hard as another for children so many months younger.</summary>
    private const int Help = 12;

    /// <summary>What is so many months below the child's level need not be won, and comes last.</summary>
    private const int Easy = 12;

    private readonly List<Topic> topics =
    [
        .. Curriculum.TopicsOf(games).Select(topic => new Topic([.. topic], report)),
    ];

    private readonly ILookup<string, Step> lessons = games
        .Where(game => game.Kind is GameKind.Core or GameKind.Guided)
        .Select(Step.Teaching)
        .ToLookup(step => step.Game.Lesson);

    /// <summary>On a track, all games come before one comes for the fourth time.</summary>
    private readonly int mostPlays =
        isTrack && games.Any(game => report.Plays(Step.Teaching(game)) == 0) ? 3 : int.MaxValue;

    /// <summary>The games to come, the first of which is the one to play.</summary>
    public IEnumerable<Step> Next()
    {
        var inTurn = InTurn.ToList();
        return Practice
            .Concat(CheckUps)
            .Concat(inTurn.Where(step => report.Plays(step) == 0 && report.SinceNew >= KnownInARow).Take(1))
            .Concat(inTurn.DistinctBy(step => step.Game.Topic))
            .Concat(inTurn)
            .Concat(topics.Select(EntryOf).OfType<Step>())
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
                where game.Kind == GameKind.Guided && report.Plays(step) < mostPlays
                where report.Plays(step) == 0 || report.Since(step) >= ShortRest
                where game.Lesson == failed.Lesson ? game.Level <= failed.Level : game.Months <= failed.Months
                orderby game.Lesson == failed.Lesson descending, game.Months descending
                select step
            ).Take(1)
            : [];

    /// <summary>Those that suit the child's level, and those of strands that are all won.</summary>
    private IEnumerable<Step> CheckUps =>
        report.Latest(CheckUpSpan - 1).Count(step => step.Game.Kind == GameKind.CheckUp) < 2
            ? topics
                .Where(topic => topic.Key != report.Last?.Step.Game.Topic)
                .Select(topic => EntryOf(topic) ?? (topic.Games.All(IsWon) ? topic.CheckUp(SessionType.Exit) : null))
                .OfType<Step>()
                .Take(1)
            : [];

    /// <summary>The games that no check-up has to come before, the best first.</summary>
    private IEnumerable<Step> InTurn =>
        topics
            .Where(topic => EntryOf(topic) is null)
            .SelectMany(
                topic => topic.Games,
                (topic, step) => (Step: step, topic.Since, IsReady: IsReady(step.Game), Lead: Lead(step.Game))
            )
            .OrderByDescending(option => option.IsReady || isTrack)
            .ThenBy(option => option.Step.Game.Domain == report.Last?.Step.Game.Domain)
            .ThenByDescending(option => Freshness(option.Step))
            .ThenByDescending(option => option.IsReady)
            .ThenBy(option => option.Lead <= Reach ? 0 : option.Lead + (IsGuided(option.Step) ? 0 : Help))
            .ThenBy(option => IsWon(option.Step))
            .ThenByDescending(option => Math.Min(option.Lead, -Easy))
            .ThenByDescending(option => option.Since)
            .ThenByDescending(option => report.Failures(option.Step) > 0)
            .ThenBy(option => IsGuided(option.Step) && report.HasMet(option.Step.Game.Lesson))
            .ThenBy(option => Math.Abs(option.Lead))
            .Select(option => option.Step);

    private static bool IsGuided(Step step) => step.Type == SessionType.Guided;

    /// <summary>The check-up that has to come before the strand's next games.</summary>
    private Step? EntryOf(Topic topic) =>
        topic.Games.Count > 0 && topic.CheckUp(SessionType.Entry) is { } step && Lead(step.Game) <= Reach ? step : null;

    /// <summary>A lesson opens with a guided game.</summary>
    private Step Opening(Step step) =>
        step.Type == SessionType.Core && !report.HasMet(step.Game.Lesson)
            ? lessons[step.Game.Lesson]
                .Where(other => other.Game.Kind == GameKind.Guided)
                .OrderBy(other => other.Game.Level > step.Game.Level)
                .ThenBy(other => Math.Abs(other.Game.Months - step.Game.Months))
                .FirstOrDefault(step)
            : step;

    /// <summary>How far the game is above the child's level, in months.</summary>
    private double Lead(CurriculumGame game) => game.Months - report.Level(game.Domain);

    /// <summary>1 for a game that has rested, and less the shorter ago it was played.</summary>
    private double Freshness(Step step) =>
        report.Plays(step) == 0 ? 1
        : report.Plays(step) >= mostPlays ? 0
        : Math.Min(1, (double)report.Since(step) / (report.Failures(step) % 3 > 0 ? ShortRest : LongRest));

    private bool IsWon(Step step) => report.HasPassed(step) || (!isTrack && Lead(step.Game) < -Easy);

    /// <summary>Whether the child has learnt what comes before the game.</summary>
    private bool IsReady(CurriculumGame game) =>
        HasWon(game.Lesson, game.Level - 1) && game.After.All(needed => HasWon(needed.Lesson, needed.Level));

    /// <summary>Whether the child has won a core game as hard as any up to this level, where there is one.</summary>
    private bool HasWon(string lesson, int level)
    {
        var core = lessons[lesson].Where(step => step.Game.Kind == GameKind.Core).ToList();
        var highest = core.Select(step => step.Game.Level).Where(other => other <= level).DefaultIfEmpty().Max();
        return highest == 0 || core.Exists(step => step.Game.Level >= highest && IsWon(step));
    }
}
