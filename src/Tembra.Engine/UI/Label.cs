/*
 * One TextLayout serves measuring, arranging and painting, and only LaidOut builds it. A change of
 * text, style or line limit goes through Reword, which discards the layout so that the next
 * measure or arrange makes a new one. Paint builds nothing and draws what that pass left, if
 * anything. The label owns its layout and disposes it before building another.
 */
using System.Text.RegularExpressions;
using Tembra.Engine.Drawing.Text;

namespace Tembra.Engine.UI;

/// <summary>
/// Text that wraps to the width it is given, and ends in an ellipsis beyond <see cref="MaxLines"/>. A run of blanks is
/// drawn as one.
/// </summary>
public partial class Label(string text, TextStyle style) : Element
{
    private const float Tolerance = 0.01f;

    private TextLayout? layout;
    private float layoutWidth;

    public string Text
    {
        get;
        set => Reword(ref field, value ?? "");
    } = text;

    public TextStyle Style
    {
        get;
        set => Reword(ref field, value);
    } = style;

    public int MaxLines
    {
        get;
        set => Reword(ref field, value);
    } = int.MaxValue;

    public Color TextColor
    {
        get => Style.Color;
        set => Style = Style with { Color = value };
    }

    protected override Vector2 MeasureContent(float maxWidth) => LaidOut(maxWidth).Size;

    protected override void ArrangeContent(Vector2 origin, Vector2 room) => LaidOut(room.X);

    protected override void Paint(Brush brush)
    {
        base.Paint(brush);
        if (layout is null)
            return;

        var spare = Size - Padding.Total - layout.Size;
        var x = Padding.Left + spare.X * (int)Style.Align / 2;
        brush.Draw(layout, x, Padding.Top + spare.Y / 2, Style.Color);
    }

    /// <summary>
    /// Lets go without disposing, because a layout copied along with the field still belongs to the
    /// label it was cloned from.
    /// </summary>
    protected internal override void OnCloned() => layout = null;

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Forget();
    }

    private TextLayout LaidOut(float width)
    {
        // A line measured at 300 that came out 120 wide is kept when arranged at 120. Text wrapped
        // at 200 is laid out again at 250, since words could move up a line.
        var stillFits = layout is not null && width >= layout.Size.X - Tolerance;
        var gainsNothing = width <= layoutWidth || layout is { LineCount: 1, IsTruncated: false };
        if (layout is not null && (width == layoutWidth || (stillFits && gainsNothing)))
            return layout;

        Forget();
        layoutWidth = width;
        return layout = new TextLayout(Blanks().Replace(Text, " "), Style, width, MaxLines);
    }

    private void Reword<T>(ref T field, T value)
    {
        if (Relayout(ref field, value))
            Forget();
    }

    private void Forget()
    {
        layout?.Dispose();
        layout = null;
    }

    [GeneratedRegex("[ \t]{2,}")]
    private static partial Regex Blanks();
}
