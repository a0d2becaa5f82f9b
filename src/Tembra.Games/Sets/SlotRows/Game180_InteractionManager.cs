/*
 * Turns pointer and keyboard input on one object of the slot game into calls on the game;
 * objInteractionType decides whether that object is a piece or the green button. A piece goes
 * through PickUp, FindDropZone and Drop, which passes it to the game or flies it back. The button
 * only reports that it was pressed. Where a piece lies is kept by the game, and read here through
 * OwnSlot.
 */
namespace Tembra.Games.Sets.SlotRows;

/// <summary>
/// A piece that is dragged between its home and the slots, or the green button, which answers as it is let go.
/// </summary>
public sealed class Game180_InteractionManager : GameOption<Game180_OverrideScript>
{
    public InteractionType objInteractionType;
    public Vector2 initialPosition;

    public enum InteractionType
    {
        OptionObj,
        GreenButton,
    }

    /// <summary>
    /// A piece in flight can't be grabbed. The game may count it as placed until it lands, so a
    /// drag begun earlier would work with an old count.
    /// </summary>
    protected override bool IsDraggable => !IsButton && !Owner.Require<TransformAnimation>().startAnim;

    private bool IsButton => objInteractionType == InteractionType.GreenButton;
    /// <summary>
    /// None for a piece at home, and also for the button, which is not among the pieces.
    /// </summary>
    private int OwnSlot => Game.GetTargetIDFromObj(Owner);
    private SceneObject Bottom => Game.bottomTargetObjCollider.Owner;

    /// <summary>Enter on the button is a tap without a release.</summary>
    public override void Tap()
    {
        if (IsButton)
            Release();
    }

    public override void Release()
    {
        if (!IsButton)
            base.Release();
        else if (StaticGameValues.CanClickGameOptions && Game.isGreenButtonActive)
            Game.CheckForCorrectAnswer(sequanceId);
    }

    /// <summary>
    /// SendPlacedObjectBackToInitialPosition flies the piece here, so the piece must still be at
    /// home when this is read.
    /// </summary>
    protected override void OnStart() => initialPosition = Owner.Position;

    protected override void PickUp()
    {
        Game.bottomTargetObjCollider.Enabled = OwnSlot != Game180_OverrideScript.None;
        shouldMove = true;
        effectManagerInstance.PickUp(Owner);
        grabOffset = Pointer.Position - Owner.Position;
    }

    /// <summary>
    /// A slot wins over the bottom area if the piece touches both; null means it touches neither.
    /// </summary>
    protected override SceneObject? FindDropZone() => Game.Slots.Under(Owner) ?? (Touches(Bottom) ? Bottom : null);

    protected override void Drop(SceneObject? zone)
    {
        if (zone == Bottom)
        {
            // The prompt to press the button began when the row became full, and taking a piece
            // out makes it untrue.
            if (Game.isBtnPromptPlaying)
                Game.PauseTimeline();
            Game.isBtnPromptPlaying = false;
            Game.SendPlacedObjectBackToInitialPosition(Owner, shouldResetVariable: true);
        }
        else if (zone is not null && Game.GetTargetIDFromTarget(zone) != OwnSlot)
            Game.CheckForSlot(Owner, zone);
        else
            TransformAnimation.Fly(
                Owner,
                effectManagerInstance.initialObjPos,
                withScaling: false,
                _ => ArriveBack(onOwnSlot: zone is not null)
            );
    }

    private void ArriveBack(bool onOwnSlot)
    {
        effectManagerInstance.PutDown(Owner);
        Game.AcceptOptionInput();
        Game.bottomTargetObjCollider.Enabled = false;
        // Back on its own slot, a piece leaves a full row full, so a lit button stays lit.
        if (onOwnSlot && !Game.isGreenButtonActive)
            Game.FadeInGreenButtonPartially();
    }
}
