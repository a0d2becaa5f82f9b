namespace Tembra.Games.Challenge.Game028;

/// <summary>
/// A picture to be sorted. It stays on the board near which it is let go, or else goes back to its start.
/// </summary>
public sealed class Game_028_DragDrop : Component, IDraggable
{
    private Vector2 originalPosition;
    private Vector2 liftedFrom;

    public bool CanBeDragged => StaticGameValues.CanClickGameOptions;

    private static Game_028_OverrideScript controllerInstance => World.Find<Game_028_OverrideScript>()!;

    public void Press()
    {
        if (!CanBeDragged)
            return;
        (IsInHand, liftedFrom, Owner.Picture().SortingLayer) = (true, Owner.Position, SortingLayer.Foreground);
    }

    public void CarryTo(Vector2 position)
    {
        if (IsInHand)
            Owner.Position = position;
    }

    public void Release()
    {
        if (!IsInHand)
            return;
        (IsInHand, Owner.Picture().SortingLayer) = (false, SortingLayer.Default);
        // What has been handed in meanwhile stays as it was judged.
        if (!CanBeDragged)
            Owner.Position = liftedFrom;
        else if (!controllerInstance.DropOption(Owner))
            ResetPosition();
    }

    public void ResetPosition()
    {
        Owner.Position = originalPosition;
        controllerInstance.ReArrangeOptions(Owner, baseLocation: true);
    }

    protected override void OnStart() => originalPosition = Owner.Position;

    protected override void OnPress() => Press();

    protected override void OnDrag() => CarryTo(Pointer.Position);

    protected override void OnRelease() => Release();
}
