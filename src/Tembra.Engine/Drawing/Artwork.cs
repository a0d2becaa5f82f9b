using SkiaSharp;

namespace Tembra.Engine.Drawing;

/// <summary>What a sprite shows, shared by all its sizes and pivots.</summary>
internal abstract class Artwork
{
    private PaintedParts? painted;
    private int paintedLook;

    /// <summary>In stage pixels.</summary>
    public abstract Vector2 Size { get; }

    /// <summary>A number that changes with the picture, which most never do.</summary>
    public virtual int Look => 0;

    public abstract void Paint(SKCanvas canvas);

    /// <summary>Found by looking at the picture once.</summary>
    public PaintedParts Painted
    {
        get
        {
            if (painted is null || paintedLook != Look)
                (painted, paintedLook) = (PaintedParts.Of(this), Look);
            return painted;
        }
    }

    /// <summary>Pixels good enough to be shown at that size on the device.</summary>
    /// <param name="place">
    /// Where the picture goes; then where the pixels go, which may leave out its clear edges.
    /// </param>
    public abstract SKImage? ImageFor(Vector2 shown, float stageScale, ref SKRect place);
}

internal abstract class ImageArtwork : Artwork
{
    public override Vector2 Size => new(Image.Width, Image.Height);

    protected abstract SKImage Image { get; }

    public override void Paint(SKCanvas canvas) =>
        canvas.DrawImage(Image, 0, 0, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));

    public override SKImage ImageFor(Vector2 shown, float stageScale, ref SKRect place) => Image;
}

internal sealed class StillArtwork(SKImage image) : ImageArtwork
{
    protected override SKImage Image => image;
}

/// <summary>Artwork that is sharp at any size, because it is rasterised for the size at which it is shown.</summary>
internal abstract class VectorArtwork : Artwork
{
    public List<RasterCache.Raster> Rasters { get; } = [];

    /// <summary>False while its file cannot be read, so that no blank is cached in its place.</summary>
    public virtual bool IsAvailable => true;

    public sealed override SKImage? ImageFor(Vector2 shown, float stageScale, ref SKRect place)
    {
        if (RasterCache.Get(this, Math.Max(shown.X / Size.X, shown.Y / Size.Y), stageScale) is not { } raster)
            return null;
        place = new SKRect(
            place.Left + raster.Part.Left * place.Width,
            place.Top + raster.Part.Top * place.Height,
            place.Left + raster.Part.Right * place.Width,
            place.Top + raster.Part.Bottom * place.Height
        );
        return raster.Image;
    }
}

internal sealed class PaintedArtwork(Vector2 size, Action<SKCanvas> paint) : VectorArtwork
{
    public override Vector2 Size => size;

    public override void Paint(SKCanvas canvas) => paint(canvas);
}
