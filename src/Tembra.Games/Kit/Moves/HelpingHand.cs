namespace Tembra.Games.Kit.Moves;

/// <summary>
/// Helps a child whose hand does the wrong thing: it taps what is to be carried, or the place to which that belongs,
/// lets go of it on the way, or pulls at what is only to be tapped. The idle clock never runs out for such a child,
/// since each touch starts it anew. So this tells and shows how it is done, and then the game asks again. Who has only
/// touched what the question is about is told to tap an answer.
/// </summary>
internal sealed class HelpingHand : Component
{
    /// <summary>Once may be a slip.</summary>
    private const int Enough = 2;

    /// <summary>
    /// Seconds after which a child who has tapped what is to be carried, or pulled what is to be tapped, waits for
    /// something to happen.
    /// </summary>
    private const double LongestSlip = 5;

    /// <summary>In seconds. As she touches a thing, the host may still ask, and it may tell its name.</summary>
    private const double LongestSpeech = 5;

    /// <summary>Seconds after which a child who counts on a place with a finger has finished.</summary>
    private const double PauseInCounting = 2.5;

    /// <summary>In seconds since the child was last asked. Who points on and on is asked again.</summary>
    private const double LongestCount = 40;

    /// <summary>Seconds after which a child who touches what leads nowhere is asked again, and the pause for it.</summary>
    private const double LongestSilence = 15;

    private const double PauseInTouching = 3;

    /// <summary>Seconds after which a child who was told to carry what she has touched only waits for that.</summary>
    private const double LongestThought = 6;

    /// <summary>Who never pauses is asked after this time.</summary>
    private const double LongestTouching = 20;

    /// <summary>In units. Who touches the same spot again does not count.</summary>
    private const float SameSpot = 0.4f;

    /// <summary>In units. Who lets go so near to a place has carried the thing there, and only missed it.</summary>
    private const float Beside = 1.5f;

    private readonly Stage stage;
    private readonly CountingFinger finger;

    /// <summary>
    /// Tells how to carry, under true, and how to tap. A game whose things only arrive later has neither, and just asks
    /// again.
    /// </summary>
    private readonly Dictionary<bool, Section> howTo;

    /// <summary>The stage before the last touch.</summary>
    private View? before;

    /// <summary>When the child last touched anything that is to be seen.</summary>
    private double touchedAt;

    /// <summary>When a touch was last seen to have led to something, or somebody last spoke.</summary>
    private double servedAt;

    /// <summary>When something went to its place that she had only touched. She may be about to touch the next.</summary>
    private double broughtAt = double.NegativeInfinity;

    /// <summary>What the last touch should have been, unless it was just that.</summary>
    private Move? meant;
    private int misses;

    /// <summary>How many answers had been recorded before the last touch.</summary>
    private int answers;

    private int jumps;

    /// <summary>When the host began with what he said last.</summary>
    private double spokenSince;

    /// <summary>The last touch had the thing in the hand. What cannot be lifted is not to be carried.</summary>
    private bool isLifted;

    /// <summary>When the child last pointed at a place, or at another thing than before.</summary>
    private double? pointedSince;

    private SceneObject? touched;
    private Vector2 spot;

    /// <summary>What she touched when she was told to carry it. Who then touches nothing else has chosen it.</summary>
    private SceneObject? toldOf;

    /// <summary>
    /// What the child has touched in vain, one after the other. Only who is asked for a number counts them again.
    /// </summary>
    private readonly HashSet<SceneObject> counted = [];

    /// <summary>It has touched several things in vain, one after the other, as if to count them.</summary>
    private bool hasPassedOn;

    /// <summary>It seemed to count, and so has only been asked again. Should it go on waiting, it did not.</summary>
    private bool isOwedHelp;

    /// <summary>It has also moved it.</summary>
    private bool isMoved;

    /// <summary>It has been carried before, or lies on a place. Who touches that only counts it.</summary>
    private bool isInPlace;

