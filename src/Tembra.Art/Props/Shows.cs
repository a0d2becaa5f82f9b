using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>What a show needs: curtains, and a sheet on which shadows fall.</summary>
public static class Shows
{
    /// <summary>Drawn curtains round an opening of that size, whose top middle is its (x, y).</summary>
    public static void Curtains(this Sketch s, float x, float y, float width, float height, Ink ink)
    {
        using var _ = s.At(x, y);
        var (side, waist) = (width / 2, height * 0.64f);
        var (inner, tied, hem) = (side - width * 0.16f, side - width * 0.045f, side - width * 0.06f);
        var path = FormattableString.Invariant(
            $"M{side} 0H{inner}Q{inner + 6} {waist * 0.7f} {tied} {waist}Q{hem - 8} {waist + 12} {hem - 14} {height}H{side}Z"
        );
        s.Bold(Curve(path).Paired, ink, 8);
        s.Bold(Box(tied - 4, waist - 7, side - tied + 6, 14, 6).Paired, Lemon, 2);
        var swags = (int)MathF.Round(width / 95);
        for (var swag = 0; swag < swags; swag++)
            s.Bold(
                Oval((swag + 0.5f) * width / swags - side, 4, width / swags * 0.54f, 34) & Box(-side, 0, width, 60),
                ink.Dark(0.1f),
                4
            );
        s.Bold(Box(-side - 14, -26, width + 28, 34, 12), Lemon, 5);
    }

    /// <summary>A lit sheet between two poles, about its (x, y).</summary>
    /// <param name="ground">How far below the middle the poles stand.</param>
    public static void ShadowSheet(this Sketch s, float x, float y, float width, float height, float ground, Ink poles)
    {
        using var _ = s.At(x, y);
        var (side, half) = (width / 2, height / 2);
        s.Bold(Box(side + 12, -half - 26, 16, ground + half + 26, 6).Paired, poles, 3);
        s.Edge(Polygon(-side - 18, -half - 4, side + 18, -half - 4), poles.Dark(0.2f), 5);
        var path = FormattableString.Invariant(
            $"M{-side} {-half}Q0 {12 - half} {side} {-half}L{side + 4} {half - 8}Q{side / 2} {half + 12} 0 {half}T{-side - 4} {half}Z"
        );
        s.Bold(Curve(path), Linen, 5);
        s.Glow(0, 0, Math.Min(side, half) * 1.15f, 0xFFE98A);
        s.Flat(Oval(0, 0, Math.Min(side - 14, half * 1.2f), half - 14), 0xFFF6C8);
    }
}
