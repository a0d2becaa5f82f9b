namespace Tembra.Games.Drawing.Painting.Filters;

/// <summary>
/// Fills the way between a line's positions with evenly spaced points, so that a fast hand leaves no gaps.
/// </summary>
public abstract class Interpolator : FilterWithNextNode
{
    public SpacingProperty Spacing { get; init; } = new();

    /// <summary>How many positions the next pass needs.</summary>
    protected abstract int BasePointsKept { get; }

    /// <summary>
    /// Adds points along a straight stretch, each one spacing from the last. They are copies of its end.
    /// </summary>
    protected static void Respace(BrushContext context, Point from, Point to, float spacing)
    {
        var (way, anchor) = (to.Position - from.Position, context.Points.Last?.Value ?? from);
        var length = way.Length();
        if (length == 0)
            return;

        // The first new point is where a circle of that radius around the last one meets the stretch.
        var toAnchor = anchor.Position - from.Position;
        var along = Vector2.Dot(toAnchor, way) / length;
        var reach = MathF.Sqrt(Math.Max(0, spacing * spacing - (toAnchor.LengthSquared() - along * along)));
        for (var at = Math.Max(0, along + reach); at <= length; at += spacing)
            context.AddNormalClone(to).Mix([from, to], [1 - at / length, at / length]);
    }

    /// <returns>Whether there is anything new to paint.</returns>
    protected abstract bool Interpolate(BrushContext context, float spacing);

    protected sealed override bool FilterBody(BrushContext context)
    {
        var spacing = Spacing.GetSpacingValue(context);
        if (spacing <= 0)
            Log.Error("Spacing must be greater than 0 (setup on canvas)");
        if (spacing <= 0 || context.BasePoints.First is not { } first)
            return false;
        if (!context.IsFirstPointInLine)
            return Interpolate(context, spacing);
        context.AddNormalClone(first.Value).Status = PointStatus.ReadyToApply;
        return true;
    }

    protected sealed override void FilterFinalizer(BrushContext context)
    {
        context.RemoveAllBasePointsExceptLast(BasePointsKept);
        BrushContext.RemoveAllAppliedToCanvasPointsExceptLast(context.Points);
        context.RemoveAllTempPoints();
    }
}

/// <summary>Joins positions with straight lines.</summary>
public sealed class LinearInterpolator : Interpolator
{
    protected override int BasePointsKept => 1;

    protected override bool Interpolate(BrushContext context, float spacing)
    {
        if (context.BasePoints.Last is { Previous: { } before } last)
            Respace(context, before.Value, last.Value, spacing);
        return true;
    }
}

/// <summary>
/// Joins positions with a Catmull-Rom curve. The newest stretch is temporary until the next shows how it bends.
/// </summary>
public sealed class SplineInterpolator : Interpolator
{
    /// <summary>
    /// Points are spaced afresh along the samples, so a couple for each of them is as smooth as any more.
    /// </summary>
    private const float SamplesPerSpacing = 2;

    private Point previous = new();
    private Point sample = new();

    protected override int BasePointsKept => 3;

    protected override bool Interpolate(BrushContext context, float spacing)
    {
        var isNew = IgnorePositionsCloseThanSpacing.Admits(context, spacing);

        // A line mostly ends where its last position was, and its last stretch must be painted all the same.
        if (!isNew && !context.IsLastPointInLine)
            return false;

        var newest = context.BasePoints.Last!;
        if (isNew && newest.Previous is { Previous: not null } settled)
            AddStretchTo(settled, PointStatus.ReadyToApply, context, spacing);
        if (newest.Previous is not null)
            AddStretchTo(
                newest,
                context.IsLastPointInLine ? PointStatus.ReadyToApply : PointStatus.Temporary,
                context,
                spacing
            );
        return true;
    }

    private void AddStretchTo(LinkedListNode<Point> end, PointStatus status, BrushContext context, float spacing)
    {
        var start = end.Previous!;
        ReadOnlySpan<Point> knots = [(start.Previous ?? start).Value, start.Value, end.Value, (end.Next ?? end).Value];
        var steps = (int)(Vector2.Distance(start.Value.Position, end.Value.Position) * SamplesPerSpacing / spacing) + 1;

        previous.CopyFrom(end.Value);
        previous.Status = status;
        sample.CopyFrom(previous);
        previous.Mix([start.Value], [1]);
        for (var step = 1; step <= steps; step++)
        {
            var t = (float)step / steps;
            var (t2, t3) = (t * t, t * t * t);
            sample.Mix(
                knots,
                [(2 * t2 - t3 - t) / 2, (3 * t3 - 5 * t2 + 2) / 2, (4 * t2 - 3 * t3 + t) / 2, (t3 - t2) / 2]
            );
            Respace(context, previous, sample, spacing);
            (previous, sample) = (sample, previous);
        }
    }
}
