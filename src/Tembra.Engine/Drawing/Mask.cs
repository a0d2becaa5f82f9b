using SkiaSharp;

namespace Tembra.Engine.Drawing;

/// <summary>Cuts its object's descendants, and their hit areas, to a rounded box or any outline.</summary>
public sealed class Mask : Component
{
    private static int looks;

    private SKPath? path;
    private int look;
    private (Matrix3x2 Matrix, Mask? Outer, int OuterLook) lookedLike;

    /// <summary>The box, in the object's own units.</summary>
    public Bounds Area
    {
        get;
        set => Reshape(ref field, value);
    }

    public float CornerRadius
    {
        get;
        set => Reshape(ref field, value);
    }

    /// <summary>A polygon in the object's own units, such as a sprite's outline, to use in place of the box.</summary>
    public Vector2[]? Outline
    {
        get;
        set => Reshape(ref field, value);
    }

    /// <summary>Shows only what lies outside the shape.</summary>
    public bool Inverted
    {
        get;
        set => Reshape(ref field, value);
    }

    /// <summary>The mask that cuts this one in turn.</summary>
    internal Mask? Outer { get; set; }

    internal SKPath Path => path ??= Trace();

    /// <summary>The upright box around its shape in the world.</summary>
    internal Bounds Bounds => (Outline is null ? Area : Bounds.Of(Outline)).Transformed(Owner.WorldMatrix);

    /// <summary>A number that is new whenever it, or a mask that cuts it, has changed or moved.</summary>
    internal int Look
    {
        get
        {
            var state = (Owner.WorldMatrix, Outer, Outer?.Look ?? 0);
            if (look == 0 || state != lookedLike)
                (look, lookedLike) = (++looks, state);
            return look;
        }
    }

    internal bool Shows(Vector2 world)
    {
        var local = Owner.ToLocal(world);
        return Path.Contains(local.X, local.Y) != Inverted && Outer?.Shows(world) != false;
    }

    private protected override void OnLivenessChanged() => DrawOrder.Invalidate();

    private SKPath Trace()
    {
        if (Outline is not null)
            return Polyline.ToPath(Outline, closed: true);
        using var builder = new SKPathBuilder();
        builder.AddRoundRect(new SKRect(Area.Min.X, Area.Min.Y, Area.Max.X, Area.Max.Y), CornerRadius, CornerRadius);
        return builder.Detach();
    }

    private void Reshape<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        (field, path, look) = (value, null, 0);
        GameLoop.Wake();
    }
}
