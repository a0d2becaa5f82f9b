using SkiaSharp;
using Tembra.Engine.UI;

namespace Tembra.App.Avatars.Photos;

/// <summary>
/// The crop window: a picture under it is dragged or moved with the arrow keys, and never leaves it uncovered.
/// </summary>
public sealed class CropImage : Control
{
    public const float MostZoom = 3;

    private const float Side = PhotoFile.Side;
    private const float KeyStep = 16;

    private static readonly Color Guide = Color.White.WithAlpha(0.55f);

    private readonly DragCropperBox drag;
    private Sprite? picture;

    /// <summary>
    /// Where the picture was laid, measured at scale 1. Zooming out moves it from there only for as long as it must.
    /// </summary>
    private Vector2 laidAt;

    public CropImage() => (Name, Width, Height, drag) = ("Crop window", Side, Side, new DragCropperBox(this));

    public float currentScale { get; private set; } = 1;

    /// <summary>How far the picture's middle lies to the right of and below the window's.</summary>
    public Vector2 croppingBound { get; private set; }

    /// <summary>At scale 1 the picture just covers the window.</summary>
    private Vector2 ShownSize =>
        picture is { PixelSize: var size } ? size * (currentScale * Side / Math.Min(size.X, size.Y)) : new(Side);

    private SKRect Place =>
        SKRect.Create(
            (Side - ShownSize.X) / 2 + croppingBound.X,
            (Side - ShownSize.Y) / 2 + croppingBound.Y,
            ShownSize.X,
            ShownSize.Y
        );

    /// <summary>Lays a picture, or none, under the middle of the window at scale 1.</summary>
    public void ResetAll(SKImage? chosen = null)
    {
        picture = chosen is null ? null : Sprite.FromImage("chosen photo", chosen);
        currentScale = 1;
        PanTo(Vector2.Zero);
    }

    /// <summary>Zooms about the middle of the window.</summary>
    public void SetScale(float scale)
    {
        currentScale = scale;
        LayPicture(laidAt * scale);
    }

    /// <summary>What shows in the window. Where the picture is see-through, it is white.</summary>
    public SKImage CroppedImage()
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)Side, (int)Side));
        surface.Canvas.Clear(SKColors.White);
        picture?.Draw(surface.Canvas, Place);
        return surface.Snapshot();
    }

    /// <summary>Lays the picture's middle there, or as near as keeps the window covered.</summary>
    internal void PanTo(Vector2 offset)
    {
        LayPicture(offset);
        laidAt = croppingBound / currentScale;
    }

    private void LayPicture(Vector2 offset)
    {
        var bound = Vector2.Max(Vector2.Zero, (ShownSize - new Vector2(Side)) / 2);
        croppingBound = Vector2.Clamp(offset, -bound, bound);
        Invalidate();
    }

    /// <summary>Two fingers on it move nothing, since the slider alone zooms.</summary>
    private bool IsPinched => Pointer.Touches.Count(touch => Pointer.ObjectAt(touch.StagePosition) == Owner) > 1;

    protected override void OnPointerDown(Vector2 point) => drag.OnBeginDrag(point);

    protected override bool OnPointerMove(Vector2 point)
    {
        if (IsPinched)
            drag.OnBeginDrag(point);
        else
            drag.OnDrag(point);
        return true;
    }

    protected override bool OnKey(KeyStroke stroke)
    {
        Vector2 way = stroke.Key switch
        {
            Key.Left => new(-1, 0),
            Key.Right => new(1, 0),
            Key.Up => new(0, -1),
            Key.Down => new(0, 1),
            _ => default,
        };
        PanTo(croppingBound + way * KeyStep);
        return way != default;
    }

    protected override void Paint(Brush brush)
    {
        base.Paint(brush);
        if (picture is null)
            return;
        brush.Canvas.ClipRect(Area);
        brush.Draw(picture, Place, Color.White);
        foreach (var third in (ReadOnlySpan<float>)[Side / 3, 2 * Side / 3])
        {
            brush.Fill(SKRect.Create(third, 0, 1, Side), Guide);
            brush.Fill(SKRect.Create(0, third, Side, 1), Guide);
        }
    }
}
