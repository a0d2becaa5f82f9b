namespace Tembra.Games.Challenge.Game519;

/// <summary>
/// A challenge may open with things to drag or tap, which count towards its right answers. Its question then lies at
/// the failed prompt's time, and that question's prompt at the skip's. The game ends with a tap on a rat.
/// </summary>
public sealed class Game_519_ChallengeController : ChallengeTapController
{
    public const int AnswerCount = 2;
    public const int CuttingChallenge = 2;
    public const int BuryingChallenge = 3;
    public const int RootsChallenge = 4;
    public const int SparklingChallenge = 6;

    public const double CutTime = 1.2;
    public const double BuryTime = 0.6;
    public const double GrowthTime = 1.6;
    private const double GlideTime = 0.4;
    private const double SettleTime = 0.5;
    private const double FadeTime = 0.3;

    public required Game_519_ExtraNeed extra;

    /// <summary>The game stands still for the tap on the rat.</summary>
    public bool endGameStarted;

    public override PlayRules PlayRules { get; } =
        PlayRules.RewardHold with
        {
            CorrectHold = 0,
            SkipFadeTime = 0.4,
            ThirdWrongAnswer = GiveUpRule.SkippedUnderChallenge,
        };

    private OppIntroInteractionData[] Intro => extra.introInteractableObj[ChallengeId - 1].introInteractionData;
    private bool IsIntroDone => correctAnsGivenForCurrentChallenge >= extra.totalAns[ChallengeId - 1];

    protected override double PromptTime => IsIntroDone ? Times.challangeSkiptTime : Times.challangePromptTime;

    public override void PlayHostPrompt()
    {
        base.PlayHostPrompt();
        if (endGameStarted && ++hostTouchCount <= HostReplaysPerChallenge)
            RepeatEndPrompt();
    }

    public override void StartEndGameAnimation()
    {
        base.StartEndGameAnimation();
        SparkleAt(extra.rat);
        hostTouchCount = 0;
    }

    public void EndGamePrompt()
    {
        PauseTimeline();
        endGameStarted = true;
    }

    public void CheckAfterIntroInteractionForDragDrop(SceneObject optionObj, int optionObjId) =>
        Interact(
            optionObj,
            async () =>
            {
                Transporter(optionObj, PlaceOf(optionObjId));
                await WaitForSecondAsync(SettleTime);
                if (Intro[0].introObjAfterInteraction is not { } successor)
                    return;
                (optionObj.Active, successor.Active) = (false, true);
                uniChallengeViewInstance.MaintainVisibilityOfOptionsAfterAnswerCheck(
                    optionObjId,
                    shouldStayVisible: false
                );
            }
        );

    public void CheckAfterIntroInteractionForOptionSelction(SceneObject optionObj, int optionId) =>
        Interact(
            optionObj,
            () =>
            {
                double section = Options[optionId].interactionOptionData.interactionTimeOnTimeline;
                JumpToSpecificTime(section);
                return ChallengeId switch
                {
                    CuttingChallenge => Cut(optionObj),
                    BuryingChallenge => Bury(optionObj, PlaceOf(optionId)),
                    _ => Grow(section),
                };
            }
        );

    /// <summary>The dam holds the water back.</summary>
    public void SlowTheRiver() => CrossFade(extra.heavyWaterTorrent, extra.slowWaterTorrent);

    public void StickPileWiggle(bool status)
    {
        if (status)
            Wiggles.Shake(OptionObject(AnswerCount));
        else
            Wiggles.Stop(OptionObject(AnswerCount));
    }

    public void FadeInAndOutSquirrel(bool status) => FadeEach(extra.squirrelBody, status ? 1 : 0, FadeTime);

    public void FadeInOptionObj() =>
        FadeEach(Options.Take(AnswerCount).SelectMany(option => option.FadingSprites()), 1, FadeTime);

    public void FadeInAllOptions() => FadeOptions(_ => true, SkipFadeTime, 1);

    public void ActivateDeactivateCollider(bool enableCheck)
    {
        foreach (var answer in extra.optionObj)
            answer.Require<Collider>().Enabled = enableCheck;
    }

    protected override void OnChallengeStarting(int challenge)
    {
        switch (challenge)
        {
            case RootsChallenge:
                extra.rootSparkle.Play();
                CrossFade(Intro[0].introObjAfterInteraction, Intro[0].introInteractionObject);
                break;
            case SparklingChallenge:
                SparkleAt(OptionObject(0));
                break;
        }
    }

    protected override SceneObject? WiggleTarget(int option) => OptionObject(option).Parent;

    protected override async Task PlayFeedback(Answer answer)
    {
        await base.PlayFeedback(answer);
        if (correctAnsGivenForCurrentChallenge > Rules.totalCorrectOptionsInEachChallenge)
            await HoldTimeline(PlayRules.UsualHold);
    }

    /// <summary>What the child has worked on before the question stays as it is.</summary>
    protected override async Task ShowAnswer()
    {
        var answer = Options.Take(AnswerCount).First(option => option.IsCorrect);
        FadeInOptionSprites(answer);
        await answer.interactionObject.Play(Motions.Pulse);
    }

    protected override void OnChallengeEnding(int challenge) => FadeInAndOutSquirrel(false);

    private static void Transporter(SceneObject optToTransport, SceneObject targetObj) =>
        optToTransport.MoveTo(targetObj.Position, GlideTime).Ease(Ease.OutQuad);

    /// <summary>One interaction at a time: two that overlapped would each go on to the question.</summary>
    private void Interact(SceneObject thing, Func<Task> show) =>
        Run(async () =>
        {
            SetVariablesBeforeAnswerCheck();
            thing.Require<Collider>().Enabled = false;
            await show();
            correctAnsGivenForCurrentChallenge++;
            if (!IsIntroDone)
                return;
            hostTouchCount = 0;
            PlayFailedOptionPrompt();
        });

    private async Task Cut(SceneObject tree)
    {
        tree.Parent!.Require<Animator>().SetTrigger("Cut");
        await WaitForSecondAsync(CutTime);
        PutAway(tree);
    }

    /// <summary>It counts as a right option, and would come back where the answer is shown.</summary>
    private void PutAway(SceneObject done) => done.FadeTo(0, FadeTime).Then(() => done.Active = false);

    private Task Bury(SceneObject acorn, SceneObject mound)
    {
        acorn.Parent!.Require<Animator>().SetTrigger("Underground");
        mound.Require<Animator>().SetTrigger("FadeIn");
        return WaitForSecondAsync(BuryTime);
    }

    private async Task Grow(double section)
    {
        extra.rootSparkle.Stop();
        PutAway(Intro[0].introInteractionObject);
        Fade(Intro[1].introInteractionObject, 1, FadeTime);
        await WaitForSecondAsync(GrowthTime);
        JumpToSpecificTime(section);
        CrossFade(Intro[1].introInteractionObject, Intro[2].introInteractionObject);
        await WaitForSecondAsync(BuryTime);
    }

    private SceneObject PlaceOf(int option) => Options[option].targetObjData[0].targetObject!;

    private void CrossFade(SceneObject? going, SceneObject coming)
    {
        Fade(going, 0, FadeTime);
        Fade(coming, 1, FadeTime);
    }

    private void SparkleAt(SceneObject thing) => extra.rootSparkle.PlayAt(thing.Position);

    private void RepeatEndPrompt()
    {
        endGameStarted = false;
        JumpToSpecificTime(Rules.endGameStartTimeOnTimeline);
    }
}
