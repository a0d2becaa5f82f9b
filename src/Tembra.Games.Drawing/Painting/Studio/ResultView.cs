namespace Tembra.Games.Drawing.Painting.Studio;

/// <summary>The gallery of a game's drawings. It is first shown before the pale scene, and then hangs in it.</summary>
public sealed class ResultView : Component
{
    /// <summary>The white sheet's place in the foreground.</summary>
    public const int SheetOrder = 50;

    private const double LineTime = 0.2;

    /// <summary>Has a sheet pale the place alone, and neither host nor child.</summary>
    public static void PutBehindAll(SpriteRenderer sheet) =>
        (sheet.SortingLayer, sheet.Order) = (SortingLayer.Backdrop, 1000);

    /// <summary>The lines fade in, bare as yet.</summary>
    public void HangUp()
    {
        Owner.Appear(LineTime);
        Show(inFront: true);
    }

    public void Show(bool inFront)
    {
        var group = Owner.Require<SortingGroup>();
        (group.SortingLayer, group.Order) = (inFront ? SortingLayer.Foreground : SortingLayer.Default, SheetOrder + 1);
        Owner.Active = true;
    }
}

/// <summary>The place of one drawing in the gallery, which it is stretched to fill.</summary>
public sealed class DrawingSlot(Vector2 size) : Renderer
{
    private SKImage? image;

    public Sprite? Picture
    {
        get;
        private set => Change(ref field, value);
    }

    public override Bounds LocalBounds => Bounds.Around(Vector2.Zero, size);

    protected override Bounds? Reach => Bounds;

    public void Show(SKImage? drawing)
    {
        image?.Dispose();
        Picture = (image = drawing) is null ? null : Sprite.FromImage("drawing", image);
    }

    public override void Draw(DrawContext context)
    {
        if (Picture is not null)
            context.DrawSprite(Picture, Color, Matrix3x2.CreateScale(size / Picture.Size));
    }

    protected override void OnDestroy() => Show(null);
}
