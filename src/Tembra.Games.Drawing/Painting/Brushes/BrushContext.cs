namespace Tembra.Games.Drawing.Painting.Brushes;

/// <summary>
/// One line while it is being drawn: the positions that came in, and the points that filters made of them.
/// </summary>
public sealed class BrushContext(CanvasController canvas, LineConfig lineConfig, InputController source)
{
    /// <summary>A hand that rests and then moves on is not taken for a slow one.</summary>
    private const float LongestStep = 0.05f;

    /// <summary>Several positions can arrive within one frame.</summary>
    private const float ShortestStep = 0.001f;

    private static readonly Queue<LinkedListNode<Point>> Pool = new();

    private double pointTime;
    private float previousPointTime;
    private int pointId;

    public CanvasController Canvas => canvas;
    public LineConfig LineConfig => lineConfig;
    public InputController SourceInputHandler => source;
    public Brush Brush => lineConfig.Brush;

    /// <summary>Told of each mark that is painted, if the line may have to be taken back.</summary>
    public Footprint? Footprint { get; init; }

    public LinkedList<Point> Points { get; } = [];
    public LinkedList<Point> BasePoints { get; } = [];

    /// <summary>The marks of the line's unfinished end, which are shown but not yet painted.</summary>
    public List<Mark> TemporaryMarks { get; } = [];

    /// <summary>Where the line began, from (0, 0) at the page's bottom left to (1, 1) at its top right.</summary>
    public Vector2 FirstPointUVPosition { get; private set; }

    public Vector2 previouPointPosition { get; private set; }
    public Vector2 ClippingMaskOffset { get; set; }
    public bool IsFirstPointInLine { get; private set; }
    public bool IsLastPointInLine { get; private set; }

    /// <summary>Whether, of all lines being drawn, it has the highest id.</summary>
    public bool IsFinalAcrossAllTouches => source.ContextByLineId.MaxBy(line => line.Key).Value == this;

    public static LinkedListNode<Point> GetPointNode()
    {
        if (!Pool.TryDequeue(out var node))
            return new(new Point());
        node.Value.Reset();
        return node;
    }

    /// <summary>Takes a point out of its list, to be used again.</summary>
    public static void ReleasePointNode(LinkedListNode<Point> node)
    {
        node.List?.Remove(node);
        Pool.Enqueue(node);
    }

    /// <summary>
    /// Drops the painted points at the start of a list, but for the last, from which the line goes on.
    /// </summary>
    public static void RemoveAllAppliedToCanvasPointsExceptLast(LinkedList<Point> points)
    {
        while (points.First is { Value.IsCopied: true, Next.Value.IsCopied: true } first)
            ReleasePointNode(first);
    }

    public void ResetBrushContext()
    {
        ClearPointList(Points);
        ClearPointList(BasePoints);
        (pointId, pointTime) = (0, Clock.RealTime);
    }

    public static void ClearPointList(LinkedList<Point> points)
    {
        while (points.First is { } first)
            ReleasePointNode(first);
    }

    public void AddPoint(Vector2 position)
    {
        IsFirstPointInLine = pointId == 0;
        if (IsFirstPointInLine)
            (FirstPointUVPosition, previouPointPosition) = (position / canvas.Size + new Vector2(0.5f), position);

        var node = GetPointNode();
        var point = node.Value;
        (point.Position, point.Size, point.Time) = (position, Brush.BaseSize, (float)(Clock.RealTime - pointTime));
        (point.basePointId, point.IsBasePoint) = (pointId++, true);
        point.Velocity =
            Vector2.Distance(position, previouPointPosition)
            / Math.Clamp(point.Time - previousPointTime, ShortestStep, LongestStep);
        BasePoints.AddLast(node);
        (previouPointPosition, previousPointTime) = (position, point.Time);
    }

    public void ApplyFilters(bool isLast)
    {
        IsLastPointInLine = isLast;
        Brush.StartFilter.Apply(this);
    }

    /// <summary>From the newest point back to the first that is already painted.</summary>
    public void ForEachUncopiedToCanvasPoint(PointType types, Action<Point, BrushContext> action)
    {
        if (types.HasFlag(PointType.InterpolatedPoint))
            ForEachUncopied(Points, action);
        if (types.HasFlag(PointType.BasePoint))
            ForEachUncopied(BasePoints, action);
    }

    /// <summary>Appends a copy of a point to <see cref="Points"/>.</summary>
    public Point AddNormalClone(Point original)
    {
        var node = GetPointNode();
        node.Value.CopyFrom(original);
        node.Value.IsBasePoint = false;
        Points.AddLast(node);
        return node.Value;
    }

    public bool IsDistanceBetweenLastTwoBasePointLessThan(float distance) =>
        BasePoints.Last is { Previous: { } before } last
        && Vector2.Distance(before.Value.Position, last.Value.Position) < distance;

    public void RemoveLastBaseNodePointAndReturnToPull() => ReleasePointNode(BasePoints.Last!);

    public void RemoveAllTempPoints()
    {
        while (Points.Last is { Value.Status: PointStatus.Temporary } last)
            ReleasePointNode(last);
    }

    public void RemoveAllBasePointsExceptLast(int count)
    {
        while (BasePoints.Count > count)
            ReleasePointNode(BasePoints.First!);
    }

    private void ForEachUncopied(LinkedList<Point> points, Action<Point, BrushContext> action)
    {
        for (var node = points.Last; node is { Value.IsCopied: false }; node = node.Previous)
            action(node.Value, this);
    }
}
