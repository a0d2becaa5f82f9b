namespace Tembra.Games.Challenge.Game426;

/// <summary>Whoever pulls at the burger has its uppermost layer in her hand, and may take that off again.</summary>
public sealed class UppermostLayer : Component, IDraggable
{
    public required Game426_ChallengeController Game { get; init; }

    /// <summary>What is let go above it has not been taken off.</summary>
    public required SceneObject Plate { get; init; }

    private SceneObject? layer;
    private Vector2 place;

    public bool CanBeDragged => StaticGameValues.CanClickGameOptions && Game.TopLayer is not null;

    protected override void OnPress()
    {
        if (!CanBeDragged)
            return;
        (layer, IsInHand) = (Game.TopLayer!, true);
        place = layer.LocalPosition;
        StaticGameValues.StampTouch();
    }

    public void CarryTo(Vector2 position)
    {
        if (!IsInHand)
            return;
        layer!.Position = position;
        StaticGameValues.StampTouch();
    }

    protected override void OnDrag() => CarryTo(Pointer.Position);

    protected override void OnRelease()
    {
        if (!IsInHand)
            return;
        var hand = layer!.Position;
        PutBack();
        if (CanBeDragged && !Plate.Require<Collider>().Contains(hand))
            Game.TakeOff(hand);
    }

    protected override void OnCancel() => PutBack();

    protected override void OnUpdate() => Owner.Require<Collider>().Enabled = Game.TopLayer is not null;

    private void PutBack()
    {
        if (IsInHand)
            layer!.LocalPosition = place;
        IsInHand = false;
    }
}
