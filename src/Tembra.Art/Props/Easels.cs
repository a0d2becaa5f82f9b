using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>What pictures stand on.</summary>
public static class Easels
{
    /// <summary>An easel's legs and ledge. The picture stands on its (x, y).</summary>
    /// <param name="height">How far it reaches above the ledge.</param>
    /// <param name="legs">How far below the ledge the ground is.</param>
    public static void Easel(this Sketch s, float x, float y, float width, float height, float legs)
    {
        using var _ = s.At(x, y);
        var foot = width * 0.32f;
        s.Shadow(0, legs, width * 0.44f);
        s.Bold(Tube(FormattableString.Invariant($"M0 {-height}V{legs - 22}"), 14), Bark.Dark(), 3);
        s.Bold(Tube(FormattableString.Invariant($"M12 {-height - 16}L{foot} {legs - 4}"), 17).Paired, Timber, 4);
        s.Bold(Box(width / -2, 0, width, 20, 7), Timber, 4);
    }
}
