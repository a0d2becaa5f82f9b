/*
 * Makes a circle or star draggable while option input is open, and reports a drop on the target to
 * the flow manager.
 */
namespace Tembra.Games.Assessment.Game1002;

/// <summary>A circle or a star, to be carried onto the target.</summary>
public sealed class EE_Game002_IntroInteractionScript : LoosePiece
{
    private EE_Game002_IntroFlowManager challengeControllerInstance = null!;

    public override bool CanBeDragged => StaticGameValues.CanClickGameOptions;

    protected override void OnCreate() => challengeControllerInstance = World.Find<EE_Game002_IntroFlowManager>()!;

    protected override void OnPickUp() => challengeControllerInstance.TutorianHand.Active = false;

    protected override bool Deliver()
    {
        var isOver = Owner.Touches(challengeControllerInstance.TargetObject);
        // Place may start the question before it returns, if this was the last piece, so the
        // overlap is tested beforehand.
        if (isOver)
            challengeControllerInstance.Place(Owner);
        return isOver;
    }

    protected override void GoBack() => challengeControllerInstance.MoveObjToAPosition(originalPosition, Owner);
}
