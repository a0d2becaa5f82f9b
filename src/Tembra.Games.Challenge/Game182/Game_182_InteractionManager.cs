namespace Tembra.Games.Challenge.Game182;

/// <summary>A piece. One that is let go without having left its slot has been tapped, and goes home.</summary>
public sealed class Game_182_InteractionManager : GameOption<Game_182_ChallengeController>, IDraggable
{
    public const int NoSlot = -1;
    private const float Unmoved = 0.01f;

    public bool isPlacedonATarget;

    /// <summary>Kept while the piece is held, until it is moved.</summary>
    public int occupiedTargetID = NoSlot;

    public Vector2 initialPos;

    private Vector2 pickupPos;
    private Settling placing;

    public SpriteRenderer Picture => Owner.Figure().Picture();
    public bool CanBeDragged => StaticGameValues.CanClickGameOptions && !Owner.Require<TransformAnimation>().startAnim;

    public void Place(int slot)
    {
        (occupiedTargetID, isPlacedonATarget) = (slot, true);
        placing.Begin();
    }

    public void SetInitialPosition() => initialPos = Owner.Position;

    public override void Press()
    {
        if (!CanBeDragged || !placing.IsOver || shouldMove)
            return;
        (shouldMove, isPlacedonATarget, pickupPos, grabOffset) = (
            true,
            false,
            Owner.Position,
            Pointer.Position - Owner.Position
        );
        audioManagerInstance.PlayAudioClip(Game.objPickupSound);
        effectManagerInstance.SetLayerOfOption(Owner);
    }

    public override void Drag() => CarryTo(Pointer.Position - grabOffset);

    public void CarryTo(Vector2 position)
    {
        if (!IsBeingDragged)
            return;
        StaticGameValues.StampTouch();
        Owner.Position = position;
        if (Vector2.Distance(position, pickupPos) > Unmoved)
            occupiedTargetID = NoSlot;
    }

    public override void Tap() { }

    protected override void OnEnable() => Game.setIntialPosOfOptions += SetInitialPosition;

    protected override void OnDisable() => Game.setIntialPosOfOptions -= SetInitialPosition;

    /// <summary>Letting go is no answer yet, so the board sees to every piece.</summary>
    protected override void Drop(SceneObject? zone) => Game.CheckForDDCorrectAnswer(Owner, zone, sequanceId);

    protected override void Cancel()
    {
        if (FindDropZone() is { } slot)
            Place(Array.IndexOf(Game.Board.targetObjects, slot));
    }

    protected override SceneObject? FindDropZone() =>
        Game.Board.targetObjects.Where(Touches).MinBy(slot => Vector2.Distance(slot.Position, Owner.Position));
}
