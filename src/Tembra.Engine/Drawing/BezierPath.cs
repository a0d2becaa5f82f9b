namespace Tembra.Engine.Drawing;

/// <summary>What a distance beyond either end of a path means.</summary>
public enum PathEnd
{
    Stop,
    Loop,
}

/// <summary>A smooth curve, measured so that things can travel along it at an even speed.</summary>
public sealed class BezierPath
{
    private const int StepsPerSegment = 24;

    private readonly List<Vector2> points = [];
    private readonly List<float> distances = [0];

    /// <summary>From a start point followed by two control points and an end point for each cubic segment.</summary>
    public BezierPath(params IReadOnlyList<Vector2> controls)
    {
        if (controls.Count < 4 || controls.Count % 3 != 1)
            throw new ArgumentException("A path needs a start and three points for each segment.");

        points.Add(controls[0]);
        for (var i = 0; i + 3 < controls.Count; i += 3)
        for (var step = 1; step <= StepsPerSegment; step++)
        {
            var (t, u) = ((float)step / StepsPerSegment, 1 - (float)step / StepsPerSegment);
            var point =
                u * u * (u * controls[i] + 3 * t * controls[i + 1])
                + t * t * (3 * u * controls[i + 2] + t * controls[i + 3]);
            distances.Add(distances[^1] + Vector2.Distance(points[^1], point));
            points.Add(point);
        }
    }

    public IReadOnlyList<Vector2> Points => points;
    public float Length => distances[^1];

    /// <summary>A path that passes smoothly through every point.</summary>
    public static BezierPath Through(params IReadOnlyList<Vector2> anchors)
    {
        List<Vector2> controls = [anchors[0]];
        for (var i = 1; i < anchors.Count; i++)
            controls.AddRange(anchors[i - 1] + Handle(i - 1), anchors[i] - Handle(i), anchors[i]);
        return new BezierPath(controls);

        Vector2 Handle(int i) => (anchors[Math.Min(i + 1, anchors.Count - 1)] - anchors[Math.Max(i - 1, 0)]) / 6;
    }

    public Vector2 PointAt(float distance, PathEnd end = PathEnd.Stop)
    {
        var (index, share) = Locate(distance, end);
        return Vector2.Lerp(points[index - 1], points[index], share);
    }

    /// <summary>The direction of travel, in degrees counter-clockwise from the right.</summary>
    public float RotationAt(float distance, PathEnd end = PathEnd.Stop)
    {
        var index = Locate(distance, end).Index;
        var along = points[index] - points[index - 1];
        return float.RadiansToDegrees(MathF.Atan2(along.Y, along.X));
    }

    /// <summary>How far along the path its nearest point to the given one lies.</summary>
    public float ClosestDistance(Vector2 point)
    {
        var (best, bestGap) = (0f, float.MaxValue);
        for (var i = 1; i < points.Count; i++)
        {
            var nearest = Polyline.NearestOnSegment(point, points[i - 1], points[i]);
            var gap = Vector2.DistanceSquared(nearest, point);
            if (gap < bestGap)
                (best, bestGap) = (distances[i - 1] + Vector2.Distance(points[i - 1], nearest), gap);
        }
        return best;
    }

    private (int Index, float Share) Locate(float distance, PathEnd end)
    {
        distance = end == PathEnd.Loop ? (distance % Length + Length) % Length : Math.Clamp(distance, 0, Length);
        var found = distances.BinarySearch(distance);
        var index = Math.Clamp(found < 0 ? ~found : found, 1, points.Count - 1);
        var span = distances[index] - distances[index - 1];
        return (index, span > 0 ? (distance - distances[index - 1]) / span : 0);
    }
}
