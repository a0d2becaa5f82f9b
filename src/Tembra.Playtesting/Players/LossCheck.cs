using Tembra.Headless;

namespace Tembra.Playtesting.Players;

/// <summary>
/// Has things taken up that can be dragged, and taken out of the hand again before they were put anywhere, and looks for
/// what that leaves behind.
/// </summary>
internal sealed class LossCheck
{
    /// <summary>After so many frames, what pales or keeps still while something is carried is as before.</summary>
    private const int FramesToSettle = 30;

    private const int FramesToWatch = 10;
    private const int LongestRest = 120;

    private const double SteeringTime = 0.2;

    /// <summary>In stage pixels, and far enough to drag something.</summary>
    private static readonly Vector2 Slip = new(0, -24);

    private readonly TestHost host;
    private readonly long palm;

    /// <summary>Which hand has it, how it takes it from a place, and how it loses it while another place is touched.</summary>
    private readonly (string Hand, Action<Vector2> Take, Action<Vector2> Lose)[] cases;
    private int next;

    /// <summary>A face that blinks has looked as it does now at one time or another.</summary>
    private readonly List<StageLook> earlier = [];

    /// <summary>What moves or changes by itself.</summary>
    private List<SceneObject> restless = [];

    /// <param name="loseWindow">Lifts all fingers, as when a notice takes the window's place.</param>
    public LossCheck(TestHost host, long palm, Action loseWindow)
    {
        (this.host, this.palm) = (host, palm);
        cases =
        [
            ("a hand that rested", Slide, _ => Input.PointerTakenBack(palm)),
            ("a hand that lost the window", Slide, _ => loseWindow()),
            ("keys that were interrupted", CarryByKey, Touch),
        ];
    }

    private static int Answers => World.Find<GameProgressData>()!.queAnsData.Count;
    private InputQueue Input => host.Loop.Input;

    /// <summary>While the story goes on, more changes than by the hand.</summary>
    private static bool IsQuiet => World.Find<TimeLineManager>()!.isTimelinePaused;

    /// <returns>What is no longer as it was, if anything.</returns>
    public string? FaultAfterLosing(IEnumerable<Vector2> places)
    {
        earlier.Clear();
        restless = Watch();
        var all = places.Distinct().ToList();
        return all.Select(place => FaultAfter(cases[next++ % cases.Length], place, all))
            .FirstOrDefault(fault => fault is not null);
    }

    private string? FaultAfter(
        (string Hand, Action<Vector2> Take, Action<Vector2> Lose) hand,
        Vector2 place,
        List<Vector2> places
    )
    {
        if (Pointer.ObjectAt(place) is not { } thing)
            return null;
        var isRestless = restless.Contains(thing) && KeepsMoving(thing);
        var (before, wasQuiet, answers) = (Look(), IsQuiet, Answers);
        hand.Take(place);
        var isHeld = wasQuiet && thing.IsInHand;
        // Whoever has a face looks at what is carried.
        var touched = isHeld
            ? new StageLook()
                .ChangesSince(before)
                .Except(restless)
                .Where(mark => mark.GetInParent<Rig>() is null)
                .ToList()
            : [];
        if (thing.IsInHand)
            hand.Lose(places.Find(other => Pointer.ObjectAt(other) is { } rival && rival != thing));
        else
            Input.PointerTakenBack(palm);
        host.Step();
        for (var frame = 0; frame < FramesToSettle && MarkOn(touched) is not null; frame++)
            host.Step();

        var deed = $"{thing.Name} was in {hand.Hand}";
        if (Answers != answers)
            return $"takes it for an answer that {deed}";
        if (isHeld && !IsQuiet)
            return $"talks on after {deed}";
        var isStilled = isHeld && isRestless && !KeepsMoving(thing);
        return (isStilled ? thing : MarkOn(touched)) is { } mark
            ? $"leaves {mark.Name} otherwise than it was before {deed}"
            : null;
    }

    /// <summary>Not just on its way here. Between two movements it may rest for a while.</summary>
    private bool KeepsMoving(SceneObject thing)
    {
        host.Step(FramesToSettle);
        return Enumerable.Range(0, LongestRest / FramesToWatch).Any(_ => Watch().Contains(thing));
    }

    private void Slide(Vector2 place)
    {
        Input.PointerDown(place, palm);
        host.Step(2);
        Input.PointerMove(place + Slip, palm);
        host.Step(2);
    }

    private void CarryByKey(Vector2 place)
    {
        if (Pointer.ObjectAt(place) is not { Tag: FocusTags.GameOptionsDD } thing)
            return;
        Hands.TakeByKey(host, thing);
        // Enter also taps it, which may tell its name.
        host.RunUntil(() => IsQuiet);
        host.Hold(SteeringTime, Key.Up);
    }

    private void Touch(Vector2 place)
    {
        Input.PointerDown(place, palm);
        host.Step(2);
        Input.PointerTakenBack(palm);
    }

    private StageLook Look()
    {
        var look = new StageLook();
        earlier.Add(look);
        return look;
    }

    private List<SceneObject> Watch()
    {
        var before = Look();
        host.Step(FramesToWatch);
        return [.. new StageLook().ChangesSince(before)];
    }

    private SceneObject? MarkOn(List<SceneObject> touched)
    {
        if (touched.Count == 0)
            return null;
        var now = new StageLook();
        return touched.Find(thing => earlier.TrueForAll(look => now.HasChanged(thing, look)));
    }
}
