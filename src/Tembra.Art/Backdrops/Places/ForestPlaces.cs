using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Backdrops.Places;

/// <summary>Qaro's magical forest.</summary>
internal static class ForestPlaces
{
    private static readonly Ink Moss = 0x6AD8A8;
    private static readonly Ink OldBark = 0x8A62B0;

    public static Place Forest => new(PaintForest, Life.Fireflies);

    public static Place Glade => new(PaintGlade, [.. Life.Fireflies, Life.Butterfly(300, 150, Lemon)]);

    public static Place Waterfall => new(PaintWaterfall, [Life.Cloud(560, 110, 0.65f), .. Life.Fireflies]);

    private static void Depths(Sketch s, Ink haze)
    {
        foreach (var x in new[] { 330, 520, 730, 930 })
            s.Trunk(x, 490, x % 20 == 0 ? 0.3f : -0.42f, haze);
        s.Fade(Box(0, 0, 1280, 490), haze.Light(0.3f).Alpha(0.3f), haze.Light(0.7f).Alpha(0.75f));
        s.Beams(Linen.Alpha(0.35f));
    }

    private static void PaintForest(Sketch s)
    {
        s.Sky(0x9D8CEB, 0xC9C0FA, 0xD5FAEE);
        Depths(s, 0xA9A2EA);
        s.Treeline(462, 0x8FDDD0);
        s.Lawn(Moss);
        s.Trunk(60, 540, 1.15f, OldBark);
        s.Trunk(1226, 540, -1.15f, OldBark);
        s.Vine(226, 230, Mint);
        s.Vine(1046, 190, Mint);
        s.Canopy(0x2FB5A5);
        s.Mushroom(196, 544, 1.05f, Rose);
        s.Mushroom(250, 552, 0.55f, Tangerine);
        s.Crystals(1088, 546, 0.85f, Lilac);
        s.Foreground(0x2A9DA8);
        s.Mushroom(190, 792, 0.6f, Cobalt);
        s.Mushroom(1086, 790, 0.55f, Cherry);
    }

    private static void PaintGlade(Sketch s)
    {
        s.Sky(0xF0A8DC, 0xFAD3EA, 0xFFF3D6);
        s.Stars(40, 300);
        foreach (var (x, y, size) in Scatter.Over(7, 280, 470, 1000, 490))
            s.Mushroom(x, y, size * 1.2f, 0xE9B5EC, 80);
        s.Fade(Box(0, 260, 1280, 230), Linen.Alpha(0), Linen.Alpha(0.6f));
        s.Treeline(474, 0xA5E3C4);
        s.Lawn(0x8CDE94);
        s.Mushroom(214, 520, 1.3f, Lilac, 90);
        s.Mushroom(84, 540, 2.7f, Cherry, 104);
        s.Mushroom(1196, 540, -2.6f, Cobalt, 112);
        s.Solid(Arch(1196, 536, 46, 76), Bark);
        s.Flat(Disc(1196, 390, 15), Lemon);
        s.Mushroom(1076, 530, 1.1f, Tangerine, 64);
        s.Foreground(0x2FB08F);
        s.Flowers(140, 745, 1140, 795, 8);
    }

    private static void PaintWaterfall(Sketch s)
    {
        s.Sky(0x8FB4FA, 0xCDE2FF, 0xEBFFF6);
        s.Rainbow(820, 520, 330);
        s.Mountain(420, 470, 1, 0xC2C4F5);
        s.Treeline(440, 0x9CDDD0);
        Ink cliff = 0x9E94D6;
        s.Solid(Curve("M1010 500L1030 340L1066 320L1076 190Q1180 150 1300 170V500Z").Rounded(8), cliff, 14);
        s.Line("M1060 390h36M1090 270h22M1246 300h30M1236 410h36", cliff.Dark(0.18f), 6);
        s.Bush(1096, 196, 0.6f, Moss.Dark(0.1f), Rose);
        s.Bush(1260, 190, 0.8f, Moss.Dark(0.1f));
        s.Lawn(Moss);
        s.Pool(1130, 520, 190, 36, Water);
        s.Fade(Box(1122, 166, 100, 356, 14), 0x7FDDF8, 0xC9F5FF);
        s.Line("M1142 200V300M1172 240V400M1202 190V280M1146 350V470M1200 340V460", Ink.White.Alpha(0.7f), 6);
        s.Flat(Puffs(1116, 516, 19, 1144, 510, 26, 1178, 514, 24, 1208, 510, 25, 1232, 518, 16), Ink.White);
        s.Tree(84, 530, 1.45f, Lilac, Lemon);
        s.Crystals(214, 536, 0.65f, Rose);
        s.Foreground(0x2A9DA8);
    }
}
