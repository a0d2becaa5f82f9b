/*
 * Builds the scenes in which a game is picked, each as a Place that joins a painter method with a
 * list of moving things from Life. The properties make a new Place on every read and hold no
 * state. Painters work from back to front on a stage 1280 wide: sky, distance, ground, then
 * whatever stands near. Some moving things belong to something painted, so their positions must be
 * changed together with the numbers in the painter.
 */
using Tembra.Art.Backdrops;
using Tembra.Art.Backdrops.Places;
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Journey;

/// <summary>The places where the child chooses a game. Doors and props are put in front of them.</summary>
public static class Homes
{
    public static Place TreeHouse =>
        new(
            PaintTreeHouse,
            [
                Life.Cloud(150, 270, 0.5f),
                Life.Swaying(lamp => lamp.Pendant(0, 0, 70, Cherry), 264, 150),
                .. Life.FallingLeaves(Grass),
            ]
        );

    /// <summary>
    /// The boat floats at 286, just below the line of 256 where PaintBeach starts the sea.
    /// </summary>
    public static Place Beach => new(PaintBeach, [Life.Bobbing(s => s.Sailboat(0, 0, 0.42f, Cherry), 520, 286)]);

    /// <summary>
    /// The sails belong to the windmill in PaintFarm and share its x of 262 and its scale of 0.42.
    /// Their hub lies 84 above the windmill's origin, which is 200 units at that scale. Moving or
    /// resizing one without the other takes them apart.
    /// </summary>
    public static Place Farm => new(PaintFarm, [Life.Turning(s => s.Sails(0, 0, 0.42f), 262, 176)]);

    public static Place City =>
        new(PaintCity, [Life.Cloud(250, 150, 0.55f), Life.Bobbing(s => s.Balloon(0, 0, 0.6f), 1020, 120)]);

    public static Place Forest => new(PaintForest, Life.Fireflies);

    /// <summary>
    /// These numbers lie within the window that PaintWorkshop opens, 330 to 950 across and 122 to
    /// 342 down, so a change to the window needs a change here.
    /// </summary>
    public static Place Workshop => new(PaintWorkshop, Life.Twinkles(400, 880, 250));

    public static Place PrizeSky => new(PaintPrizeSky, Life.Stars);

    private static void PaintTreeHouse(Sketch s)
    {
        s.DaySky();
        s.Mountain(130, 470, 0.8f, 0xB5D8F5);
        s.Mountain(1150, 470, 0.95f, 0xAAD1F3);
        s.Treeline(450, 0xA5E0B4);
        s.Treeline(500, 0x7DD38F, 2);
        s.Fence(-10, 1290, 566, Timber.Light(0.25f), 1.05f);
        s.Floorboards(0xF0BE7E, 556);
        s.Shadow(650, 596, 400);
        // One closed outline for the trunk and its two boughs. The boughs reach up to 120 and
        // 1160, and the roots spread to 300 and 980 on the floor.
        var trunk = Curve(
            "M300 596Q372 540 372 380Q372 240 300 180Q220 130 120 124V60Q300 70 420 130V0H860V130Q980 70 1160 60V124Q1060 130 980 180Q908 240 908 380Q908 540 980 596Q640 616 300 596Z"
        );
        s.Solid(trunk, Bark.Light(0.08f), 24);
        s.Line(
            "M396 540Q410 440 398 330M872 300Q860 420 878 540M640 380V560M450 270Q456 210 440 170M830 270Q824 220 840 170",
            Bark.Dark(0.1f),
            6
        );
        // The callback draws in stage coordinates, not from the window's middle, so the disc is
        // repeated there. The bars run 2 past its radius of 44 to meet the frame.
        s.Opening(
            Disc(640, 232, 44),
            Timber,
            pane =>
            {
                pane.Fade(Disc(640, 232, 44), 0xFFF6C9, Lemon);
                pane.Line("M640 186V278M594 232H686", Bark, 6);
            }
        );
        s.Bunting(366, 590, 262, 26);
        s.Bunting(690, 914, 262, 26);
        s.Line("M1040 140V230", Linen, 4);
        s.Put(crown => crown.Canopy(Leaves.Dark(0.1f), 90), 0, 92);
        s.Flat(Box(0, 0, 1280, 60), Leaves.Dark(0.1f));
        // The scale of -1 mirrors the crown, so it grows inwards from the right edge.
        s.Put(crown => crown.Canopy(Leaves.Light(0.12f), 110), 1280, 30, -1);
        s.Vine(60, 250, Leaves);
        s.Vine(1236, 280, Leaves);
        s.Solid(Oval(640, 672, 250, 44), Mint, 4);
        // Smaller than the rug beneath it, which leaves a band of mint outside the line.
        s.Edge(Oval(640, 670, 222, 32), Linen, 5);
        s.Foreground(Evergreen);
    }

