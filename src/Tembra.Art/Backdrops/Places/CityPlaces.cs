using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Backdrops.Places;

/// <summary>Tazlo's city.</summary>
internal static class CityPlaces
{
    public static Place Street => new(PaintStreet, Life.Clouds);

    public static Place Park =>
        new(
            PaintPark,
            [
                Life.Cloud(480, 100, 0.7f),
                Life.Bobbing(s => s.Balloon(0, 0, 0.7f), 950, 100),
                Life.Butterfly(240, 430, Lilac),
            ]
        );

    public static Place Market => new(PaintMarket, [Life.Cloud(520, 170, 0.6f), Life.Cloud(820, 210, 0.45f)]);

    public static Place Avenue => new(PaintAvenue, [Life.Cloud(560, 60, 0.55f), Life.Cloud(940, 96, 0.4f)]);

    private static void FarCity(Sketch s)
    {
        s.DaySky();
        s.Skyline(300, 0xC4E2FA, 0xD8EEFF, 2);
        s.Skyline(376, 0xADD3F5, 0xCBE7FD);
    }

    private static void PaintStreet(Sketch s)
    {
        FarCity(s);
        s.Treeline(478, 0x9BDCA8);
        s.Paving(Terrain.Horizon, 0xEBE1DA);
        s.Townhouse(196, 494, 1, Lemon);
        s.Townhouse(50, 506, 3, Cherry.Light(0.2f));
        s.Townhouse(1084, 494, 1, Mint);
        s.Townhouse(1230, 506, 3, Lilac);
        s.StreetLamp(304, 506, 0.72f);
        s.StreetLamp(976, 506, 0.72f);
        s.Flat(Box(0, 730, 1280, 70), 0x7C86B0);
        s.Solid(Box(-10, 722, 1300, 16), Linen, 5);
        for (var x = 20; x < 1280; x += 150)
            s.Flat(Box(x, 772, 84, 9, 4), Linen);
    }

    private static void PaintAvenue(Sketch s)
    {
        using (s.At(0, -170))
        {
            FarCity(s);
            s.Treeline(452, 0x9BDCA8);
        }
        s.Flat(Box(0, 288, 1280, 512), 0xEBE1DA);
        foreach (var (house, x) in new[] { 590, 716, 842 }.Index())
            s.Put(far => far.Townhouse(0, 0, house % 2, Bright(house + 1).Light(0.3f)), x, 296, 0.7f);
        s.Tree(480, 298, 0.6f, Leaves);
        s.Tree(960, 298, 0.66f, Tangerine.Light(0.1f));
        s.Fade(Box(0, 342, 1280, 392), 0x8D96BD, 0x7781AD);
        s.Flat(Box(0, 334, 1280, 10) + Box(0, 732, 1280, 14), Linen);
        s.Flat(Box(0, 344, 1280, 6), Ink.Dusk.Alpha(0.15f));
        for (var x = 40; x < 1280; x += 160)
            s.Flat(Box(x, 468, 80, 7, 3) + Box(x, 600, 80, 7, 3), Linen.Alpha(0.8f));
        s.Flat(Box(0, 746, 1280, 54), Grass);
        s.Flowers(20, 775, 1260, 796, 18);
    }

    private static void PaintPark(Sketch s)
    {
        FarCity(s);
        s.Treeline(452, 0x8FD89C);
        s.Lawn(Grass);
        s.Flat(
            Curve("M600 486Q470 530 330 590Q170 680 330 800H990Q1110 680 930 590Q720 530 690 484Z"),
            Sand.Alpha(0.75f)
        );
        s.Tree(70, 526, 1.4f, Leaves);
        s.Tree(1216, 516, 1.25f, Tangerine.Light(0.1f));
        s.StreetLamp(222, 524, 0.9f);
        s.Bench(1112, 536, 0.9f);
        s.Bush(150, 540, 0.6f, Evergreen, Rose);
        s.Foreground(Evergreen);
        s.Flowers(10, 580, 200, 790, 6);
        s.Flowers(1090, 600, 1270, 790, 6);
    }

    private static void PaintMarket(Sketch s)
    {
        s.DaySky();
        for (var house = 0; house < 8; house++)
            s.Put(far => far.Townhouse(0, 0, 1 + house % 2, Bright(house).Light(0.3f)), 220 + house * 120, 484, 0.68f);
        s.Fade(Box(0, 200, 1280, 284), Ink.White.Alpha(0), Ink.White.Alpha(0.6f), Ink.White.Alpha(0.55f));
        s.Paving(Terrain.Horizon, 0xF7DDB8);
        s.Tree(40, 496, 1.45f, Leaves);
        s.Tree(1244, 496, -1.45f, Leaves);
        s.Stall(120, 530, 1, Cherry, Tangerine);
        s.Stall(1160, 530, 1, Cobalt, Cherry);
        s.Bunting(-20, 640, 6, 34);
        s.Bunting(640, 1300, 6, 34);
        s.PottedPlant(30, 800, 0.8f, Tangerine);
        s.PottedPlant(1254, 800, 0.8f, Rose);
    }
}
