/*
 * Runs an intro that alternates between a playing timeline and a paused wait, then hands over to
 * the tap game. IntroQuestionFinished pauses the timeline and opens a part; OnUpdate then watches
 * its clocks, while drags arrive through IntroOptionsDragged and button taps through
 * ButtonPressed. Time limits, buttons and the last landing end a part through EndPart, which
 * raises the part number and jumps the timeline to the section for the chosen Continuation.
 * IntroSegmentPlaying is true only while a part waits for the child. IntroFinished closes the
 * intro and switches GameTypeNew, by which the options change from dragging to tapping.
 */
namespace Tembra.Games.Challenge.Game520;

/// <summary>A thing to drag in the intro, and what stands for it at its place.</summary>
public sealed record IntroObjectInfo(SceneObject interactingObjects, SceneObject targetObjects);

/// <summary>The ways in which a part of the intro can end, in the order of their sections.</summary>
public enum Continuation
{
    /// <summary>
    /// EndPart casts the value to an index into introNextQuestionTiming, so ThumbsUp reads entry 2.
    /// That array needs an entry for each value, and reordering the values means reordering the
    /// array.
    /// </summary>
    FirstPartUnaided,
    ThumbsDown,
    ThumbsUp,
    Finished,
    FinishedWithButton,
    FirstPartWithButton,
}

/// <summary>
/// An intro of three parts: the child places things, gives a thumbs-up or a thumbs-down, and may place more. Plain tap
/// challenges follow, which never time out.
/// </summary>
public sealed class Game_520ChallengeController : ChallengeTapController
{
    public const int IntroObjects = 8;
    private const int ThumbsPart = 1;
    private const int LastPart = 2;
    private const double FirstPartLimit = 60;
    private const double LastPartLimit = 30;
    private const double GreenButtonDelay = 10;
    private const double WiggleInterval = 5;
    private const double ButtonFadeTime = 0.3;

    /// <summary>By part of the intro.</summary>
    public required double[] introRepeatPromptTiming;

    /// <summary>By <see cref="Continuation"/>.</summary>
    public required double[] introNextQuestionTiming;

    public required SceneObject greenButton;
    public required SceneObject thumbsUpButton;
    public required SceneObject thumbsDownButton;
    public required AudioClip sockatingSound;
    public required IntroObjectInfo[] introInfo;

    /// <summary>The green button is shown, and has not been pressed.</summary>
    public bool isGreenButtonActive;

    /// <summary>
    /// Counts landings over the whole intro and is not reset between parts: five in the first part
    /// and three in the last make up the eight of IntroObjects.
    /// </summary>
    private int draggedObjectsCount;
    private int? timedPart;

    /// <summary>When the running part first waited for the child.</summary>
    private double waitingSince;
    private Routine? wiggling;

    public bool IntroSegmentPlaying { get; private set; }
    public int Introsegmentpart { get; private set; }
    public GameCategory GameTypeNew { get; private set; } = GameCategory.DragDrop;

    public override PlayRules PlayRules { get; } =
        PlayRules.RewardHold with
        {
            TimesOut = false,
            WrongWiggle = WiggleMoment.Never,
            RefreshesOptionsAfterCorrect = false,
            RefreshesOptionsAtEnd = false,
        };

    protected override bool HasActivity => IntroSegmentPlaying;

