namespace Tembra.Games.Challenge.Shared;

/// <summary>The games in which the third wrong tap fades the options away and moves on without a word.</summary>
public abstract class QuietSkipController : ChallengeTapController
{
    protected const double QuickWiggle = 0.3;

    public override PlayRules PlayRules => PlayRules.QuietSkip;

    /// <summary>Seconds from the options' fading away until the next challenge.</summary>
    protected virtual double ClosingDelay => 0.75;

    /// <summary>Seconds in which the options of a new challenge appear.</summary>
    protected virtual double RevealTime => 0;

    public override void WiggleOption(SceneObject objToWiggle) => Wiggles.Shake(objToWiggle, QuickWiggle);

    protected override void OnChallengeStarting(int challenge) => ShowSpriteImmediately(RevealTime);

    protected override async Task GiveUp()
    {
        BringOptionsBack();
        if (GiveUpDelay > 0)
            await WaitForSecondAsync(GiveUpDelay);
        FadeAllOptions(FadeSpeed);
        await WaitForSecondAsync(ClosingDelay);
        EndChallenge(ThirdWrongAnswer);
    }
}
