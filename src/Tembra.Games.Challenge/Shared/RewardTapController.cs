namespace Tembra.Games.Challenge.Shared;

/// <summary>The games in which a right tap brings a reward effect as well as the right-answer sound.</summary>
public abstract class RewardTapController : ChallengeTapController
{
    protected override void OnCorrect(Answer answer) => PlayRewardAt(answer.Object.Position);
}
