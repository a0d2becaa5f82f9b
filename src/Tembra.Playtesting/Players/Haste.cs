using Tembra.Headless;

namespace Tembra.Playtesting.Players;

/// <summary>
/// What a hasty child does beside the right moves: it repeats each of them at once, in its first round it errs just
/// before a prompt ends and then answers rightly, and in its second it errs until the game moves on.
/// </summary>
internal sealed class Haste(Playtester tester, AnswerKey key, Hands hands)
{
    private const double BetweenTaps = 0.2;
    private const double BeforePromptEnds = 0.3;
    private const double UntilPrompt = 20;

    /// <summary>The longest that a game's own clock gives a round is three minutes.</summary>
    private const double UntilMovedOn = 200;
    private const double LookTime = 0.6;
    private const double BetweenFidgets = 20;
    private const double LongestOpening = 40;

    /// <summary>Three for each of the boxes that some games fill one by one.</summary>
    public const int MostMistakes = 9;

    private readonly List<string> surprises = [];
    private readonly HashSet<string> heard = [];
    private LostRound? lost;
    private int roundSpent;
    private int mistakesFromTheStart;
    private bool hasAnsweredTwice;
    private bool hasGivenUp;

    public bool ErrsInEveryRound { get; init; }

    /// <summary>
    /// How brightly the options are seen as the round after the lost one opens for a child who errs in none.
    /// </summary>
    public IReadOnlyList<float>? UsualOpening { get; set; }

    public IReadOnlyList<string> Surprises => surprises;

    private TestHost Host => tester.Host;
    private int Round => tester.Course.ChallengeId;
    private static bool IsCheckUp => World.Find<GameController>()?.gameData.IsCheckUp == true;
    private int Unanswered => tester.Record.queAnsData.Count(answer => answer.Values[0] == "");

    /// <summary>Whether the child did something else than its turn, which is then looked at afresh.</summary>
    public bool Misplays(Turn turn)
    {
        if (turn is not { Wrong: { } wrong, WrongEndsIt: false } || tester.IsEnding || Round == 0 || IsCheckUp)
            return false;
        if (ErrsInEveryRound)
            return Round >= key.FirstTurn && Round != roundSpent && ErrsAgain(turn);
        var isLast = tester.TurnsOfRound[^1] == turn;
        if (Round == key.FirstTurn && isLast && !hasAnsweredTwice)
        {
            hasAnsweredTwice = true;
            AnswerTwiceAsPromptEnds(wrong, turn.Right);
            return true;
        }
        // Where a mistake starts the round over, all its moves are needed before the next one.
        if (Round <= key.FirstTurn || hasGivenUp || turn.WrongStartsOver)
            return false;
        hasGivenUp = true;
        ErrUntilMovedOn(turn);
        return true;
    }

    /// <summary>Where a mistake starts the round over, all its moves are made anew before the next mistake.</summary>
    private bool ErrsAgain(Turn turn)
    {
        if (!turn.WrongStartsOver)
        {
            roundSpent = Round;
            ErrUntilMovedOn(turn);
            return true;
        }
        hands.Perform(turn.Wrong!);
        if (++mistakesFromTheStart % MostMistakes == 0)
            roundSpent = Round;
        return true;
    }

    /// <summary>Where several turns use one thing, such as a pile, the same move again would be the next one.</summary>
    public void Repeat(Turn turn)
    {
        var thing = turn.Right.Thing;
        if (
            ErrsInEveryRound
            || turn.IsToggle
            || tester.IsOver
            || tester.TurnsOfRound.Count(other => other.Right.Thing == thing) > 1
        )
            return;
        Host.Run(BetweenTaps);
        if (!tester.IsOver && thing.IsAlive() && Pointer.ObjectAt(Camera.WorldToStage(turn.Right.Grip)) == thing)
            hands.Perform(turn.Right);
    }

    private void AnswerTwiceAsPromptEnds(Move wrong, Move right)
    {
        var round = Round;
        var timeline = World.Find<TimeLineManager>()!.playableDirector;
        if (!Await(() => EndOfPrompt(timeline) - timeline.Time < BeforePromptEnds, UntilPrompt))
            return;
        hands.Perform(wrong);
        Host.Run(BetweenTaps);
        if (!tester.IsOver && Round == round)
            hands.Perform(right);
    }

