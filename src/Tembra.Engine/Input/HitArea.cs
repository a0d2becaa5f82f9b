namespace Tembra.Engine.Input;

/// <summary>Where an object can be touched. Of those under the pointer, the one drawn on top gets it.</summary>
public abstract class HitArea : Component
{
    /// <summary>When false the pointer passes through to what lies behind.</summary>
    public bool TakesPointer { get; set; } = true;

    /// <summary>Whether it answers each finger that presses it, as paper does, rather than only the first.</summary>
    public bool TakesManyFingers { get; set; }

    /// <summary>What it covers, in its object's own units.</summary>
    public abstract Bounds LocalBounds { get; }

    public Bounds Bounds => LocalBounds.Transformed(Owner.WorldMatrix);

    public bool Contains(Vector2 world) =>
        Matrix3x2.Invert(Owner.WorldMatrix, out var inverse) && ContainsLocal(Vector2.Transform(world, inverse));

    protected virtual bool ContainsLocal(Vector2 point) => LocalBounds.Contains(point);

    private protected override void OnLivenessChanged() => DrawOrder.Invalidate();
}
