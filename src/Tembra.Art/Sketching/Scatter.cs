namespace Tembra.Art.Sketching;

/// <summary>Spots that look random but never crowd, and are the same every time.</summary>
public static class Scatter
{
    // The plastic number's sequence covers a rectangle evenly however many points are taken.
    private const double StepX = 0.7548776662;
    private const double StepY = 0.5698402910;
    private const double StepSize = 0.6180339887;

    /// <summary>Spots in a rectangle, from its top to its bottom, each with a size between 0.6 and 1.2.</summary>
    public static IEnumerable<(float X, float Y, float Size)> Over(
        int count,
        float left,
        float top,
        float right,
        float bottom
    )
    {
        var first = count * 7 + (int)Math.Abs(left + top);
        return Enumerable
            .Range(first, count)
            .Select(n =>
                (
                    X: float.Lerp(left, right, Fraction(n * StepX + 0.06 * Math.Sin(n * n))),
                    Y: float.Lerp(top, bottom, Fraction(n * StepY)),
                    Size: float.Lerp(0.6f, 1.2f, Fraction(n * StepSize))
                )
            )
            .OrderBy(spot => spot.Y);
    }

    private static float Fraction(double value) => (float)(value - Math.Floor(value));
}
