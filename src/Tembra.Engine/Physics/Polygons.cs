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
            if (FirstHit(b, a[before], a[i]) is not null)
                return true;
        return Contains(a, b[0]);
    }

    /// <summary>The share of a segment's length at which it first meets the polygon; 0 when it starts inside.</summary>
    public static float? FirstHit(ReadOnlySpan<Vector2> polygon, Vector2 from, Vector2 to)
    {
        if (Contains(polygon, from))
            return 0;

        float? first = null;
        for (int i = 0, before = polygon.Length - 1; i < polygon.Length; before = i++)
        {
            var (ray, edge, gap) = (to - from, polygon[i] - polygon[before], polygon[before] - from);
            var (alongRay, alongEdge) = (Cross(gap, edge) / Cross(ray, edge), Cross(gap, ray) / Cross(ray, edge));
            if (alongRay is >= 0 and <= 1 && alongEdge is >= 0 and <= 1 && !(first < alongRay))
                first = alongRay;
        }
        return first;
    }

    public static bool IsWithin(ReadOnlySpan<Vector2> polygon, Vector2 point, float radius)
    {
        for (int i = 0, before = polygon.Length - 1; i < polygon.Length; before = i++)
            if (Vector2.Distance(point, Polyline.NearestOnSegment(point, polygon[before], polygon[i])) <= radius)
                return true;
        return Contains(polygon, point);
    }

    private static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
