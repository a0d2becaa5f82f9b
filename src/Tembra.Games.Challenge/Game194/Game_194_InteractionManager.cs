/*
 * Turns presses and drags into calls on the controller, in one of three roles set by
 * objInteractionType. For a source or a placed piece, Dispense picks the pool piece to carry and
 * keeps it in objToDrag, and Deliver or Withdraw then settles where it ends up. The button carries
 * nothing: it changes its picture when pressed and passes the release to the controller.
 */
namespace Tembra.Games.Challenge.Game194;

/// <summary>
/// A colour source, which hands out a piece of the pool; such a piece, once it lies in a slot; or the green button.
/// </summary>
public sealed class Game_194_InteractionManager : Dispenser<Game_194_ChallengeController>
{
    private const float Dimmed = 0.5f;

    /// <summary>
    /// Fixed on a source. On a pool piece it is the colour last given to it, and None while it is
    /// put away.
    /// </summary>
    public Game_194_ChallengeController.ObjColor interactionObjColor;
    public InteractionType objInteractionType;

    /// <summary>The piece that the child holds.</summary>
    private Game_194_ChallengeController.OptionData objToDrag = null!;

    public enum InteractionType
    {
        OptionObj,
        TargetObj,
        GreenButton,
    }

    private bool IsButton => objInteractionType == InteractionType.GreenButton;

    public override void Press()
    {
        // A drag starts only when all is at rest, since a piece flying back has already given up
        // its slot and could otherwise be handed out as free.
        if (IsButton && CanBeDragged)
            Owner.Picture().Sprite = Game.btnDownSprite;
        else if (Game.AllIsAtRest)
            base.Press();
    }

    /// <summary>Enter on the button is a tap without a release.</summary>
    public override void Tap()
    {
        if (IsButton)
            Game.LetGoOfButton(this);
    }

    public override void Release()
    {
        if (IsButton)
            Game.LetGoOfButton(this);
        else
            base.Release();
    }

    protected override SceneObject? Dispense(Vector2 at)
    {
        if (objInteractionType == InteractionType.TargetObj)
        {
            objToDrag = Game.OppOptions[sequanceId];
            // A piece outside the slots cannot be picked up by itself; null means there is nothing
            // to carry.
            if (!objToDrag.isPlaced)
                return null;
            // Only the picture is emptied. The slot's records still name the piece, so PutBack can
            // restore it if the drag comes to nothing.
            Game.Slots.targetSprite[objToDrag.placedAtTargetID].Sprite = Game.targetSlotSprite;
        }
        else
        {
            Game.FadeOppSprite(Dimmed);
            objToDrag = Game.OppOptions[Game.GetAvailableObjIndex()];
            // The source's place among the pictures selects the ring that its piece shows.
            objToDrag.optionSprite.Sprite = Game.Sources.optionSpriteToAssign[
                Array.IndexOf(Game.Sources.optionSpriteRenderer, Owner.Picture())
            ];
            (objToDrag.objColor, objToDrag.optionObj.Position) = (interactionObjColor, at);
        }
        audioManagerInstance.PlayPickUpAndDropAudio(objToDrag.Input.sequanceId);
        effectManagerInstance.SetLayerOfOption(objToDrag.optionObj);
        return objToDrag.optionObj;
    }

    protected override void Deliver(SceneObject thing)
    {
        var piece = objToDrag;
        // A slot is tried first, then the leaves, which only a placed piece can be given back to.
        // Any other drop flies to the piece's slot or, if it has none, to the leaves. Each way
        // ends in AcceptOptionInput, after the flight if there is one.
        Game.FadeOppSprite(1);
        if (Game.Slots.Under(thing) is { } slot)
            Game.CheckAndSlotObj(piece, slot);
        else if (piece.isPlaced && thing.Touches(Game.basketTargetRef))
            Game.SendPlacedObjIntoBasket(piece, shouldResetVariable: true);
        else
            TransformAnimation.Fly(
                thing,
                (piece.isPlaced ? Game.Slots.tagetObj[piece.placedAtTargetID] : Game.basketTargetRef).Position,
                withScaling: false,
                _ =>
                {
                    Game.PutBack(piece);
                    Game.AcceptOptionInput();
                }
            );
    }

    protected override void Withdraw(SceneObject thing)
    {
        // Undoes the drag at once, without a flight: sources are bright again and the piece
        // returns to its slot or out of sight.
        Game.FadeOppSprite(1);
        Game.PutBack(objToDrag);
    }
}
