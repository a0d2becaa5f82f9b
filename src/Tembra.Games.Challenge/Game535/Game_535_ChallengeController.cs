/*
 * Handles taps in a game without a time limit: OnCorrect rewards the right options and enlarges
 * the tapped one, and the next OnChallengeStarting brings the options back to scale 1.
 */
namespace Tembra.Games.Challenge.Game535;

/// <summary>A right answer grows, and every right option gets a reward. Nothing times out.</summary>
public sealed class Game_535_ChallengeController : ChallengeTapController
{
    private const double GrowTime = 0.2;
    private const double ShrinkTime = 0.1;

    public override PlayRules PlayRules { get; } = PlayRules.Tapped with { Cheer = Cheer.Sparkle, TimesOut = false };

    public void PlayRandomRewardAnimation()
    {
        foreach (var option in Options.Where(option => option.IsCorrect))
            PlayRewardAt(option.interactionObject.Position);
    }

    public override void WiggleOption(SceneObject objToWiggle)
    {
        // Wiggles still under way are stopped first, so that calls in quick succession do not pile
        // up; only the option named last keeps moving.
        Wiggles.StopAll();
        base.WiggleOption(objToWiggle);
    }

    protected override void OnChallengeStarting(int challenge) => ResizeOptions(1, ShrinkTime);

    protected override void OnCorrect(Answer answer)
    {
        PlayRandomRewardAnimation();
        Resize(answer.Object, Grown, GrowTime);
    }
}
