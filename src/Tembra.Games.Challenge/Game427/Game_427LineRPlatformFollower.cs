namespace Tembra.Games.Challenge.Game427;

/// <summary>Keeps the first point of a line at a fixed height above its object.</summary>
public sealed class Game_427LineRPlatformFollower : Component
{
    public static readonly Vector2 Above = new(0, 4.72f);

    public required LineRenderer lineRendererRef;

    protected override void OnLateUpdate() => lineRendererRef.SetPoint(0, Owner.Position + Above);
}
