/*
 * Builds three places in a magical forest, each a new Place on every read. All have banked ground
 * painted at the end or near the end of Paint, side landmarks that leave the middle free, and
 * plants laid over them by Near. Depths adds misty trunks to the forest alone, and must come after
 * the sky and before the treeline. Inks shared by ground and Behind keep the tone that things must
 * differ from in step with the picture.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Backdrops.Places;

/// <summary>Qaro's magical forest.</summary>
internal static class ForestPlaces
{
    private static readonly Ink Moss = 0x6AD8A8;
    private static readonly Ink OldBark = 0x8A62B0;

    public static Place Forest =>
        new(PaintForest, Life.Fireflies)
        {
            Landmarks =
            [
                new("mushrooms", PaintForestMushrooms, Pictures.Mushroom),
                new("crystals", s => s.Crystals(1130, 416, 0.8f, Lilac), Pictures.Gem),
            ],
            Near = s =>
            {
                // The canopy belongs to Near so that it hangs in front of the landmarks as well as
                // the trunks.
                s.Canopy(0x2FB5A5, 120);
                s.Foreground(0x2A9DA8);
            },
            HasBanks = true,
            Behind = Moss,
        };

    public static Place Glade =>
        new(PaintGlade, [.. Life.Fireflies, Life.Butterfly(250, 225, Lemon)])
        {
            Landmarks =
            [
                new("giant mushroom", PaintGiantMushroom, Pictures.Mushroom),
                new("mushroom house", PaintMushroomHouse, Pictures.Mushroom, Pictures.House),
            ],
            Near = s =>
            {
                s.Foreground(0x2FB08F);
                s.CornerFlowers();
            },
            HasBanks = true,
            Behind = 0x8CDE94,
        };

    /// <summary>
    /// PaintFall draws at the right of the stage, and the size of -1 mirrors it about x = 0 before
    /// it is moved by 1280. The fall's middle at 1176 thus lands at 104, on the left, opposite the
    /// tree and crystals, and all of it sits 16 pixels higher than drawn.
    /// </summary>
    public static Place Waterfall =>
        new(PaintWaterfall, [Life.Cloud(560, 110, 0.65f), .. Life.Fireflies])
        {
            Landmarks =
            [
                new("tree", s => s.Tree(1222, 412, 1, Lilac, Lemon), Pictures.Tree, Pictures.Lemon),
                new("crystals", s => s.Crystals(1106, 420, 0.5f, Rose), Pictures.Gem),
                new("waterfall", s => s.Put(PaintFall, 1280, -16, -1)),
            ],
            Near = s => s.Foreground(0x2A9DA8),
            HasBanks = true,
            Behind = Moss,
        };

    private static void Depths(Sketch s, Ink haze)
    {
        // Of these four only 520 divides by 20, so it gets the size 0.3 and the others a larger,
        // mirrored -0.42. A new position picks its size by the same test.
        foreach (var x in new[] { 330, 520, 730, 930 })
            s.Trunk(x, 490, x % 20 == 0 ? 0.3f : -0.42f, haze);
        // The haze is laid over the trunks and thickens downwards, from an opacity of 0.3 to 0.75,
        // so their feet fade away.
        s.Fade(Box(0, 0, 1280, 490), haze.Light(0.3f).Alpha(0.3f), haze.Light(0.7f).Alpha(0.75f));
        s.Beams(Linen.Alpha(0.35f));
    }

    private static void PaintForest(Sketch s)
    {
        s.Sky(0x9D8CEB, 0xC9C0FA, 0xD5FAEE);
        Depths(s, 0xA9A2EA);
        s.Treeline(462, 0x8FDDD0);
        // The trunks mirror each other, as 1266 is 1280 - 14. They reach down to 500 and are
        // painted before the lawn, which covers their feet.
        s.Trunk(14, 500, 1, OldBark);
        s.Trunk(1266, 500, -1, OldBark);
        s.Lawn(Moss, banks: true);
        s.Vine(92, 210, Mint);
        s.Vine(1174, 190, Mint);
    }

    private static void PaintForestMushrooms(Sketch s)
    {
        s.Mushroom(112, 412, 1.1f, Rose);
        s.Mushroom(178, 420, 0.62f, Tangerine);
    }

    private static void PaintGlade(Sketch s)
    {
        s.Sky(0xF0A8DC, 0xFAD3EA, 0xFFF3D6);
        s.Stars(40, 300);
        foreach (var (x, y, size) in Scatter.Over(7, 280, 470, 1000, 490))
            s.Mushroom(x, y, size * 1.2f, 0xEFC4F0, 80);
        s.Fade(Box(0, 260, 1280, 230), Linen.Alpha(0), Linen.Alpha(0.7f));
        s.Treeline(474, 0xA5E3C4);
        s.Lawn(0x8CDE94, banks: true);
    }

    private static void PaintGiantMushroom(Sketch s)
    {
        s.Mushroom(1094, 422, 0.7f, Lilac, 70);
        s.Mushroom(1194, 414, -1.9f, Cherry, 96);
    }

    private static void PaintMushroomHouse(Sketch s)
    {
        s.Mushroom(188, 420, 0.64f, Tangerine, 56);
        // The door and the round window are centred on the big mushroom's x of 92, so all three
        // move together. The small mushroom is painted first and stays behind.
        s.Mushroom(92, 414, 2, Cobalt, 92);
        s.Solid(Arch(92, 410, 34, 56), Bark);
        s.Flat(Disc(92, 312, 11), Lemon);
    }

    private static void PaintWaterfall(Sketch s)
    {
        s.Sky(0x8FB4FA, 0xCDE2FF, 0xEBFFF6);
        s.Mountain(470, 470, 1, 0xCBD0F8);
        s.Mountain(760, 470, 0.7f, 0xD5DBFA);
        s.Treeline(440, 0x9CDDD0);
        s.Lawn(Moss, banks: true);
    }

    private static void PaintFall(Sketch s)
    {
        Ink cliff = 0x9E94D6;
        // The cliff runs to 1300, past the edge, so that no gap shows at the side once it is
        // mirrored. The pool comes before the falling water, and the foam comes last to hide where
        // the two meet at 422.
        s.Solid(Curve("M1066 420L1072 300L1092 286L1098 176Q1180 140 1300 156V420Z").Rounded(8), cliff, 14);
        s.Line("M1086 350h26M1108 250h18M1242 270h26M1236 360h30", cliff.Dark(0.18f), 6);
        s.Bush(1112, 182, 0.46f, Moss.Dark(0.1f), Rose);
        s.Bush(1256, 178, 0.4f, Moss.Dark(0.1f));
        s.Pool(1172, 424, 100, 12, Water);
        s.Fade(Box(1134, 154, 84, 268, 12), 0x7FDDF8, 0xC9F5FF);
        s.Line("M1150 190V270M1176 220V350M1202 180V250M1154 310V392M1200 300V390", Ink.White.Alpha(0.7f), 5);
        s.Flat(Puffs(1130, 418, 12, 1152, 414, 17, 1178, 416, 16, 1202, 414, 17, 1222, 419, 11), Ink.White);
    }
}