    /// <summary>The child has carried something to a place, even if that was full or a wrong one.</summary>
    private bool knowsHowToCarry;

    /// <summary>What has been put down in this round.</summary>
    private readonly HashSet<SceneObject> carried = [];

    /// <summary>And where. Who touches that place only looks at her work.</summary>
    private readonly List<Vector2> laid = [];

    private StagedRound? carriedIn;

    /// <summary>The round and the number of answers as the child last touched something while she could answer.</summary>
    private (StagedRound?, int)? tried;

    /// <summary>The hand that shows how, until the child does it or the round is over.</summary>
    private SceneObject? hand;

    public HelpingHand(Stage stage)
    {
        this.stage = stage;
        finger = stage.Play.Add(new CountingFinger());
        howTo = stage.Rounds.SelectMany(MovesOf).Select(IsCarried).Distinct().ToDictionary(carried => carried, Explain);
        foreach (var round in stage.Rounds.Where(ChoosesByTap))
            AskForTap(round);
    }

    private int Answers => stage.Rig.Root.Require<GameProgressData>().queAnsData.Count;
    private TimeLineManager Timeline => field ??= stage.Rig.Root.Require<TimeLineManager>();
    private StagedRound? Round => stage.CurrentRound;
    private static FetchedAnswers Fetched => World.Find<FetchedAnswers>()!;
    private static bool IsAnybodyHeard => AudioMixer.Current.Latest(clip => clip.Leads) is not null;

    /// <summary>The game has taken what was carried, wherever that was let go. Else all would be as before.</summary>
    private bool IsTaken => meant is { Way: not null } && before?.HasChanged == true;

    private bool IsCounting =>
        Clock.Time - pointedSince < PauseInCounting && Clock.Time - Timeline.PausedSince < LongestCount;

    private bool WaitsInVain =>
        isOwedHelp
            ? Clock.Time - Timeline.PausedSince > LongestSlip
            : misses > 0 && !(IsCarried(meant!) && isMoved) && !isInPlace && Clock.Time - touchedAt > LongestSlip;

    /// <summary>Whoever touched it early in a long question may know better by its end, unless she then waits.</summary>
    private bool HasJustTried =>
        touchedAt > Timeline.PausedSince - LongestSpeech
        || (touchedAt > spokenSince && Clock.Time - Timeline.PausedSince > LongestSlip);

    /// <summary>What she has touched, even if that is near a place.</summary>
    private bool LiesWhereItLay => !isMoved && !IsHerWork(touched!);

    /// <summary>The child has touched this and that since then, and nothing has come of it.</summary>
    private bool IsForgotten =>
        Math.Max(servedAt, Timeline.PausedSince) is var since
        && Clock.Time - since > LongestSilence
        && touchedAt > since
        && !finger.IsCounting
        && (Clock.Time - touchedAt > PauseInTouching || Clock.Time - since > LongestTouching)
        && before?.HasChanged != true;

    protected override void OnEnable() => Pointer.Changing += Watch;

    protected override void OnDisable() => Pointer.Changing -= Watch;

