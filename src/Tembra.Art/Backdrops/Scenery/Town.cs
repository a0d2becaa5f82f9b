/*
 * Draws buildings, street furniture and the long surfaces of a town. Objects with a foot open an
 * At scope and are built upwards from y = 0, while skyline, paving, hedge and wall span the stage
 * in its own coordinates. The house and the stall both finish with the shared awning, which then
 * lies in their scope and covers what is behind it. The hedge and the wall take their lower limits
 * from Terrain, so they depend on where the ground begins.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Backdrops.Scenery;

/// <summary>Houses and street furniture. Each piece stands on its (x, y).</summary>
public static class Town
{
    private static readonly Ink Glass = 0xD5F3FF;

    /// <summary>Towers seen from afar, as one band of colour.</summary>
    public static void Skyline(this Sketch s, float level, Ink ink, Ink windows, float phase = 0)
    {
        for (var tower = 0; tower < 16; tower++)
        {
            // Towers of 78 on a pitch of 86 leave gaps of 8. Phase changes the heights and also
            // shifts the row left by 17 per unit; the last tower ends at 1338 - 17 * phase, so
            // above about 3.4 the row no longer reaches the right edge.
            var (left, top) = (tower * 86 - 30 - phase * 17, level + 52 * MathF.Sin(tower * 2.2f + phase));
            s.Flat(Box(left, top, 78, 560 - top, 5), ink);
            if (tower % 3 == 0)
                s.Flat(Box(left + 18, top - 16, 42, 20, 4) + Box(left + 37, top - 46, 4, 32), ink);
            // Rows of windows stop before 490, though the towers run down to 560, where the ground
            // is expected to cover them.
            for (var y = top + 18; y < 490; y += 32)
            for (var column = 0; column < 3; column++)
                s.Flat(Box(left + 13 + column * 20, y, 12, 16, 2), windows);
        }
    }

    /// <summary>A town house 170 wide, with a shop under an awning.</summary>
    public static void Townhouse(this Sketch s, float x, float y, int floors, Ink ink)
    {
        using var _ = s.At(x, y);
        // The shop takes 130 and each floor 76, so two floors put the top at -282. With no floors
        // only the shop remains.
        var top = -130 - floors * 76;
        s.Solid(Box(-85, top, 170, -top), ink, 12);
        s.Solid(Box(-94, top - 12, 188, 22, 7), ink.Light(0.6f));
        for (var floor = 0; floor < floors; floor++)
        for (var column = -1; column <= 1; column++)
        {
            // Floors count from the top: with two of them the sills are at -206 and -130.
            var sill = top + 76 * (floor + 1);
            s.Flat(Arch(column * 50 - 2, sill, 36, 52), Linen);
            s.Fade(Arch(column * 50 - 2, sill - 5, 26, 42), 0x8FD5FA, Glass);
            s.Flat(Box(column * 50 - 23, sill - 3, 42, 7, 3), ink.Dark(0.25f));
        }
        s.Flat(Box(-72, -84, 88, 64, 6), Linen);
        s.Fade(Box(-66, -78, 76, 52, 4), 0x8FD5FA, Glass);
        s.Solid(Box(28, -84, 42, 84, 4), ink.Dark(0.4f));
        s.Flat(Disc(37, -38, 3.5f), Lemon);
        // Six stripes make 180, so the awning overhangs the wall by 5 on each side. It comes last
        // to cover the top of the shop window.
        s.Awning(0, -116, 6, ink.Dark(0.2f));
    }

    /// <summary>A striped awning whose top edge is centred on (x, y); each stripe is 30 wide.</summary>
    public static void Awning(this Sketch s, float x, float y, int stripes, Ink ink)
    {
        for (var stripe = 0; stripe < stripes; stripe++)
        {
            // Dividing by 2f keeps the half for odd counts: seven stripes start at x - 105 and end
            // at x + 105.
            var left = x + (stripe - stripes / 2f) * 30;
            // The shade is 6 lower than the scallop drawn over it, so only a thin rim shows.
            // Neighbouring discs just touch, so it does not fall on the stripe before.
            s.Flat(Disc(left + 15, y + 34, 15), Ink.Dusk.Alpha(0.12f));
            s.Flat(Box(left, y, 30, 28) + Disc(left + 15, y + 28, 15), stripe % 2 == 0 ? ink : Linen);
        }
    }

    public static void Stall(this Sketch s, float x, float y, float size, Ink ink, Ink wares)
    {
        using var _ = s.At(x, y, size);
        s.Shadow(4, 0, 130);
        s.Line("M-92-60V-210M92-60V-210", Bark, 9);
        s.Crate(-44, -62, 0.72f, wares);
        s.Crate(44, -62, 0.72f, Grass);
        // The counter follows the crates and hides their feet, so the wares seem to stand behind
        // it.
        s.Solid(Box(-100, -66, 200, 66, 5), ink.Light(0.35f), 7);
        s.Solid(Box(-108, -72, 216, 14, 6), Linen);
        s.Solid(Polygon(-103, -214, -70, -256, 70, -256, 103, -214).Rounded(2), ink);
        s.Awning(0, -214, 7, ink);
    }

    public static void StreetLamp(this Sketch s, float x, float y, float size = 1)
    {
        using var _ = s.At(x, y, size);
        s.Shadow(2, 0, 28);
        s.Solid(Box(-5, -200, 10, 200) + Box(-12, -36, 24, 36, 6), Steel, 3);
        // The glow goes beneath the lantern, so that the glass keeps its own colour and a clear
        // edge.
        s.Glow(0, -222, 60, Lemon.Alpha(0.45f));
        s.Flat(Polygon(-13, -200, -21, -242, 21, -242, 13, -200), 0xFFF0A8);
        s.Flat(Arch(0, -240, 50, 20) + Box(-16, -203, 32, 7, 3) + Disc(0, -263, 5), Steel);
    }

    public static void Bench(this Sketch s, float x, float y, float size = 1)
    {
        using var _ = s.At(x, y, size);
        s.Shadow(2, 0, 90);
        s.Line("M-56-2V-84M56-2V-84", Steel, 8);
        foreach (var top in new[] { -88, -68 })
            s.Solid(Box(-72, top, 144, 15, 5), Timber);
        s.Solid(Box(-80, -42, 160, 16, 6), Timber);
    }

    /// <summary>Paving that runs towards the viewer from <paramref name="level"/>.</summary>
    public static void Paving(this Sketch s, float level, Ink ink, bool chequered = false)
    {
        s.Fade(Box(0, level, 1280, 800 - level), ink.Light(0.2f), ink);
        // Gives the x of a joint between columns at height y. All joints run towards (640, 100):
        // they are 110 apart at y = 500 and 192.5 at y = 800. From about y = 433 down, seven
        // columns on each side reach the stage edges.
        float Across(int column, float y) => 640 + column * 110 * (y - 100) / 400;
        for (var (row, top) = (0, level); top < 800; row++)
        {
            // Rows deepen towards the viewer by 14 each time: 34, 48, 62 and so on.
            var bottom = top + 34 + row * 14;
            for (var column = -7; column < 7; column++)
            {
                var (near, far) = (column + 1, column);
                var tile = Polygon(
                    Across(far, top),
                    top,
                    Across(near, top),
                    top,
                    Across(near, bottom),
                    bottom,
                    Across(far, bottom),
                    bottom
                );
                // The plain style outlines every tile; the chequered one fills every other tile.
                // Comparing the remainder with 0 also works for the negative columns, where it can
                // be -1.
                if (!chequered)
                    s.Edge(tile, ink.Dark(0.06f), 2);
                else if ((row + column) % 2 == 0)
                    s.Flat(tile, Ink.White.Alpha(0.45f));
            }
            // The next row starts where this one ends, which closes the gaps and brings the loop
            // to its end.
            top = bottom;
        }
    }

    /// <summary>A clipped hedge along the whole street, from <paramref name="top"/> down to the pavement.</summary>
    public static void Hedge(this Sketch s, float top, Ink ink)
    {
        // The absolute sine makes rounded bumps about 57 wide with notches 8 deep, and the slower
        // sine keeps the top from being quite straight. The form fills everything down to the foot
        // of the stage, so paving must be drawn after it.
        var hedge = Terrain.Below(x => top + 8 - 8 * MathF.Abs(MathF.Sin(x / 18)) - 2 * MathF.Sin(x / 70));
        s.Solid(hedge, ink.Light(0.12f), 9);
        // The remainder turns x into a lean from -60 up to 60, so the leaves vary without another
        // random value.
        foreach (var (x, y, size) in Scatter.Over(60, 0, top + 16, 1280, Terrain.Horizon - 6))
            s.Flat(Leaf(x, y, 13 * size, x % 120 - 60), ink.Light(0.3f).Alpha(0.6f));
    }

    /// <summary>A low wall of pale stone along a whole square.</summary>
    public static void StoneWall(this Sketch s, float top, Ink ink)
    {
        s.Flat(Box(0, top, 1280, Terrain.Horizon - top), ink.Dark(0.08f));
        // The second row starts 48 later, half the pitch of 96, so that its joints fall between
        // those above. Each step of 96 moves the remainder by 5 on by one: in the first row the
        // stones at 36, 132 and 228 are lightened by 0.04, 0.08 and 0.12.
        for (var row = 0; row < 2; row++)
        for (var left = -60 + row * 48; left < 1280; left += 96)
            s.Flat(Box(left, top + 14 + row * 20, 93, 18, 4), ink.Light((left + row * 3) % 5 * 0.04f));
        s.Solid(Box(-10, top - 4, 1300, 16, 5), Linen, 4);
    }
}
