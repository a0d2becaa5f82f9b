/*
 * Tests points and polygons given as corner lists, whose last corner joins the first. Overlap
 * passes each edge of one polygon to Meets, which combines Contains with a crossing test built on
 * Cross.
 */
namespace Tembra.Engine.Physics;

/// <summary>Tests on simple polygons, convex or not.</summary>
internal static class Polygons
{
    public static bool Contains(ReadOnlySpan<Vector2> polygon, Vector2 point)
    {
        var inside = false;
        for (int i = 0, before = polygon.Length - 1; i < polygon.Length; before = i++)
        {
            var (a, b) = (polygon[before], polygon[i]);
            // Each edge crossed to the right of the point flips the answer. In the square (0,0),
            // (2,0), (2,2), (0,2), point (1,1) passes only the edge at x = 2, so it is inside.
            // Level edges fail the first test, which keeps the division from meeting zero.
            if (a.Y > point.Y != b.Y > point.Y && point.X < a.X + (b.X - a.X) * (point.Y - a.Y) / (b.Y - a.Y))
                inside = !inside;
        }
        return inside;
    }

    public static bool Overlap(ReadOnlySpan<Vector2> a, ReadOnlySpan<Vector2> b)
    {
        if (a.IsEmpty || b.IsEmpty)
            return false;
        for (int i = 0, before = a.Length - 1; i < a.Length; before = i++)
            if (Meets(b, a[before], a[i]))
                return true;
        // No edge of a meets b here, so b lies wholly inside a or wholly apart, and one corner
        // decides.
        return Contains(a, b[0]);
    }

    /// <summary>Whether a segment starts in the polygon or crosses its outline.</summary>
    private static bool Meets(ReadOnlySpan<Vector2> polygon, Vector2 from, Vector2 to)
    {
        if (Contains(polygon, from))
            return true;

        for (int i = 0, before = polygon.Length - 1; i < polygon.Length; before = i++)
        {
            var (ray, edge, gap) = (to - from, polygon[i] - polygon[before], polygon[before] - from);
            // Parallel lines divide by zero, giving infinity or NaN. Both fail the range checks,
            // so they count as no crossing.
            var (alongRay, alongEdge) = (Cross(gap, edge) / Cross(ray, edge), Cross(gap, ray) / Cross(ray, edge));
            if (alongRay is >= 0 and <= 1 && alongEdge is >= 0 and <= 1)
                return true;
        }
        return false;
    }

    private static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
