using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>Balloons, by themselves and on strings.</summary>
public static class Balloons
{
    /// <summary>One without a string. Its (x, y) is the middle of the bulb, which is 152 wide at full size.</summary>
    public static void Balloon(this Sketch s, float x, float y, float size, Ink ink)
    {
        using var _ = s.At(x, y, size);
        s.Bold(Polygon(0, 76, 9, 92, -9, 92).Rounded(2), ink.Dark(0.1f), 2);
        s.Bold(Curve("M0-76C48-76 72-42 72-6C72 38 34 80 0 80Z").Paired, ink, 9);
        s.Line("M-54-20Q-50-46-30-58", Ink.White.Alpha(0.8f), 8);
    }

    /// <summary>One that pulls at its string, whose end is the origin.</summary>
    public static void TiedBalloon(this Sketch s, float x, float y, float size, Ink ink)
    {
        s.Edge(Polygon(0, 0, x, y + 88 * size), Ink.Dusk.Light(0.4f), 2.5f);
        s.Balloon(x, y, size, ink);
    }
}
