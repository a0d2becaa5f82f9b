namespace Tembra.Games.Guided.Game495;

/// <summary>Each challenge is about one shape, which fades when it is skipped. Signals rock, shake and fade things.</summary>
public sealed class GP_Game_495_Challenge_Controller : GuidedController
{
    private const int ChallengeWithoutWiggle = 3;
    private const double ShapeFadeTime = 0.4;
    private const double HintEvery = 1;
    private const float Grown = 1.1f;

    public required SceneObject wiggleobj;

    /// <summary>By challenge.</summary>
    public required SceneObject[] fadeObjshapes;

    private Routine? wiggleLoop;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Demonstration = Demonstration.Jumps,
            DemoOption = 1,
            WrongAnswers = WrongAnswerRule.CountedWithPenalty,
            RefreshesOptionsAfterCorrect = true,
            RefreshesOptionsAtEnd = true,
            SkipFadeTime = 0.5,
        };
    protected override Cheer Cheer => IsDemonstrating ? Cheer.Sound : Cheer.Sound | Cheer.Reward | Cheer.Grow;
    protected override WiggleMoment WrongWiggle =>
        ChallengeId == ChallengeWithoutWiggle ? WiggleMoment.Never : WiggleMoment.AfterJump;

    public void FadeSprite(SceneObject shape) => Fade(shape, 0, ShapeFadeTime);

    public void WiggleShape(SceneObject shape) => Wiggles.Shake(shape);

    public void MoveObjectBackForth(SceneObject thing) => thing.Play(Motions.SideToSide);

    public void FadespriteIncorrect() => FadeWrongOptions(wasCorrect: true);

    /// <summary>The reward of the demonstration.</summary>
    public void ForFirstOPrewardani(SceneObject option)
    {
        PlayRewardAt(option.Position);
        option.Scale = new Vector2(Grown);
    }

    /// <summary>Rocks <see cref="wiggleobj"/> once a second until <see cref="StopLop"/>.</summary>
    public void WiggleObjectwithtime() => wiggleLoop ??= StartRoutine(wiggleObjContinous);

    public void StopLop()
    {
        wiggleLoop?.Stop();
        wiggleLoop = null;
    }

    protected override void OnAnswer(Answer answer)
    {
        if (ChallengeId == HintedChallenge)
            StopLop();
    }

    protected override void FadeRemainingOptions(Answer answer)
    {
        if (!IsDemonstrating)
            base.FadeRemainingOptions(answer);
    }

    protected override void OnLost(int challenge) => StopLop();

    protected override void OnAnswerSeen(int challenge) => FadeSprite(fadeObjshapes[challenge - 1]);

    private async Task wiggleObjContinous()
    {
        while (true)
        {
            WiggleShape(wiggleobj);
            await Delay(HintEvery);
        }
    }
}
