namespace Tembra.Games.Guided.Game538;

/// <summary>The timeline reveals the options and chooses which one rocks. The avatar only turns to a right answer.</summary>
public sealed class Override_GP_Game_538_ChallengeController : GuidedController
{
    private const double ShrinkTime = 1;

    public required Sprite greenFrameSprite;
    public override PlayRules PlayRules { get; } =
        PlayRules.QuietFrame with
        {
            AvatarCheers = false,
            ThirdWrongAnswer = GiveUpRule.Passed with { TurnsAvatar = false },
            RefreshesOptionsAfterCorrect = false,
            SkipFadeTime = null,
            WiggleTime = 0.3,
        };

    protected override Sprite RightFrame => greenFrameSprite;

    public void FadeInOptions() => FadeEverySprite(Options, 1, FadeSpeed);

    public void WiggleOption(SceneObject option) => Wiggles.Shake(option);

    public override void WiggleOptionInfinite(SceneObject option)
    {
        Wiggles.StopAll();
        Wiggles.Rock(option);
    }

    protected override void RevealOptions()
    {
        SwitchFrames(frameSprites[ChallengeId - 1]);
        ResizeOptions(1, ShrinkTime);
    }

    protected override void OnCorrect(Answer answer) => Resize(answer.Object, 1.1f, seconds: 0.15);
}
