using SkiaSharp;

namespace Tembra.Engine.Drawing;

/// <summary>Pictures to and from the bytes of PNG and JPEG files.</summary>
public static class ImageCodec
{
    /// <summary>A small file can claim a size that would exhaust memory once decoded.</summary>
    public const long MostPixels = 50_000_000;

    public static byte[] ToPng(SKImage image) => Encode(image, SKEncodedImageFormat.Png, 100);

    public static byte[] ToJpeg(SKImage image, int quality = 75) => Encode(image, SKEncodedImageFormat.Jpeg, quality);

    /// <summary>Null when the bytes are no picture, are cut short, or hold one that is too large.</summary>
    public static SKImage? Decode(byte[] bytes)
    {
        using var data = SKData.CreateCopy(bytes);
        using var codec = SKCodec.Create(data);
        if (codec is null || (long)codec.Info.Width * codec.Info.Height > MostPixels)
            return null;

        using var trial = new SKBitmap(new SKImageInfo(codec.Info.Width, codec.Info.Height));
        if (codec.GetPixels(trial.Info, trial.GetPixels()) != SKCodecResult.Success)
            return null;

        // Only this way of decoding turns a photo as its camera noted.
        return codec.EncodedOrigin == SKEncodedOrigin.TopLeft
            ? SKImage.FromBitmap(trial)
            : SKImage.FromEncodedData(data)?.ToRasterImage(ensurePixelData: true);
    }

    public static SKImage Resize(SKImage image, int width, int height) =>
        Sprite.FromImage("resized", image).ToImage(width, height);

    private static byte[] Encode(SKImage image, SKEncodedImageFormat format, int quality)
    {
        using var data = image.Encode(format, quality);
        return data.ToArray();
    }
}
