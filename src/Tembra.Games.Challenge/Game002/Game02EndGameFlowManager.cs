namespace Tembra.Games.Challenge.Game002;

/// <summary>After the last challenge the child may open pictures, until all have been seen or the time is up.</summary>
public sealed class Game02EndGameFlowManager : Component
{
    /// <summary>Seconds after which a picture that nobody puts back closes by itself.</summary>
    private const double ViewingTime = 15;
    private const double ReminderTime = 8;

    /// <summary>Lies behind an open picture, and takes the tap that closes it.</summary>
    public required SceneObject overlayObj;
    public required StageButton pulsatingButton;
    public required SceneObject[] interactableObject;
    public required int maxDurationTime;
    public required int maxTouchedObj;
    public required double endGameTime;
    public required double imageCloseTime;
    public required AudioClip closeReminder;

    public bool endGameIntroCompleted;
    public bool isGameEnd;
    public bool isOverlayActive;
    public int totalTouchedObj;

    private double endTime;
    private Routine? closing;

    private static EndingWatch Watch => World.Find<EndingWatch>()!;
    public TimeLineManager timeLineControllerInstance => Owner.Require<TimeLineManager>();

    public void QueAsked()
    {
        endGameIntroCompleted = true;
        timeLineControllerInstance.Pause();
        endTime = Clock.Time + maxDurationTime;
        AwaitChoice();
        ColliderOn();
    }

    public void GoToEndGame()
    {
        isGameEnd = true;
        Watch.Done();
        timeLineControllerInstance.PauseAndJumpToTime(endGameTime);
    }

    public void SetOverlay(bool value)
    {
        overlayObj.Require<Collider>().Enabled = isOverlayActive = value;
        Watch.Enabled = !value;
        if (value)
        {
            closing = StartRoutine(CloseLeftOpen);
            return;
        }
        closing?.Stop();
        AwaitChoice();
        pulsatingButton.Interactable = true;
        timeLineControllerInstance.Pause();
        if (totalTouchedObj == maxTouchedObj && !isGameEnd)
            GoToEndGame();
    }

    public void ColliderOn() => SwitchPictures(true);

    public void ColliderOff() => SwitchPictures(false);

    /// <summary>Every picture that is put back earns the child a new reminder.</summary>
    private void AwaitChoice() => Watch.Await(GoToEndGame, endTime - Clock.Time);

    private async Task CloseLeftOpen()
    {
        await Delay(ReminderTime);
        World.Find<AudioManager>()!.PlayAudioClipForLipSync(closeReminder);
        await Delay(ViewingTime - ReminderTime);
        timeLineControllerInstance.PauseAndJumpToTime(imageCloseTime);
    }

    private void SwitchPictures(bool on) =>
        Array.ForEach(interactableObject, picture => picture.Require<Collider>().Enabled = on);
}
