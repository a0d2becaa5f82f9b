using SkiaSharp;

namespace Tembra.Engine.Drawing;

/// <summary>
/// What a renderer draws with. The canvas starts in its object's own units, y up, and is restored after it.
/// </summary>
public sealed class DrawContext
{
    private const int MostTints = 512;

    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);
    private static readonly SKSamplingOptions SmoothPhoto = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    private readonly Dictionary<uint, SKColorFilter> tints = [];
    private readonly SKPaint spritePaint = new() { IsAntialias = true };
    private readonly SKPaint shapePaint = new();
    private Matrix3x2 view;
    private Matrix3x2 local;
    private float stageScale;

    internal DrawContext() { }

    public SKCanvas Canvas { get; private set; } = null!;

    /// <summary>
    /// The opacity that the object inherits. The helpers here apply it; a renderer's own paints must.
    /// </summary>
    public float Opacity { get; private set; }

    /// <summary>Whether a picture could not be had, and is worth another try in the next frame.</summary>
    internal bool LacksPicture { get; private set; }

    /// <summary>Switches the canvas to stage pixels with y down, still centred on the object.</summary>
    public void UsePixels() => Use(Matrix3x2.CreateScale(1 / Screen.PixelsPerUnit, -1 / Screen.PixelsPerUnit) * local);

    /// <summary>Switches the canvas to the world's units, for what stays behind when its object moves.</summary>
    public void UseWorld() => Use(view);

    /// <summary>Moves, turns or scales all that is drawn from now on, sprites included.</summary>
    public void Transform(in Matrix3x2 change) => Use(change * local);

    /// <summary>A smooth fill, valid until the next call for a paint.</summary>
    public SKPaint Fill(Color color)
    {
        shapePaint.Reset();
        shapePaint.IsAntialias = true;
        shapePaint.Color = color.WithAlpha(color.A * Opacity);
        return shapePaint;
    }

    /// <summary>A smooth line with round ends, valid until the next call for a paint.</summary>
    public SKPaint Stroke(Color color, float width)
    {
        var paint = Fill(color);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = width;
        paint.StrokeCap = SKStrokeCap.Round;
        paint.StrokeJoin = SKStrokeJoin.Round;
        return paint;
    }

    /// <summary>Draws a sprite at its own size in units, with its pivot where the placing puts the origin.</summary>
    public void DrawSprite(Sprite sprite, Color tint, in Matrix3x2 placing, Limb? limb = null)
    {
        var bounds = sprite.Bounds;
        if (limb is { Spread: < 1 } folded)
        {
            DrawFolded(sprite, tint, placing, folded, bounds.Min + bounds.Size * folded.Joint);
            return;
        }
        var upright = Matrix3x2.CreateScale(1, -1) * placing * local;
        Blit(sprite, new SKRect(bounds.Min.X, -bounds.Max.Y, bounds.Max.X, -bounds.Min.Y), tint, upright);
        SetMatrix(local);
    }

    /// <summary>Stretches a sprite over a rectangle, after <see cref="UsePixels"/>.</summary>
    public void DrawSprite(Sprite sprite, Color tint, SKRect rectangle) => Blit(sprite, rectangle, tint, local);

    internal void Begin(SKCanvas canvas, float scale) => (Canvas, stageScale) = (canvas, scale);

    internal void Enter(SceneObject thing, in Matrix3x2 worldToDevice)
    {
        (view, Opacity, LacksPicture) = (worldToDevice, thing.WorldOpacity, false);
        Use(thing.WorldMatrix * view);
    }

    internal void SetMatrix(in Matrix3x2 m) =>
        Canvas.SetMatrix(new SKMatrix(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1));

    /// <summary>First all but the limb, and then the limb alone.</summary>
    private void DrawFolded(Sprite sprite, Color tint, in Matrix3x2 placing, in Limb limb, Vector2 joint)
    {
        // In units. No picture is as large.
        const float FarOff = 1000;
        var home = local;
        var slope = limb.Slope * MathF.PI / 180;
        var upright = Matrix3x2.CreateTranslation(-joint) * Matrix3x2.CreateRotation(-slope);
        var hinge = Matrix3x2.CreateRotation(slope) * Matrix3x2.CreateTranslation(joint) * placing * home;
        var beyond = new SKRect(0, 0, FarOff, FarOff);
        foreach (var isLimb in (ReadOnlySpan<bool>)[false, true])
        {
            Canvas.Save();
            Use(Matrix3x2.CreateScale(1, isLimb ? limb.Spread : 1) * hinge);
            Canvas.ClipRect(beyond, isLimb ? SKClipOperation.Intersect : SKClipOperation.Difference);
            DrawSprite(sprite, tint, upright);
            Canvas.Restore();
        }
        Use(home);
    }

    private void Use(in Matrix3x2 matrix)
    {
        local = matrix;
        SetMatrix(local);
    }

    private void Blit(Sprite sprite, SKRect target, Color tint, in Matrix3x2 matrix)
    {
        SetMatrix(matrix);
        if (Canvas.QuickReject(target))
            return;

        var shown = new Vector2(
            new Vector2(matrix.M11, matrix.M12).Length() * target.Width,
            new Vector2(matrix.M21, matrix.M22).Length() * target.Height
        );
        if (sprite.Artwork.ImageFor(shown, stageScale, ref target) is not { } image)
        {
            LacksPicture = true;
            return;
        }

        spritePaint.Color = Color.White.WithAlpha(tint.A * Opacity);
        spritePaint.IsAntialias = sprite.Artwork is not VectorArtwork;
        spritePaint.ColorFilter = TintFilter(tint.WithAlpha(1));
        Canvas.DrawImage(image, target, sprite.Artwork is VectorArtwork ? Smooth : SmoothPhoto, spritePaint);
    }

    private SKColorFilter? TintFilter(SKColor tint)
    {
        if (tint == SKColors.White)
            return null;
        if (tints.TryGetValue((uint)tint, out var filter))
            return filter;
        if (tints.Count >= MostTints)
            tints.Clear();
        return tints[(uint)tint] = SKColorFilter.CreateBlendMode(tint, SKBlendMode.Modulate);
    }
}
