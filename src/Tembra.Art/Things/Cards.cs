/*
 * Builds card sprites around a common body of thickness, rim and inner area. Blank makes an empty
 * card as a Holder, and the simple cards put their one item into it. Labelled needs two items, so
 * it paints the finished blank card and places both on top by itself. All coordinates have their
 * origin in the middle of the card.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Art.Things.Composed;

namespace Tembra.Art.Things;

/// <summary>Playing cards with a coloured rim: for letters, words, numerals and pictures.</summary>
public static class Cards
{
    private const float Side = 170;
    private const float Rim = 12;

    public static Sprite Letter(char letter, Hue? hue = null) => Blank(hue, 140).With($"{letter}");

    public static Sprite Numeral(int number, Hue? hue = null) => Blank(hue, 140).With(number);

    /// <summary>A wide card for a word or a sum.</summary>
    public static Sprite Word(string word, Hue? hue = null) => Blank(hue, 260, 126).With(word);

    public static Sprite Picture(Sprite picture, Hue? hue = null) => Blank(hue).With(picture);

    /// <summary>A picture with its word written under it.</summary>
    public static Sprite Labelled(Sprite picture, string word, Hue? hue = null)
    {
        var card = Blank(hue, 190, 230).Sprite;
        return Painted(
            $"{card.Name} with {picture.Name} and '{word}'",
            190,
            230,
            canvas =>
            {
                // The card goes first, as the rest lies on it. The picture spans -93 to 33 in
                // height and the word 45 to 85, both within the paper, which reaches from -103 to
                // 97.
                canvas.DrawFitted(card, Around(0, 0, 190, 230));
                canvas.DrawFitted(picture, Around(0, -30, 140, 126));
                canvas.DrawFitted(word, Around(0, 65, 138, 40));
            }
        );
    }

    /// <summary>
    /// The area for content is centred at -3 because the thickness of 6 at the bottom moves the
    /// paper up by half of that. A card of 170 by 170 has paper of 146 by 140 and leaves 129.2 by
    /// 124.4 for content.
    /// </summary>
    public static Holder Blank(Hue? hue = null, float width = Side, float height = Side)
    {
        hue ??= Hue.Blue;
        return new Holder(
            $"{hue} card {width}x{height}",
            width,
            height,
            Around(0, -3, width - 3.4f * Rim, height - 3.8f * Rim),
            s => s.Flat(Body(s, hue, width, height), new Ink(Palette.Paper))
        )
        {
            IsFlat = true,
        };
    }

    /// <summary>A card lying face down.</summary>
    public static Sprite Back(Hue? hue = null, float width = Side, float height = Side)
    {
        hue ??= Hue.Blue;
        return Drawn(
            $"{hue} card back {width}x{height}",
            width,
            height,
            s =>
            {
                var inner = Body(s, hue, width, height);
                s.Flat(inner, hue.Ink.Light(0.25f));
                s.Edge(inner, Ink.White, 4);
                // Measured by the shorter side, so that the star also fits a wide or a tall card.
                s.Flat(Star(0, 0, Math.Min(width, height) * 0.22f).Rounded(4), Ink.White);
            }
        );
    }

    /// <summary>Draws the card's thickness and rim, and gives the area within the rim.</summary>
    private static Form Body(Sketch s, Hue hue, float width, float height)
    {
        // Both boxes are this much lower than the card, and the dark one is shifted down by it, so
        // together they fill the height exactly. The dark one must be drawn first, or it would
        // cover the face.
        const float thickness = 6;
        var (left, top) = (-width / 2, -height / 2);
        s.Flat(Box(left, top + thickness, width, height - thickness, 24), hue.Ink.Dark(0.35f));
        s.Flat(Box(left, top, width, height - thickness, 24), hue.Ink);
        // Only returned, not drawn: Blank fills it with paper and Back with a lighter tint.
        return Box(left + Rim, top + Rim, width - 2 * Rim, height - thickness - 2 * Rim, 14);
    }
}
