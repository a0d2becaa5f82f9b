using Tembra.Server.Catalogue;

namespace Tembra.Server.Play;

/// <summary>
/// Chooses a child's next games. After a failure comes practice. Otherwise domains take turns, and in each the best
/// <see cref="Use"/> decides.
/// </summary>
/// <param name="games">By age.</param>
/// <param name="isTrack">A teacher has chosen the games, so all of them come up.</param>
internal sealed class Walk(IReadOnlyCollection<CurriculumGame> games, Report report, bool isTrack = false)
{
    /// <summary>So many other games come before each check-up.</summary>
    private const int BetweenCheckUps = 3;

    /// <summary>After so many games that the child knows comes a new one.</summary>
    private const int KnownInARow = 4;

    /// <summary>How many others come before a failed game comes again, or one that helps after a failure.</summary>
    private const int ShortRest = 15;

    /// <summary>The same for a game that was won, or was failed three times in a row.</summary>
    private const int LongRest = 60;

    /// <summary>So many more come with each further win.</summary>
    private const int LongerRest = 30;

    /// <summary>On a track, what was played so often rests until all others were played.</summary>
    private const int Enough = 3;

    /// <summary>In a lesson that the child has met, a guided game counts as so much farther off, in months.</summary>
    private const int Help = 12;

    private readonly Lessons lessons = new(games, report, isTrack);
    private readonly List<Strand> strands =
    [
        .. Curriculum.StrandsOf(games).Select(strand => new Strand([.. strand], report)),
    ];

    /// <summary>What a game is to the child just now, the best first.</summary>
    private enum Use
    {
        CheckUp,
        ToWin,
        Known,
        TooEasy,

        /// <summary>For older children, who could play it alone.</summary>
        HardButGuided,
        TooHard,
        Resting,
    }

    /// <summary>Whether something on the track has never come up.</summary>
    private bool HasMore => isTrack && strands.Exists(strand => strand.Games.Exists(step => report.Plays(step) == 0));

    private string? LastDomain => report.Last?.Step.Game.Domain;

    /// <summary>The games to come, the best first. As far as possible, the doors show different strands.</summary>
    public IEnumerable<Step> Next()
    {
        var inTurn = InTurn.ToList();
        var doors = inTurn.Where(step => !IsResting(step)).DistinctBy(step => step.Game.StrandKey);
        return Practice.Take(1).Concat(doors).Union(inTurn);
    }

    /// <summary>What speaks for a game just now, for whoever asks why a child got it.</summary>
    public string ReasonFor(Step step)
    {
        var (game, why) = (step.Game, WordsFor(UseOf(step)));
        if (step.Equals(Practice.FirstOrDefault()))
            why = $"practice after {report.Last!.Step.Game.Scene} was failed";
        var turn = LastDomain is { } last && last != game.Domain ? $"; after {last} another domain has its turn" : "";
        var level = game.Months - report.Lead(game);
        return $"{why}{turn} (a game for children of {game.Months} months; this child plays at {level:0.#})";
    }

    /// <summary>After a failure, a guided game of the lesson, or else the nearest easier one of its strand.</summary>
    private IEnumerable<Step> Practice =>
        report.Last is { Passed: false, Step.Game: { Kind: GameKind.Core } failed }
            ? from step in strands.Where(strand => strand.Key == failed.StrandKey).SelectMany(strand => strand.Games)
            let game = step.Game
            where game.Kind == GameKind.Guided && !IsResting(step, ShortRest) && !(HasHadEnough(step) && HasMore)
            where game.Lesson == failed.Lesson ? game.Level <= failed.Level : game.Months <= failed.Months
            orderby game.Lesson == failed.Lesson descending, game.Months descending
            select step
            : [];

    /// <summary>First another domain than the last, then the best use, then the nearest. What rests is last.</summary>
    private IEnumerable<Step> InTurn =>
        from strand in strands
        from step in OfferedBy(strand)
        let use = UseOf(step)
        let turn = Turn(use, step, strand)
        orderby use == Use.Resting, step.Game.Domain == LastDomain, use, turn, Distance(step)
        select step;

    private bool IsTimeForCheckUp =>
        report.Latest(BetweenCheckUps).Count(step => step.Game.Kind != GameKind.CheckUp) == BetweenCheckUps;

    /// <summary>The check-up that is due, or else the games of all lessons that are open.</summary>
    private IEnumerable<Step> OfferedBy(Strand strand) =>
        IsTimeForCheckUp && (strand.Entry ?? (strand.Games.All(lessons.HasWon) ? strand.Exit : null)) is { } checkUp
            ? [checkUp]
            : strand.Games.Where(lessons.IsOpen);

    private Use UseOf(Step step) =>
        IsResting(step) ? Use.Resting
        : step.Game.Kind == GameKind.CheckUp ? Use.CheckUp
        : lessons.IsTooHard(step) ? (step.Game.Kind == GameKind.Guided ? Use.HardButGuided : Use.TooHard)
        : !lessons.HasWon(step) ? Use.ToWin
        : report.IsTooEasy(step.Game) ? Use.TooEasy
        : Use.Known;

    private static string WordsFor(Use use) =>
        use switch
        {
            Use.CheckUp => "a check-up is due",
            Use.ToWin => "not won yet",
            Use.Known => "won before, and has rested",
            Use.TooEasy => "too easy, but nothing better is left",
            Use.HardButGuided => "hard, but a guided game helps",
            Use.TooHard => "too hard, but nothing better is left",
            _ => "should still rest, but nothing better is left",
        };

    private bool IsResting(Step step) =>
        IsResting(step, LongRest + LongerRest * Math.Max(0, report.Wins(step) - 1)) || HasHadEnough(step);

    private bool HasHadEnough(Step step) => isTrack && report.Plays(step) >= Enough;

    /// <summary>When it is time for something new, all that was ever played rests.</summary>
    private bool IsResting(Step step, int afterWin) =>
        report.Since(step) < (report.Failures(step) % 3 > 0 ? ShortRest : afterWin)
        || (report.Plays(step) > 0 && report.SinceNew >= KnownInARow);

    /// <summary>Strands take turns with what suits the child. What has rested longest comes back first.</summary>
    private int Turn(Use use, Step step, Strand strand) =>
        use switch
        {
            Use.CheckUp or Use.ToWin or Use.Known => -strand.Since,
            Use.Resting => -report.Since(step),
            _ => 0,
        };

    /// <summary>How far the game is from the child's level, in months.</summary>
    private double Distance(Step step) =>
        Math.Abs(report.Lead(step.Game))
        + (step.Game.Kind == GameKind.Guided && report.HasMet(step.Game.Lesson) ? Help : 0);
}
