/*
 * Handles presses, drags and releases for three kinds of object, told apart by objInteractionType.
 * A block follows the base class; the green button hands in the answer on release; the stack
 * passes each step on to its top block, held in dragObj from press to release or cancel. A block
 * leaves PlacedObj as it is picked up and returns there only if the drag is cancelled or it is
 * dropped on the stack again.
 */
namespace Tembra.Games.Challenge.Game263;

/// <summary>A block, something that answers as it is let go, or the stack, which hands out its top block.</summary>
public sealed class Game263_InteractionOverride : GameOption<Game263_ChallengeConOverride>
{
    public enum InteractionType
    {
        OptionObj,
        GreenButton,
        TargetObj,
    }

    public InteractionType objInteractionType;
    public int id;

    /// <summary>The block that the current press has taken from the stack.</summary>
    private Game263_InteractionOverride? dragObj;

    private bool isFromStack;

    /// <summary>
    /// The stack also counts as held while the block it has handed out is moving.
    /// </summary>
    protected override bool IsInHand => base.IsInHand || dragObj is { shouldMove: true };

    public override void Press()
    {
        if (!StaticGameValues.CanClickGameOptions)
            return;
        // A block below the top cannot be dragged out: with three stacked, SkipLast(1) leaves the
        // lower two, and a press on either does nothing.
        if (objInteractionType == InteractionType.GreenButton)
            Get<ObjPulse>()?.StopPulsing();
        else if (objInteractionType == InteractionType.TargetObj)
            (dragObj = Game.Opp4Data.PlacedObj.LastOrDefault()?.Get<Game263_InteractionOverride>())?.Press();
        else if (!Game.Opp4Data.PlacedObj.SkipLast(1).Contains(Owner))
            base.Press();
    }

    public override void Drag()
    {
        dragObj?.Drag();
        base.Drag();
    }

    /// <summary>
    /// The keyboard only taps a button. A finger's tap comes first too, and blocks the release after it.
    /// </summary>
    public override void Tap()
    {
        if (objInteractionType != InteractionType.GreenButton)
            return;
        Press();
        Release();
    }

    public override void Release()
    {
        dragObj?.Release();
        dragObj = null;
        // A disabled collider means that the answer is already being judged or that the button is
        // not awake yet, so the release is ignored.
        if (objInteractionType != InteractionType.GreenButton)
            base.Release();
        else if (StaticGameValues.CanClickGameOptions && Owner.Require<Collider>().Enabled)
            Game.CheckForCorrectAnswer(sequanceId);
    }

    protected override void PickUp()
    {
        base.PickUp();
        grabOffset = Vector2.Zero;
        if (Game.ChallengeId != Game263_ChallengeConOverride.Stack)
            return;
        // Remembered before the block is taken off, because Cancel must know whether to put it
        // back.
        isFromStack = Game.Opp4Data.PlacedObj.LastOrDefault() == Owner;
        if (isFromStack)
            Game.GetTopObjectFromStack();
        // The home is the place on the rug, even for a block lifted off the stack, so it does not
        // return to the stack after a miss.
        effectManagerInstance.initialObjPos = Game.Opp4Data.InitialPos[id];
    }

    protected override void Cancel()
    {
        // A cancel on the stack concerns the block it handed out: that block stops moving and goes
        // back on top of the list.
        if (dragObj is { } block)
        {
            (block.shouldMove, dragObj) = (false, null);
            block.ReturnToStack();
            return;
        }
        base.Cancel();
        ReturnToStack();
    }

    private void ReturnToStack()
    {
        if (isFromStack)
            Game.Opp4Data.PlacedObj.Add(Owner);
    }

    /// <summary>
    /// Other blocks and the green button never count as places to drop on; the stack does, and so
    /// does anything without this component, such as a box or a slot.
    /// </summary>
    protected override bool CountsAsDropZone(SceneObject other) =>
        other.Get<Game263_InteractionOverride>() is null or { objInteractionType: InteractionType.TargetObj };
}
