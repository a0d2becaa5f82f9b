namespace Tembra.Games.Challenge.Game268;

/// <summary>In the dragged challenge an option can be picked up even during feedback, and then stops pulsing.</summary>
public sealed class G268_Interaction_Override : GameOption<G268_Challenge_Override>
{
    protected override bool IsDraggable => Game.ChallengeId == G268_Challenge_Override.DragChallenge;

    public override void Press()
    {
        if (IsDraggable && Game.IsAsked && !shouldMove && !Game.challengeCompleted)
        {
            Owner.Require<ObjPulse>().StopPulsing();
            Game.AcceptOptionInput();
        }
        base.Press();
    }
}
