namespace Tembra.Games.Kit;

/// <summary>
/// Lies behind the green button, so that a button that waits, which is nearly transparent, looks solid and pale over any
/// scenery. Both go together when the button fades out for good.
/// </summary>
internal sealed class ButtonPlate : Renderer
{
    /// <summary>How far a waiting button is faded.</summary>
    private const float Waiting = 0.25f;

    private static readonly Sprite Disc = Controls.GreenButton.Silhouette(Palette.Paper);

    public override Bounds LocalBounds => Picture.LocalBounds;

    protected override Bounds? Reach => Bounds;

    protected override int BorrowedLook => HashCode.Combine(Picture.Alpha, Picture.Sprite);

    private SpriteRenderer Picture => Owner.Picture();

    public override void Draw(DrawContext context) =>
        context.DrawSprite(
            Disc.Fitted(LocalBounds.Width, LocalBounds.Height),
            Color.White.WithAlpha(Math.Min(1, Picture.Alpha / Waiting)),
            Matrix3x2.Identity
        );
}
