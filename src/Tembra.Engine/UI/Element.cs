using SkiaSharp;

namespace Tembra.Engine.UI;

/// <summary>
/// A rectangle of the interface. Elements are nested with <see cref="Children"/> and get scene objects of their own
/// when the tree joins a <see cref="Canvas"/>. Sizes are in stage pixels, y down; children are stacked by their
/// anchors.
/// </summary>
public abstract class Element : Renderer
{
    private const float LeastOverhang = 12;

    private readonly List<Element> children = [];
    private (float Width, Vector2 Size)? measured;
    private Vector2? placedAt;
    private bool visible = true;
    private bool assembled;

    /// <summary>The name of the element's scene object.</summary>
    public string? Name
    {
        get;
        set
        {
            field = value;
            if (IsMounted && value is not null)
                Owner.Name = value;
        }
    }

    /// <summary>A hidden element takes no room.</summary>
    public bool Visible
    {
        get => IsMounted ? Owner.IsAlive() && Owner.Active : visible;
        set
        {
            visible = value;
            if (IsMounted && Owner.IsAlive())
                Owner.Active = value;
            Parent?.InvalidateLayout();
        }
    }

    public float? Width
    {
        get;
        set => Relayout(ref field, value);
    }

    public float? Height
    {
        get;
        set => Relayout(ref field, value);
    }

    public float MinWidth
    {
        get;
        set => Relayout(ref field, value);
    }

    public float MaxWidth
    {
        get;
        set => Relayout(ref field, value);
    } = float.PositiveInfinity;

    public float MaxHeight
    {
        get;
        set => Relayout(ref field, value);
    } = float.PositiveInfinity;

    /// <summary>The element's share of the spare length of its row or column.</summary>
    public float Grow
    {
        get;
        set => Relayout(ref field, value);
    }

    public Align? AlignSelf
    {
        get;
        set => Relayout(ref field, value);
    }

    /// <summary>The element's place in a stack or a grid cell. With a fixed size, stretching centres it.</summary>
    public Anchor Anchor
    {
        get;
        set => Relayout(ref field, value);
    }

    /// <summary>Moves the element from its place without moving its neighbours.</summary>
    public Vector2 Offset
    {
        get;
        set => Relayout(ref field, value);
    }

    public Insets Padding
    {
        get;
        set => Relayout(ref field, value);
    }

    public Box? Background
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Whether presses stop here instead of reaching what lies beneath.</summary>
    public bool BlocksPointer { get; set; }

    public IReadOnlyList<Element> Children
    {
        get => children;
        set
        {
            foreach (var child in children.ToArray())
                child.Remove();
            foreach (var child in value)
                Add(child);
        }
    }

    public Element? Parent { get; private set; }

    public Vector2 Size { get; private set; }

    /// <summary>The top left corner, measured from the parent's.</summary>
    public Vector2 Corner { get; private set; }

    /// <summary>The canvas that the element is on.</summary>
    public Canvas? Root => this as Canvas ?? Parent?.Root;

    public override Bounds LocalBounds => Bounds.Around(Vector2.Zero, Size / Screen.PixelsPerUnit);

    protected internal override Bounds? Reach => BoundsWith(Overhang / Screen.PixelsPerUnit);

    /// <summary>How many pixels beyond its size it may draw, as for a shadow, a focus ring or an accent.</summary>
    protected virtual float Overhang => LeastOverhang + (Background?.Overhang ?? 0);

    protected IEnumerable<Element> Shown => children.Where(child => child.Visible);

    protected SKRect Area => SKRect.Create(Size.X, Size.Y);

    /// <summary>The pointer, measured from the top left corner.</summary>
    protected Vector2 PointerPosition =>
        Pointer.PositionIn(Owner) * new Vector2(1, -1) * Screen.PixelsPerUnit + Size / 2;

    private protected bool IsMounted => OwnerOrNull is not null;

    public T Add<T>(T child)
        where T : Element
    {
        child.Parent = this;
        children.Add(child);
        if (IsMounted)
            child.MountUnder(Owner);
        InvalidateLayout();
        return child;
    }

    /// <summary>Takes the element out of the interface for good.</summary>
    public void Remove()
    {
        Visible = false;
        Detach();
        if (IsMounted && Owner.IsAlive())
            Owner.Destroy();
    }

    /// <summary>The first descendant of a type, in reading order.</summary>
    public T? Find<T>()
        where T : Element => Descendants().OfType<T>().FirstOrDefault();

    public IEnumerable<Element> Descendants() => children.SelectMany(child => child.Descendants().Prepend(child));

    public T? Enclosing<T>()
        where T : Element => Parent as T ?? Parent?.Enclosing<T>();

