namespace Tembra.Games.Guided.Game353;

/// <summary>One stage of the intro: where it and its prompt start, and the pictures that are to be tapped.</summary>
public sealed record Intro(
    double introTime,
    double introPromptTime,
    IReadOnlyList<SpriteRenderer> introOptionSpriteRenderer
)
{
    /// <summary>The taps that are still needed.</summary>
    public int introSpriteCount = introOptionSpriteRenderer.Count;
}

/// <summary>Before the challenges the child taps pictures to hear them. A third mistake shows the right answer.</summary>
public sealed class GP_Game_353ChallengeController : GuidedController
{
    private const double ListeningTime = 1;
    private const double StageGap = 0.5;
    private const double EnlargedTime = 0.8;
    private const float Enlarged = 1.1f;

    public required IReadOnlyList<Intro> intros;
    public required double introFinishedTime;
    public bool isIntro = true;

    private int introIndex;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.BySignal,
            Cheer = Cheer.Reward | Cheer.Grow,
            WrongWiggle = WiggleMoment.AfterScore,
            RaisesMusicForDemonstration = false,
            RefreshesOptionsAfterCorrect = true,
            RefreshesOptionsAtEnd = true,
            SkipFadeTime = 0.75,
            SkipDelay = 0,
        };

    /// <summary>A stage of the intro waits for the child's taps.</summary>
    public void DemoIntroFinished()
    {
        WaitForAnswer();
        timeLineControllerInstance.Pause();
    }

    public void CorrectIntroAnswer() =>
        Run(async () =>
        {
            timeLineControllerInstance.Pause();
            WaitForAnswer();
            if (--intros[introIndex].introSpriteCount > 0)
                return;

            hostTouchCount = 0;
            SetVariablesBeforeAnswerCheck();
            if (introIndex == intros.Count - 1)
            {
                await WaitForSecondAsync(ListeningTime);
                JumpToSpecificTime(introFinishedTime);
                isIntro = false;
                return;
            }

            await WaitForSecondAsync(FadeSpeed + ListeningTime);
            await ClearStage();
            timeLineControllerInstance.JumpToSpecificTime(intros[++introIndex].introTime);
        });

    public override void IntroFinished() =>
        Run(async () =>
        {
            await ClearStage();
            base.IntroFinished();
        });

    public override void PlayMessagePrompt() =>
        JumpToSpecificTime(isIntro ? intros[introIndex].introPromptTime : Times.challangePromptTime);

    public override void PlayHostCharacterPrompt() => PlayMessagePrompt();

    public void PlayRandomCelebrationParticel(SceneObject option) => PlayRewardAt(option.Position);

    public void OptionEnlargeAndFade(SceneObject picture, double duration, float fadeValue) =>
        StartRoutine(async () =>
        {
            var size = picture.Scale;
            picture.Scale = size * Enlarged;
            await Delay(EnlargedTime);
            Fade(picture, fadeValue, duration);
            await picture.ScaleTo(size, duration);
        });

    protected override void OnUpdate()
    {
        if (!isIntro)
            base.OnUpdate();
        else if (canStartWaitForAnswer && Clock.Time - StaticGameValues.LastTouchTime > Rules.firstPromptDuration)
        {
            canStartWaitForAnswer = false;
            StaticGameValues.StampTouch();
            PlayMessagePrompt();
        }
    }

    protected override void OnGivingUp(int challenge)
    {
        foreach (var right in Options.Where(option => option.IsCorrect))
        {
            Grow(right.interactionObject);
            PlayRandomCelebrationParticel(right.interactionObject);
        }
    }

    private Task ClearStage()
    {
        FadeEach(intros[introIndex].introOptionSpriteRenderer, 0);
        return WaitForSecondAsync(FadeSpeed + StageGap);
    }
}
