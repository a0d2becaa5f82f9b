using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>What is put on a table.</summary>
public static class Tableware
{
    /// <summary>A plate that lies flat before the viewer, about its (x, y).</summary>
    public static void Plate(this Sketch s, float x, float y, float width, float depth)
    {
        s.Bold(Oval(x, y, width / 2, depth / 2), Ink.White, 4);
        s.Edge(Oval(x, y - 1, width * 0.38f, depth * 0.34f), Cobalt.Light(0.5f), 4);
    }
}
