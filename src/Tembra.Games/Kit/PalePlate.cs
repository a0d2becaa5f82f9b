namespace Tembra.Games.Kit;

/// <summary>
/// Lies behind a picture that waits faded, such as the green button, so that it looks solid and pale over any scenery.
/// Both go together when the picture fades out for good.
/// </summary>
internal sealed class PalePlate : Renderer
{
    /// <summary>How far a waiting button is faded.</summary>
    private const float Waiting = 0.25f;

    private Sprite? shape;
    private Sprite? outlined;

    public override Bounds LocalBounds => Picture.LocalBounds;

    protected override Bounds? Reach => Bounds;

    protected override int BorrowedLook => HashCode.Combine(Picture.Alpha, Picture.Sprite);

    private SpriteRenderer Picture => Owner.Picture();

    public override void Draw(DrawContext context)
    {
        if (Picture.Sprite is not { } picture)
            return;
        if (outlined != picture)
            (outlined, shape) = (
                picture,
                picture.Silhouette(Palette.Paper).WithPivot(picture.Pivot.X, picture.Pivot.Y)
            );
        context.DrawSprite(shape!, Color.White.WithAlpha(Math.Min(1, Picture.Alpha / Waiting)), Matrix3x2.Identity);
    }
}
