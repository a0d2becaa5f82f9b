/*
 * Draws walls, floors and furniture for rooms as extension methods on Sketch. Wall, PlankWall,
 * Worktops and Floorboards span the whole 1280 wide page and have to be painted in that order of
 * depth, each over the lower part of the one before. Furniture is placed on top by a foot, a
 * centre or a hanging point. Worktop is the height shared by the slab and whatever stands on it,
 * and WorktopLevel gives the same height in the world's units.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Backdrops.Scenery;

/// <summary>Walls, floors and furniture.</summary>
public static class Indoors
{
    /// <summary>Above the heads of host and child.</summary>
    public const float Worktop = 392;

    /// <summary>The same in the world's units.</summary>
    public static float WorktopLevel => Drawn.OnStage(0, Worktop).Y;

    /// <summary>A softly striped wall above a panelled dado.</summary>
    public static void Wall(this Sketch s, Ink paper, Ink dado)
    {
        s.Sky(paper.Dark(0.03f), paper.Light(0.25f));
        for (var x = 20; x < 1280; x += 80)
            s.Flat(Box(x, 0, 40, 400), Ink.White.Alpha(0.16f));
        // Starts 10 above the end of the stripes, so it trims them, and the upper rail then hides
        // the join.
        s.Flat(Box(0, 390, 1280, 100), dado);
        // Ten panels, 96 wide with gaps of 32. The first starts at 16 and the last ends at 1264,
        // which leaves equal margins.
        for (var x = 16; x < 1280; x += 128)
            s.Flat(Box(x, 410, 96, 44, 6), dado.Dark(0.05f));
        s.Solid(Box(-10, 382, 1300, 14), Linen, 4);
        s.Solid(Box(-10, 466, 1300, 18), Linen, 4);
    }

    public static void PlankWall(this Sketch s, Ink ink)
    {
        s.Flat(Page, ink.Dark(0.12f));
        for (var plank = 0; plank < 16; plank++)
        {
            // Each plank is 77 of its 80 wide, so the dark ground shows as a joint of 3. The shade
            // repeats every three planks: 0, 0.05, 0.1.
            s.Flat(Box(plank * 80 + 1.5f, 0, 77, 490), ink.Light(plank * 7 % 3 * 0.05f));
            // The remainder scatters the knots between 90 and 419 without chance, so the wall
            // looks the same at every drawing: 90, 227, 364, 171 and so on.
            s.Edge(Oval(plank * 80 + 40, 90 + plank * 137 % 330, 6, 13), ink.Dark(0.07f), 2.5f);
        }
        s.Solid(Box(-10, 462, 1300, 22), ink.Dark(0.2f), 4);
    }

    public static void Floorboards(this Sketch s, Ink ink, float level = Terrain.Horizon)
    {
        s.Flat(Box(0, level, 1280, 800 - level), ink.Dark(0.15f));
        for (var (row, top) = (0, level); top < 800; row++)
        {
            // Rows get deeper and boards longer towards the viewer, which gives the floor its
            // perspective. The last row may run past the page.
            var (depth, length) = (28 + row * 8, 300 + row * 36);
            // Each row starts at or left of the page's edge, shifted so that the joints do not
            // line up: 0 for row 0, -131 for row 1, -262 for row 2.
            for (var (board, left) = (row, -(row * 131 % length)); left < 1280; board++, left += length)
                s.Flat(Box(left, top, length - 3, depth - 2.5f, 2), ink.Light(board * 5 % 3 * 0.06f));
            top += depth;
        }
        s.Fade(Box(0, level, 1280, 36), Ink.Dusk.Alpha(0.14f), Ink.Dusk.Alpha(0));
    }

    public static void Rug(this Sketch s, Ink ink)
    {
        s.Solid(Oval(640, 628, 430, 102), ink, 5);
        s.Flat(Oval(640, 626, 396, 86), ink.Light(0.6f));
        s.Flat(Oval(640, 626, 380, 79), ink.Light(0.35f));
    }

    /// <summary>A framed opening with a view that is drawn in the coordinates of the stage.</summary>
    public static void Opening(this Sketch s, Form hole, Ink frame, Action<Sketch> view)
    {
        // The shadow goes under everything and the frame over everything, since the frame covers
        // the cut edge of the view. The view gets this same sketch, so when the caller is inside
        // At, as Window is, it draws in that caller's shifted coordinates.
        s.Edge(hole.Moved(4, 6), Ink.Dusk.Alpha(0.12f), 20);
        using (s.Within(hole))
            view(s);
        s.Solid(hole.Traced(18), frame, 4);
    }

    /// <summary>A window on a sunny garden, centred on (x, y).</summary>
    public static void Window(this Sketch s, float x, float y, Ink curtains)
    {
        using var _ = s.At(x, y);
        var pane = Box(-72, -92, 144, 184, 10);
        s.Opening(
            pane,
            Linen,
            view =>
            {
                view.Fade(pane, 0x74CCFB, 0xE2F7FF);
                view.Cloud(-20, -40, 0.4f);
                view.Flat(Oval(-30, 100, 130, 56), Grass);
                view.Tree(30, 72, 0.32f, Leaves);
                view.Line("M0-92V92M-72 0H72", Linen, 7);
            }
        );
        // Only the right-hand curtain is written out, and Paired supplies the other. They come
        // after Opening because they hang in front of the frame.
        s.Solid(Curve("M30-108H96V96H72Q80 40 76 20Q36-30 30-108Z").Rounded(2).Paired, curtains, 6);
        s.Solid(Box(-108, -118, 216, 13, 6), Bark);
    }

    /// <summary>
    /// A worktop along the whole wall, over quiet doors. What stands on it has its feet at <see cref="Worktop"/>.
    /// </summary>
    public static void Worktops(this Sketch s, Ink doors, Ink top)
    {
        // Covers everything from Worktop to the horizon, so a wall has to be painted before it.
        s.Flat(Box(0, Worktop, 1280, Terrain.Horizon - Worktop), doors.Dark(0.1f));
        for (var left = 4; left < 1280; left += 128)
        {
            s.Flat(Box(left, Worktop + 18, 120, 66, 6), doors);
            s.Flat(Box(left + 8, Worktop + 26, 104, 50, 5), doors.Light(0.16f));
            s.Flat(Box(left + 48, Worktop + 30, 24, 5, 2.5f), doors.Dark(0.2f));
        }
        s.Flat(Box(0, Worktop + 12, 1280, 9), Ink.Dusk.Alpha(0.1f));
        // The slab runs from 388 to 405. It follows the shade that starts at 404, so the shade
        // shows only beneath its front edge.
        s.Solid(Box(-10, Worktop - 4, 1300, 17, 4), top, 4);
        s.Flat(Box(0, Terrain.Horizon - 9, 1280, 9), doors.Dark(0.3f));
    }

    /// <summary>A shelf 190 wide whose board is centred on (x, y).</summary>
    public static void Shelf(this Sketch s, float x, float y, Ink ink)
    {
        using var _ = s.At(x, y);
        s.Flat(Polygon(56, 10, 70, 10, 70, 36).Rounded(2).Paired, ink.Dark(0.25f));
        // The board's upper side is at y, so that y also serves as the foot of what stands on the
        // shelf. The underside is 13 lower.
        s.Solid(Box(-95, 0, 190, 13, 5), ink);
    }

    public static void Books(this Sketch s, float left, float y, int count, int firstColor = 0)
    {
        for (var book = 0; book < count; book++)
        {
            // Height follows from the colour number and stays between 50 and 69, so the same
            // arguments give the same row: 50, 61, 52, 63 from colour 0.
            var height = 50 + (book + firstColor) * 11 % 20;
            s.Solid(Box(left + book * 21, y - height, 20, height, 3), Bright(book + firstColor), 3);
            s.Flat(Box(left + book * 21 + 4, y - height + 9, 11, 5, 2), Linen);
        }
    }

    public static void Jar(this Sketch s, float x, float y, float size, Ink contents)
    {
        using var _ = s.At(x, y, size);
        s.Flat(Box(-21, -54, 42, 54, 11), 0xEAF8FF);
        s.Solid(Box(-17, -38, 34, 34, 8), contents);
        s.Solid(Box(-17, -63, 34, 12, 4), Bark);
        s.Line("M-11-42V-18", Ink.White.Alpha(0.6f), 4);
    }

    public static void PottedPlant(this Sketch s, float x, float y, float size, Ink pot)
    {
        using var _ = s.At(x, y, size);
        s.Shadow(3, 0, 44);
        // The fern goes first, so that the pot and its rim hide where it starts.
        s.Fern(0, -48, 0.72f, Leaves);
        s.Solid(Polygon(-30, -48, 30, -48, 22, -3, -22, -3).Rounded(3), pot);
        s.Solid(Box(-37, -60, 74, 17, 6), pot.Light(0.2f));
    }

    /// <summary>A lamp on a cord that hangs from (x, y).</summary>
    public static void Pendant(this Sketch s, float x, float y, float drop, Ink ink)
    {
        // The cord is drawn before the origin moves to its lower end, so it alone uses the
        // caller's coordinates.
        s.Flat(Box(x - 1.5f, y, 3, drop), Steel);
        using var _ = s.At(x, y + drop);
        s.Glow(0, 44, 72, Lemon.Light(0.5f).Alpha(0.6f));
        s.Flat(Disc(0, 38, 13), 0xFFF6C9);
        // The shade ends at the height of the bulb's centre and is drawn over it, which leaves the
        // lower half of the bulb in view.
        s.Solid(Arch(0, 38, 80, 40) + Box(-8, -10, 16, 14, 4), ink);
    }

    public static void WallClock(this Sketch s, float x, float y, Ink ink)
    {
        using var _ = s.At(x, y);
        s.Solid(Disc(0, 0, 40), ink);
        s.Flat(Disc(0, 0, 31), Ink.White);
        s.Flat(Puffs(0, -24, 2.4f, 24, 0, 2.4f, 0, 24, 2.4f, -24, 0, 2.4f), ink);
        // Both hands are one stroke bent at the centre, the shorter to the left and the longer to
        // the right.
        s.Line("M-11-8L0 0L14-15", Steel, 4);
    }
}
