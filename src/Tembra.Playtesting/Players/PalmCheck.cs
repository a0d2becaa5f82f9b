using Tembra.Headless;

namespace Tembra.Playtesting.Players;

/// <summary>
/// Lets a palm land on things that can be dragged, until the system takes it back, and looks for what it leaves behind.
/// </summary>
internal sealed class PalmCheck(TestHost host, long palm)
{
    /// <summary>After so many frames, what pales or keeps still while something is carried is as before.</summary>
    private const int FramesToSettle = 30;

    private const int FramesToWatch = 10;

    /// <summary>In stage pixels, and far enough to drag something.</summary>
    private static readonly Vector2 Slip = new(0, -24);

    /// <summary>A face that blinks has looked as it does now at one time or another.</summary>
    private readonly List<StageLook> earlier = [];

    /// <summary>What moves or changes by itself.</summary>
    private List<SceneObject> restless = [];

    /// <summary>While the story goes on, more changes than by the hand.</summary>
    private static bool IsQuiet => World.Find<TimeLineManager>()!.isTimelinePaused;

    /// <returns>What is no longer as it was, if anything.</returns>
    public string? FaultAfterRestingOn(IEnumerable<Vector2> places)
    {
        earlier.Clear();
        restless = Watch();
        return places.Distinct().ToList().Select(FaultAfterRestingOn).FirstOrDefault(fault => fault is not null);
    }

    private string? FaultAfterRestingOn(Vector2 place)
    {
        if (Pointer.ObjectAt(place) is not { } thing)
            return null;
        var before = Look();
        var wasQuiet = IsQuiet;
        host.Loop.Input.PointerDown(place, palm);
        host.Step(2);
        host.Loop.Input.PointerMove(place + Slip, palm);
        host.Step(2);
        var isHeld = wasQuiet && thing.IsInHand;
        var touched = isHeld ? new StageLook().ChangesSince(before).Except(restless).ToList() : [];
        host.Loop.Input.PointerTakenBack(palm);
        host.Step();
        for (var frame = 0; frame < FramesToSettle && MarkOn(touched) is not null; frame++)
            host.Step();

        if (isHeld && !IsQuiet)
            return $"talks on after a hand has rested on {thing.Name}";
        var isStilled = isHeld && restless.Contains(thing) && !Watch().Contains(thing);
        return (isStilled ? thing : MarkOn(touched)) is { } mark
            ? $"leaves {mark.Name} otherwise than it was before a hand rested on {thing.Name}"
            : null;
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
