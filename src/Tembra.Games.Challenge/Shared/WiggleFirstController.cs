/*
 * A wrong tap wiggles its option and waits wiggleDuration seconds before the base feedback runs,
 * while a right tap goes straight to the base.
 */
namespace Tembra.Games.Challenge.Shared;

/// <summary>The tap games in which a wrong option has its wiggle before its feedback starts.</summary>
public abstract class WiggleFirstController(double wiggleSeconds) : ChallengeTapController
{
    public double wiggleDuration = wiggleSeconds;

    /// <summary>
    /// The rules' own wiggle is off, so that it does not repeat the one PlayFeedback starts.
    /// </summary>
    protected static readonly PlayRules WiggleFirstRules = PlayRules.Tapped with { WrongWiggle = WiggleMoment.Never };

    public override PlayRules PlayRules => WiggleFirstRules;

    public override void WiggleOption(SceneObject objToWiggle) => Wiggles.Shake(objToWiggle, wiggleDuration);

    protected override async Task PlayFeedback(Answer answer)
    {
        if (!answer.IsCorrect)
        {
            WiggleOption(answer.Object);
            await WaitForSecondAsync(wiggleDuration);
        }
        await base.PlayFeedback(answer);
    }
}
