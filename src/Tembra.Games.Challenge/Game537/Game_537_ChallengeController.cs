/*
 * Answers taps on photos and changes their pictures on request. OnCorrect enlarges the right photo
 * and dims the others, and OnChallengeEnding fades the options out. FadeInAllOptions brings them
 * back to full strength, and OnChallengeStarting resets their size.
 */
namespace Tembra.Games.Challenge.Game537;

/// <summary>
/// A right answer grows and dims the others. The third wrong one goes straight on to the next challenge.
/// </summary>
public sealed class Game_537_ChallengeController : ChallengeTapController
{
    private const float Dimmed = 0.5f;
    private const double DimmingTime = 0.3;
    private const double RevealTime = 0.2;

    /// <summary>By option.</summary>
    public required Sprite[] opp3Sprites;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            Cheer = Cheer.Sparkle | Cheer.Reward,
            WrongWiggle = WiggleMoment.Never,
            ThirdWrongAnswer = GiveUpRule.SkippedUnderChallenge,
        };

    public void FadeInAllOptions() => FadeOptions(_ => true, RevealTime, 1);

    public void ChangeOpp3Sprites()
    {
        // Zip pairs options and sprites by position and stops at the shorter list: with four
        // options and three sprites, the fourth would keep its old picture.
        foreach (var (option, picture) in Options.Zip(opp3Sprites))
            option.interactionObject.Picture().Sprite = picture;
    }

    /// <summary>
    /// Zero seconds makes the change at once, so that nobody sees the photo shrink.
    /// </summary>
    protected override void OnChallengeStarting(int challenge) => ResizeOptions(1, seconds: 0);

    protected override void OnCorrect(Answer answer)
    {
        answer.Object.Scale = new Vector2(Grown);
        FadeOptions(option => !option.IsCorrect, DimmingTime, Dimmed);
    }

    protected override void OnChallengeEnding(int challenge) => FadeAllOptions(FadeSpeed);
}
