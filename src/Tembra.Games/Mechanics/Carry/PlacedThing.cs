namespace Tembra.Games.Mechanics;

/// <summary>Something that lies in its place. Carried off, it leaves that; a touch alone changes nothing.</summary>
public class PlacedThing : Component, IDraggable
{
    public Action<SceneObject>? CarriedOff { get; set; }

    public bool CanBeDragged => StaticGameValues.CanClickGameOptions;

    /// <summary>What goes along with the hand.</summary>
    protected virtual SceneObject Thing => Owner;

    protected override void OnPress() => IsInHand = CanBeDragged;

    protected override void OnDrag()
    {
        if (!IsInHand)
            return;
        Thing.Position = Pointer.Position;
    }

    protected override void OnRelease()
    {
        if (IsInHand)
            CarriedOff?.Invoke(Thing);
        IsInHand = false;
    }
}
