/*
 * Builds three outdoor places on a farm and the inside of a barn, each a new Place on every read.
 * The outdoor ones paint sky, hills and then banked ground, which hides the feet of what was
 * painted before it, and add plants in front through Near. The barn has a wall to hang things on
 * and neither banks nor ornaments. Behind has to follow the ground's ink by hand wherever it is
 * written as a number.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Backdrops.Places;

/// <summary>Borro's farm.</summary>
internal static class FarmPlaces
{
    /// <summary>
    /// Behind is one tone for a ground of two, the grass and the sandy clearing on it, so a change
    /// to either calls for a new value.
    /// </summary>
    public static Place Farmyard =>
        new(PaintFarmyard, Life.Clouds)
        {
            Landmarks =
            [
                new("apple tree", s => s.Tree(1222, 412, 1, Leaves, Cherry), Pictures.Tree, Pictures.Apple),
                new("hay", s => s.HayBale(1104, 420, 0.54f), Pictures.Hay),
                new("barn", PaintFarmBuildings, Pictures.Barn, Pictures.House),
            ],
            Near = s =>
            {
                s.Foreground(Leaves);
                s.CornerFlowers();
            },
            HasBanks = true,
            Behind = 0xD2DA89,
        };

    public static Place Orchard =>
        new(PaintOrchard, [Life.Cloud(470, 104, 0.72f), Life.Cloud(830, 236, 0.52f), .. Life.FallingLeaves(Lemon)])
        {
            Landmarks =
            [
                new("apple trees", PaintAppleTrees, Pictures.Apple, Pictures.Tree),
                new("apples", s => s.Crate(170, 420, 0.56f, Cherry), Pictures.Apple, Pictures.Box),
                new("lemons", s => s.Crate(1108, 420, 0.56f, Lemon), Pictures.Lemon, Pictures.Box),
            ],
            Near = s => s.Foreground(Evergreen),
            HasBanks = true,
            Behind = 0x9BDB5A,
        };

    /// <summary>
    /// The sails are an ornament apart from the mill, so that they can turn. They are drawn about
    /// their hub and share the mill's x of 116, so the two must be moved together.
    /// </summary>
    public static Place Field =>
        new(PaintField, Life.Clouds)
        {
            Landmarks =
            [
                new("sunflowers", PaintSunflowers, Pictures.Sunflower, Pictures.Flower),
                new("windmill", s => s.Windmill(116, 414, 0.88f))
                {
                    Moving = [Life.Turning(s => s.Sails(0, 0, 0.74f), 116, 238)],
                },
                new("bush", s => s.Bush(30, 414, 0.46f, Leaves), Pictures.Plant),
            ],
            Near = s => s.Foreground(Leaves),
            HasBanks = true,
            Behind = 0xD9A771,
        };

    public static Place Barn =>
        new(PaintBarn, [])
        {
            Landmarks =
            [
                new("window", PaintHatch, Pictures.Window),
                new("shelf", PaintJars, Pictures.Jar),
                Life.Lamp(Evergreen),
            ],
            Wall = Place.Band(40, 400),
            Behind = 0xF5D796,
        };

    private static void PaintFarmyard(Sketch s)
    {
        s.DaySky();
        s.Hills(392, 30, 2.2f, 0xC3E9A5);
        s.Hills(432, 20, 5, 0xE9E58F);
        s.Fence(-10, 1290, 470, Ink.White, 0.5f);
        s.Lawn(Grass, banks: true);
        s.Clearing(Sand);
    }

    /// <summary>
    /// Both buildings make up one landmark, so Keeping keeps or drops them together. The barn is
    /// painted second and stands in front of the silo.
    /// </summary>
    private static void PaintFarmBuildings(Sketch s)
    {
        s.Silo(186, 416, 0.74f);
        s.Barn(92, 414, 0.8f);
    }

    private static void PaintOrchard(Sketch s)
    {
        s.DaySky();
        s.Hills(420, 24, 1, 0xBCE8A8);
        // Seven small, pale trees from 290 to 986 make a distant row. They come before the lawn,
        // which then covers their feet.
        for (var x = 290; x < 1040; x += 116)
            s.Tree(x, 476, 0.34f, 0xA5DFA0);
        s.Lawn(0x9BDB5A, banks: true);
    }

    private static void PaintAppleTrees(Sketch s)
    {
        s.Tree(56, 412, 1, Leaves, Cherry);
        s.Tree(1224, 412, -1, Leaves, Cherry);
    }

    private static void PaintField(Sketch s)
    {
        s.DaySky();
        s.Hills(396, 26, 4, 0xBFE7B0);
        s.Hills(440, 20, 0.6f, 0xFCE28A);
        s.Ground(0xD9A771, banks: true);
        // Nineteen furrows fan out from the middle: they lie 58 pixels apart at 500 and 178 apart
        // at 800, as if they met at 355. Row 0 runs straight down at 640. Row 9 goes from 1162 to
        // 2242, mostly off the stage, but without it the far corner would be bare.
        for (var row = -9; row <= 9; row++)
        {
            var (far, near) = (640 + row * 58, 640 + row * 178);
            s.Fade(
                Polygon(far - 5, 500, far + 5, 500, near + 26, 800, near - 26, 800),
                Bark.Alpha(0.05f),
                Bark.Alpha(0.2f)
            );
        }
        for (var x = 300; x < 1000; x += 62)
            s.Fern(x, 496, 0.2f, Leaves);
    }

    private static void PaintSunflowers(Sketch s)
    {
        s.Sunflower(1100, 422, 0.84f);
        s.Sunflower(1244, 412, 1.1f);
        s.Sunflower(1166, 416, 1.4f);
    }

    private static void PaintBarn(Sketch s)
    {
        s.PlankWall(0xF3B79A);
        s.Fade(Box(0, 0, 1280, 130), Bark.Alpha(0.3f), Bark.Alpha(0));
        s.Beams(Linen.Alpha(0.26f));
        s.Solid(Tube("M14 0V520M1266 0V520M0 14H1280M14 150L110 14M1266 150L1180 14", 32), Bark, 7);
        s.Solid(Heap(444, 0), 0xEBC06A, 7);
        s.Solid(Heap(464, 1), 0xF5D27E, 7);
        s.Dunes(0xF5D796, 490);
        // The fourth value comes from the straw's own x, so neighbours differ: it runs from 60 to
        // just under 130, and x = 100 gives 90.
        foreach (var (x, y, size) in Scatter.Over(36, 0, 500, 1280, 790))
            s.Flat(Leaf(x, y, 34 * size, 60 + x % 70, 0.07f), 0xE2B050);
    }

    /// <summary>
    /// Gives the upper edge of a hay heap, where a smaller y is higher. The absolute sine makes
    /// humps about 129 pixels wide with sharp dips between them, and the slower sine lifts and
    /// lowers them. The edge stays between top - 18 and top + 6, so a top of 444 gives 426 to 450,
    /// below the end of the wall at 400. A different phase keeps two heaps from lining up.
    /// </summary>
    private static Form Heap(float top, float phase) =>
        Terrain.Below(x => top - 12 * MathF.Abs(MathF.Sin(x / 41 + phase)) - 6 * MathF.Sin(x / 150 + phase));

    private static void PaintHatch(Sketch s)
    {
        // The view is painted in stage pixels, not from the corner of the opening, so moving the
        // box means moving the cloud and hills as well.
        s.Opening(
            Box(52, 180, 148, 150, 10),
            Linen,
            view =>
            {
                view.DaySky();
                view.Cloud(160, 224, 0.3f);
                view.Hills(286, 12, 2, 0xC3E9A5);
                view.Hills(308, 8, 5, 0xA9E07F);
            }
        );
        s.Solid(Box(34, 330, 184, 16, 5), Bark);
    }

    private static void PaintJars(Sketch s)
    {
        s.Shelf(1154, 262, Bark);
        s.Jar(1096, 262, 1, Cherry);
        s.Jar(1152, 262, 0.85f, Lemon);
        s.Jar(1208, 262, 1, Lilac);
    }
}
