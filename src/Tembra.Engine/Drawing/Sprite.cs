using SkiaSharp;

namespace Tembra.Engine.Drawing;

/// <summary>
/// A picture with a size and a pivot. It never changes, and costs nothing until it is measured or drawn, which may
/// happen on any thread.
/// </summary>
public sealed class Sprite
{
    private readonly float magnification;

    /// <summary>Null if its shape tells.</summary>
    private readonly Posture? posture;

    private Sprite(string name, Artwork artwork, Vector2 pivot, float magnification, Posture? posture)
    {
        (Name, Artwork, Pivot) = (name, artwork, pivot);
        (this.magnification, this.posture) = (magnification, posture);
    }

    internal Sprite(string name, Artwork artwork)
        : this(name, artwork, new Vector2(0.5f), 1, Posture.Stands) { }

    public string Name { get; }

    /// <summary>The point that sits on the object: (0, 0) is bottom left and (1, 1) top right.</summary>
    public Vector2 Pivot { get; }

    /// <summary>In stage pixels.</summary>
    public Vector2 PixelSize => Artwork.Size * magnification;

    /// <summary>In units.</summary>
    public Vector2 Size => PixelSize / Screen.PixelsPerUnit;

    /// <summary>In units, around the pivot.</summary>
    public Bounds Bounds => new(-Pivot * Size, (Vector2.One - Pivot) * Size);

    /// <summary>What is painted of it, in units around the pivot. Most pictures leave clear edges.</summary>
    public Bounds PaintedBounds => Placed(Artwork.Painted.Whole);

    /// <summary>
    /// The lowest painted part, which touches the ground. Null for a picture that has a patch of shade of its own.
    /// </summary>
    public Bounds? Foot => Artwork.Painted.Foot is { } foot ? Placed(foot) : null;

    /// <summary>The legs of something wide, if it stands on any. They may be a board's two posts.</summary>
    public IEnumerable<Bounds> Legs => Artwork.Painted.Legs.Select(Placed);

    /// <summary>Unless it was told, a thing lies if its middle is not over its foot: it would fall over.</summary>
    public Posture Posture =>
        posture
        ?? (
            Foot is { } foot && Math.Abs(foot.Center.X - PaintedBounds.Center.X) > foot.Width / 2
                ? Posture.Lies
                : Posture.Stands
        );

    /// <summary>Its whole box but for any clear edge under its foot, in units around the pivot.</summary>
    public Bounds AboveFeet => Bounds with { Min = Bounds.Min with { Y = PaintedBounds.Min.Y } };

    /// <summary>A number that changes with the picture, where that is one that is still being painted.</summary>
    public int Look => Artwork.Look;

    internal Artwork Artwork { get; }

    /// <summary>From an SVG file of the content. One that is missing or damaged is logged and draws nothing.</summary>
    /// <param name="contour">What draws an outline round it, if anything does.</param>
    public static Sprite Svg(string assetPath, float heightInPixels, Contour? contour = null) =>
        new(Path.GetFileNameWithoutExtension(assetPath), SvgArtwork.FromAsset(assetPath, heightInPixels, contour));

    /// <summary>From SVG markup, whose viewBox gives its size in stage pixels.</summary>
    public static Sprite SvgText(string name, string markup) => new(name, SvgArtwork.FromMarkup(name, markup));

    /// <summary>Drawn by code, in stage pixels with y down, again for each size at which it is shown.</summary>
    public static Sprite Painted(string name, float width, float height, Action<SKCanvas> paint) =>
        new(name, new PaintedArtwork(new Vector2(width, height), paint));

    /// <summary>A photo or capture, one stage pixel to each of its own.</summary>
    public static Sprite FromImage(string name, SKImage image) => new(name, new StillArtwork(image));

    public Sprite WithPivot(float x, float y) => new(Name, Artwork, new Vector2(x, y), magnification, posture);

    /// <summary>The same picture of something that rests in that way. Null leaves it to its shape.</summary>
    public Sprite Resting(Posture? way) => new(Name, Artwork, Pivot, magnification, way);

    /// <summary>With its pivot where it touches the ground, whatever clear edge lies below.</summary>
    public Sprite OnItsFeet() => WithPivot(0.5f, Artwork.Painted.Whole.Min.Y);

    /// <summary>The same picture, as large as fits a box of that many units.</summary>
    public Sprite Fitted(float width, float height) =>
        new(Name, Artwork, Pivot, magnification * Math.Min(width / Size.X, height / Size.Y), posture);

    /// <summary>Stretches it over a rectangle of a canvas whose y runs down, as part of another picture.</summary>
    public void Draw(SKCanvas canvas, SKRect rectangle)
    {
        var depth = canvas.Save();
        canvas.Translate(rectangle.Left, rectangle.Top);
        canvas.Scale(rectangle.Width / Artwork.Size.X, rectangle.Height / Artwork.Size.Y);
        Artwork.Paint(canvas);
        canvas.RestoreToCount(depth);
    }

    public SKImage ToImage(int width, int height)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        Draw(surface.Canvas, SKRect.Create(width, height));
        return surface.Snapshot();
    }

    /// <summary>The content files that it shows, also as part of a painted picture.</summary>
    public IReadOnlySet<string> ListAssets()
    {
        using var canvas = new FileListingCanvas();
        Artwork.Paint(canvas);
        return canvas.Files;
    }

    /// <summary>A polygon around what it shows, in units around the pivot.</summary>
    public Vector2[] TraceOutline() => SpriteOutline.Trace(this);

    public override string ToString() => Name;

    private Bounds Placed(Bounds shares) => new(Bounds.Min + Size * shares.Min, Bounds.Min + Size * shares.Max);
}
