/*
 * Recolours points on their way through a brush, before they are turned into marks. The base class
 * hands Change the points of the chosen PointType that are not yet painted, and each filter
 * overwrites the colour or some channel of it. The order in the chain therefore matters: a filter
 * that sets the whole colour undoes an earlier change of hue, and one that reads velocity or scale
 * takes the value the point has at that moment.
 */
namespace Tembra.Games.Drawing.Painting.Filters;

public enum ChangeType
{
    Red,
    Green,
    Blue,
    Alpha,
    Hue,
    Saturation,
    Value,
}

public sealed class SetFixedAlpha : PointFilter
{
    public float Alpha { get; init; }

    protected override void Change(Point point, BrushContext context) => point.PointColor.Alpha = Alpha;
}

public sealed class BindColorToLineConfig : PointFilter
{
    protected override void Change(Point point, BrushContext context) =>
        point.PointColor.CopyFrom(context.LineConfig.Color);
}

/// <summary>Paints in the page's own colour, which rubs out.</summary>
public sealed class BindColorToDefaultCanvasColor : PointFilter
{
    protected override void Change(Point point, BrushContext context) =>
        point.PointColor.Color = context.Canvas.DefaultBGColor;
}

/// <summary>The faster the hand, the further round the colour circle.</summary>
public sealed class BindHueOffsetToVelocity : PointFilter
{
    public VelocityHueProp Min { get; init; } = new(Hue: 0, Velocity: 500);
    public VelocityHueProp Max { get; init; } = new(Hue: 0.1f, Velocity: 1000);

    protected override void Change(Point point, BrushContext context)
    {
        // With the default limits a velocity of 750 lies halfway and adds 0.05, while anything
        // from 1000 up adds 0.1.
        var hue =
            point.PointColor.H
            + BindScaleToVelocity.Between((Min.Hue, Min.Velocity), (Max.Hue, Max.Velocity), point.Velocity);
        // Keeps the hue from 0 up to 1 by dropping whole turns, so 0.95 + 0.1 = 1.05 becomes 0.05.
        point.PointColor.H = hue - MathF.Floor(hue);
    }

    /// <summary>How far round the colour circle a mark moves at a certain speed.</summary>
    public readonly record struct VelocityHueProp(float Hue, float Velocity);
}

/// <summary>Sets one channel of a point's colour to its scale.</summary>
public sealed class BindColorToScale : PointFilter
{
    public ChangeType ChangeType { get; init; }

    protected override void Change(Point point, BrushContext context)
    {
        var (color, scale) = (point.PointColor, point.Scale);
        // The scale goes in as it is, without clamping, so filters that set the scale must run
        // before this one. Value is the fallback case.
        _ = ChangeType switch
        {
            ChangeType.Red => color.R = scale,
            ChangeType.Green => color.G = scale,
            ChangeType.Blue => color.B = scale,
            ChangeType.Alpha => color.Alpha = scale,
            ChangeType.Hue => color.H = scale,
            ChangeType.Saturation => color.S = scale,
            _ => color.V = scale,
        };
    }
}

public sealed class RandomColor : PointFilter
{
    protected override void Change(Point point, BrushContext context) =>
        point.PointColor.Color = new Color(Chance.Range(0f, 1), Chance.Range(0f, 1), Chance.Range(0f, 1));
}

/// <summary>
/// Replaces the hue alone, so the point keeps its saturation, value and alpha.
/// </summary>
public sealed class RandomHue : PointFilter
{
    protected override void Change(Point point, BrushContext context) => point.PointColor.H = Chance.Range(0f, 1);
}
