using SkiaSharp;
using Tembra.Art.Sketching;
using Tembra.Art.Type;

namespace Tembra.Art.Things;

/// <summary>Letters, words, numerals and sums as pictures, in the type that children learn from.</summary>
public static class Lettering
{
    private const float UsualSize = 96;

    /// <summary>A line's height for each pixel of type size: room for the tail of a g and the tilde of an Ñ.</summary>
    private const float LineHeight = 1.25f;

    /// <summary>Below the tail of a g.</summary>
    private const float UnderlineLevel = 0.55f * UsualSize;

    private static readonly Color LitInk = Color.Hex("#C2185B");

    /// <summary>Bare text. Every text of one size is equally high and shares its baseline.</summary>
    /// <param name="among">
    /// Words that it stands beside. All take the room of the widest, so that cards show them equally large.
    /// </param>
    public static Sprite Of(string text, Color? color = null, float size = UsualSize, params IEnumerable<string> among)
    {
        var ink = color ?? Palette.Text;
        var width = among.Append(text).Max(word => Fonts.LearningBold.Measure(word, size).X) + size / 4;
        return Composed.Painted(
            FormattableString.Invariant(
                $"text {text} {size} {(SKColor)ink}{string.Concat(among.Select(word => $" {word}"))}"
            ),
            width,
            size * LineHeight,
            canvas => Fonts.LearningBold.DrawCentered(canvas, text, 0, 0, size, ink)
        );
    }

    /// <summary>Whether two pictures are bare text, and say different things.</summary>
    public static bool Differs(Sprite one, Sprite other) =>
        TextOf(one) is { } text && TextOf(other) is { } otherText && text != otherText;

    /// <summary>
    /// Bare text gets a light rim, so that it can be read before any scenery. Other pictures stay as they are.
    /// </summary>
    public static Sprite Readable(this Sprite picture)
    {
        const float Rim = 6;
        if (TextOf(picture) is null)
            return picture;
        var size = picture.PixelSize;
        return Composed.Painted(
            $"{picture.Name} in a rim",
            size.X + 2 * Rim,
            size.Y + 2 * Rim,
            canvas => canvas.DrawRimmed(picture, Rim, Palette.Paper)
        );
    }

    /// <summary>The same text with one letter lit and underlined.</summary>
    public static Sprite Lit(string text, int letter)
    {
        var (plain, left) = (Of(text), Fonts.LearningBold.Measure(text, UsualSize).X / -2);
        var (start, end) = (Edge(letter), Edge(letter + 1));
        return Composed.Painted(
            $"{plain.Name} with letter {letter} lit",
            plain.PixelSize.X,
            plain.PixelSize.Y,
            canvas =>
            {
                Fonts.LearningBold.DrawCentered(canvas, text, 0, 0, UsualSize, Palette.Text);
                canvas.ClipRect(new SKRect(start, -UsualSize, end, UsualSize));
                Fonts.LearningBold.DrawCentered(canvas, text, 0, 0, UsualSize, LitInk);
                new Sketch(canvas).Flat(Forms.Box(start + 4, UnderlineLevel, end - start - 8, 6, 3), new Ink(LitInk));
            }
        );

        float Edge(int count) => left + Fonts.LearningBold.Measure(text[..count], UsualSize).X;
    }

    public static Sprite Of(int number, Color? color = null, float size = UsualSize) => Of($"{number}", color, size);

    /// <summary>Draws text as large as the box allows.</summary>
    internal static void DrawFitted(this SKCanvas canvas, string text, SKRect box)
    {
        var size = box.Height * 0.92f;
        Fonts.LearningBold.DrawCentered(canvas, text, box.MidX, box.MidY - size * 0.03f, size, Palette.Text, box.Width);
    }

    /// <summary>What a picture of bare text says; null for any other.</summary>
    public static string? TextOf(Sprite picture) =>
        picture.Name.StartsWith("text ") && !picture.Name.Contains(" on ") ? picture.Name.Split(" with ")[0] : null;
}
