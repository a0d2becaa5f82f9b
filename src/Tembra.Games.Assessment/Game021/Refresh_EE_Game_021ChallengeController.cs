/*
 * Reveals the right option after any tap, also a wrong one. OnAnswer marks what was tapped,
 * FadeRemainingOptions dims the wrong options, and FollowUp sparkles on the right one, restores
 * them and passes on to PlayFeedback.
 */
namespace Tembra.Games.Assessment.Game021;

/// <summary>
/// The tapped option gets a star. Whichever it is, the right one sparkles for a moment while the others dim.
/// </summary>
public sealed class Refresh_EE_Game_021ChallengeController : CheckUpController
{
    private const double SparkleTime = 1.1;
    private const double ReturnTime = 0.35;

    public required ParticleEmitter sparkle;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            TimesOut = false,
            EveryAnswerCounts = true,
            CelebrationTrigger = "S_Celebration",
        };

    protected override void OnAnswer(Answer answer) => ShowMark(answer.Option);

    /// <summary>
    /// Chosen by correctness and not by the tap, so a wrong option dims even when it is the one
    /// that was tapped.
    /// </summary>
    protected override void FadeRemainingOptions(Answer answer) =>
        FadeOptions(option => !option.IsCorrect, FadeSpeed, 0.5f);

    protected override async Task FollowUp(Answer answer)
    {
        foreach (var right in Options.Where(option => option.IsCorrect))
            sparkle.PlayAt(right.interactionObject.Position);
        timeLineControllerInstance.Pause();
        await WaitForSecondAsync(SparkleTime);
        // Full strength is given back before the feedback, and the wait of 0.35 seconds leaves
        // time for the fade.
        FadeOptions(_ => true, FadeSpeed, 1);
        await WaitForSecondAsync(ReturnTime);
        await PlayFeedback(answer);
    }
}
