/*
 * Sets the two factors of a mark's size: Size, taken from the texture, and Scale, taken from the
 * line, the speed of the hand or chance. Rendering multiplies them. Some filters replace the scale
 * and JitterScale multiplies what is there, so a replacing filter has to come before it.
 */
namespace Tembra.Games.Drawing.Painting.Filters;

public sealed class BindScaleToLineConfig : PointFilter
{
    protected override void Change(Point point, BrushContext context) => point.Scale = context.LineConfig.Scale;
}

/// <summary>The scale of a mark that is made at a certain speed.</summary>
public readonly record struct VelocityScaleProp(float Scale, float Velocity);

/// <summary>The faster the hand, the thinner the line.</summary>
public sealed class BindScaleToVelocity : PointFilter
{
    public VelocityScaleProp Min { get; init; } = new(Scale: 1, Velocity: 500);
    public VelocityScaleProp Max { get; init; } = new(Scale: 0.1f, Velocity: 10000);

    /// <summary>
    /// Speeds outside the limits get the nearer end value, and equal limits never reach the
    /// division. With the default scales, 5250 lies halfway between 500 and 10000 and gives 0.55.
    /// BindHueOffsetToVelocity uses it for hues.
    /// </summary>
    internal static float Between(
        (float Value, float Velocity) min,
        (float Value, float Velocity) max,
        float velocity
    ) =>
        velocity <= min.Velocity ? min.Value
        : velocity >= max.Velocity ? max.Value
        : float.Lerp(min.Value, max.Value, (velocity - min.Velocity) / (max.Velocity - min.Velocity));

    protected override void Change(Point point, BrushContext context) =>
        point.Scale =
            Between((Min.Scale, Min.Velocity), (Max.Scale, Max.Velocity), point.Velocity) * context.LineConfig.Scale;
}

public sealed class BindSizeToSourceTexture : PointFilter
{
    protected override void Change(Point point, BrushContext context)
    {
        // Needs the material to be set earlier in the chain; without a main texture the size stays
        // as it was.
        if (point.Material?.MainTex is { } stamp)
            point.Size = new Vector2(stamp.Width, stamp.Height);
    }
}

/// <summary>Makes each mark smaller than it would be, by chance.</summary>
public class JitterScale : PointFilter
{
    public float ScaleMin { get; init; } = 0.1f;
    public float ScaleMax { get; init; } = 1;

    protected override void Change(Point point, BrushContext context) =>
        point.Scale *= Chance.Range(ScaleMin, ScaleMax);
}

/// <summary>The same, starting from the line's scale.</summary>
public sealed class RandomScale : JitterScale
{
    protected override void Change(Point point, BrushContext context)
    {
        // Starting afresh keeps the shrinking from adding up when a point is visited again before
        // it is painted.
        point.Scale = context.LineConfig.Scale;
        base.Change(point, context);
    }
}
