namespace Tembra.Games.Named.RotatePuzzle;

/// <summary>
/// Dragged into its puzzle. Until it is the right way up, a finger's tap turns it, as the arrows do. Those may also be
/// touched by one hand while the other carries it.
/// </summary>
public sealed class PuzzlePiece : GameOption<Self_Management_L2_ChallengeController>
{
    public required Rotate arrow;

    /// <summary>How many were on the screen a frame ago.</summary>
    private int fingers;

    public override bool IsChangedByTaps => !Game.IsTurnedRight;

    public override void Tap()
    {
        if (!IsToBeTurned)
        {
            base.Tap();
            return;
        }
        // What is still in the hand would be put back as it was.
        AbandonDrag();
        arrow.Tap();
    }

    protected override void PickUp()
    {
        base.PickUp();
        fingers = Pointer.Touches.Count;
    }

    /// <summary>While something is carried, other fingers press nothing by themselves.</summary>
    public override void Drag()
    {
        base.Drag();
        var touches = Pointer.Touches;
        if (shouldMove && touches.Count > fingers)
            Pointer.ObjectAt(touches[^1].StagePosition)?.Get<Rotate>()?.Tap();
        fingers = touches.Count;
    }

    /// <summary>Where a piece is let go after a drag, it has been put down and not tapped.</summary>
    private bool IsToBeTurned =>
        Pointer.IsTap && Pointer.TakenByKey is null && IsChangedByTaps && arrow.Get<Collider>() is { Enabled: true };
}
