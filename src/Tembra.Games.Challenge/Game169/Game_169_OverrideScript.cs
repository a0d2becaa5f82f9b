/*
 * The count of right drops decides which slot is filled, which prompt is repeated and what a
 * timeout does. PlaceOption handles the child's drop and PlaceFirst the sock that is found on a
 * timeout. Both go through Fill, which flies the sock, shows the slot's copy on landing and then
 * runs the caller's last step. After a first sock that step jumps to its section, and
 * FirstCorrectAnswerFinished then pauses and waits for the second.
 */
namespace Tembra.Games.Challenge.Game169;

/// <summary>
/// Two right drops make a challenge. Each flies to the next slot in order, whichever target it was let go on.
/// </summary>
public sealed class Game_169_OverrideScript : ChallengeController
{
    private const double Hold = 0.5;

    /// <summary>By challenge, the prompt once the first slot is filled.</summary>
    public required double[] secondChallangePromptTime;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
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

    /// <summary>
    /// Once both socks are counted, neither branch applies and no prompt is repeated.
    /// </summary>
    public override void PlayMessagePrompt()
    {
        if (correctAnsGivenForCurrentChallenge == 0)
            base.PlayMessagePrompt();
        else if (correctAnsGivenForCurrentChallenge == 1)
            JumpToSpecificTime(secondChallangePromptTime[ChallengeId - 1]);
    }

    /// <summary>
    /// The first sock is found for the child, who then has another turn. A second one that has to be found is no second
    /// question without an answer.
    /// </summary>
    protected override void TimeOut() =>
        Run(async () =>
        {
            wrongSelectedOnce = true;
            if (correctAnsGivenForCurrentChallenge > 0)
            {
                await GiveUp(
                    GiveUpRule.TimedOut with
                    {
                        Record = isChallengeTimeOut ? GiveUpRecord.None : GiveUpRecord.UnderQuestion,
                    }
                );
                return;
            }
            promptOnce = false;
            SetVariablesBeforeAnswerCheck();
            Score(GiveUpRule.TimedOut);
            ShowSideAvatar();
            PlaceFirst(Options.First(option => option.IsCorrect));
        });

    private void PlaceFirst(OptionDataContainer option)
    {
        var (thing, slot) = (option.interactionObject, option.targetObjData[0]);
        // The child may be holding this very sock when time runs out, so the drag is ended before
        // the flight begins.
        thing.Require<InteractionManager>().AbandonDrag();
        effectManagerInstance.RememberHome(thing);
        Fill(
            option,
            slot,
            () =>
            {
                PutAway(thing);
                // This path bypasses PlaceOption, which expects the count to be raised beforehand,
                // so it is raised here. Otherwise the next sock would go to slot 0 again.
                correctAnsGivenForCurrentChallenge++;
                JumpToSpecificTime(slot.targetObjIntTime);
            }
        );
    }

    protected override void SetUpOption(OptionDataContainer option, int index)
    {
        base.SetUpOption(option, index);
        var thing = option.interactionObject;
        // The old polygon is removed first, so that the sock keeps just the one traced around its
        // present sprite.
        thing.Get<PolygonCollider>()?.Destroy();
        thing.Add(PolygonCollider.Around(thing.Picture().Sprite!));
    }

    /// <summary>
    /// Left empty so that the other socks stay for the second drop. PlaceOption fades the wrong
    /// ones once both are in.
    /// </summary>
    protected override void FadeRemainingOptions(Answer answer) { }

    protected override void PlaceOption(Answer answer)
    {
        // The count already includes this drop, so the first sock takes entry 0 and the second
        // entry 1, even if it was let go on the basket.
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
                // Zero means that the slot has no section to jump to.
                if (slot.targetObjIntTime != 0)
                    JumpToSpecificTime(slot.targetObjIntTime);
                AcceptOptionInput();
                PlayCorrectSound(answer);
            }
        );
    }

    protected override async Task FollowUpDrop(Answer answer)
    {
        await PlayFeedback(answer);
        await HoldTimeline(Hold);
    }

    private static void Fill(OptionDataContainer option, TargetObjData slot, Action filled)
    {
        option.tappedOnce = true;
        // With its collider off, the sock cannot be picked up again during the flight.
        option.interactionObject.Require<Collider>().Enabled = false;
        TransformAnimation.Fly(
            option.interactionObject,
            slot.spriteObject!.Position,
            withScaling: false,
            _ =>
            {
                // The copy appears before filled runs, because filled may hide the sock that flew,
                // and the slot would look empty in between.
                slot.spriteObject.Active = true;
                filled();
            }
        );
    }

    private void PutAway(SceneObject option) => effectManagerInstance.PutDown(option.Hidden());
}
