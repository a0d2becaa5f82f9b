/*
 * Draws a jug and two glasses of one juice, so that a drink differs only in name and colour. Jug
 * places the parts, and Vessel fills both kinds of glass from an outline and a level.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>What is made of the fruit that the child has gathered.</summary>
public static class Refreshments
{
    public static readonly Sprite Lemonade = Jug("lemonade", Paints.Lemon);
    public static readonly Sprite OrangeJuice = Jug("orange juice", Paints.Tangerine);

    /// <summary>A glass jug, and two glasses beside it.</summary>
    private static Sprite Jug(string name, Ink juice) =>
        Composed.Drawn(
            name,
            300,
            210,
            s =>
            {
                s.Edge(Curve("M46-50Q104-50 92 4Q82 40 44 44"), Paints.Steel, 12);
                s.Vessel("M-54-84L-46 92Q0 104 46 92L54-84Z", juice, level: -36);
                s.Slice(-48, -76, 22, juice);
                // The right glass stands farther out, to clear the jug's handle.
                foreach (var x in (int[])[-100, 122])
                    using (s.At(x, 48))
                    {
                        // Drawn before the glass, so that the juice covers its lower part.
                        s.Line("M2 36L14-72L28-78", Paints.Cherry, 6);
                        s.Vessel("M-26-46L-20 46Q0 52 20 46L26-46Z", juice, level: -20);
                    }
            }
        );

    /// <summary>Of the fruit, on the rim.</summary>
    private static void Slice(this Sketch s, float x, float y, float radius, Ink fruit)
    {
        s.Bold(Disc(x, y, radius), fruit, 3);
        s.Flat(Disc(x, y, 0.78f * radius), fruit.Light(0.7f));
        // Scales by the radius, so the spokes are in fractions of it: at 22, the stroke of 0.14 is
        // about 3 wide. The discs use full coordinates and must come before.
        using var _ = s.At(x, y, radius);
        s.Line("M-0.6 0H0.6M-0.3-0.52L0.3 0.52M0.3-0.52L-0.3 0.52", fruit, 0.14f);
    }

    /// <summary>Of glass, and full up to a level.</summary>
    private static void Vessel(this Sketch s, string outline, Ink juice, float level)
    {
        var glass = Curve(outline);
        s.Flat(glass, Ink.White.Alpha(0.75f));
        // The juice is an oversized box, clipped to the glass. The clip ends before the edge is
        // drawn, which would otherwise lose its outer half. A smaller level means a fuller glass.
        using (s.Within(glass))
            s.Flat(Box(-90, level, 180, 200), juice);
        s.Edge(glass, Paints.Steel, 4);
    }
}
