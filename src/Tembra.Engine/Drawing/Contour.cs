using System.Collections.Concurrent;
using SkiaSharp;

namespace Tembra.Engine.Drawing;

/// <summary>A soft outline round whatever is painted.</summary>
/// <param name="width">In the units of the canvas.</param>
/// <param name="tone">
/// From the colour that it runs along, its own. Red, green and blue must not depend on each other.
/// </param>
public sealed class Contour(float width, Func<SKColor, SKColor> tone)
{
    /// <summary>In pixels of the device. A finer one would break up into specks.</summary>
    private const float Finest = 0.85f;

    /// <summary>How far the line reaches outwards, in its own widths.</summary>
    private const float Reach = 1.5f;

    /// <summary>Widths for small pictures go in steps of this size, so that there are few.</summary>
    private const float Step = 0.25f;

    /// <summary>How many times its own width it gets at most, on what is hardly to be seen.</summary>
    private const float MostGrowth = 8;

    private readonly ConcurrentDictionary<float, SKPaint> layers = new();

    /// <summary>
    /// What is painted until the result is disposed gets the outline. To leave room for it within a picture of that
    /// size, all of that is a little smaller.
    /// </summary>
    public IDisposable Begin(SKCanvas canvas, Vector2 size)
    {
        var scope = new Scope(canvas, canvas.SaveCount);
        var shown = WidthOn(canvas.TotalMatrix);
        var layer = layers.GetOrAdd(shown, each => new SKPaint { ImageFilter = Around(each, tone) });
        canvas.SaveLayer(SKRect.Create(size.X, size.Y), layer);
        var room = Reach * shown;
        canvas.Translate(room, room);
        canvas.Scale(1 - 2 * room / size.X, 1 - 2 * room / size.Y);
        return scope;
    }

    private float WidthOn(SKMatrix canvas)
    {
        var scale = MathF.Sqrt(Math.Abs(canvas.ScaleX * canvas.ScaleY - canvas.SkewX * canvas.SkewY));
        return Math.Clamp(MathF.Ceiling(Finest / scale / Step) * Step, width, MostGrowth * width);
    }

    /// <summary>A blurred copy, of which only a thin band is kept, lies under the picture.</summary>
    private static SKImageFilter Around(float width, Func<SKColor, SKColor> tone)
    {
        SKColor[] greys =
        [
            .. Enumerable.Range(0, 256).Select(value => new SKColor((byte)value, (byte)value, (byte)value)),
        ];
        SKColor[] tones = [.. greys.Select(tone)];
        byte[] same = [.. greys.Select(grey => grey.Red)];

        // Glass and wings are outlined like anything else, but glow and shade are not.
        using var solid = SKColorFilter.CreateTable(Alphas(alpha => Ramp(alpha, 0.15f, 0.5f)), same, same, same);

        // Well inside there is none, for it would tint what can be seen through.
        using var band = SKColorFilter.CreateTable(
            Alphas(alpha => Ramp(alpha, 0.11f, 0.21f) * Ramp(alpha, 0.95f, 0.7f)),
            tones.Select(color => color.Red).ToArray(),
            tones.Select(color => color.Green).ToArray(),
            tones.Select(color => color.Blue).ToArray()
        );
        var blurred = SKImageFilter.CreateBlur(width, width, SKImageFilter.CreateColorFilter(solid));
        return SKImageFilter.CreateMerge(SKImageFilter.CreateColorFilter(band, blurred), null);
    }

    private static float Ramp(float value, float from, float to) => Math.Clamp((value - from) / (to - from), 0, 1);

    private static byte[] Alphas(Func<float, float> map) =>
        [.. Enumerable.Range(0, 256).Select(value => (byte)MathF.Round(255 * map(value / 255f)))];

    private sealed class Scope(SKCanvas canvas, int depth) : IDisposable
    {
        public void Dispose()
        {
            canvas.RestoreToCount(depth);

            // Skia would keep up to 128 MB of filtered pictures, none of which is ever asked for again.
            SKGraphics.PurgeResourceCache();
        }
    }
}
