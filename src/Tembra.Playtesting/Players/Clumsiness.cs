using Tembra.Headless;

namespace Tembra.Playtesting.Players;

/// <summary>
/// What a child does who knows the answers and not how to give them: it only taps the first thing that is to be
/// carried, and pulls at the first that is to be tapped, until the game speaks. A tap on what is to be carried must not
/// be judged.
/// </summary>
internal sealed class Clumsiness
{
    private const double BetweenTries = 2.5;
    private const double UntilHelped = 20;
    private const float Pull = 300;

    private readonly Playtester tester;
    private readonly HashSet<bool> tried = [];
    private readonly List<string> faults = [];
    private bool isHelped;

    public Clumsiness(Playtester tester)
    {
        this.tester = tester;
        AudioMixer.Current.Started += (_, clip) => isHelped |= clip is VoiceClip;
    }

    public IReadOnlyList<string> Faults => faults;

    /// <summary>Some things answer as they are let go, wherever that is.</summary>
    public bool HasAnswered { get; private set; }

    private TestHost Host => tester.Host;

    /// <summary>Whether the child did something else than its turn, which is then looked at afresh.</summary>
    public bool Fumbles(Turn turn)
    {
        var (move, isCarried) = (turn.Right, turn.Right.Way is not null);
        if (turn.Wrong is null || move.Brush is not null || tester.IsEnding || !tried.Add(isCarried))
            return false;

        var deed = $"{(isCarried ? "taps" : "pulls at")} {move.Thing.Name} in challenge {tester.Course.ChallengeId}";
        if (isCarried && turn.Wrong.Way is not null)
            LiftByKeys(turn.Wrong.Thing, move.Thing);
        var (answers, end) = (tester.Record.queAnsData.Count, Clock.RealTime + UntilHelped);
        (isHelped, HasAnswered) = (false, false);
        while (!isHelped && !HasAnswered && tester.OpenTurn == turn)
        {
            if (Clock.RealTime > end)
            {
                faults.Add($"leaves a child alone who {deed}");
                break;
            }
            var grip = Camera.WorldToStage(move.Grip, move.Thing.ScreenSpace);
            if (isCarried)
                Host.TapAt(grip);
            else
                Host.Drag(grip, Aside(grip));
            Host.Run(BetweenTries);
            HasAnswered =
                tester.Record.queAnsData.Count > answers
                || (!isCarried && tester.TurnsOfRound.Count > 1 && IsTaken(move, grip));
        }
        if (isHelped && isCarried && IsShownWhatItDoes(move))
            faults.Add($"goes on showing how to a child who {deed}, and then carries it");
        if (HasAnswered && isCarried)
            faults.Add($"judges a child who {deed}");
        return true;
    }

    /// <summary>
    /// One of several things to be found goes to its place, or shuts, and is recorded only with the last. What still moves
    /// is only passing by.
    /// </summary>
    private bool IsTaken(Move move, Vector2 grip)
    {
        var place = Fingers.GripOf(move);
        Host.Step();
        return !Fingers.CanReach(move) || (Vector2.Distance(place, grip) > Pull / 4 && Fingers.GripOf(move) == place);
    }

    /// <summary>Towards the middle, but not onto another answer, since two that are right may be put together.</summary>
    private Vector2 Aside(Vector2 grip)
    {
        var way = grip.X < Screen.Width / 2 ? Pull : -Pull;
        return new[] { way, way / 2, -way / 2 }
            .Select(pull => grip with { X = grip.X + pull })
            .FirstOrDefault(
                end => Pointer.ObjectAt(end) is not { } thing || !tester.Course.Answers.Any(thing.IsWithin),
                grip with
                {
                    X = grip.X + way,
                }
            );
    }

    /// <summary>It picks things up with Enter, and puts them down where they lay.</summary>
    private void LiftByKeys(params SceneObject[] things)
    {
        var answers = tester.Record.queAnsData.Count;
        foreach (var thing in things)
        {
            Hands.TakeByKey(Host, thing);
            Host.Press(Key.Enter);
            Host.Run(1);
            if (tester.Record.queAnsData.Count > answers)
                throw tester.Failure($"judges a child whose keys put {thing.Name} down where it lay");
        }
    }

    /// <summary>It does at once what it is told, and then thinks better of it.</summary>
    private bool IsShownWhatItDoes(Move move)
    {
        const long finger = 5;
        var grip = Hands.GripOf(move);
        Host.Loop.Input.PointerDown(grip, finger);
        Host.Loop.Input.PointerMove(grip - Pull / 4 * Vector2.UnitY, finger);
        Host.Step(2);
        var isShown = move.Thing.IsInHand && World.Find<DemoHand>() is not null;
        Host.Loop.Input.PointerTakenBack(finger);
        Host.Step();
        return isShown;
    }
}
