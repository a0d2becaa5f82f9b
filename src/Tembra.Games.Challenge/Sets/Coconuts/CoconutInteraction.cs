/*
 * Turns touches on the pile, the green button and the coconuts in slots into calls on the
 * controller, with objInteractionType deciding which of the three a script serves. A drag starts
 * in Take, which picks the object to carry, and ends in LetGo, which checks the drop areas. The
 * controller then does the moving and counting. The button takes taps only, and its picture
 * follows the press.
 */
namespace Tembra.Games.Challenge.Sets.Coconuts;

/// <summary>The pile, the green button, or a coconut in its slot on one side.</summary>
public class CoconutInteraction : CarryingOption<CoconutController>
{
    public enum InteractionType
    {
        /// <summary>The pile.</summary>
        OptionObj,
        GreenButton,

        /// <summary>A slot.</summary>
        TargetObj,
    }

    /// <summary>
    /// The values serve as indexes into CoconutTable.leftAndRightCoconut, so Left must stay 0 and
    /// Right 1.
    /// </summary>
    public enum RockInteractionType
    {
        Left,
        Right,
    }

    /// <summary>A slot's place on its side.</summary>
    public int id = -1;
    public InteractionType objInteractionType;
    /// <summary>
    /// Has a meaning for slots only; the pile and the button keep the default.
    /// </summary>
    public RockInteractionType rockInteractionType;

    /// <summary>
    /// A slot can be dragged even when both sides are full, or a full table could not be corrected.
    /// </summary>
    protected override bool IsDraggable => IsSlot || (!IsButton && Game.HasRoom);
    protected override bool IsTappable => IsButton && Game.isGreenButtonActive;

    protected bool IsSlot => objInteractionType == InteractionType.TargetObj;
    private bool IsButton => objInteractionType == InteractionType.GreenButton;
    private CoconutTable Table => Game.table;

    public override void Press()
    {
        if (IsButton && TakesTap)
            ShowButton(pressed: true);
        base.Press();
        // Set after the base call so that zero is what remains, and the coconut is held at its
        // centre.
        grabOffset = Vector2.Zero;
    }

    public override void Release()
    {
        if (IsButton)
            ShowButton(pressed: false);
        base.Release();
    }

    protected override void SubmitTap()
    {
        ShowButton(pressed: false);
        base.SubmitTap();
    }

    protected override SceneObject Take()
    {
        // A slot gives its own object, while the pile lends the one shared coconut, which has to
        // be shown and brought to the pointer first.
        var coconut = IsSlot ? Owner : Table.objectToDrag;
        if (!IsSlot)
        {
            // Undoes the faintness left by a refused coconut.
            Game.TintLoad(1);
            (coconut.Active, coconut.Position) = (true, Pointer.Position);
        }
        effectManagerInstance.GetTransformValueOfOption(coconut);
        audioManagerInstance.PlayAudioClip(Table.coconutPickClip);
        return coconut;
    }

    protected override void LetGo(SceneObject carried)
    {
        Game.SetVariablesBeforeAnswerCheck();
        var (onLeft, onRight) = (
            carried.Touches(Table.leftAndRightCoconut[0]),
            carried.Touches(Table.leftAndRightCoconut[1])
        );
        // A coconut from a slot is already counted and must give up its place if it moves, so it
        // takes another path than one from the pile, which is not counted until it lands.
        if (IsSlot)
            LetGoOfSlot(onLeft, onRight);
        else if (onLeft)
            Game.LeftCoconutInteraction();
        else if (onRight)
            Game.RightCoconutInteraction();
        else
            Game.SendHome(carried, reopenInput: true);
    }

    protected override void PutBack(SceneObject carried)
    {
        base.PutBack(carried);
        // The heap counts the lent coconut as missing while it is active, so hiding it also gives
        // it back to the heap.
        Table.objectToDrag.Active = false;
    }

    private void LetGoOfSlot(bool onLeft, bool onRight)
    {
        if (onRight)
            Game.CheckRightCoconutAvailability(this);
        else if (onLeft)
            Game.CheckLeftCoconutAvailability(this);
        else
            Game.MoveObjToPile(Table.objectToDrag.Position, this);
    }

    private void ShowButton(bool pressed) => Owner.Picture().Sprite = Table.greenButton[pressed ? 1 : 0];
}
