namespace Tembra.Games.Drawing.Painting.Sand;

/// <summary>Moves its object to a place and straight back, as a wave runs up the beach.</summary>
public abstract class MoveAndBack : Component
{
    public Vector2 targetPosition;

    /// <summary>Seconds for each way.</summary>
    public float moveDuration = 2;

    private Vector2 originalPosition;

    public void StartWaveMovement() => StartRoutine(MoveToNewPosition);

    protected override void OnStart() => originalPosition = Owner.Position;

    private async Task MoveToNewPosition()
    {
        await Owner.MoveTo(targetPosition, moveDuration).Ease(Ease.Linear);
        await Owner.MoveTo(originalPosition, moveDuration).Ease(Ease.Linear);
    }
}
