namespace Tembra.Games.Challenge.Game341;

/// <summary>
/// The pile, a place in the container, or the submit button. Pile and places hand the child the one carried shell.
/// </summary>
public sealed class Game_341_Shell_Interaction_Script : CarryingOption<Game_341ChallengeControllerOverride>
{
    public enum InteractionType
    {
        /// <summary>The pile.</summary>
        OptionObject,

        /// <summary>A place in the container.</summary>
        TargetObject,
        SubmitButton,
    }

    public required InteractionType objIntType;

    protected override bool IsDraggable =>
        IsPlace ? shouldMove || Owner.Picture().Alpha == 1 : objIntType == InteractionType.OptionObject;

    protected override bool IsTappable => objIntType == InteractionType.SubmitButton && Game.targetObjCount > 0;

    private bool IsPlace => objIntType == InteractionType.TargetObject;

    /// <summary>An empty place reaches over the shells below.</summary>
    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (IsPlace)
            Owner.Require<Collider>().TakesPointer = IsDraggable;
    }

    protected override SceneObject Take()
    {
        var shell = Game.interactObject;
        if (IsPlace)
            (shell.Picture().Sprite, Owner.Picture().Alpha) = (Owner.Picture().Sprite, 0);
        else
            Game.DrawShell();
        Game.LiftShell();
        return shell;
    }

    protected override void LetGo(SceneObject carried)
    {
        Game.SetVariablesBeforeAnswerCheck();
        // What comes from the container is out as soon as most of it is.
        var isInside = IsPlace
            ? Game.targetHolder.Require<HitArea>().Contains(carried.Position)
            : carried.Touches(Game.targetHolder);
        if (!isInside)
            Game.MoveObjToAPosition(carried.Parent!.Position, carried, setOppVariable: !IsPlace);
        else if (!IsPlace)
            Game.DropObjectToTarget();
        else
        {
            Owner.Picture().Alpha = 1;
            Game.LandShell();
        }
    }

    protected override void PutBack(SceneObject carried)
    {
        Game.ParkShell();
        if (IsPlace && !Game.challengeCompleted)
            Owner.Picture().Alpha = 1;
    }
}
