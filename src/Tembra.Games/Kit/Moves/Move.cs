namespace Tembra.Games.Kit.Moves;

/// <summary>One thing that a child does. The demonstration hand shows it, and the playtester really does it.</summary>
/// <param name="Way">For a drag, the points that the hand passes in the world, asked for as the drag begins.</param>
public sealed record Move(SceneObject Thing, Func<IReadOnlyList<Vector2>>? Way = null)
{
    /// <summary>Where the hand takes hold.</summary>
    public Vector2 Grip => MiddleOf(Thing);

    public static Move Tap(SceneObject thing) => new(thing);

    public static Move Drag(SceneObject thing, SceneObject onto) => new(thing, () => [MiddleOf(onto)]);

    public static Move Drag(SceneObject thing, params IReadOnlyList<Vector2> way) => new(thing, () => way);

    public override string ToString() => $"{(Way is null ? "tap" : "drag")} {Thing.Name}";

    private static Vector2 MiddleOf(SceneObject thing) => thing.Get<HitArea>()?.Bounds.Center ?? thing.Position;
}
