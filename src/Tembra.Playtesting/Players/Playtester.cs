using Tembra.Headless;
using Tembra.Hosting;

namespace Tembra.Playtesting.Players;

/// <summary>
/// Plays a game as a child would, through real pointer and key events, following the scene's answer key.
/// </summary>
public sealed class Playtester : IDisposable
{
    /// <summary>A child looks before acting, and the options have settled by then.</summary>
    private const double LookTime = 0.6;
    private const double ReactionTime = 0.3;
    private const double LongestSilence = 90;
    private const double LongestGame = 60 * 60;
    private const int MistakesInLastRound = 3;

    /// <summary>A hesitant child moves after this time at the latest, should nobody ask again.</summary>
    private const double LongestThought = 12;

    /// <summary>Where things pass by and one has got away, the next must be caught sooner.</summary>
    private const double ShorterThought = 1.5;

    /// <summary>By then it is no pause between two moves that keeps a turn shut.</summary>
    private const double LongestPause = 4;

    /// <summary>How often a waiting child is asked again before it answers after all.</summary>
    private const int RemindersHeard = 4;

    /// <summary>In units. What has moved by less lies where it lay.</summary>
    private const float Near = 0.5f;

    /// <summary>For this long a returning child has looked away.</summary>
    private const double Absence = 45;

    private readonly GameRecipe recipe;
    private readonly Style style;
    private readonly AnswerKey key;
    private readonly TimelinePlayer timeline;
    private readonly double patience;
    private readonly Hands hands;
    private readonly Haste? haste;
    private readonly Courtesy? courtesy;
    private readonly Clumsiness? clumsiness;
    private readonly Whims? whims;
    private readonly Guesses? guesses;
    private readonly SpeechCheck speech;
    private Critic? critic;
    private readonly TraceCheck traces;
    private List<Turn> turns = [];
    private int turnsTaken;
    private int mistakesThisRound;
    private int recordedMistakes;
    private double? overtakenSince;
    private string? keptScore;
    private bool hasMissedOne;
    private int roundWaitedIn;
    private readonly HashSet<(int Round, bool IsRight)> palms = [];

    public Playtester(string scene, Style style = Style.Perfect)
        : this(Find(scene), style) { }

    public Playtester(GameRecipe recipe, Style style = Style.Perfect)
        : this(LoadAlone(recipe), recipe, style) { }

    /// <summary>Takes over a game that is loaded already, as by a door of the whole application.</summary>
    public Playtester(TestHost host, GameRecipe recipe, Style style = Style.Perfect)
    {
        (this.recipe, this.style, Host) = (recipe, style, host);
        GameController.OnEndAnimStart += () => IsEnding = true;

        key = World.Find<AnswerKey>()!;
        Course = World.Find<IGameCourse>()!;
        Record = World.Find<GameProgressData>()!;
        timeline = World.Find<TimeLineManager>()!.playableDirector;
        patience = World.Find<GameInactivityController>()!.inactivityTimeLimit;
        hands = style switch
        {
            Style.Keyboard => new KeyboardHands(Host),
            Style.Fingers => new Fingers(Host),
            _ => new Hands(Host),
        };
        haste = IsRash ? new Haste(this, key, hands) { ErrsInEveryRound = style == Style.Stuck } : null;
        courtesy = style == Style.Hesitant ? new Courtesy(this) : null;
        // Where the game sets the pace, what is to be touched would be gone meanwhile.
        clumsiness = style == Style.Clumsy && key.ScoreWhenHesitant is null ? new Clumsiness(this) : null;
        whims = style == Style.Whimsical && key.ScoreWhenHesitant is null ? new Whims(this) : null;
        guesses =
            style == Style.Guessing && key.All.All(turn => turn.Right.Brush is null)
                ? new Guesses(this, key, recipe.CurriculumId)
                : null;
        speech = new SpeechCheck(Host) { MindsEnds = style != Style.Random };
        if (style is Style.Waiting or Style.Returning)
            KeepOpen();
        traces = new TraceCheck(this, key);
    }

    /// <summary>
    /// Whether a perfect player minds things that hardly stand out. Seeing that takes longer than the play itself.
    /// </summary>
    public bool LooksClosely { get; init; } = true;

    /// <summary>
    /// Told how clearly each thing that may be touched stands out, from 0 to 1. Measuring that is slow.
    /// </summary>
    public Action<SceneObject, double>? Contrast { get; init; }

