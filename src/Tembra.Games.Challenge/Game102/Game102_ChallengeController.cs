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
    private bool tapSegmentStarted;

    public bool shouldDetectInput => challengeStarted && !tapSegmentStarted;

    protected override bool HasActivity => shouldDetectInput;

    /// <summary>How many there are is asked only once they lie on the table.</summary>
    protected override double PromptTime =>
        tapSegmentStarted ? base.PromptTime : dragchallengePromptTime[ChallengeId - 1];

    public override void IntroFinished()
    {
        base.IntroFinished();
        ObjectToDrag.Require<Animator>().Enabled = true;
    }

    public void DragQuestionFinished()
    {
        tutorialHandObject.Active = true;
        PauseTimeline();
        challengeStarted = true;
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
        tapSegmentStarted = challengeStarted = false;
    }

    private void JumpToTapSegment()
    {
        tapSegmentStarted = true;
        this.ContinueAt(tapchallengeStartTime[ChallengeId - 1]);
    }
}
