namespace Tembra.Games.Mechanics;

/// <summary>
/// An ending in which things are put away one by one, each to a section of its own. When the child waits too long,
/// the next thing goes by itself.
/// </summary>
public abstract class SteppedEnding : Component
{
    /// <summary>The sections, in the order in which steps are taken, whichever thing goes.</summary>
    public required double[] endGameOppTime;

    public float endGameOppWaitTime = 5;
    public bool hasEndGameStarted;

    protected TimeLineManager timeLineControllerInstance = null!;
    private int endGameOppID;

    public bool WaitsForChild => hasEndGameStarted && timeLineControllerInstance.isTimelinePaused;

    protected override void OnCreate() => timeLineControllerInstance = Owner.Require<TimeLineManager>();

    protected override void OnUpdate()
    {
        if (hasEndGameStarted && timeLineControllerInstance.IdleTime > endGameOppWaitTime)
            StepByItself();
    }

    protected abstract void StepByItself();

    protected void WaitForChild()
    {
        hasEndGameStarted = true;
        timeLineControllerInstance.Pause();
    }

    protected void PlayNextStep() => timeLineControllerInstance.PauseAndJumpToTime(endGameOppTime[endGameOppID++]);
}
