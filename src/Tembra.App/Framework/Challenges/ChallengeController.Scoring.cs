using Tembra.Art.Characters;

namespace Tembra.App.Framework.Challenges;

// Tapped answers, and the steps of scoring that taps and drops share.
public partial class ChallengeController
{
    protected const int WrongAnswerLimit = 3;

    /// <summary>The index of the option answered last, right or wrong, kept across challenges; -1 before any.</summary>
    public int ansId = -1;

    private RewardPlayer? rewardController;

    protected double FeedbackDelay => PlayRules.FeedbackDelay;

    /// <summary>False where one thing is to be tapped several times in a round.</summary>
    protected virtual bool SpendsRightAnswers =>
        Options.Count(option => option.IsCorrect) >= Rules.totalCorrectOptionsInEachChallenge;

    public virtual void CheckForCorrectAnswer(int itemSeqId) =>
        Run(async () =>
        {
            ansId = itemSeqId;
            if (IsCorrectTap(itemSeqId) && ShowFirst(TapAnswer(itemSeqId, isCorrect: true)) is { } show)
            {
                // A prompt that is still playing must not end, and open the options again, during the show.
                timeLineControllerInstance.Pause();
                SetVariablesBeforeAnswerCheck();
                await show;
            }
            var answer = TapAnswer(itemSeqId, IsCorrectTap(itemSeqId));
            SetVariablesBeforeAnswerCheck();
            StopWiggles();
            OnAnswer(answer);
            if (answer.IsCorrect)
                ScoreCorrectTap(answer);
            else
                ScoreWrongTap(answer);
            WiggleIfDue(WiggleMoment.AfterScore, answer);
            await AfterTapScored(answer);
            uniChallengeViewInstance.MaintainVisibilityOfOptionsAfterAnswerCheck(
                itemSeqId,
                answer.Data.shouldStayVisible
            );
            CheckAnswer_OptionSelection(itemSeqId, answer.IsCorrect);
        });

    /// <summary>The show that a right tap has before it is scored, in a game that has one.</summary>
    protected virtual Task? ShowFirst(Answer answer) => null;

    protected Answer TapAnswer(int index, bool isCorrect) => new(ChallengeId, index, Options[index], isCorrect);

    protected virtual bool IsCorrectTap(int index) => Options[index].IsCorrect;

    protected virtual void ScoreCorrectTap(Answer answer)
    {
        if (PlayRules.Cheer.HasFlag(Cheer.Sparkle))
            SparkleFor(answer);
        if (PlayRules.Cheer.HasFlag(Cheer.Mark))
            ShowMark(answer.Option);
        if (PlayRules.Cheer.HasFlag(Cheer.Reward))
            PlayRewardAt(answer.Object.Position);
        if (PlayRules.FindsAll)
            answer.Object.Require<Collider>().Enabled = false;
        DressCorrect(answer);
        OnCorrect(answer);
        PlayCorrectSound(answer);
        Celebrate();
        RecordAnswer(answer);
        CountCorrectAnswer(answer);
        answer.Option.tappedOnce = !HasAllCorrectAnswers && SpendsRightAnswers;
    }

    protected virtual void ScoreWrongTap(Answer answer)
    {
        WiggleIfDue(WiggleMoment.BeforeScore, answer);
        OnWrong(answer);
        ReactToWrongAnswer();
        if (Rules.IsCheckUp)
            PlayCorrectSound(answer);
        else
            PlayWrongSound(answer);
        RecordAnswer(answer);
        if (Rules.touchIncorrectOptionsMultipleTimes)
            answer.Option.tappedOnce = false;
        FadeWrongAnswer(answer);
        CountWrongAnswer();
    }

    /// <summary>The scene's sparkle plays for a right answer, where there is one.</summary>
    protected virtual void SparkleFor(Answer answer) { }

    protected virtual void PlayCorrectSound(Answer answer)
    {
        if (!answer.IsCorrect || PlayRules.Cheer.HasFlag(Cheer.Sound))
            audioManagerInstance.PlaySfxAudios(true);
    }

    protected virtual void PlayWrongSound(Answer answer) => audioManagerInstance.PlaySfxAudios(false);

    /// <summary>Plays one of the scene's reward effects at a point.</summary>
    public void PlayRewardAt(Vector2 position) =>
        (rewardController ??= World.Find<RewardPlayer>())?.PlayRewardsWithAsync(position);

    /// <summary>
    /// Counts a right answer, for which the host claps. The last one needed completes the challenge.
    /// </summary>
    protected virtual void CountCorrectAnswer(Answer answer)
    {
        correctAnsGivenForCurrentChallenge++;
        if (HasAllCorrectAnswers)
        {
            challengeCompleted = true;
            ManageOptionColliderActivation(false);
        }
        if (!Rules.IsCheckUp)
            CharacterAnimator.RequestGesture(Gestures.Clap);
        CountSuccess();
    }

    /// <summary>A check-up never lets on that an answer was wrong; in other games the avatar turns away.</summary>
    protected virtual void ReactToWrongAnswer()
    {
        if (Rules.IsCheckUp)
        {
            challengeCompleted = true;
            Celebrate();
        }
        else
            ShowSideAvatar();
    }

