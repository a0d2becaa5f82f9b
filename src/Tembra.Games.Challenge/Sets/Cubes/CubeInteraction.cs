namespace Tembra.Games.Challenge.Sets.Cubes;

/// <summary>The script of a cube game's number options, and of the handles on its pile and its row of cubes.</summary>
public abstract class CubeInteraction<TGame> : CarryingOption<TGame>
    where TGame : CubeCountingController
{
    public InteractionType objInteractionType;

    public enum InteractionType
    {
        /// <summary>A number option.</summary>
        OptionObj,

        /// <summary>The cubes on the table.</summary>
        TargetObj,

        /// <summary>The pile.</summary>
        DraggedObj,
    }

    protected override bool IsDraggable => !IsTappable;
    protected override bool IsTappable => objInteractionType == InteractionType.OptionObj;

    protected override SceneObject? Take() => Game.TakeFromPile();

    protected override void LetGo(SceneObject carried)
    {
        Game.SetVariablesBeforeAnswerCheck();
        if (objInteractionType == InteractionType.TargetObj || carried.Touches(Game.TargetObj))
            Game.placedObjectOnTable(carried);
        else
            Game.SendHome(carried, reopenInput: true);
    }

    protected override void PutBack(SceneObject carried) => Game.StowCube(carried);
}
