/*
 * Draws rockets, saucers, a star and a landing pad. Rocket and Saucer are drawings that scale with
 * the measures given and can be placed in any sketch; SmallRocket and DomedSaucer wrap them as
 * sprites. CargoRocket and LetterSaucer have fixed outlines and vary by hue alone. Many shapes
 * describe one side and get the other from Paired, so an edit there changes both sides.
 */
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>What flies through space.</summary>
public static class Spacecraft
{
    public static readonly Sprite SmallRocket = Drawn.Sprite(
        "small rocket",
        s =>
        {
            s.Rocket(0, 0, 120, 300, Cherry);
            s.Bold(Disc(0, -160, 27), Steel, 3);
            s.Flat(Disc(0, -160, 18), 0xBFE8FF);
        }
    );

    /// <summary>
    /// With the hull's middle at 48, its steel underside ends near 92, which fits within half the
    /// height of 200.
    /// </summary>
    public static readonly Sprite DomedSaucer = Composed.Drawn(
        "saucer with a dome",
        250,
        200,
        s => s.Saucer(0, 48, 236, 140, 126, Lilac)
    );

    /// <summary>A star of the sky that gives no light yet, of the same size and shape as a golden one.</summary>
    public static readonly Sprite PaleStar = Composed.Drawn(
        "pale star",
        210,
        200,
        s => s.Bold(Star(0, 8, 92, waist: 0.6f).Rounded(12), 0xDCE4FF, 8)
    );

    /// <summary>Where a saucer is at home. It lies before the viewer.</summary>
    public static readonly Sprite LandingPad = Drawn.Sprite(
        "landing pad",
        s =>
        {
            s.Flat(Oval(0, 12, 132, 42), Ink.Dusk.Alpha(0.15f));
            s.Bold(Oval(0, 4, 122, 38), Steel, 8);
            s.Flat(Oval(0, 0, 100, 28), Cobalt.Light(0.35f));
            // The smaller oval is cut out, so the blue shows inside the white ring.
            s.Flat(Oval(0, 0, 72, 19) - Oval(0, 0, 54, 13), Ink.White);
            s.Flat((Disc(36, 32, 5) + Disc(80, 23, 5) + Disc(108, 8, 5)).Paired, Lemon);
        }
    );

    /// <summary>A rocket that stands on its fins, at its (x, y).</summary>
    /// <param name="width">Of its hull.</param>
    public static void Rocket(this Sketch s, float x, float y, float width, float height, Ink ink)
    {
        using var _ = s.At(x, y);
        // Fins take 0.3 of the height but stop growing at 160: a rocket 300 high gets 90, and one
        // above about 533 gets no more.
        var (side, fin) = (width / 2, Math.Min(height * 0.3f, 160));
        // Invariant formatting keeps a point as the decimal mark, since a comma from the current
        // culture would break the path into other numbers.
        var fins = FormattableString.Invariant(
            $"M{side * 0.8f} {-fin}Q{side * 1.8f} {-fin * 0.66f} {side * 1.72f} 0L{side * 0.7f} -44Z"
        );
        // Just the right half, closed along x 0, so that it meets its mirror image there without a
        // gap.
        var shell = FormattableString.Invariant(
            $"M0 {-height}Q{side * 1.08f} {-height * 0.86f} {side} {-height * 0.6f}L{side * 0.92f} -38H0Z"
        );
        var hull = Curve(shell).Paired;
        s.Bold(Curve(fins).Paired, ink, 5);
        s.Bold(Polygon(side * -0.5f, -44, side * 0.5f, -44, side * 0.66f, -10, side * -0.66f, -10), Steel, 3);
        s.Bold(hull, 0xF4F6FF, 8);
        // The box is wider than the rocket and the hull trims it to a nose cone. It ends 4 above
        // the stripe drawn next, at any height: for 300 it stops at -238 and the stripe starts at
        // -234.
        s.Solid(hull & Box(-width, -height - 4, 2 * width, height * 0.22f), ink, 8);
        s.Flat(Box(-width, height * -0.78f, 2 * width, 7) & hull, ink.Dark(0.2f));
    }

    /// <summary>A saucer under a glass dome. Its (x, y) is the middle of the hull.</summary>
    public static void Saucer(this Sketch s, float x, float y, float width, float domeWidth, float domeHeight, Ink ink)
    {
        using var _ = s.At(x, y);
        // The hull's depth grows more slowly than its width, and the 8 keeps small saucers from
        // looking flat: a width of 236 gives about 29.
        var (side, depth) = (width / 2, width * 0.09f + 8);
        var dome = Arch(0, 0, domeWidth, domeHeight);
        s.Flat(dome, ((Ink)0xD6F3FF).Alpha(0.4f));
        s.Edge(dome, Ink.White.Alpha(0.7f), 4);
        // Goes before the hull, which hides its upper part and leaves the lower rim showing as an
        // underside.
        s.Bold(Oval(0, depth * 0.8f, side * 0.46f, depth * 0.7f), Steel, 3);
        s.Bold(Oval(0, 0, side, depth), ink, 7);
        s.Flat((Disc(side * 0.22f, depth * 0.2f, side * 0.07f) + Disc(side * 0.6f, 0, side * 0.07f)).Paired, Lemon);
    }

    /// <summary>
    /// The square handed to Holder and the white window share the centre (0, 6), so move them
    /// together.
    /// </summary>
    public static Holder CargoRocket(Hue hue) =>
        new(
            $"{hue} cargo rocket",
            240,
            370,
            Composed.Around(0, 6, 104, 104),
            s =>
            {
                var (paint, hull) = (
                    new Ink(hue.Color),
                    Curve("M0-178C100-100 104 50 58 138H-58C-104 50-100-100 0-178Z")
                );
                s.Bold(Curve("M60 50Q118 90 112 176Q90 140 50 134Z").Paired, paint, 4);
                s.Bold(Box(-36, 130, 72, 24, 6), Steel, 3);
                s.Bold(hull, 0xE6EAFB, 9);
                // Reuses the hull as a mask, so the painted nose follows its curve down to y -98.
                s.Flat(hull & Box(-100, -190, 200, 92), paint);
                s.Bold(Disc(0, 6, 76), paint, 0);
                s.Flat(Disc(0, 6, 68), Ink.White);
            }
        );

    public static Sprite LetterSaucer(Hue hue) =>
        Composed.Drawn(
            $"{hue} letter saucer",
            250,
            212,
            s =>
            {
                var ink = new Ink(hue.Color);
                s.Bold(Tube("M52 70L74 98", 12).Paired, Steel, 2);
                s.Fade(Disc(0, -20, 82), Ink.White, 0xE4F6FF);
                s.Edge(Disc(0, -20, 82), ink.Light(), 5);
                // The bubble reaches down to 62, the middle of this oval, which therefore has to
                // come later to cover its bottom.
                s.Bold(Oval(0, 62, 120, 25), ink, 6);
                // The light at x 0 falls on its own mirror image, so three discs make five lights.
                s.Flat((Disc(0, 64, 7) + Disc(42, 63, 7) + Disc(82, 61, 7)).Paired, Linen);
            }
        );
}
