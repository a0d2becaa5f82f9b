namespace Tembra.Games.Drawing.Painting.Filters;

/// <summary>One step of a brush. It runs once for each position that a line is given.</summary>
public interface IFilter
{
    void Apply(BrushContext context);
}

/// <summary>A step that hands on to the next, and tidies up once all later ones have run.</summary>
public abstract class FilterWithNextNode : IFilter
{
    public IFilter? NextFilter { get; set; }

    public void Apply(BrushContext context)
    {
        if (context.Points.Count == 0 && context.BasePoints.Count == 0)
            Log.Warning("No points in brush context");
        if (FilterBody(context))
            NextFilter?.Apply(context);
        FilterFinalizer(context);
    }

    /// <returns>Whether the chain goes on.</returns>
    protected abstract bool FilterBody(BrushContext context);

    protected virtual void FilterFinalizer(BrushContext context) { }
}

/// <summary>A step after which the chain always goes on.</summary>
public abstract class PassingFilter : FilterWithNextNode
{
    protected abstract void Work(BrushContext context);

    protected sealed override bool FilterBody(BrushContext context)
    {
        Work(context);
        return true;
    }
}

/// <summary>A step that changes each point not yet painted.</summary>
public abstract class PointFilter : PassingFilter
{
    private Action<Point, BrushContext>? change;

    public PointType PointType { get; init; } = PointType.BasePoint | PointType.InterpolatedPoint;

    protected abstract void Change(Point point, BrushContext context);

    protected override void Work(BrushContext context) =>
        context.ForEachUncopiedToCanvasPoint(PointType, change ??= Change);
}

/// <summary>Takes one way on an opaque page and another on a clear one, as an eraser must.</summary>
public sealed record IsDefaultColorOpaque(IFilter Yes, IFilter No) : IFilter
{
    public void Apply(BrushContext context) => (context.Canvas.DefaultBGColor.A == 1 ? Yes : No).Apply(context);
}
