namespace Tembra.Games.Guided.Game484;

/// <summary>
/// The child taps one of two cards, and from challenge 2 on then drags the numbers of a bar into an equation. Three
/// wrong drops fill one slot, and a challenge is a success however it went.
/// </summary>
public sealed partial class ChallengeController_GP_Game_484 : ChallengeController
{
    // Where the timeline goes on from a full equation, by who filled its last slot.
    public const double SteppedByChildTime = 190;
    public const double SteppedByGameTime = 191.02;
    public const double FreeByGameTime = 230.98;

    /// <summary>The options before this one are the cards.</summary>
    private const int FirstBarNumber = 2;
    private const double SnapTime = 0.25;

    /// <summary>Stands in the first box while the question is open.</summary>
    public required SceneObject poogGameObj;

    public required AudioClip optionClickAudio;
    public required AudioClip answerSnapAudio;

    private readonly Poof poof = new();

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.Counted,
            ThirdWrongAnswer = GiveUpRule.TimedOut with { MarksTimeOut = false },
        };

    /// <summary>In the equation they fill only one slot.</summary>
    protected override bool MistakesEndChallenge => !IsInEquation && base.MistakesEndChallenge;

    private bool IsStepped => ChallengeId == SteppedChallenge;
    private TargetObjData[] Slots => Options[FirstBarNumber].targetObjData;
    private int equationElementCount => Slots.Count(slot => slot.isOccupied);

    /// <summary>The first slot that is still empty.</summary>
    private int updateAnsIndx => Array.FindIndex(Slots, slot => !slot.isOccupied);

    public override void CorrectAnswerFinished()
    {
        if (Rules.isFirstOppTutorial && ChallengeId == 1)
            correctAnsGivenForCurrentChallenge = Rules.totalCorrectOptionsInEachChallenge;
        challengeCompleted = HasAllCorrectAnswers;
        base.CountSuccess();
        base.CorrectAnswerFinished();
    }

    /// <summary>The next slot is filled for a child who still hesitates after its reminder.</summary>
    protected override void TimeOut()
    {
        if (!IsInEquation)
        {
            base.TimeOut();
            return;
        }
        SetVariablesBeforeAnswerCheck();
        FillSlot(updateAnsIndx, isTruCall: false);
    }

    public void SetEquationBeforeAnswerCheck(SceneObject optionObj, SceneObject? collidingObj, int sequenceId) =>
        Run(async () =>
        {
            promptOnce = false;
            var answer = DropAnswer(sequenceId, collidingObj);
            var slot = answer.Option.IndexOfTarget(collidingObj);
            if (answer is { IsCorrect: true, Target.isOccupied: false })
            {
                RecordAnswer(answer);
                ResetDragObject(optionObj);
                // Where two boxes take the same number, it goes into the one that was asked for.
                FillSlot(IsStepped ? updateAnsIndx : slot, isTruCall: true);
                return;
            }
            // The box holds that number already, so nothing wrong has been put there.
            if (answer.IsCorrect)
            {
                ResetDragObject(optionObj);
                AcceptOptionInput();
                return;
            }
            await HandleWrongOption(answer);
            if (answer.Target is null)
                AcceptOptionInput();
            else
                CountWrongDrop(answer);
        });

    public bool CanTakeOut(SpriteRenderer box) =>
        ChallengeId == FreeChallenge
        && IsInEquation
        && StaticGameValues.CanClickGameOptions
        && Slots[Array.IndexOf(answerBox, box)].isOccupied;

    /// <summary>Empties a slot, which can then be filled again.</summary>
    public void TakeOut(SpriteRenderer box)
    {
        poof.PlayAt(box.Owner.Position);
        audioManagerInstance.PlayAudioClip(Sounds.Poof);
        Fade(box, 0, SnapTime);
        SetTargetOccupied(Array.IndexOf(answerBox, box), false);
    }

    protected override SpriteRenderer? PictureOf(OptionDataContainer option) =>
        option.interactionObject.Part(OptionPart.Picture).Picture();

    protected override void OpenChallenge(int challenge)
    {
        base.OpenChallenge(challenge);
        if (challenge == FreeChallenge)
            ManageOptionColliderActivation(true);
    }

    protected override void OnAnswer(Answer answer) => ChallengeScheduleMethod(Cue.StopWiggle);

    protected override void ScoreCorrectTap(Answer answer)
    {
        PlayCorrectSound(answer);
        CelebrateCorrectAnswer(answer.Object);
        Enlarge(answer.Object);
        RecordAnswer(answer);
        CountCorrectAnswer(answer);
    }

    protected override void OnWrong(Answer answer) => Wiggles.Shake(answer.Object, FadeTime, cycles: 1);

    protected override Task PlayFeedback(Answer answer)
    {
        if (answer.IsCorrect)
            CorrectAnswerFadeOut();
        return base.PlayFeedback(answer);
    }

    /// <summary>
    /// The right card is only the first part: the success is counted when the whole challenge is over.
    /// </summary>
    protected override void CountSuccess() { }

    /// <summary>The question is lost, but not its equation, which offers its numbers as after a right card.</summary>
    protected override void OnLost(int challenge)
    {
        poogGameObj.Active = false;
        ManageOptionColliderActivation(false);
    }

    private void CelebrateCorrectAnswer(SceneObject option) => PlayRewardAt(option.Position);

    /// <summary>The number goes in a poof, and is back in the bar a moment later.</summary>
    private async Task HandleWrongOption(Answer answer)
    {
        // A prompt that ran to its end meanwhile would open the bar while this number is still away.
        PauseTimeline();
        PlayWrongSound(answer);
        poof.PlayAt(answer.Object.Position);
        answer.Object.Picture().Alpha = 0;
        await WaitForSecondAsync(FadeTime);
        ResetDragObject(answer.Object);
    }

    private void ResetDragObject(SceneObject optionObj)
    {
        effectManagerInstance.PutDown(optionObj);
        optionObj.Picture().Alpha = 1;
    }

    private void CountWrongDrop(Answer answer)
    {
        RecordAnswer(answer);
        if (++wrongAnsGivenCount == WrongAnswerLimit)
        {
            SkippAfter3WrongAnswer();
            return;
        }
        JumpToSpecificTime(IsStepped ? Parts.wrongPromptTime[updateAnsIndx] : Times.challangeFailedPromptTime);
        AcceptOptionInput();
    }

    private void SkippAfter3WrongAnswer()
    {
        RecordNoAnswer();
        FillSlot(updateAnsIndx, isTruCall: false);
    }

    /// <param name="isTruCall">The child has filled it, and not the game.</param>
    private void FillSlot(int slot, bool isTruCall)
    {
        PauseTimeline();
        StopCues();
        audioManagerInstance.PlayAudioClip(answerSnapAudio);
        Fade(answerBox[slot], 1, SnapTime);
        SetTargetOccupied(slot, true);
        wrongAnsGivenCount = 0;
        if (equationElementCount == answerBox.Length)
            SkippAfterEquationComplete(isTruCall);
        else if (IsStepped)
        {
            ManageOptionColliderActivation(false);
            JumpToSpecificTime(Parts.skipChallengePartTime[updateAnsIndx]);
        }
        else
            AcceptOptionInput();
    }

    private void SetTargetOccupied(int slot, bool status)
    {
        foreach (var option in Options.Skip(FirstBarNumber))
            option.targetObjData[slot].isOccupied = status;
    }

    private void SkippAfterEquationComplete(bool isTruCall)
    {
        correctAnsGivenForCurrentChallenge++;
        challengeCompleted = true;
        ManageOptionColliderActivation(false);
        if (IsStepped)
            JumpToSpecificTime(isTruCall ? SteppedByChildTime : SteppedByGameTime);
        else if (isTruCall)
            CheckForDDCorrectAnswerUpdated();
        else
            JumpToSpecificTime(FreeByGameTime);
    }

    /// <summary>A slot takes only its own number, so a full equation is a right one.</summary>
    private void CheckForDDCorrectAnswerUpdated()
    {
        audioManagerInstance.PlaySfxAudios(true);
        ShowSideAvatar();
        JumpToSpecificTime(Times.challangeAutoCompleteTime);
    }
}
