/*
 * Draws moon machinery as extension methods that lay shapes on a Sketch, later ones covering
 * earlier ones. A piece with x, y and size opens an At scope that lasts until the method returns,
 * and draws in fixed local coordinates where negative y is up. The pipe and the wall use the
 * caller's coordinates instead.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Backdrops.Scenery;

/// <summary>The apparatus of the moon. Each piece stands on its (x, y).</summary>
public static class Machines
{
    public static readonly Ink Hull = 0xE6EAFB;

    public static void Cog(this Sketch s, float x, float y, float size, Ink ink)
    {
        using var _ = s.At(x, y, size);
        // One bar through the centre makes two opposite teeth, so four bars at steps of 45 degrees
        // make eight, each standing 11 beyond the disc of 39.
        var tooth = Box(-9, -50, 18, 100, 4);
        s.Flat(Disc(0, 0, 39) + tooth + tooth.Turned(45) + tooth.Turned(90) + tooth.Turned(135), ink);
        s.Flat(Disc(0, 0, 26), ink.Light(0.35f));
        s.Flat(Disc(0, 0, 11), ink.Dark(0.4f));
    }

    public static void Pipe(this Sketch s, string path, Ink ink)
    {
        s.Line(path, ink.Dark(0.14f), 24);
        s.Put(top => top.Line(path, ink, 15), -2, -3);
    }

    public static void Flask(this Sketch s, float x, float y, float size, Ink potion)
    {
        using var _ = s.At(x, y, size);
        var glass = Polygon(-6, -62, 6, -62, 6, -40, 23, -4, -23, -4, -6, -40).Rounded(4);
        s.Flat(glass, 0xEAF8FF);
        // Cutting the box with the glass gives the potion the flask's slanting sides and a level
        // top at -28.
        s.Solid(glass & Box(-30, -28, 60, 30), potion);
        s.Flat(Puffs(-6, -12, 3, 6, -19, 2) + Box(-13, -68, 26, 7, 3), Ink.White);
    }

    public static void Dome(this Sketch s, float x, float y, float size = 1)
    {
        using var _ = s.At(x, y, size);
        s.Shadow(6, 0, 150);
        s.Line("M0-140V-186", Hull, 4);
        s.Flat(Disc(0, -190, 8), Cherry);
        s.Fade(Arch(0, -30, 220, 116), 0xA9F0FF, 0x5FB5F0);
        s.Line("M0-144Q-62-110-62-32M0-144Q62-110 62-32M0-144V-32M-92-90Q0-74 92-90", Ink.White.Alpha(0.6f), 3);
        // Comes after the ribs to hide their lower ends, which reach -32 behind a base that starts
        // at -44.
        s.Solid(Box(-122, -44, 244, 44, 12), Hull);
        s.Flat(Puffs(-88, -23, 8, -56, -23, 8, 56, -23, 8, 88, -23, 8), Lemon);
        s.Solid(Arch(0, 0, 52, 64), Tangerine);
    }

    public static void Dish(this Sketch s, float x, float y, float size = 1)
    {
        using var _ = s.At(x, y, size);
        s.Shadow(2, 0, 56);
        s.Solid(Polygon(-32, 0, -8, -96, 8, -96, 32, 0).Rounded(2), Stone);
        // Nested in the first scope, so the bowl tilts by itself yet keeps the dish's place and
        // size.
        using var bowl = s.At(0, -110, 1, -32);
        s.Solid(Curve("M-72-26Q0 62 72-26Z"), Hull);
        s.Flat(Oval(0, -26, 72, 13), Stone);
        s.Line("M0-24V-72", Hull, 5);
        s.Flat(Disc(0, -76, 9), Cherry);
    }

    /// <summary>A wall of riveted panels above a skirting of lights.</summary>
    public static void Bulkhead(this Sketch s, Ink ink)
    {
        s.Flat(Page, ink.Dark(0.08f));
        // Panels of 154 by 150 on a pitch of 160 by 156 leave seams of 6. The last row starts at
        // 438 and passes behind the skirting.
        for (var left = 0; left < 1280; left += 160)
        for (var top = -30; top < 440; top += 156)
        {
            s.Flat(Box(left + 3, top + 3, 154, 150, 12), ink);
            s.Flat(Puffs(18, 18, 3, 142, 18, 3, 18, 138, 3, 142, 138, 3).Moved(left, top), ink.Dark(0.12f));
        }
        s.Solid(Box(-10, 440, 1300, 44), ink.Dark(0.25f), 6);
        for (var left = 50; left < 1280; left += 160)
            s.Flat(Box(left, 454, 60, 10, 5), 0x9FF5EA);
    }
}
