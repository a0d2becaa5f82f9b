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
                s.Vessel("M-54-92L-46 92Q0 104 46 92L54-92Z", juice, level: -44);
                foreach (var x in (int[])[-100, 122])
                    using (s.At(x, 48))
                        s.Vessel("M-26-46L-20 46Q0 52 20 46L26-46Z", juice, level: -20);
            }
        );

    /// <summary>Of glass, and full up to a level.</summary>
    private static void Vessel(this Sketch s, string outline, Ink juice, float level)
    {
        var glass = Curve(outline);
        s.Flat(glass, Ink.White.Alpha(0.75f));
        using (s.Within(glass))
            s.Flat(Box(-90, level, 180, 200), juice);
        s.Edge(glass, Paints.Steel, 4);
    }
}
