using SkiaSharp;

namespace Tembra.App.Avatars.Photos;

/// <summary>The pixel work on photos. Each operation gives a new picture and leaves the old one as it is.</summary>
public static class PhotoPixels
{
    // Of a channel's 255: the most that is lifted to, and the lift.
    private const int luminMax = 204;
    private const int luminConst = 51;

    /// <summary>The largest square in the middle of a wide or a tall picture.</summary>
    public static SKImage CentredSquare(this SKImage picture)
    {
        var side = Math.Min(picture.Width, picture.Height);
        return Redrawn(
            picture,
            side,
            side,
            SKMatrix.CreateTranslation(side / 2 - picture.Width / 2, side / 2 - picture.Height / 2)
        );
    }

    public static SKImage MyFlipPixels(this SKImage picture) =>
        Redrawn(picture, picture.Width, picture.Height, SKMatrix.CreateScaleTranslation(-1, 1, picture.Width, 0));

    public static SKImage UpsideDown(this SKImage picture) =>
        Redrawn(picture, picture.Width, picture.Height, SKMatrix.CreateScaleTranslation(1, -1, 0, picture.Height));

    /// <summary>Turned clockwise by so many quarter turns.</summary>
    public static SKImage RotateTexture(this SKImage picture, int quarterTurns)
    {
        var (width, height) = quarterTurns % 2 == 0 ? (picture.Width, picture.Height) : (picture.Height, picture.Width);
        var turn = SKMatrix
            .CreateTranslation(-picture.Width / 2f, -picture.Height / 2f)
            .PostConcat(SKMatrix.CreateRotationDegrees(90 * quarterTurns))
            .PostConcat(SKMatrix.CreateTranslation(width / 2f, height / 2f));
        return Redrawn(picture, width, height, turn);
    }

    /// <summary>Stretched to a square by nearest-neighbour sampling.</summary>
    public static SKImage Resized(this SKImage picture, int side) =>
        Redrawn(picture, side, side, SKMatrix.CreateScale((float)side / picture.Width, (float)side / picture.Height));

    /// <summary>Lifts every pixel that is not bright already. It may run off the main thread.</summary>
    public static SKImage ApplyBrightness(this SKImage picture)
    {
        using var bitmap = SKBitmap.FromImage(picture);
        using var result = new SKBitmap(picture.Width, picture.Height);
        result.Pixels = [.. bitmap.Pixels.AsParallel().AsOrdered().Select(Brightened)];
        return SKImage.FromBitmap(result);
    }

    /// <summary>All three channels are lifted alike, or a face in good light would turn grey.</summary>
    private static SKColor Brightened(SKColor pixel)
    {
        var lift = Math.Clamp(luminMax - Math.Max(pixel.Red, Math.Max(pixel.Green, pixel.Blue)), 0, luminConst);
        return new((byte)(pixel.Red + lift), (byte)(pixel.Green + lift), (byte)(pixel.Blue + lift), pixel.Alpha);
    }

    private static SKImage Redrawn(SKImage picture, int width, int height, SKMatrix placing)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        surface.Canvas.SetMatrix(placing);
        surface.Canvas.DrawImage(picture, 0, 0, new SKSamplingOptions(SKFilterMode.Nearest));
        return surface.Snapshot();
    }
}
