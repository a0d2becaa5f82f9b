/*
 * Decides which positions and points stay in the brush's two lists, BasePoints for the input and
 * Points for what gets painted. The filters that may return false from FilterBody also hold back
 * the rest of the chain for that pass, though the finalizers of the filters already entered still
 * run. The passing ones only trim or add, and let the chain go on.
 */
namespace Tembra.Games.Drawing.Painting.Filters;

/// <summary>Drops a position that is too near the one before to matter.</summary>
public sealed class IgnorePositionsCloseThanSpacing : FilterWithNextNode
{
    public SpacingProperty Spacing { get; init; } = new();

    /// <summary>
    /// Has a side effect: a newest position nearer than the distance is taken out of the list
    /// before false is returned. SplineInterpolator relies on this too.
    /// </summary>
    internal static bool Admits(BrushContext context, float distance)
    {
        if (!context.IsDistanceBetweenLastTwoBasePointLessThan(distance))
            return true;
        context.RemoveLastBaseNodePointAndReturnToPull();
        return false;
    }

    protected override bool FilterBody(BrushContext context) => Admits(context, Spacing.GetSpacingValue(context));
}

public sealed class RemoveDuplicateLastInputPositions : FilterWithNextNode
{
    private const float SamePlace = 1e-5f;

    protected override bool FilterBody(BrushContext context) =>
        IgnorePositionsCloseThanSpacing.Admits(context, SamePlace);
}

public sealed class RemoveAllTempPoints : PassingFilter
{
    protected override void Work(BrushContext context) => context.RemoveAllTempPoints();
}

public sealed class RemoveAppliedPointsExceptLast : PassingFilter
{
    public PointType PointType { get; init; } = PointType.BasePoint | PointType.InterpolatedPoint;

    protected override void Work(BrushContext context)
    {
        // The last painted point stays because Interpolator measures the next spacing from it.
        if (PointType.HasFlag(PointType.InterpolatedPoint))
            BrushContext.RemoveAllAppliedToCanvasPointsExceptLast(context.Points);
        if (PointType.HasFlag(PointType.BasePoint))
            BrushContext.RemoveAllAppliedToCanvasPointsExceptLast(context.BasePoints);
    }
}

public sealed class CloneLastBasePointToPoints : PassingFilter
{
    protected override void Work(BrushContext context)
    {
        if (context.BasePoints.Last is { } last)
            context.AddNormalClone(last.Value);
    }
}

/// <summary>
/// At the end of a line, makes one mark as large as the page. With a region map that fills one region.
/// </summary>
public sealed class FloodFillFilter : FilterWithNextNode
{
    protected override bool FilterBody(BrushContext context)
    {
        // Positions are thrown away on each pass, since the path of the hand has no bearing on the
        // fill.
        BrushContext.ClearPointList(context.BasePoints);
        if (!context.IsLastPointInLine)
            return false;
        var page = BrushContext.GetPointNode();
        (page.Value.Size, page.Value.Status) = (context.Canvas.Size, PointStatus.ReadyToApply);
        page.Value.PointColor.CopyFrom(context.LineConfig.Color);
        context.Points.AddLast(page);
        return true;
    }
}
