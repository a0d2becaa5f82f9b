using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Backdrops.Places;

/// <summary>Places out of doors that belong to no one world.</summary>
internal static class WildPlaces
{
    public static Place Pond =>
        new(
            PaintPond,
            [
                .. Life.Clouds,
                Life.Swaying(s => s.Reeds(0, 0, 0.95f), 236, 560),
                Life.Swaying(s => s.Reeds(0, 0, -0.85f), 1050, 556),
            ]
        );

    public static Place Savanna => new(PaintSavanna, Life.Clouds);

    public static Place Ice => new(PaintIce, Life.Snow);

    public static Place Cave => new(PaintCave, Life.Fireflies);

    public static Place Night => new(PaintNight, [.. Life.Stars, .. Life.Fireflies]);

    public static Place SeaBed =>
        new(
            PaintSeaBed,
            [
                Life.Swaying(s => s.Seaweed(0, 0, 1.6f, Leaves), 60, 530),
                Life.Swaying(s => s.Seaweed(0, 0, -1.45f, Mint), 1226, 530),
                .. Life.Bubbles,
            ]
        );

    private static void PaintPond(Sketch s)
    {
        s.DaySky();
        s.Hills(410, 24, 2.6f, 0xBCE8B4);
        s.Treeline(456, 0x8FD89C);
        s.Lawn(Grass);
        s.Pool(640, 616, 430, 108, 0x62D0F0);
        s.LilyPad(300, 640, 0.9f, flowering: true);
        s.LilyPad(976, 650, 0.85f);
        s.LilyPad(930, 558, 0.55f, flowering: true);
        s.Tree(80, 520, 1.35f, Leaves);
        s.Tree(1210, 508, 1.1f, 0x7ACB52);
        s.Rock(1120, 534, 0.7f, Stone);
        s.Foreground(Evergreen);
        s.Flowers(140, 760, 1140, 798, 7);
    }

    private static void PaintSavanna(Sketch s)
    {
        s.Sky(0x7CCBF7, 0xC9ECF7, 0xFFF0C4, 0xFFF0C4, 0xFFF0C4);
        s.Sun(1120, 110, 0.6f);
        s.Mountain(860, 320, 0.7f, 0xD3C3E8);
        s.Hills(292, 14, 1.4f, 0xEBD68F);
        s.Lawn(0xDFD273, level: 320);
        Acacia(s, 330, 326, 0.4f);
        Acacia(s, 1010, 328, -0.34f);
        Acacia(s, 100, 372, 1);
        Acacia(s, 1190, 364, -0.9f);
        s.Rock(1100, 392, 0.5f, 0xCDB095);
        s.Foreground(0x8FB847);
    }

    private static void Acacia(Sketch s, float x, float y, float size)
    {
        Ink leaves = 0x7DB84A;
        using var _ = s.At(x, y, size);
        s.Shadow(6, 0, 100);
        s.Solid(Tube("M0-6Q8-70-4-100L-56-160", 16) + Tube("M2-80Q30-130 62-164", 12), Bark, 4);
        s.Solid(Oval(-60, -170, 72, 22) + Oval(62, -174, 70, 22) + Oval(0, -196, 88, 26), leaves, 9);
    }

    private static void PaintIce(Sketch s)
    {
        s.Sky(0x7DB9F5, 0xBFE3FF, 0xF3E9FF);
        s.Mountain(240, 470, 1.2f, 0xB2CDF5);
        s.Mountain(1020, 470, 1.35f, 0xB2CDF5);
        s.Mountain(620, 470, 0.85f, 0xC6DBFA);
        s.Hills(456, 14, 2, 0xE1EEFF);
        s.Ground(0xF1F8FF);
        s.Solid(Oval(640, 622, 440, 100), Ink.White, 5);
        s.Fade(Oval(640, 620, 422, 90), 0xA8E0FA, 0xD5F4FF);
        s.Line("M330 630l70-44M366 640l44-28M860 660l80-50M910 660l36-22", Ink.White.Alpha(0.7f), 6);
        s.Pine(196, 504, 0.9f, 0x4DB5A5, snowy: true);
        s.Pine(66, 530, 1.5f, 0x2F9F94, snowy: true);
        s.Pine(1244, 496, 1.25f, 0x2F9F94, snowy: true);
        s.Igloo(1140, 530, -0.9f);
        s.Rock(30, 800, 1, 0xE1EEFF);
        s.Rock(1220, 804, 0.9f, 0xE1EEFF);
    }

