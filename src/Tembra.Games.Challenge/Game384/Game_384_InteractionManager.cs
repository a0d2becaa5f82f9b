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
        // From a wrong one she may still go on to the right one.
        if (
            !IsDraggable
            && pulledOff is null
            && TakesTap
            && Game.IsRightFlower(Owner)
            && !Owner.Require<Collider>().Contains(Pointer.Position)
        )
            pulledOff = Game.PullOff(Owner, sequanceId);
        pulledOff?.Drag();
    }

    public override void Tap()
    {
        if (!IsDraggable && !StaticGameValues.CanClickGameOptions)
            Game.KeepForLater(Owner, isCarried: false);
        base.Tap();
    }

    public override void Release()
    {
        if (!IsDraggable && !StaticGameValues.CanClickGameOptions && pulledOff is null && Game.IsRightVaseUnderHand)
            Game.KeepForLater(Owner, isCarried: true);
        base.Release();
        pulledOff?.Release();
        LeaveBush();
        if (!IsDraggable && !Pointer.IsTap && Game.RightFlowerUnderHand is { } reached && reached != Owner)
            reached.Require<Game_384_InteractionManager>().Tap();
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

    /// <summary>What lies in the grass below a wrong vase is not in it.</summary>
    protected override SceneObject? FindDropZone() =>
        base.FindDropZone() is { } vase
        && (vase.Require<Collider>().Bounds.Min.Y < Owner.Position.Y || Game.IsRightVase(vase))
            ? vase
            : null;

    /// <summary>A finger goes along the flowers to the one that is meant.</summary>
    protected override void SubmitTap() =>
        World
            .Find<CountedAnswers>()!
            .Touch(Owner, things: 0, Game.IsRightFlower(Owner), () => Game.TapFlower(Owner, sequanceId));

    private void LeaveBush()
    {
        Owner.Active &= pulledOff is null;
        pulledOff = null;
    }
}
