namespace Tembra.Games.Mechanics;

/// <summary>
/// Things that a child is to touch one by one, as to count them. Her finger may also slide along them, draw a ring around
/// them, or pull one away. Each then takes its turn.
/// </summary>
internal sealed class CountedInARow(IReadOnlyList<SceneObject> things) : Component
{
    /// <summary>In seconds, for which a number is said.</summary>
    private const double NumberTime = 0.8;

    /// <summary>In units. Who lets go so near to one has slid as far as that.</summary>
    private const float Beside = 0.5f;

    private readonly DrawnLine line = new();
    private readonly Queue<SceneObject> waiting = [];
    private double countedAt;

    protected override void OnUpdate()
    {
        line.Follow();
        if (Pointer.WentUp && line.IsDrawn)
            foreach (var thing in Meant())
                waiting.Enqueue(thing);
        if (Clock.Time - countedAt < NumberTime || !waiting.TryDequeue(out var next) || !next.Require<HitArea>().IsLive)
            return;
        countedAt = Clock.Time;
        PulledAnswer.Take(next);
    }

    private IEnumerable<SceneObject> Meant()
    {
        if (things.Where(line.IsAround).ToList() is [_, ..] ringed)
            return ringed;
        var held = things.FirstOrDefault(thing => Pointer.LastTarget?.IsWithin(thing) == true);
        return held is null || things.Any(thing => thing != held && IsReached(thing))
            ? things
                .Where(thing => line.Meets(thing))
                .OrderBy(thing => Vector2.Distance(thing.Position, line.Points[0]))
            : [held];
    }

    private static bool IsReached(SceneObject thing) =>
        thing.Require<HitArea>().Bounds.Grown(Beside).Contains(Pointer.Position);
}
