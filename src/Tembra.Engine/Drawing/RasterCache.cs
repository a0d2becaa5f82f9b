using SkiaSharp;

namespace Tembra.Engine.Drawing;

/// <summary>Vector pictures as pixels, at the sizes shown. Past its bound, those unused for longest are dropped.</summary>
internal static class RasterCache
{
    private const long MostBytes = 48 << 20;

    /// <summary>What has not been drawn for a while, such as the last scene's backdrop, is kept only within a lower bound.</summary>
    private const long RestingBytes = 2 << 20;
    private const int DrawingsUntilStale = 60;
    private const float LongestSide = 4096;
    private const float ShortestSide = 16;

    /// <summary>How far a raster may be stretched or shrunk before a new one is made.</summary>
    private const float MostStretch = 1.07f;
    private const float MostShrink = 2.01f;

    private static readonly List<Raster> All = [];
    private static long bytes;
    private static long drawing;

    public static SKImage? Get(VectorArtwork artwork, float scale, float stageScale)
    {
        var longest = Math.Max(artwork.Size.X, artwork.Size.Y);
        scale = Math.Clamp(scale, ShortestSide / longest, LongestSide / longest);

        Raster? best = null;
        foreach (var raster in artwork.Rasters)
            if (
                scale <= raster.Scale * MostStretch
                && raster.Scale <= scale * MostShrink
                && !(best?.Scale < raster.Scale)
            )
                best = raster;

        if (best is null && !artwork.IsAvailable)
            return null;
        best ??= Rasterise(artwork, Math.Min(NextStep(scale, stageScale), LongestSide / longest));
        best.LastUsed = drawing;
        return best.Image;
    }

    /// <summary>Ends a drawing. What it used is kept even past the bound, or every frame would make it anew.</summary>
    public static void Trim()
    {
        DropDownTo(MostBytes, usedBefore: drawing);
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

    /// <summary>Sizes go in half octaves from the stage's own scale, so a picture at its own size is pixel exact.</summary>
    private static float NextStep(float scale, float stageScale) =>
        stageScale * MathF.Pow(2, MathF.Ceiling(2 * MathF.Log2(scale / stageScale) - 0.05f) / 2);

    private static Raster Rasterise(VectorArtwork artwork, float scale)
    {
        var size = Vector2.Max(Vector2.Round(artwork.Size * scale), Vector2.One);
        using var surface = SKSurface.Create(new SKImageInfo((int)size.X, (int)size.Y));
        surface.Canvas.Scale(size.X / artwork.Size.X, size.Y / artwork.Size.Y);
        Log.Guard(artwork.Paint, surface.Canvas);

        var raster = new Raster(artwork, scale, surface.Snapshot());
        artwork.Rasters.Add(raster);
        All.Add(raster);
        bytes += raster.Image.Info.BytesSize;
        return raster;
    }

    public sealed class Raster(VectorArtwork artwork, float scale, SKImage image)
    {
        public VectorArtwork Artwork => artwork;
        public float Scale => scale;
        public SKImage Image => image;
        public long LastUsed { get; set; }
    }
}
