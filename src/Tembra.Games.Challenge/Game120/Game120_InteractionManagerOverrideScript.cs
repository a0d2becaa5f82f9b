/*
 * Routes input by interaction type: shapes are dragged and dropped through the game object, which
 * records what the machine holds, while a tap asks it to check the answer.
 */
namespace Tembra.Games.Challenge.Game120;

/// <summary>A shape, which is dragged into the machine and out again, or the check button.</summary>
public sealed class Game120_InteractionManagerOverrideScript : GameOption<Game120_ChallengeConOverrideScript>
{
    public required interactionType objetctInteractionType;

    public enum interactionType
    {
        Drag,
        Tap,
    }

    protected override bool IsDraggable => objetctInteractionType == interactionType.Drag;

    protected override void PickUp()
    {
        if (Owner.Require<TransformAnimation>().startAnim)
            return;
        Game.TutHandObj.Active = false;
        base.PickUp();
    }

    protected override void Drop(SceneObject? zone)
    {
        Game.ObjRemoveFromMachine(Owner);
        // The shape leaves the machine's record before it is tested again. ObjectPlaced is asked
        // only if the shape touches the target, and a failure of either test sends the shape back.
        if (!Touches(Game.TarObj) || !Game.ObjectPlaced(Owner))
            Game.MoveObjToTarPosition(Owner);
    }

    protected override void SubmitTap() => Game.checkforCorrectAns(sequanceId);
}
