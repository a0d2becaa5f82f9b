/*
 * Renders sprites to bitmaps and measures them for the other tests: Of draws, Coverage and Patches
 * examine the pixels of a sprite, and Contrast compares two colours.
 */
using SkiaSharp;

namespace Tembra.Art.Tests.Things;

/// <summary>Looks at what a sprite really draws.</summary>
internal static class Pixels
{
    /// <summary>
    /// Draws at the sprite's own pixel size, cut to whole pixels. The caller disposes the bitmap.
    /// </summary>
    public static SKBitmap Of(Sprite sprite)
    {
        using var image = sprite.ToImage((int)sprite.PixelSize.X, (int)sprite.PixelSize.Y);
        return SKBitmap.FromImage(image);
    }

    /// <summary>The share of its area that is painted.</summary>
    public static double Coverage(Sprite sprite)
    {
        using var bitmap = Of(sprite);
        // A half transparent pixel counts as half a painted one.
        return bitmap.Pixels.Average(pixel => pixel.Alpha / 255.0);
    }

    /// <summary>How many separate patches of a colour it shows.</summary>
    public static int Patches(Sprite sprite, SKColor color)
    {
        using var bitmap = Of(sprite);
        // Only exact matches count, so blended edge pixels belong to no patch.
        var left = bitmap.Pixels.Index().Where(pixel => pixel.Item == color).Select(pixel => pixel.Index).ToHashSet();
        var patches = 0;
        // Each round starts at some pixel that is left and removes all that is connected with it,
        // so the number of rounds is the number of patches.
        for (; left.Count > 0; patches++)
        {
            var open = new Stack<int>([left.First()]);
            while (open.TryPop(out var at))
            {
                // Remove fails for a pixel of another colour, one already visited or an index
                // outside the picture, so neighbours can be pushed unchecked and the fill still
                // ends.
                if (left.Remove(at))
                    Array.ForEach([at - 1, at + 1, at - bitmap.Width, at + bitmap.Width], open.Push);
            }
        }
        return patches;
    }

    public static double Contrast(SKColor one, SKColor other)
    {
        // The added 0.05 keeps the divisor above zero for black, and the larger value goes on top,
        // so the order of the colours doesn't matter.
        var (a, b) = (Luminance(one) + 0.05, Luminance(other) + 0.05);
        return Math.Max(a, b) / Math.Min(a, b);
    }

    private static double Luminance(SKColor color) =>
        0.2126 * Linear(color.Red) + 0.7152 * Linear(color.Green) + 0.0722 * Linear(color.Blue);

    /// <summary>
    /// Undoes the gamma curve of the screen: a channel of 128 gives about 0.22 of the light, not
    /// half.
    /// </summary>
    private static double Linear(byte channel) => Math.Pow((channel / 255.0 + 0.055) / 1.055, 2.4);
}
