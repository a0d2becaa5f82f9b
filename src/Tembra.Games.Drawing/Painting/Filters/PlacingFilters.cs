/*
 * Sets how marks are turned and how far they stray from the line. Strays go into Offset and leave
 * Position alone; rendering adds the two, so spacing and direction are still measured along the
 * true path. Rotation is in degrees, and the last filter to set it wins.
 */
namespace Tembra.Games.Drawing.Painting.Filters;

/// <summary>Turns each mark the way the line runs.</summary>
public sealed class AlignAlongPath : PassingFilter
{
    public PointType PointType { get; init; } = PointType.BasePoint | PointType.InterpolatedPoint;
    public float AngleAdd { get; init; }

    protected override void Work(BrushContext context)
    {
        if (PointType.HasFlag(PointType.InterpolatedPoint))
            Align(context.Points);
        if (PointType.HasFlag(PointType.BasePoint))
            Align(context.BasePoints);
    }

    private void Align(LinkedList<Point> points)
    {
        // Walks back from the newest point and stops at the first painted one. A lone point has no
        // direction and keeps its rotation.
        for (var node = points.Last; points.Count > 1 && node is { Value.IsCopied: false }; node = node.Previous)
        {
            // A point looks towards the next one, and the last takes the direction of the stretch
            // that led to it. For (0, 0), (10, 0), (10, 10) the angles are 0, 90 and 90.
            var to = node.Next ?? node;
            var way = to.Value.Position - to.Previous!.Value.Position;
            node.Value.Rotation = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) + AngleAdd;
        }
    }
}

/// <summary>Sprays the marks about the line.</summary>
public sealed class MoveToRandomOffset : PointFilter
{
    public float Radius { get; init; } = 50;
    public bool MultiplyToBrushSize { get; init; }

    /// <summary>Any point of a disc, all equally likely.</summary>
    internal static Vector2 Within(float radius)
    {
        var (sin, cos) = MathF.SinCos(Chance.Range(0, MathF.Tau));
        // Area grows with the square of the radius, so without the root the marks would crowd the
        // middle. A draw of 0.25 lands at half the radius.
        return new Vector2(cos, sin) * MathF.Sqrt(Chance.Range(0f, 1)) * radius;
    }

    protected override void Change(Point point, BrushContext context) =>
        point.Offset += Within(Radius * (MultiplyToBrushSize ? context.LineConfig.Scale : 1));
}

public sealed class JitterPosition : PointFilter
{
    public float Offset { get; init; } = 5;

    protected override void Change(Point point, BrushContext context) =>
        point.Offset = MoveToRandomOffset.Within(Offset);
}

public sealed class RandomRotation : PointFilter
{
    public float MinAngle { get; init; }
    public float MaxAngle { get; init; } = 360;

    protected override void Change(Point point, BrushContext context) =>
        point.Rotation = Chance.Range(MinAngle, MaxAngle);
}
