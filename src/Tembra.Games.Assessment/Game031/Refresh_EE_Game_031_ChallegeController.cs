/*
 * Carries a round from its hidden start to the vanishing of the dropped option.
 * OnChallengeStarting clears the table and swaps the middle pictures, and OnAnswer stores the
 * verdict in wasRight. PlaceOption then flies the option to the target, and
 * CorrectAnsReactionAfterDrag plays the sparkle before it settles the answer with that verdict.
 */
namespace Tembra.Games.Assessment.Game031;

/// <summary>What one opportunity says and shows: the name of each option, and the two middle pictures.</summary>
public sealed record OptionClip(AudioClip[] oppObjClip, Sprite[] middlesprites);

/// <summary>Whichever option is dropped on the target glides into it and vanishes in a sparkle.</summary>
public sealed class Refresh_EE_Game_031_ChallegeController : CheckUpController
{
    /// <summary>Seconds into an opportunity at which its middle pictures come.</summary>
    public const double SwapTime = 1;

    private const double FadeTime = 0.3;
    private const double OthersFadeTime = 0.5;
    /// <summary>
    /// Less than OthersFadeTime, so the glide sets off at 0.2 seconds while the other options are
    /// still fading until 0.5.
    /// </summary>
    private const double GlideDelay = 0.2;
    private const double SparkleTime = 1;

    private static readonly PlayRules Delighted = PlayRules.Plain with { CelebrationTrigger = "S_Celebration" };

    public required OptionClip[] interactionObjClip;
    public required SpriteRenderer[] middleRenderer;
    public required SceneObject magicalSparkle;
    public required AudioClip magicalSound;

    /// <summary>The point to which every dropped option glides.</summary>
    public required SceneObject targetObj;

    /// <summary>
    /// Must be set by OnAnswer before PlayRules or the sparkle step reads it, and keeps its value
    /// until the next answer.
    /// </summary>
    private bool wasRight;

    /// <summary>
    /// ChallengeId counts from 1, so challenge 1 reads entry 0.
    /// </summary>
    public OptionClip Clips => interactionObjClip[ChallengeId - 1];

    public override PlayRules PlayRules => wasRight ? Delighted : PlayRules.Plain;

    public void FadeInAllOptions() => FadeOptions(_ => true, FadeTime, 1);

    public override void CorrectAnsReactionAfterDrag(SceneObject optionObj, int objID) =>
        Run(async () =>
        {
            (optionObj.Active, magicalSparkle.Active) = (false, true);
            audioManagerInstance.PlayAudioClip(magicalSound);
            await WaitForSecondAsync(SparkleTime);
            magicalSparkle.Active = false;
            // Passes the stored verdict instead of assuming a right answer, as a wrong option can
            // be dropped here too.
            var answer = TapAnswer(objID, wasRight);
            SettleOption(answer);
            answer.Option.tappedOnce = true;
            await FollowUp(answer);
        });

    protected override void OnChallengeStarting(int challenge) =>
        Run(async () =>
        {
            FadeAllOptions(0);
            // The old pictures are gone after 0.3 seconds, well before their sprites change at 1
            // second, so the change is not seen.
            Array.ForEach(middleRenderer, picture => Fade(picture, 0, FadeTime));
            await WaitForSecondAsync(SwapTime);
            foreach (var (picture, sprite) in middleRenderer.Zip(Clips.middlesprites))
            {
                picture.Sprite = sprite;
                Fade(picture, 1, FadeTime);
            }
        });

    protected override void OnAnswer(Answer answer) => wasRight = answer.IsCorrect;

    protected override void PlaceOption(Answer answer)
    {
        FadeAllBut(answer, 0, OthersFadeTime);
        After(
            GlideDelay,
            () => TransformAnimation.Fly(answer.Object, targetObj.Position, withScaling: true, _ => Land(answer))
        );
    }
}
