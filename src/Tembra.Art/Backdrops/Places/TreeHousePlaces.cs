using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Backdrops.Places;

/// <summary>Zuvo's home in the great tree, and the country round it.</summary>
internal static class TreeHousePlaces
{
    public static Place Deck =>
        new(PaintDeck, [Life.Cloud(480, 180, 0.65f), Life.Cloud(860, 150, 0.48f), .. Life.FallingLeaves(Grass)]);

    public static Place Playroom => new(PaintPlayroom, [Life.Lamp(286, 70, Cherry), Life.Lamp(994, 70, Mint)]);

    public static Place Meadow =>
        new(PaintMeadow, [.. Life.Clouds, Life.Butterfly(250, 420, Tangerine), Life.Butterfly(1070, 400, Rose)]);

    public static Place Campsite =>
        new(PaintCampsite, [.. Life.Clouds, Life.Bobbing(s => s.Balloon(0, 0, 0.8f), 1040, 120)]);

    private static void PaintDeck(Sketch s)
    {
        s.DaySky();
        s.Mountain(430, 440, 0.75f, 0xB5D8F5);
        s.Mountain(800, 440, 0.95f, 0xAAD1F3);
        s.Treeline(410, 0xA5E0B4);
        s.Treeline(452, 0x7DD38F, 2);
        s.Trunk(1200, 560, -0.8f, Bark.Light(0.12f));
        s.Cabin(1164, 344, 0.9f, Timber, Cherry);
        s.Fence(-10, 1290, 492, Timber.Light(0.25f), 0.95f);
        s.Floorboards(0xF0BE7E, 486);
        s.Trunk(60, 530, 1.25f, Bark);
        s.Flat(Oval(56, 270, 27, 36), Bark.Dark(0.2f));
        s.Flat(Oval(58, 273, 19, 28), Bark.Dark(0.65f));
        s.Bunting(200, 1090, 18, 26);
        s.Canopy(Leaves);
        s.Foreground(Evergreen);
    }

    private static void PaintPlayroom(Sketch s)
    {
        s.PlankWall(0xFBD9A2);
        s.Floorboards(0xDFA060);
        s.Rug(Mint);
        s.Opening(
            Disc(130, 250, 88),
            Bark,
            view =>
            {
                view.DaySky();
                view.Cloud(110, 222, 0.4f);
                view.Treeline(306, Leaves);
                view.Line("M130 160V340M40 250H220", Bark, 8);
            }
        );
        s.Shelf(1156, 226, Bark);
        s.Books(1076, 226, 4);
        s.PottedPlant(1210, 226, 0.55f, Cherry);
        s.Cupboard(1160, 506, Cobalt);
        s.Books(1150, 374, 5, 3);
        s.Jar(1098, 374, 1, Lemon);
        s.PottedPlant(52, 516, 1.05f, Tangerine);
        s.Solid(Box(-10, -10, 1300, 36), Bark, 7);
        s.Bunting(330, 950, 24, 20);
        s.Vine(22, 160, Leaves);
        s.Vine(1260, 134, Leaves);
    }

    private static void PaintMeadow(Sketch s)
    {
        s.DaySky();
        s.Rainbow(640, 560, 430);
        s.Hills(410, 34, 0.4f, 0xB7E8B0);
        s.Hills(452, 22, 3.2f, 0x9DDF86);
        s.Tree(330, 474, 0.34f, 0x78CF82);
        s.Tree(950, 466, 0.3f, 0x78CF82);
        s.Lawn(Grass);
        s.Tree(100, 520, 1.4f, Leaves);
        s.Tree(1190, 512, 1.2f, 0xFFA5C8, Linen);
        s.Bush(226, 524, 0.75f, Evergreen, Rose);
        s.Bush(1074, 518, 0.66f, Leaves, Lemon);
        s.Foreground(Evergreen);
        s.Flowers(10, 560, 250, 790, 8);
        s.Flowers(1040, 560, 1270, 790, 8);
    }

    private static void PaintCampsite(Sketch s)
    {
        s.Sky(0x7CC5FA, 0xC6E8FF, 0xFFF1D2);
        s.Mountain(300, 470, 1.15f, 0xB4C6F2);
        s.Mountain(960, 470, 1.3f, 0xB4C6F2);
        s.Mountain(640, 470, 0.85f, 0xC5D4F7);
        s.Treeline(458, 0x8ED6A4);
        s.Lawn(0x9ADB62);
        s.Flat(Oval(640, 630, 400, 84), Sand.Alpha(0.6f));
        s.Pine(200, 496, 1, 0x45B583);
        s.Pine(70, 520, 1.55f, Evergreen);
        s.Pine(1236, 500, 1.4f, Evergreen);
        s.Tent(1130, 530, 1, Tangerine);
        s.Rock(226, 540, 0.6f, Stone);
        s.Foreground(Evergreen);
        s.Flowers(150, 740, 1140, 795, 7);
    }
}
