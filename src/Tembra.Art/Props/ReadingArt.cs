/*
 * Draws surfaces for words and stories, and two pictures that need a setting to be understood.
 * Banner and OpenBook are holders, which name an area that their own drawing leaves free.
 * EmptyBook and ClosedBook take a hue and build their sprite on each call; the second only wraps
 * LyingBook, which other drawings can use in a scene of their own.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>Things that words and stories are shown on.</summary>
public static class ReadingArt
{
    public static readonly Holder Banner = new(
        "towed banner",
        420,
        150,
        Composed.Around(14, -4, 250, 98),
        s =>
        {
            s.Line("M-208 0L-140-60M-208 0L-140 60", Ink.Dusk, 3);
            s.Bold(Curve("M-140-64Q-50-76 30-64T206-66L176 0L206 64Q110 76 30 64T-140 64Z"), Paints.Linen, 5);
        }
    );

    /// <summary>
    /// The area for the held picture spans x -191 to -21, which is the left page. The lines of text
    /// are therefore not paired and stay on the right one.
    /// </summary>
    public static readonly Holder OpenBook = new(
        "open story book",
        460,
        270,
        Composed.Around(-106, -4, 170, 190),
        s =>
        {
            s.Bold(Box(-226, -122, 452, 252, 14), Paints.Cherry, 6);
            // Only the right page is written out; Paired mirrors it about the fold at x 0.
            s.Bold(Curve("M0-112Q100-138 210-122V112Q100 98 0 120Z").Paired, Paints.Linen, 0);
            s.Line("M0-112V120", Paints.Linen.Dark(0.25f), 4);
            s.Line("M32-66H178M32-26H178M32 14H178M32 54H124", Paints.Stone, 10);
        }
    );

    /// <summary>A child who points at their nose, for the word. By itself it would frighten a child.</summary>
    public static readonly Sprite Nose = Composed.Drawn(
        "nose in a face",
        Thing.Size,
        Thing.Size,
        s =>
        {
            using var _ = s.At(0, 2, 0.92f);
            Ink skin = 0xF3C29B;
            Ink hair = 0x7A4A2C;
            s.Bold(Disc(56, 4, 10).Paired, skin, 3);
            s.Bold(Disc(0, 2, 56), skin, 6);
            s.Bold(Curve("M-55-8C-58-78 58-78 55-8C42-18 34-28 28-38C8-24-30-22-44-28C-48-22-52-14-55-8Z"), hair, 5);
            s.Flat(Oval(25, -8, 8, 11).Paired, Ink.Dusk);
            // Not paired, because the light falls from one side: both glints lie 3 to the left of
            // their eyes at -25 and 25.
            s.Flat(Disc(-28, -12, 3.4f) + Disc(22, -12, 3.4f), Ink.White);
            s.Flat(Oval(35, 16, 9, 6).Paired, Paints.Rose.Alpha(0.45f));
            s.Line("M-18 36Q-6 46 8 40", Ink.Dusk, 4);
            s.Bold(Oval(0, 12, 15, 12), skin.Mix(Paints.Rose, 0.45f), 3);
            s.Flat(Disc(-5, 8, 4), Ink.White.Alpha(0.7f));
            // Comes last, so that the hand lies over the cheek, with its fingertip at the edge of
            // the nose.
            s.Bold(Tube("M17 20L40 42", 13) + Disc(45, 47, 14), skin, 3);
        }
    );

    /// <summary>The moon in its night sky, for the word. By itself it could be a banana.</summary>
    public static readonly Sprite Moon = Composed.Painted(
        "moon at night",
        Thing.Size,
        Thing.Size,
        canvas =>
        {
            // Painted hands over a bare canvas, so the sketch is made here.
            var s = new Sketch(canvas);
            s.Bold(Disc(0, 0, 60), Paints.Cobalt.Dark(0.45f), 5);
            s.Flat(Disc(30, -30, 3) + Disc(40, 14, 2.5f) + Disc(-34, -30, 2.5f), Ink.White);
            // The disc that is cut away reaches x 46, past the moon's own edge at 34, so a
            // crescent is left that opens to the right.
            s.Flat(Disc(-4, 0, 38) - Disc(14, -10, 32), Paints.Lemon);
        }
    );

    /// <summary>A large book that stands open, with nothing on its pages yet.</summary>
    public static Sprite EmptyBook(Hue hue) =>
        Composed.Drawn(
            $"{hue} empty book",
            660,
            310,
            s =>
            {
                // Fills the whole 660 by 310 of the picture. The paper is inset by 14 on all
                // sides, so a change of size must be made in these three places.
                s.Solid(Box(-330, -155, 660, 310, 14), new Ink(hue.Color), depth: 7);
                s.Flat(Box(-316, -141, 632, 282, 4), new Ink(Palette.Paper));
                s.Line("M-306-132V132M-298-132V132M298-132V132M306-132V132", Ink.Dusk.Alpha(0.14f), 2.5f);
                s.Flat(Box(-14, -155, 28, 310), Ink.Dusk.Alpha(0.08f));
            }
        );

    public static Sprite ClosedBook(Hue hue) =>
        Drawn.Sprite(
            $"{hue} book lying down",
            s =>
            {
                s.LyingBook(0, -2, 152, new Ink(hue.Color));
            }
        );

    /// <summary>A book that lies on (x, y).</summary>
    public static void LyingBook(this Sketch s, float x, float y, float width, Ink ink)
    {
        using var _ = s.At(x, y);
        // A wider book is also thicker: a width of 152 gives 18 + 10.64 = 28.64.
        var height = 18 + width * 0.07f;
        s.Bold(Box(width / -2, -height, width, height, 7), ink, 3);
        // The pages start 18 from the left, which leaves the spine, and run to the right edge. The
        // width must be more than 18.
        s.Flat(Box(18 - width / 2, 7 - height, width - 18, height - 14, 3), Paints.Linen);
    }
}
