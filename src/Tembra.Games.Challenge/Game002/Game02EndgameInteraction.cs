namespace Tembra.Games.Challenge.Game002;

/// <summary>A picture that a tap opens large, or the overlay on which a tap closes it again.</summary>
public sealed class Game02EndgameInteraction : Tappable
{
    /// <summary>False on the overlay.</summary>
    public bool isImageType;

    /// <summary>The section that opens this picture.</summary>
    public double interactionTime;

    /// <summary>The large view.</summary>
    public SceneObject? EndGameReferenceObject;
    public Sprite? gameEndReferenceImage;

    private bool isTouchedOnce;

    public override bool IsOpen =>
        Owner.Require<Collider>().Enabled
        && !Game02EndGameFlowManagerinstance.isGameEnd
        && Game02EndGameFlowManagerinstance.isOverlayActive != isImageType;

    private static Game02EndGameFlowManager Game02EndGameFlowManagerinstance => World.Find<Game02EndGameFlowManager>()!;

    protected override void Act()
    {
        if (isImageType)
            Open();
        Game02EndGameFlowManagerinstance.timeLineControllerInstance.PauseAndJumpToTime(
            isImageType ? interactionTime : Game02EndGameFlowManagerinstance.imageCloseTime
        );
    }

    private void Open()
    {
        if (!isTouchedOnce)
            Game02EndGameFlowManagerinstance.totalTouchedObj++;
        (isTouchedOnce, Game02EndGameFlowManagerinstance.pulsatingButton.Interactable) = (true, false);
        if (gameEndReferenceImage is not null)
            EndGameReferenceObject?.Picture().Sprite = gameEndReferenceImage;
    }
}
