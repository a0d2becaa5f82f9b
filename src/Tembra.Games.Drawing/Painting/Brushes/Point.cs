namespace Tembra.Games.Drawing.Painting.Brushes;

/// <summary>Which of a line's two lists a filter works on.</summary>
[Flags]
public enum PointType
{
    BasePoint = 1,
    InterpolatedPoint = 2,
}

[Flags]
public enum PointStatus
{
    NotSet = 0,
    PositionSet = 2,

    /// <summary>Shown for now, and worked out afresh when the line goes on.</summary>
    Temporary = 4,

    ReadyToApply = 8,
    CopiedToCanvas = 16,
    NotCopiedToCanvas = PositionSet | Temporary | ReadyToApply,
}

/// <summary>A place on a line, in page units, with all that its mark will need.</summary>
public sealed class Point
{
    private static readonly Point Blank = new();

    public Vector2 Position;
    public Vector2 Size;

    /// <summary>From the position to the mark.</summary>
    public Vector2 Offset;

    /// <summary>In page units a second.</summary>
    public float Velocity;

    /// <summary>In degrees.</summary>
    public float Rotation;

    public float Scale = 1;

    /// <summary>Seconds since the line began.</summary>
    public float Time;

    public PointStatus Status;
    public Material? Material;

    /// <summary>Which of the line's input positions it is or comes from, counting from 0.</summary>
    public int basePointId;

    public bool IsBasePoint;

    public PointColor PointColor { get; } = new();

    public bool IsFirstBasePointFromInput => IsBasePoint && basePointId == 0;

    public bool IsCopied => (Status & ~PointStatus.NotCopiedToCanvas) != 0;

    internal void Reset() => CopyFrom(Blank);

    internal void CopyFrom(Point other)
    {
        Mix([other], [1]);
        (Status, Material, basePointId, IsBasePoint) = (
            other.Status,
            other.Material,
            other.basePointId,
            other.IsBasePoint
        );
        PointColor.CopyFrom(other.PointColor);
    }

    /// <summary>Takes the weighted sum of other points' measures.</summary>
    internal void Mix(ReadOnlySpan<Point> points, ReadOnlySpan<float> weights)
    {
        Position = Size = Offset = Vector2.Zero;
        Velocity = Rotation = Scale = Time = 0;
        for (var i = 0; i < points.Length; i++)
        {
            var (point, weight) = (points[i], weights[i]);
            Position += point.Position * weight;
            Size += point.Size * weight;
            Offset += point.Offset * weight;
            Velocity += point.Velocity * weight;
            Rotation += point.Rotation * weight;
            Scale += point.Scale * weight;
            Time += point.Time * weight;
        }
    }
}
