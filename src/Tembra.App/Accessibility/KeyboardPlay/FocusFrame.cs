using SkiaSharp;
using Tembra.Engine.UI;

namespace Tembra.App.Accessibility.KeyboardPlay;

/// <summary>
/// The frame around whatever has the focus: a bright line in a dark rim, so that it shows on any backdrop.
/// </summary>
public sealed class FocusFrame : Renderer
{
    private const float RimWidth = 0.045f;
    private const float CornerRadius = 0.28f;
    private static readonly Color Rim = Color.Hex("#17204D");

    /// <summary>An element of the interface, whose size the frame follows in place of a fixed area.</summary>
    public Element? Around { get; set; }

    /// <summary>The rectangle that the line follows, in the object's own units.</summary>
    public Bounds Area
    {
        get => Around?.LocalBounds.Grown(Width) ?? field;
        set => Change(ref field, value);
    }

    public float Width
    {
        get;
        set => Change(ref field, value);
    }

    public override Bounds LocalBounds => Area.Grown(Width / 2 + RimWidth);

    protected override Bounds? Reach => Bounds;

    protected override int BorrowedLook => Around?.LocalBounds.GetHashCode() ?? 0;

    public override void Draw(DrawContext context)
    {
        var outline = new SKRect(Area.Min.X, Area.Min.Y, Area.Max.X, Area.Max.Y);
        context.Canvas.DrawRoundRect(outline, CornerRadius, CornerRadius, context.Stroke(Rim, Width + 2 * RimWidth));
        context.Canvas.DrawRoundRect(outline, CornerRadius, CornerRadius, context.Stroke(Color, Width));
    }
}
