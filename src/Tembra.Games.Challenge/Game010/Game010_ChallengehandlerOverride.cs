namespace Tembra.Games.Challenge.Game010;

/// <summary>
/// After each challenge the next picture grows over the last. Every option has a companion that fades with it.
/// </summary>
public sealed class Game010_ChallengehandlerOverride : ChallengeController
{
    public const float FullSize = 0.83f;
    public const float StartingSize = 0.5f;
    public const double TransitionTime = 1.1;

    /// <summary>What stands beside an option, and fades with it.</summary>
    public const string Companion = "Companion";

    private const double GrowTime = 1;
    private const double SkipEndDelay = 0.51;

    /// <summary>Entry n follows challenge n, and the one after the last closes the game.</summary>
    public required Sprite[] BGSprites;
    public required SceneObject BGObject;
    public required SceneObject BGObjectNext;

    /// <summary>By challenge: where it starts when the one before it was skipped.</summary>
    public required double[] timelineJumpTimeOnSkip;

    private bool skipAnimTrigger;

    public override PlayRules PlayRules => PlayRules.ThreeTries;

    private SpriteRenderer firstSprite => BGObject.Picture();
    private SpriteRenderer nextSprite => BGObjectNext.Picture();

    protected override double OpeningTime =>
        skipAnimTrigger ? timelineJumpTimeOnSkip[ChallengeId - 1] : base.OpeningTime;

    public void FadeOutCorrectOptionImage() => Run(() => ChangePicture(ChallengeId));

    public override void SkipAnimFinished() =>
        Run(async () =>
        {
            await WaitForSecondAsync(SkipEndDelay);
            skipAnimTrigger = true;
            base.SkipAnimFinished();
        });

    public override void StartEndGameAnimation() =>
        Run(async () =>
        {
            await ChangePicture(ChallengeId + 1);
            base.StartEndGameAnimation();
        });

    protected override void OnChallengeStarting(int challenge) => skipAnimTrigger = false;

    protected override void OnOptionsShown(int challenge)
    {
        if (effectManagerInstance.shouldOptionsFadeInOnStart)
            FadeCompanions(Options, 1);
    }

    protected override void OnCorrect(Answer answer) => FadeCompanions([answer.Option], 0);

    protected override void FadeWrongAnswer(Answer answer)
    {
        base.FadeWrongAnswer(answer);
        if (StaticGameValues.ShouldWrongAnswerFade)
            FadeCompanions([answer.Option], effectManagerInstance.fadeValue);
    }

    protected override void FadeRemainingOptions(Answer answer)
    {
        base.FadeRemainingOptions(answer);
        if (effectManagerInstance.shouldWrongOptionsFadesAfterCorrectAnswer)
            FadeCompanions(Options.Where(option => !option.IsCorrect), 0);
    }

    private void FadeCompanions(IEnumerable<OptionDataContainer> options, float alpha) =>
        FadeEach(options.Select(option => option.interactionObject.Parent!.Part(Companion)), alpha);

    private async Task ChangePicture(int index)
    {
        var picture = BGSprites.ElementAtOrDefault(index);
        nextSprite.Sprite = picture ?? nextSprite.Sprite;
        BGObjectNext.Active = true;
        Fade(nextSprite, 1, GrowTime);
        _ = StartRoutine(() => VisualEffetManager.ScaleObject(BGObjectNext, GrowTime, FullSize, FullSize));
        await WaitForSecondAsync(TransitionTime);
        firstSprite.Sprite = picture ?? firstSprite.Sprite;
        (BGObjectNext.Active, nextSprite.Alpha, BGObjectNext.Scale) = (false, 0, new Vector2(StartingSize));
    }
}
