namespace Tembra.Games.Challenge.Game567;

/// <summary>A right answer's feedback comes a little late, and a skip only fades the options.</summary>
public sealed class Game_567_ChallengeController : ChallengeTapController
{
    private const double FadeTime = 0.35;

    public override PlayRules PlayRules { get; } =
        PlayRules.RewardAndSound with
        {
            CelebrationTrigger = "Av_F_Celebration_3",
            ExtraCorrectDelay = 0.7,
        };

    public void WiggleObject(SceneObject Obj) => Wiggles.Shake(Obj);

    public override void WiggleOption(SceneObject objToWiggle) => WiggleObject(objToWiggle);

    /// <summary>Only the first of them.</summary>
    public new void FadeCorrectOptions()
    {
        if (Options.FirstOrDefault(option => option.IsCorrect) is { } first)
            FadeOutOptionSprites(first, FadeTime, 0);
    }
}
