namespace Tembra.Games.Challenge.Game501;

/// <summary>A box for which the timeline waits. It opens when it is tapped, or by itself after a while.</summary>
public sealed class Box_InteractionManager : Tappable
{
    private const double Patience = 8.5;

    /// <summary>The section in which it opens.</summary>
    public required double endGameAnsTime;

    private bool isInteractable;

    public override bool IsOpen => isInteractable;

    private static TimeLineManager timelineInstance => World.Find<TimeLineManager>()!;

    public void EnableInteraction()
    {
        isInteractable = true;
        timelineInstance.Pause();
    }

    protected override void OnUpdate()
    {
        if (isInteractable && timelineInstance.IdleTime >= Patience)
            OnBoxInteraction();
    }

    protected override void Act() => OnBoxInteraction();

    private void OnBoxInteraction()
    {
        isInteractable = false;
        timelineInstance.JumpToSpecificTime(endGameAnsTime);
    }
}
