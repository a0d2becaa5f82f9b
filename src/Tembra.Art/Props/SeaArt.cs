/*
 * Draws sea creatures, gear and water effects, as fixed sprites or, for Ripples and Swimming, from
 * what the caller passes in. Each callback paints from back to front, so the order of its calls
 * decides what covers what. DivingWhale and Swimming instead reuse a finished picture and clip
 * away the part that must not show.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>What is found under water and on its shore.</summary>
public static class SeaArt
{
    /// <summary>Facing left.</summary>
    public static readonly Sprite PufferFish = Drawn.Sprite(
        "puffer fish",
        s =>
        {
            s.Bold(Polygon(40, 0, 78, -24, 72, 0, 78, 24).Rounded(4), new Ink(Palette.Orange), 3);
            // The notches between the points lie at 0.76 of 58, about 44 from the middle. The disc
            // of 46 drawn next covers them, so just the tips stand out as spines.
            s.Bold(Star(0, 0, 58, points: 16, waist: 0.76f), new Ink(Palette.Orange), 0);
            s.Bold(Disc(0, 0, 46), new Ink(Palette.Gold), 7);
            s.Flat(Disc(0, 0, 43) & Oval(-4, 40, 46, 28), 0xFFF3C4);
            s.Flat(Disc(-18, -12, 12), Ink.White);
            s.Flat(Disc(-21, -12, 7), Ink.Dusk);
            s.Bold(Oval(-43, 8, 7, 8), new Ink(Palette.Pink), 0);
            s.Bold(Leaf(6, 8, 28, 105), new Ink(Palette.Orange), 0);
        }
    );

    /// <summary>Under water it does not spout.</summary>
    public static readonly Sprite DivingWhale = Composed.Painted(
        "diving whale",
        240,
        240,
        canvas =>
        {
            var s = new Sketch(canvas);
            // The two polygons overlap between -60 and -54, so no sliver of the spout is left
            // between them. Their corners are fitted to the whale picture at 240 by 240 and must
            // change with it.
            var spout =
                Polygon(-64, -120, 41, -120, 41, -80, 12, -54, -64, -54)
                + Polygon(-22, -60, 9, -60, 9, -27, -5, -21, -12, -24, -22, -29);
            // The clip is the whole square minus the spout, so the picture is drawn everywhere but
            // there.
            using (s.Within(Box(-120, -120, 240, 240) - spout))
                canvas.DrawFitted(Pictures.Whale.Sprite, Composed.Around(0, 0, 240, 240));
        },
        Posture.Floats
    );

    public static readonly Sprite SeaGrass = Drawn.Sprite(
        "sea grass",
        s =>
        {
            s.Shadow(0, 0, 92);
            s.Seaweed(-46, -2, 0.5f, Mint);
            s.Seaweed(46, -2, -0.58f, Mint);
            s.Seaweed(0, 4, 0.74f, Leaves);
            // The box ends at y 4 and cuts the stones off flat there. They come after the weeds to
            // hide their roots.
            s.Solid(
                Puffs(-34, -4, 15, -10, -8, 19, 20, -6, 17, 44, -2, 11) & Box(-90, -40, 180, 44),
                Steel.Light(0.2f)
            );
        }
    );

    /// <summary>Its pivot is the end of the handle.</summary>
    public static readonly Sprite Net = Drawn.Sprite(
        "net",
        s =>
        {
            var bag = Curve("M70-96C60 70 270 70 260-96Z");
            // The handle starts at (46, 58) in the coordinates below, so this shift puts its end
            // on the pivot. Move both together.
            using var _ = s.At(-46, -58);
            s.Shadow(46, 60, 30);
            s.Bold(Tube("M46 58L74-96", 11), new Ink(Palette.Wood), 0);
            s.Flat(bag, Ink.White.Alpha(0.15f));
            // The diagonals overshoot the bag and rely on this clip. They start as far left as -60
            // because each runs 140 sideways, and a later start would leave a lower corner without
            // mesh.
            using (s.Within(bag))
                for (var x = -60; x < 280; x += 34)
                    s.Line($"M{x}-100l140 140M{x + 140}-100l-140 140", Ink.Dusk.Alpha(0.25f), 2);
            // Drawn once the mesh clip has ended, so the outline keeps its full thickness.
            s.Edge(bag, new Ink(Palette.Teal).Dark(), 4);
            s.Edge(Oval(165, -96, 96, 15), new Ink(Palette.Red), 9);
        }
    );

    /// <summary>A little submarine with a glass dome. Its pivot is between the feet of whoever stands in it.</summary>
    public static readonly Sprite Machine = Drawn.Sprite(
        "letter machine",
        s =>
        {
            // The dome stands on y -70 and the gold hull starts at -82, so the hull, drawn later,
            // hides the dome's lower edge.
            var dome = Arch(0, -70, 196, 225);
            s.Flat(dome, Ink.White.Alpha(0.18f));
            s.Edge(dome, Ink.White.Alpha(0.8f), 4);
            s.Line("M-76-204Q-70-256-26-274", Ink.White.Alpha(0.8f), 7);
            s.Bold(Box(-108, -82, 212, 96, 44), new Ink(Palette.Gold), 10);
            s.Bold(Box(-104, -90, 206, 20, 10), new Ink(Palette.Orange), 3);
            foreach (var x in (int[])[-52, 0, 52])
                s.Bold(Disc(x, -30, 16), new Ink(Palette.Sky), 3);
        }
    );

    /// <summary>A soft bumper on a rod, pointing left.</summary>
    public static readonly Sprite Ram = Drawn.Sprite(
        "ram",
        s =>
        {
            s.Bold(Box(0, -8, 130, 16, 6), new Ink(Palette.Gray), 3);
            s.Bold(Box(-30, -32, 40, 64, 18), new Ink(Palette.Red), 5);
        }
    );

    public static readonly Sprite SandHole = Drawn.Sprite(
        "hole in the sand",
        s =>
        {
            s.Flat(Oval(0, 24, 51, 30), Sand.Dark(0.15f));
            s.Flat(Oval(0, 24, 43, 23), 0x8A5A2B);
            // This oval sits 6 lower than the one before, which leaves 13 of the darker brown at
            // the top but 1 at the bottom and makes the hole look deep.
            s.Flat(Oval(0, 30, 36, 16), 0xB07F45);
        },
        Posture.Floats
    );

    /// <summary>Rings on the water round something that floats, which is half that wide and deep.</summary>
    public static Sprite Ripples(float width, float depth) =>
        Drawn.Sprite(
            $"ripples {width}x{depth}",
            s =>
            {
                s.Edge(Oval(0, 0, width, depth), Ink.White.Alpha(0.8f), 4);
                // The outer ring keeps a fixed distance of 18 sideways and 10 in depth, whatever
                // the size: a width of 50 gives 68.
                s.Edge(Oval(0, 0, width + 18, depth + 10), Ink.White.Alpha(0.45f), 3);
            },
            Posture.Floats
        );

    /// <summary>A duck with its legs under water.</summary>
    public static Sprite Swimming(Thing duck) =>
        Composed.Painted(
            $"{duck} on the water",
            Thing.Size,
            Thing.Size,
            canvas =>
            {
                var s = new Sketch(canvas);
                s.Flat(Oval(4, 26, 58, 18), Ink.White.Alpha(0.7f));
                // The clip ends at y 30 and cuts off the legs below it. It comes after the foam,
                // which reaches down to 44 and must stay whole.
                using var above = s.Within(Box(-64, -64, 128, 94));
                canvas.DrawFitted(duck, Composed.Around(0, 0, Thing.Size, Thing.Size));
            }
        );
}
