namespace Tembra.Games.Mechanics;

/// <summary>A button that its controller switches on and off.</summary>
public sealed class SwitchedButton : Tappable
{
    public bool interactable;

    public override bool IsOpen => interactable && base.IsOpen;
}
