/*
 * Builds three places by the sea, each a Place whose delegates paint it at pixel positions on the
 * stage. Each read of a property makes a new Place, and PaintWhole later runs its Paint, its
 * landmarks in list order and then Near. The private painters keep no state, so the order of their
 * calls decides what covers what. Ground, Water, HasBanks and Behind tell other code about the
 * same picture in numbers, so they must change along with the painting.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Backdrops.Places;

/// <summary>Sovi's coast.</summary>
internal static class BeachPlaces
{
    /// <summary>
    /// The water ends at 450 and the ground starts at 482, with the shore painted from 466, so in
    /// the middle things afloat and things standing keep apart. HasBanks must match the banks
    /// argument in PaintBeach, or FarEdge would misjudge both sides.
    /// </summary>
    public static Place Beach =>
        new(PaintBeach, [Life.Cloud(520, 110, 0.7f), .. Life.Gulls])
        {
            Landmarks =
            [
                new("sun", s => s.Sun(1112, 150, 0.72f), Pictures.Sun),
                new("palm", s => s.Palm(8, 412, 0.74f), Pictures.PalmTree, Pictures.Tree, Pictures.Coconut),
                new("sandcastle", s => s.Sandcastle(150, 418, 0.62f), Pictures.Sandcastle, Pictures.Castle),
                new("parasol", s => s.Parasol(1186, 414, 0.86f, Cherry), Pictures.Umbrella),
                new("starfish", PaintStarfish, Pictures.Starfish, Pictures.Star),
            ],
            Ground = Place.Band(482, 800),
            Water = Place.Band(362, 450),
            Near = s => s.Fern(1274, 818, 0.9f, Evergreen),
            HasBanks = true,
            Behind = Sand,
        };

    /// <summary>
    /// HasBanks stays false, so FarEdge gives one height right across the quay. The sailboat is
    /// drawn about (0, 0) because it is an ornament, put at (1168, 398) within the water band.
    /// </summary>
    public static Place Harbour =>
        new(PaintHarbour, [.. Life.Clouds, .. Life.Gulls])
        {
            Landmarks =
            [
                new("sun", s => s.Sun(1112, 150, 0.7f), Pictures.Sun),
                new("lighthouse", PaintLighthouse),
                Landmark.Of(
                    "sailboat",
                    Life.Bobbing(s => s.Sailboat(0, 0, 0.95f, Cobalt), 1168, 398),
                    Pictures.Boat,
                    Pictures.Ship
                ),
                new("lifebuoy", s => s.Lifebuoy(50, 760, 0.9f)),
                new("rope", s => s.RopeCoil(1222, 786, 0.9f)),
            ],
            Water = Place.Band(346, 470),
            Behind = 0xEEC58E,
        };

    public static Place Lagoon =>
        new(PaintLagoon, Life.Gulls)
        {
            Landmarks =
            [
                new("sun", PaintLowSun, Pictures.Sun),
                new("palms", PaintPalms, Pictures.PalmTree, Pictures.Tree, Pictures.Coconut),
                new("hut", s => s.Hut(110, 416, 0.84f, Mint, Rose), Pictures.Hut, Pictures.House),
                new("starfish", s => s.Starfish(1050, 762, 0.9f, Cherry), Pictures.Starfish, Pictures.Star),
            ],
            Ground = Place.Band(482, 800),
            Water = Place.Band(370, 450),
            Near = s => s.Foreground(Evergreen),
            HasBanks = true,
            Behind = 0xFFDDAE,
        };

    private static void PaintBeach(Sketch s)
    {
        s.DaySky();
        s.Island(430, 362, 0.7f, 0x9BDDD0);
        s.Sea(362, 0x36B4EC, 0x86EBE4);
        s.Shore(Sand, 466, banks: true);
    }

    private static void PaintStarfish(Sketch s)
    {
        s.Rock(20, 796, 0.9f, Stone);
        s.Starfish(226, 760, 1, Tangerine);
        s.Starfish(1070, 768, 0.8f, Rose);
    }

    private static void PaintHarbour(Sketch s)
    {
        s.DaySky();
        s.Island(720, 346, 0.6f, 0xA0DBD0);
        s.Sea(346, 0x3FA9EE, 0x6FD8EE);
        s.Floorboards(0xEEC58E);
        s.Solid(Box(-10, 466, 1300, 24, 5), 0xC98F5A, 6);
        // A post at each side stands partly off the stage: the left one, centred on 8, runs from
        // -11 to 27. Painted after the quay's edge, the posts stand in front of it.
        foreach (var x in new[] { 8, 1272 })
        {
            s.Solid(Box(x - 19, 320, 38, 200, 8), Bark.Light(0.12f), 6);
            s.Solid(Box(x - 23, 312, 46, 14, 6), Linen, 4);
            s.Flat(Box(x - 21, 366, 42, 7, 3) + Box(x - 21, 378, 42, 7, 3) + Box(x - 21, 390, 42, 7, 3), Linen);
        }
    }

    private static void PaintLighthouse(Sketch s)
    {
        // The grass covers the top of the rock and the lighthouse stands on it at the same height,
        // 346, so the three must move together and keep this order.
        s.Rock(120, 404, 1.2f, Stone);
        s.Solid(Oval(112, 346, 56, 15), Grass);
        s.Lighthouse(110, 346, 0.8f);
    }

    private static void PaintLagoon(Sketch s)
    {
        s.Sky(0x9DA8F5, 0xFFC0CF, 0xFFE3B0, 0xFFF0C0);
        s.Glow(1130, 230, 440, Linen.Alpha(0.85f));
        // Each cloud is a long bar and a shorter one that starts 13 pixels higher. The upper bar
        // is 20 tall, so it reaches y + 7 and overlaps the lower one.
        foreach (var (x, y, size) in Scatter.Over(7, 100, 90, 1100, 280))
            s.Flat(Box(x, y, 170 * size, 17, 9) + Box(x + 40, y - 13, 80 * size, 20, 10), Ink.White.Alpha(0.35f));
        s.Island(420, 370, 0.9f, 0xCBACE0);
        s.Island(960, 370, -0.75f, 0xCBACE0);
        s.Sea(370, 0x8CC5EE, 0x8AE8DC);
        s.Shore(0xFFDDAE, 466, banks: true);
    }

    private static void PaintLowSun(Sketch s)
    {
        s.Glow(1130, 206, 110, Ink.White.Alpha(0.6f));
        s.Fade(Disc(1130, 206, 62), 0xFFF6C9, 0xFFD98A);
    }

    private static void PaintPalms(Sketch s)
    {
        s.Palm(2, 410, 0.76f);
        s.Bush(1110, 420, 0.42f, Evergreen, Rose);
        s.Palm(1270, 412, -0.78f);
    }
}
