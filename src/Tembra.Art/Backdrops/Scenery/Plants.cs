/*
 * Draws plants and groups of plants by layering simple shapes on a Sketch. A single plant opens an
 * At scope for its place and size and is then built upwards from y = 0, with whatever must look
 * nearer drawn last. The group methods open no scope of their own: they work out stage positions
 * and call the single-plant methods, which do the placing. Flower colours come from one shared
 * list, so its order and length matter to both flower groups.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Backdrops.Scenery;

/// <summary>Small plants. Each stands on its (x, y).</summary>
public static class Plants
{
    /// <summary>
    /// CornerFlowers takes the first four and the last four entries, so the list needs at least
    /// four; Flowers goes round it by remainder.
    /// </summary>
    private static readonly Ink[] Petals = [Rose, Ink.White, Lemon, Lilac, Cherry];

    public static void Tuft(this Sketch s, float x, float y, float size, Ink ink)
    {
        using var _ = s.At(x, y, size);
        s.Flat(Curve("M-11 0Q-12-12-20-20Q-8-17-4-8Q-4-20 1-30Q6-18 5-8Q10-17 20-19Q12-10 11 0Z"), ink);
    }

    public static void Flower(this Sketch s, float x, float y, float size, Ink ink)
    {
        using var _ = s.At(x, y, size);
        s.Line("M0 0Q-4-20 0-40", Evergreen, 4);
        s.Flat(Leaf(-1, -5, 22, 55) + Leaf(-1, -9, 19, -55), Leaves);
        // Five puffs stand round (0, -44) and a sixth fills the gap between them, where the heart
        // then goes.
        s.Solid(Puffs(0, -55, 9, 10, -47, 9, 6, -35, 9, -6, -35, 9, -10, -47, 9, 0, -44, 8), ink, 2.5f);
        // A lemon heart would vanish among lemon petals, so that one colour gets a tangerine
        // heart.
        s.Flat(Disc(0, -44, 6), ink == Lemon ? Tangerine : Lemon);
    }

    public static void Flowers(this Sketch s, float left, float top, float right, float bottom, int count)
    {
        // Flowers grow with y to look nearer: at y = 700 a scattered size of 1 becomes 1.6 * 450 /
        // 900 = 0.8. The factor is zero at y = 250 and negative above it, so the area must lie
        // below that line.
        foreach (var (index, (x, y, size)) in Scatter.Over(count, left, top, right, bottom).Index())
            s.Flower(x, y, (size + 0.6f) * (y - 250) / 900, Petals[index % Petals.Length]);
    }

    /// <summary>In the lower corners, where nothing that the child plays with stands before them.</summary>
    public static void CornerFlowers(this Sketch s)
    {
        const float Apart = 50;
        for (var index = 0; index < 4; index++)
        {
            // The left flowers stand at x = 44, 94, 144 and 194, and alternate between y = 780 and
            // 794. The right ones mirror x, sit 4 lower and take their colours from the end of the
            // list.
            var (x, y, size) = (44 + index * Apart, 780 + index % 2 * 14, 0.76f + index % 3 * 0.08f);
            s.Flower(x, y, size, Petals[index]);
            s.Flower(Screen.Width - x, y + 4, size, Petals[^(index + 1)]);
        }
    }

    public static void Sunflower(this Sketch s, float x, float y, float size = 1)
    {
        using var _ = s.At(x, y, size);
        s.Line("M0 0Q-8-70 0-140", Evergreen, 7);
        s.Solid(Leaf(-3, -40, 52, 58) + Leaf(-4, -66, 48, -60), Leaves, 4);
        // Twelve petals at steps of 30 degrees close the circle, in two alternating tones that
        // keep neighbours apart. The seed disc follows to cover their roots.
        for (var petal = 0; petal < 12; petal++)
            s.Flat(Leaf(0, -146, 46, petal * 30, 0.26f), petal % 2 == 0 ? Lemon : Lemon.Mix(Tangerine, 0.35f));
        s.Solid(Disc(0, -146, 19), Bark);
    }

    public static void Bush(this Sketch s, float x, float y, float size, Ink ink, Ink? berries = null)
    {
        using var _ = s.At(x, y, size);
        s.Shadow(4, 0, 100);
        // The box ends at y = 0 and cuts the bush flat on the ground; without it the middle puff
        // would hang 36 below.
        s.Solid(Puffs(-56, -22, 32, -22, -46, 40, 26, -40, 37, 60, -18, 28, 0, -8, 44) & Box(-99, -99, 198, 99), ink);
        s.Flat(Puffs(-34, -62, 13, -16, -66, 10, -62, -36, 8), ink.Light(0.2f));
        if (berries is { } berry)
            s.Flat(Puffs(-44, -22, 5, -8, -44, 5, 30, -52, 5, 16, -18, 5, 56, -24, 5), berry);
    }

    /// <summary>A fan of broad leaves.</summary>
    public static void Fern(this Sketch s, float x, float y, float size, Ink ink)
    {
        using var _ = s.At(x, y, size);
        // The order runs from the outermost leaves to the upright one, so that the middle leaf
        // lies on top.
        foreach (var lean in new[] { -70, 70, -38, 38, 0 })
        {
            // Leaves shorten as they lean: 130 upright, 114.8 at 38 degrees and 102 at 70. The
            // pair at 38 is lighter, to stand out from its neighbours.
            var (length, tone) = (130 - Math.Abs(lean) * 0.4f, Math.Abs(lean) == 38 ? ink.Light(0.16f) : ink);
            s.Solid(Leaf(0, 0, length, lean, 0.25f), tone, 6);
            s.Flat(Leaf(0, 0, length * 0.8f, lean, 0.025f), tone.Light(0.35f));
        }
    }

    /// <summary>Leaves in the two lower corners, nearer than everything else.</summary>
    public static void Foreground(this Sketch s, Ink ink)
    {
        // The roots lie below the stage, which ends at 800, so only the leaves rise into view. On
        // each side the smaller, paler fern goes first and the full-sized one overlaps it.
        s.Fern(96, 822, 0.68f, ink.Light(0.12f));
        s.Fern(-4, 816, 1, ink);
        s.Fern(1190, 826, 0.66f, ink.Light(0.12f));
        s.Fern(1286, 816, 1, ink);
    }

    public static void Mushroom(this Sketch s, float x, float y, float size, Ink ink, float stem = 46)
    {
        using var _ = s.At(x, y, size);
        s.Shadow(2, 0, 34);
        // The foot corners are at -6, so the stem must be more than 6 for the stalk to have any
        // height.
        s.Solid(Polygon(-9, -stem, 9, -stem, 13, -6, -13, -6).Rounded(6), Linen, 5);
        // Moves the origin to the top of the stalk, so the cap follows any stem length and tilts
        // without the stalk.
        using var top = s.At(0, -stem, 1, -5);
        var cap = Curve("M-48 0C-48-56 48-56 48 0Q0 12-48 0Z").Rounded(3);
        s.Flat(Oval(0, 4, 42, 10), Linen.Dark(0.22f));
        s.Solid(cap, ink);
        s.Flat(cap & Puffs(-24, -20, 8, 6, -31, 7, 28, -12, 8, -2, -7, 5, -47, -6, 5), ink.Light(0.85f));
    }

    public static void Reeds(this Sketch s, float x, float y, float size = 1)
    {
        using var _ = s.At(x, y, size);
        s.Flat(Leaf(-6, 0, 110, -24, 0.08f) + Leaf(8, 0, 120, 22, 0.08f) + Leaf(0, 0, 90, 2, 0.1f), Leaves);
        s.Line("M-4 0L-16-150M6 0L18-128", Evergreen, 4);
        // The heads follow the two stems: the first stem is near x = -13 at y = -108. If a stem is
        // moved, its head must be moved too.
        s.Solid(Tube("M-13-108L-15-136M14-88L17-114", 14), Bark, 3);
    }

    public static void LilyPad(this Sketch s, float x, float y, float size, bool flowering = false)
    {
        using var _ = s.At(x, y, size);
        s.Solid(Oval(0, 0, 46, 15) - Polygon(4, 0, 50, 4, 34, 16), Leaves);
        if (!flowering)
            return;
        // Outer petals come first and are the deepest: the lightening is about 0.09 at 65, 0.3 at
        // 32 and 0.5 upright. The float divisor matters, as whole-number division would give 0 for
        // each.
        foreach (var lean in new[] { -65, 65, -32, 32, 0 })
            s.Flat(Leaf(-6, -1, 30, lean), Rose.Light(0.5f - Math.Abs(lean) / 160f));
    }

    public static void Seaweed(this Sketch s, float x, float y, float size, Ink ink)
    {
        using var _ = s.At(x, y, size);
        var frond = Curve("M-8 0C-34-50 10-80-14-130C-28-166 0-190 4-220C26-180 2-164 14-128C32-76-4-50 12 0Z");
        s.Put(side => side.Solid(frond, ink.Dark(0.12f), 5), -16, 0, 0.72f, -14);
        s.Put(side => side.Solid(frond, ink.Light(0.2f), 5), 16, 0, -0.6f, 16);
        s.Solid(frond, ink, 6);
    }

    public static void Coral(this Sketch s, float x, float y, float size, Ink ink)
    {
        using var _ = s.At(x, y, size);
        // All branches form one tube, so they are painted as a single shape with no seams where
        // they join.
        s.Solid(Tube("M0 0V-104M0-26Q-44-30-44-82M0-44Q38-48 38-96M-40-52Q-66-54-68-72M30-58Q60-58 62-78", 17), ink, 4);
    }
}
