using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Backdrops.Places;

/// <summary>Borro's farm.</summary>
internal static class FarmPlaces
{
    public static Place Farmyard => new(PaintFarmyard, Life.Clouds);

    public static Place Orchard => new(PaintOrchard, [.. Life.Clouds, .. Life.FallingLeaves(Lemon)]);

    public static Place Field => new(PaintField, [.. Life.Clouds, Life.Turning(s => s.Sails(0, 0), 1140, 286)]);

    public static Place Barn => new(PaintBarn, [Life.Lamp(300, 90, Evergreen), Life.Lamp(980, 90, Evergreen)]);

    private static void PaintFarmyard(Sketch s)
    {
        s.DaySky();
        s.Sun(220, 130, 0.8f);
        s.Hills(400, 30, 2.2f, 0xC3E9A5);
        s.Hills(446, 20, 5, 0xE9E58F);
        s.Lawn(Grass);
        s.Flat(Oval(640, 632, 410, 86), Sand.Alpha(0.65f));
        s.Fence(-10, 1040, 496, Ink.White, 0.75f);
        s.Silo(1036, 498, 0.85f);
        s.Barn(1176, 514, 1.05f);
        s.Tree(80, 524, 1.15f, Leaves, Cherry);
        s.HayBale(208, 536, 0.7f);
        s.Foreground(Leaves);
        s.Flowers(130, 745, 1150, 795, 7);
    }

    private static void PaintOrchard(Sketch s)
    {
        s.DaySky();
        s.Hills(420, 24, 1, 0xBCE8A8);
        for (var x = 290; x < 1040; x += 116)
            s.Tree(x, 478, 0.36f, 0x92D98F, 0xFFB0A0);
        s.Lawn(0x9BDB5A);
        s.Tree(226, 500, 0.78f, 0x6CCB66, Tangerine);
        s.Tree(1056, 500, 0.78f, 0x6CCB66, Lemon);
        s.Tree(60, 540, 1.55f, Leaves, Cherry);
        s.Tree(1226, 540, -1.55f, Leaves, Cherry);
        s.Crate(206, 552, 0.75f, Cherry);
        s.Crate(1078, 550, 0.7f, Lemon);
        s.Foreground(Evergreen);
    }

    private static void PaintField(Sketch s)
    {
        s.DaySky();
        s.Sun(250, 120, 0.75f);
        s.Hills(396, 26, 4, 0xBFE7B0);
        s.Barn(400, 420, 0.2f);
        s.Hills(440, 20, 0.6f, 0xFCE28A);
        s.Ground(0xD9A771);
        for (var row = 0; row < 6; row++)
            s.Flat(Box(-20, 514 + row * (34 + row * 3), 1320, 9 + row * 2, 8), Bark.Alpha(0.16f));
        for (var x = 20; x < 1280; x += 62)
            s.Fern(x, 500, 0.22f, Leaves);
        s.Windmill(1140, 506, 1.1f);
        s.Bush(1240, 520, 0.8f, Leaves);
        s.Sunflower(190, 526, 0.95f);
        s.Sunflower(110, 520, 1.5f);
        s.Sunflower(30, 540, 1.25f);
        s.Foreground(Leaves);
    }

    private static void PaintBarn(Sketch s)
    {
        s.PlankWall(0xF3B79A);
        s.Opening(
            Box(420, 130, 440, 360, 14),
            Linen,
            view =>
            {
                view.DaySky();
                view.Hills(410, 24, 2, 0xC3E9A5);
                view.Hills(450, 12, 5, 0xA9E07F);
            }
        );
        s.Dunes(0xF5D796);
        foreach (var (x, y, size) in Scatter.Over(36, 0, 510, 1280, 790))
            s.Flat(Leaf(x, y, 34 * size, 60 + x % 70, 0.07f), 0xE2B050);
        s.Solid(Tube("M24 0V500M1256 0V500M0 20H1280M24 200L210 20M1256 200L1070 20", 36), Bark, 7);
        s.HayBale(70, 530, 1.1f);
        s.HayBale(196, 530, 1.1f);
        s.HayBale(124, 458, 1.1f);
        s.Fence(1040, 1290, 520, Timber, 1.7f);
        s.Shelf(1140, 300, Bark);
        s.Jar(1096, 300, 1, Cherry);
        s.Jar(1146, 300, 0.85f, Lemon);
        s.Jar(1194, 300, 1, Lilac);
        s.Crate(1226, 580, 0.9f, Tangerine);
    }
}
