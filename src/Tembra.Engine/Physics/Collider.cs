namespace Tembra.Engine.Physics;

/// <summary>
/// A shape that takes the pointer, overlaps other shapes and, unless it is a trigger, stops rigid bodies.
/// </summary>
public abstract class Collider : HitArea
{
    /// <summary>A trigger reports overlaps but lets bodies through.</summary>
    public bool IsTrigger { get; set; } = true;

    /// <summary>The polygon of its shape, in its object's own units.</summary>
    internal abstract ReadOnlySpan<Vector2> Outline { get; }

    /// <summary>Whether both are live and their shapes overlap now.</summary>
    public bool IsTouching(Collider? other) =>
        IsLive
        && other is { IsLive: true }
        && Bounds.Overlaps(other.Bounds)
        && Polygons.Overlap(
            ToWorld(stackalloc Vector2[Outline.Length]),
            other.ToWorld(stackalloc Vector2[other.Outline.Length])
        );

    internal Span<Vector2> ToWorld(Span<Vector2> buffer)
    {
        for (var i = 0; i < buffer.Length; i++)
            buffer[i] = Owner.ToWorld(Outline[i]);
        return buffer;
    }

    private protected override void OnLivenessChanged()
    {
        base.OnLivenessChanged();
        GameLoop.Current.Physics.Track(this);
    }
}

public sealed class BoxCollider : Collider
{
    private readonly Vector2[] corners = new Vector2[4];

    public Vector2 Size { get; set; } = Vector2.One;
    public Vector2 Offset { get; set; }

    public override Bounds LocalBounds => Bounds.Around(Offset, Size);

    internal override ReadOnlySpan<Vector2> Outline
    {
        get
        {
            var (min, max) = LocalBounds;
            (corners[0], corners[1], corners[2], corners[3]) = (min, new(max.X, min.Y), max, new(min.X, max.Y));
            return corners;
        }
    }

    public static BoxCollider Over(Bounds area) => new() { Size = area.Size, Offset = area.Center };
}

public sealed class CircleCollider : Collider
{
    private const int Sides = 24;

    private readonly Vector2[] rim = new Vector2[Sides];
    private (float Radius, Vector2 Offset) traced;

    public float Radius { get; set; } = 0.5f;
    public Vector2 Offset { get; set; }

    public override Bounds LocalBounds => Bounds.Around(Offset, new Vector2(2 * Radius));

    internal override ReadOnlySpan<Vector2> Outline
    {
        get
        {
            for (var i = 0; traced != (Radius, Offset) && i < Sides; i++)
                rim[i] = Offset + Radius * new Vector2(float.CosPi(2f * i / Sides), float.SinPi(2f * i / Sides));
            traced = (Radius, Offset);
            return rim;
        }
    }

    protected override bool ContainsLocal(Vector2 point) => Vector2.Distance(point, Offset) <= Radius;
}

public sealed class PolygonCollider : Collider
{
    /// <summary>Its corners in order, in its object's own units. It need not be convex.</summary>
    public Vector2[] Points { get; set; } = [];

    public override Bounds LocalBounds => Bounds.Of(Points);

    internal override ReadOnlySpan<Vector2> Outline => Points;

    public static PolygonCollider Around(Sprite sprite) => new() { Points = sprite.TraceOutline() };

    protected override bool ContainsLocal(Vector2 point) => Polygons.Contains(Points, point);
}
