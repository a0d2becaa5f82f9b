namespace Tembra.Games.Challenge.Game377;

/// <summary>The script of the check button, of the piece on the tree, and of each piece in the basket.</summary>
public sealed class Game377_InteractionManager : CarryingOption<Game377_ChallengeController>
{
    public InteractionType objInteractionType;

    /// <summary>The place of a piece in the basket.</summary>
    public int oId;

    public enum InteractionType
    {
        /// <summary>The check button.</summary>
        OptionObj,

        /// <summary>A piece in the basket.</summary>
        TargetObj,

        /// <summary>The piece on the tree.</summary>
        DraggedObj,
    }

    protected override bool IsDraggable => !IsTappable;
    protected override bool IsTappable => objInteractionType == InteractionType.OptionObj;

    private bool IsOnTree => objInteractionType == InteractionType.DraggedObj;

    protected override void SubmitTap() => Game.CheckCorrectAnswer(sequanceId);

    protected override SceneObject Take()
    {
        audioManagerInstance.PlayAudioClip(Sounds.PickUp);
        if (IsOnTree)
            return Game.PickFromTree();

        if (Game.IsDemonstrating)
            Owner.Parent!.Require<Animator>().SetTrigger(Game377_ChallengeController.SentBackToORiginalState);
        effectManagerInstance.PickUp(Owner);
        return Owner;
    }

    protected override void LetGo(SceneObject carried)
    {
        Game.SetVariablesBeforeAnswerCheck();
        // What comes from the basket is out as soon as most of it is.
        var isOverBasket = IsOnTree
            ? carried.Touches(Game.TargetObject)
            : Game.TargetObject.Require<HitArea>().Contains(carried.Position);
        if (IsOnTree && isOverBasket)
            Game.ObjPlacedToTarget(carried);
        else if (IsOnTree)
            Game.SendHome(carried, reopenInput: true);
        else if (isOverBasket)
            Game.MoveObjToSamePosition(carried);
        else
            Game.ObjSendBackToTree(carried);
    }

    protected override void PutBack(SceneObject carried)
    {
        if (IsOnTree)
            Game.Stow(carried);
        else
            base.PutBack(carried);
    }
}
