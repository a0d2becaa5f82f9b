/*
 * Leads the child through the options in a fixed order, with correctAnsGivenForCurrentChallenge as
 * the step counter that everything here shares. An option asks IsTurnOf before it submits, and out
 * of turn it calls WrongAnswerGiven, which scores the miss and jumps the timeline to that option's
 * own remark. A part dropped in its turn passes through FillTarget, and FollowUpDrop then opens
 * the input for the next step.
 */
namespace Tembra.Games.Guided.Game111;

/// <summary>
/// The options are used in their order: all but the last are dragged into place, and the last is tapped.
/// </summary>
public sealed class GP_Game_111ChallengeController : GuidedDragController
{
    public const string HappyDog = "doghappy";

    public required Animator dogAnimator;

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedDrag with
        {
            Mouths = Mouths.BySignal,
            DemonstrationLands = true,
            FliesToTarget = false,
            RefreshesOptionsAfterCorrect = false,
            RefreshesOptionsAtEnd = false,
        };

    public bool IsTurnOf(int option) => option == correctAnsGivenForCurrentChallenge;

    public void FadeInAllOption() => FadeInAllOptions();

    public void SwitchToFirstSpriteResolver() => SwitchToFirstMouthResolver();

    public void SwitchToSecondSpriteResolver() => SwitchToSecondMouthResolver();

    public void JumpTOIncorrectClip() => JumpToSpecificTime(Times.challengeSpecialAnimTime);

    public void PlayDogAnimation() => dogAnimator.SetTrigger(HappyDog);

    /// <summary>The child has reached for an option whose turn has not come.</summary>
    public void WrongAnswerGiven(int itemSeqId) =>
        Run(async () =>
        {
            var answer = TapAnswer(itemSeqId, isCorrect: false);
            SetVariablesBeforeAnswerCheck();
            ScoreWrongTap(answer);
            // Once the child is out of tries, OnThirdMistake takes over, and the jump to the
            // remark below must not happen as well.
            if (GivesUp)
            {
                await OnThirdMistake();
                return;
            }
            await WaitForSecondAsync(WrongDropDelay);
            JumpToSpecificTime(answer.Data.overrideQuestionTimeOnTimeline);
        });

    protected override Task ShowAnswer() => FillPlaces();

    /// <summary>Each time the question ends, the next step is shown.</summary>
    protected override void Demonstrate(int option)
    {
        // The counter picks the step, not the option passed in. With four correct options, steps 0
        // to 2 are demonstrated as drags by the base, and step 3, the tap, goes straight to the
        // check.
        var step = correctAnsGivenForCurrentChallenge;
        if (step >= Rules.totalCorrectOptionsInEachChallenge - 1)
            CheckForCorrectAnswer(step);
        else
            base.Demonstrate(step);
    }

    protected override void FillTarget(Answer answer)
    {
        base.FillTarget(answer);
        answer.Target?.spriteObject?.Part(Fx.Sparkle.Name).Require<ParticleEmitter>().Play();
    }

    protected override async Task FollowUpDrop(Answer answer)
    {
        if (IsRunningOn)
            return;
        timeLineControllerInstance.Pause();
        await WaitForSecondAsync(FeedbackDelay);
        AcceptOptionInput();
    }

    protected override Task FollowUp(Answer answer) => IsRunningOn ? Task.CompletedTask : base.FollowUp(answer);
}
