namespace Tembra.Games.Drawing.Painting.Filters;

[Flags]
public enum PointState
{
    FirstPoint = 1,
    MiddlePoints = 2,
    LastPoint = 4,
}

/// <summary>Keeps a line's first point temporary until a second one has come.</summary>
public sealed class DrawFirstPoint : PassingFilter
{
    protected override void Work(BrushContext context)
    {
        if (context.BasePoints.First is { Value: { IsFirstBasePointFromInput: true, IsCopied: false } point } first)
            point.Status = first.Next is null ? PointStatus.Temporary : PointStatus.ReadyToApply;
    }
}

/// <summary>Gives the newest position a status, at the start, in the middle or at the end of a line.</summary>
public class SetLastBasePointStatus : PassingFilter
{
    public PointStatus PointStatus { get; init; } = PointStatus.ReadyToApply;
    public PointState PointState { get; init; } =
        PointState.FirstPoint | PointState.MiddlePoints | PointState.LastPoint;

    protected override void Work(BrushContext context)
    {
        var now =
            context.IsFirstPointInLine ? PointState.FirstPoint
            : context.IsLastPointInLine ? PointState.LastPoint
            : PointState.MiddlePoints;
        if (PointState.HasFlag(now))
            context.BasePoints.Last?.Value.Status = PointStatus;
    }
}

public sealed class SetLastPointReadyToApply : SetLastBasePointStatus;

public sealed class SetReadyAllPointsExceptLast : PassingFilter
{
    protected override void Work(BrushContext context) =>
        context.ForEachUncopiedToCanvasPoint(
            PointType.InterpolatedPoint,
            static (point, _) => point.Status = PointStatus.ReadyToApply
        );
}
