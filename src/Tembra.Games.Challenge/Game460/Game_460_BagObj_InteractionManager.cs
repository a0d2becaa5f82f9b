namespace Tembra.Games.Challenge.Game460;

/// <summary>A bag, which takes a tap while it moves. One that comes sooner is kept until then.</summary>
public sealed class Game_460_BagObj_InteractionManager : GameOption<Game_460_ChallengeController>
{
    protected override bool TakesTap =>
        Owner.IsActive && Game.bagAnimation && IsTappable && !StaticGameValues.IsChallengeCompleted;

    public override void Tap()
    {
        Game.isTappedEarly = Game.HasAllCorrectAnswers && !Game.bagAnimation;
        base.Tap();
    }

    protected override void SubmitTap() => Game.OpenBag();
}
