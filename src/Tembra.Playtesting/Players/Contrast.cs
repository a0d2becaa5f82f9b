using SkiaSharp;

namespace Tembra.Playtesting.Players;

/// <summary>How clearly a thing stands out, judged by the stage's pixels with it and without it.</summary>
internal static class Contrast
{
    private const float PixelsPerUnit = Screen.PixelsPerUnit / 2;

    /// <summary>Pixels that differ less are no part of the thing.</summary>
    private const double Same = 0.01;

    /// <summary>A thing is known by its most distinct pixels, such as a contour or what a pale bubble holds.</summary>
    private const int DistinctPart = 4;

    private static readonly float[] Linear =
    [
        .. Enumerable.Range(0, 256).Select(channel => MathF.Pow((channel / 255f + 0.055f) / 1.055f, 2.4f)),
    ];

    /// <summary>Black on white is 1. Null if the thing shows nothing.</summary>
    public static double? Of(SceneObject thing, Bounds place)
    {
        var (width, height) = ((int)(place.Width * PixelsPerUnit), (int)(place.Height * PixelsPerUnit));
        var differences = Capture(_ => true)
            .Zip(Capture(other => !other.IsWithin(thing)), Vector3.Distance)
            .Where(difference => difference > Same)
            .OrderDescending()
            .ToList();
        return differences is [] ? null : differences.Take(differences.Count / DistinctPart + 1).Average();

        Vector3[] Capture(Func<SceneObject, bool> includes)
        {
            using var image = RenderTarget.CaptureWhere(place, width, height, includes);
            using var pixels = SKBitmap.FromImage(image);
            return Array.ConvertAll(pixels.Pixels, Perceived);
        }
    }

    /// <summary>The colour in Oklab, where equal distances look equally far apart.</summary>
    private static Vector3 Perceived(SKColor color)
    {
        var (r, g, b) = (Linear[color.Red], Linear[color.Green], Linear[color.Blue]);
        var l = MathF.Cbrt(0.4122215f * r + 0.5363325f * g + 0.0514460f * b);
        var m = MathF.Cbrt(0.2119035f * r + 0.6806995f * g + 0.1073970f * b);
        var s = MathF.Cbrt(0.0883025f * r + 0.2817188f * g + 0.6299787f * b);
        return new(
            0.2104543f * l + 0.7936178f * m - 0.0040720f * s,
            1.9779985f * l - 2.4285922f * m + 0.4505937f * s,
            0.0259040f * l + 0.7827718f * m - 0.8086758f * s
        );
    }
}
