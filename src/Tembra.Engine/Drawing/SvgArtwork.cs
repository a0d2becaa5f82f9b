/*
 * Paints an SVG whose markup comes from a delegate, over an asset or a string. Size and picture
 * take separate paths: Size searches the text with a pattern once and keeps the answer, while
 * IsAvailable and Paint go through Picture, which parses the markup. A successful parse is kept,
 * but a failed one is tried again at the next call and logged only the first time.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using SkiaSharp;
using Svg.Skia;

namespace Tembra.Engine.Drawing;

/// <summary>An SVG picture. Measuring it reads only its viewBox; it is parsed when first painted.</summary>
internal sealed partial class SvgArtwork : VectorArtwork
{
    private readonly string name;
    private readonly Func<string?> read;
    private readonly float? height;
    private readonly Lazy<Vector2> size;
    private SKPicture? parsed;
    private bool reported;

    private SvgArtwork(string name, Func<string?> read, float? height) =>
        (this.name, this.read, this.height, size) = (name, read, height, new(Measure));

    public string? AssetPath { get; private init; }

    /// <summary>Drawn within the picture's size, which it leaves as it is.</summary>
    public Contour? Contour { get; private init; }

    public override Vector2 Size => size.Value;

    public override bool IsAvailable => Picture is not null;

    private SKPicture? Picture => parsed ??= Parse();

    public static SvgArtwork FromAsset(string path, float height, Contour? contour) =>
        new(path, () => Assets.ReadText(path), height) { AssetPath = path, Contour = contour };

    public static SvgArtwork FromMarkup(string name, string markup) => new(name, () => markup, null);

    public override void Paint(SKCanvas canvas)
    {
        // A listing canvas is served before Picture is touched, so nothing is parsed for it.
        if (canvas is FileListingCanvas listing)
        {
            listing.Note(AssetPath);
            return;
        }
        if (Picture is not { } picture)
            return;
        using var outline = Contour?.Begin(canvas, Size);
        // The later call acts on the picture first: its corner moves to the origin, and then it is
        // stretched to Size.
        canvas.Scale(Size.X / picture.CullRect.Width, Size.Y / picture.CullRect.Height);
        canvas.Translate(-picture.CullRect.Left, -picture.CullRect.Top);
        canvas.DrawPicture(picture);
    }

    private Vector2 Measure()
    {
        var box = ViewBox().Match(read() ?? "");
        var natural = box.Success ? new Vector2(Number(box.Groups[1]), Number(box.Groups[2])) : new Vector2(100);
        // Without a height the factor is 1. A viewBox of 200 by 100 and a height of 50 give 0.5,
        // so 100 by 50.
        return natural * (height / natural.Y ?? 1);

        static float Number(Group digits) => float.Parse(digits.ValueSpan, CultureInfo.InvariantCulture);
    }

    /// <summary>Only the picture is kept: the document that it was made from is many times as large.</summary>
    private SKPicture? Parse()
    {
        // Stands unless an exception replaces it, so it also covers markup that yields an empty
        // picture.
        var problem = "is missing";
        try
        {
            if (read() is { } markup && new SKSvg().FromSvg(markup) is { CullRect.IsEmpty: false } picture)
                return picture;
        }
        catch (Exception exception)
        {
            problem = $"is damaged: {exception.Message}";
        }

        if (!reported)
            Log.Error($"The picture {name} {problem}");
        reported = true;
        return null;
    }

    [GeneratedRegex("""viewBox=["'][-\d.]+[ ,]+[-\d.]+[ ,]+(\d+\.?\d*)[ ,]+(\d+\.?\d*)""")]
    private static partial Regex ViewBox();
}
