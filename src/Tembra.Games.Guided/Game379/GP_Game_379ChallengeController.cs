/*
 * Fades the options in step with their inner pictures, which the base class's option fades are not
 * relied on to reach. The inner pictures come in with challenge 1, dim together with the wrong
 * options after an answer, return to full when the options go, and leave only with the last
 * challenge. The number between the options is swapped at each start and faded out at each end.
 */
namespace Tembra.Games.Guided.Game379;

/// <summary>
/// A number stands between two options. Each option has inner pictures, which stay until the last challenge is over.
/// </summary>
public sealed class GP_Game_379ChallengeController : GuidedController
{
    /// <summary>
    /// The scene takes its round count from this too, so the two cannot drift apart.
    /// </summary>
    public const int LastChallenge = 3;
    private const double HintTime = 1.2;

    public required SpriteRenderer middleNumber;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<Sprite> middleNumberImages;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            StopsWiggles = StopsWiggles.All,
            Mouths = Mouths.FirstAtEnd | Mouths.GesturesAtEnd,
            WrongWiggle = WiggleMoment.AfterScore,
            FeedbackDelay = 0.02,
        };

    public override void FadeInAllOptions()
    {
        base.FadeInAllOptions();
        // Later challenges find the inner pictures still showing, as FadeCorrectOptions has
        // brought them back to 1.
        if (ChallengeId == 1)
            FadeInner(Options, 1, FadeSpeed);
    }

    public void SwitchFirstMouthResolver() => SwitchToFirstMouthResolver();

    public void SwitchSecondMouthResolver() => SwitchToSecondMouthResolver();

    /// <summary>A slow wiggle as a hint, which any answer stops.</summary>
    public void WiggleOption(int optionId) => Wiggles.Shake(WiggleTarget(optionId), HintTime);

    /// <summary>
    /// White also restores full opacity after the fade to 0 that ended the challenge before.
    /// </summary>
    protected override void OnChallengeStarting(int challenge) =>
        (middleNumber.Sprite, middleNumber.Color) = (middleNumberImages[challenge - 1], Color.White);

    /// <summary>
    /// The parent is the holder that carries an option with everything in it, so all of it moves
    /// together; without a target the result stays null.
    /// </summary>
    protected override SceneObject? WiggleTarget(int option) => base.WiggleTarget(option)?.Parent;

    protected override void FadeRemainingOptions(Answer answer)
    {
        FadeOptions(option => !option.IsCorrect, FadeSpeed, effectManagerInstance.fadeValue);
        FadeInner(Options.Where(option => !option.IsCorrect), effectManagerInstance.fadeValue, FadeSpeed);
    }

    protected override void FadeCorrectOptions()
    {
        FadeAllOptions(FadeSpeed);
        FadeInner(Options, ChallengeId == LastChallenge ? 0 : 1, FadeSpeed);
    }

    protected override void OnChallengeEnding(int challenge)
    {
        if (challenge == LastChallenge)
            FadeInner(Options, 0, SkipFadeTime);
        Fade(middleNumber, 0, SkipFadeTime);
    }

    /// <summary>
    /// Goes through the direct children of each option and fades the figure that each one carries.
    /// </summary>
    private void FadeInner(IEnumerable<OptionDataContainer> options, float alpha, double seconds)
    {
        foreach (var inner in options.SelectMany(option => option.interactionObject.Children))
            Fade(inner.Figure(), alpha, seconds);
    }
}
