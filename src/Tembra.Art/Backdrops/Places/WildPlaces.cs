/*
 * Builds six outdoor places: a pond, a savanna, ice, a cave, a night scene and a sea bed. Each
 * property hands a Place its backdrop painter, its ornaments and its landmarks, along with regions
 * and colours that restate numbers from the painter. The painters work from back to front in stage
 * coordinates, so the order of their calls decides what hides what. Only the cave computes its
 * outline, in Hollow; the others are put together from ready-made scenery.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Backdrops.Places;

/// <summary>Places out of doors that belong to no one world.</summary>
internal static class WildPlaces
{
    private static readonly Ink CaveRock = 0x7566B8;

    /// <summary>Far enough out that nothing on a line above it hides its crown.</summary>
    private static Ornament DistantAcacia =>
        new(s => s.Acacia(0, 0, -0.24f), 1026, 320, new(6) { Sway = 1 }) { Shows = [Pictures.Tree] };

    /// <summary>
    /// Water lies just inside the pool of PaintPond. The pool reaches 420 to each side of 640, from
    /// 220 to 1060, and the region keeps 10 away from both ends. A change to the pool needs the
    /// same change here.
    /// </summary>
    public static Place Pond =>
        new(PaintPond, Life.Clouds)
        {
            Landmarks =
            [
                new("trees", PaintPondTrees, Pictures.Tree),
                new("rock", s => s.Rock(1108, 420, 0.56f, Stone), Pictures.Rock),
                Landmark.Of("reeds", Life.Swaying(s => s.Reeds(0, 0, 0.8f), 176, 420), Pictures.Grass),
            ],
            Water = Place.Area(230, 520, 1050, 710),
            Near = s =>
            {
                s.Foreground(Evergreen);
                s.CornerFlowers();
            },
            HasBanks = true,
            Behind = 0x7AD7F2,
        };

    /// <summary>
    /// The 320 at the top of Ground is also the level of the lawn in PaintSavanna and the foot of
    /// DistantAcacia, which therefore stands on the skyline. Behind repeats the colour of the lawn.
    /// </summary>
    public static Place Savanna =>
        new(PaintSavanna, [.. Life.Clouds, DistantAcacia])
        {
            Landmarks =
            [
                new("sun", s => s.Sun(1112, 130, 0.6f), Pictures.Sun),
                new("acacias", PaintAcacias, Pictures.Tree),
                new("rock", s => s.Rock(1098, 414, 0.5f, 0xCDB095), Pictures.Rock),
            ],
            Ground = Place.Band(320, 800),
            Near = s => s.Foreground(0x8FB847),
            Behind = 0xDFD273,
        };

    public static Place Ice =>
        new(PaintIce, Life.Snow)
        {
            Landmarks =
            [
                new("pines", PaintSnowyPines, Pictures.PineTree, Pictures.Tree),
                new("igloo", s => s.Igloo(110, 414, 0.8f), Pictures.Igloo, Pictures.House),
            ],
            HasBanks = true,
            Behind = 0xEFF7FF,
        };

    /// <summary>
    /// Behind repeats the colour of the dunes in PaintCave. The near rocks have their feet at 812,
    /// below the page's lower edge at 800, so that no base shows.
    /// </summary>
    public static Place Cave =>
        new(PaintCave, Life.Fireflies)
        {
            Landmarks =
            [
                new("crystals", PaintCaveCrystals, Pictures.Gem),
                new("mushroom", s => s.Mushroom(206, 790, 0.5f, Cobalt), Pictures.Mushroom),
            ],
            Near = s =>
            {
                s.Rock(30, 812, 1.1f, CaveRock);
                s.Rock(1240, 812, 1, CaveRock);
            },
            HasBanks = true,
            Behind = 0xB9A9E0,
        };

    public static Place Night =>
        new(PaintNight, [.. Life.Stars, .. Life.Fireflies])
        {
            Landmarks =
            [
                new("moon", s => s.Crescent(1120, 150, 0.92f), Pictures.Moon),
                new("pines", PaintNightPines, Pictures.PineTree, Pictures.Tree),
                new("cabin", PaintNightCabin, Pictures.House),
            ],
            Near = s => s.Foreground(0x25708A),
            HasBanks = true,
            Behind = 0x55AEAA,
        };

    /// <summary>
    /// The seaweed under Moving is drawn at (0, 0) and placed by Life.Swaying, while PaintReef
    /// draws the still part of the same landmark straight in stage coordinates.
    /// </summary>
    public static Place SeaBed =>
        new(PaintSeaBed, Life.Bubbles)
        {
            Landmarks =
            [
                new("coral", PaintReef, Pictures.Coral)
                {
                    Moving =
                    [
                        Life.Swaying(s => s.Seaweed(0, 0, 1.24f, Leaves), 40, 412),
                        Life.Swaying(s => s.Seaweed(0, 0, -1.2f, Mint), 1240, 412),
                    ],
                },
                new("starfish", PaintSeaStars, Pictures.Starfish, Pictures.Star),
            ],
            Water = Place.Band(40, 460),
            HasBanks = true,
            Behind = 0xF3E2B0,
        };

    private static void PaintPond(Sketch s)
    {
        s.DaySky();
        s.Hills(410, 24, 2.6f, 0xBCE8B4);
        s.Treeline(456, 0x8FD89C);
        s.Lawn(Grass, banks: true);
        s.Pool(640, 616, 420, 104, 0x62D0F0);
    }

    private static void PaintPondTrees(Sketch s)
    {
        s.Tree(50, 412, 1, Leaves);
        s.Tree(1224, 412, 0.92f, 0x7ACB52);
    }

    private static void PaintSavanna(Sketch s)
    {
        // Repeating the last colour keeps the lower part of the sky even, so the blue is gone
        // before the horizon.
        s.Sky(0x7CCBF7, 0xC9ECF7, 0xFFF0C4, 0xFFF0C4, 0xFFF0C4);
        s.Mountain(860, 320, 0.7f, 0xDACCEC);
        s.Hills(292, 14, 1.4f, 0xEBD68F);
        s.Lawn(0xDFD273, level: 320);
        // Each swell is palest at its crest and clears further down, which gives the flat lawn
        // some depth. The phases differ so that the crests do not run parallel.
        foreach (var (level, phase) in new[] { (372, 0.4f), (446, 2.2f), (548, 4f) })
            s.Fade(Terrain.Swell(level, 10, phase, 1500), Linen.Alpha(0.22f), Linen.Alpha(0), Linen.Alpha(0));
    }

    private static void PaintAcacias(Sketch s)
    {
        s.Acacia(86, 392, 0.98f);
        s.Acacia(1196, 384, -0.94f);
    }

    private static void PaintIce(Sketch s)
    {
        s.Sky(0x7DB9F5, 0xBFE3FF, 0xF3E9FF);
        s.Mountain(240, 490, 1.25f, 0xB2CDF5);
        s.Mountain(1020, 490, 1.4f, 0xB2CDF5);
        s.Mountain(620, 490, 0.92f, 0xC6DBFA);
        s.Hills(456, 14, 2, 0xE1EEFF);
        s.Ground(0xF1F8FF, banks: true);
        // The two ovals are joined before they are filled, so the ice gets one gradient and no
        // seam where they overlap.
        s.Fade(Oval(640, 626, 430, 94) + Oval(420, 606, 190, 52), 0xDDF0FD, 0xE9F7FF);
        s.Line("M340 640l60-36M372 648l36-22M850 664l66-40M898 666l30-18", Ink.White.Alpha(0.9f), 6);
        s.Rock(30, 806, 1, 0xE1EEFF);
        s.Rock(1230, 808, 0.9f, 0xE1EEFF);
    }

    private static void PaintSnowyPines(Sketch s)
    {
        // The pines stand at the same points and sizes as in PaintNightPines; only the inks and
        // the snow differ.
        s.Pine(1112, 420, 0.62f, 0x4DB5A5, snowy: true);
        s.Pine(1224, 412, 1.1f, 0x2F9F94, snowy: true);
    }

    private static void PaintCave(Sketch s)
    {
        s.Flat(Page, CaveRock);
        // Runs from the widest ring to the narrowest, because each hollow is painted over the one
        // before; the other way round, ring 2 would cover the rest. The rock gets lighter inwards:
        // Light is given 0 for ring 2, 0.2 for ring 1 and 0.4 for ring 0.
        for (var ring = 2; ring >= 0; ring--)
        {
            var hollow = Hollow(ring);
            s.Flat(hollow, CaveRock.Light(0.4f - ring * 0.2f).Dark(0.1f));
            using (s.Within(hollow))
            {
                // The lighter copy is shifted 4 right and 9 down inside the clip, which leaves a
                // darker rim along the roof and the left side. Ring 0 takes a fixed colour, as it
                // is the open space at the back.
                s.Flat(hollow.Moved(4, 9), ring == 0 ? 0xCDC2F4 : CaveRock.Light(0.6f - ring * 0.2f));
                // Only the innermost hollow is lit. Leaving the pass here still ends the clip,
                // because the using block closes on continue as well.
                if (ring > 0)
                    continue;
                s.Glow(640, 360, 460, Linen.Alpha(0.75f));
                s.Glow(420, 430, 260, Mint.Alpha(0.16f));
                s.Glow(880, 430, 260, Rose.Alpha(0.16f));
            }
        }
        s.Dunes(0xB9A9E0, banks: true);
    }

    /// <summary>What is left open between rough walls, with stones that hang from its roof.</summary>
    private static Form Hollow(int ring)
    {
        // Ring 0 is 440 to each side of the middle and 350 high, ring 2 is 676 and 478. As half
        // the page is 640, ring 2 does not close within it, while ring 0 closes at 200 and 1080.
        var (width, height) = (440 + ring * 118, 350 + ring * 64);
        return Terrain.Below(x =>
        {
            // The position runs from -1 to 1 across the hollow. Without the clamp the square root
            // below would get a negative number outside that span and return NaN.
            var across = Math.Clamp((x - 640) / width, -1, 1);
            var rough = 1 + 0.03f * MathF.Sin(x / 23 + ring * 2) + 0.018f * MathF.Sin(x / 9 + ring);
            // The distance to the centre line of the nearest hanging stone. Stones are width / 5
            // apart, 88 for ring 0, and 0.3 of a gap is added per ring so that they do not line
            // up.
            var stone = MathF.Abs((x / width * 5 + 0.3f * ring) % 1 - 0.5f) * width / 5;
            // Tapers to nothing 22 away from the centre line. The length at the centre varies
            // between 28 and 72.
            var hanging = Math.Max(0, 1 - stone / 22) * (50 + 22 * MathF.Sin(x / 60 + ring));
            // Half an ellipse over a floor at 500, roughened and lowered by the stones. For ring 0
            // at x = 640 the rough arch gives about 140; the nearest stone is 20 away and adds
            // almost 3, so the roof is at about 142.
            return 500 - height * rough * MathF.Sqrt(1 - across * across) + hanging;
        });
    }

    private static void PaintCaveCrystals(Sketch s)
    {
        s.Crystals(80, 412, 1.5f, Mint);
        s.Crystals(178, 420, 0.66f, Rose);
        s.Crystals(1194, 412, 1.6f, Rose);
        s.Crystals(1102, 420, 0.66f, Lemon);
    }

    private static void PaintNight(Sketch s)
    {
        s.NightSky(0x232B75, 0x3D49A8, 0x7C74CE);
        s.Hills(416, 30, 0.8f, 0x5560B5);
        s.Treeline(464, 0x417BA8);
        s.Lawn(0x55AEAA, banks: true);
    }

    private static void PaintNightPines(Sketch s)
    {
        s.Pine(1112, 420, 0.62f, 0x2F8296);
        s.Pine(1224, 412, 1.1f, 0x25708A);
    }

    private static void PaintNightCabin(Sketch s)
    {
        // The glow goes before the hut, so that it shines round the walls and not over them.
        s.Glow(112, 370, 170, Lemon.Alpha(0.35f));
        s.Hut(108, 416, 0.88f, 0xC79A7E, 0x8A62B0);
    }

    private static void PaintSeaBed(Sketch s)
    {
        s.Sky(0x8CE8F5, 0x52C6EE, 0x4AAEE6);
        // Taking the swell away from the page leaves a thin wavy strip along the top, the surface
        // of the water. Water in SeaBed starts below it, at 40.
        s.Flat(Page - Terrain.Swell(26, 7, 0, 200), Ink.White.Alpha(0.35f));
        s.Beams(Ink.White.Alpha(0.3f));
        // These distant weeds are drawn before the hills and the dunes, which then cover their
        // feet.
        foreach (var (x, y, size) in Scatter.Over(8, 240, 450, 1040, 480))
            s.Seaweed(x, y, size * 0.55f, 0x4DB8DC);
        s.Hills(446, 20, 2, 0x5CBCE0);
        s.Dunes(0xF3E2B0, banks: true);
    }

    private static void PaintReef(Sketch s)
    {
        s.Coral(118, 416, 1.1f, Rose);
        s.Coral(178, 422, 0.44f, Tangerine);
        s.Rock(146, 422, 0.5f, 0x8C9BDB);
        s.Coral(1156, 416, 1.22f, Lilac);
        s.Rock(1106, 422, 0.5f, 0x8C9BDB);
    }

    private static void PaintSeaStars(Sketch s)
    {
        // Both corals have their feet below the page's edge at 800, so they grow up out of the
        // corners.
        s.Coral(40, 812, 0.86f, Cherry);
        s.Coral(1246, 814, 0.82f, Tangerine);
        s.Starfish(210, 764, 1, Tangerine);
        s.Starfish(1080, 770, 0.8f, Rose);
    }
}
