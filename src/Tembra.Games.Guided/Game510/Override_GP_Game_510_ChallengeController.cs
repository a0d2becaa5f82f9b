namespace Tembra.Games.Guided.Game510;

/// <summary>
/// A right answer brings its reward to the picture at the top. Spent options only dim, and every skip is passed.
/// </summary>
public sealed class Override_GP_Game_510_ChallengeController : GuidedController
{
    private const float Dimmed = 0.5f;
    private const double ImageFadeTime = 0.35;

    public required SceneObject topImage;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Demonstration = Demonstration.Jumps,
            DemoOption = 1,
            Cheer = Cheer.None,
            WrongWiggle = WiggleMoment.AfterScore,
            LeavesWrongAt = Dimmed,
            SkipFadeTime = 0.75,
        };

    public void FadeOptionImage() => FadeOptions(option => option.IsCorrect, ImageFadeTime, Dimmed);

    protected override void OnCorrect(Answer answer) => PlayRewardAt(topImage.Position);
}
