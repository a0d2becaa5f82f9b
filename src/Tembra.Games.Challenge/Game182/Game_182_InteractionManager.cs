/*
 * Lets a piece be picked up, carried and let go, and holds the slot it lies in for the controller
 * to read. Press empties the slot fields, Drag follows the pointer, and Drop hands the piece to
 * the controller, which calls Place or sends it back to initialPos.
 */
namespace Tembra.Games.Challenge.Game182;

/// <summary>A piece, which is carried into a slot and out again.</summary>
public sealed class Game_182_InteractionManager : GameOption<Game_182_ChallengeController>, IDraggable
{
    public const int NoSlot = -1;

    public bool isPlacedonATarget;

    public int occupiedTargetID = NoSlot;

    public Vector2 initialPos;

    public SpriteRenderer Picture => Owner.Figure().Picture();
    /// <summary>
    /// A piece flying home cannot be caught, as the flight and the pointer would both set its
    /// position.
    /// </summary>
    public bool CanBeDragged => StaticGameValues.CanClickGameOptions && !Owner.Require<TransformAnimation>().startAnim;

    public void Place(int slot) => (occupiedTargetID, isPlacedonATarget) = (slot, true);

    public void SetInitialPosition() => initialPos = Owner.Position;

    public override void Press()
    {
        if (!CanBeDragged || shouldMove)
            return;
        (shouldMove, isPlacedonATarget, occupiedTargetID) = (true, false, NoSlot);
        // Keeps the grabbed point under the pointer, so the piece does not jump to centre itself
        // there.
        grabOffset = Pointer.Position - Owner.Position;
        audioManagerInstance.PlayAudioClip(Game.objPickupSound);
        effectManagerInstance.SetLayerOfOption(Owner);
    }

    public override void Drag() => CarryTo(Pointer.Position - grabOffset);

    public void CarryTo(Vector2 position)
    {
        if (!IsBeingDragged)
            return;
        Owner.Position = position;
    }

    public override void Tap() { }

    protected override void OnEnable() => Game.setIntialPosOfOptions += SetInitialPosition;

    protected override void OnDisable() => Game.setIntialPosOfOptions -= SetInitialPosition;

    /// <summary>Letting go is no answer yet, so the board sees to every piece.</summary>
    protected override void Drop(SceneObject? zone) => Game.CheckForDDCorrectAnswer(Owner, zone, sequanceId);

    /// <summary>
    /// Notes the touched slot without going through the controller. Over no slot, the fields stay
    /// empty, as Press left them.
    /// </summary>
    protected override void Cancel()
    {
        if (FindDropZone() is { } slot)
            Place(Array.IndexOf(Game.Board.targetObjects, slot));
    }

    /// <summary>
    /// Where a piece touches two slots, the nearer wins. Touching none gives null, which the
    /// controller takes as a release outside.
    /// </summary>
    protected override SceneObject? FindDropZone() =>
        Game.Board.targetObjects.Where(Touches).MinBy(slot => Vector2.Distance(slot.Position, Owner.Position));
}
