/*
 * Gives right answers their growth, reward and poof in the game of broken things. OnCorrect
 * enlarges the option and picks where the reward plays, PlayFeedback then holds the timeline, and
 * WindDownChallenge or ClearOptions sends the right option off through PoofAway. The scene calls
 * StopLeak and the option methods at its own moments.
 */
namespace Tembra.Games.Challenge.Game516;

/// <summary>The things of the game that have a part in its answers.</summary>
/// <param name="waterStopperMask">Covers the leak once it is stopped.</param>
/// <param name="optionPoofAnimator">By option.</param>
public sealed record Game516ExtraNeed(
    SceneObject waterStopper,
    SceneObject waterStopperMask,
    SceneObject redcloth,
    Poof[] optionPoofAnimator
);

/// <summary>
/// A right answer grows, and goes in a poof. The leak and the torn cloth get the reward of their challenges themselves.
/// </summary>
public sealed class Game_516_ChallengeController : ChallengeTapController
{
    public const int LeakChallenge = 2;
    public const int ClothChallenge = 5;
    private const double QuickFade = 0.2;
    private const double PoofTime = 0.15;
    private const double HoldDelay = 0.1;

    public required Game516ExtraNeed extra;

    public override PlayRules PlayRules { get; } = PlayRules.Tapped with { SkipFadeTime = 0.5 };

    public void FadeInAllOption() => FadeOptions(_ => true, QuickFade, 1);

    public void StopLeak()
    {
        Fade(extra.waterStopper, 1, QuickFade);
        extra.waterStopperMask.Active = true;
    }

    public void WiggleLeftOption() => WiggleOption(OptionObject(0));

    public void WIggleRightOption() => WiggleOption(OptionObject(1));

    /// <summary>
    /// Undoes at once the growth that OnCorrect gave an option in the challenge before.
    /// </summary>
    protected override void OnChallengeStarting(int challenge) => ResizeOptions(1, seconds: 0);

    protected override void OnAnswer(Answer answer) => ResetAngleBeforeAnswerCheck();

    /// <summary>
    /// Left empty because the scene's mending steps bring their own sound.
    /// </summary>
    protected override void PlayCorrectSound(Answer answer) { }

    protected override void OnCorrect(Answer answer)
    {
        answer.Object.Scale = new Vector2(Grown);
        if (answer.Challenge == LeakChallenge)
            Fade(extra.waterStopper, 1, QuickFade);
        // In the leak and cloth challenges the eye should go to the mended thing, not to the
        // option.
        var rewarded = answer.Challenge switch
        {
            LeakChallenge => extra.waterStopper,
            ClothChallenge => extra.redcloth,
            _ => answer.Object,
        };
        PlayRewardAt(rewarded.Position);
    }

    protected override async Task PlayFeedback(Answer answer)
    {
        await base.PlayFeedback(answer);
        if (!answer.IsCorrect)
            return;
        // Only a right answer gets the longer hold, 0.1 seconds over the usual one.
        await HoldTimeline(HoldDelay + PlayRules.UsualHold);
    }

    protected override async Task WindDownChallenge()
    {
        await PoofAway(FadeSpeed);
        await WaitForSecondAsync(PlayRules.ChallengeEndDelay);
    }

    protected override void ClearOptions() => Run(() => PoofAway(SkipFadeTime));

    private void ResetAngleBeforeAnswerCheck() => Wiggles.StopAll();

    /// <summary>
    /// The poof starts 0.15 seconds before the fade, so its cloud covers the vanishing option. Zip
    /// pairs by option index, so wrong options are passed over without shifting the poofs.
    /// </summary>
    private async Task PoofAway(double fadeTime)
    {
        foreach (var (option, poof) in Options.Zip(extra.optionPoofAnimator).Where(pair => pair.First.IsCorrect))
        {
            poof.PlayAt(option.interactionObject.Position);
            await WaitForSecondAsync(PoofTime);
            FadeOutOptionSprites(option, fadeTime, 0);
        }
    }
}
