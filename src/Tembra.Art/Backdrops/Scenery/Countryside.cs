/*
 * Draws farm and camp buildings, and the things round them, as extension methods on Sketch. Most
 * of them open a scope with At, which moves the origin to the foot of the piece and applies its
 * size, so heights inside are negative; the scope ends with the method. Within it they paint from
 * back to front: shadow, body, then details. Fence and Bunting place repeated parts along a line
 * instead, Sails turns about a hub, and Hut is a Cabin set on posts.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Backdrops.Scenery;

/// <summary>What is built on the farm and at the camp. Each piece stands on its (x, y).</summary>
public static class Countryside
{
    private static readonly Ink Hay = 0xFFD465;

    /// <summary>
    /// Works in the caller's coordinates and scales by hand, so a larger size gives taller pickets
    /// that stand further apart, not a longer fence. The size must be above zero, as it is also the
    /// step of the loop.
    /// </summary>
    public static void Fence(this Sketch s, float left, float right, float y, Ink ink, float size = 1)
    {
        s.Solid(Box(left, y - 48 * size, right - left, 10 * size, 3), ink.Dark(0.08f), 3);
        s.Solid(Box(left, y - 24 * size, right - left, 10 * size, 3), ink.Dark(0.08f), 3);
        var picket = Curve("M-8 0V-56L0-66L8-56V0Z").Rounded(1.5f);
        // The rails are already drawn, so the pickets cover them. The last picket starts before
        // right but may reach past it by up to 8 * size.
        for (var x = left + 14; x < right; x += 38 * size)
            s.Put(post => post.Solid(picket, ink, 4), x, y, size);
    }

    public static void Barn(this Sketch s, float x, float y, float size = 1, Ink? boards = null)
    {
        // Leaving out the colour gives a Cherry barn; the plank lines, the doors and the loft are
        // darker shades of whichever ink is used.
        var paint = boards ?? Cherry;
        using var _ = s.At(x, y, size);
        s.Shadow(8, 0, 170);
        var front = Polygon(-125, 0, -125, -140, -84, -222, 0, -266, 84, -222, 125, -140, 125, 0);
        s.Solid(front, paint, 12);
        // The plank lines are all 270 long, and the clip cuts them to the slope of the gable.
        using (s.Within(front))
            for (var board = -100; board < 125; board += 25)
                s.Flat(Box(board, -270, 2.5f, 270), paint.Dark(0.13f));
        s.Line("M-138-126L-88-226L0-272L88-226L138-126", Steel, 22);
        s.Line("M-128-124L-81-217L0-259L81-217L128-124", Linen, 8);
        s.Flat(Box(-58, -112, 116, 110), paint.Dark(0.2f));
        s.Line("M-58-4V-112H58V-4ZM0-4V-112M-58-112L0-4L58-112M-58-4L0-112L58-4", Linen, 7);
        s.Flat(Disc(0, -180, 26), paint.Dark(0.6f));
        // Keeping only what hay and hole have in common holds the hay inside the round loft. The
        // rim comes last and covers the cut edge.
        s.Flat(Disc(0, -180, 26) & Puffs(-14, -160, 15, 10, -162, 18), Hay);
        s.Edge(Disc(0, -180, 26), Linen, 7);
    }

    public static void Silo(this Sketch s, float x, float y, float size = 1)
    {
        using var _ = s.At(x, y, size);
        s.Solid(Box(-42, -230, 84, 230), 0xDDE5F5, 16);
        s.Line("M-40-60H40M-40-120H40M-40-180H40", Stone, 3);
        // The cap is 6 wider than the body on both sides and starts 4 below its top, so no gap
        // shows between them.
        s.Solid(Arch(0, -226, 96, 52), Cobalt);
    }

    /// <summary>The mill without its sails, whose hub is 200 above its foot.</summary>
    public static void Windmill(this Sketch s, float x, float y, float size = 1)
    {
        using var _ = s.At(x, y, size);
        s.Shadow(6, 0, 90);
        s.Solid(Polygon(-62, 0, -38, -190, 38, -190, 62, 0), Linen, 16);
        s.Solid(Curve("M-48-184Q-40-236 0-250Q40-236 48-184Z").Rounded(3), Cherry);
        s.Solid(Arch(0, 0, 38, 62), Bark);
        s.Flat(Arch(0, -100, 22, 32), Cobalt);
    }

    /// <summary>
    /// Here (x, y) is the hub, not a foot. To fit a Windmill of the same size it must lie 200 *
    /// size above the mill's foot, which is 100 for size 0.5.
    /// </summary>
    public static void Sails(this Sketch s, float x, float y, float size = 1)
    {
        for (var sail = 0; sail < 4; sail++)
        {
            // The scope ends with each pass, so the turns of 0, 90, 180 and 270 degrees do not add
            // up.
            using var _ = s.At(x, y, size, sail * 90);
            s.Flat(Box(0, -124, 34, 96, 3), Ink.White);
            s.Line("M0 0V-126M0-124H34V-28H0M0-92H34M0-60H34", Bark, 4);
        }
        // Outside the scopes, so the radius has to be scaled by hand.
        s.Solid(Disc(x, y, 11 * size), Bark);
    }

    public static void HayBale(this Sketch s, float x, float y, float size = 1)
    {
        using var _ = s.At(x, y, size);
        s.Shadow(4, 0, 70);
        s.Solid(Box(-58, -66, 116, 66, 13), Hay);
        s.Line("M-48-48h14M-10-52h22M-14-32h20M36-40h12M-50-22h12M-4-14h16", Hay.Dark(0.2f), 3);
        s.Flat(Box(-29, -66, 6, 66) + Box(23, -66, 6, 66), Bark);
    }

    public static void Crate(this Sketch s, float x, float y, float size, Ink contents)
    {
        using var _ = s.At(x, y, size);
        s.Shadow(4, 0, 62);
        // The back row comes first, then the front row. The crate is drawn over both and hides
        // whatever lies below its rim at -52.
        foreach (var (left, top) in new[] { (-16, -66), (16, -68), (-32, -54), (0, -54), (32, -54) })
            s.Solid(Disc(left, top, 16), contents);
        s.Solid(Box(-52, -52, 104, 52, 5), Timber, 5);
        s.Line("M-50-34H50M-50-17H50M-39-50V-2M39-50V-2", Timber.Dark(0.22f), 3);
    }

    public static void Tent(this Sketch s, float x, float y, float size, Ink ink)
    {
        using var _ = s.At(x, y, size);
        s.Shadow(6, 0, 140);
        s.Line("M0-150V-196", Bark, 5);
        s.Flat(Polygon(2, -196, 38, -185, 2, -174), Lemon);
        s.Solid(Curve("M-120 0Q-50-70 0-160Q50-70 120 0Z").Rounded(3), ink, 14);
        // The light lining and the dark opening share a foot line, and the opening is narrower,
        // which leaves a pale edge on both sides.
        s.Flat(Curve("M-62 2Q-20-50 0-118Q20-50 62 2Z"), ink.Light(0.6f));
        s.Flat(Curve("M-38 2Q-10-50 0-112Q10-50 38 2Z"), ink.Dark(0.65f));
    }

    /// <summary>A cabin of planks under a leaning roof, as built in trees and on beaches.</summary>
    public static void Cabin(this Sketch s, float x, float y, float size, Ink walls, Ink roof)
    {
        using var _ = s.At(x, y, size);
        s.Solid(Polygon(-78, 0, -78, -112, 0, -172, 78, -112, 78, 0), walls, 10);
        s.Line("M-76-26H76M-76-52H76M-76-78H76M-76-104H76", walls.Dark(0.14f), 2.5f);
        s.Solid(Tube("M-98-102L0-180L98-102", 24), roof, 6);
        s.Flat(Arch(-28, 0, 54, 86), Linen);
        s.Solid(Arch(-28, 0, 42, 80), roof.Dark(0.2f));
        s.Flat(Disc(-16, -36, 3.5f), Lemon);
        s.Flat(Disc(38, -64, 19), 0xFFF0A8);
        s.Edge(Disc(38, -64, 19), Linen, 6);
        s.Line("M38-82V-46M20-64H56", walls.Dark(0.2f), 3);
        // The floor reaches 11 below the foot and 22 past each wall. Hut and the tree cabin's
        // braces depend on that depth.
        s.Solid(Box(-100, -4, 200, 15, 6), Bark);
    }

    /// <summary>The same on short posts, as it stands on the ground.</summary>
    public static void Hut(this Sketch s, float x, float y, float size, Ink walls, Ink roof)
    {
        // This scope must close before Cabin is called, because Cabin opens its own from stage
        // coordinates; inside this one it would be moved and scaled twice.
        using (s.At(x, y, size))
        {
            s.Shadow(6, 0, 118);
            foreach (var post in (float[])[-82, 0, 82])
                s.Flat(Box(post - 7, -18, 14, 18, 3), Bark.Dark(0.25f));
        }
        // Raised by 20, the cabin has its floor's lower edge 9 above the ground, so it covers the
        // tops of the 18 high posts.
        s.Cabin(x, y - 20 * size, size, walls, roof);
    }

    /// <summary>Flags on a string that sags from (left, y) to (right, y).</summary>
    public static void Bunting(this Sketch s, float left, float right, float y, float sag = 40)
    {
        var span = right - left;
        // One flag for each full 48 of span. A shorter span gets a string without flags, and the
        // division by flags below is then not reached.
        var flags = (int)(span / 48);
        using (s.At(left, y))
            s.Line(FormattableString.Invariant($"M0 0Q{span / 2} {2 * sag} {span} 0"), Linen, 3);
        for (var flag = 0; flag < flags; flag++)
        {
            var along = (flag + 0.5f) / flags;
            // The slope of the same curve, as degrees. From 366 to 1060 with a sag of 18 there are
            // 14 flags; the first hangs about 25 in and 2.5 down, tilted 5.5 degrees.
            var tilt = float.RadiansToDegrees(MathF.Atan(4 * sag * (1 - 2 * along) / span));
            using var _ = s.At(left + span * along, y + 4 * sag * along * (1 - along), 1, tilt);
            s.Solid(Polygon(-15, 2, 15, 2, 0, 34).Rounded(2), Bright(flag), 3);
        }
    }

    public static void Igloo(this Sketch s, float x, float y, float size = 1)
    {
        using var _ = s.At(x, y, size);
        s.Shadow(8, 0, 150);
        var dome = Arch(0, 0, 240, 126);
        s.Solid(dome, 0xF4FBFF);
        // The joints are drawn straight and overlong, and the clip trims them to the dome. The
        // porch follows, to cover those behind it.
        using (s.Within(dome))
            s.Line(
                "M-120-42H120M-120-84H120M-70 0V-42M-10 0V-42M-44-42V-84M20-42V-84M80-42V-84M-8-84V-130",
                0xB5D9F5,
                3
            );
        s.Solid(Arch(50, 2, 96, 80), 0xE0F1FF);
        s.Flat(Arch(50, 2, 58, 58), Steel);
    }
}
