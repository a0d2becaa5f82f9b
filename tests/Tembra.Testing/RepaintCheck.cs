using SkiaSharp;
using Tembra.Headless;

namespace Tembra.Testing;

/// <summary>
/// Follows a run as a window does, drawing only what has changed, and compares with the stage drawn whole: both must
/// have the same pixels. The window changes its size on the way.
/// </summary>
public sealed class RepaintCheck : IDisposable
{
    private const int FramesPerSize = 240;
    private const int FramesPerReachCheck = 10;

    /// <summary>
    /// Drawing in pieces shifts the line of a smooth edge a little. A shape that was cut off differs over an area.
    /// </summary>
    private const int ShadesOfShift = 12;
    private const int SideOfArea = 3;

    private static readonly SKSizeI[] Sizes = [new(640, 400), new(613, 401), new(700, 331), new(333, 444)];

    private readonly TestHost host;
    private readonly int framesPerDrawing;
    private SKBitmap inParts = new();
    private SKBitmap whole = new();
    private double pixelsDrawn;
    private int frames;

    /// <param name="framesPerDrawing">A busy computer passes over some frames, and a test can save time so.</param>
    public RepaintCheck(TestHost host, int framesPerDrawing = 1)
    {
        (this.host, this.framesPerDrawing) = (host, framesPerDrawing);
        host.Stepped += Follow;
    }

    /// <summary>How often the stage has been compared.</summary>
    public int Comparisons { get; private set; }

    /// <summary>The share of the window that had to be drawn in each frame, on average.</summary>
    public double ShareDrawn => pixelsDrawn / Comparisons;

    public void Dispose()
    {
        host.Stepped -= Follow;
        inParts.Dispose();
        whole.Dispose();
    }

    private void Follow(TimeSpan updating)
    {
        if (++frames % framesPerDrawing != 0)
            return;

        var size = Sizes[frames / FramesPerSize % Sizes.Length];
        if (inParts.Info.Size != size)
        {
            // While a window is pulled to another size its pictures stretch. They are sharp again in the next drawing.
            (inParts, whole) = (Resized(inParts, size), Resized(whole, size));
            Screen.Invalidate();
            Draw(inParts);
            return;
        }

        foreach (var part in Draw(inParts))
            pixelsDrawn += (double)part.Width * part.Height / (size.Width * size.Height);
        Screen.Invalidate();
        Draw(whole);
        Compare(inParts, shades: 0, side: 1, "was not drawn again");
        if (++Comparisons % FramesPerReachCheck != 0)
            return;

        using var canvas = new SKCanvas(inParts);
        host.Loop.Draw(canvas, size.Width, size.Height);
        Compare(inParts, ShadesOfShift, SideOfArea, "draws beyond its reach");
        whole.GetPixelSpan().CopyTo(inParts.GetPixelSpan());
    }

    private static SKBitmap Resized(SKBitmap old, SKSizeI size)
    {
        old.Dispose();
        return new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Opaque));
    }

    private IReadOnlyList<SKRectI> Draw(SKBitmap pixels)
    {
        using var canvas = new SKCanvas(pixels);
        return host.Loop.DrawChanges(canvas, pixels.Width, pixels.Height);
    }

    /// <summary>
    /// Looks for a square, of that many pixels a side, that is more than so many shades apart all over.
    /// </summary>
    private void Compare(SKBitmap other, int shades, int side, string fault)
    {
        if (whole.GetPixelSpan().SequenceEqual(other.GetPixelSpan()))
            return;

        for (var y = 0; y <= whole.Height - side; y++)
        for (var x = 0; x <= whole.Width - side; x++)
        {
            if (!IsApart(other, shades, new SKRectI(x, y, x + side, y + side)))
                continue;
            var stage = new Viewport(whole.Width, whole.Height).ToStage(new(x, y));
            throw new InvalidOperationException(
                $"Frame {frames}, {whole.Width} x {whole.Height}: something {fault} at ({x}, {y}). There: "
                    + string.Join(", ", World.FindAll<Renderer>().Where(thing => IsAt(thing, stage)))
            );
        }
    }

    private bool IsApart(SKBitmap other, int shades, SKRectI area)
    {
        for (var y = area.Top; y < area.Bottom; y++)
        for (var x = area.Left; x < area.Right; x++)
        {
            var place = y * whole.RowBytes + x * whole.BytesPerPixel;
            ReadOnlySpan<byte> one = whole.GetPixelSpan()[place..];
            ReadOnlySpan<byte> two = other.GetPixelSpan()[place..];
            if (
                Math.Abs(one[0] - two[0]) <= shades
                && Math.Abs(one[1] - two[1]) <= shades
                && Math.Abs(one[2] - two[2]) <= shades
            )
                return false;
        }
        return true;
    }

    private static bool IsAt(Renderer thing, Vector2 stage) =>
        thing.IsLive && thing.Bounds.Grown(0.3f).Contains(Camera.StageToWorld(stage, thing.Owner.ScreenSpace));
}
