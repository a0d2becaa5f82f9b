using SkiaSharp;

namespace Tembra.Engine.UI;

/// <summary>A window onto content that is taller than it, moved by wheel, drag, scroll bar or focus.</summary>
public class ScrollView : Control
{
    private const float BarWidth = 6;
    private const float BarLane = 16;
    private const float ShortestBar = 32;
    private const float PageShare = 0.85f;

    private readonly Skin skin;
    private readonly Mask mask = new();
    private float distance;
    private float range;
    private float grabbedAt;
    private float pulledTo;
    private float distanceAtGrab;
    private bool holdsBar;
    private long grabbedBy;

    public ScrollView(Skin skin)
    {
        this.skin = skin;
        Focusable = false;
    }

    /// <summary>Runs with the new <see cref="Position"/>.</summary>
    public Action<float>? Scrolled { get; set; }

    /// <summary>1 at the top and 0 at the bottom. Content that fits is at its bottom.</summary>
    public float Position
    {
        get
        {
            Root?.LayOut();
            return range > 0 ? 1 - distance / range : 0;
        }
        set
        {
            Root?.LayOut();
            ScrollTo((1 - value) * range);
        }
    }

    /// <summary>The share of the whole way that an arrow key scrolls, when the view has the focus.</summary>
    public float KeyStep { get; init; } = 0.1f;

    public bool CanScroll => range > 0;

    /// <summary>Whether it has moved under the fingers that lie on it.</summary>
    internal bool HasScrolled => distance != distanceAtGrab;

    private float BarLength => Math.Max(ShortestBar, Size.Y * Size.Y / (Size.Y + range));

    public void ScrollBy(float pixels) => ScrollTo(distance + pixels);

    /// <summary>Scrolls just far enough to show a descendant.</summary>
    public void Reveal(Element element)
    {
        Root?.LayOut();
        var top = element.CornerIn(this).Y - Padding.Top;
        var bottom = element.CornerIn(this).Y + element.Size.Y + Padding.Bottom;
        ScrollBy(top < 0 ? top : Math.Clamp(bottom - Size.Y, 0, top));
    }

    internal void Grab()
    {
        (distanceAtGrab, holdsBar, grabbedBy) = (distance, false, Pointer.Finger);
        grabbedAt = pulledTo = PointerPosition.Y;
    }

    /// <summary>
    /// Follows the last finger that pressed it or anything in it. While that lies still, the view can be scrolled
    /// otherwise.
    /// </summary>
    internal void Pull()
    {
        var to = PointerPosition.Y;
        if (Pointer.Finger != grabbedBy || to == pulledTo)
            return;
        if (pulledTo == grabbedAt && HasScrolled)
            (grabbedAt, distanceAtGrab) = (to, distance);
        pulledTo = to;
        var moved = to - grabbedAt;
        ScrollTo(distanceAtGrab + (holdsBar ? moved * range / (Size.Y - BarLength) : -moved));
    }

    protected override void OnMount() => Owner.Add(mask);

    protected override void ArrangeContent(Vector2 origin, Vector2 room)
    {
        mask.Area = LocalBounds;
        if (MeasureContent(room.X).Y > room.Y)
            room.X -= Math.Max(0, BarLane - Padding.Right);

        var height = Math.Max(room.Y, MeasureContent(room.X).Y);
        Change(ref range, height - room.Y);
        Change(ref distance, Math.Min(distance, range));
        distanceAtGrab = Math.Min(distanceAtGrab, range);
        base.ArrangeContent(origin - new Vector2(0, distance), room with { Y = height });
    }

    protected override void OnPointerDown(Vector2 point)
    {
        Grab();
        holdsBar = point.X > Size.X - BarLane;
    }

    protected override bool OnPointerMove(Vector2 point)
    {
        Pull();
        return CanScroll;
    }

    protected internal override bool OnKey(KeyStroke stroke)
    {
        var pixels = stroke.Key switch
        {
            Key.Up => -KeyStep * range,
            Key.Down => KeyStep * range,
            Key.PageUp => -PageShare * Size.Y,
            Key.PageDown => PageShare * Size.Y,
            Key.Home => -range,
            Key.End => range,
            _ => 0,
        };
        ScrollBy(pixels);
        return pixels != 0;
    }

    protected override void Paint(Brush brush)
    {
        base.Paint(brush);
        if (!CanScroll)
            return;

        var left = Size.X - (BarLane + BarWidth) / 2;
        var bar = SKRect.Create(left, (Size.Y - BarLength) * distance / range, BarWidth, BarLength);
        bar.Inflate(0, -BarWidth);
        brush.Fill(bar, skin.Muted, BarWidth);
    }

    private void ScrollTo(float pixels)
    {
        var before = distance;
        if (!Change(ref distance, Math.Clamp(pixels, 0, range)))
            return;

        foreach (var child in Shown)
            child.MoveTo(child.Corner + new Vector2(0, before - distance));
        Scrolled?.Invoke(Position);
    }
}
