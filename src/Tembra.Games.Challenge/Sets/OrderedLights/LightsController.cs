namespace Tembra.Games.Challenge.Sets.OrderedLights;

/// <summary>
/// Options light up as they are tapped in order, and a tap out of order puts all lights out. The ending waits for a
/// tap on a star.
/// </summary>
public abstract class LightsController : ChallengeController
{
    /// <summary>How much a light grows as it comes on.</summary>
    public const float Lit = 1.2f;

    private const double QuickScale = 0.5;
    private const double SlowScale = 1;

    /// <summary>Comes out once the ending goes on.</summary>
    public required SceneObject hostHelper;
    public required SceneObject avatar;
    public required SceneObject poof;
    public required SceneObject host;
    public required SceneObject demo;

    /// <summary>Idle seconds after which the ending goes on without a tap.</summary>
    public required float endGameWaitTime;

    /// <summary>Where the ending goes on.</summary>
    public required double jumpToTime;
    public required SceneObject[] stars;
    public required AudioClip endGameAudioToPlay;

    /// <summary>By challenge.</summary>
    public required optionIdOfOptions[] SequenceIdOfOptions;

    public bool hasEndGameStarted;

    /// <summary>The ending waits for a tap on a star.</summary>
    public bool waitfortouch;

    /// <summary>The taps in order so far.</summary>
    public int count => correctAnsGivenForCurrentChallenge;

    protected static readonly PlayRules LightsRules = PlayRules.ThreeTries with { TimesOut = false };

    public override PlayRules PlayRules => LightsRules;

    /// <summary>Whether an option takes no more taps once it is lit.</summary>
    protected virtual bool LocksLitOption => true;

    /// <summary>The current challenge's options by index, as they are to be tapped.</summary>
    protected int[] Order => SequenceIdOfOptions[ChallengeId - 1].Id;

    public void EndGameFunction()
    {
        waitfortouch = true;
        timeLineControllerInstance.Pause();
        AcceptOptionInput();
        Array.ForEach(stars, star => star.Require<Collider>().Enabled = true);
    }

    public void UpdateAfterEndGameInput()
    {
        audioManagerInstance.PlayAudioClip(endGameAudioToPlay);
        GoOnWithEnding();
    }

    public override void IntroFinished()
    {
        poof.Active = demo.Active = false;
        base.IntroFinished();
    }

    protected override void OnMistakeExplained(int challenge) => ResetInteractionOptionTapValue();

    public override void SkipAnimFinished()
    {
        FadeInAllOptionSprites();
        base.SkipAnimFinished();
    }

    public override void StartEndGameAnimation()
    {
        hasEndGameStarted = true;
        base.StartEndGameAnimation();
    }

    protected override void OnUpdate()
    {
        if (!hasEndGameStarted)
            base.OnUpdate();
        else if (waitfortouch && IdleTime > endGameWaitTime)
            GoOnWithEnding();
    }

    /// <summary>The last challenge's prompt would end in a wait that nothing ends.</summary>
    protected override bool TakesHostTap => !hasEndGameStarted && base.TakesHostTap;

    protected override void SetUpOption(OptionDataContainer option, int index)
    {
        PutOut(option, SlowScale);
        base.SetUpOption(option, index);
    }

    protected override bool IsCorrectTap(int index) => Order[count] == index;

    protected override void OnCorrect(Answer answer)
    {
        LightUp(answer.Option);
        answer.Object.Require<Collider>().Enabled = !LocksLitOption;
    }

    protected override void CountCorrectAnswer(Answer answer)
    {
        base.CountCorrectAnswer(answer);
        if (!challengeCompleted)
            return;

        ClapAtTable();
        host.Get<HostController>()?.PlayAnimation("ZU_Celebration_1");
    }

    protected override void OnWrong(Answer answer)
    {
        correctAnsGivenForCurrentChallenge = 0;
        foreach (var option in Options.Where(option => option.IsCorrect))
        {
            PutOut(option, SlowScale);
            option.interactionObject.Require<Collider>().Enabled = true;
        }
    }

    protected override async Task FollowUp(Answer answer)
    {
        timeLineControllerInstance.Pause();
        if (GivesUp)
            await OnThirdMistake();
        else if (HasAllCorrectAnswers || !answer.IsCorrect)
            await PlayFeedback(answer);
        else
            AcceptOptionInput();
    }

    protected override double FeedbackTime(Answer answer) =>
        answer.IsCorrect ? base.FeedbackTime(answer) : answer.Data.overrideQuestionTimeOnTimeline;

    protected override void PromptAfterWrongAnswer()
    {
        CloseOptions();
        base.PromptAfterWrongAnswer();
    }

    /// <summary>The lights go on in the order in which they were to be tapped.</summary>
    protected override async Task ShowAnswer()
    {
        ShowRightOptions();
        foreach (var index in Order)
        {
            LightUp(Options[index]);
            OnLightShown(index);
            await WaitForSecondAsync(SlowScale);
        }
    }

    /// <summary>A light has gone on while the answer is shown.</summary>
    protected virtual void OnLightShown(int option) { }

    protected override void OnQuestionClearing(int challenge)
    {
        foreach (var option in Options)
            PutOut(option, QuickScale);
    }

    protected override void FadeCorrectOptions() { }

    private void ScaleObject(SceneObject item, double duration, float scaleUpValue) =>
        StartRoutine(() => Growth.ScaleObject(item, duration, scaleUpValue));

    private void LightUp(OptionDataContainer option)
    {
        var light = MarkOf(option)!;
        light.Active = true;
        ScaleObject(light, QuickScale, Lit);
    }

    private void PutOut(OptionDataContainer option, double duration)
    {
        var light = MarkOf(option)!;
        light.Active = false;
        ScaleObject(light, duration, 1);
    }

    private void ClapAtTable() => avatar.Require<Animator>().SetTrigger("Table_Correct");

    private void GoOnWithEnding()
    {
        (hostHelper.Active, waitfortouch) = (true, false);
        CloseOptions();
        ClapAtTable();
        timeLineControllerInstance.PauseAndJumpToTime(jumpToTime);
    }

    /// <summary>The order of one challenge, as indexes of its options.</summary>
    public sealed record optionIdOfOptions(int[] Id);
}