    public static IEnumerable<GameRecipe> Games => BuiltScenes.All.OfType<GameRecipe>();

    public TestHost Host { get; }
    public IGameCourse Course { get; }

    /// <summary>For a game that has a challenge controller.</summary>
    public ChallengeController Game => (ChallengeController)Course;
    public GameProgressData Record { get; }
    public bool IsEnding { get; private set; }
    public bool HasTurnsLeft => NextTurn() is not null;
    public bool IsOver => SceneLoader.Active.Name != recipe.Name;

    /// <summary>The turn that the game is waiting for now, if any.</summary>
    public Turn? OpenTurn => NextTurn() is { } turn && IsOpen(turn) ? turn : null;

    internal PlayResult Result =>
        new(recipe, style, Record, key, recordedMistakes, Clock.RealTime)
        {
            Surprises =
            [
                .. haste?.Surprises ?? courtesy?.Faults ?? clumsiness?.Faults ?? whims?.Faults ?? guesses?.Faults ?? [],
                .. speech.Faults,
            ],
            KeptScore = keptScore,
            Patience = patience,
        };

    internal Round Lesson => recipe.Rounds[Course.ChallengeId - 1];

    internal List<Turn> TurnsOfRound =>
        IsEnding ? key.Ending
        : Course.ChallengeId == 0 ? key.Intro
        : key.Rounds[Course.ChallengeId - 1];

    public static GameRecipe Find(string scene) =>
        Games.FirstOrDefault(game => game.Name.Equals(scene, StringComparison.OrdinalIgnoreCase))
        ?? throw new ArgumentException($"There is no game named {scene}.");

    /// <summary>
    /// Every English game is played in all orderly styles, and its twin, which differs only in its words, in two.
    /// </summary>
    public static Style[] StylesFor(GameRecipe game) =>
        game.Language == Language.English
            ? [.. Enum.GetValues<Style>().Except([Style.Waiting, Style.Random])]
            : [Style.Perfect, Style.Guessing];

    public static PlayResult Play(string scene, Style style)
    {
        if (style == Style.Random)
            return RandomPlay.Play(Find(scene));
        var usual = style == Style.Hasty ? OpeningAfterMistakes(scene) : null;
        using var tester = new Playtester(scene, style);
        tester.haste?.UsualOpening = usual;
        if (style == Style.Perfect)
            tester.critic = new Critic(tester, tester.recipe, tester.key);
        return tester.PlayToEnd();
    }

    /// <summary>How the round after the one that a hasty child loses opens for a child who errs in none.</summary>
    private static List<float>? OpeningAfterMistakes(string scene)
    {
        using var tester = new Playtester(scene);
        var round = tester.key.FirstTurn + 2;
        if (tester.Course is not ChallengeController || round > tester.recipe.Rounds.Count)
            return null;
        tester.PlayToTurn(round);
        return LostRound.Brightness();
    }

    public PlayResult PlayToEnd()
    {
        PlayUntil(() => IsOver);
        if (critic?.FaultAtEnd is { } fault)
            throw Failure(fault);
        var result = Result;
        return result.ReachedTheEnd || style == Style.Idle ? result : throw Failure("was left before its end");
    }

    /// <summary>Plays on until the game waits for the child in that round or a later one.</summary>
    public Turn PlayToTurn(int round)
    {
        PlayUntil(() => Course.ChallengeId >= round && OpenTurn is not null);
        Host.Run(LookTime);
        return NextTurn()!;
    }

    /// <summary>From now on the game is not left, however long nobody touches it.</summary>
    public void KeepOpen() => World.Find<GameInactivityController>()?.inactivityTimeLimit = int.MaxValue;

