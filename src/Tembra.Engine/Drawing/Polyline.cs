/*
 * Builds Skia paths from points and finds the closest point on a segment, without shared state.
 */
using SkiaSharp;

namespace Tembra.Engine.Drawing;

public static class Polyline
{
    public static SKPath ToPath(IEnumerable<Vector2> points, bool closed)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. points.Select(point => new SKPoint(point.X, point.Y))], closed);
        return builder.Detach();
    }

    public static Vector2 NearestOnSegment(Vector2 point, Vector2 from, Vector2 to)
    {
        var along = to - from;
        // Equal ends would give 0 / 0, a NaN that Clamp lets through, so they yield from.
        var share = along == Vector2.Zero ? 0 : Vector2.Dot(point - from, along) / along.LengthSquared();
        return from + along * Math.Clamp(share, 0, 1);
    }
}
