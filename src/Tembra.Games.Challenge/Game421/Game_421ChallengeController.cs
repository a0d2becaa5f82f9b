namespace Tembra.Games.Challenge.Game421;

/// <summary>
/// Five stages of designing a brush. From the third on, a skip goes through the answers that are left.
/// </summary>
public sealed class Game_421ChallengeController : ChallengeController
{
    // The stages, by their challenge.
    public const int Tool = 1;
    public const int Handle = 2;
    public const int Parts = 3;
    public const int Plans = 4;
    public const int Brushes = 5;

    public const string HandIn = "HandIn";
    public const string HandOut = "HandOut";

    private const double SparkleTime = 1;
    private const double HandFadeTime = 0.2;
    private const float Tilt = -20;

    public required SpriteResolver firstMoutResolver;
    public required SpriteResolver SecondMoutResolver;
    public required SceneObject HelpingHand;

    /// <summary>By the option of the plans.</summary>
    public required IReadOnlyList<SpriteRenderer> BurshDrawingRef;

    /// <summary>The reminders for the second plan, and for the first, when only that one is left.</summary>
    public required IReadOnlyList<double> Opp4PrompTime;

    /// <summary>For the first two challenges.</summary>
    public required IReadOnlyList<ParticleEmitter> Sparkle;

    /// <summary>The right options that have been neither answered nor shown.</summary>
    private List<int> CorrectOptionSeqIdContainer = [];

    /// <summary>The question has ended once, which starts the time limit and the wiggles.</summary>
    private bool hasAsked;
    private bool isSecondNext = true;
    private bool hasOfferedHand;
    private bool hasShownAll;

    private double limitBegan;

    public override PlayRules PlayRules { get; } = PlayRules.ThreeTries with { FeedbackDelay = 0.4 };

    public void MouthSpriteChange()
    {
        this.SpeakWith(isSecondNext ? SecondMoutResolver : firstMoutResolver, gestures: false);
        isSecondNext = !isSecondNext;
    }

    public void RotateObj(SceneObject thing) => thing.Rotation += Tilt;

    protected override void OnChallengeStarting(int challenge)
    {
        CorrectOptionSeqIdContainer =
        [
            .. Options.Where(option => option.IsCorrect).Select(option => option.interactionOptionData.optionId),
        ];
        hasAsked = false;
    }

    protected override double PromptTime =>
        ChallengeId == Plans && CorrectOptionSeqIdContainer is [var left]
            ? Opp4PrompTime[left == 0 ? 1 : 0]
            : base.PromptTime;

    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect) =>
        Run(async () =>
        {
            if (tempIsCorrect)
            {
                await RubOutWrongPlan();
                CorrectOptionSeqIdContainer.Remove(itemSeqId);
                if (ChallengeId >= Parts)
                    Retire(Options[itemSeqId]);
            }
            var answer = TapAnswer(itemSeqId, tempIsCorrect);
            if (HasAllCorrectAnswers)
                FadeRemainingOptions(answer);
            await FollowUp(answer);
        });

    public override void CorrectAnswerFinished()
    {
        if (IsLost)
        {
            PauseTimeline();
            CallOptionVisibilityDelegate();
            AutoCompleteAnimPlay();
            return;
        }
        base.CorrectAnswerFinished();
    }

    /// <summary>Whoever knows the next right option need not hear out what is told of this one.</summary>
    public void OpenForNext()
    {
        if (challengeCompleted)
            return;
        limitBegan = Clock.Time;
        AcceptOptionInput();
    }

    /// <summary>In the later stages the sections of the answers play in turn.</summary>
    protected override async Task ShowAnswer()
    {
        if (ChallengeId <= Handle)
        {
            await base.ShowAnswer();
            return;
        }
        hasShownAll = false;
        AutoCompleteAnimPlay();
        await Wait.Until(() => hasShownAll);
    }

    /// <summary>Plays the section of the next right option that is left, or says that all have been shown.</summary>
    public void AutoCompleteAnimPlay()
    {
        if (CorrectOptionSeqIdContainer is not [var next, ..])
        {
            hasShownAll = true;
            return;
        }
        Retire(Options[next]);
        JumpToSpecificTime(Options[next].interactionOptionData.interactionTimeOnTimeline);
        CorrectOptionSeqIdContainer.Remove(next);
    }

    protected override void OnUpdate()
    {
        RemindIfIdle();
        if (IsTimeUp(limitBegan))
            TimeOut();
    }

    protected override void OpenChallenge(int challenge)
    {
        base.OpenChallenge(challenge);
        if (hasAsked)
            return;
        (hasAsked, limitBegan) = (true, Clock.Time);
        if (challenge is not (Parts or Plans))
            return;
        foreach (var thing in CorrectOptionSeqIdContainer.Select(OptionObject))
        {
            var input = thing.Require<Game_421InteractionManager>();
            input.Wiggling = StartRoutine(() => input.WiggleOptionCall(thing, Wiggler.ShakeTime));
        }
    }

    protected override void PlayIdlePrompt()
    {
        OfferHand();
        base.PlayIdlePrompt();
    }

    protected override Task? ShowFirst(Answer answer) => answer.Challenge <= Handle ? Praise() : null;

    /// <summary>A reminder that ended during one of the waits would let in a second answer.</summary>
    protected override void OnAnswer(Answer answer) => timeLineControllerInstance.Pause();

    protected override void OnWrong(Answer answer) => OfferHand();

    protected override void OnLost(int challenge)
    {
        DismissHand();
        foreach (var option in Options)
            StopWiggling(option);
    }

    /// <summary>A plan goes with the thing that it shows.</summary>
    protected override void ClearMistakes()
    {
        FadeOptions(option => !option.IsCorrect, SkipFadeTime, 0);
        if (ChallengeId == Plans)
            FadeWrongPlan();
    }

    /// <summary>The first two stages have sounded already, and the later ones are silent.</summary>
    protected override void PlayCorrectSound(Answer answer) { }

    protected override Task PlayFeedback(Answer answer)
    {
        if (answer.IsCorrect)
            StopWiggling(answer.Option);
        return base.PlayFeedback(answer);
    }

    private async Task Praise()
    {
        MoveHand(HandOut);
        audioManagerInstance.PlaySfxAudios(true);
        Sparkle[ChallengeId - 1].Play();
        await WaitForSecondAsync(SparkleTime);
    }

    private static void StopWiggling(OptionDataContainer option) =>
        option.interactionObject.Require<Game_421InteractionManager>().Wiggling?.Stop();

    private static void Retire(OptionDataContainer option)
    {
        option.tappedOnce = true;
        ShowMark(option);
    }

    /// <summary>When the child finds the last plan, the drawing of what is not soft is rubbed out.</summary>
    private async Task RubOutWrongPlan()
    {
        if (ChallengeId != Plans || CorrectOptionSeqIdContainer.Count != 1)
            return;
        FadeWrongPlan();
        await WaitForSecondAsync(FadeSpeed);
    }

    private void FadeWrongPlan() => FadeEach(BurshDrawingRef.Where((_, option) => !Options[option].IsCorrect), 0);

    private void OfferHand()
    {
        if (ChallengeId != Tool || wrongSelectedOnce || hasOfferedHand)
            return;
        hasOfferedHand = true;
        MoveHand(HandIn);
        HelpingHand.Picture().Alpha = 1;
    }

    private void DismissHand()
    {
        MoveHand(HandOut);
        Fade(HelpingHand, 0, HandFadeTime);
    }

    private void MoveHand(string trigger)
    {
        if (ChallengeId == Tool)
            HelpingHand.GetInParent<Animator>()?.SetTrigger(trigger);
    }
}
