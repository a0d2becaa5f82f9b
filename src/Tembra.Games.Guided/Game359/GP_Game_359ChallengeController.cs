/*
 * Controls a game in which each challenge fills its own box in a row, found as boxes[ChallengeId -
 * 1]. Public methods fade the row in and out, switch on the current figure and play the sparkle,
 * which SparkleFor has moved to the current box. FadeInBoxImages runs the last show by itself,
 * with the timeline paused until it is over.
 */
namespace Tembra.Games.Guided.Game359;

/// <summary>Every challenge fills one of a row of boxes, and a last show presents them all.</summary>
public sealed class GP_Game_359ChallengeController : GuidedController
{
    private const double BoxFadeTime = 0.3;
    /// <summary>
    /// Longer than BoxFadeTime, so a fade of 0.3 seconds is complete when this pause of 0.4 ends.
    /// </summary>
    private const double FadePause = 0.4;
    private const double ShowTime = 3;
    private const double SkipEndTime = 0.6;

    /// <summary>By challenge. A box has a figure of what is in it, and a sparkle.</summary>
    public required IReadOnlyList<SceneObject> boxes;
    public required AudioClip correctClipAudio;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.FirstAtEnd,
            WrongWiggle = WiggleMoment.AfterScore,
            WigglesBelow = 3,
            RefreshesOptionsAfterCorrect = true,
            SkipFadeTime = 0.75,
        };

    /// <summary>
    /// The fade is not awaited. With 0.75 seconds of fading and a wait of 0.6, the base method
    /// takes over while the options are in their last 0.15 seconds.
    /// </summary>
    public override void SkipAnimFinished() =>
        Run(async () =>
        {
            FadeAllOptions(SkipFadeTime);
            await WaitForSecondAsync(SkipEndTime);
            base.SkipAnimFinished();
        });

    public void WiggleOption(int optionId) => OptionWiggle(optionId);

    public void FadeInBoxes() => FadeEach(boxes, 1, BoxFadeTime);

    public void FadeOutBoxes() => FadeEach(boxes, 0, BoxFadeTime);

    /// <summary>
    /// The figure appears at once, without a fade. Challenge 1 uses the first box.
    /// </summary>
    public void BoxImageOn() => boxes[ChallengeId - 1].Figure().Active = true;

    public void PlaySparkle()
    {
        audioManagerInstance.PlaySfxAudios(true);
        sparkle?.Play();
    }

    /// <summary>
    /// Fades in only the figures, so the boxes must already be visible. The sparkles wait until
    /// that fade is done, the full row then stands for three seconds, and figures and boxes fade
    /// out together.
    /// </summary>
    public void FadeInBoxImages() =>
        Run(async () =>
        {
            timeLineControllerInstance.Pause();
            FadeEach(boxes.Select(box => box.Figure()), 1, BoxFadeTime);
            await WaitForSecondAsync(FadePause);
            audioManagerInstance.PlaySfxAudios(true);
            foreach (var box in boxes)
                box.Part(Fx.Sparkle.Name).Require<ParticleEmitter>().Play();
            await WaitForSecondAsync(ShowTime);
            FadeEach(boxes.Select(box => box.Figure()), 0, BoxFadeTime);
            FadeOutBoxes();
            await HoldTimeline(FadePause);
        });

    /// <summary>
    /// Replaces the usual sound altogether, so every right answer plays the same clip.
    /// </summary>
    protected override void PlayCorrectSound(Answer answer) => audioManagerInstance.PlayAudioClip(correctClipAudio);

    /// <summary>
    /// Only moves the sparkle and does not play it, which is left to PlaySparkle. Without a sparkle
    /// nothing happens.
    /// </summary>
    protected override void SparkleFor(Answer answer) => sparkle?.Owner.Position = boxes[ChallengeId - 1].Position;
}
