using Tembra.Headless;

namespace Tembra.Playtesting.Players;

/// <summary>
/// What a child does who knows the answer and takes her time over it: she presses the button before there is anything
/// to hand in, lifts the right thing and puts it back, lets go of it on the way, counts with a finger what lies there
/// already, and tries to put one more into what is full. None of it is an answer, and none may take her work away.
/// </summary>
internal sealed class Whims
{
    /// <summary>So many mistakes would lose a round.</summary>
    private const int Times = 3;

    private const double Pause = 1.2;
    private const double BetweenTouches = 0.5;
    private const double UntilAsked = 16;
    private const float Pale = 0.9f;

    /// <summary>What is wider is no place, but what all stands on.</summary>
    private const float Ground = 12;

    // In stage pixels. What is put back hardly comes to lie on the very spot.
    private static readonly Vector2 Lifted = new(0, -110);
    private static readonly Vector2 Askew = new(14, 8);

    private readonly Playtester tester;
    private readonly HashSet<string> done = [];
    private readonly List<string> faults = [];
    private readonly List<string> heard = [];

    /// <summary>The moves that have been made in this round, and where they ended, in stage pixels.</summary>
    private readonly List<(Move Move, Vector2 End)> laid = [];
    private int round;

    public Whims(Playtester tester)
    {
        this.tester = tester;
        AudioMixer.Current.Started += (_, clip) =>
        {
            if (clip is VoiceClip)
                heard.Add(clip.Name);
        };
    }

    public IReadOnlyList<string> Faults => faults;

    /// <summary>Some games take a thing wherever it is let go, and then its turn is over.</summary>
    public bool HasAnswered { get; private set; }

    private TestHost Host => tester.Host;
    private int Mistakes => tester.Record.queAnsData.Count(answer => answer.Values[0] != "1");

    /// <summary>Whether the child did something else than its turn, which is then looked at afresh.</summary>
    public bool Follow(Turn turn)
    {
        if (tester.IsEnding || tester.Course.ChallengeId == 0 || turn.Right.Brush is not null)
            return false;
        if (tester.Course.ChallengeId != round)
        {
            round = tester.Course.ChallengeId;
            laid.Clear();
        }
        var isLast = turn == tester.TurnsOfRound[^1];
        if (!isLast && PaleButton() is { } button && Try("presses the pale button", turn, () => Host.TapAt(button)))
            return true;
        if (turn.Right.Way?.Invoke() is [var end])
        {
            var grip = Hands.GripOf(turn.Right);
            if (Try("puts the right thing back", turn, () => Host.Drag([grip, grip + Lifted, grip + Askew])))
                return true;
            if (
                FreeSpot(turn.Right, end) is { } spot
                && Try("lets go on the way", turn, () => Host.Drag([grip, spot]), mayAnswer: true)
            )
                return true;
        }
        if (laid.Count == 2 || (isLast && laid.Count > 0))
            return Try($"counts the first {laid.Count}", turn, Count, times: 1)
                || (isLast && turn.Right.Way is null && TriesOneMore(turn));
        return false;
    }

    public void Took(Move move)
    {
        if (move.Brush is null && !tester.IsOver && move.Way?.Invoke() is [.., var end])
            laid.Add((move, Camera.WorldToStage(end)));
    }

    private bool Try(string deed, Turn turn, Action act, bool mayAnswer = false, int times = Times)
    {
        if (!done.Add($"{deed} in challenge {round}"))
            return false;
        var (mistakes, place) = (Mistakes, tester.TurnsOfRound.IndexOf(turn));
        HasAnswered = false;
        heard.Clear();
        for (var time = 0; time < times && IsOpen() && !HasAnswered; time++)
        {
            act();
            Host.Run(Pause);
            HasAnswered = mayAnswer && IsSameRound() && !Fingers.CanReach(Due().Right);
            Await(() => IsOpen() || HasAnswered || tester.Course.IsChallengeOver);
        }
        if (HasAnswered)
            Took(turn.Right);
        else if (laid.Count > 0)
            Await(() => !IsOpen() || heard.Count > 0);
        if (Mistakes > mistakes)
            faults.Add($"judges a child who {deed} in challenge {round}");
        // Who lets go on the way may well be told.
        if (
            laid.Count > 0
            && !mayAnswer
            && heard.Exists(words => words.StartsWith(Patter.CarryIt.English, StringComparison.Ordinal))
        )
            faults.Add($"tells a child how to carry who {deed} in challenge {round}");
        return true;

        // A scene renews its turns where a thing is replaced by a copy.
        Turn Due() => tester.TurnsOfRound[place];
        bool IsSameRound() => !tester.IsOver && !tester.IsEnding && tester.Course.ChallengeId == round;
        bool IsOpen() => IsSameRound() && tester.OpenTurn == Due();
    }

