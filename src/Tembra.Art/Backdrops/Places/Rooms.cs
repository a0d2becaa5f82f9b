/*
 * Describes a kitchen and a classroom as Place values. Each joins a painter for the fixed
 * backdrop, landmarks with painters and pictures of their own, and regions such as the wall and
 * the worktop level. Both properties build a new Place at each read. What stands on the worktop is
 * placed from Indoors.Worktop, so it moves with what Worktops draws.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Indoors;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Backdrops.Places;

/// <summary>Rooms that belong to no one world.</summary>
internal static class Rooms
{
    public static Place Kitchen =>
        new(PaintKitchen, [])
        {
            Landmarks =
            [
                new("window", s => s.Window(114, 240, Cherry.Light(0.15f)), Pictures.Window),
                new("pot", PaintPot, Pictures.Pot, Pictures.Jar),
                new("shelf", PaintKitchenShelf, Pictures.Plant, Pictures.Jar, Pictures.Cup),
                new("bread box", PaintBreadBox, Pictures.Bread),
                Life.Lamp(Cherry),
            ],
            Worktop = Indoors.WorktopLevel,
            Wall = Place.Band(0, 380),
            Behind = 0xF9DFCB,
        };

    /// <summary>
    /// Board covers all that PaintWhiteboard draws. The opening starts at 309 and half of the 18
    /// wide frame lies outside it, which gives 300; 309 + 662 + 9 gives 980, and the tray ends at
    /// 351 + 11 = 362.
    /// </summary>
    public static Place Classroom =>
        new(PaintClassroom, [])
        {
            Landmarks =
            [
                new("whiteboard", PaintWhiteboard),
                new("window", s => s.Window(114, 246, Lemon), Pictures.Window),
                new("clock", s => s.WallClock(1164, 166, Cherry), Pictures.Clock),
                new("shelf", PaintClassShelf, Pictures.Book, Pictures.Books, Pictures.Globe),
                Landmark.Of("mobile", Life.Swaying(Mobile, 1106, -4), Pictures.Star, Pictures.Ball),
            ],
            Board = Place.Area(300, 100, 980, 362),
            Worktop = Indoors.WorktopLevel,
            Wall = Place.Band(0, 380),
            Behind = 0x8FBFF7,
        };

    private static void PaintKitchen(Sketch s)
    {
        // The wall goes first, because Worktops then covers most of its dado and Paving the part
        // below the horizon.
        s.Wall(0xFFF0C2, 0xA8E8D8);
        s.Worktops(0x9FE0D0, 0xF0C795);
        s.Paving(Terrain.Horizon, 0xF5CDB0, chequered: true);
    }

    private static void PaintPot(Sketch s)
    {
        // The pot's foot comes to Worktop - 42 + 38 = 388, the upper edge of the slab in Worktops.
        s.Solid(Box(130, Worktop - 42, 64, 38, 10) + Box(120, Worktop - 36, 84, 8, 4), Cobalt);
        s.Solid(Arch(162, Worktop - 42, 66, 12) + Disc(162, Worktop - 57, 6), Cobalt.Light());
        s.Jar(50, Worktop - 4, 0.8f, Tangerine);
    }

    private static void PaintKitchenShelf(Sketch s)
    {
        s.Shelf(1160, 222, Timber);
        s.PottedPlant(1104, 222, 0.5f, Tangerine);
        s.Jar(1160, 222, 0.85f, Lemon);
        s.Jar(1206, 222, 0.95f, Rose);
        foreach (var (x, ink) in new[] { (1116, Cobalt), (1160, Lemon), (1204, Cherry) })
        {
            // The cups hang from the underside of the board, at 222 + 13 = 235. Each handle is
            // drawn before its cup, so that the cup hides the inner half.
            s.Line(FormattableString.Invariant($"M{x} 235V246"), Steel, 3);
            s.Edge(Oval(x + 15, 260, 7, 8), ink, 4);
            s.Solid(Box(x - 15, 246, 30, 29, 7), ink, 4);
        }
    }

    private static void PaintBreadBox(Sketch s)
    {
        s.Solid(Box(1110, Worktop - 58, 112, 54, 16), Timber.Light(0.15f));
        // The lid line and the knob have fixed heights, so a change to Worktop moves the box
        // without them.
        s.Line("M1118 358H1214", Timber.Dark(0.2f), 3);
        s.Flat(Disc(1166, 366, 5), Bark);
    }

    private static void PaintClassroom(Sketch s)
    {
        s.Wall(0xD9F0FF, 0xFFDF94);
        s.Worktops(0xFFE2A0, Timber);
        s.Floorboards(0xEBBB80);
        s.Rug(Cobalt.Light(0.15f));
        s.Bunting(366, 1060, 2, 18);
    }

    private static void PaintWhiteboard(Sketch s)
    {
        s.Opening(Box(309, 109, 662, 240, 8), Timber, board => board.Fade(Page, 0xFFFFFF, 0xEAF3F8));
        s.Solid(Box(330, 351, 620, 11, 5), Timber.Dark(0.1f));
    }

    private static void PaintClassShelf(Sketch s)
    {
        s.Books(1074, Worktop - 4, 4);
        s.Solid(Box(1186, Worktop - 14, 52, 10, 4) + Box(1208, Worktop - 34, 8, 22), Bark);
        s.Earth(1212, Worktop - 66, 0.62f);
    }

    private static void Mobile(Sketch s)
    {
        // Drawn about its hanging point at (0, 0), since Life.Swaying is given the place on the
        // stage. The strings go first, so that the star covers the end of its own.
        s.Line("M0 0V44M-28 44H28M-28 44V70M28 44V92", Stone, 2.5f);
        s.Solid(Star(-28, 84, 16).Rounded(2), Lemon);
        s.Solid(Disc(28, 106, 13), Rose);
    }
}
