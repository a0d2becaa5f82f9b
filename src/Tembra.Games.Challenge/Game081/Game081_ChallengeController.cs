namespace Tembra.Games.Challenge.Game081;

/// <summary>
/// Options snap onto any target, from which another goes home, and the blue button checks them all at once. A challenge
/// has a time limit, but not for a child who is at work.
/// </summary>
public sealed class Game081_ChallengeController : ChallengeController
{
    private const int Free = -1;
    private const double HangingTime = 0.7;

    public required SceneObject blueBtnObj;

    // By challenge.
    public required IReadOnlyList<TargetList> oppWiseTargetObj;
    public required double[] blueButtonPressTime;
    public required double[] wrongAnsSubmittedTime;
    public required double[] correctAnsSubmittedTime;

    public required AudioClip objSocketClip;
    public required AudioClip ansSumbmitClip;

    /// <summary>Seconds from the first end of the question.</summary>
    public int blueButtonMaxTime = 60;

    private int[] targetOccupiedByOptionID = [];
    private int? PromptFinishedTime;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    public bool IsFree(int target) => targetOccupiedByOptionID[target] == Free;

    /// <summary>A flag hangs there that has been found right, and can no longer be moved.</summary>
    private bool IsSettled(int target) => !IsFree(target) && Options[targetOccupiedByOptionID[target]].tappedOnce;

    public bool Holds(int target, int optionID) => targetOccupiedByOptionID[target] == optionID;

    protected override void OnChallengeStarting(int challenge)
    {
        ResetVariableOnChallengeStart();
        PromptFinishedTime = null;
    }

    protected override double PromptTime =>
        blueBtnObj.Active ? blueButtonPressTime[ChallengeId - 1] : Times.challangePromptTime;

    /// <summary>Frees the target that the option lies on, and returns it.</summary>
    public int? ResetOccupiedTarget(int optionID)
    {
        if (Array.IndexOf(targetOccupiedByOptionID, optionID) is not (>= 0 and var target))
            return null;
        blueBtnObj.Active = false;
        Occupy(target, Free);
        return target;
    }

    public void ResetVariablesAfterDragDrop()
    {
        AcceptOptionInput();
    }

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        var target = Options[sequenceId].IndexOfTarget(collidingObj);
        if (target < 0 || IsSettled(target))
            SendHome(optionObj, reopenInput: true);
        else
        {
            if (!IsFree(target))
                OptionObject(targetOccupiedByOptionID[target]).MoveLocalTo(Vector2.Zero, HangingTime);
            Place(optionObj, sequenceId, target);
        }
        ResetVariablesAfterDragDrop();
    }

    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        blueBtnObj.Active = false;
        audioManagerInstance.PlayAudioClip(ansSumbmitClip);
        for (var target = 0; target < targetOccupiedByOptionID.Length; target++)
            KeepOrSendBack(target);

        var answer = TapAnswer(itemSeqId, isCorrect: !targetOccupiedByOptionID.Contains(Free));
        SetVariablesBeforeAnswerCheck();
        audioManagerInstance.PlaySfxAudios(answer.IsCorrect);
        if (answer.IsCorrect)
        {
            Celebrate();
            challengeCompleted = true;
            CountSuccess();
        }
        else
        {
            CountWrongAnswer();
            ShowSideAvatar();
        }
        RecordAnswer(answer);
        uniChallengeViewInstance.MaintainVisibilityOfOptionsAfterAnswerCheck(itemSeqId, answer.Data.shouldStayVisible);
        correctAnsGivenForCurrentChallenge = Rules.totalCorrectOptionsInEachChallenge;
        JumpToSpecificTime((answer.IsCorrect ? correctAnsSubmittedTime : wrongAnsSubmittedTime)[ChallengeId - 1]);
    }

    protected override void OnQuestionAsked(int challenge) => PromptFinishedTime ??= (int)Clock.Time;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (IsWaiting && Clock.Time - PromptFinishedTime >= blueButtonMaxTime && IdleTime > PromptDelay)
            TimeOut();
    }

    /// <summary>Flags in a wrong place go back, so that the right ones can hang there.</summary>
    protected override void OnLost(int challenge)
    {
        blueBtnObj.Active = false;
        for (var target = 0; target < targetOccupiedByOptionID.Length; target++)
            if (!IsFree(target))
                KeepOrSendBack(target);
    }

    protected override async Task ShowAnswer()
    {
        for (var target = 0; target < targetOccupiedByOptionID.Length; target++)
        {
            if (!IsFree(target))
                continue;
            var flag = Enumerable
                .Range(0, Options.Count)
                .First(id =>
                    Options[id].targetObjData[target].isCorrectTarget && !targetOccupiedByOptionID.Contains(id)
                );
            Occupy(target, flag);
            await OptionObject(flag)
                .MoveTo(oppWiseTargetObj[ChallengeId - 1].targetObjectList[target].Position, HangingTime);
            audioManagerInstance.PlayAudioClip(objSocketClip);
        }
    }

    private void ResetVariableOnChallengeStart() => targetOccupiedByOptionID = [.. Options.Select(_ => Free)];

    private void Place(SceneObject option, int optionID, int target)
    {
        audioManagerInstance.PlayAudioClip(objSocketClip);
        effectManagerInstance.PutDown(option);
        option.Position = oppWiseTargetObj[ChallengeId - 1].targetObjectList[target].Position;
        Occupy(target, optionID);
        if (targetOccupiedByOptionID.Contains(Free))
            return;
        blueBtnObj.Active = true;
        PlayMessagePrompt();
    }

    private void KeepOrSendBack(int target)
    {
        var option = Options[targetOccupiedByOptionID[target]];
        option.tappedOnce = option.targetObjData[target].isCorrectTarget;
        option.interactionObject.Require<Collider>().Enabled = !option.tappedOnce;
        if (option.tappedOnce)
            return;
        option.interactionObject.LocalPosition = Vector2.Zero;
        Occupy(target, Free);
    }

    /// <summary>The outline of a place shows only while no flag hangs there.</summary>
    public void Occupy(int target, int optionID)
    {
        targetOccupiedByOptionID[target] = optionID;
        oppWiseTargetObj[ChallengeId - 1].targetObjectList[target].Picture().Enabled = optionID == Free;
    }

    /// <summary>A challenge's targets, in the order in which each option lists them.</summary>
    public sealed record TargetList(IReadOnlyList<SceneObject> targetObjectList);
}
