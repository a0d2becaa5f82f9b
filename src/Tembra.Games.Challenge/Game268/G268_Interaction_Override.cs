namespace Tembra.Games.Challenge.Game268;

/// <summary>In the dragged challenge an option can be picked up even during feedback, and then stops pulsing.</summary>
public sealed class G268_Interaction_Override : InteractionManager
{
    protected override bool IsDraggable =>
        gameControllerInstance.currentChallengeId == G268_Challenge_Override.DragChallenge;

    public override void Press()
    {
        if (IsDraggable && !shouldMove && !challengeControllerInstance.challengeCompleted)
        {
            Owner.Require<ObjPulse>().StopPulsing();
            challengeControllerInstance.AcceptOptionInput();
        }
        base.Press();
    }
}
