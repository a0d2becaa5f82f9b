namespace Tembra.Games.Challenge.Game379;

/// <summary>The script of the pile, of the green button, and of each coconut on the right half of the table.</summary>
public sealed class Game379InteractionManager : CarryingOption<Game379ChallengeController>
{
    public InteractionType objInteractionType;

    /// <summary>A coconut's slot.</summary>
    public int id = -1;

    public enum InteractionType
    {
        /// <summary>The pile.</summary>
        OptionObj,
        GreenButton,

        /// <summary>A coconut on the table.</summary>
        TargetObj,
    }

    protected override bool IsDraggable => !IsTappable && (!IsPile || Game.HasRoom);
    protected override bool IsTappable => objInteractionType == InteractionType.GreenButton;
    protected override bool TakesTap => base.TakesTap && Game.isGreenButtonActive;

    private bool IsPile => objInteractionType == InteractionType.OptionObj;

    public override void Press()
    {
        base.Press();
        if (TakesTap)
            Owner.Picture().Sprite = Game.greenButton[1];
    }

    public override void Release()
    {
        base.Release();
        if (IsTappable)
            Owner.Picture().Sprite = Game.greenButton[0];
    }

    protected override SceneObject Take()
    {
        var coconut = IsPile ? Game.objectToDrag : Owner;
        coconut.Active = true;
        effectManagerInstance.PickUp(coconut);
        audioManagerInstance.PlayAudioClip(Game.coconutPickClip);
        return coconut;
    }

    protected override void LetGo(SceneObject carried)
    {
        Game.SetVariablesBeforeAnswerCheck();
        // What comes from the trays is out as soon as most of it is.
        var isOverTable = IsPile
            ? carried.Touches(Game.leftAndRightCoconut)
            : Game.leftAndRightCoconut.Require<HitArea>().Contains(carried.Position);
        if (IsPile && isOverTable)
            Game.RightCoconutInteraction();
        else if (IsPile)
            Game.SendHome(carried, reopenInput: true);
        else if (isOverTable)
            Game.CheckRightCoconutAvailability(carried);
        else
            Game.MoveRightObjToPile(Game.objectToDrag.Position, carried);
    }

    protected override void PutBack(SceneObject carried)
    {
        if (IsPile)
            Game.StowLooseCoconut();
        else
            base.PutBack(carried);
    }
}
