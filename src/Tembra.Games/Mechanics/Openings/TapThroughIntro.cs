namespace Tembra.Games.Mechanics;

/// <summary>
/// A thing that the child is asked to tap, task after task, before the game begins. Waiting does as well as tapping.
/// </summary>
public abstract class TapThroughIntro : IntroQuestioner, IKeyboardTarget
{
    /// <summary>The idle seconds after which a task answers itself.</summary>
    public required float maxWaitTime;

    protected GameController gameController = null!;

    private int currentTaskIndex;

    /// <summary>By task, the section that answers it.</summary>
    protected abstract double[] TaskAnswers { get; }
    protected bool IsIntro => gameController.currentChallengeId < 1;

    public void IntroQueAsked()
    {
        ShowHand(true);
        WaitForTouch(runsClock: true);
        gameController.SwitchAvatar(true);
    }

    public void Tap()
    {
        if (IsIntro && introCanClickGameOptions)
            CheckIntroObjInteraction();
    }

    /// <summary>Gives the hand and the playtester the tap that each task waits for.</summary>
    public void AddTurns(Stage stage)
    {
        tutorialHandObject = DemoHand.Repeating(Move.Tap(Owner));
        stage.Key.Intro.AddRange(
            TaskAnswers.Select(_ => new Turn(Move.Tap(Owner)) { When = () => introCanClickGameOptions })
        );
    }

    protected override void OnCreate() =>
        (gameController, timeLineManager) = (World.Find<GameController>()!, World.Find<TimeLineManager>()!);

    protected override void OnUpdate()
    {
        if (IsIntro && introCanStartWaitForAns && timeLineManager.IdleTime > maxWaitTime)
            Tap();
    }

    protected override void OnTap() => Tap();

    private void CheckIntroObjInteraction()
    {
        gameController.SwitchAvatar(false);
        PlaySection(TaskAnswers, ++currentTaskIndex);
        DeactivateTutHand();
    }
}
