namespace Tembra.Games.Challenge.Game389;

/// <summary>Shows its object fully while something overlaps it, and half transparent afterwards.</summary>
public sealed class Game389_CardFadeInOut : Component
{
    public const float Faded = 0.5f;

    private SpriteRenderer spriteRenderer => Owner.Picture();

    protected override void OnOverlap(Collider other) => spriteRenderer.Alpha = 1;

    protected override void OnOverlapEnd(Collider other) => spriteRenderer.Alpha = Faded;
}
