/*
 * Runs five graded comparisons and then a closing challenge of three taps, with IsClosing choosing
 * the path in most overrides. In a graded challenge the heaps fade in, the switches pulse once the
 * question opens, and an answer stops the pulse and fades the wrong heap. In the closing, taps and
 * long idleness both go through AdvanceClosing, which jumps along the timeline until the third
 * ends the challenge.
 */
namespace Tembra.Games.Assessment.Game1018;

/// <summary>The two heaps of one opportunity. Each candy has a sparkle.</summary>
public sealed record Candies(IReadOnlyList<SceneObject> LeftCandies, IReadOnlyList<SceneObject> RightCandies);

/// <summary>
/// Five times the child chooses a heap of candies by its switch. Three taps, which are not graded, then close the game.
/// </summary>
public sealed class EE_Game_018_Refresh_ChallengeController : CheckUpController
{
    /// <summary>
    /// Challenge ids start at 1, so 1 to 5 are graded and have an entry in candyLists, and the
    /// closing has none.
    /// </summary>
    public const int Closing = 6;
    public const int ClosingTaps = 3;

    private const double CandyFadeTime = 0.35;
    private const double ClosingPatience = 6;

    public required IReadOnlyList<Candies> candyLists;

    /// <summary>Holds the hand's picture.</summary>
    public required SceneObject handRef;

    private bool hasPulseBegun;

    /// <summary>The opportunity that the score leaves out is the last, not the first.</summary>
    public override int QuestionId => IsClosing ? 0 : ChallengeId;

    public override PlayRules PlayRules { get; } = PlayRules.Plain with { EveryAnswerCounts = true, TimesOut = false };
    protected override bool ShowsTutorialHand => false;
    protected override bool TakesHostTap => !IsClosing && base.TakesHostTap;

    private bool IsClosing => ChallengeId >= Closing;

    public void KnobPulseStart() => TriggerKnobs("Switch_L_Pulse");

    public void KnobPulseStop() => TriggerKnobs("Exit_Pulse");

    public override void QuestionFinished()
    {
        // In the closing, the scene calls this again after the first and second taps, so the flag
        // keeps the pulse from being triggered anew.
        if (!hasPulseBegun && IsClosing)
            ShowHand(true, "Hand_Pulse");
        else if (!hasPulseBegun)
            KnobPulseStart();
        hasPulseBegun = true;
        base.QuestionFinished();
    }

    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        if (IsClosing)
            AdvanceClosing(itemSeqId);
        else
            base.CheckForCorrectAnswer(itemSeqId);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        hasPulseBegun = false;
        if (IsClosing)
            Rules.totalCorrectOptionsInEachChallenge = ClosingTaps;
        else
            foreach (var candy in HeapOf(0).Concat(HeapOf(1)))
                Fade(candy, 1, CandyFadeTime);
    }

    protected override void OnUpdate()
    {
        // Skips the base's idle handling in the closing. After 6 seconds without a tap, one is
        // counted for the child, so the game ends even if she does nothing.
        if (!IsClosing)
            base.OnUpdate();
        else if (canStartWaitForAnswer && IdleTime > ClosingPatience)
            AdvanceClosing(0);
    }

    protected override void OnAnswer(Answer answer)
    {
        ManageOptionColliderActivation(false);
        KnobPulseStop();
    }

    protected override Task PlayFeedback(Answer answer)
    {
        // An option's index is also its side, 0 for left and 1 for right, in the order in which
        // the scene offers the switches.
        foreach (var (side, option) in Options.Index())
        foreach (var candy in HeapOf(side))
        {
            candy.GetInChildren<ParticleEmitter>()!.Stop();
            if (!option.IsCorrect)
                Fade(candy, 0, CandyFadeTime);
        }
        return base.PlayFeedback(answer);
    }

    private IReadOnlyList<SceneObject> HeapOf(int side) =>
        side == 0 ? candyLists[ChallengeId - 1].LeftCandies : candyLists[ChallengeId - 1].RightCandies;

    private void AdvanceClosing(int tapped)
    {
        SetVariablesBeforeAnswerCheck();
        // The first tap jumps to the option's own section and the second to the special one. The
        // third hides the hand and ends the challenge.
        if (++correctAnsGivenForCurrentChallenge >= ClosingTaps)
        {
            ShowHand(false, "Hand_Exit");
            CallChallengeUpdateDelgate(record: true);
            return;
        }
        AcceptOptionInput();
        JumpToSpecificTime(
            correctAnsGivenForCurrentChallenge == 1
                ? Options[tapped].interactionOptionData.interactionTimeOnTimeline
                : Times.challengeSpecialAnimTime
        );
    }

    private void ShowHand(bool isShown, string trigger)
    {
        // Switches the picture and not its holder, which carries the animator that takes the
        // trigger.
        handRef.Part(Controls.PointingHand.Name).Active = isShown;
        handRef.Require<Animator>().SetTrigger(trigger);
    }

    private void TriggerKnobs(string trigger)
    {
        foreach (var option in Options)
            option.interactionObject.Parent!.Require<Animator>().SetTrigger(trigger);
    }
}
