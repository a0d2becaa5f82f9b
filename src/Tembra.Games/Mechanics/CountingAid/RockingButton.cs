namespace Tembra.Games.Mechanics;

/// <summary>A counting aid that answers to a whole tap, and dips under it as a button does.</summary>
public abstract class RockingButton : Tappable
{
    public override bool IsOpen => StaticGameValues.CanClickGameOptions;

    /// <summary>What rocks.</summary>
    protected virtual SceneObject Figure => Owner;

    protected virtual double RockTime => 2 * Wiggler.ShakeTime;

    private Wiggler Wiggles => field ??= new(this);

    public void ResetRotation() => Wiggles.StopAll();

    protected override void Act() => Wiggles.Toggle(Figure, RockTime);
}
