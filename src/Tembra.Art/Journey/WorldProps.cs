/*
 * Paints the touchable objects of the worlds, each as a stack of layers in which later calls cover
 * earlier ones. No method here calls another or keeps state, and negative y is up. Forms are cut
 * by operators: & keeps the common area, - takes away and + joins. Chest and ChestLid share
 * measurements, as do ArmLink and Claw, so each pair has to change together.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Journey;

/// <summary>Things in the worlds that answer a touch. Each stands on its origin unless it says otherwise.</summary>
public static class WorldProps
{
    public static void Mirror(Sketch s)
    {
        s.Shadow(2, 0, 64);
        s.Bold(Tube("M-38-4L-24-60M38-4L24-60", 11), Bark);
        s.Bold(Oval(0, -126, 56, 92) + Star(0, -222, 17).Rounded(2), Lemon, 5);
        var glass = Oval(0, -126, 44, 80);
        s.Fade(glass, 0xEAFBFF, 0x9BDDFA);
        // The & trims the slanting glints to the glass, so they can't run onto the frame.
        s.Flat(glass & Tube("M-40-110L30-190M-36-80L44-170", 9), Ink.White.Alpha(0.7f));
    }

    /// <summary>A shirt on a round sign, centred on its origin.</summary>
    public static void DressingSign(Sketch s)
    {
        s.Bold(Disc(0, 0, 52), Lilac, 5);
        s.Flat(Disc(0, 0, 43), Linen);
        s.Bold(Curve("M-12-25Q0-14 12-25L33-14L26 1L18-3V26H-18V-3L-26 1L-33-14Z"), Rose, 3);
        s.Flat(Star(0, 5, 9).Rounded(1), Lemon);
    }

    public static void Plant(Sketch s)
    {
        s.PottedPlant(0, 0, 1, Tangerine);
        s.Flower(-22, -58, 1.5f, Rose);
        s.Flower(24, -58, 1.25f, Lemon);
    }

    /// <summary>Centred on its origin.</summary>
    public static void BeachBall(Sketch s)
    {
        var ball = Disc(0, 0, 46);
        s.Bold(ball, Ink.White);
        // Three gores turn by 0, 120 and 240 degrees about the pole at (-8, -12), where the white
        // knob later covers their meeting point. Each reaches 70 out, while the rim is at most 46
        // + 14.4 = 60.4 from the pole, so the clip to the ball shapes the outer edge at each turn.
        for (var gore = 0; gore < 3; gore++)
        {
            using var inside = s.Within(ball);
            s.Put(
                part => part.Flat(Curve("M0 0Q-30-26-24-70H36Q6-40 0 0Z"), Bright(gore == 2 ? 3 : gore)),
                -8,
                -12,
                1,
                gore * 120
            );
        }
        s.Bold(Disc(-8, -12, 7), Ink.White);
    }

    /// <summary>Centred on its origin.</summary>
    public static void Coconut(Sketch s)
    {
        s.Bold(Oval(0, 0, 31, 34), Bark);
        s.Flat(Puffs(-10, -10, 4.5f, 6, -13, 4.5f, 0, 3, 4.5f), Bark.Dark(0.55f));
    }

    public static void Pigeon(Sketch s)
    {
        Ink down = 0xA9B3DB;
        // Legs and beak go down before the body, which hides their inner ends.
        s.Line("M-4-20V-2h10M10-20V-2h10", Tangerine, 4);
        s.Bold(Polygon(34, -72, 52, -65, 34, -60), Lemon);
        var bird = Curve("M-54-50Q-20-44 4-58C-2-94 44-94 38-60C50-20 10-6-22-22Q-40-32-54-50Z");
        s.Bold(bird, down);
        s.Flat(bird & Tube("M4-54Q22-44 42-52", 9), Mint);
        s.Solid(Leaf(14, -38, 50, -94, 0.32f), down.Dark(0.2f));
        s.Flat(Disc(25, -71, 6), Ink.White);
        s.Flat(Disc(26, -71, 3.6f), Ink.Dusk);
    }

    public static void Dustbin(Sketch s)
    {
        s.Shadow(2, 0, 56);
        s.Bold(Polygon(-40, -96, 40, -96, 33, -4, -33, -4).Rounded(4), Leaves);
        s.Line("M-20-76L-17-18M0-76V-18M20-76L17-18", Leaves.Dark(0.25f), 5);
        s.Bold(Oval(0, -98, 49, 13), Leaves.Light(0.3f), 3);
        s.Flat(Oval(0, -99, 38, 7), Leaves.Dark(0.7f));
    }

    /// <summary>Centred on its origin.</summary>
    public static void CrumpledPaper(Sketch s)
    {
        s.Bold(
            Polygon(-30, -8, -20, -28, 0, -24, 16, -31, 32, -10, 25, 4, 29, 20, 6, 30, -8, 24, -26, 20).Rounded(2),
            Ink.White
        );
        s.Line("M-20-26L-8-6L-26 4M-8-6L12-12L16-28M12-12L8 10L26 18M8 10L-8 22", Stone, 2.5f);
    }

    public static void Bookshelf(Sketch s)
    {
        s.Bold(Box(-84, -176, 168, 176, 10), Timber, 5);
        // Two bays, with floors at -165 + 73 = -92 and -83 + 73 = -10. What stands on the shelves
        // uses these as its y, so the numbers below must follow any change here.
        s.Flat(Box(-73, -165, 146, 73, 4) + Box(-73, -83, 146, 73, 4), Bark.Dark(0.2f));
        s.Books(-70, -92, 4);
        s.Flask(44, -92, 0.85f, Grass);
        s.Jar(-46, -10, 0.9f, Rose);
        s.Books(-14, -10, 4, 3);
    }

    /// <summary>One of the fuzzy creatures that live behind the books, centred on its origin.</summary>
    public static void Moonling(Sketch s, Ink ink)
    {
        s.Bold(Star(0, 0, 27, 12, 0.82f).Rounded(2), ink);
        s.Flat(Disc(9, -4, 7.5f).Paired, Ink.White);
        s.Flat(Disc(8, -3, 4).Paired, Ink.Dusk);
        s.Line("M-6 9Q0 15 6 9", Ink.Dusk, 2.6f);
    }

    /// <summary>A link of the robot arm, which hangs 84 down from its joint at the origin.</summary>
    public static void ArmLink(Sketch s, Ink ink)
    {
        // The link is 30 wide and ends at y 84. A next link or a Claw placed at (0, 84) covers
        // that end with its own joint disc, which has a radius of 21 in both.
        s.Bold(Box(-15, 0, 30, 84, 10), ink);
        s.Bold(Disc(0, 0, 21), Machines.Hull);
        s.Flat(Disc(0, 0, 8), Steel);
    }

    /// <summary>The robot's hand, which hangs from its origin.</summary>
    public static void Claw(Sketch s)
    {
        s.Bold(Tube("M8 10Q44 34 18 66", 13).Paired, Stone.Light(0.3f), 3);
        s.Bold(Disc(0, 0, 21), Cherry);
        s.Flat(Disc(0, 0, 8), Lemon);
    }

    public static void Chest(Sketch s)
    {
        // These are whole round heaps; the box painted next hides what lies below its top edge at
        // y -126, so only the mounds show.
        s.Flat(Puffs(-70, -128, 26, -26, -138, 32, 24, -136, 30, 70, -126, 24), Lemon);
        s.Bold(Box(-124, -126, 248, 126, 14), Bark, 10);
        s.Line("M-120-84H120M-120-44H120", Bark.Dark(0.25f), 3);
        s.Bold(Box(70, -126, 26, 126, 4).Paired + Box(-130, -130, 260, 22, 8), Lemon, 4);
        s.Bold(Box(-24, -122, 48, 54, 14), Lemon.Light(0.3f));
        s.Flat(Disc(0, -100, 7) + Box(-3, -100, 6, 20, 2), Bark.Dark(0.5f));
    }

    public static void ChestLid(Sketch s)
    {
        // A box with four rounded corners that reaches down to y 74, cut off at y 0: the top stays
        // round and the foot becomes flat. The width of 248 and the bands from x 70 to 96 match
        // those of Chest.
        var lid = Box(-124, -86, 248, 160, 60) & Box(-130, -90, 260, 90);
        s.Bold(lid, Bark.Light(0.1f), 8);
        s.Bold((lid & Box(70, -90, 26, 90).Paired) + Box(-130, -18, 260, 20, 8), Lemon, 4);
        s.Bold(Star(0, -50, 19).Rounded(2), Rose);
    }

    /// <summary>A cloud big enough to carry a prize, centred on its origin.</summary>
    public static void PrizeCloud(Sketch s)
    {
        s.Glow(0, 0, 220, Linen.Alpha(0.6f));
        // Triples of x, y and radius. Together they span x -170 to 170 and y -134 to 126; the box
        // that limits the shade, 200 to each side and 200 down, has to enclose the lower half.
        var cloud = Puffs(-108, 34, 62, -62, -44, 68, 28, -58, 76, 104, 6, 66, 62, 60, 62, -30, 58, 68, 0, 0, 80);

        s.Flat(cloud, Ink.White);

        // Shaded at its foot alone: further up, a puff would cut off the shade of the one above it.
        s.Flat((cloud - cloud.Moved(0, -11)) & Box(-200, 0, 400, 200), Ink.White.Dark(0.14f));
    }
}
