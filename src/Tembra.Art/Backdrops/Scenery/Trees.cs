/*
 * Extension methods that paint trees and foliage onto a Sketch. Tree, Acacia, Pine, Palm and Trunk
 * enter a frame with s.At, held until the method returns, whose origin is the foot of the trunk,
 * so heights are negative y. Treeline, Canopy and Vine use the caller's coordinates instead, the
 * first two across a width of 1280. Paint order carries the depth: what is painted later covers
 * what came before, so reordering calls changes which part is in front.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Backdrops.Scenery;

/// <summary>Trees, near and far. Each stands on its (x, y).</summary>
public static class Trees
{
    public static void Tree(this Sketch s, float x, float y, float size, Ink leaves, Ink? fruit = null)
    {
        using var _ = s.At(x, y, size);
        s.Shadow(6, 0, 84);
        // Painted before the trunk, so this darker foliage lies behind the forked branches, while
        // the main crown below covers their tips.
        s.Flat(Puffs(-48, -140, 40, 50, -138, 42, 0, -150, 44), leaves.Dark(0.26f));
        s.Solid(Curve("M-28 0Q-12-24-13-90L-48-134L-36-142L-3-112L30-150L42-140L14-92Q12-24 30 0Z"), Bark, 7);
        s.Solid(Puffs(-70, -176, 46, -38, -226, 50, 26, -236, 52, 72, -180, 48, 0, -182, 56), leaves, 15);
        s.Flat(Puffs(-52, -240, 19, -28, -250, 15, -86, -190, 14, 18, -264, 12), leaves.Light(0.22f));
        s.Line("M-24-176q10 12 22 0M34-206q10 12 22 0M-62-204q8 9 17 0", leaves.Dark(0.14f), 4);
        if (fruit is not { } ink)
            return;
        foreach (var (left, top) in new[] { (-74, -164), (-22, -212), (22, -160), (76, -186), (36, -242) })
            s.Solid(Disc(left, top, 11), ink);
    }

    public static void Acacia(this Sketch s, float x, float y, float size)
    {
        Ink leaves = 0x7DB84A;
        using var _ = s.At(x, y, size);
        s.Shadow(6, 0, 100);
        // The branches end at y = -160 and -164, inside the side crowns painted next, which reach
        // from about -196 to -148 and so hide the cut ends.
        s.Solid(Tube("M0-6Q8-70-4-100L-56-160", 16) + Tube("M2-80Q30-130 62-164", 12), Bark, 4);
        s.Solid(Oval(-60, -170, 72, 22) + Oval(62, -174, 70, 22) + Oval(0, -196, 88, 26), leaves, 9);
    }

    public static void Pine(this Sketch s, float x, float y, float size, Ink ink, bool snowy = false)
    {
        using var _ = s.At(x, y, size);
        s.Shadow(4, 0, 64);
        s.Solid(Box(-11, -50, 22, 50, 4), Bark.Mix(ink, 0.25f));
        for (var tier = 0; tier < 3; tier++)
        {
            // This inner frame ends with each pass, so offsets count from the foot and do not add
            // up: the tiers stand at y = -40, -98 and -156 with scales 1, 0.8 and 0.6. A sixth
            // tier would have scale 0.
            using var at = s.At(0, -40 - tier * 58, 1 - tier * 0.2f);
            var boughs = Curve("M0-112Q30-44 76-6Q0 16-76-6Q-30-44 0-112Z").Rounded(5);
            s.Solid(boughs, ink.Light(tier * 0.07f));
            // The intersection keeps the snow inside the outline of the boughs.
            if (snowy)
                s.Flat(boughs & Puffs(-38, -52, 22, 0, -70, 44, 38, -52, 22, 0, -110, 24), Ink.White);
        }
    }

    public static void Palm(this Sketch s, float x, float y, float size = 1)
    {
        using var _ = s.At(x, y, size);
        s.Shadow(14, 0, 76);
        var trunk = Curve("M-22 0Q-22-170 40-300L60-292Q14-160 24 0Q0 8-22 0Z");
        s.Solid(trunk, 0xCE9257, 8);
        // The ovals are far wider than the trunk, so only shallow arcs of them show as rings. The
        // clip must end before the fronds, or they would be cut to the trunk.
        using (s.Within(trunk))
            for (var ring = 1; ring < 9; ring++)
                s.Edge(Oval(0, -ring * 34 - 60, 110, 60), Bark.Alpha(0.5f), 3);
        var frond = Curve("M0 0C40-56 120-50 160 22L130 4L126-12L110-3L88-8L84-22L68-9Q30-10 0 0Z").Rounded(3);
        // The sign of reach picks the side and its size the scale. The four at 0.8 come first in
        // the darker ink, then the two full ones lie over them.
        foreach (var (turn, reach) in new[] { (38, 0.8f), (-36, -0.8f), (-46, 0.8f), (48, -0.8f), (-2, 1f), (4, -1f) })
            s.Put(leaf => leaf.Solid(frond, Math.Abs(reach) < 1 ? Evergreen : Leaves, 6), 50, -298, reach, turn);
        s.Solid(Disc(38, -284, 14), Bark.Dark(0.15f));
        s.Solid(Disc(62, -282, 13), Bark);
    }

    /// <summary>A wood seen from afar, as one band of colour.</summary>
    public static void Treeline(this Sketch s, float level, Ink ink, float phase = 0)
    {
        var wood = Box(0, level, 1280, 140);
        // The last crown is centred at 25 * 52 = 1300, past the right edge. Radii run from 23 to
        // 45, and the box fills any gaps below the level.
        for (var i = 0; i < 26; i++)
            wood += Disc(i * 52, level + 14 * MathF.Sin(i * 0.7f + phase), 34 + 11 * MathF.Sin(i * 2.1f + phase));
        s.Flat(wood, ink.Light(0.18f));
        // The same shape again, shifted by (3, 8) and clipped to the unshifted one, leaves a
        // lighter rim along the upper left of the crowns.
        using (s.Within(wood))
            s.Flat(wood.Moved(3, 8), ink);
    }

    /// <summary>A trunk so tall that its crown is above the stage.</summary>
    public static void Trunk(this Sketch s, float x, float y, float size, Ink ink, bool hasBough = true)
    {
        using var _ = s.At(x, y, size);
        // The stage's upper edge in this frame's units: y = 600 at size 2 gives -300. Abs keeps it
        // negative for a mirrored, negative size.
        var top = -y / Math.Abs(size);
        var roots = Curve("M-104 0Q-50-30-48-150H48Q52-30 112 0Q60 10 30-4Q0 16-30-2Q-60 10-104 0Z");
        var bough = Curve("M40-300Q110-330 150-420L176-404Q140-290 40-240Z");
        // The box starts 40 above the stage and ends at y = -148, overlapping the roots, which
        // reach -150. Its height is positive only while top is below -108.
        var stem = roots + Box(-48, top - 40, 96, -top - 108);
        s.Solid(hasBough ? stem + bough : stem, ink, 20);
        s.Line("M-22-40Q-14-120-24-190M12-130Q4-220 14-280M-18-270Q-10-350-20-420", ink.Dark(0.16f), 5);
    }

    /// <summary>Foliage that hangs into the stage from above, deepest at the corners.</summary>
    public static void Canopy(this Sketch s, Ink ink, float depth = 150)
    {
        for (var layer = 0; layer < 2; layer++)
        {
            var leaves = Box(0, -40, 1280, 30);
            for (var i = 0; i <= 20; i++)
            {
                // The edge factor is 1 at both ends and 0 in the middle; i = 5 gives about 0.19.
                var (x, edge) = (i * 64 + layer * 26, MathF.Pow(Math.Abs(i - 10) / 10f, 2.4f));
                // At depth 150 the back layer drops to 124 at the ends and -26 in the middle, the
                // front one to 58 and -46.
                var drop = edge * (depth - layer * 46) - 26 - layer * 20;
                // The column above each disc ties it to the band at the top, so deep foliage does
                // not float.
                leaves += Disc(x, drop, 54 + 9 * MathF.Sin(i * 2.4f)) + Box(x - 44, drop - 240, 88, 240);
            }
            s.Solid(leaves, layer == 0 ? ink.Dark(0.16f) : ink, 9);
        }
        // Each leaf is painted twice, mirrored about x = 640.
        foreach (var (x, y, size) in Scatter.Over(9, 0, 10, 170, depth - 50))
            s.Flat(Leaf(x, y, 26 * size, 150) + Leaf(1280 - x, y, 26 * size, 210), ink.Light(0.2f));
    }

    public static void Vine(this Sketch s, float x, float length, Ink ink)
    {
        s.Flat(Box(x - 2, 0, 4, length, 2), ink.Dark());
        // A length of 100 gives leaves at 26, 52 and 78; one below 26 gives a bare stem.
        for (var leaf = 1; leaf * 26 <= length; leaf++)
            s.Flat(Leaf(x, leaf * 26, 27, leaf % 2 == 0 ? 130 : 230), ink);
    }
}
