namespace Tembra.Games.Kit.Moves;

/// <summary>One thing that a child does. The demonstration hand shows it, and the playtester really does it.</summary>
/// <param name="Way">For a drag, the points that the hand passes in the world, asked for as the drag begins.</param>
public sealed record Move(SceneObject Thing, Func<IReadOnlyList<Vector2>>? Way = null)
{
    /// <summary>
    /// Makes it a line drawn on the thing, which stays where it is. The keyboard draws it with this cursor.
    /// </summary>
    public SceneObject? Brush { get; init; }

    /// <summary>The place where a drag ends, where it is a thing.</summary>
    public SceneObject? Onto { get; init; }

    /// <summary>What is carried, where the thing stays and hands it out.</summary>
    public SceneObject? Load { get; init; }

    /// <summary>The part of a large picture that is meant, if not its middle.</summary>
    public Vector2? Spot { get; init; }

    /// <summary>Where the hand takes hold.</summary>
    public Vector2 Grip => Spot ?? (Brush is null ? MiddleOf(Thing) : Way!()[0]);

    public static Move Tap(SceneObject thing) => new(thing);

    public static Move Drag(SceneObject thing, SceneObject onto) => new(thing, () => [MiddleOf(onto)]) { Onto = onto };

    public static Move Drag(SceneObject thing, params IReadOnlyList<Vector2> way) => new(thing, () => way);

    public static Move Stroke(SceneObject surface, SceneObject brush, params IReadOnlyList<Vector2> way) =>
        Drag(surface, way) with
        {
            Brush = brush,
        };

    public override string ToString() => $"{(Way is null ? "tap" : Brush is null ? "drag" : "draw on")} {Thing.Name}";

    private static Vector2 MiddleOf(SceneObject thing) => thing.Get<HitArea>()?.Bounds.Center ?? thing.Position;
}
