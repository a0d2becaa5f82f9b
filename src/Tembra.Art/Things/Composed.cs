using System.Globalization;
using SkiaSharp;
using Tembra.Art.Sketching;

namespace Tembra.Art.Things;

/// <summary>Makes pictures from code. A name stands for one picture, so asking again gives the same sprite.</summary>
public static class Composed
{
    private const string Times = " x";

    /// <summary>Doubles the opacity, which fills the seams where two parts of a picture meet.</summary>
    private static readonly SKColorFilter Solid = SKColorFilter.CreateColorMatrix([
        1,
        0,
        0,
        0,
        0,
        0,
        1,
        0,
        0,
        0,
        0,
        0,
        1,
        0,
        0,
        0,
        0,
        0,
        2,
        0,
    ]);

    private static readonly WeakCache<(string Name, float Width, float Height), Sprite> Known = new();

    /// <summary>A picture drawn in stage pixels about its middle, with y down.</summary>
    public static Sprite Drawn(
        string name,
        float width,
        float height,
        Action<Sketch> draw,
        Posture posture = Posture.Stands
    ) => Painted(name, width, height, canvas => draw(new Sketch(canvas)), posture);

    /// <inheritdoc cref="Drawn"/>
    public static Sprite Painted(
        string name,
        float width,
        float height,
        Action<SKCanvas> paint,
        Posture posture = Posture.Stands
    ) =>
        Known.Keep(
            (name, width, height),
            Sprite
                .Painted(
                    name,
                    width,
                    height,
                    canvas =>
                    {
                        canvas.Translate(width / 2, height / 2);
                        paint(canvas);
                    }
                )
                .Resting(posture)
        );

    /// <summary>What it is a picture of, at whatever scale.</summary>
    public static string Subject(this Sprite picture)
    {
        var end = picture.Name.LastIndexOf(Times, StringComparison.Ordinal);
        return end > 0 && float.TryParse(picture.Name.AsSpan(end + Times.Length), CultureInfo.InvariantCulture, out _)
            ? picture.Name[..end]
            : picture.Name;
    }

    /// <summary>The picture scaled by a factor: the small, middle and big bear of a lesson on size.</summary>
    public static Sprite Scaled(this Sprite picture, float factor)
    {
        var size = picture.PixelSize * factor;
        return Painted(
            FormattableString.Invariant($"{picture.Name}{Times}{factor}"),
            size.X,
            size.Y,
            canvas => canvas.DrawFitted(picture, Around(0, 0, size.X, size.Y))
        );
    }

    /// <summary>
    /// A slanting picture turned until it lies or stands straight, in a box of that many stage pixels.
    /// </summary>
    public static Sprite Turned(
        this Sprite picture,
        float degrees,
        float width,
        float height,
        Posture posture = Posture.Stands
    ) =>
        Painted(
            FormattableString.Invariant($"{picture.Name} turned by {degrees}"),
            width,
            height,
            canvas =>
            {
                canvas.RotateDegrees(degrees);
                canvas.DrawFitted(picture, Around(0, 0, picture.PixelSize.X, picture.PixelSize.Y));
            },
            posture
        );

    /// <summary>
    /// The picture's outline filled with one colour: a shadow to match, or the place where it belongs.
    /// </summary>
    public static Sprite Silhouette(this Sprite picture, Color? color = null)
    {
        SKColor fill = color ?? Palette.Text;
        var size = picture.PixelSize;
        return Painted(
            $"{picture.Name} silhouette {fill}",
            size.X,
            size.Y,
            canvas =>
            {
                using var filled = SKColorFilter.CreateBlendMode(fill, SKBlendMode.SrcIn);
                using var filter = SKColorFilter.CreateCompose(filled, Solid);
                using var paint = new SKPaint { ColorFilter = filter };
                canvas.SaveLayer(paint);
                canvas.DrawFitted(picture, Around(0, 0, size.X, size.Y));
                canvas.Restore();
            }
        );
    }

    /// <summary>A picture with a rim of one colour all round it, in its middle.</summary>
    public static void DrawRimmed(this SKCanvas canvas, Sprite picture, float rim, Color color)
    {
        const int Turns = 16;
        var size = picture.PixelSize;
        using var tint = SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn);
        using var paint = new SKPaint { ColorFilter = tint };
        canvas.SaveLayer(paint);
        for (var turn = 0; turn < Turns; turn++)
        {
            var (sin, cos) = MathF.SinCos(turn * MathF.Tau / Turns);
            picture.Draw(canvas, Around(rim * cos, rim * sin, size.X, size.Y));
        }
        canvas.Restore();
        picture.Draw(canvas, Around(0, 0, size.X, size.Y));
    }

    /// <summary>Draws a picture as large as fits the box, in its middle and undistorted.</summary>
    public static void DrawFitted(this SKCanvas canvas, Sprite picture, SKRect box) =>
        picture.Draw(canvas, box.AspectFit(new SKSize(picture.PixelSize.X, picture.PixelSize.Y)));

    /// <summary>The box of that size whose middle is (x, y).</summary>
    public static SKRect Around(float x, float y, float width, float height) =>
        SKRect.Create(x - width / 2, y - height / 2, width, height);
}
