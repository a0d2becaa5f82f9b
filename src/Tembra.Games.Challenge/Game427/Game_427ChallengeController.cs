namespace Tembra.Games.Challenge.Game427;

/// <summary>
/// The child stacks bricks until they weigh as much as the possum. Time alone brings a nudge, then a hint that takes
/// the needless bricks away, and then the time-out.
/// </summary>
public sealed partial class Game_427ChallengeController : ChallengeController
{
    /// <summary>Where each rope ends while its platform is at rest, in the rope's own units.</summary>
    public static readonly Vector2[] RopeEnds = [new(-5.59f, 4.52f), new(-0.59f, -1.36f)];

    private const int LastChallenge = 5;
    private const float IntroTotalWeights = 10;
    private const double IntroFadeTime = 0.75;
    private const double HintClearTime = 0.8;

    /// <summary>The rope of the weight platform, and the possum's.</summary>
    public required IReadOnlyList<LineRenderer> lineRendererRef;

    /// <summary>By challenge, the reminder for a child who has had the hint.</summary>
    public required IReadOnlyList<double> AfterHintPromptTiming;

    // The bricks of the intro, and the marks on which they lie.
    public required IReadOnlyList<SceneObject> IntroOptions;
    public required IReadOnlyList<SceneObject> IntroOpPosReference;

    private readonly List<Vector2> IntroOpPos = [];

    /// <summary>How often the time has run out in this challenge.</summary>
    private int timesRunOut;

    /// <summary>When that time began to run. Touches do not change it.</summary>
    private double timeRunsSince;

    private bool awaitsQuestionEnd;

    private bool HasHadHint => hostTouchCount > 0;

    public void SaveIntroBricksPos() => IntroOpPos.AddRange(IntroOpPosReference.Select(mark => mark.Position));

    public void IntroFirst(SceneObject brick) => Demonstrate(OptionObjList3, brick);

    public void IntroSecond(SceneObject brick)
    {
        OptionObjList3.Add(IntroOptions[1]);
        Demonstrate(OptionObjList2, brick);
    }

    public void IntroThird(SceneObject brick) => IntroFirst(brick);

    public void IntroOptionsFadeout()
    {
        FadeEach(IntroOptions, 0);
        foreach (var (brick, home) in IntroOptions.Zip(IntroOpPos))
            brick.Require<TransformAnimation>().MoveTo(home, withScaling: false);
    }

    public override void IntroFinished() =>
        Run(async () =>
        {
            FadeEach(IntroOpPosReference.Concat(IntroOptions), 0);
            foreach (var brick in IntroOptions)
                brick.Require<Collider>().Enabled = false;
            timeLineControllerInstance.Pause();
            await WaitForSecondAsync(IntroFadeTime);
            base.IntroFinished();
        });

    protected override void OnChallengeStarting(int challenge)
    {
        (timesRunOut, awaitsQuestionEnd) = (0, true);
        ReadyBalance();
    }

    protected override void OnQuestionAsked(int challenge)
    {
        if (awaitsQuestionEnd)
            (awaitsQuestionEnd, timeRunsSince) = (false, Clock.Time);

        // An empty balance had no clearing move, and the child's first brick must not be taken for one.
        isClearingMove = false;
    }

    protected override void OnPromptFinished()
    {
        base.OnPromptFinished();
        timeRunsSince = Clock.Time;
    }

    public void HintPromptFinshed() => base.OnPromptFinished();

    protected override void OnMistakeExplained(int challenge) => timeRunsSince = Clock.Time;

    public override void PlayHostPrompt()
    {
        if (!timeLineControllerInstance.isTimelinePaused || !TakesHostTap || (timesRunOut > 0 && HasHadHint))
            return;
        if (timesRunOut > 0)
            Run(GiveHint);
        else if (CurrentWeightInPlatform == 0)
            PlayMessagePrompt();
        else if (CurrentWeightInPlatform < WantedWeight)
            JumpToSpecificTime(Times.challangeAutoCompleteTime);
        else
            JumpToSpecificTime(Challenge.guidedPracticeData.hostPromptTime);
    }

