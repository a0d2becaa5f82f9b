namespace Tembra.Games.Mechanics;

/// <summary>
/// Things that are touched one after the other before the question, as to count them. A finger may as well slide over them,
/// or carry each away.
/// </summary>
public sealed class TouchedInPassing(IReadOnlyList<SceneObject> things) : Component
{
    /// <summary>Seconds from number to number for a finger that is faster than the words.</summary>
    private const double Pace = 0.5;

    private readonly DrawnLine line = new();

    /// <summary>Those that the finger has met since it came down.</summary>
    private readonly HashSet<SceneObject> passed = [];

    /// <summary>Those that are yet to be counted.</summary>
    private readonly Queue<SceneObject> next = [];
    private double countedAt;

    protected override void OnUpdate()
    {
        line.Follow();
        if (Pointer.WentDown)
            passed.Clear();
        if (line.IsDrawn)
            foreach (var thing in things)
                if (IsOpen(thing) && IsPassed(thing) && passed.Add(thing))
                    next.Enqueue(thing);
        if (next.Count == 0 || Clock.Time - countedAt < Pace)
            return;
        countedAt = Clock.Time;
        if (next.Dequeue() is var due && IsOpen(due))
            PulledAnswer.Take(due);
    }

    private bool IsPassed(SceneObject thing) => thing == Pointer.LastTarget || line.Crosses(thing);

    /// <summary>What has been counted takes no more touches.</summary>
    private static bool IsOpen(SceneObject thing) => thing.Get<HitArea>() is { IsLive: true };
}
