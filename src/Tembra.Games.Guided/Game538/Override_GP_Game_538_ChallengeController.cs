using Tembra.Games.Guided.Framed;

namespace Tembra.Games.Guided.Game538;

/// <summary>The timeline reveals the options and chooses which one rocks. The avatar only turns to a right answer.</summary>
public sealed class Override_GP_Game_538_ChallengeController : QuietFrameController
{
    private const double ShrinkTime = 1;
    private const double WrongWiggleTime = 0.3;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<Sprite> frameSprites;
    public required Sprite greenFrameSprite;

    protected override Sprite RightFrame => greenFrameSprite;
    protected override double SwellTime => 0.15;
    public override PlayRules PlayRules { get; } =
        PlayRules.QuietFrame with
        {
            ThirdWrongAnswer = GiveUpRule.Passed with { TurnsAvatar = false },
            RefreshesOptionsAfterCorrect = false,
            SkipFadeTime = null,
            SkipDelay = 0.8,
        };

    public void FadeInOptions() => FadeEverySprite(Options, 1, FadeSpeed);

    public void WiggleOption(SceneObject option) => Wiggles.Shake(option);

    public void WiggleOptionInfinite(SceneObject option)
    {
        Wiggles.StopAll();
        Wiggles.Rock(option);
    }

    public override void Celebrate() => ShowFrontAvatar();

    protected override void RevealOptions()
    {
        SwitchFrames(frameSprites[ChallengeId - 1]);
        ReturnToSize(ShrinkTime);
    }

    protected override void WiggleWrongAnswer(Answer answer) => Wiggles.Shake(answer.Object, WrongWiggleTime);
}