    protected override void OnUpdate()
    {
        if (IsWaiting && Clock.Time - timeRunsSince > Rules.maxDurationForChallenge)
            ClimbLadder();
        RemindIfIdle();
    }

    protected override void OnLateUpdate()
    {
        lineRendererRef[0].SetPoint(0, RopeEnds[0] + Vector2.UnitY * WeightPlatform.Parent!.Position.Y);
        lineRendererRef[1].SetPoint(0, RopeEnds[1] + Vector2.UnitY * PossumPlatform.Parent!.Position.Y);
    }

    protected override void PlayIdlePrompt()
    {
        if (HasHadHint)
            JumpToSpecificTime(AfterHintPromptTiming[ChallengeId - 1]);
        else
            PlayMessagePrompt();
    }

    protected override void ClearMistakes()
    {
        foreach (var option in Options.Where(option => !IsNeeded(option)))
        {
            option.interactionOptionData.isCorrect = false;
            ClearAway(option);
            RemoveFromListObj(option.interactionObject);
        }
    }

    /// <summary>The bricks that are missing fly onto the balance, until both sides are level.</summary>
    protected override async Task ShowAnswer()
    {
        foreach (var option in Options.Where(IsNeeded))
        {
            var brick = option.interactionObject;
            if (BrickOf(brick).InThePlatform)
                continue;
            PutOnPlatform(brick);
            TransformAnimation.Fly(
                brick,
                CollidingObjPos(brick),
                withScaling: false,
                _ =>
                {
                    Restack(brick);
                    StartingCoroutines();
                }
            );
            await WaitForSecondAsync(MoveTime);
        }
        await WaitForSecondAsync(MoveTime);
    }

    protected override void OnChallengeEnding(int challenge)
    {
        EmptyHands();
        foreach (var option in Options)
            ShowShadow(option.interactionObject, false);
    }

    protected override async Task WindDownChallenge()
    {
        if (ChallengeId == LastChallenge)
        {
            StartingCoroutinesForEnd();
            return;
        }
        foreach (var option in Options)
            ClearAway(option);
        await WaitForSecondAsync(PlayRules.ChallengeEndDelay);
    }

    private static bool IsNeeded(OptionDataContainer option) => option.interactionOptionData.shouldStayVisible;

    private void Demonstrate(List<SceneObject> stack, SceneObject brick)
    {
        stack.Add(brick);
        TotalWeights = IntroTotalWeights;
        StartingCoroutines();
    }

    /// <summary>A child who is at work is helped, but no round is taken from her.</summary>
    private void ClimbLadder()
    {
        if (timesRunOut == 2 && IdleTime < Rules.maxDurationForChallenge)
            return;
        timeRunsSince = Clock.Time;
        switch (++timesRunOut)
        {
            case 1:
                AcceptOptionInput();
                JumpToSpecificTime(Times.challengeSpecialAnimTime);
                break;
            case 2 when !HasHadHint:
                Run(GiveHint);
                break;
            case 3:
                SkipAfter3WrongAns();
                break;
        }
    }

    private async Task GiveHint()
    {
        hostTouchCount = 1;
        CloseOptions();
        EmptyHands();
        PlayFailedOptionPrompt();
        var needless = Options.Where(option => !IsNeeded(option)).ToList();
        foreach (var (option, home) in Options.Zip(RefTransforms))
        {
            var brick = option.interactionObject;
            if (needless.Contains(option))
            {
                brick.Require<Collider>().Enabled = false;
                ClearAway(option);
            }
            if (needless.Contains(option) || !BrickOf(brick).InThePlatform)
                brick.Require<TransformAnimation>().MoveTo(home, withScaling: false);
        }
        await WaitForSecondAsync(HintClearTime);
        needless.ForEach(option => RemoveFromListObj(option.interactionObject));
    }
}
