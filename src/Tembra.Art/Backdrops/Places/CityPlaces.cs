/*
 * Builds four places in a city from shared helpers: FarCity paints the sky and two skylines behind
 * three of them, and Houses sets a row of townhouses on one line. Each property returns a new
 * Place that holds painters as delegates. The street and the market paint their flat foreground in
 * Near, which PaintWhole runs last, so that it covers the feet of houses, trees and stalls.
 * Elsewhere the ground belongs to Paint and the landmarks stand in front of it.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Backdrops.Places;

/// <summary>Tazlo's city.</summary>
internal static class CityPlaces
{
    /// <summary>
    /// Serves both as paint and as Behind, so the tone that things must differ from stays equal to
    /// the one on the stage.
    /// </summary>
    private static readonly Ink PavingStone = 0xEBE1DA;
    private static readonly Ink PathSand = 0xF0DFA4;

    /// <summary>
    /// Ground stops at 722, where PaintPavement puts the kerb, so the road below it is not part of
    /// the standing room.
    /// </summary>
    public static Place Street =>
        new(PaintStreet, Life.Clouds)
        {
            Landmarks = [new("houses", PaintStreetHouses, Pictures.House, Pictures.Store)],
            Ground = Place.Band(480, 722),
            Near = PaintPavement,
            Behind = PavingStone,
        };

    public static Place Park =>
        new(PaintPark, [Life.Cloud(480, 100, 0.7f), Life.Butterfly(126, 366, Lilac)])
        {
            Landmarks =
            [
                new("trees", PaintParkTrees, Pictures.Tree),
                new("lamp", s => s.StreetLamp(176, 420, 0.74f), Pictures.Lamp),
                new("bench", s => s.Bench(1122, 420, 0.76f)),
                Landmark.Of("balloon", Life.Bobbing(s => s.Balloon(0, 0, 0.7f), 1112, 150), Pictures.Balloon),
            ],
            Near = s =>
            {
                s.Foreground(Evergreen);
                s.CornerFlowers();
            },
            HasBanks = true,
            Behind = PathSand,
        };

    public static Place Market =>
        new(PaintMarket, [Life.Cloud(520, 170, 0.6f), Life.Cloud(820, 210, 0.45f)])
        {
            Landmarks =
            [
                new("trees", PaintMarketTrees, Pictures.Tree),
                new("stalls", PaintStalls, Pictures.Orange, Pictures.Apple, Pictures.Tomato, Pictures.Store),
            ],
            Near = PaintMarketSquare,
            Behind = 0xF7DDB8,
        };

    /// <summary>
    /// The lanes share their edges and together fill 342 to 634, just the strip PaintAvenue paints
    /// as road. Ground spans that strip as well, so only Lanes tells the road from the pavements.
    /// </summary>
    public static Place Avenue =>
        new(PaintAvenue, [Life.Cloud(560, 60, 0.55f), Life.Cloud(940, 96, 0.4f)])
        {
            Landmarks = [new("houses", PaintAvenueHouses, Pictures.House, Pictures.Store, Pictures.Tree)],
            Ground = Place.Band(288, 800),
            Lanes = [Place.Band(342, 439), Place.Band(439, 536), Place.Band(536, 634)],
            Behind = PavingStone,
        };

    private static void FarCity(Sketch s)
    {
        s.DaySky();
        s.Skyline(300, 0xC4E2FA, 0xD8EEFF, 2);
        s.Skyline(376, 0xADD3F5, 0xCBE7FD);
    }

    private static void PaintStreet(Sketch s)
    {
        FarCity(s);
        s.Treeline(460, 0x9BDCA8);
    }

    /// <summary>
    /// Draws each house about its own origin and lets Put move and scale it, so y is the common
    /// foot line and size applies to the whole row. Floors is passed on as given, and the avenue
    /// passes 0 too.
    /// </summary>
    private static void Houses(Sketch s, float y, float size, params (float X, int Floors, Ink Ink)[] row)
    {
        foreach (var (x, floors, ink) in row)
            s.Put(house => house.Townhouse(0, 0, floors, ink), x, y, size);
    }

    private static void PaintStreetHouses(Sketch s) =>
        Houses(s, 430, 0.66f, (48, 3, Cherry.Light(0.2f)), (160, 1, Lemon), (1120, 1, Mint), (1232, 3, Lilac));

    private static void PaintPavement(Sketch s)
    {
        s.Hedge(426, 0x74C983);
        s.Paving(Terrain.Horizon, PavingStone);
        s.Flat(Box(0, 730, 1280, 70), 0x7C86B0);
        s.Solid(Box(-10, 722, 1300, 16), Linen, 5);
        for (var x = 20; x < 1280; x += 150)
            s.Flat(Box(x, 772, 84, 9, 4), Linen);
    }

    private static void PaintAvenue(Sketch s)
    {
        // Lifts the whole distance by 170 pixels, so the treeline at 452 lands at 282, just above
        // the pavement that starts at 288. The shift must end before the road is painted, since
        // the positions below are true stage pixels.
        using (s.At(0, -170))
        {
            FarCity(s);
            s.Treeline(452, 0x9BDCA8);
        }
        s.Flat(Box(0, 288, 1280, 512), PavingStone);
        s.Fade(Box(0, 342, 1280, 292), 0x98A1C6, 0x7F89B3);
        s.Flat(Box(0, 334, 1280, 10), Linen);
        s.Flat(Box(0, 344, 1280, 6), Ink.Dusk.Alpha(0.15f));
        // The dashes straddle the lane edges: 436 to 442 lies across 439, and 533 to 540 across
        // 536. Moving a lane means moving its dashes.
        for (var x = 40; x < 1280; x += 160)
            s.Flat(Box(x, 436, 72, 6, 3) + Box(x, 533, 80, 7, 3), Linen.Alpha(0.7f));
        s.Paving(634, PavingStone);
        s.Solid(Box(-10, 628, 1300, 15), Linen, 5);
        s.Flat(Box(0, 758, 1280, 42), Grass);
        s.Flat(Box(0, 752, 1280, 9), Linen);
        s.Flowers(20, 782, 1260, 798, 16);
    }

    private static void PaintAvenueHouses(Sketch s)
    {
        s.Tree(146, 296, 0.5f, Leaves);
        s.Tree(1134, 296, 0.5f, Tangerine.Light(0.1f));
        Houses(s, 298, 0.6f, (36, 1, Cherry.Light(0.3f)), (138, 0, Lemon.Light(0.2f)));
        Houses(s, 298, 0.6f, (1142, 0, Mint.Light(0.2f)), (1244, 1, Lilac.Light(0.2f)));
    }

    private static void PaintPark(Sketch s)
    {
        FarCity(s);
        s.Treeline(452, 0x8FD89C);
        s.Lawn(Grass, banks: true);
        // The path widens from 70 pixels at the far end to 900 at the bottom, and its far end is
        // mixed with grass so that it melts into the lawn.
        s.Fade(
            Curve("M610 486Q560 520 470 560Q250 660 190 800H1090Q1030 660 810 560Q720 520 680 484Z"),
            PathSand.Mix(Grass, 0.4f),
            PathSand
        );
    }

    private static void PaintParkTrees(Sketch s)
    {
        s.Tree(50, 412, 1, Leaves);
        s.Tree(1226, 412, 0.92f, Tangerine.Light(0.1f));
    }

    private static void PaintMarket(Sketch s)
    {
        s.DaySky();
        // Floors alternate between 1 and 2. The lambda reads the loop variable, which C# shares
        // between the turns of a for loop, so it must run within its own turn to draw the right
        // house.
        for (var house = 0; house < 8; house++)
            s.Put(far => far.Townhouse(0, 0, 1 + house % 2, Bright(house).Light(0.4f)), 220 + house * 120, 440, 0.62f);
        s.Fade(Box(0, 160, 1280, 324), Ink.White.Alpha(0), Ink.White.Alpha(0.6f), Ink.White.Alpha(0.6f));
    }

    private static void PaintMarketTrees(Sketch s)
    {
        s.Tree(30, 430, 1.04f, Leaves);
        s.Tree(1250, 430, -1.04f, Leaves);
    }

    private static void PaintStalls(Sketch s)
    {
        s.Stall(116, 428, 0.88f, Cherry, Tangerine);
        s.Stall(1164, 428, 0.88f, Cobalt, Cherry);
    }

    private static void PaintMarketSquare(Sketch s)
    {
        s.StoneWall(428, 0xF5D9AE);
        s.Paving(Terrain.Horizon, 0xF7DDB8);
        s.Bunting(366, 1172, 6, 26);
        s.PottedPlant(30, 806, 0.8f, Tangerine);
        s.PottedPlant(1254, 806, 0.8f, Rose);
    }
}
