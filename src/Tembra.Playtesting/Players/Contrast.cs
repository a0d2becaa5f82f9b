using SkiaSharp;

namespace Tembra.Playtesting.Players;

/// <summary>How clearly a thing stands out, judged by the pixels along its edge with it and without it.</summary>
internal static class Contrast
{
    private const float Margin = 0.1f;

    /// <summary>The width of the edge, in stage pixels. It takes in a contour and some of the paint inside.</summary>
    private const int Edge = 5;

    /// <summary>Pixels that differ less are no part of the thing.</summary>
    private const double Same = 0.01;

    /// <summary>Black on white is 1. Null if the thing shows nothing.</summary>
    public static double? Of(SceneObject thing, Bounds place)
    {
        var region = place.Grown(Margin);
        var size = new SKSizeI((int)(region.Width * Screen.PixelsPerUnit), (int)(region.Height * Screen.PixelsPerUnit));
        var (shown, behind) = (Capture(_ => true), Capture(other => !other.IsWithin(thing)));
        bool IsThing(int x, int y) => x >= 0 && y >= 0 && x < size.Width && y < size.Height && Difference(x, y) > Same;
        double Difference(int x, int y) => Vector3.Distance(shown[x, y], behind[x, y]);

        return (
            from x in Enumerable.Range(0, size.Width)
            from y in Enumerable.Range(0, size.Height)
            where IsThing(x, y)
            where !IsThing(x - Edge, y) || !IsThing(x + Edge, y) || !IsThing(x, y - Edge) || !IsThing(x, y + Edge)
            select (double?)Difference(x, y)
        ).Average();

        Vector3[,] Capture(Func<SceneObject, bool> includes)
        {
            using var image = RenderTarget.CaptureWhere(region, size.Width, size.Height, includes);
            using var pixels = SKBitmap.FromImage(image);
            var colors = new Vector3[size.Width, size.Height];
            foreach (var (index, pixel) in pixels.Pixels.Index())
                colors[index % size.Width, index / size.Width] = Perceived(pixel);
            return colors;
        }
    }

    /// <summary>The colour in Oklab, where equal distances look equally far apart.</summary>
    private static Vector3 Perceived(SKColor color)
    {
        var (r, g, b) = (Linear(color.Red), Linear(color.Green), Linear(color.Blue));
        var l = MathF.Cbrt(0.4122215f * r + 0.5363325f * g + 0.0514460f * b);
        var m = MathF.Cbrt(0.2119035f * r + 0.6806995f * g + 0.1073970f * b);
        var s = MathF.Cbrt(0.0883025f * r + 0.2817188f * g + 0.6299787f * b);
        return new(
            0.2104543f * l + 0.7936178f * m - 0.0040720f * s,
            1.9779985f * l - 2.4285922f * m + 0.4505937f * s,
            0.0259040f * l + 0.7827718f * m - 0.8086758f * s
        );
    }

    private static float Linear(byte channel) => MathF.Pow((channel / 255f + 0.055f) / 1.055f, 2.4f);
}
