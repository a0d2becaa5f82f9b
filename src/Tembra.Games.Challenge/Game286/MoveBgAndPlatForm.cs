namespace Tembra.Games.Challenge.Game286;

/// <summary>
/// Moves the ground to the left for as long as the machine runs, and holds what its pieces need to come round.
/// </summary>
public sealed class MoveBgAndPlatForm : Component
{
    /// <summary>The pieces that are laid in turn.</summary>
    public required SceneObject[] midObj;

    /// <summary>A piece that reaches it has the next one laid at <see cref="targetObj"/>.</summary>
    public required SceneObject leftTargetObj;

    public required SceneObject targetObj;

    /// <summary>All the pieces of ground lie in it.</summary>
    public required SceneObject platformParent;

    public required SceneObject endStone;
    public required SceneObject endBG;

    /// <summary>Units a second.</summary>
    public required float speed;

    /// <summary>The piece that is laid next.</summary>
    public int count;

    private G286_OverrideScript g286manager = null!;

    protected override void OnCreate() => g286manager = World.Find<G286_OverrideScript>()!;

    protected override void OnUpdate()
    {
        if (g286manager.shouldMoving)
            platformParent.Position -= Vector2.UnitX * speed * Clock.Delta;
    }
}
