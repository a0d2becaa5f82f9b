namespace Tembra.Games.Sets.Fingers;

/// <summary>The child shows a number with the fingers of a hand, and the count is judged when the option is tapped.</summary>
public abstract class FingerController : ChallengeController
{
    private const double ClosingStep = 0.05;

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
        CelebrationTrigger = "Table_Correct",
    };

    public override PlayRules PlayRules => FingerRules;

    public virtual void CanOpenFingers() => shouldTakeInput = true;

    public virtual void HandCloseSound() => audioManagerInstance.PlayAudioClip(hand.handClose);

    /// <summary>Whichever finger is tapped, they open in order and close in reverse.</summary>
    public void PlayFingerSoundEffects(bool open)
    {
        var finger = open ? fingerCounter : fingerCounter - 1;
        if (finger < 0 || finger >= hand.openFingers.Count || (!open && !raising.IsOver))
            return;
        fingerCounter += open ? 1 : -1;
        Show(finger);
        if (open)
        {
            raising.Begin();
            FingerOpenSound();
        }
        else
            FingerCloseSound();
    }

    public override void CorrectAnswerFinished()
    {
        HandInOption.ShowFound(OptionObject(ansId), false);
        base.CorrectAnswerFinished();
    }

    protected void HandReset() =>
        Run(async () =>
        {
            fingerCounter = 0;
            for (var finger = 0; finger < hand.openFingers.Count; finger++)
            {
                Show(finger);
                await Delay(ClosingStep);
            }
        });

    protected override bool IsCorrectTap(int index) => fingerCounter == correct_answer[ChallengeId - 1];

    protected override void OnAnswer(Answer answer) => (shouldTakeInput, OpenCount) = (false, fingerCounter);

    protected override void OnCorrect(Answer answer) => HandInOption.ShowFound(answer.Object, true);

    protected override double FeedbackTime(Answer answer) =>
        answer.IsCorrect ? base.FeedbackTime(answer) : answer.Data.overrideQuestionTimeOnTimeline;

    protected override void FadeCorrectOptions() { }

    protected override void LeaveChallenge()
    {
        HandReset();
        HandCloseSound();
        base.LeaveChallenge();
    }

    protected override void OnAnswerSeen(int challenge)
    {
        shouldTakeInput = false;
        HandReset();
    }

    private void FingerCloseSound() => audioManagerInstance.PlayAudioClip(hand.openCloseAudio[0]);

    private void FingerOpenSound() => audioManagerInstance.PlayAudioClip(hand.openCloseAudio[1]);

    private void Show(int finger)
    {
        hand.openFingers[finger].Active = finger < fingerCounter;
        hand.closeFingers[finger].Active = finger >= fingerCounter;
    }
}
