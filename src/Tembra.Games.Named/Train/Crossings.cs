namespace Tembra.Games.Named.Train;

/// <summary>The level crossings at the two ends of the line: their barriers, lamps and stop marks.</summary>
public sealed class Crossings : Component
{
    private const double LampTime = 2.5;
    private const double LiftTime = 0.5;

    public required SceneObject rightGuardDown;
    public required SceneObject rightGuardUp;
    public required SceneObject leftGuardDown;
    public required SceneObject leftGuardUp;
    public required SpriteRenderer redSignal;
    public required SpriteRenderer blackSignal;
    public required SpriteRenderer redSignal2;
    public required SpriteRenderer blacksignal2;

    // The stop marks of the first and the second stretch. Each halts one train.
    public required SceneObject rightCollider;
    public required SceneObject leftCollider;

    private bool splash = true;

    public void LiftRight() => Swing(rightGuardDown, rightGuardUp);

    public void LiftLeft() => Swing(leftGuardDown, leftGuardUp);

    public void Lower()
    {
        Swing(rightGuardUp, rightGuardDown);
        Swing(leftGuardUp, leftGuardDown);
    }

    protected override void OnStart() => Every(LampTime, Splashing, firstAfter: 0);

    /// <summary>One picture of the barrier takes over from the other, and swings into its own place.</summary>
    private static void Swing(SceneObject from, SceneObject to)
    {
        if (!from.Active)
            return;
        var goal = to.Rotation;
        (from.Active, to.Active, to.Rotation) = (false, true, from.Rotation);
        to.RotateTo(goal, LiftTime);
    }

    private void Splashing()
    {
        redSignal.Enabled = redSignal2.Enabled = splash;
        blackSignal.Enabled = blacksignal2.Enabled = splash = !splash;
    }
}
