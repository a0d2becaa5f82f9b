namespace Tembra.Games.Sets.Fingers;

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
    public int fingerCounter => hand.openFingers.Count(finger => finger.Active);

    /// <summary>The fingers that were open at the last answer.</summary>
    protected int OpenCount;

    private readonly DrawnLine line = new();
    private Settling raising;

    /// <summary>The fingers fold one after the other.</summary>
    private bool isClosing;

    /// <summary>The raised finger that was touched last, and perhaps only counted.</summary>
    private int? counted;
    private double? countedAt;

    /// <summary>No other was touched just before it.</summary>
    private bool isAlone;

    protected static readonly PlayRules FingerRules = PlayRules.Plain with
    {
        FeedbackDelay = 0.5,
        ChallengeEndDelay = 0.2,
        CelebrationTrigger = "Table_Correct",
    };

    public override PlayRules PlayRules => FingerRules;

    protected override SceneObject? ForgottenButton => HasRightCount ? OpenButton : null;

    private bool HasRightCount => fingerCounter == correct_answer[ChallengeId - 1];

    /// <summary>Has so many fingers up at once, as for a greeting. A hand that is just closing stops.</summary>
    public void Raise(int count)
    {
        isClosing = false;
        for (var finger = 0; finger < hand.openFingers.Count; finger++)
            Show(finger, isUp: finger < count);
    }

    public virtual void CanOpenFingers() => shouldTakeInput = true;

    public virtual void HandCloseSound() => audioManagerInstance.PlayAudioClip(hand.handClose);

    /// <summary>
    /// The finger that is tapped goes up, or down again. Yet what is right stays up however often it is counted, and of
    /// what is still too little, only a finger that is not counted along with others goes down.
    /// </summary>
    public void PlayFingerSoundEffects(SceneObject picture)
    {
        // A move like any other, which earns a new reminder.
        promptOnce = false;
        if (hand.closeFingers.IndexOf(picture) is >= 0 and var folded)
        {
            counted = null;
            if (isClosing)
                Raise(0);
            Show(folded, isUp: true);
            raising.Begin();
            FingerOpenSound();
        }
        else if (fingerCounter > correct_answer[ChallengeId - 1])
        {
            if (raising.IsOver)
                Fold(hand.openFingers.IndexOf(picture));
        }
        else
        {
            PointedAt.Answer();
            isAlone = !(Clock.Time - countedAt < CountedAnswers.Pause);
            (counted, countedAt) = (hand.openFingers.IndexOf(picture), Clock.Time);
        }
    }

    /// <summary>Whoever pushes a finger down has not just counted it.</summary>
    public void PushFinger(SceneObject picture, bool isUp)
    {
        StaticGameValues.StampTouch();
        if (isUp && hand.closeFingers.Contains(picture))
            PlayFingerSoundEffects(picture);
        else if (!isUp && hand.openFingers.IndexOf(picture) is >= 0 and var raised)
        {
            (promptOnce, counted) = (false, null);
            Fold(raised);
        }
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        line.Follow();
        if (Pointer.WentUp && line.IsDrawn && shouldTakeInput)
            foreach (var finger in Drawn())
                PushFinger(finger, isUp: true);
        if (counted is not { } last || Clock.Time - countedAt < CountedAnswers.Pause)
            return;
        counted = null;
        if (isAlone && shouldTakeInput && !HasRightCount)
            Fold(last);
    }

    /// <summary>
    /// Those along which she strokes go up, as far as the one on which she stops. Who goes on beyond them pulls at one, and who
    /// goes over raised ones counts.
    /// </summary>
    private List<SceneObject> Drawn()
    {
        var isSideways = Math.Abs(Pointer.Position.Y - Pointer.PressedAt.Y) < FingerHandler.Push;
        if (isSideways && !hand.openFingers.Exists(line.Crosses))
        {
            var row = hand.closeFingers.FindAll(line.Crosses);
            if (row.Count > 1 && row.Exists(IsReached))
                return row;
        }
        return Pointer.LastTarget?.Get<FingerHandler>() is null && DrawnTo() is { } drawn ? [drawn] : [];
    }

    /// <summary>She may draw a line to it from what she counts, or push it up from the palm.</summary>
    private SceneObject? DrawnTo()
    {
        var folded = hand.closeFingers.FindAll(finger => finger.IsActive);
        return folded.Find(IsReached)
            ?? (
                Pointer.Position.Y > Pointer.PressedAt.Y
                    ? folded.Find(finger => line.Points.Any(finger.Get<HitArea>()!.Contains))
                    : null
            );
    }

    private static bool IsReached(SceneObject finger) => finger.Get<HitArea>()!.Contains(Pointer.Position);

    protected override void OnFeedbackOver(int challenge) => HandInOption.ShowFound(OptionObject(ansId), false);

    protected void HandReset() => Run(CloseHand);

    protected override bool IsCorrectTap(int index) => HasRightCount;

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
        for (var finger = 0; finger < correct_answer[ChallengeId - 1]; finger++)
        {
            await Delay(RaisingStep);
            Show(finger, isUp: true);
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
        isClosing = true;
        for (var finger = hand.openFingers.Count - 1; finger >= 0 && isClosing; finger--)
        {
            Show(finger, isUp: false);
            await Delay(ClosingStep);
        }
    }

    private void FingerCloseSound() => audioManagerInstance.PlayAudioClip(hand.openCloseAudio[0]);

    private void FingerOpenSound() => audioManagerInstance.PlayAudioClip(hand.openCloseAudio[1]);

    private void Fold(int finger)
    {
        Show(finger, isUp: false);
        FingerCloseSound();
    }

    private void Show(int finger, bool isUp) =>
        (hand.openFingers[finger].Active, hand.closeFingers[finger].Active) = (isUp, !isUp);
}
