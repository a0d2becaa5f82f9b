namespace Tembra.Games.Guided.Game079;

/// <summary>Before each question the child counts the things by tapping them. The intro shows how, on ten.</summary>
public sealed class GPGame079_ChallengeController : ChallengeController
{
    public const int DemonstratedCount = 10;
    public const string PulseTrigger = "pulseCard";
    private const double FadeTime = 0.5;
    private const double PointingTime = 0.3;
    private const double NumberTime = 1.5;
    private const double ClosingDelay = 0.9;

    /// <summary>Seconds after which a child who has counted them all again is told what to do with the number.</summary>
    private const double RecountRest = 2;
    private const float CountedAlpha = 0.6f;
    private const float maxScaleOfReferenceObject = 1.02f;
    private const float HandOffsetX = -0.3f;
    private const int HostReplays = 2;

    /// <summary>In counting order, all under one parent.</summary>
    public required SceneObject[] referenceObjects;

    /// <summary>By challenge.</summary>
    public required int[] referenceObjectsCount;

    /// <summary>From "one" on.</summary>
    public required AudioClip[] numberClip;

    /// <summary>It is moved by its parent.</summary>
    public required SceneObject handPointer;
    public required AnimationSet tutShipFloatAnimator;
    public required AnimationSet cardPulseAnimator;
    public required double tutCountEndJumpTime;

    public bool areReferenceObjectsInteractable;

    private readonly Sprite[] numbers = Badges.UpTo(DemonstratedCount);

    /// <summary>What she has counted once more for the question, in her order.</summary>
    private readonly List<SceneObject> recounted = [];
    private bool isAsked;
    private bool hasJustRecounted;
    private int currentReferenceObjectIndex;
    private bool isReferencePrompt;
    private AnimationSet? cardAnimations;

    public override PlayRules PlayRules { get; } = PlayRules.Plain with { FeedbackDelay = 0.5 };

    /// <summary>She has counted them all again, so only the number is left to tap.</summary>
    public bool IsRecounted => recounted.Count == Count;

    protected override bool MistakesEndChallenge => false;
    private int Count => ChallengeId == 0 ? DemonstratedCount : referenceObjectsCount[ChallengeId - 1];
    private Animator Fleet => referenceObjects[0].Parent!.Require<Animator>();
    private Animator FirstCard => OptionObject(0).Parent!.Require<Animator>();

    public void TutorialReferenceObjectInteraction() =>
        Run(async () =>
        {
            PauseTimeline();
            foreach (var (index, thing) in referenceObjects[..DemonstratedCount].Index())
            {
                PointAt(thing, -1);
                await WaitForSecondAsync(PointingTime);
                Number(thing, index + 1);
                await WaitForSecondAsync(NumberTime);
                Fade(thing, CountedAlpha, FadeTime);
            }
            handPointer.Active = false;
            ReferenceObjectUpdation(FadeTime);
            JumpToSpecificTime(tutCountEndJumpTime);
        });

    public void AllowRefereceObjectsInteraction()
    {
        PauseTimeline();
        if (currentReferenceObjectIndex > 0 || isReferencePrompt)
            return;
        ShowFrontAvatar();
        OpenEarly();
        PointAt(
            referenceObjects[0],
            ChallengeId switch
            {
                1 => -1.5f,
                3 => 0.5f,
                _ => -0.3f,
            }
        );
    }

    /// <summary>She may begin to count while the host still speaks.</summary>
    public void OpenEarly()
    {
        if (areReferenceObjectsInteractable)
            return;
        StaticGameValues.StampTouch();
        areReferenceObjectsInteractable = true;
        OpenObjects(index => index < Count);
    }

    /// <summary>One step of the child's count, whichever thing it begins with.</summary>
    public void CountObject(SceneObject thing)
    {
        if (!areReferenceObjectsInteractable || currentReferenceObjectIndex >= Count)
            return;
        PauseTimeline();
        promptOnce = false;
        Number(thing, ++currentReferenceObjectIndex);
        Fade(thing, CountedAlpha, FadeTime);
        thing.Require<Collider>().Enabled = handPointer.Active = false;
        if (currentReferenceObjectIndex == Count)
            InteractedAllReferenceObjects();
    }

    public void InteractedAllReferenceObjects()
    {
        areReferenceObjectsInteractable = false;
        After(ClosingDelay, GoOnToQuestion);
    }

    public void ReferenceObjectUpdation(double fadeTime)
    {
        foreach (var thing in referenceObjects[..Count])
        {
            thing.ScaleTo(1, fadeTime);
            Fade(thing, 1, fadeTime);
            Fade(thing.Badge(), 0, fadeTime);
        }
    }

