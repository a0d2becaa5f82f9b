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

    public void LiftRight() => Lift(rightGuardDown, rightGuardUp);

    public void LiftLeft() => Lift(leftGuardDown, leftGuardUp);

    public void Lower()
    {
        rightGuardDown.Active = leftGuardDown.Active = true;
        rightGuardUp.Active = leftGuardUp.Active = false;
    }

    protected override void OnStart() => Every(LampTime, Splashing, firstAfter: 0);

    private void Lift(SceneObject down, SceneObject up)
    {
        down.Active = false;
        After(LiftTime, () => up.Active = true);
    }

    private void Splashing()
    {
        redSignal.Enabled = redSignal2.Enabled = splash;
        blackSignal.Enabled = blacksignal2.Enabled = splash = !splash;
    }
}
