/*
 * Runs the feedback of a shape-matching question. OnAnswer marks the tapped option and sets off
 * the sparkle on it, then FollowUp pauses the timeline, dims the others, brings them back and
 * hands over to PlayFeedback.
 */
namespace Tembra.Games.Assessment.Game019;

/// <summary>
/// The child matches the shape on a screen. The tapped one sparkles while the others dim for a second.
/// </summary>
public sealed class Refresh_EE_Game_019_ChallangeController : CheckUpController
{
    public const string WiggleTrigger = "Op_Wiggle_EE_Game_019";

    private const double DimTime = 0.35;
    private const double SparkleTime = 1;

    public required ParticleEmitter sparkle;
    public required Animator[] screenShapes;

    public override PlayRules PlayRules { get; } = PlayRules.Plain with { TimesOut = false, EveryAnswerCounts = true };

    /// <summary>
    /// ChallengeId counts from one, the array from zero.
    /// </summary>
    public void WiggleShape() => screenShapes[ChallengeId - 1].SetTrigger(WiggleTrigger);

    public void WiggleTriangle(SceneObject shape) => Wiggles.Shake(shape);

    protected override void OnAnswer(Answer answer)
    {
        ShowMark(answer.Option);
        sparkle.PlayAt(answer.Object.Position);
    }

    /// <summary>
    /// Left empty because FollowUp does the dimming itself and has to undo it later.
    /// </summary>
    protected override void FadeRemainingOptions(Answer answer) { }

    protected override async Task FollowUp(Answer answer)
    {
        PauseTimeline();
        FadeOtherShapes(answer);
        // The wait starts together with the 0.35-second dimming, so the others stay at half
        // strength for about 0.65 seconds.
        await WaitForSecondAsync(SparkleTime);
        FadeInOthershapes(answer);
        await PlayFeedback(answer);
    }

    private void FadeOtherShapes(Answer answer) => FadeAllBut(answer, 0.5f, DimTime);

    private void FadeInOthershapes(Answer answer) => FadeAllBut(answer, 1, DimTime);
}
