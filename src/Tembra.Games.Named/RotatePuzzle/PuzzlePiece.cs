namespace Tembra.Games.Named.RotatePuzzle;

/// <summary>Dragged into its puzzle. Until it is the right way up, a finger's tap turns it, as the arrow does.</summary>
public sealed class PuzzlePiece : GameOption<Self_Management_L2_ChallengeController>
{
    public required Rotate arrow;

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

    /// <summary>Where a piece is let go after a drag, it has been put down and not tapped.</summary>
    private bool IsToBeTurned =>
        Pointer.IsTap
        && Pointer.TakenByKey is null
        && !Game.IsTurnedRight
        && arrow.Get<Collider>() is { Enabled: true };
}
