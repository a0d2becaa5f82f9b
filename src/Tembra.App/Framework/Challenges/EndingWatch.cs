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
    private bool isReminding;

    /// <summary>The last step went by without the child, who is therefore not asked twice at the next.</summary>
    private bool isAbsent;
    private (double, int) waitingPlace;

    /// <summary>In place of the farewell.</summary>
    private Action? withoutChild;
    private double lastMoment = double.PositiveInfinity;

    private bool IsWaiting => game.timeLineControllerInstance.isTimelinePaused;

    /// <summary>The ending stands still for the child to do something that leads on in its own way.</summary>
    /// <param name="goOn">Goes on without the child.</param>
    /// <param name="limit">Seconds that the child has at most, where it may play as it likes.</param>
    public void Await(Action goOn, double? limit = null)
    {
        (withoutChild, lastMoment) = (goOn, limit + Clock.Time ?? double.PositiveInfinity);
        hasReminded = isAbsent;
    }

    /// <summary>The child has done it, perhaps while being asked again: the ending is back where it stood.</summary>
    public void Done()
    {
        (withoutChild, lastMoment, isAbsent) = (null, double.PositiveInfinity, false);
        if (!isReminding)
            return;
        isReminding = false;
        game.timeLineControllerInstance.Pause();
        game.timeLineControllerInstance.playableDirector.ReturnTo(waitingPlace);
    }

    /// <summary>Goes back to where the ending stood, since it plays on from there once the child has done it.</summary>
    public void WaitAgain()
    {
        isReminding = false;
        game.PauseTimeline();
        game.timeLineControllerInstance.playableDirector.ReturnTo(waitingPlace);
    }

    protected override void OnCreate()
    {
        game = World.Find<ChallengeController>()!;
        GameController.OnEndAnimStart += Begin;
        GameController.OnEndAniFinished += End;
        HostController.OnHostInteraction += Remind;
        Enabled = false;
    }

    protected override void OnDestroy()
    {
        GameController.OnEndAnimStart -= Begin;
        GameController.OnEndAniFinished -= End;
        HostController.OnHostInteraction -= Remind;
    }

    protected override void OnUpdate()
    {
        double patience = isAbsent ? game.Rules.firstPromptDuration : game.Rules.maxDurationForChallenge;
        if ((IsWaiting && Clock.Time > lastMoment) || (hasReminded && game.IdleTime > patience))
            GoOn();
        else if (!hasReminded && game.IdleTime > game.Rules.firstPromptDuration)
            Remind();
    }

    /// <summary>From here on the game ends by itself, and must not be left without its score.</summary>
    private void Begin()
    {
        Enabled = true;
        GameController.CallOnInactivityStartDelegate(false);
    }

    /// <summary>Nothing is said after the star.</summary>
    private void End() => Enabled = false;

    private void Remind()
    {
        if (!Enabled || !IsWaiting)
            return;
        hasReminded = isReminding = true;
        waitingPlace = game.timeLineControllerInstance.playableDirector.Place;
        game.JumpToSpecificTime(reminderTime);
    }

    private void GoOn()
    {
        if (withoutChild is { } goOn)
        {
            Done();
            isAbsent = true;
            goOn();
            return;
        }
        Enabled = false;
        game.JumpToSpecificTime(farewellTime);
    }
}
