namespace Tembra.Games.Kit;

/// <summary>The patch of shade under a standing picture. It fades with that picture.</summary>
internal sealed class GroundShadow : Renderer
{
    private static readonly Sprite Shade = Props.Shadow();

    public required float Width { get; init; }

    public override Bounds LocalBounds => default;

    protected override Bounds? Reach => Shade.Bounds.Transformed(Placing * Owner.WorldMatrix);

    protected override int BorrowedLook => PictureAlpha.GetHashCode();

    private float PictureAlpha => Owner.GetInChildren<SpriteRenderer>()?.Alpha ?? 0;

    private Matrix3x2 Placing => Matrix3x2.CreateScale(0.85f * Width / Shade.Size.X);

    public override void Draw(DrawContext context) =>
        context.DrawSprite(Shade, Color.White.WithAlpha(PictureAlpha), Placing);
}
