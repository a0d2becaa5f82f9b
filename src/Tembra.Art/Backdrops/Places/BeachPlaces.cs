using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Backdrops.Places;

/// <summary>Sovi's coast.</summary>
internal static class BeachPlaces
{
    public static Place Beach =>
        new(
            PaintBeach,
            [Life.Cloud(520, 110, 0.7f), .. Life.Gulls, Life.Bobbing(s => s.Sailboat(0, 0, 0.42f, Cherry), 960, 392)]
        );

    public static Place Harbour =>
        new(PaintHarbour, [.. Life.Clouds, Life.Bobbing(s => s.Sailboat(0, 0, 0.95f, Cobalt), 130, 404)]);

    public static Place Lagoon => new(PaintLagoon, Life.Gulls);

    private static void PaintBeach(Sketch s)
    {
        s.DaySky();
        s.Sun(1080, 150, 0.9f);
        s.Island(400, 362, 0.8f, 0x8FD8C0);
        s.Sea(362, 0x36B4EC, 0x86EBE4);
        s.Shore(Sand, 466);
        s.Palm(56, 540, 1.2f);
        s.Fern(30, 556, 0.7f, Leaves);
        s.Parasol(1190, 540, 1.05f, Cherry);
        s.Sandcastle(1082, 548, 0.72f);
        s.Rock(20, 790, 1, Stone);
        s.Starfish(226, 756, 1, Tangerine);
        s.Starfish(1060, 768, 0.8f, Rose);
        s.Fern(1270, 816, 0.9f, Evergreen);
    }

    private static void PaintHarbour(Sketch s)
    {
        s.DaySky();
        s.Sun(240, 130, 0.7f);
        s.Island(720, 346, 0.6f, 0xA0DBD0);
        s.Sea(346, 0x3FA9EE, 0x6FD8EE);
        s.Rock(1150, 410, 1.7f, Stone);
        s.Solid(Oval(1140, 326, 78, 20), Grass);
        s.Lighthouse(1136, 326, 0.88f);
        s.Floorboards(0xEEC58E);
        for (var x = 40; x < 1280; x += 200)
        {
            using var _ = s.At(x, 494);
            s.Line("M0-50Q100-8 200-50", Linen, 6);
            s.Line("M-200-50Q-100-8 0-50", Linen, 6);
            s.Solid(Box(-15, -72, 30, 72, 8), Bark.Light(0.15f));
            s.Line("M-14-52H14M-14-44H14", Linen, 5);
        }
        s.Lifebuoy(240, 462, 0.9f);
        s.Crate(1226, 560, 0.95f, Tangerine);
        s.Starfish(60, 766, 1.1f, Cherry);
    }

    private static void PaintLagoon(Sketch s)
    {
        s.Sky(0x9DA8F5, 0xFFC0CF, 0xFFE3B0, 0xFFF0C0);
        s.Glow(640, 366, 300, Linen.Alpha(0.8f));
        s.Flat(Disc(640, 366, 76), 0xFFF6C9);
        foreach (var (x, y, size) in Scatter.Over(7, 100, 70, 1100, 280))
            s.Flat(Box(x, y, 170 * size, 17, 9) + Box(x + 40, y - 13, 80 * size, 20, 10), Ink.White.Alpha(0.35f));
        s.Island(300, 370, 1.1f, 0xC5A2DE);
        s.Island(1000, 370, -0.85f, 0xC5A2DE);
        s.Sea(370, 0x8CC5EE, 0x8AE8DC);
        s.Shore(0xFFDDAE, 466);
        s.Palm(1240, 530, -1.15f);
        s.Cabin(1150, 528, 0.85f, Mint, Rose);
        s.Palm(150, 516, 0.8f);
        s.Palm(30, 548, 1.15f);
        s.Bush(110, 552, 0.8f, Evergreen, Rose);
        s.Foreground(Evergreen);
        s.Starfish(1050, 762, 0.9f, Cherry);
    }
}