    public bool IsInside(Element ancestor) => this == ancestor || Parent?.IsInside(ancestor) == true;

    /// <summary>The top left corner, measured from an ancestor's.</summary>
    public Vector2 CornerIn(Element ancestor) =>
        this == ancestor || Parent is null ? Vector2.Zero : Corner + Parent.CornerIn(ancestor);

    /// <summary>The size that the element would like, given at most this width.</summary>
    public Vector2 Measure(float maxWidth)
    {
        if (measured is { } known && known.Width == maxWidth)
            return known.Size;

        var limit = Width ?? Math.Min(maxWidth, MaxWidth);
        var natural = MeasureContent(Math.Max(0, limit - Padding.Total.X)) + Padding.Total;
        var size = new Vector2(
            Width ?? Math.Max(MinWidth, Math.Min(natural.X, limit)),
            Height ?? Math.Min(natural.Y, MaxHeight)
        );
        measured = (maxWidth, size);
        return size;
    }

    public sealed override void Draw(DrawContext context)
    {
        context.UsePixels();
        context.Transform(Matrix3x2.CreateTranslation(-Size / 2));
        Paint(new Brush(context, Color));
    }

    protected internal void Arrange(Vector2 corner, Vector2 size)
    {
        if (Size != size)
            Invalidate();
        Size = size;
        MoveTo(corner + Offset);
        ArrangeContent(new(Padding.Left, Padding.Top), Vector2.Max(Vector2.Zero, size - Padding.Total));
    }

    /// <summary>Takes the place in some room that the anchor names.</summary>
    protected internal void PlaceIn(Vector2 origin, Vector2 room)
    {
        var size = Measure(room.X);
        size.X = Anchor.X == Align.Stretch ? Stretched(0, room.X) : size.X;
        size.Y = Anchor.Y == Align.Stretch ? Stretched(1, room.Y) : Height ?? Math.Min(size.Y, room.Y);
        Arrange(origin + new Vector2(Anchor.X.Offset(room.X - size.X), Anchor.Y.Offset(room.Y - size.Y)), size);
    }

    internal float Stretched(int axis, float room) =>
        axis == 0 ? Width ?? Math.Min(room, MaxWidth) : Height ?? Math.Min(room, MaxHeight);

    /// <summary>Objects are only moved when the layout changes, so a game may drag them about.</summary>
    internal void MoveTo(Vector2 corner)
    {
        Corner = corner;
        if (Parent is null || !IsMounted)
            return;

        var center = corner + (Size - Parent.Size) / 2;
        if (center != placedAt)
            Owner.LocalPosition = new Vector2(center.X, -center.Y) / Screen.PixelsPerUnit;
        placedAt = center;
    }

    protected virtual Vector2 MeasureContent(float maxWidth) =>
        Shown.Aggregate(Vector2.Zero, (size, child) => Vector2.Max(size, child.Measure(maxWidth)));

    protected virtual void ArrangeContent(Vector2 origin, Vector2 room)
    {
        foreach (var child in Shown)
            child.PlaceIn(origin, room);
    }

    protected virtual void Paint(Brush brush)
    {
        if (Background is not null)
            brush.Draw(Background, Area);
    }

    /// <summary>Runs once, when the element has its scene object and before its children get theirs.</summary>
    protected virtual void OnMount() { }

    protected virtual void OnPointerDown(Vector2 point) { }

    /// <summary>Sets something that bears on the layout, and says whether it changed.</summary>
    protected bool Relayout<T>(ref T field, T value)
    {
        var changed = Change(ref field, value);
        if (changed)
            InvalidateLayout();
        return changed;
    }

    protected virtual void InvalidateLayout()
    {
        measured = null;
        Parent?.InvalidateLayout();
    }

    protected override void OnPress() => OnPointerDown(PointerPosition);

    protected override void OnDestroy() => Detach();

    private protected override void OnLivenessChanged()
    {
        base.OnLivenessChanged();
        InvalidateLayout();
    }

    private protected override void OnAttached()
    {
        // A copy comes with its children already made.
        if (assembled)
            return;

        assembled = true;
        OnMount();
        if (BlocksPointer)
            Owner.Add(new ElementArea(this));
        foreach (var child in children.ToArray())
            child.MountUnder(Owner);
    }

    private void MountUnder(SceneObject parent)
    {
        var holder = new SceneObject(Name ?? GetType().Name, parent) { Active = false };
        holder.Add(this);
        holder.Active = visible;
    }

    private void Detach()
    {
        Parent?.children.Remove(this);
        Parent?.InvalidateLayout();
        Parent = null;
    }
}

/// <summary>Children on top of one another, each placed by its anchor.</summary>
public class Stack : Element;
