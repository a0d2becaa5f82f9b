namespace Tembra.Games.Challenge.Game169;

/// <summary>Two right drops make a challenge. Each flies to the next slot in order, whichever target it was let go on.</summary>
public sealed class Game_169_OverrideScript : ChallengeController
{
    private const double Hold = 0.5;

    /// <summary>By challenge, the prompt once the first slot is filled.</summary>
    public required double[] secondChallangePromptTime;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.AlwaysFailsUncounted,
        };

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        ShowFrontAvatar();
    }

    public void FirstCorrectAnswerFinished()
    {
        // A quick child's second drop is on its way already.
        if (challengeCompleted)
            return;
        PauseTimeline();
        CallOptionVisibilityDelegate();
        WaitForAnswer();
    }

    public override void PlayMessagePrompt()
    {
        if (correctAnsGivenForCurrentChallenge == 0)
            base.PlayMessagePrompt();
        else if (correctAnsGivenForCurrentChallenge == 1)
            JumpToSpecificTime(secondChallangePromptTime[ChallengeId - 1]);
    }

    /// <summary>The second sock that has to be found for the child is no second question without an answer.</summary>
    protected override void TimeOut()
    {
        if (!isChallengeTimeOut)
        {
            base.TimeOut();
            return;
        }
        RunTimeoutAction();
        ShowSideAvatar();
    }

    public override void StartAutoCompleteForOption()
    {
        var option = Options[StaticGameValues.SeqToBeChecked - 1];
        if (!option.IsCorrect)
        {
            AutoCompleteNextOption();
            return;
        }
        var (thing, slot) = (option.interactionObject, option.targetObjData[correctAnsGivenForCurrentChallenge]);
        thing.Require<InteractionManager>().AbandonDrag();
        effectManagerInstance.RememberHome(thing);
        Fill(
            option,
            slot,
            () =>
            {
                PutAway(thing);
                if (++correctAnsGivenForCurrentChallenge == 1)
                {
                    JumpToSpecificTime(slot.targetObjIntTime);
                    return;
                }
                SetVariablesForSkipTime();
                AutoCompleteNextOption();
            }
        );
    }

    protected override void SetUpOption(OptionDataContainer option, int index)
    {
        base.SetUpOption(option, index);
        var thing = option.interactionObject;
        thing.Get<PolygonCollider>()?.Destroy();
        thing.Add(PolygonCollider.Around(thing.Picture().Sprite!));
    }

    protected override void FadeRemainingOptions(Answer answer) { }

    protected override void PlaceOption(Answer answer)
    {
        var slot = answer.Option.targetObjData[correctAnsGivenForCurrentChallenge - 1];
        Fill(
            answer.Option,
            slot,
            () =>
            {
                if (HasAllCorrectAnswers)
                {
                    CorrectAnsReactionAfterDrag(answer.Object, answer.Index);
                    FadeWrongOptions(true);
                    return;
                }
                PutAway(answer.Object);
                if (slot.targetObjIntTime != 0)
                    JumpToSpecificTime(slot.targetObjIntTime);
                ResetVerablesAfterDragDrop();
                PlayCorrectSound(answer);
            }
        );
    }

    protected override async Task FollowUpDrop(Answer answer)
    {
        await PlayFeedback(answer);
        await HoldTimeline(Hold);
    }

    /// <summary>
    /// The challenge is not over yet: after the first sock the child gets another turn. It is no success any more, as
    /// its record will say.
    /// </summary>
    protected override void BeginAutoComplete()
    {
        (promptOnce, wrongSelectedOnce) = (false, true);
        SetVariablesBeforeAnswerCheck();
    }

    private static void Fill(OptionDataContainer option, TargetObjData slot, Action filled)
    {
        option.tappedOnce = true;
        option.interactionObject.Require<Collider>().Enabled = false;
        TransformAnimation.Fly(
            option.interactionObject,
            slot.spriteObject!.Position,
            withScaling: true,
            _ =>
            {
                slot.spriteObject.Active = true;
                filled();
            }
        );
    }

    private void PutAway(SceneObject option) => effectManagerInstance.PutDown(option.Hidden());
}
