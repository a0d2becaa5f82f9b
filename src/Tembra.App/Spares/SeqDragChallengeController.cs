/*
 * Judges each drop and sends it one of three ways: home without penalty when it has no target, on
 * to the next slot when correct, or refused when wrong. The slot to fill comes from the running
 * count of correct answers, not from where the option landed. Subclasses can replace the judging
 * by overriding CheckForDDCorrectAnswer.
 */
namespace Tembra.App.Spares;

/// <summary>
/// The child fills a row of slots: every right drop fills the next one, wherever in the row it was let go. A scene can
/// use it as it is.
/// </summary>
public class SeqDragChallengeController : ChallengeController
{
    /// <summary>A filled slot's drop zone is hidden.</summary>
    public bool shoulTargetObjDeactivate = true;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        var answer = DropAnswer(sequenceId, collidingObj);
        if (answer.Target is null)
            SendHome(optionObj, reopenInput: true);
        else if (answer.IsCorrect)
            FillNextSlot(answer);
        else
            Refuse(answer, answer.Target.targetObjIntTime);
    }

    public void StartHandAnimations() => Owner.Require<CharacterAnimator>().IsHandGestureRequired = true;

    /// <summary>
    /// A section of 0 means there is no prompt to jump to, so input reopens at once; otherwise it
    /// reopens here only if the rules allow clicks during the prompt.
    /// </summary>
    private void Refuse(Answer answer, double section)
    {
        ShowSideAvatar();
        CountWrongAnswer();
        if (effectManagerInstance.shouldWrongAnswerFade)
            FadeOutOptionSprites(answer.Option, FadeSpeed, effectManagerInstance.fadeValue);
        RecordAnswer(answer);
        PlayWrongSound(answer);
        if (section != 0)
            JumpToSpecificTime(section);
        SendHome(answer.Object, reopenInput: Rules.canClickDuringWrongAnswerPrompt || section == 0);
    }

    private void FillNextSlot(Answer answer)
    {
        // The index is the count before it rises: the first correct drop takes slot 0 and leaves
        // the count at 1. HasAllCorrectAnswers is read only after this. With no slot at that
        // index, the slot steps below are skipped.
        var slot = answer.Option.targetObjData.ElementAtOrDefault(correctAnsGivenForCurrentChallenge++);
        answer.Option.tappedOnce = true;
        challengeCompleted = HasAllCorrectAnswers;
        CountSuccess();
        Celebrate();
        RecordAnswer(answer);

        slot?.spriteObject?.Active = true;
        if (shoulTargetObjDeactivate)
            slot?.targetObject?.Active = false;

        // The last correct drop goes to the closing reaction; earlier ones reset the option's
        // layer, may hide it, and reopen input for the next drop.
        if (challengeCompleted)
            CorrectAnsReactionAfterDrag(answer.Object, answer.Index);
        else
        {
            effectManagerInstance.ResetLayerOfOption(answer.Object);
            answer.Object.Active = answer.Data.shouldStayVisible;
            if (slot is { targetObjIntTime: not 0 })
                JumpToSpecificTime(slot.targetObjIntTime);
            AcceptOptionInput();
        }
        PlayCorrectSound(answer);
    }
}
