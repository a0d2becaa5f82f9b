namespace Tembra.Games.Kit;

/// <summary>The patch of shade under a standing picture. It fades with that picture.</summary>
internal sealed class GroundShadow : Renderer
{
    private static readonly Sprite Shade = Props.Shadow();

    public required float Width { get; init; }

    public override Bounds LocalBounds => default;

    public override void Draw(DrawContext context)
    {
        var alpha = Owner.GetInChildren<SpriteRenderer>()?.Alpha ?? 0;
        context.DrawSprite(Shade, Color.White.WithAlpha(alpha), Matrix3x2.CreateScale(0.85f * Width / Shade.Size.X));
    }
}
