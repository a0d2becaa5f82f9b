/*
 * Builds the places in and round a tree house: a deck, a playroom, a meadow and a campsite. Each
 * property pairs a backdrop painter with its ornaments and landmarks, and the outdoor ones add a
 * Near painter with foreground growth. Landmark painters are separate from the backdrop but share
 * its coordinates, so a few of them repeat or cut round what the backdrop has drawn. Such pairs
 * have to be changed together.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Backdrops.Places;

/// <summary>Zuvo's home in the great tree, and the country round it.</summary>
internal static class TreeHousePlaces
{
    /// <summary>
    /// Ground starts at 486 because PaintDeck lays its floorboards from there, and Behind repeats
    /// the colour of those boards.
    /// </summary>
    public static Place Deck =>
        new(PaintDeck, [Life.Cloud(480, 180, 0.65f), Life.Cloud(860, 150, 0.48f), .. Life.FallingLeaves(Grass)])
        {
            Landmarks = [new("cabin", PaintCabin, Pictures.House)],
            Ground = Place.Band(486, 800),
            Near = s =>
            {
                s.Canopy(Leaves, 120);
                s.Bunting(366, 1172, 10, 20);
                s.Foreground(Evergreen);
            },
            Behind = 0xF0BE7E,
        };

    /// <summary>
    /// Wall starts at 40, which leaves out the beam that PaintPlayroom draws down to 20.
    /// </summary>
    public static Place Playroom =>
        new(PaintPlayroom, [])
        {
            Landmarks =
            [
                new("window", PaintRoundWindow, Pictures.Window),
                new("shelf", PaintToyShelf, Pictures.Book, Pictures.Books, Pictures.Plant, Pictures.Block),
                Life.Lamp(Cherry),
            ],
            Worktop = Indoors.WorktopLevel,
            Wall = Place.Band(40, 380),
            Behind = 0x82E2CB,
        };

    public static Place Meadow =>
        new(PaintMeadow, [.. Life.Clouds, Life.Butterfly(170, 340, Tangerine), Life.Butterfly(1078, 250, Rose)])
        {
            Landmarks =
            [
                new("rainbow", PaintRainbow, Pictures.Rainbow),
                new("blossom tree", s => s.Tree(1218, 412, 1.04f, 0xFFA5C8, Linen), Pictures.Tree),
                new("tree", s => s.Tree(20, 406, 0.66f, Leaves), Pictures.Tree),
                new("bushes", PaintBushes, Pictures.Plant),
            ],
            Near = s =>
            {
                s.Foreground(Evergreen);
                s.CornerFlowers();
            },
            HasBanks = true,
            Behind = Grass,
        };

    /// <summary>
    /// The balloon is drawn at (0, 0), because Life.Bobbing is given its place on the stage, (1118,
    /// 150).
    /// </summary>
    public static Place Campsite =>
        new(PaintCampsite, Life.Clouds)
        {
            Landmarks =
            [
                new("pines", PaintCampPines, Pictures.PineTree, Pictures.Tree),
                new("tent", s => s.Tent(110, 414, 0.84f, Tangerine), Pictures.Tent),
                Landmark.Of("balloon", Life.Bobbing(s => s.Balloon(0, 0, 0.72f), 1118, 150), Pictures.Balloon),
            ],
            Near = s =>
            {
                s.Foreground(Evergreen);
                s.CornerFlowers();
            },
            HasBanks = true,
            Behind = 0xD5DA8B,
        };

    private static void PaintDeck(Sketch s)
    {
        // Layers go from far to near, each over the feet of the one before. The left trunk comes
        // after the floorboards because it stands in front of them.
        s.DaySky();
        s.Mountain(430, 440, 0.75f, 0xB5D8F5);
        s.Mountain(800, 440, 0.95f, 0xAAD1F3);
        s.Treeline(410, 0xA5E0B4);
        s.Treeline(452, 0x7DD38F, 2);
        s.Trunk(1262, 560, -0.8f, Bark.Light(0.12f), hasBough: false);
        // The pickets end at 492, 6 below the start of the floor, so the floorboards hide their
        // feet.
        s.Fence(-10, 1290, 492, Timber.Light(0.35f), 0.72f);
        s.Floorboards(0xF0BE7E, 486);
        s.Trunk(22, 530, 1.2f, Bark);
        s.Flat(Oval(22, 270, 25, 34), Bark.Dark(0.2f));
        s.Flat(Oval(24, 273, 17, 26), Bark.Dark(0.65f));
    }

    private static void PaintCabin(Sketch s)
    {
        // Paints the right-hand trunk of PaintDeck again, this time without turning its bough off,
        // and clips it to the part round the cabin. Place, size and ink must equal those in
        // PaintDeck, or the two trunks would not join.
        using (s.Within(Box(1100, 200, 130, 230)))
            s.Trunk(1262, 560, -0.8f, Bark.Light(0.12f));
        // The braces start at 286, just under the cabin's floor, whose lower edge is at 276 + 11 *
        // 0.84, about 285.
        s.Line("M1120 286L1236 360M1180 286L1240 326", Bark, 12);
        s.Cabin(1152, 276, 0.84f, Timber, Cherry);
    }

    private static void PaintPlayroom(Sketch s)
    {
        s.PlankWall(0xFBD9A2);
        s.Worktops(0xF3C58A, Bark.Light(0.2f));
        s.Floorboards(0xDFA060);
        s.Rug(Mint);
        // The beam runs 10 past both sides of the page, which keeps its rounded ends out of sight.
        // The bunting is tied at 18, just above the beam's lower edge at 20.
        s.Solid(Box(-10, -10, 1300, 30), Bark, 7);
        s.Bunting(366, 1060, 18, 18);
        s.Vine(14, 160, Leaves);
        s.Vine(1268, 134, Leaves);
    }

    private static void PaintRoundWindow(Sketch s) =>
        s.Opening(
            Disc(122, 262, 80),
            Bark,
            view =>
            {
                view.DaySky();
                view.Cloud(104, 234, 0.4f);
                view.Treeline(312, Leaves);
                // The bars cross at the centre of the round hole and reach 82 from it, 2 more than
                // its radius. Opening clips them and lays the frame over their ends.
                view.Line("M122 180V344M40 262H204", Bark, 8);
            }
        );

    private static void PaintToyShelf(Sketch s)
    {
        s.Shelf(1160, 256, Bark);
        s.Books(1076, 256, 4);
        s.PottedPlant(1214, 256, 0.55f, Cherry);
        s.Jar(1096, Indoors.Worktop, 0.9f, Lemon);
        // Starting at colour 3 gives this row other colours and heights than the row on the shelf:
        // 63, 54, 65 and 56 against 50, 61, 52 and 63.
        s.Books(1140, Indoors.Worktop, 4, 3);
    }

    private static void PaintRainbow(Sketch s)
    {
        // Cutting the bank out of the clip makes the rainbow seem to rise from behind it, though
        // it is painted apart from the lawn. The clip lasts until the method returns.
        using var _ = s.Within(Box(0, 0, 218, 440) - Terrain.Bank);
        s.Rainbow(-24, 430, 226);
    }

    private static void PaintBushes(Sketch s)
    {
        s.Bush(166, 420, 0.42f, Evergreen, Rose);
        s.Bush(1108, 420, 0.42f, Evergreen, Lemon);
    }

    private static void PaintMeadow(Sketch s)
    {
        s.DaySky();
        s.Hills(410, 34, 0.4f, 0xB7E8B0);
        s.Hills(452, 22, 3.2f, 0x9DDF86);
        s.Lawn(Grass, banks: true);
    }

    private static void PaintCampsite(Sketch s)
    {
        // The lawn has to follow the mountains and the treeline to cover their feet, and the
        // clearing has to follow the lawn it lies on.
        s.Sky(0x7CC5FA, 0xC6E8FF, 0xFFF1D2);
        s.Mountain(300, 470, 1.15f, 0xB4C6F2);
        s.Mountain(960, 470, 1.3f, 0xB4C6F2);
        s.Mountain(640, 470, 0.85f, 0xC5D4F7);
        s.Treeline(458, 0x8ED6A4);
        s.Lawn(0x9ADB62, banks: true);
        s.Clearing(Sand);
    }

    private static void PaintCampPines(Sketch s)
    {
        s.Pine(1112, 420, 0.62f, 0x45B583);
        s.Pine(1224, 412, 1.1f, Evergreen);
    }
}
