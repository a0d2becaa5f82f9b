namespace Tembra.Games.Mechanics.CountingAid;

/// <summary>A thing to count. One tap sets it rocking, so that it is not counted twice, and the next stills it.</summary>
public abstract class RockingButton : Tappable
{
    private bool isFirstClick;

    public override bool IsOpen => StaticGameValues.CanClickGameOptions;

    /// <summary>What rocks.</summary>
    protected virtual SceneObject Figure => Owner;

    private Wiggler Wiggles => field ??= new(this);

    public void ResetRotation()
    {
        Wiggles.StopAll();
        isFirstClick = false;
    }

    protected override void Act()
    {
        if (isFirstClick)
        {
            ResetRotation();
            return;
        }
        isFirstClick = true;
        Wiggles.Rock(Figure, 2 * Wiggler.ShakeTime);
    }
}