    private void Await(Func<bool> isOver)
    {
        for (var end = Clock.RealTime + UntilAsked; !tester.IsOver && !isOver() && Clock.RealTime < end; )
            Host.Step();
    }

    private void Count()
    {
        foreach (var (_, place) in laid.Where(entry => !IsAnswer(entry.End)))
        {
            Host.TapAt(place);
            Host.Run(BetweenTouches);
        }
    }

    /// <summary>Over what has been laid there may stand what is to be tapped next.</summary>
    private bool IsAnswer(Vector2 place) =>
        Pointer.ObjectAt(place) is { } thing
        && tester.TurnsOfRound.Exists(turn =>
            turn.Right.Way is null
            && (turn.Right.Thing == thing || (turn.Wrong is not null && tester.Course.Answers.Contains(thing)))
        );

    /// <summary>Where each place holds one thing, another of them may take the place of the last. She mends that.</summary>
    private bool TriesOneMore(Turn turn)
    {
        var places = laid.ConvertAll(entry => entry.Move.Onto);
        var more = tester
            .TurnsOfRound.Where(other => other.HandIn is not null || other.WrongEndsIt)
            .Select(other => other.Wrong)
            .FirstOrDefault(move =>
                move is { Way: not null, Brush: null }
                && !laid.Exists(entry => entry.Move.Thing == move.Thing)
                && Fingers.CanReach(move)
            );
        if (more is null || places.Contains(null) || places.Distinct().Count() != places.Count)
            return false;
        if (!Try("puts one more into what is full", turn, () => Host.Drag([Hands.GripOf(more), laid[^1].End])))
            return false;
        Await(() => tester.OpenTurn == turn);
        if (tester.OpenTurn == turn)
            tester.Perform(tester.TurnsOfRound.Last(other => other.Right.Way is not null).Right);
        return true;
    }

    /// <summary>The green button that ends the round, while it waits pale.</summary>
    private Vector2? PaleButton()
    {
        var press = tester.TurnsOfRound[^1].Right;
        if (press.Way is not null || !press.Thing.IsAlive() || !TargetCheck.IsGreenButton(press.Thing))
            return null;
        var isPale = press
            .Thing.GetAllInChildren<SpriteRenderer>()
            .TrueForAll(picture => picture.Alpha * picture.Owner.WorldOpacity is > 0.1f and < Pale);
        return isPale && press.Thing.IsActive ? Hands.GripOf(press) : null;
    }

    /// <summary>On the way from a thing to its place, where it touches nothing. A pile would hand out another.</summary>
    private Vector2? FreeSpot(Move move, Vector2 end)
    {
        if (
            move.Thing.Get<HitArea>() is not { } area
            || tester.TurnsOfRound.Count(turn => turn.Right.Thing == move.Thing) > 1
        )
            return null;
        var others = World
            .FindAll<Collider>()
            .FindAll(other => other.Owner.IsActive && !other.Owner.IsWithin(move.Thing) && other.Bounds.Width < Ground);
        var (start, across) = (move.Grip, Vector2.Normalize(end - move.Grip));
        var spots =
            from part in new[] { 0.3f, 0.4f, 0.5f }
            from aside in new[] { 0, 1, -1 }
            let spot = Vector2.Lerp(start, end, part) + aside * new Vector2(-across.Y, across.X)
            where Vector2.Distance(spot, start) > 1
            let box = Bounds.Around(spot, 1.5f * area.Bounds.Size)
            where Floor.Play.Contains(box) && !others.Exists(other => other.Bounds.Overlaps(box))
            select (Vector2?)Camera.WorldToStage(spot);
        return spots.FirstOrDefault();
    }
}
