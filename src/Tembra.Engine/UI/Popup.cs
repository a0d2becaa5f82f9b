namespace Tembra.Engine.UI;

/// <summary>
/// Floats a panel beside the control that opened it, above all else. A press outside dismisses it. Unless it covers the
/// page, that press also does what it would have done without it.
/// </summary>
internal sealed class Popup : Element
{
    private const float Distance = 6;
    private const float EdgeMargin = 8;

    private readonly Element opener;
    private readonly Element panel;
    private readonly Action dismiss;
    private readonly bool upwards;

    private Popup(Element opener, Element panel, Action dismiss, bool coversPage, bool upwards)
    {
        (BlocksPointer, this.upwards) = (coversPage, upwards);
        (this.opener, this.panel, this.dismiss) = (opener, panel, dismiss);
        panel.BlocksPointer = true;
        Children = [panel];
    }

    /// <param name="upwards">Whether it would rather lie above the opener than below.</param>
    public static Popup? Open(Element opener, Element panel, Action dismiss, bool coversPage, bool upwards) =>
        opener.Root?.Add(new Popup(opener, panel, dismiss, coversPage, upwards));

    protected override Vector2 MeasureContent(float maxWidth) => Vector2.Zero;

    protected override void ArrangeContent(Vector2 origin, Vector2 room)
    {
        var size = panel.Measure(room.X);
        var corner = opener.CornerIn(Parent!) - Corner;
        var below = corner.Y + opener.Size.Y + Distance;
        var above = corner.Y - Distance - size.Y;
        var lowest = room.Y - EdgeMargin - size.Y;
        if (below > lowest && above < EdgeMargin && FitsBeside(out var x))
        {
            panel.Arrange(new(x, Math.Max(EdgeMargin, lowest)), size);
            return;
        }

        var y = below <= lowest && !(upwards && above >= EdgeMargin) ? below : above;
        x = Math.Min(corner.X, room.X - size.X - EdgeMargin);
        panel.Arrange(Vector2.Max(new(x, y), new(0, EdgeMargin)), size);

        // To the right, or else to the left.
        bool FitsBeside(out float x)
        {
            x = corner.X + opener.Size.X + Distance;
            if (x + size.X + EdgeMargin > room.X)
                x = corner.X - Distance - size.X;
            return x >= EdgeMargin;
        }
    }

    protected override void OnUpdate()
    {
        if (Pointer.WentDown && !IsOwn(Pointer.LastTarget?.Get<Element>()))
            dismiss();
    }

    protected override void OnPointerDown(Vector2 point)
    {
        if (!Pointer.EndsDoubleClick)
            dismiss();
    }

    private bool IsOwn(Element? pressed) => pressed is not null && (pressed.IsInside(this) || pressed.IsInside(opener));
}
