using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tembra.Engine.Drawing;

/// <summary>
/// Vector pictures as pixels, at the sizes shown. Past its bound, those unused for longest are dropped.
/// </summary>
internal static class RasterCache
{
    private const long MostBytes = 48 << 20;

    /// <summary>
    /// What has not been drawn for a while, such as the last scene's backdrop, is kept only within a lower bound.
    /// </summary>
    private const long RestingBytes = 2 << 20;
    private const int DrawingsUntilStale = 60;
    private const float LongestSide = 4096;
    private const float ShortestSide = 16;

    /// <summary>How far a raster may be stretched before the next larger one is made.</summary>
    private const float MostStretch = 1.07f;

    /// <summary>Clear pixels around every raster. They make its edges smooth, at whatever angle it is drawn.</summary>
    private const int Rim = 1;

    private static readonly List<Raster> All = [];
    private static long bytes;
    private static long drawing;
    private static bool hasGrown;

    /// <summary>Whether the next <see cref="Trim"/> drops what no longer counts as used.</summary>
    public static bool IsDueForTrimming => (hasGrown && bytes > MostBytes) || (drawing + 1) % DrawingsUntilStale == 0;

    /// <summary>Depends on the scales alone and not on what else is kept, so that equal scenes look equal.</summary>
    public static Raster? Get(VectorArtwork artwork, float scale, float stageScale)
    {
        var longest = Math.Max(artwork.Size.X, artwork.Size.Y);
        scale = Math.Clamp(Step(scale, stageScale), ShortestSide / longest, LongestSide / longest);

        Raster? found = null;
        foreach (var raster in artwork.Rasters)
            if (raster.Scale == scale)
                found = raster;

        if (found is null && !artwork.IsAvailable)
            return null;
        found ??= Rasterise(artwork, scale);
        found.LastUsed = drawing;
        return found;
    }

    /// <summary>Ends a drawing. What it used is kept even past the bound, or every frame would make it anew.</summary>
    public static void Trim()
    {
        if (hasGrown)
            DropDownTo(MostBytes, usedBefore: drawing);
        hasGrown = false;
        if (++drawing % DrawingsUntilStale != 0)
            return;

        // What is on show takes no share of the bound, or a blink or a mouth shape would be made anew for each use.
        var usedBefore = drawing - DrawingsUntilStale;
        long onShow = 0;
        foreach (var raster in All)
            onShow += raster.LastUsed >= usedBefore ? raster.Image.Info.BytesSize : 0;
        DropDownTo(onShow + RestingBytes, usedBefore);
    }

    private static void DropDownTo(long bound, long usedBefore)
    {
        while (bytes > bound && Oldest() is { } oldest && oldest.LastUsed < usedBefore)
        {
            All.Remove(oldest);
            oldest.Artwork.Rasters.Remove(oldest);
            bytes -= oldest.Image.Info.BytesSize;
            oldest.Image.Dispose();
        }
    }

    private static Raster? Oldest()
    {
        Raster? oldest = null;
        foreach (var raster in All)
            oldest = oldest?.LastUsed <= raster.LastUsed ? oldest : raster;
        return oldest;
    }

    /// <summary>
    /// Sizes go in half octaves from the stage's own scale, so a picture at its own size is pixel exact.
    /// </summary>
    private static float Step(float scale, float stageScale) =>
        stageScale * MathF.Pow(2, MathF.Ceiling(2 * MathF.Log2(scale / (stageScale * MostStretch))) / 2);

    private static Raster Rasterise(VectorArtwork artwork, float scale)
    {
        var size = Vector2.Max(Vector2.Round(artwork.Size * scale), Vector2.One);
        using var surface = SKSurface.Create(new SKImageInfo((int)size.X + 2 * Rim, (int)size.Y + 2 * Rim));
        surface.Canvas.Translate(Rim, Rim);
        surface.Canvas.ClipRect(SKRect.Create(size.X, size.Y));
        surface.Canvas.Scale(size.X / artwork.Size.X, size.Y / artwork.Size.Y);
        Log.Guard(artwork.Paint, surface.Canvas);

        using var pixels = surface.PeekPixels();
        var inked = InkedPart(pixels);
        var part = new SKRect(
            (inked.Left - Rim) / size.X,
            (inked.Top - Rim) / size.Y,
            (inked.Right - Rim) / size.X,
            (inked.Bottom - Rim) / size.Y
        );
        var raster = new Raster(artwork, scale, surface.Snapshot(inked), part);
        artwork.Rasters.Add(raster);
        All.Add(raster);
        hasGrown = true;
        bytes += raster.Image.Info.BytesSize;
        return raster;
    }

    /// <summary>The part that is not clear, and a rim around it. Limbs and faces leave much clear.</summary>
    private static SKRectI InkedPart(SKPixmap pixels)
    {
        var (left, top, right, bottom) = (pixels.Width, pixels.Height, 0, 0);
        for (var y = 0; y < pixels.Height; y++)
        {
            var row = MemoryMarshal.Cast<byte, uint>(pixels.GetPixelSpan()[(y * pixels.RowBytes)..])[..pixels.Width];
            var first = row.IndexOfAnyExcept(0u);
            if (first < 0)
                continue;
            (left, right) = (Math.Min(left, first), Math.Max(right, row.LastIndexOfAnyExcept(0u) + 1));
            (top, bottom) = (Math.Min(top, y), y + 1);
        }

        return right == 0 ? new SKRectI(0, 0, 1, 1) : new SKRectI(left - Rim, top - Rim, right + Rim, bottom + Rim);
    }

    /// <param name="part">What the pixels cover of the picture, as shares of its width and height.</param>
    public sealed class Raster(VectorArtwork artwork, float scale, SKImage image, SKRect part)
    {
        public VectorArtwork Artwork => artwork;
        public float Scale => scale;
        public SKImage Image => image;
        public SKRect Part => part;
        public long LastUsed { get; set; }
    }
}