    private static void PaintBeach(Sketch s)
    {
        s.Sky(0x62C3FA, 0xDDF6FF, 0xE9FAFF);
        s.Sun(1030, 130, 0.8f);
        s.CloudBank(272, Ink.White.Alpha(0.6f));
        s.Island(760, 256, 0.8f, 0x8FD8C0);
        // Comes after the island so that the water covers its foot, and before the shore, which in
        // turn covers the near edge of the water.
        s.Sea(256, 0x36B4EC, 0x86EBE4);
        s.Flat(Oval(1104, 384, 104, 20), Ink.White.Alpha(0.3f));
        s.Edge(Oval(1104, 386, 126, 27), Ink.White.Alpha(0.5f), 3);
        s.Gull(330, 196, 0.7f);
        s.Gull(396, 172, 0.5f);
        s.Shore(Sand, 452);
        s.Palm(70, 560, 1.1f);
        s.Fern(30, 574, 0.7f, Leaves);
        s.Sandcastle(1060, 560, 0.75f);
        s.Rock(20, 790, 1, Stone);
        s.Starfish(280, 750, 1, Tangerine);
        s.Starfish(1040, 764, 0.8f, Rose);
        s.Fern(1270, 816, 0.9f, Evergreen);
    }

    private static void PaintFarm(Sketch s)
    {
        s.Sky(0x62C3FA, 0xDDF6FF, 0xE9FAFF);
        s.Sun(1060, 120, 0.7f);
        s.CloudBank(236, Ink.White.Alpha(0.6f));
        s.Hills(250, 20, 2.2f, 0xF5E68F);
        // Keep the position and scale in step with the sails in Farm.
        s.Windmill(262, 260, 0.42f);
        // A second, nearer range, painted after the windmill so that it stands among the hills.
        s.Hills(280, 8, 5, 0xB5E584);
        s.Flat(Box(0, 296, 1280, 22), Sand);
        s.Lawn(Grass, 420);
        s.Fence(-10, 1290, 436, Ink.White, 0.7f);
        // A worn patch in the middle of the lawn, painted before the trees and props so that they
        // stand on top of it.
        s.Flat(Oval(640, 630, 430, 84), Sand.Alpha(0.65f));
        s.Tree(110, 500, 1.2f, Leaves);
        s.Tree(1170, 500, -1.2f, Leaves);
        s.HayBale(1050, 560, 0.6f);
        s.Sunflower(246, 560, 0.75f);
        s.Foreground(Leaves);
        s.Flowers(130, 760, 1150, 798, 7);
    }

    private static void PaintCity(Sketch s)
    {
        s.DaySky();
        s.Skyline(210, 0xC4E2FA, 0xD8EEFF, 2);
        s.Skyline(310, 0xADD3F5, 0xCBE7FD);
        s.Treeline(440, 0x9BDCA8);
        s.Paving(470, 0xEBE1DA);
        s.Townhouse(60, 476, 2, Lilac);
        s.Tree(214, 480, 0.62f, Leaves);
        s.Townhouse(1120, 476, 0, Mint);
        s.Townhouse(1290, 476, 2, Tangerine);
        s.Flat(Box(0, 516, 1280, 124), 0x7C86B0);
        // The kerbs overlap the road, which runs from 516 to 640, by a few pixels and so hide its
        // edges.
        s.Solid(Box(-10, 506, 1300, 13), Linen, 4);
        s.Solid(Box(-10, 636, 1300, 13), Linen, 4);
        // Six dashes, the last from 1150 to 1234. They start at 400 to leave room for the
        // crossing, which spans 230 to 340.
        for (var x = 400; x < 1280; x += 150)
            s.Flat(Box(x, 574, 84, 8, 4), Linen);
        // Four bars, at 526, 554, 582 and 610. The last ends at 626, clear of the lower kerb.
        for (var y = 526; y < 630; y += 28)
            s.Flat(Box(230, y, 110, 16, 3), Ink.White);
        s.StreetLamp(1024, 500, 0.85f);
    }

