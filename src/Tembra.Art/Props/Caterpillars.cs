/*
 * Draws a caterpillar's head and body rings as extension methods on a sketch, each around its own
 * ground point and at a size set by the caller's radius.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>Caterpillars, ring by ring. Each part stands on its (x, y).</summary>
public static class Caterpillars
{
    public static void CaterpillarHead(this Sketch s, float x, float y, float radius, Ink ink)
    {
        // The head disc below has radius 50, so the scale is radius / 50: a radius of 100 doubles
        // feelers, face and shadow alike.
        using var _ = s.At(x, y, radius / 50);
        s.Shadow(0, 0, 46);
        s.Line("M-16-92Q-22-120-38-122M16-92Q22-120 38-122", Evergreen, 6);
        s.Flat(Disc(39, -122, 6).Paired, Evergreen);
        s.Bold(Disc(0, -50, 50), ink, 7);
        s.Flat(Disc(18, -60, 13).Paired, Ink.White);
        s.Flat(Disc(17, -60, 7).Paired, Ink.Dusk);
        s.Flat(Oval(34, -40, 8, 5).Paired, Rose.Alpha(0.6f));
        s.Line("M-16-34Q0-18 16-34", Ink.Dusk, 5);
    }

    public static void CaterpillarRing(this Sketch s, float x, float y, float radius, Ink ink)
    {
        using var _ = s.At(x, y, radius / 42);
        s.Line("M-14-12V-2M14-12V-2", Ink.Dusk, 9);
        s.Bold(Disc(0, -48, 42), ink, 6);
    }
}
