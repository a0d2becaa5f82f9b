namespace Tembra.App.Framework.Challenges;

/// <summary>
/// After the last question a game may still wait for the child, as for a tap that feeds the frog. This asks once more,
/// and then goes on without the child, so that a finished game always has its score.
/// </summary>
public sealed class EndingWatch : Component
{
    /// <summary>The section that repeats what the child is to do; it ends in <see cref="WaitAgain"/>.</summary>
    public required double reminderTime;

    /// <summary>The section that says goodbye.</summary>
    public required double farewellTime;

    private ChallengeController game = null!;
    private bool hasReminded;
    private double waitingSince;
    private (double, int) waitingPlace;

    private bool IsWaiting => game.timeLineControllerInstance.isTimelinePaused;

    protected override void OnCreate()
    {
        game = World.Find<ChallengeController>()!;
        GameController.OnEndAnimStart += Begin;
        HostController.OnHostInteraction += Remind;
        Enabled = false;
    }

    protected override void OnDestroy()
    {
        GameController.OnEndAnimStart -= Begin;
        HostController.OnHostInteraction -= Remind;
    }

    protected override void OnUpdate()
    {
        if (!IsWaiting)
            waitingSince = Clock.Time;
        double idle = Clock.Time - Math.Max(waitingSince, StaticGameValues.LastTouchTime);
        if (!hasReminded && idle > game.Rules.firstPromptDuration)
            Remind();
        else if (hasReminded && idle > game.Rules.maxDurationForChallenge)
            GoOn();
    }

    /// <summary>Goes back to where the ending stood, since it plays on from there once the child has done it.</summary>
    public void WaitAgain()
    {
        game.PauseTimeline();
        game.timeLineControllerInstance.playableDirector.ReturnTo(waitingPlace);
    }

    /// <summary>From here on the game ends by itself, and must not be left without its score.</summary>
    private void Begin()
    {
        Enabled = true;
        GameController.CallOnInactivityStartDelegate(false);
    }

    private void Remind()
    {
        if (!Enabled || !IsWaiting)
            return;
        hasReminded = true;
        waitingPlace = game.timeLineControllerInstance.playableDirector.Place;
        game.JumpToSpecificTime(reminderTime);
    }

    private void GoOn()
    {
        Enabled = false;
        game.JumpToSpecificTime(farewellTime);
    }
}