    private static void PaintForest(Sketch s)
    {
        // Reuses the backdrop of a forest place, so a change there shows up here as well.
        ForestPlaces.Forest.PaintWhole(s);
        // Draws one branch with its leaves from each edge; the side of -1 mirrors it, so 34 to 400
        // becomes 1246 to 880.
        foreach (var (x, side) in new[] { (0, 1), (1280, -1) })
        {
            // Ends with each turn of the loop, so the second branch is placed from the stage and
            // not from the first.
            using var _ = s.At(x, 0, side);
            s.Solid(Curve("M34 332Q150 264 400 256Q408 262 400 268Q200 288 34 394Z"), 0x8A62B0, 5);
            s.Solid(Leaf(392, 260, 44, 60) + Leaf(392, 262, 40, 115), Mint, 3);
        }
        s.Pool(640, 704, 130, 26, Water);
        s.LilyPad(640, 706, 1.4f);
    }

    private static void PaintWorkshop(Sketch s)
    {
        s.Bulkhead(0xC6CDF7);
        s.Opening(
            Box(330, 122, 620, 220, 90),
            Machines.Hull,
            view =>
            {
                view.NightSky(0x262A73, 0x5A50B5, 0xA79BE8);
                view.Earth(848, 196, 0.7f);
                view.RingedPlanet(450, 186, 0.45f, Rose);
                view.Hills(290, 12, 2, 0xCFCBEE);
            }
        );
        s.Paving(Terrain.Horizon, 0xA9B4EA, chequered: true);
        s.Pipe("M-10 136H230Q270 136 270 96V-10", Rose);
        // The mirror image of the pipe before it: each x is 1280 less the other's.
        s.Pipe("M1290 136H1050Q1010 136 1010 96V-10", Lemon);
        s.Cog(1020, 250, 0.5f, Tangerine);
        s.Cog(286, 270, 0.4f, Mint);
        s.Solid(Box(1060, 362, 200, 14, 6), Steel);
        s.Bold(Box(134, 140, 32, 26, 4) + Box(104, 118, 92, 34, 10), Steel);
        s.Flat(Oval(690, 706, 310, 52), Ink.White.Alpha(0.3f));
        s.Edge(Oval(690, 706, 286, 42), Lemon, 5);
        // Workbench draws around its own origin, with its feet at 0; this stands it in the middle
        // of the ring on the floor.
        s.Put(Workbench, 690, 722);
    }

    private static void Workbench(Sketch s)
    {
        s.Shadow(4, 0, 190);
        s.Bold(Box(126, -62, 20, 62, 5).Paired, Steel);
        s.Bold(Box(-84, -62, 168, 38, 8), Cherry);
        s.Line("M-56-40h28M28-40h28", Linen, 5);
        // Painted after the legs and the drawer to cover their upper ends. Its top at -76 is where
        // the flask and the jar stand.
        s.Bold(Box(-176, -76, 352, 22, 9), Timber.Light(0.15f), 5);
        s.Flask(-124, -76, 0.8f, Mint);
        s.Jar(128, -76, 0.8f, Lilac);
    }

    private static void PaintPrizeSky(Sketch s)
    {
        s.Fade(Page, 0x6F63DB, 0xB78CF0, 0xFFC2DD);
        // Sixteen beams at 22.5 degrees make a full circle. Each is about 11 degrees wide, which
        // leaves gaps of much the same size. Their length of 1000 carries them past the farthest
        // corner, some 825 away.
        for (var ray = 0; ray < 16; ray++)
            s.Put(
                beam => beam.Flat(Polygon(0, 0, -100, -1000, 100, -1000), Ink.White.Alpha(0.09f)),
                640,
                520,
                1,
                ray * 22.5f
            );
        // Follows the beams and softens the point where they meet.
        s.Glow(640, 520, 380, Linen.Alpha(0.6f));
        s.Stars(70, 600);
        s.CloudBank(690, 0xFFE3F0);
        // A nearer bank, mirrored so that its outline does not repeat the one behind.
        s.Put(near => near.CloudBank(740, Ink.White), 1280, 0, -1);
    }
}
