namespace Tembra.Engine.Drawing;

/// <summary>The layers of the picture, from the back to the front.</summary>
public enum SortingLayer
{
    Backdrop = -3,

    /// <summary>
    /// What celebrates passes behind all that is looked at, and before the place itself. No sorting group holds it.
    /// </summary>
    Celebration = -2,
    Background = -1,
    Default = 0,
    Characters,
    Foreground,
    Effects,
    UI,
    Overlay,
}

/// <summary>
/// A component with a place in the drawing order: by layer, then by order, then by place in the tree.
/// </summary>
public abstract class Sorted : Component
{
    public SortingLayer SortingLayer
    {
        get;
        set => Resort(ref field, value);
    }

    public int Order
    {
        get;
        set => Resort(ref field, value);
    }

    private protected override void OnLivenessChanged() => DrawOrder.Invalidate();

    private void Resort<T>(ref T key, T value)
    {
        if (IsLive && !EqualityComparer<T>.Default.Equals(key, value))
            DrawOrder.Invalidate();
        key = value;
    }
}

/// <summary>
/// Sorts its object's whole tree as one thing; inside it, layers and orders count only among themselves.
/// </summary>
public sealed class SortingGroup : Sorted;

/// <summary>Draws something at its object.</summary>
public abstract class Renderer : Sorted
{
    private const float FaintestAlpha = 1 / 512f;

    /// <summary>Multiplies what is drawn.</summary>
    public Color Color
    {
        get;
        set => Change(ref field, value);
    } = Color.White;

    public float Alpha
    {
        get => Color.A;
        set => Color = Color.WithAlpha(value);
    }

    /// <summary>Where a fade will leave its alpha, while one is under way.</summary>
    public float? FadingTo { get; internal set; }

    /// <summary>What it covers, in its object's own units.</summary>
    public abstract Bounds LocalBounds { get; }

    public Bounds Bounds => LocalBounds.Transformed(Owner.WorldMatrix);

    /// <summary>
    /// All that its drawing can touch, in the world's units. Null if it may draw anywhere, which is slow.
    /// </summary>
    protected internal virtual Bounds? Reach => null;

    /// <summary>A number that changes with whatever it shows of other things.</summary>
    protected internal virtual int BorrowedLook => 0;

    public bool IsVisible => Owner.WorldOpacity * Alpha >= FaintestAlpha;

    /// <summary>Whether it has changed since it was last shown, apart from where it is and how it fades.</summary>
    internal bool LooksNew { get; set; } = true;

    /// <summary>Its place among all that was last shown.</summary>
    internal int PlaceOnStage { get; set; }

    public abstract void Draw(DrawContext context);

    /// <summary>Has it drawn again. Whatever changes its look without <see cref="Change"/> calls this.</summary>
    public void Invalidate()
    {
        LooksNew = true;
        if (IsLive)
            GameLoop.Wake();
    }

    /// <summary>What it covers in the world, and a margin around that in its own units.</summary>
    protected Bounds BoundsWith(float margin) => LocalBounds.Grown(margin).Transformed(Owner.WorldMatrix);

    /// <summary>Sets a field that affects the look, and asks for drawing if it changed.</summary>
    protected bool Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return false;
        field = value;
        Invalidate();
        return true;
    }

    private protected override void OnLivenessChanged()
    {
        base.OnLivenessChanged();
        LooksNew = true;
    }
}
