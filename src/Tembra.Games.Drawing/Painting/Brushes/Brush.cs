namespace Tembra.Games.Drawing.Painting.Brushes;

/// <summary>
/// A way of making marks: a chain of filters, which turn a line's positions into points and paint them.
/// </summary>
public sealed class Brush
{
    /// <param name="filters">In the order in which they run.</param>
    public Brush(params IReadOnlyList<IFilter> filters)
    {
        Filters = filters;
        foreach (var (filter, next) in filters.Zip(filters.Skip(1)))
            (filter as FilterWithNextNode)?.NextFilter = next;
    }

    public IReadOnlyList<IFilter> Filters { get; }

    public IFilter StartFilter => Filters[0];

    public Vector2 MinSize { get; init; } = Vector2.One;

    /// <summary>A mark's size in page units at a scale of 1.</summary>
    public Vector2 BaseSize { get; init; } = new(100);
}

/// <summary>What the next line is drawn with.</summary>
public sealed class LineConfig : Component
{
    public required Brush Brush { get; set; }

    /// <summary>Wholly clear paint rubs out.</summary>
    public PointColor Color { get; } = new();

    public float Spacing { get; set; } = 1;
    public float Scale { get; set; } = 1;
    public SKImage? Texture { get; set; }
}

public enum BrushPropertyType
{
    Fixed,
    Adjustable,
}

/// <summary>The distance between marks: the brush's own, or whatever the line asks for.</summary>
public sealed record SpacingProperty(float Value = 1, BrushPropertyType PropertyType = BrushPropertyType.Fixed)
{
    public float GetSpacingValue(BrushContext context) =>
        PropertyType == BrushPropertyType.Fixed ? Value : context.LineConfig.Spacing;
}
