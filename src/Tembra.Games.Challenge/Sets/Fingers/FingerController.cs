namespace Tembra.Games.Challenge.Sets.Fingers;

/// <summary>
/// The child shows a number with the fingers of a hand, and the count is judged when the option is tapped. A reminder
/// leaves the fingers up, since a child who stops to count would lose its work.
/// </summary>
public abstract class FingerController : ChallengeController
{
    private const double ClosingStep = 0.05;
    private const double RaisingStep = 0.5;

    /// <summary>The fingers that are wanted, by challenge.</summary>
    public required int[] correct_answer;
    public required FingerSet hand;

    public bool shouldTakeInput;

    /// <summary>The fingers that are open.</summary>
    public int fingerCounter;

    /// <summary>The fingers that were open at the last answer.</summary>
    protected int OpenCount;

    private Settling raising;

    protected static readonly PlayRules FingerRules = PlayRules.Plain with
    {
        FeedbackDelay = 0.5,
        ChallengeEndDelay = 0.2,
        SkipFadeTime = 0.2,
        CelebrationTrigger = "Table_Correct",
    };

    public override PlayRules PlayRules => FingerRules;

    protected override bool LiesRightly => fingerCounter == correct_answer[ChallengeId - 1];

    /// <summary>Has so many fingers up at once, as for a greeting. A hand that is just closing stops.</summary>
    public void Raise(int count)
    {
        fingerCounter = count;
        for (var finger = 0; finger < hand.openFingers.Count; finger++)
            Show(finger);
    }

    public virtual void CanOpenFingers() => shouldTakeInput = true;

    public virtual void HandCloseSound() => audioManagerInstance.PlayAudioClip(hand.handClose);

    /// <summary>Whichever finger is tapped, they open in order and close in reverse.</summary>
    public void PlayFingerSoundEffects(bool open)
    {
        var finger = open ? fingerCounter : fingerCounter - 1;
        if (finger < 0 || finger >= hand.openFingers.Count || (!open && !raising.IsOver))
            return;
        fingerCounter += open ? 1 : -1;
        // A move like any other, which earns a new reminder.
        promptOnce = false;
        Show(finger);
        if (open)
        {
            raising.Begin();
            FingerOpenSound();
        }
        else
            FingerCloseSound();
    }

    protected override void OnFeedbackOver(int challenge) => HandInOption.ShowFound(OptionObject(ansId), false);

    protected void HandReset() => Run(CloseHand);

    protected override bool IsCorrectTap(int index) => LiesRightly;

    protected override void OnAnswer(Answer answer) => (shouldTakeInput, OpenCount) = (false, fingerCounter);

    protected override void OnCorrect(Answer answer) => HandInOption.ShowFound(answer.Object, true);

    protected override double FeedbackTime(Answer answer) =>
        answer.IsCorrect ? base.FeedbackTime(answer) : answer.Data.overrideQuestionTimeOnTimeline;

    protected override void FadeCorrectOptions() { }

    protected override void OnLost(int challenge) => shouldTakeInput = false;

    /// <summary>The fingers go up one by one, so that the child can count along.</summary>
    protected override async Task ShowAnswer()
    {
        await CloseHand();
        while (fingerCounter < correct_answer[ChallengeId - 1])
        {
            await Delay(RaisingStep);
            Show(fingerCounter++);
            FingerOpenSound();
        }
    }

    protected override void OnChallengeEnding(int challenge)
    {
        HandReset();
        HandCloseSound();
    }

    private async Task CloseHand()
    {
        fingerCounter = 0;
        for (var finger = hand.openFingers.Count - 1; finger >= 0; finger--)
        {
            Show(finger);
            await Delay(ClosingStep);
        }
    }

    private void FingerCloseSound() => audioManagerInstance.PlayAudioClip(hand.openCloseAudio[0]);

    private void FingerOpenSound() => audioManagerInstance.PlayAudioClip(hand.openCloseAudio[1]);

    private void Show(int finger)
    {
        hand.openFingers[finger].Active = finger < fingerCounter;
        hand.closeFingers[finger].Active = finger >= fingerCounter;
    }
}
