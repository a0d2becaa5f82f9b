namespace Tembra.Games.Challenge.Game384;

/// <summary>
/// The script of a flower in a bunch, which is tapped, and of the one in the child's hand, which is dragged.
/// </summary>
public sealed class Game_384_InteractionManager : GameOption<Game_384_ChallengeController>
{
    public InteractionType objIntType;

    public enum InteractionType
    {
        FlowerTap,
        FlowerDrag,
    }

    /// <summary>What the child carries who has pulled this flower off its bush.</summary>
    private Game_384_InteractionManager? pulledOff;

    protected override bool IsDraggable => objIntType == InteractionType.FlowerDrag;

    public override void Drag()
    {
        base.Drag();
        if (!IsDraggable && pulledOff is null && TakesTap && !Owner.Require<Collider>().Contains(Pointer.Position))
            pulledOff = Game.PullOff(Owner, sequanceId);
        pulledOff?.Drag();
    }

    public override void Release()
    {
        base.Release();
        pulledOff?.Release();
        LeaveBush();
    }

    /// <summary>Puts it into the hand, which has taken hold elsewhere.</summary>
    public void TakeUp()
    {
        Press();
        grabOffset = Vector2.Zero;
    }

    protected override bool IsInHand
    {
        get => base.IsInHand || pulledOff is not null;
        set => base.IsInHand = value;
    }

    protected override void Cancel()
    {
        if (pulledOff is null)
            base.Cancel();
        pulledOff?.AbandonDrag();
        LeaveBush();
    }

    /// <summary>What lies in the grass below a vase is not in it.</summary>
    protected override SceneObject? FindDropZone() =>
        base.FindDropZone() is { } vase && vase.Require<Collider>().Bounds.Min.Y < Owner.Position.Y ? vase : null;

    protected override void SubmitTap() => Game.TapFlower(Owner, sequanceId);

    private void LeaveBush()
    {
        Owner.Active &= pulledOff is null;
        pulledOff = null;
    }
}
