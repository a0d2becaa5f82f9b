using SkiaSharp;

namespace Tembra.App.Avatars.Photos;

/// <summary>Reads the picture that an adult has chosen, and writes the finished photo.</summary>
public static class PhotoFile
{
    /// <summary>The side of a saved photo, and the most that a chosen one keeps of its longer side.</summary>
    public const int Side = 512;

    public const long MostBytes = 40 << 20;
    public const string NotAPicture = "That file could not be read as a picture. Please choose a JPEG or PNG photo.";
    public const string TooLarge = "That picture is too large. Please choose one under 40 MB and 50 megapixels.";

    private const int JpegQuality = 75;

    /// <summary>The picture, or else what to tell the adult. It may run off the main thread.</summary>
    public static (SKImage? Picture, string Problem) Load(string path)
    {
        try
        {
            if (new FileInfo(path).Length > MostBytes)
                return (null, TooLarge);

            var bytes = File.ReadAllBytes(path);
            var claimed = bytes.Length == 0 ? default : SKBitmap.DecodeBounds(bytes);
            if ((long)claimed.Width * claimed.Height > ImageCodec.MostPixels)
                return (null, TooLarge);

            using var picture = claimed.IsEmpty ? null : ImageCodec.Decode(bytes);
            return picture is null ? (null, NotAPicture) : (Reduced(picture), "");
        }
        catch (Exception problem) when (AtomicFile.IsDiskFailure(problem))
        {
            return (null, NotAPicture);
        }
    }

    /// <summary>
    /// Writes it under a new name in the data folder, and gives the path. Any that was left there goes.
    /// </summary>
    public static string Save(SKImage photo)
    {
        CommonUtils.DeleteFilesLike(Settings.LocalDataPath, "Photo*-*.jpeg");
        var path = Path.Combine(Settings.LocalDataPath, $"Photo{Guid.NewGuid()}.jpeg");
        Write(path, photo);
        return path;
    }

    public static void Write(string path, SKImage photo) =>
        AtomicFile.Write(path, ImageCodec.ToJpeg(photo, JpegQuality));

    private static SKImage Reduced(SKImage picture)
    {
        var scale = Math.Min(1, (double)Side / Math.Max(picture.Width, picture.Height));
        int Scaled(int length) => Math.Max(1, (int)Math.Round(length * scale));
        return ImageCodec.Resize(picture, Scaled(picture.Width), Scaled(picture.Height));
    }
}