    protected virtual void FadeWrongAnswer(Answer answer)
    {
        if (effectManagerInstance.shouldWrongAnswerFade && !Rules.IsCheckUp)
            FadeOutOptionSprites(answer.Option, FadeSpeed, effectManagerInstance.fadeValue);
    }

    protected virtual void CountWrongAnswer()
    {
        wrongSelectedOnce |= PlayRules.WrongAnswers.Fails;
        if (PlayRules.WrongAnswers.Counts)
            wrongAnsGivenCount++;
        if (PlayRules.EveryAnswerCounts)
            correctAnsGivenForCurrentChallenge++;
    }

    /// <summary>What turns when an option wiggles.</summary>
    protected virtual SceneObject? WiggleTarget(int option) => Options.ElementAtOrDefault(option)?.interactionObject;

    protected virtual void WiggleWrongAnswer(Answer answer) => WiggleAsWrong(WiggleTarget(answer.Index));

    /// <summary>Moves something as a wrong option moves in this game.</summary>
    protected void WiggleAsWrong(SceneObject? target)
    {
        if (PlayRules.WrongSwings)
            Wiggles.Swing(target);
        else
            Wiggles.Shake(target, PlayRules.WiggleTime);
    }

    private void StopWiggles()
    {
        if (PlayRules.StopsWiggles == StopsWiggles.All)
            Wiggles.StopAll();
        else if (PlayRules.StopsWiggles == StopsWiggles.Hint)
            Wiggles.StopRocking();
    }

    private void WiggleIfDue(WiggleMoment now, Answer answer)
    {
        // Before it is scored, a mistake is not among those that have been counted.
        int mistakes = wrongAnsGivenCount + (now == WiggleMoment.BeforeScore ? 1 : 0);
        if (!answer.IsCorrect && PlayRules.WrongWiggle == now && mistakes < PlayRules.WigglesBelow)
            WiggleWrongAnswer(answer);
    }

    /// <summary>Follows a judged tap with the option's feedback section, or gives the challenge up.</summary>
    public virtual void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect) =>
        Run(async () =>
        {
            var answer = TapAnswer(itemSeqId, tempIsCorrect);
            if (HasAllCorrectAnswers)
                FadeRemainingOptions(answer);
            await FollowUp(answer);
        });

    /// <summary>Clears the stage around the answer that completed the challenge.</summary>
    protected virtual void FadeRemainingOptions(Answer answer)
    {
        if (Rules.IsCheckUp)
            FadeOtherOptions(answer.Index);
        else
            FadeWrongOptions(answer.IsCorrect);
    }

    protected virtual async Task FollowUp(Answer answer)
    {
        // Who has found one may know the next already.
        if (PlayRules.FindsAll && answer.IsCorrect && !HasAllCorrectAnswers)
        {
            AcceptOptionInput();
            return;
        }
        if (!PlayRules.PlaysOnUntilFeedback)
            timeLineControllerInstance.Pause();
        await WaitForSecondAsync(FeedbackDelay);
        if (PlayRules.PlaysOnUntilFeedback)
            timeLineControllerInstance.Pause();
        if (GivesUp && !answer.IsCorrect)
        {
            WiggleIfDue(WiggleMoment.AfterFollowUp, answer);
            await OnThirdMistake();
            return;
        }
        await PlayFeedback(answer);
        WiggleIfDue(WiggleMoment.AfterFollowUp, answer);
    }

    protected virtual async Task PlayFeedback(Answer answer)
    {
        if (answer.IsCorrect && PlayRules.ExtraCorrectDelay > 0)
            await WaitForSecondAsync(PlayRules.ExtraCorrectDelay);
        WiggleIfDue(WiggleMoment.BeforeJump, answer);
        if (!answer.IsCorrect && PlayRules.FeedbackWaits)
            await WaitForSecondAsync(PlayRules.WiggleTime);
        JumpToSpecificTime(FeedbackTime(answer));
        WiggleIfDue(WiggleMoment.AfterJump, answer);
        if (answer.IsCorrect && PlayRules.CorrectHold > 0)
            await HoldTimeline(PlayRules.CorrectHold);
    }

    protected virtual double FeedbackTime(Answer answer) => answer.Data.interactionTimeOnTimeline;

    /// <summary>An option was tapped or dropped and is about to be scored.</summary>
    protected virtual void OnAnswer(Answer answer) { }

    /// <summary>What every right answer of this kind of game gets; the game's own show follows.</summary>
    protected virtual void DressCorrect(Answer answer) { }

    /// <summary>The game's own show for a right answer; it runs before the answer is counted.</summary>
    protected virtual void OnCorrect(Answer answer) { }

    /// <summary>The game's own show for a wrong answer; it runs before the answer is counted.</summary>
    protected virtual void OnWrong(Answer answer) { }

    /// <summary>A tap has been counted; its follow-up waits for this step.</summary>
    protected virtual Task AfterTapScored(Answer answer) => Task.CompletedTask;
}