    /// <summary>
    /// Errs in that round until the game gives it up, or leaves it alone where errors are forgiven or impossible.
    /// </summary>
    /// <returns>Whether there was a round to lose.</returns>
    public bool Lose(int round)
    {
        var canErr = key.Rounds[round - 1].Exists(turn => turn.Wrong is not null);
        if (!canErr)
            KeepOpen();
        PlayUntil(() =>
            Course.ChallengeId > round
            || (Course.ChallengeId == round && OpenTurn is { } turn && (turn.Wrong is not null || !canErr))
        );
        var (mistakes, end) = (0, Clock.RealTime + LongestSilence);
        // A piece in a wrong place counts only once the rest of its row is filled and handed in.
        var fillsRow =
            key.Rounds[round - 1].Count(turn => turn is { Wrong: not null, WrongEndsIt: true }) >= MistakesInLastRound;
        while (Course.ChallengeId == round && !Course.IsChallengeOver && !IsOver && Clock.RealTime < end)
            if (fillsRow && OpenTurn is { Wrong: null } next)
                Take(next);
            else if (mistakes == Haste.MostMistakes || OpenTurn is not { Wrong: { } wrong } turn)
                Host.Step();
            else
            {
                (mistakes, end) = (mistakes + 1, Clock.RealTime + LongestSilence);
                Host.Run(LookTime);
                hands.Perform(wrong);
                turnsTaken += fillsRow ? 1 : 0;
                if (turn.HandIn is { } handIn)
                {
                    Host.RunUntil(TakesAnswers);
                    Perform(handIn);
                }
            }
        return Course.ChallengeId == round && Course.IsChallengeOver;
    }

    public void PlayUntil(Func<bool> done)
    {
        var (state, since) = (Progress, Clock.RealTime);
        while (!done())
        {
            if (IsOver)
                throw Failure("was over too soon");
            if (IsEnding && Record.percentage == "")
                keptScore = GameDataController.Instance!.gameRawData.progressData.percentage;
            if (Record.percentage != "")
                critic?.SeeEnd();
            if (Progress != state || IsGuessing)
                (state, since) = (Progress, Clock.RealTime);
            if (Clock.RealTime - since > LongestSilence || Clock.RealTime > LongestGame)
                throw Failure("stalled");

            if (
                style == Style.Hesitant
                || (style == Style.Returning && HasLookedAway)
                || (whims is not null && IsInRound)
            )
                PassOverTurnsTaken();
            if (IsGuessing)
                guesses!.Touch();
            else if (OpenTurn is not { } turn || style == Style.Idle || (style == Style.Hesitant && IsEnding))
                Host.Step();
            else if (style == Style.Waiting && IsQuestion(turn) && Course.ChallengeId != roundWaitedIn)
                WaitOut();
            else if (style == Style.Returning && IsNearlyDone && !HasLookedAway)
                LookAway();
            else if (clumsiness?.Fumbles(turn) == true)
                turnsTaken += clumsiness.HasAnswered ? 1 : 0;
            else if (whims?.Follow(turn) == true)
                turnsTaken += whims.HasAnswered ? 1 : 0;
            else if (haste?.Misplays(turn) != true)
                Take(turn);
            else
                (since, turnsTaken) = (Clock.RealTime, turn.WrongStartsOver ? 0 : turnsTaken);
        }
    }

    public void Dispose() => Host.Dispose();

    internal IEnumerable<Turn> TurnsLeft => turns.Skip(turnsTaken);

    internal bool IsOpen(Turn turn) => (turn.When ?? TakesAnswers)();

    private static TestHost LoadAlone(GameRecipe recipe)
    {
        var host = new TestHost { FrameTime = 1 / 30.0 };
        SceneLoader.Catalog.Add(SceneRecipe.Of(Constants.TP_LOADER_SCENE, () => { }));
        host.Load(recipe);
        return host;
    }

    private bool IsRash => style is Style.Hasty or Style.Stuck;

    private (Signal?, int, int) Progress => (timeline.LastSignal, Course.ChallengeId, turnsTaken);

    private bool TakesAnswers() => Course.AwaitsAnswer;

    private Turn? NextTurn()
    {
        if (IsOver)
            return null;
        var (round, current) = (Course.ChallengeId, TurnsOfRound);
        if (current != turns)
        {
            (turns, turnsTaken, mistakesThisRound) = (current, 0, 0);
            (hands as Fingers)?.BeginRound();
        }
        while (turns.ElementAtOrDefault(turnsTaken)?.IsMade?.Invoke() == true)
            turnsTaken++;
        return round > 0 && round < key.FirstTurn ? null : turns.ElementAtOrDefault(turnsTaken);
    }