    private static double? EndOfPrompt(TimelinePlayer timeline)
    {
        var next = timeline
            .Tracks.OfType<SignalTrack>()
            .SelectMany(track => track.Signals)
            .Where(signal => signal.Time > timeline.Time)
            .MinBy(signal => signal.Time);
        return timeline.IsPlaying && next?.Name.EndsWith(nameof(ChallengeController.PromptFinished)) == true
            ? next.Time
            : null;
    }

    private void ErrUntilMovedOn(Turn turn)
    {
        var (round, unanswered, place) = (Round, Unanswered, tester.TurnsOfRound.IndexOf(turn));
        heard.Clear();
        AudioMixer.Current.Started += Listen;
        for (var mistakes = 0; mistakes < MostMistakes && IsStillAsked(); mistakes++)
        {
            if (!Await(() => !IsStillAsked() || tester.IsOpen(turn)) || !IsStillAsked())
                break;
            WatchAWhile();

            // A scene renews its turns where a thing is replaced by a copy.
            turn = tester.TurnsOfRound[place];
            hands.Perform(turn.Wrong!);
            if (turn.HandIn is { } handIn && Await(() => !IsStillAsked() || tester.IsOpen(turn)) && IsStillAsked())
                hands.Perform(handIn);
            WatchAWhile();
        }
        // Where every mistake is forgiven, who errs in each round knows better at last.
        var isForgiven = ErrsInEveryRound && IsStillAsked();
        if (!isForgiven && !Await(() => tester.IsOver || tester.IsEnding || Round != round || IsMade()))
            surprises.Add($"never moved a stuck child on from challenge {round}");
        else if (tester.IsOver && !tester.IsEnding)
            surprises.Add($"was left while a child was stuck in challenge {round}");
        else if (!isForgiven && Unanswered - unanswered is > 1 and var times)
            surprises.Add($"recorded the question that was given up {times} times as unanswered");
        AudioMixer.Current.Started -= Listen;
        surprises.AddRange(lost?.Faults() ?? []);
        if (UsualOpening is { } usual && lost is not null && round == key.FirstTurn + 1 && Round == round + 1)
            CheckOpening(usual);
        lost = null;

        bool IsMade() => turn.IsMade?.Invoke() == true;
        bool IsStillAsked() =>
            !tester.IsOver && !tester.IsEnding && Round == round && !tester.Course.IsChallengeOver && !IsMade();
    }

    private void CheckOpening(IReadOnlyList<float> usual)
    {
        var round = Round;
        if (!Await(() => tester.OpenTurn is not null || Round != round, LongestOpening) || Round != round)
            return;
        Host.Run(LookTime);
        if (LostRound.FaultOfOpening(usual) is { } fault)
            surprises.Add(fault);
    }

    private void Listen(AudioSource source, AudioClip clip)
    {
        if (clip is VoiceClip && lost is null)
            heard.Add(clip.Name);
    }

    private void WatchAWhile()
    {
        for (var end = Clock.RealTime + LookTime; Clock.RealTime < end && !tester.IsOver; )
        {
            Host.Step();
            Look();
        }
    }

    private void Look()
    {
        if (lost is null && Round > 0 && !tester.IsOver && tester.Course is ChallengeController { IsLost: true })
            lost = new LostRound(tester, tester.Lesson, heard);
        lost?.Look();
    }

    /// <summary>A child who waits is still there, and touches the screen now and then.</summary>
    private bool Await(Func<bool> condition, double within = UntilMovedOn)
    {
        var (deadline, touched) = (Clock.RealTime + within, Clock.RealTime);
        while (!condition() && Clock.RealTime < deadline && !tester.IsOver)
        {
            Host.Step();
            Look();
            if (Clock.RealTime - touched < BetweenFidgets)
                continue;
            touched = Clock.RealTime;
            Host.TapAt(Vector2.One);
        }
        return condition();
    }
}
