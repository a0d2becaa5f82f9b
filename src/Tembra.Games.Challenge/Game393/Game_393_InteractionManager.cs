/*
 * Carries a dragged thing from pick-up to release and passes the outcome to the controller, with
 * objIntType choosing the path. Toppings go through PickTopping and DropTopping, while a finished
 * pizza or the crust is matched to an oven and then checked, baked or sent home. The controller's
 * canDragToppings separates the topping phase from the oven phase.
 */
namespace Tembra.Games.Challenge.Game393;

/// <summary>The script of a topping, of a finished pizza, and of the crust in the ending.</summary>
public sealed class Game_393_InteractionManager : CarryingOption<Game_393_challengeController>
{
    private const float Carried = 0.6f;

    public InteractionType objIntType;

    public enum InteractionType
    {
        /// <summary>
        /// As the first value this is the default, which Pizzeria relies on when it creates
        /// toppings without setting a type.
        /// </summary>
        Toppings,
        EndGamePizza,
        FinalPizza,
    }

    protected override bool IsDraggable =>
        objIntType switch
        {
            InteractionType.Toppings => Game.canDragToppings,
            InteractionType.EndGamePizza => Game.isEndGame,
            _ => !Game.canDragToppings,
        };

    protected override SceneObject Take()
    {
        Game.TutHandSwitch(false);
        if (objIntType == InteractionType.Toppings)
        {
            Game.PickTopping(Owner);
            return Owner;
        }

        effectManagerInstance.PickUp(Owner);
        audioManagerInstance.PlayAudioClip(Sounds.PickUp);
        Owner.Scale = new Vector2(objIntType == InteractionType.FinalPizza ? Carried : 1);
        // What shrinks does so towards the finger, which still holds it at the same spot.
        Owner.Position = Vector2.Lerp(Pointer.Position, Owner.Position, Owner.Scale.X);
        return Owner;
    }

    protected override void LetGo(SceneObject carried)
    {
        if (objIntType == InteractionType.Toppings)
        {
            Game.DropTopping(Owner);
            return;
        }

        Game.SetVariablesBeforeAnswerCheck();
        // The whole oven body counts as a hit, but its mouth is the target, so both arrays must
        // share their order. If two ovens are touched, the nearer mouth wins; if none is, MinBy
        // gives null.
        var oven = Game
            .ovenMouths.Where((_, index) => Touches(Game.ovens[index]))
            .MinBy(mouth => Vector2.Distance(mouth.Position, Owner.Position));
        if (oven is null)
        {
            Owner.Scale = Vector2.One;
            Game.SendHome(Owner, reopenInput: true);
        }
        else if (objIntType == InteractionType.FinalPizza)
            Game.CheckForDDCorrectAnswer(Owner, oven, sequanceId);
        else
            Game.BakeCrust(Array.IndexOf(Game.ovenMouths, oven));
    }

    protected override void PutBack(SceneObject carried)
    {
        if (objIntType == InteractionType.Toppings)
            Game.SendToPlace(Owner);
        else
            base.PutBack(carried);
    }
}