    protected override void OnUpdate()
    {
        // What the game has said since then was an answer, unless it has only asked again.
        if (Timeline.Jumps != jumps)
            (jumps, spokenSince, misses, isOwedHelp) = (
                Timeline.Jumps,
                Clock.Time,
                Answers == answers && before?.HasChanged == false ? misses : 0,
                isOwedHelp && Answers == answers
            );
        // A finger that slides along the places has touched the last one only now.
        if (
            Pointer.WentUp
            && Pointer.LastTarget is null
            && Round is { } round
            && (IsOnPlace(round) || stage.StoryAt(Pointer.Position).Any())
        )
        {
            pointedSince = touchedAt = Clock.Time;
            PointedAt.HearOut();
        }
        if (IsAnybodyHeard)
            servedAt = Clock.Time;
        else if (
            toldOf is { } chosen
            && carriedIn == Round
            && stage.Course.AwaitsAnswer
            && Clock.Time - Math.Max(touchedAt, Timeline.PausedSince) > LongestThought
            && (Fetched.BringAll(counted, knowsHow: true) || Fetched.Bring(chosen))
        )
            toldOf = null;
        else if (
            !Pointer.IsDown
            && Clock.Time - broughtAt > LongestSlip
            && (
                stage.Course.HasLongBeenSilent
                || (WaitsInVain && stage.Course is { AwaitsAnswer: true, RemindsChild: true })
            )
        )
            if (
                (misses >= Enough || WaitsInVain || (misses > 0 && LiesWhereItLay))
                && (isOwedHelp || (HasJustTried && !IsTaken))
                && !IsCounting
            )
                Help(meant!);
            else if (IsForgotten && World.Find<CountedAnswers>()?.IsUndecided != true)
                stage.Course.AskAgain();
        if (hand.IsAlive() && (Pointer.IsCarrying || stage.Course.IsChallengeOver))
            hand.Destroy();
    }

    /// <summary>Who has pulled what is to be tapped has given an answer, too.</summary>
    public void Forgive()
    {
        if (meant is { Way: null })
            misses = 0;
    }

    /// <summary>What she has only touched goes to its place by itself.</summary>
    public void Serve() => (misses, broughtAt) = (0, Clock.Time);

    private static bool IsCarried(Move move) => move.Way is not null;

    private static bool ChoosesByTap(StagedRound round) =>
        round is { IsAnsweredByTaps: true, Turns: [.., { Right.Thing: var last }] }
        && round.Options.Exists(option => !option.IsRight)
        && round.Options.Exists(option => option.Object == last);

    private static bool ChoosesPlace(Turn turn) =>
        turn is { Right: { Onto: not null } right, Wrong: { Onto: not null } wrong } && right.Thing == wrong.Thing;

    private static IEnumerable<SceneObject> PlacesIn(StagedRound round) =>
        round
            .Options.SelectMany(option => option.Record.targetObjData, (_, target) => target.targetObject)
            .OfType<SceneObject>();

    /// <summary>The right moves of a round, and the wrong ones, but for strokes of a brush.</summary>
    private static IEnumerable<Move> MovesOf(StagedRound round) => round.Turns.SelectMany(MovesOf);

    private static IEnumerable<Move> MovesOf(Turn turn) =>
        new[] { turn.Right, turn.Wrong }.OfType<Move>().Where(move => move.Brush is null);

    /// <summary>
    /// What may be done with a thing now. All answers of a round are given in the same way, and only after what comes first.
    /// </summary>
    private static List<Move> MovesFor(SceneObject thing, StagedRound round)
    {
        var turns = round.Turns.FindAll(turn => turn.When?.Invoke() != false);
        if (turns is [{ When: not null }, ..])
            turns.RemoveAll(turn => turn.When is null);
        List<Move> open = [.. turns.SelectMany(MovesOf)];
        var own = open.FindAll(move => thing.IsWithin(move.Thing));
        if (own.Count > 0 || round.Options.Find(option => thing.IsWithin(option.Object)) is not { Object: var answer })
            return own;
        var others = open.FindAll(move => round.Options.Exists(option => option.Object == move.Thing));
        return others.ConvertAll(move => move with { Thing = answer });
    }

    private Section Explain(bool carried)
    {
        var section = stage.Script.Section(carried ? "how to carry" : "how to tap");
        section.Speech.Say(carried ? Patter.CarryIt : Patter.LetItGo);
        section.End = () => stage.Course.AskAgain();
        return section;
    }

    private void AskForTap(StagedRound round)
    {
        var section = round.Section("ask for a tap", game => round.Prompt.End ?? game.PromptFinished);
        section.Speech.Say(Patter.TapIt);
        round.Prompt.Tail.GoTo(section, when: () => tried == (Round, Answers) && before?.HasChanged != true);
    }

