using Tembra.Server.Catalogue;

namespace Tembra.Server.Play;

/// <summary>
/// A child's way through some games. Domains take turns. In each, a game that is still to be won comes before one that the
/// child knows, that before one that is too easy, and so on as <see cref="Use"/> says.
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

    /// <summary>On a track, what was played so often waits for the others.</summary>
    private const int Enough = 3;

    /// <summary>How far above the child's level a game may be, in months, while there are others.</summary>
    private const int Reach = 4;

    /// <summary>What is so many months below the child's level need not be won.</summary>
    private const int Easy = 12;

    /// <summary>A guided game is as hard as another for children so many months younger.</summary>
    private const int Help = 12;

    private readonly List<Topic> topics =
    [
        .. Curriculum.TopicsOf(games).Select(topic => new Topic([.. topic], report)),
    ];

    private readonly ILookup<string, Step> lessons = games
        .Where(game => game.Kind is GameKind.Core or GameKind.Guided)
        .Select(Step.Teaching)
        .ToLookup(step => step.Game.Lesson);

    /// <summary>What a game is to the child just now, the best first.</summary>
    private enum Use
    {
        ToWin,
        Known,
        TooEasy,
        TooHard,
        Resting,
        Waiting,
    }

    /// <summary>The games to come, the first of which is the one to play.</summary>
    public IEnumerable<Step> Next()
    {
        var inTurn = InTurn.ToList();
        return Practice
            .Take(1)
            .Concat(CheckUps.Take(1))
            .Concat(inTurn.Where(step => report.Plays(step) == 0 && report.SinceNew >= KnownInARow).Take(1))
            .Concat(inTurn.DistinctBy(step => step.Game.Topic))
            .Concat(inTurn)
            .Concat(topics.SelectMany(topic => topic.Games).Where(IsOpen))
            .Distinct();
    }

    /// <summary>After a failed game, a guided one of the same lesson or else the nearest easier one of its strand.</summary>
    private IEnumerable<Step> Practice =>
        report.Last is { Passed: false, Step.Game: { Kind: GameKind.Core } failed }
            ? from step in topics.Where(topic => topic.Key == failed.Topic).SelectMany(topic => topic.Games)
            let game = step.Game
            where IsGuided(step) && report.Since(step) >= ShortRest && !HasEnoughOf(step)
            where game.Lesson == failed.Lesson ? game.Level <= failed.Level : game.Months <= failed.Months
            orderby game.Lesson == failed.Lesson descending, game.Months descending
            select step
            : [];

    /// <summary>Those that suit the child's level, and those of strands that are all won.</summary>
    private IEnumerable<Step> CheckUps =>
        report.Latest(CheckUpSpan - 1).Count(step => step.Game.Kind == GameKind.CheckUp) < 2
            ? topics
                .Where(topic => topic.Key != report.Last?.Step.Game.Topic)
                .Select(topic => EntryOf(topic) ?? (topic.Games.All(IsWon) ? topic.CheckUp(SessionType.Exit) : null))
                .OfType<Step>()
            : [];

    /// <summary>The games that no check-up and no guided game has to come before, the best first.</summary>
    private IEnumerable<Step> InTurn =>
        from topic in topics
        where EntryOf(topic) is null
        from step in topic.Games
        where IsOpen(step)
        orderby step.Game.Domain == report.Last?.Step.Game.Domain, UseOf(step, topic), Distance(step)
        select step;

    /// <summary>What the game is to the child. Of games with the same use, the one with the lower number comes first.</summary>
    private (Use, double) UseOf(Step step, Topic topic) =>
        HasEnoughOf(step) ? (Use.Waiting, -report.Since(step))
        : report.Since(step) < (report.Failures(step) % 3 > 0 ? ShortRest : LongRest)
            ? (Use.Resting, -report.Since(step))
        : !IsReady(step) || Lead(step) > Reach ? (Use.TooHard, Lead(step) + (IsGuided(step) ? 0 : Help))
        : !IsWon(step) ? (Use.ToWin, -topic.Since)
        : Lead(step) < -Easy ? (Use.TooEasy, -Lead(step))
        : (Use.Known, -topic.Since);

    /// <summary>How far the game is from the child's level, in months. In a lesson that the child has met, help can wait.</summary>
    private double Distance(Step step) =>
        Math.Abs(Lead(step)) + (IsGuided(step) && report.HasMet(step.Game.Lesson) ? Help : 0);

    private static bool IsGuided(Step step) => step.Type == SessionType.Guided;

    private bool HasEnoughOf(Step step) => isTrack && report.Plays(step) >= Enough;

    /// <summary>The check-up that has to come before the strand's next games.</summary>
    private Step? EntryOf(Topic topic) =>
        topic.Games.Count > 0 && topic.CheckUp(SessionType.Entry) is { } step && Lead(step) <= Reach ? step : null;

    /// <summary>A lesson opens with a guided game, where there is one.</summary>
    private bool IsOpen(Step step) =>
        IsGuided(step) || report.HasMet(step.Game.Lesson) || !lessons[step.Game.Lesson].Any(IsGuided);

    /// <summary>How far the game is above the child's level, in months.</summary>
    private double Lead(Step step) => step.Game.Months - report.Level(step.Game.Domain);

    private bool IsWon(Step step) => report.HasPassed(step) || (!isTrack && Lead(step) < -Easy);

    /// <summary>Whether the child has learnt what comes before the game. Help allows for steps left out in its own lesson.</summary>
    private bool IsReady(Step step) =>
        (IsGuided(step) || HasWon(step.Game.Lesson, step.Game.Level - 1))
        && step.Game.After.All(needed => HasWon(needed.Lesson, needed.Level));

    /// <summary>Whether the child has won a core game as hard as any up to this level, where there is one.</summary>
    private bool HasWon(string lesson, int level)
    {
        var core = lessons[lesson].Where(step => !IsGuided(step)).ToList();
        var highest = core.Select(step => step.Game.Level).Where(other => other <= level).DefaultIfEmpty().Max();
        return highest == 0 || core.Exists(step => step.Game.Level >= highest && IsWon(step));
    }
}
