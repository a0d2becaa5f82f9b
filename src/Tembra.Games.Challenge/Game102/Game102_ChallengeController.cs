namespace Tembra.Games.Challenge.Game102;

/// <summary>
/// Every challenge has two segments: so many things are dragged into a zone, and then a number is tapped.
/// </summary>
public sealed class Game102_ChallengeController : ChallengeController
{
    /// <summary>Holds the moving hand.</summary>
    public required SceneObject tutorialHandObject;

    /// <summary>Starts to move when the intro ends.</summary>
    public required SceneObject ObjectToDrag;

    // By challenge.
    public required double[] tapchallengeStartTime;
    public required double[] dragchallengePromptTime;
    public required int[] totalNoOfSeqToComplete;

    public required AudioClip successfulAnsDraggedClip;

    private int totalSubOppCompleted;
    private bool challengeStarted;
    private bool promptIsRepeating;
    private bool tapSegmentStarted;

    public bool shouldDetectInput =>
        challengeStarted && !tapSegmentStarted && (timeLineControllerInstance.isTimelinePaused || promptIsRepeating);

    protected override bool HasActivity => challengeStarted && !tapSegmentStarted;

    public override void IntroFinished()
    {
        base.IntroFinished();
        ObjectToDrag.Require<Animator>().Enabled = true;
    }

    public void DragQuestionFinished()
    {
        tutorialHandObject.Active = true;
        PauseTimeline();
        (promptIsRepeating, challengeStarted) = (false, true);
    }

    /// <summary>A thing has landed in the zone.</summary>
    public void CountDrop()
    {
        audioManagerInstance.PlayAudioClip(successfulAnsDraggedClip);
        if (++totalSubOppCompleted == totalNoOfSeqToComplete[ChallengeId - 1])
            JumpToTapSegment();
    }

    protected override void OnChallengeStarting(int challenge)
    {
        totalSubOppCompleted = 0;
        promptIsRepeating = tapSegmentStarted = challengeStarted = false;
    }

    protected override void OnUpdate()
    {
        var isIdle = IdleTime > Rules.firstPromptDuration;
        if (
            challengeStarted
            && !challengeCompleted
            && isIdle
            && timeLineControllerInstance.isTimelinePaused
            && !promptOnce
        )
            StartPrompt();
        base.OnUpdate();
    }

    protected override void AnswerHostTap()
    {
        if (tapSegmentStarted)
            base.AnswerHostTap();
        else
            this.PlayFrom(dragchallengePromptTime[ChallengeId - 1]);
    }

    /// <summary>How many there are is asked only once they lie on the table.</summary>
    protected override void AskAgain()
    {
        if (tapSegmentStarted)
            base.AskAgain();
        else
            StartPrompt();
    }

    private void StartPrompt()
    {
        (promptIsRepeating, promptOnce) = (true, tapSegmentStarted);
        if (tapSegmentStarted)
            PlayMessagePrompt();
        else
            JumpToSpecificTime(dragchallengePromptTime[ChallengeId - 1]);
    }

    private void JumpToTapSegment()
    {
        (promptIsRepeating, tapSegmentStarted) = (false, true);
        this.ContinueAt(tapchallengeStartTime[ChallengeId - 1]);
    }
}
