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

    /// <summary>Seconds after which a child who counts on a place with a finger has finished.</summary>
    private const double PauseInCounting = 2.5;

    /// <summary>In seconds since the child was last asked. Who points on and on is asked again.</summary>
    private const double LongestCount = 25;

    /// <summary>Seconds after which a child who touches what leads nowhere is asked again, and the pause for it.</summary>
    private const double LongestSilence = 15;

    private const double PauseInTouching = 2;

    private readonly Stage stage;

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

    /// <summary>What the last touch should have been, unless it was just that.</summary>
    private Move? meant;
    private int misses;

    /// <summary>How many answers had been recorded before the last touch.</summary>
    private int answers;

    private int jumps;

    /// <summary>The last touch had the thing in the hand. What cannot be lifted is not to be carried.</summary>
    private bool isLifted;

    /// <summary>When the child last pointed at a place, or at another thing than before.</summary>
    private double? pointedSince;

    private SceneObject? touched;

    /// <summary>It has also moved it.</summary>
    private bool isMoved;

    /// <summary>The child has carried something to a place, even if that was full or a wrong one.</summary>
    private bool knowsHowToCarry;

    /// <summary>What has been put down in this round. Who touches that only counts it.</summary>
    private readonly HashSet<SceneObject> carried = [];

    private StagedRound? carriedIn;

    /// <summary>The round and the number of answers as the child last touched something while she could answer.</summary>
    private (StagedRound?, int)? tried;

    /// <summary>The hand that shows how, until the child does it or the round is over.</summary>
    private SceneObject? hand;

    public HelpingHand(Stage stage)
    {
        this.stage = stage;
        howTo = stage.Rounds.SelectMany(MovesOf).Select(IsCarried).Distinct().ToDictionary(carried => carried, Explain);
        foreach (var round in stage.Rounds.Where(ChoosesByTap))
            AskForTap(round);
    }

    private int Answers => stage.Rig.Root.Require<GameProgressData>().queAnsData.Count;
    private TimeLineManager Timeline => field ??= stage.Rig.Root.Require<TimeLineManager>();
    private StagedRound? Round => stage.Rounds.ElementAtOrDefault(stage.Course.ChallengeId - 1);
    private static bool IsAnybodyHeard => AudioMixer.Current.Latest(clip => clip.Leads) is not null;

    /// <summary>The game has taken what was carried, wherever that was let go. Else all would be as before.</summary>
    private bool IsTaken => meant is { Way: not null } && before?.HasChanged == true;

    private bool IsCounting =>
        Clock.Time - pointedSince < PauseInCounting && Clock.Time - Timeline.PausedSince < LongestCount;

    /// <summary>The child has touched this and that since then, and nothing has come of it.</summary>
    private bool IsForgotten =>
        Math.Max(servedAt, Timeline.PausedSince) is var since
        && Clock.Time - since > LongestSilence
        && touchedAt > since
        && Clock.Time - touchedAt > PauseInTouching
        && before?.HasChanged != true;

    protected override void OnEnable() => Pointer.Changing += Watch;

    protected override void OnDisable() => Pointer.Changing -= Watch;

    protected override void OnUpdate()
    {
        // What the game has said since then was an answer, unless it has only asked again.
        if (Timeline.Jumps != jumps)
            (jumps, misses) = (Timeline.Jumps, Answers == answers && before?.HasChanged == false ? misses : 0);
        if (IsAnybodyHeard)
            servedAt = Clock.Time;
        else if (!Pointer.IsDown && stage.Course.HasLongBeenSilent)
            if (misses >= Enough && touchedAt > Timeline.PausedSince && !IsTaken && !IsCounting)
                Help(meant!);
            else if (IsForgotten)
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

    private static bool IsCarried(Move move) => move.Way is not null;

    private static bool ChoosesByTap(StagedRound round) =>
        round is { Turns: [.., { Right.Thing: var last }] turns }
        && turns.TrueForAll(turn => turn is { Right.Way: null, HandIn: null, IsToggle: false })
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

    /// <summary>What may be done with a thing now. All answers of a round are given in the same way.</summary>
    private static List<Move> MovesFor(SceneObject thing, StagedRound round)
    {
        List<Move> open = [.. round.Turns.Where(turn => turn.When?.Invoke() != false).SelectMany(MovesOf)];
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
        if (stage.Course.AwaitsAnswer && Pointer.ObjectAt(Pointer.StagePosition)?.Get<StageCharacter>() is null)
            tried = (Round, answers);
        if (!stage.Course.AwaitsAnswer || Round is not { } round || Pointer.ObjectAt(Pointer.StagePosition) is not null)
            return;
        if (round.Turns.Find(ChoosesPlace) is { } turn && IsOnPlace(round))
            Point(turn.Right);
        else if (stage.StoryAt(Pointer.Position).Any())
            Count();
    }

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
            carried.Clear();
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
        meant = missed;
        misses = meant is null ? 0 : misses + 1;
        isLifted = thing.IsInHand;
        isMoved = isLifted && !Pointer.IsTap;
        if (isMoved && MovesOf(round).Any(IsReached))
            Learn(thing);
        if (Pointer.IsTap && thing != touched)
            pointedSince = Clock.Time;
        touched = thing;
    }

    private void Learn(SceneObject thing)
    {
        knowsHowToCarry = true;
        carried.Add(thing);
    }

    private static bool IsReached(Move move) => move.Onto?.Get<HitArea>()?.Contains(Pointer.Position) == true;

    private static bool IsTapped(SceneObject thing) =>
        Pointer.IsTap || thing.Get<HitArea>()?.Contains(Pointer.Position) == true;

    private void Help(Move move)
    {
        misses = 0;
        var needsToldHow = !IsCarried(move) || (isLifted && !knowsHowToCarry);
        // A hand that tapped the thing would seem to choose it as the answer. The first round may have one of its own.
        if (IsCarried(move) && needsToldHow && World.Find<DemoHand>() is null)
            hand = Show(move, Round!);
        if (needsToldHow && howTo.TryGetValue(IsCarried(move), out var how))
            Timeline.PauseAndJumpToTime(how.Start);
        else
            stage.Course.AskAgain();
        // Whoever goes on tapping what still lies there has forgotten it, and is shown again.
        knowsHowToCarry &= isMoved || carried.Contains(touched!);
    }

    /// <summary>
    /// The hand follows a road. Where a thing or a place can be wrong, it goes to the outermost places and brings the
    /// thing back, and so gives nothing away.
    /// </summary>
    private static SceneObject Show(Move move, StagedRound round)
    {
        var canErr =
            round.Options.Exists(option => option is { IsRight: false, Record.targetObjData.Length: > 0 })
            || round.Turns.Exists(turn => turn.Wrong is { Way: not null });
        if (move.Way!().Count > 1 || !canErr)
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
