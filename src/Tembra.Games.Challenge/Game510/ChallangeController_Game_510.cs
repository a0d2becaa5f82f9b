/*
 * Handles an option round in which the tapped right answer grows and the others fade to half, then
 * to nothing once the celebration time has passed. The scene calls EnabaleAnswerInput to reveal
 * the options and ResetOption after a correct answer. The areOptionsHidden flag is set as each
 * challenge starts and cleared by the reveal.
 */
namespace Tembra.Games.Challenge.Game510;

/// <summary>The right option grows, and the wrong ones fade in two steps.</summary>
public sealed class ChallangeController_Game_510 : ChallengeTapController
{
    private const float Growth = 10;
    private const double GrowTime = 0.35;
    private const double CelebrationTime = 1;
    private const float Half = 0.5f;

    private bool areOptionsHidden;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            ExtraCorrectDelay = CelebrationTime,
            ThirdWrongAnswer = null,
        };

    protected override void OnChallengeStarting(int challenge) => areOptionsHidden = true;

    public void EnabaleAnswerInput()
    {
        // Only the first call after a challenge starts fades the options in. A repeated call does
        // nothing, so it can't bring back options that have since been dimmed.
        if (areOptionsHidden)
            FadeOptions(_ => true, FadeSpeed, 1);
        areOptionsHidden = false;
    }

    /// <summary>The answer that was given dims and takes its own size again.</summary>
    public void ResetOption()
    {
        FadeOptions(option => option.IsCorrect, FadeSpeed, Half);
        // Scales all the options to 1, which undoes the growth without having to know which one
        // was enlarged.
        foreach (var option in Options)
            option.interactionObject.ScaleTo(1, FadeSpeed);
    }

    protected override void OnCorrect(Answer answer)
    {
        enlargeObjectByPercentage(answer.Index, Growth, GrowTime);
        correctAnswerCelebration(answer.Object);
    }

    protected override void FadeRemainingOptions(Answer answer) => FadeByPercentage(Half);

    protected override void ClearOptions() => FadeOptions(option => option.IsCorrect, SkipFadeTime, Half);

    /// <summary>
    /// The percentage is added to full size: a Growth of 10 gives 1 + 10 / 100 = 1.1.
    /// </summary>
    private void enlargeObjectByPercentage(int itemSeqId, float percentage, double duration) =>
        OptionObject(itemSeqId).ScaleTo(1 + percentage / 100, duration);

    private void correctAnswerCelebration(SceneObject option)
    {
        PlayRewardAt(option.Position);
        After(CelebrationTime, () => FadeByPercentage(0));
    }

    private void FadeByPercentage(float alpha) => FadeOptions(option => !option.IsCorrect, FadeSpeed, alpha);
}
