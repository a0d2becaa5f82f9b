namespace Tembra.Games.Challenge.Game002;

/// <summary>After the last challenge the child may open pictures, until all have been seen or the time is up.</summary>
public sealed class Game02EndGameFlowManager : Component
{
    /// <summary>Lies behind an open picture, and takes the tap that closes it.</summary>
    public required SceneObject overlayObj;
    public required StageButton pulsatingButton;
    public required SceneObject[] interactableObject;
    public required int maxDurationTime;
    public required int maxTouchedObj;
    public required double endGameTime;
    public required double imageCloseTime;

    public bool endGameIntroCompleted;
    public bool isGameEnd;
    public bool isOverlayActive;
    public int totalTouchedObj;

    private static EndingWatch Watch => World.Find<EndingWatch>()!;
    public TimeLineManager timeLineControllerInstance => Owner.Require<TimeLineManager>();

    public void QueAsked()
    {
        endGameIntroCompleted = true;
        timeLineControllerInstance.Pause();
        Watch.Await(GoToEndGame, maxDurationTime);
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
        if (value)
            return;
        pulsatingButton.Interactable = true;
        timeLineControllerInstance.Pause();
        if (totalTouchedObj == maxTouchedObj && !isGameEnd)
            GoToEndGame();
    }

    public void ColliderOn() => SwitchPictures(true);

    public void ColliderOff() => SwitchPictures(false);

    private void SwitchPictures(bool on) =>
        Array.ForEach(interactableObject, picture => picture.Require<Collider>().Enabled = on);
}