    private void Take(Turn turn)
    {
        if (courtesy?.HasTappedHost(Host) == true)
            return;
        if (style == Style.Hesitant)
            Think(turn);
        Host.Run(LookTime);
        if (OpenTurn != turn)
            return;
        if (whims is null && traces.FaultBefore(turn) is { } trace)
            throw Failure(trace);
        // What is wrong may have faded meanwhile, as a hint for a child who hesitates.
        var isSureToBeRight =
            IsRash || style is Style.Hesitant or Style.Waiting or Style.Returning or Style.Clumsy or Style.Whimsical;
        var looksClosely = LooksClosely && style == Style.Perfect && turnsTaken == 0;
        if (TargetCheck.Fault(isSureToBeRight ? turn with { Wrong = null } : turn, Course, looksClosely) is { } fault)
        {
            // For a child who has erred often, the game makes some moves itself.
            if (!(IsRash || style is Style.Waiting or Style.Returning) || turnsTaken == turns.Count - 1)
                throw Failure(fault);
            turnsTaken++;
            return;
        }

        if (looksClosely && TwinCheck.Fault(turn, turns, Course) is { } twin)
            throw Failure(twin);
        if (Contrast is not null)
            TargetCheck.MeasureContrast(turn, Course, Contrast);

        if (hands is Fingers losing && losing.TakeAndLose(losing.Laid.Concat(Loose(turn))) is { } sign)
            throw Failure(sign);
        if (hands is Fingers fingers && MoveOfPalm(turn) is { } palm)
        {
            var answers = Record.queAnsData.Count;
            fingers.RestPalm(palm);
            // What can be chosen may be passing by, but a button that only ends the round stays.
            if (turn.Wrong is null)
                Host.Run(LookTime + ReactionTime);
            if (Record.queAnsData.Count != answers)
                throw Failure("takes a resting palm for an answer");
            return;
        }

        var allowed = Course.ChallengeId == key.Rounds.Count ? MistakesInLastRound : 1;
        var errs = style == Style.Mistakes && mistakesThisRound < allowed && turn.Wrong is { } wrong && !IsDone(wrong);
        if (errs)
        {
            mistakesThisRound++;
            var isRecorded =
                turn.WrongIsRecorded && (key.RecordsThirdMistake || mistakesThisRound < MistakesInLastRound);
            recordedMistakes += isRecorded && Course.QuestionId > 0 ? 1 : 0;
        }
        if (!errs || turn.WrongEndsIt)
            turnsTaken++;
        else if (turn.WrongStartsOver)
            turnsTaken = 0;

        var isAnswer = turn.Wrong is not null || turnsTaken == turns.Count;
        if (isAnswer && critic?.FaultBefore(turn.Right) is { } mistake)
            throw Failure(mistake);
        if (hands is Fingers both && turns.ElementAtOrDefault(turnsTaken) is { } next && AreTappedTogether(turn, next))
            Drum(both, turn, next);
        else if (hands is Fingers free && PlaceOfOtherHand(turn, free) is { } place)
        {
            free.PerformBeside(place, turn.Right);
            Host.Run(ReactionTime);
        }
        else
            Perform(errs ? turn.Wrong! : turn.Right);
        whims?.Took(turn.Right);
        haste?.Repeat(turn);
        if (errs && turn.HandIn is { } handIn)
        {
            Host.RunUntil(TakesAnswers);
            Host.Run(LookTime);
            Perform(handIn);
        }
    }

    /// <summary>What lies in a wrong place already cannot be carried there again.</summary>
    private static bool IsDone(Move move) =>
        move.Brush is null && move.Way?.Invoke() is [.., var end] && Vector2.Distance(end, move.Grip) < Near;

    /// <summary>In each round a palm lands once on something wrong, and once on a button that ends it.</summary>
    private Move? MoveOfPalm(Turn turn) =>
        turn.Wrong is not null && palms.Add((Course.ChallengeId, false)) ? turn.Wrong
        : turn.Right.Way is null && turnsTaken == turns.Count - 1 && palms.Add((Course.ChallengeId, true)) ? turn.Right
        : null;

    /// <summary>Where there lies what can be dragged at that turn or after it, rightly or wrongly.</summary>
    private IEnumerable<Vector2> Loose(Turn turn) =>
        TurnsLeft
            .Prepend(turn)
            .SelectMany(each => new[] { each.Right, each.Wrong })
            .OfType<Move>()
            .Where(move => move is { Way: not null, Brush: null } && Fingers.CanReach(move))
            .Select(Fingers.GripOf);

    /// <summary>Where the other hand rests meanwhile: in every other round, on what has been placed already.</summary>
    private Vector2? PlaceOfOtherHand(Turn turn, Fingers fingers) =>
        (Course.ChallengeId % 2 == 0 ? [] : fingers.Laid)
            .Concat(Loose(turn))
            .Where(place => Pointer.ObjectAt(place) != turn.Right.Thing)
            .Cast<Vector2?>()
            .FirstOrDefault();