    private static void PaintCave(Sketch s)
    {
        Ink rock = 0x7566B8;
        s.Sky(0xB5A8EA, 0xD0C5F5);
        s.Glow(640, 320, 420, Linen.Alpha(0.5f));
        for (var ring = 0; ring < 3; ring++)
        {
            var (tone, reach) = (rock.Light(0.42f - ring * 0.2f), 1 + ring * 0.27f);
            var vault = Page - Oval(640, 470, 380 * reach, 340 + ring * 60);
            for (var boulder = 0; boulder <= 14; boulder++)
            {
                var (sin, cos) = MathF.SinCos(boulder * MathF.PI / 14);
                vault += Disc(
                    640 + 420 * reach * cos,
                    470 - (384 + ring * 60) * sin,
                    62 + 14 * MathF.Sin(boulder * 2.4f + ring)
                );
            }
            s.Solid(vault, tone, 8);
        }
        for (var x = 40; x < 1280; x += 86)
        {
            var length = (62 + 22 * MathF.Sin(x)) * (1 + Math.Abs(x - 640) / 380f);
            s.Solid(Polygon(x - 24, -10, x + 24, -10, x, length).Rounded(5), rock.Light(0.14f), 8);
        }
        s.Dunes(0xB9A9E0);
        s.Rock(50, 530, 1.5f, rock.Light(0.15f));
        s.Crystals(110, 470, 1.3f, Mint);
        s.Crystals(214, 536, 0.65f, Rose);
        s.Crystals(1190, 520, 1.6f, Rose);
        s.Crystals(1076, 534, 0.7f, Lemon);
        s.Rock(30, 806, 1.1f, rock);
        s.Rock(1220, 808, 1, rock);
        s.Mushroom(170, 790, 0.5f, Cobalt);
    }

    private static void PaintNight(Sketch s)
    {
        s.NightSky(0x232B75, 0x3D49A8, 0x7C74CE);
        s.Crescent(1076, 150, 1.1f);
        s.Hills(416, 30, 0.8f, 0x5560B5);
        s.Treeline(464, 0x417BA8);
        s.Lawn(0x55AEAA);
        s.Pine(200, 500, 0.9f, 0x2F8296);
        s.Pine(66, 526, 1.5f, 0x25708A);
        s.Pine(1250, 500, 1.2f, 0x25708A);
        s.Glow(1150, 470, 170, Lemon.Alpha(0.35f));
        s.Cabin(1150, 514, 0.9f, 0xC79A7E, 0x8A62B0);
        s.Foreground(0x25708A);
    }

    private static void PaintSeaBed(Sketch s)
    {
        s.Sky(0x8CE8F5, 0x52C6EE, 0x4AAEE6);
        s.Flat(Page - Terrain.Swell(26, 7, 0, 200), Ink.White.Alpha(0.35f));
        s.Beams(Ink.White.Alpha(0.3f));
        foreach (var (x, y, size) in Scatter.Over(8, 240, 450, 1040, 480))
            s.Seaweed(x, y, size * 0.55f, 0x4DB8DC);
        s.Hills(446, 20, 2, 0x5CBCE0);
        s.Dunes(0xF3E2B0);
        s.Rock(130, 530, 1.3f, 0x8C9BDB);
        s.Coral(150, 462, 1, Rose);
        s.Coral(226, 540, 0.65f, Tangerine);
        s.Coral(1120, 520, 1.35f, Lilac);
        s.Rock(1170, 544, 0.85f, 0x8C9BDB);
        s.Coral(40, 810, 0.9f, Cherry);
        s.Coral(1246, 812, 0.85f, Tangerine);
        s.Starfish(210, 764, 1, Tangerine);
        s.Starfish(1080, 770, 0.8f, Rose);
    }
}