    public override void UpdateChallengeData()
    {
        if (ChallengeId == 1)
            Fleet.States = new AnimationSet();
        StaticGameValues.CanClickGameOptions = isAsked = false;
        base.UpdateChallengeData();
    }

    public override void QuestionFinished()
    {
        if (ChallengeId == 1 && cardAnimations is null)
        {
            (cardAnimations, FirstCard.States) = (FirstCard.States, cardPulseAnimator);
            FirstCard.SetTrigger(PulseTrigger);
        }
        base.QuestionFinished();
    }

    public override void PlayHostPrompt()
    {
        if (!areReferenceObjectsInteractable || !timeLineControllerInstance.isTimelinePaused)
            base.PlayHostPrompt();
        else if (++hostTouchCount <= HostReplays)
            PromptCounting();
    }

    protected override void OnStart()
    {
        Fleet.States = tutShipFloatAnimator;
        base.OnStart();
    }

    protected override void OnUpdate()
    {
        var idle = Clock.Time - StaticGameValues.LastTouchTime;
        if (!areReferenceObjectsInteractable)
        {
            if (isAsked && !challengeCompleted)
                CountAgain();
            base.OnUpdate();
        }
        else if (!promptOnce && idle > Rules.firstPromptDuration)
        {
            promptOnce = true;
            PromptCounting();
        }
        else if (promptOnce && idle > Rules.maxDurationForChallenge)
            GoOnToQuestion();
    }

    protected override void TimeOut()
    {
        StopCardPulse();
        ForgetRecount();
        base.TimeOut();
    }

    protected override Task PlayFeedback(Answer answer)
    {
        StopCardPulse();
        ForgetRecount();
        return base.PlayFeedback(answer);
    }

    /// <summary>Who counts once more, for the question or after a mistake, sees and hears the numbers again.</summary>
    private void CountAgain()
    {
        if (Pointer.WentDown)
        {
            hasJustRecounted = false;
            if (Pointer.Target is null && referenceObjects[..Count].FirstOrDefault(IsTouched) is { } thing)
            {
                if (!recounted.Contains(thing))
                    recounted.Add(thing);
                StaticGameValues.StampTouch();
                (promptOnce, hasJustRecounted) = (false, IsRecounted);
                // Nobody counts into the host's words.
                Number(thing, recounted.IndexOf(thing) + 1, isSaid: timeLineControllerInstance.isTimelinePaused);
            }
        }
        if (!hasJustRecounted || !StandsOpen || Clock.Time - StaticGameValues.LastTouchTime < RecountRest)
            return;
        PromptIdleChild();
        promptOnce = hasJustRecounted = false;
    }

    private static bool IsTouched(SceneObject thing) => thing.Picture().Bounds.Contains(Pointer.Position);

    private void ForgetRecount()
    {
        recounted.Clear();
        hasJustRecounted = false;
        ReferenceObjectUpdation(FadeTime);
    }

    private void PromptCounting()
    {
        StaticGameValues.StampTouch();
        isReferencePrompt = true;
        JumpToSpecificTime(Times.challangeAutoCompleteTime);
    }

    private void GoOnToQuestion()
    {
        StaticGameValues.StampTouch();
        currentReferenceObjectIndex = hostTouchCount = 0;
        areReferenceObjectsInteractable = isReferencePrompt = promptOnce = handPointer.Active = false;
        OpenObjects(_ => false);
        ForgetRecount();
        isAsked = true;
        JumpToSpecificTime(Times.challangeFailedPromptTime);
    }

    private void StopCardPulse()
    {
        if (cardAnimations is not null)
            (FirstCard.States, cardAnimations) = (cardAnimations, null);
    }

    /// <summary>It wears its number, so that a thing which has paled is seen to be counted and not gone.</summary>
    private void Number(SceneObject thing, int number, bool isSaid = true)
    {
        if (isSaid)
        {
            audioManagerInstance.characterAudioSource?.Stop();
            audioManagerInstance.PlayCharAudioSourceClip(numberClip[number - 1]);
        }
        thing.Badge().Sprite = numbers[number];
        Fade(thing.Badge(), 1, 0);
        thing.ScaleTo(maxScaleOfReferenceObject, FadeTime);
    }

    private void PointAt(SceneObject thing, float offsetY) =>
        (handPointer.Parent!.Position, handPointer.Active) = (thing.Position + new Vector2(HandOffsetX, offsetY), true);

    private void OpenObjects(Func<int, bool> isOpen)
    {
        foreach (var (index, thing) in referenceObjects.Index())
            thing.Require<Collider>().Enabled = isOpen(index);
    }
}
