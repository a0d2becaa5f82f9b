namespace Tembra.Games.Challenge.Game456;

/// <summary>A right answer is celebrated only once its feedback is well under way.</summary>
public sealed class Game_456_Override : ChallengeTapController
{
    private const int SlowChallenge = 2;
    private const double SlowDelay = 2;
    private const double UsualDelay = 1.3;

    public override void Celebrate() => ShowFrontAvatar();

    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect) =>
        Run(async () =>
        {
            var option = Options[itemSeqId];
            if (wrongAnsGivenCount == WrongAnswerLimit)
                FadeOptions(other => !other.IsCorrect, FadeSpeed, 0);
            base.CheckAnswer_OptionSelection(itemSeqId, tempIsCorrect);
            if (!tempIsCorrect)
                return;
            await WaitForSecondAsync(ChallengeId == SlowChallenge ? SlowDelay : UsualDelay);
            FadeOutOptionSprites(option, FadeSpeed, 0);
            correctAnswerCelebration(option.interactionObject);
        });

    private void correctAnswerCelebration(SceneObject option)
    {
        PlayRewardAt(option.Position);
        PlayAvatarAnimation(CelebrationTrigger);
    }
}
