namespace Tembra.App.Framework.Challenges;

// Dropped answers.
public partial class ChallengeController
{
    private const double LandingDelay = 0.05;

    public bool JudgesEveryRelease => PlayRules.JudgesEveryRelease;

    /// <summary>Seconds between a wrong drop and its section.</summary>
    protected virtual double WrongDropDelay => 0.5;

    public virtual void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId) =>
        Run(async () =>
        {
            var answer = DropAnswer(sequenceId, collidingObj) with { Object = optionObj };
            if (answer.Target is null)
            {
                await MissTargets(answer);
                return;
            }
            ScoreDrop(answer);
            if (answer.IsCorrect || Rules.IsCheckUp)
                PlaceOption(answer);
            else
                await RefuseDrop(answer);
        });

    protected virtual Answer DropAnswer(int index, SceneObject? zone)
    {
        var option = Options[index];
        int target = option.IndexOfTarget(zone);
        return target < 0
            ? new(ChallengeId, index, option, IsCorrect: false)
            : new(ChallengeId, index, option, option.GetObjDropResult(target), option.targetObjData[target]);
    }

    /// <summary>The option was let go over none of its targets, which is no answer.</summary>
    protected virtual Task MissTargets(Answer answer)
    {
        SendHome(answer.Object, reopenInput: true);
        return Task.CompletedTask;
    }

    protected void ScoreDrop(Answer answer)
    {
        ansId = answer.Index;
        StopWiggles();
        OnAnswer(answer);
        if (answer.IsCorrect)
            ScoreCorrectDrop(answer);
        else
            ScoreWrongDrop(answer);
    }

    protected virtual void ScoreCorrectDrop(Answer answer)
    {
        DressCorrect(answer);
        OnCorrect(answer);
        Celebrate();
        CountCorrectAnswer(answer);
        if (HasAllCorrectAnswers)
            FadeRemainingOptions(answer);
        RecordAnswer(answer);
    }

    protected virtual void ScoreWrongDrop(Answer answer)
    {
        OnWrong(answer);
        ReactToWrongAnswer();
        CountWrongAnswer();
        FadeWrongAnswer(answer);
        RecordAnswer(answer);
    }

    /// <summary>
    /// Brings an accepted option to its target, and lands it there. It shrinks on the way, unless it would be gone for
    /// a moment before a picture takes its place.
    /// </summary>
    protected virtual void PlaceOption(Answer answer)
    {
        if (PlayRules.FliesToTarget && answer.Target is { targetObject: { } zone } target)
        {
            var isSlow = answer.Object.Get<TransformAnimation>() is { multiplier: > 1 };
            TransformAnimation.Fly(
                answer.Object,
                zone.Position,
                withScaling: isSlow || target.spriteObject is null,
                _ => Land(answer)
            );
        }
        else
            Land(answer);
    }

    protected void Land(Answer answer)
    {
        FillTarget(answer);
        CorrectAnsReactionAfterDrag(answer.Object, answer.Index);
    }

    protected virtual void FillTarget(Answer answer) => answer.Target?.spriteObject?.Active = true;

    public virtual void CorrectAnsReactionAfterDrag(SceneObject optionObj, int objID) =>
        Run(async () =>
        {
            var answer = TapAnswer(objID, Options[objID].IsCorrect) with { Object = optionObj };
            SettleOption(answer);
            answer.Option.tappedOnce = true;
            PlayCorrectSound(answer);
            await FollowUpDrop(answer);
        });

    /// <summary>Puts a landed option back in its place, where it is seen only if it is to stay visible.</summary>
    protected virtual void SettleOption(Answer answer)
    {
        effectManagerInstance.ResetLayerOfOption(answer.Object);
        answer.Object.Active = answer.Data.shouldStayVisible;
        effectManagerInstance.SetInitialTransformValueOfOption(answer.Object);
    }

    protected virtual async Task FollowUpDrop(Answer answer)
    {
        await WaitForSecondAsync(LandingDelay);
        if (isChallengeTimeOut)
            return;
        timeLineControllerInstance.Pause();
        await WaitForSecondAsync(FeedbackDelay);
        // A challenge that has been given up meanwhile plays its skip, which nothing may break off.
        if (!isChallengeTimeOut)
            await PlayFeedback(answer);
    }

    /// <summary>
    /// A follow-up for games whose feedback holds while the option settles. It does so before a word of it is heard.
    /// </summary>
    protected async Task PlayFeedbackAndHold(Answer answer, double seconds)
    {
        await PlayFeedback(answer);
        await HoldTimeline(LandingDelay + seconds);
    }

    protected virtual async Task RefuseDrop(Answer answer)
    {
        if (PlayRules.GivesUpOnDrops && GivesUp)
        {
            SendHome(answer.Object, reopenInput: false);
            PlayWrongSound(answer);
            await OnThirdMistake();
            return;
        }
        // Without a section no signal would come to give the child another turn.
        double section = WrongDropTime(answer);
        SendHome(answer.Object, reopenInput: Rules.canClickDuringWrongAnswerPrompt || section == 0);
        if (section == 0)
            return;
        PlayWrongSound(answer);
        await WaitForSecondAsync(WrongDropDelay);
        // A quick child may have answered again meanwhile; that answer's feedback has the stage.
        if (answer.Challenge == ChallengeId && !challengeCompleted)
            JumpToSpecificTime(section);
    }

    /// <summary>The section that corrects a wrong drop; 0 for none.</summary>
    protected virtual double WrongDropTime(Answer answer) => answer.Target?.targetObjIntTime ?? 0;

    /// <summary>Flies the option that was picked up last back to where it came from.</summary>
    public void SendHome(SceneObject option, bool reopenInput) =>
        MoveObjToAPosition(effectManagerInstance.initialObjPos, option, reopenInput);

    /// <summary>Undoes a touch that was none.</summary>
    public void PutBack(SceneObject option) => ArriveHome(option, StaticGameValues.CanClickGameOptions);

    public virtual void MoveObjToAPosition(Vector2 pos, SceneObject objToMove, bool setOppVariable) =>
        TransformAnimation.Fly(objToMove, pos, withScaling: false, option => ArriveHome(option, setOppVariable));

    protected virtual void ArriveHome(SceneObject option, bool reopenInput)
    {
        effectManagerInstance.PutDown(option);
        if (reopenInput)
            AcceptOptionInput();
    }
}