    /// <summary>Told before a touch presses anything, and before it lets go of what it has pressed.</summary>
    private void Watch()
    {
        if (Pointer.Target is { } thing)
        {
            touchedAt = Clock.Time;
            Judge(thing);
            return;
        }
        BeginTouch();
        var pressed = Pointer.ObjectAt(Pointer.StagePosition);
        if (stage.Course.AwaitsAnswer && pressed?.Get<StageCharacter>() is null)
            tried = (Round, answers);
        if (Round is not { } round)
            return;
        if (IsToBeCounted(pressed, round))
            finger.Touch(Pointer.Position);
        if (pressed is not null)
            return;
        if (!stage.Course.AwaitsAnswer)
        {
            // She may count as soon as she is told to.
            if (stage.StoryAt(Pointer.Position).Any())
                PointedAt.Answer();
        }
        else if (
            round.Turns.Find(turn => ChoosesPlace(turn) && turn.When?.Invoke() != false)
                is { Right.Thing.IsActive: true } turn
            && IsOnPlace(round)
        )
            Point(turn.Right);
        else if (stage.StoryAt(Pointer.Position).Any())
            Count();
    }

    private bool IsToBeCounted(SceneObject? thing, StagedRound round) =>
        thing is null
            ? stage.StoryAt(Pointer.Position).Any()
            : thing.Get<StageCharacter>() is null && MovesFor(thing, round) is [];

    /// <summary>Where one thing belongs to one of several places, a child may well show which.</summary>
    private void Point(Move move)
    {
        Count();
        // Who knows how to carry only counts there.
        if (!knowsHowToCarry)
            (meant, misses, isLifted, isMoved) = (move, misses + 1, true, false);
    }

    /// <summary>Whatever the stage shows may be counted, and nobody talks into that.</summary>
    private void Count()
    {
        PointedAt.Answer();
        pointedSince = touchedAt = Clock.Time;
    }

    private static bool IsOnPlace(StagedRound round) =>
        PlacesIn(round).Any(place => place.IsActive && place.Get<HitArea>()?.Contains(Pointer.Position) == true);

    /// <summary>Whether something carried was taken shows only later, so that is asked before the next touch.</summary>
    private void BeginTouch()
    {
        if (IsTaken)
        {
            misses = 0;
            if (isMoved)
                Learn(touched!);
        }
        // The next round may offer the same thing again.
        if (carriedIn != Round)
        {
            carried.Clear();
            laid.Clear();
            toldOf = null;
        }
        carriedIn = Round;
        if (before?.HasChanged == true)
            servedAt = Clock.Time;
        (before, answers) = (new View(stage.Play), Answers);
    }

    private void Judge(SceneObject thing)
    {
        if (Round is not { } round || MovesFor(thing, round) is not [_, ..] moves)
            return;
        // What is first tapped and then carried is to be carried once a tap leads nowhere.
        var missed = moves.Find(move => IsCarried(move) || !IsTapped(move.Thing));
        // Who presses a button that is still dim has yet to do what comes before it.
        if (missed is null && misses > 0 && before?.HasChanged != true && Answers == answers && Timeline.Jumps == jumps)
            return;
        (meant, isOwedHelp) = (missed, false);
        misses = meant is null ? 0 : misses + 1;
        hasPassedOn = misses > 1 && (hasPassedOn || Vector2.Distance(Pointer.Position, spot) > SameSpot);
        spot = Pointer.Position;
        // While the host speaks, nothing can be lifted yet.
        isLifted = thing.IsInHand || !StaticGameValues.CanClickGameOptions;
        isMoved = thing.IsInHand && !Pointer.IsTap;
        isInPlace = IsHerWork(thing) || IsOnPlace(round) || MovesOf(round).Any(IsReached);
        if (isMoved && MovesOf(round).Any(IsReached))
            Learn(thing);
        knowsHowToCarry |=
            isMoved && (StageCharacter.At(Pointer.Position) is not null || MovesOf(round).Any(IsJustMissed));
        if (thing != toldOf)
            toldOf = null;
        if (misses <= 1)
            counted.Clear();
        var mayRecount = isInPlace || round.Lesson.Right is [{ Value: int }, ..];
        if (Pointer.IsTap && (counted.Add(thing) || mayRecount) && thing != touched)
            pointedSince = Clock.Time;
        touched = thing;
    }