    private bool AreTappedTogether(Turn turn, Turn next) =>
        turn is { Right.Way: null, IsToggle: false }
        && next is { Right.Way: null, IsToggle: false }
        && next.Right.Thing != turn.Right.Thing
        && IsOpen(next)
        && Fingers.CanReach(next.Right);

    /// <summary>
    /// Of two taps that overlap, both count. Only if the first has closed the game is the second given again.
    /// </summary>
    private void Drum(Fingers fingers, Turn turn, Turn next)
    {
        if (fingers.Drum(turn.Right, next.Right, isOpen: () => !IsOver && IsOpen(next)))
            turnsTaken++;
        Host.Run(ReactionTime);
    }

    /// <summary>An activity that comes first can only be done rightly.</summary>
    private bool IsQuestion(Turn turn) =>
        !IsEnding && Course.ChallengeId > 0 && (turn.When is null || turn.Wrong is not null);

    /// <summary>One move is left to make, or, in every other round, two.</summary>
    private bool IsNearlyDone =>
        !IsEnding
        && Course.ChallengeId > 0
        && turnsTaken > 0
        && turnsTaken == Math.Max(1, turns.Count - 1 - Course.ChallengeId % 2);

    private bool IsInRound => !IsEnding && Course.ChallengeId > 0;

    /// <summary>She minds herself how long a round keeps her.</summary>
    private bool IsGuessing => guesses is not null && IsInRound;

    private bool HasLookedAway => Course.ChallengeId > 0 && Course.ChallengeId == roundWaitedIn;

    private void LookAway()
    {
        roundWaitedIn = Course.ChallengeId;
        Host.Run(Absence);
    }

    private void WaitOut()
    {
        var (round, jumps) = (roundWaitedIn = Course.ChallengeId, World.Find<TimeLineManager>()!.Jumps);
        var end = Clock.RealTime + LongestGame;
        while (!IsOver && !IsEnding && Course.ChallengeId == round && Clock.RealTime < end)
        {
            Host.Step();
            if (World.Find<TimeLineManager>()?.Jumps - jumps >= RemindersHeard && OpenTurn is not null)
                return;
        }
    }

    /// <summary>Until the reminder has been heard, or for as long as a child thinks at most.</summary>
    private void Think(Turn turn)
    {
        var (round, start) = (Course.ChallengeId, Clock.RealTime);
        var thought = round > 0 ? LongestThought : LongestThought + Courtesy.LongestIntroduction;
        var end = start + (hasMissedOne ? ShorterThought : thought);
        while (OpenTurn == turn && Clock.RealTime < end)
        {
            Host.Step();
            courtesy!.Look();
        }
        if (OpenTurn == turn)
            courtesy!.Hesitated(Clock.RealTime - start);
        end = Clock.RealTime + LongestSilence;
        while (NextTurn() == turn && turns.FindIndex(turnsTaken, IsOpen) < 0 && Clock.RealTime < end)
            Host.Step();
        courtesy!.Reminded(start);
        hasMissedOne |=
            (round > 0 && Course.ChallengeId != round)
            || (NextTurn() == turn && turn.IsMade is not null && !IsOpen(turn));
    }

    /// <summary>
    /// Some games make a move themselves while the child still thinks, as by turning a page. Where a turn can tell that
    /// it has not been made, it comes round again.
    /// </summary>
    private void PassOverTurnsTaken()
    {
        var open = OpenTurn is null && NextTurn() is { IsMade: null } ? turns.FindIndex(turnsTaken, IsOpen) : -1;
        overtakenSince = open < 0 ? null : overtakenSince ?? Clock.RealTime;
        if (Clock.RealTime - overtakenSince > LongestPause)
            turnsTaken = open;
    }

    public void Perform(Move move)
    {
        if (hands.Perform(move) is { } trouble)
            throw Failure(trouble);
        Host.Run(ReactionTime);
        while (World.Find<CountedAnswers>() is { IsUndecided: true })
            Host.Step();
    }

    internal InvalidOperationException Failure(string what) =>
        new(
            $"{recipe.Name} ({style}) {what}: challenge {Course.ChallengeId}, after {turnsTaken} of its {turns.Count} turns; "
                + $"last signal \"{timeline.LastSignal?.Name}\"."
        );
}
