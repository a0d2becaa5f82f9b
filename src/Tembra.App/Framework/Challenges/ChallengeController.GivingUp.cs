namespace Tembra.App.Framework.Challenges;

// How a challenge ends that the child has not solved: after the third mistake, or left alone. The answer is shown
// beside its question, and only then does the stage clear.
public partial class ChallengeController
{
    /// <summary>Seconds for which the stage clears before the next challenge.</summary>
    public const double AnswerOutTime = 0.8;

    private bool isWatchResting;

    /// <summary>The challenge has been given up: its answer is being shown, or was.</summary>
    public bool IsLost { get; private set; }

    /// <summary>All lay rightly when it was given up. At most it had not been handed in.</summary>
    public bool WasAllThere { get; private set; }

    /// <summary>The answer is there, in any way that the game takes for right.</summary>
    protected virtual bool LiesRightly => false;

    /// <summary>Whether the wrong answers so far end the challenge.</summary>
    protected virtual bool GivesUp => MistakesEndChallenge && wrongAnsGivenCount == WrongAnswerLimit;

    /// <summary>The section in which the answer is shown and explained.</summary>
    protected virtual double SkipSectionTime => Times.answerTime;

    /// <summary>A game may help with one step instead, and let the child go on.</summary>
    protected virtual Task OnThirdMistake() => GiveUp(PlayRules.ThirdWrongAnswer ?? GiveUpRule.TimedOut);

    /// <summary>The child has not answered, even after the reminder.</summary>
    protected virtual void TimeOut() => SkipAfter3WrongAns();

    /// <summary>Ends the challenge as a time-out does.</summary>
    public void SkipAfter3WrongAns() => Run(() => GiveUp(GiveUpRule.TimedOut));

    /// <summary>Every lost challenge ends here.</summary>
    protected async Task GiveUp(GiveUpRule rule)
    {
        CloseTurn();
        Score(rule);
        if (rule.TurnsAvatar)
            ShowSideAvatar();
        if (Rules.timeoutType == TimeoutCategory.NoTimeout)
        {
            SkipAnimFinished();
            return;
        }

        // A check-up gives nothing away.
        if (Rules.IsCheckUp)
            ClearAnswer();
        else
        {
            ClearMistakes();
            await WaitForSecondAsync(FadeSpeed);
            // What was put in a wrong place is pale by now, though it is right itself.
            foreach (var option in Options)
                if (option is { IsCorrect: true, tappedOnce: false, targetObjData.Length: > 0 })
                    FadeInOptionSprites(option);
        }
        JumpToSpecificTime(SkipSectionTime);
    }

    /// <summary>A signal of the skip section, which stands still until the answer has been made.</summary>
    public void LeadToAnswer() =>
        Run(async () =>
        {
            // The section also follows right answers, in a game whose special animation it is.
            if (!IsLost)
                return;
            timeLineControllerInstance.Pause();
            var (jumps, challenge) = (timeLineControllerInstance.Jumps, ChallengeId);
            if (!WasAllThere)
                await ShowAnswer();
            await (answerGuide?.HandIn(challenge) ?? Task.CompletedTask);
            if (timeLineControllerInstance.Jumps == jumps)
                timeLineControllerInstance.Play();
            else if (IsLost && ChallengeId == challenge)
                await CloseAfterAnswer();
        });

    /// <summary>For an answer that has been told in sections of its own.</summary>
    private async Task CloseAfterAnswer()
    {
        ClearAnswer();
        await WaitForSecondAsync(AnswerOutTime);
        SkipAnimFinished();
    }

    /// <summary>
    /// Makes what is missing of the answer, and leaves it in view. It must neither count nor record anything.
    /// </summary>
    protected virtual Task ShowAnswer()
    {
        ShowRightOptions();
        return answerGuide?.ShowMissing(ChallengeId) ?? Task.CompletedTask;
    }

    /// <summary>Once the answer has been seen, it goes, and the question with it.</summary>
    public void ClearAnswer()
    {
        answerGuide?.Clear(SkipFadeTime);
        if (!Challenge.keepsOptions)
            ClearOptions();
        ClearStage();
        EndChallenge();
    }

    public virtual void SkipAnimFinished() => CloseChallenge();

    private void CloseTurn()
    {
        (IsLost, WasAllThere) = (true, LiesRightly);
        timeLineControllerInstance.Pause();
        SetVariablesForSkipTime();
        Wiggles.StopRocking();
        foreach (var option in Options)
            if (option.interactionObject.IsAlive())
                option.interactionObject.Get<InteractionManager>()?.AbandonDrag();
        CallOptionVisibilityDelegate();
        RestWatch(true);
        OnLost(ChallengeId);
    }

    /// <summary>Nobody asks whether the child is still there while the game itself is acting.</summary>
    private void RestWatch(bool rests)
    {
        if (rests != isWatchResting)
            World.Find<GameInactivityController>()?.ShouldTimerWork(!(isWatchResting = rests));
    }

    protected void Score(GiveUpRule rule)
    {
        isChallengeTimeOut = rule.MarksTimeOut;
        // A demonstration is no part of the percentage, so a success for it could lift the score past 100.
        if (rule.CountsSuccess && QuestionId > 0)
            uniGameControllerInstance.successfullCompleteChallenges++;

        if (rule.Record == GiveUpRecord.UnderQuestion)
            RecordNoAnswer();
        else if (rule.Record == GiveUpRecord.UnderChallenge)
            QuestionAnswerResult(ChallengeId, rule.Blank ?? "", rule.Blank ?? "");
    }

    /// <summary>The challenge is lost: what the child has got wrong goes, and so do hints, hands and noises.</summary>
    protected virtual void OnLost(int challenge) { }

    /// <summary>Leaves the right options alone with what the question is about, or with the paler others.</summary>
    protected virtual void ClearMistakes()
    {
        if (effectManagerInstance.shouldAllOptionsFadeInSkip)
            FadeOptions(option => !option.IsCorrect, SkipFadeTime, OthersBesideAnswer);
    }

    /// <summary>How the options leave once the answer has been seen.</summary>
    protected virtual void ClearOptions()
    {
        if (effectManagerInstance.shouldAllOptionsFadeInSkip)
            FadeAllOptions(SkipFadeTime);
    }
}
