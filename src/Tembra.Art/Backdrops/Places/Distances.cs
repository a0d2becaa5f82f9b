/*
 * Builds two wide views over open country, a coast and a range of hills, as new Place values on
 * each read. Both finish their still picture with a banked lawn and share PaintNear, whose plants
 * PaintWhole lays over the landmarks. HasBanks and Behind repeat what that lawn shows, so the
 * three go together.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;

namespace Tembra.Art.Backdrops.Places;

/// <summary>Open country with a wide view.</summary>
internal static class Distances
{
    public static Place Coast =>
        new(PaintCoast, [.. Life.Clouds, .. Life.Gulls])
        {
            Landmarks =
            [
                new("sun", s => s.Sun(1112, 150, 0.72f), Pictures.Sun),
                new("palm", s => s.Palm(1262, 412, -0.74f), Pictures.PalmTree, Pictures.Tree, Pictures.Coconut),
                new("rock", s => s.Rock(1116, 420, 0.52f, Stone), Pictures.Rock),
                new("cottage", s => s.Hut(98, 416, 0.78f, Linen, Cobalt), Pictures.House, Pictures.Hut),
                new("bush", s => s.Bush(182, 422, 0.34f, Evergreen, Rose), Pictures.Plant),
            ],
            Water = Place.Band(350, 466),
            Near = PaintNear,
            HasBanks = true,
            Behind = Grass,
        };

    public static Place Hills =>
        new(PaintHills, [Life.Cloud(420, 150, 0.6f), Life.Cloud(960, 110, 0.7f)])
        {
            Landmarks =
            [
                new("tree", s => s.Tree(34, 410, 0.92f, Leaves), Pictures.Tree),
                new("bushes", PaintBushes, Pictures.Plant),
                new("pines", PaintPines, Pictures.PineTree, Pictures.Tree),
            ],
            Near = PaintNear,
            HasBanks = true,
            Behind = Grass,
        };

    private static void PaintCoast(Sketch s)
    {
        s.DaySky();
        // Water is the ink from Paints here, while in Coast the same name sets the property of
        // Place. The islands come after the sea because their feet, at 352, lie just below its
        // upper edge at 350. The lawn comes last and covers the near side of the water.
        s.Sea(350, 0x7ADCF5, Water);
        s.Island(300, 352, 0.9f, 0x8FD8A8);
        s.Island(900, 352, 0.5f, 0xA5E0C0);
        s.Lawn(Grass, banks: true);
    }

    private static void PaintHills(Sketch s)
    {
        s.DaySky(clouds: false);
        s.Mountain(200, 450, 0.75f, 0xB9CDF2);
        s.Mountain(380, 450, 0.5f, 0xC7D8F7);
        // Each row of hills lies lower than the one before, at 404, 432 and 460, and is painted
        // later, so the nearer overlaps the farther. The other order would bring the distance to
        // the front.
        s.Hills(404, 26, 5.2f, 0xD3EFC0);
        s.Hills(432, 22, 1.4f, 0xBDE8A0);
        s.Hills(460, 14, 4, 0xA9E07F);
        s.Lawn(Grass, banks: true);
    }

    private static void PaintPines(Sketch s)
    {
        s.Pine(1112, 420, 0.56f, 0x45B583);
        s.Pine(1222, 412, 0.96f, Evergreen);
    }

    private static void PaintBushes(Sketch s)
    {
        s.Bush(146, 420, 0.44f, Evergreen, Lemon);
        s.Bush(1166, 422, 0.36f, Leaves, Rose);
    }

    private static void PaintNear(Sketch s)
    {
        s.Foreground(Evergreen);
        s.CornerFlowers();
    }
}
