namespace Tembra.Games.Challenge.Game460;

/// <summary>A bag, which takes a tap while it moves.</summary>
public sealed class Game_460_BagObj_InteractionManager : GameOption<Game_460_ChallengeController>
{
    protected override bool TakesTap =>
        Owner.IsActive && Game.bagAnimation && IsTappable && !StaticGameValues.IsChallengeCompleted;

    protected override void SubmitTap()
    {
        Game.TurnOfAnimator();
        Game.JumpToBagObjTime();
    }
}