    private void Learn(SceneObject thing)
    {
        knowsHowToCarry = true;
        carried.Add(thing);
        laid.Add(spot);
    }

    private bool IsHerWork(SceneObject thing) =>
        carried.Contains(thing) || laid.Exists(place => Vector2.Distance(place, spot) < SameSpot);

    private static bool IsReached(Move move) => move.Onto?.Get<HitArea>()?.Contains(Pointer.Position) == true;

    private static bool IsJustMissed(Move move) =>
        move.Onto?.Get<HitArea>()?.Bounds.Grown(Beside).Contains(Pointer.Position) == true;

    private static bool IsTapped(SceneObject thing) =>
        Pointer.IsTap || thing.Get<HitArea>()?.Contains(Pointer.Position) == true;

    /// <summary>No right move is made with it.</summary>
    private bool IsWrong(SceneObject thing) =>
        Round!.Options.Exists(option => !option.IsRight && option.Object == thing)
        && !Round.Turns.Exists(turn => turn.Right.Thing == thing);

    private void Help(Move move)
    {
        // Whoever taps what still lies there has forgotten it, unless that was a count.
        var hasForgotten = !isMoved && !isInPlace;
        knowsHowToCarry &= !hasForgotten || hasPassedOn;
        // Who was shown how to carry a wrong thing would do so. And who has pulled one away only once may have put it aside.
        var misleads = !stage.Rules.IsCheckUp && IsWrong(move.Thing) && (IsCarried(move) || misses < Enough);
        var needsToldHow = !misleads && (isOwedHelp || !IsCarried(move) || (isLifted && !knowsHowToCarry));
        isOwedHelp = !misleads && !needsToldHow && LiesWhereItLay;
        misses = 0;
        if (
            IsCarried(move)
            && (Fetched.BringAll(counted, knowsHowToCarry) || (toldOf is not null && Fetched.Bring(toldOf)))
        )
            return;
        toldOf = needsToldHow ? touched : null;
        // A hand that tapped the thing would seem to choose it as the answer. The first round may have one of its own.
        if (IsCarried(move) && needsToldHow && World.Find<DemoHand>() is null)
            hand = Show(move, Round!);
        if (needsToldHow && howTo.TryGetValue(IsCarried(move), out var how))
            Timeline.PauseAndJumpToTime(how.Start);
        else
            stage.Course.AskAgain();
        knowsHowToCarry &= !hasForgotten;
    }

    /// <summary>
    /// The hand follows a road. Where a place can be wrong, it goes to the outermost ones and brings the thing back,
    /// and so gives nothing away.
    /// </summary>
    private static SceneObject Show(Move move, StagedRound round)
    {
        if (move.Way!().Count > 1 || !round.Turns.Exists(turn => turn.Wrong is { Way: not null }))
            return DemoHand.Show(move);
        var places = PlacesIn(round)
            .Where(zone => zone.IsActive)
            .Select(zone => Move.Drag(move.Thing, zone))
            .Concat(MovesOf(round).Where(IsCarried))
            .Select(other => other.Way!()[^1])
            .OrderBy(place => place.X)
            .ToList();
        List<Vector2> trip = [.. places.Take(1).Union(places.TakeLast(1)), move.Grip];
        return DemoHand.Show(move with { Way = () => trip }, halts: true);
    }
}
