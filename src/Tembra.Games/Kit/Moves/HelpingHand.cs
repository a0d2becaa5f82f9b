namespace Tembra.Games.Kit.Moves;

/// <summary>
/// Helps a child whose hand does the wrong thing: it taps what is to be carried, lets go of it on the way, or pulls at
/// what is only to be tapped. The idle clock never runs out for such a child, since each touch starts it anew. So this
/// tells and shows how it is done, and then the game asks again.
/// </summary>
internal sealed class HelpingHand : Component
{
    /// <summary>Once may be a slip.</summary>
    private const int Enough = 2;

    private readonly Stage stage;

    /// <summary>What is said of carrying, and of taps, in a game that has them as it opens.</summary>
    private readonly Dictionary<bool, Section> howTo;

    /// <summary>The stage before the last touch.</summary>
    private View? before;

    /// <summary>What the last touch should have been, unless it was just that.</summary>
    private Move? meant;
    private int misses;
    private int jumps;

    public HelpingHand(Stage stage)
    {
        this.stage = stage;
        howTo = stage.Rounds.SelectMany(MovesOf).Select(IsCarried).Distinct().ToDictionary(carried => carried, Explain);
    }

    private TimeLineManager Timeline => field ??= stage.Rig.Root.Require<TimeLineManager>();
    private StagedRound? Round => stage.Rounds.ElementAtOrDefault(stage.Course.ChallengeId - 1);
    private static bool IsAnybodyHeard => AudioMixer.Current.Latest(clip => clip.Leads) is not null;

    /// <summary>The game has taken what was carried, wherever that was let go. Else all would be as before.</summary>
    private bool IsTaken => meant is { Way: not null } && before?.HasChanged == true;

    protected override void OnEnable() => Pointer.Changing += Judge;

    protected override void OnDisable() => Pointer.Changing -= Judge;

    protected override void OnUpdate()
    {
        if (Timeline.Jumps != jumps)
            (jumps, misses) = (Timeline.Jumps, 0);
        if (misses >= Enough && !Pointer.IsDown && stage.Course.HasLongBeenSilent && !IsAnybodyHeard && !IsTaken)
            Help(meant!);
    }

    private static bool IsCarried(Move move) => move.Way is not null;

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

    /// <summary>
    /// Along the places to which the child may carry anything, whichever is right. Where that can be wrong, the hand
    /// brings the thing back, and so gives nothing away.
    /// </summary>
    private static Move Shown(Move move, StagedRound round)
    {
        var zones = round.Options.SelectMany(option => option.Record.targetObjData, (_, target) => target.targetObject);
        var stops = MovesOf(round)
            .Concat(zones.OfType<SceneObject>().Where(zone => zone.IsActive).Select(zone => Move.Drag(zone, zone)))
            .SelectMany(other => other.Way?.Invoke().TakeLast(1) ?? [])
            .OrderBy(stop => stop.X)
            .ToList();
        if (round.Turns.Exists(turn => turn.Wrong is not null))
            stops = [.. stops.Take(1), .. stops.TakeLast(1), move.Grip];
        return move with { Way = () => stops };
    }

    private Section Explain(bool carried)
    {
        var section = stage.Script.Section(carried ? "how to carry" : "how to tap");
        section.Speech.Say(carried ? Patter.DragIt : Patter.TapIt);
        section.End = () => stage.Course.AskAgain();
        return section;
    }

    private static bool IsTapped(Move move) =>
        Pointer.IsTap || move.Thing.Get<HitArea>()?.Contains(Pointer.Position) == true;

    /// <summary>Whether something carried is taken shows only later, so that is asked before the next touch.</summary>
    private void Judge()
    {
        if (Pointer.Target is not { } thing)
            (misses, before) = (IsTaken ? 0 : misses, new View(stage.Play));
        else if (Round is { } round && MovesFor(thing, round) is [_, ..] moves)
        {
            // What is first tapped and then carried is to be carried once a tap leads nowhere.
            meant = moves.Find(move => IsCarried(move) || !IsTapped(move));
            misses = meant is null ? 0 : misses + 1;
        }
    }

    private void Help(Move move)
    {
        misses = 0;
        if (IsCarried(move))
            DemoHand.Show(Shown(move, Round!));
        if (howTo.TryGetValue(IsCarried(move), out var how))
            Timeline.PauseAndJumpToTime(how.Start);
        else
            stage.Course.AskAgain();
    }
}
