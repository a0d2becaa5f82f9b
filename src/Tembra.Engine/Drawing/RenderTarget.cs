using SkiaSharp;

namespace Tembra.Engine.Drawing;

/// <summary>An off-screen picture that keeps what is painted on it, and that a sprite can show as it changes.</summary>
public sealed class RenderTarget : IDisposable
{
    private static int looks;

    private readonly SKSurface surface;
    private int look;
    private SKImage? shown;

    public RenderTarget(int width, int height)
    {
        (Width, Height) = (width, height);
        surface = SKSurface.Create(new SKImageInfo(width, height));
        Sprite = new Sprite("render target", new LiveArtwork(this));
    }

    public int Width { get; }
    public int Height { get; }

    /// <summary>Always shows the target as it is now.</summary>
    public Sprite Sprite { get; }

    /// <summary>A picture of one region of the world, or of only one object's tree in it, on a clear ground.</summary>
    public static SKImage Capture(Bounds region, int width, int height, SceneObject? only = null) =>
        CaptureWhere(region, width, height, thing => only is null || thing.IsWithin(only));

    /// <summary>The same, of the objects that pass a test.</summary>
    public static SKImage CaptureWhere(Bounds region, int width, int height, Func<SceneObject, bool> includes)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        new Painter().DrawRegion(surface.Canvas, region, width, height, includes);
        return surface.Snapshot();
    }

    /// <summary>Paints on it, in its own pixels with y down.</summary>
    public void Paint(Action<SKCanvas> paint)
    {
        // While an image of the surface exists, painting would first copy all of it.
        shown?.Dispose();
        shown = null;
        var depth = surface.Canvas.Save();
        paint(surface.Canvas);
        surface.Canvas.RestoreToCount(depth);
        look = ++looks;
        GameLoop.Wake();
    }

    public void Clear(Color color) => Paint(canvas => canvas.Clear(color));

    /// <summary>A copy of the picture, which the caller owns.</summary>
    public SKImage Snapshot()
    {
        using var pixels = surface.PeekPixels();
        return SKImage.FromPixelCopy(pixels);
    }

    public void Dispose()
    {
        shown?.Dispose();
        surface.Dispose();
    }

    private sealed class LiveArtwork(RenderTarget target) : ImageArtwork
    {
        public override int Look => target.look;

        protected override SKImage Image => target.shown ??= target.surface.Snapshot();
    }
}
