namespace Tembra.Games.Challenge.Game567;

/// <summary>A right answer's feedback comes a little late, and a skip only fades the options.</summary>
public sealed class Game_567_ChallengeController : RewardTapController
{
    private const double FadeTime = 0.35;

    protected override string CelebrationTrigger => "Av_F_Celebration_3";
    protected override double ExtraCorrectDelay => 0.7;
    protected override bool PlaysSkipSection => false;

    public void WiggleObject(SceneObject Obj) => Wiggles.Shake(Obj);

    public override void WiggleOption(SceneObject objToWiggle) => WiggleObject(objToWiggle);

    /// <summary>Only the first of them.</summary>
    public new void FadeCorrectOptions()
    {
        if (Options.FirstOrDefault(option => option.IsCorrect) is { } first)
            FadeOutOptionSprites(first, FadeTime, 0);
    }
}
