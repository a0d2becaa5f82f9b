namespace Tembra.Games.Challenge.Game456;

/// <summary>A right answer is celebrated only once its feedback is well under way.</summary>
public sealed class Game_456_Override : ChallengeTapController
{
    private const int SlowChallenge = 2;
    private const double SlowDelay = 2;
    private const double UsualDelay = 1.3;

    /// <summary>Over the flag, so that its number can be read.</summary>
    private static readonly Vector2 RewardPlace = new(0, 2.2f);

    public override void Celebrate() => ShowFrontAvatar();

    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect) =>
        Run(async () =>
        {
            if (wrongAnsGivenCount == WrongAnswerLimit)
                FadeOptions(other => !other.IsCorrect, FadeSpeed, 0);
            base.CheckAnswer_OptionSelection(itemSeqId, tempIsCorrect);
            if (!tempIsCorrect)
                return;
            await WaitForSecondAsync(ChallengeId == SlowChallenge ? SlowDelay : UsualDelay);
            correctAnswerCelebration(OptionObject(itemSeqId));
        });

    private void correctAnswerCelebration(SceneObject option)
    {
        PlayRewardAt(option.Position + RewardPlace);
        PlayAvatarAnimation(CelebrationTrigger);
    }
}
