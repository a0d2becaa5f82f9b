using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>What shows the way.</summary>
public static class Signs
{
    /// <summary>A plump arrow 100 long at full size, about its (x, y). It points right, and turns clockwise.</summary>
    public static void Arrow(this Sketch s, float x, float y, float size, Ink ink, float degrees = 0)
    {
        using var _ = s.At(x, y, size, degrees);
        s.Bold(Polygon(-48, -16, 4, -16, 4, -40, 50, 0, 4, 40, 4, 16, -48, 16).Rounded(3), ink, 5);
    }
}
