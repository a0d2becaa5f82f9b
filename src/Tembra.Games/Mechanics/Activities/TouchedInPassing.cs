namespace Tembra.Games.Mechanics;

/// <summary>
/// Things that are touched one after the other before the question, as to count them or to hear what they are. A finger may
/// as well slide over them, carry each away, or ring them.
/// </summary>
public sealed class TouchedInPassing(IReadOnlyList<SceneObject> things) : Component
{
    /// <summary>Seconds from number to number for a finger that is faster than the words.</summary>
    private const double Pace = 0.5;

    /// <summary>In units. Who lets go so near to a thing has slid as far as that.</summary>
    private const float Beside = 0.5f;

    private readonly DrawnLine line = new();

    /// <summary>Those that the finger has met since it came down.</summary>
    private readonly List<SceneObject> passed = [];

    /// <summary>Those that are yet to be counted.</summary>
    private readonly Queue<SceneObject> next = [];
    private double countedAt;

    /// <summary>What the last one tells has been heard.</summary>
    public Func<bool> IsQuiet { get; init; } = () => true;

    protected override void OnUpdate()
    {
        line.Follow();
        if (Pointer.WentDown)
            passed.Clear();
        if (line.IsDrawn)
            passed.AddRange(things.Where(thing => IsOpen(thing) && IsPassed(thing)).Except(passed));
        if (Pointer.WentUp)
            Meant.ForEach(next.Enqueue);
        if (next.Count == 0 || Clock.Time - countedAt < Pace || !IsQuiet())
            return;
        countedAt = Clock.Time;
        if (next.Dequeue() is var due && IsOpen(due))
            PulledAnswer.Take(due);
    }

    /// <summary>
    /// A ring means only what it is around, though it goes over others. Who has carried one away across them means only that.
    /// </summary>
    private List<SceneObject> Meant =>
        things.Any(line.IsAround) ? passed.FindAll(line.IsAround)
        : passed.Find(IsHeld) is { } carried && !passed.Exists(IsLast) ? [carried]
        : passed;

    private bool IsPassed(SceneObject thing) =>
        IsHeld(thing) || line.Crosses(thing) || (Pointer.WentUp && (line.IsAround(thing) || IsLast(thing)));

    private static bool IsHeld(SceneObject thing) => thing == Pointer.LastTarget;

    /// <summary>The finger has slid along the things, and stopped there, and not beside another.</summary>
    private bool IsLast(SceneObject thing) =>
        !IsHeld(thing)
        && thing.Require<HitArea>().Bounds.Grown(Beside).Contains(Pointer.Position)
        && things.MinBy(other => Vector2.Distance(other.Position, Pointer.Position)) == thing;

    /// <summary>What has been counted takes no more touches.</summary>
    private static bool IsOpen(SceneObject thing) => thing.Get<HitArea>() is { IsLive: true };
}