    private Continuation Finish => isGreenButtonActive ? Continuation.FinishedWithButton : Continuation.Finished;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!IntroSegmentPlaying)
            return;
        double played = Clock.Time - waitingSince;
        // The clock runs on while the game is busy, so a limit that passes meanwhile takes effect
        // on the first later update that meets this check.
        if (canStartWaitForAnswer && !IsAtWork)
            WatchIntroClocks(played);
        // The part number is read afresh, as WatchIntroClocks may just have ended the part. The
        // delay runs from the start of the wait, not from the first landing: a first landing after
        // 4 seconds brings the button after 10, one after 25 brings it on the next update.
        if (Introsegmentpart == 0 && !isGreenButtonActive && draggedObjectsCount > 0 && played > GreenButtonDelay)
        {
            GreenButtonActive();
            FadeInGreenButton();
        }
    }

    public void IntroQuestionFinished()
    {
        PauseTimeline();
        WaitForAnswer();
        IntroSegmentPlaying = true;
        // A repeated call for the same part only reopens the wait: the clock keeps its start, and
        // a wiggle stopped by a pick-up stays stopped. As timedPart begins as null, the first call
        // for part 0 still gets through.
        if (timedPart == Introsegmentpart)
            return;
        (timedPart, waitingSince) = (Introsegmentpart, Clock.Time);
        if (Introsegmentpart == 0)
            wiggling = Every(WiggleInterval, StartWiggle, firstAfter: 0);
        else if (Introsegmentpart == ThumbsPart)
            SwitchOn(true, thumbsUpButton, thumbsDownButton);
    }

    public override void IntroFinished()
    {
        cancelInvokeMethods();
        (IntroSegmentPlaying, GameTypeNew) = (false, GameCategory.OptionSelection);
        SwitchOn(false, greenButton, thumbsUpButton, thumbsDownButton);
        base.IntroFinished();
    }

    protected override double PromptTime =>
        IntroSegmentPlaying ? introRepeatPromptTiming[Introsegmentpart] : Times.challangePromptTime;

    /// <summary>
    /// First throws if the thing is not listed in introInfo, so whatever can be dragged needs an
    /// entry there.
    /// </summary>
    public void IntroOptionsDragged(SceneObject DraggedObject) =>
        MoveObjToAPositionNew(
            DraggedObject,
            introInfo.First(info => info.interactingObjects == DraggedObject).targetObjects
        );

    public void ButtonPressed(SceneObject ButtonObj)
    {
        if (ButtonObj != greenButton)
        {
            EndPart(ButtonObj == thumbsUpButton ? Continuation.ThumbsUp : Continuation.ThumbsDown);
            return;
        }
        EndPart(
            Introsegmentpart > 0 ? Finish
            : isGreenButtonActive ? Continuation.FirstPartWithButton
            : Continuation.FirstPartUnaided
        );
        // Cleared last, as the choice above reads it: cleared sooner, a press in the first part
        // would give FirstPartUnaided in place of FirstPartWithButton.
        isGreenButtonActive = false;
    }

    public void cancelInvokeMethods()
    {
        wiggling?.Stop();
        Wiggles.StopAll();
    }

    public void PlayButtonAudio() => audioManagerInstance.PlayAudioClip(sockatingSound);

    public void GreenButtonActive() => isGreenButtonActive = true;

    public void FadeInGreenButton()
    {
        SwitchOn(true, greenButton);
        Fade(greenButton.Unseen(), 1, ButtonFadeTime);
    }

    protected override double FeedbackTime(Answer answer) =>
        answer.IsCorrect ? base.FeedbackTime(answer) : Times.challangeFailedPromptTime;

    private static void SwitchOn(bool takesTouch, params SceneObject[] buttons) =>
        Array.ForEach(buttons, button => button.Require<Collider>().Enabled = takesTouch);

    private void StartWiggle() => Array.ForEach(introInfo, info => Wiggles.Shake(info.interactingObjects));

    /// <summary>
    /// After 60 seconds the first part ends as FinishedWithButton if the green button is waiting
    /// unpressed, and as FirstPartUnaided if it never came up. The thumbs part has no limit here.
    /// </summary>
    private void WatchIntroClocks(double played)
    {
        if (Introsegmentpart == 0 && played > FirstPartLimit)
            EndPart(isGreenButtonActive ? Finish : Continuation.FirstPartUnaided);
        else if (Introsegmentpart == LastPart && played > LastPartLimit)
            EndPart(Finish);
    }

    private void MoveObjToAPositionNew(SceneObject objToMove, SceneObject TargetObject) =>
        TransformAnimation.Fly(
            objToMove,
            TargetObject.Position,
            withScaling: false,
            _ =>
            {
                effectManagerInstance.ResetLayerOfOption(objToMove);
                (objToMove.Active, TargetObject.Active) = (false, true);
                draggedObjectsCount++;
                // A thing can land after a button or a limit has ended its part. It still counts,
                // but must not reopen input or end the next part early.
                if (!IntroSegmentPlaying)
                    return;
                AcceptOptionInput();
                if (draggedObjectsCount == IntroObjects)
                    EndPart(Finish);
            }
        );

    /// <summary>A thing that the child still holds goes back, or it would hang in the air.</summary>
    private void EndPart(Continuation next)
    {
        SetVariablesBeforeAnswerCheck();
        foreach (var info in introInfo)
            info.interactingObjects.Require<InteractionManager>().AbandonDrag();
        // Cleared before the jump, so that clocks, button taps and late landings are ignored until
        // IntroQuestionFinished opens the next part.
        IntroSegmentPlaying = false;
        Introsegmentpart++;
        JumpToSpecificTime(introNextQuestionTiming[(int)next]);
    }
}
