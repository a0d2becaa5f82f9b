using SkiaSharp;

namespace Tembra.Engine.UI;

public enum ImageFit
{
    /// <summary>The whole picture shows.</summary>
    Contain,

    /// <summary>The picture covers the element, and what sticks out is cut off.</summary>
    Cover,
    Stretch,
}

/// <summary>
/// A picture over an optional background, which can be filled only part of the way like a progress bar.
/// </summary>
public class Image(Sprite? sprite = null) : Element
{
    private readonly SKRoundRect outline = new();

    public Sprite? Sprite
    {
        get;
        set => Relayout(ref field, value);
    } = sprite;

    /// <summary>A plain surface to show in place of a sprite.</summary>
    public Box? Surface
    {
        get;
        set => Change(ref field, value);
    }

    public Color Tint
    {
        get;
        set => Change(ref field, value);
    } = Color.White;

    public ImageFit Fit { get; init; }

    public bool FlipX { get; init; }

    /// <summary>Rounds the corners of the picture.</summary>
    public float Radius { get; init; }

    /// <summary>How much of it shows, from the left: 0 to 1.</summary>
    public float FillAmount
    {
        get;
        set => Change(ref field, float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1));
    } = 1;

    protected internal override int BorrowedLook => Sprite?.Look ?? 0;

    protected override Vector2 MeasureContent(float maxWidth)
    {
        if (Sprite is null)
            return base.MeasureContent(maxWidth);

        var size = Sprite.PixelSize;
        var scale = Width is not null
            ? maxWidth / size.X
            : Math.Min((Height - Padding.Total.Y) / size.Y ?? 1, maxWidth / size.X);
        return size * scale;
    }

    protected override void Paint(Brush brush)
    {
        base.Paint(brush);
        if (FillAmount == 0)
            return;

        var room = new SKRect(Padding.Left, Padding.Top, Size.X - Padding.Right, Size.Y - Padding.Bottom);
        var filled = room with { Right = room.Left + room.Width * FillAmount };
        if (Surface is not null)
            brush.Draw(Surface, filled);
        if (Sprite is null)
            return;

        if (FillAmount < 1 || Radius > 0 || Fit == ImageFit.Cover)
        {
            outline.SetRect(filled, Radius, Radius);
            brush.Canvas.ClipRoundRect(outline, antialias: true);
        }

        var size = new SKSize(Sprite.PixelSize.X, Sprite.PixelSize.Y);
        var place = Fit switch
        {
            ImageFit.Contain => room.AspectFit(size),
            ImageFit.Cover => room.AspectFill(size),
            _ => room,
        };
        brush.Draw(Sprite, place, Tint, FlipX);
    }
}
