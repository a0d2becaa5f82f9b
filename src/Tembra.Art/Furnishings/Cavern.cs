/*
 * Adds crystals to the rocks drawn by its Rocky base, at the foot and at both lower corners of
 * what Adorn is given.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Furnishings;

/// <summary>Rocks in which crystals grow.</summary>
internal sealed class Cavern(string name, Ink stone, Ink crystal, Basketry basketry)
    : Rocky(name, stone, moss: null, basketry)
{
    protected override void DrawFoot(Sketch s) => DrawCrystals(s, 1.2f);

    protected override void Adorn(Sketch s, float width, float height)
    {
        // The side gives both the sign of x and the scale passed to Put: at a width of 200 the
        // clusters stand at -87 and 87.
        foreach (var side in new[] { -1, 1 })
            s.Put(corner => DrawCrystals(corner, 1), side * (width / 2 - 13), height / 2 - 1, side);
    }

    private void DrawCrystals(Sketch s, float size)
    {
        using var _ = s.At(0, 0, size);
        s.Fine(Polygon(-5, 0, -11, -9, -9, -15, -4, -10, 0, 0), crystal);
        s.Fine(Polygon(5, 0, 3, -7, 8, -13, 11, -8, 8, 0), crystal.Light(0.15f));
        // The tallest and lightest comes last, so that it stands in front of the other two.
        s.Fine(Polygon(-3, 0, -5, -15, 0, -22, 5, -15, 4, 0), crystal.Light(0.3f));
    }
}
