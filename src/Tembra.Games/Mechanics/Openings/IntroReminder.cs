namespace Tembra.Games.Mechanics;

/// <summary>
/// An intro may wait for the child, as for a first try. A child who hesitates, or taps the host, is asked again.
/// </summary>
public sealed class IntroReminder : Component
{
    private ChallengeController game = null!;
    private (double, int) waitingPlace;

    /// <summary>The section that asks again; it ends in <see cref="WaitAgain"/>.</summary>
    public required double askingTime;

    /// <summary>The child has done it, perhaps while being asked again.</summary>
    public required Func<bool> isDone;

    public static IntroReminder On(Stage stage, Line task, Func<bool> isDone)
    {
        var asking = stage.Script.Section("reminder in the intro");
        asking.Speech.Say(task);
        var reminder = stage.Rig.Root.Add(new IntroReminder { askingTime = asking.Start, isDone = isDone });
        asking.End = reminder.WaitAgain;
        return reminder;
    }

    /// <summary>Stands still for the child.</summary>
    public void AwaitChild()
    {
        game.PauseTimeline();
        Enabled = true;
    }

    public void WaitAgain()
    {
        game.PauseTimeline();
        game.timeLineControllerInstance.playableDirector.ReturnTo(waitingPlace);
        if (isDone())
            game.PlayOn();
    }

    protected override void OnCreate()
    {
        game = World.Find<ChallengeController>()!;
        HostController.OnHostInteraction += Ask;
        Enabled = false;
    }

    protected override void OnDestroy() => HostController.OnHostInteraction -= Ask;

    protected override void OnUpdate()
    {
        if (game.ChallengeId > 0)
            Enabled = false;
        else if (game.IdleTime > game.Rules.firstPromptDuration)
            Ask();
    }

    private void Ask()
    {
        if (!Enabled || !game.timeLineControllerInstance.isTimelinePaused)
            return;
        waitingPlace = game.timeLineControllerInstance.playableDirector.Place;
        game.JumpToSpecificTime(askingTime);
    }
}
