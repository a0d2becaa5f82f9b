using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>Cars for figures to sit in. Each faces right and stands on its (x, y). Wheels are pictures of their own.</summary>
public static class Cars
{
    /// <summary>An open car 230 long at full size.</summary>
    public static void OpenCar(this Sketch s, float x, float y, float size, Ink ink)
    {
        using var _ = s.At(x, y, size);
        s.Flat(Polygon(42, -86, 34, -128, 68, -86), Ink.White.Alpha(0.6f));
        s.Line("M68-86L34-128", Steel, 5);
        s.Bold(Box(-124, -40, 20, 10, 4), Stone, 2);
        s.Bold(Curve("M-112-26V-72Q-112-100-80-100H-62Q-56-86-40-86H62Q112-82 114-50V-26Z").Rounded(3), ink, 9);
        s.Line("M-104-66H88", ink.Light(0.6f), 6);
        s.Bold(Oval(106, -60, 8, 11), Lemon, 2);
        s.Bold(Box(96, -36, 26, 13, 6), Stone, 2);
    }
}
