using SkiaSharp;
using Tembra.Art.Type;
using Tembra.Engine.Drawing.Text;

namespace Tembra.App.Accessibility.Captions;

/// <summary>
/// One line of caption on a dark band. The band grows with the words from where the whole line will begin, so that no
/// word moves once it has appeared. A long caption is shown line by line, each in the middle, and whole sentences if it
/// can.
/// </summary>
public sealed class CaptionBand : Renderer
{
    private const float PixelsPerFontUnit = 0.5f;
    private const float Height = 62;
    private const float SidePadding = 26;
    private const float WidestText = 1180;
    private const float CornerRadius = 20;
    private static readonly Color Shade = Color.Hex("#1B1533E0");

    private string whole = "";
    private TextLayout? layout;
    private List<Line>? lines;

    /// <summary>The words spoken so far, with colour markup.</summary>
    public string Text
    {
        get;
        set
        {
            if (Change(ref field, value))
                DropLayout();
        }
    } = "";

    public float FontSize
    {
        get;
        set
        {
            if (!Change(ref field, value))
                return;
            lines = null;
            DropLayout();
        }
    } = CaptionSize.FontSizeOf(CaptionSize.Medium);

    public override Bounds LocalBounds =>
        Bounds.Around(
            Vector2.Zero,
            new Vector2(Lines.Max(line => line.Width) + 2 * SidePadding, Height) / Screen.PixelsPerUnit
        );

    protected override Bounds? Reach => Bounds;

    private List<Line> Lines => lines ??= [.. Break(new(0, WidthOf(whole)), whole.Length)];

    /// <summary>Empties the band and makes room for a caption. Without one there is no band.</summary>
    public void Begin(string caption)
    {
        Change(ref whole, Markup.Strip(caption));
        (Text, lines) = ("", null);
    }

    public override void Draw(DrawContext context)
    {
        if (Text.Length == 0)
            return;

        context.UsePixels();
        var spoken = Markup.Strip(Text);
        var line = Lines.FindLast(line => line.Start < spoken.Length) ?? Lines[0];
        layout ??= LayOut(spoken[line.Start..]);
        var band = SKRect.Create(-line.Width / 2 - SidePadding, -Height / 2, layout.Size.X + 2 * SidePadding, Height);
        context.Canvas.DrawRoundRect(band, CornerRadius, CornerRadius, context.Fill(Shade.WithAlpha(Shade.A * Alpha)));
        layout.Draw(context.Canvas, -line.Width / 2, band.Top, Color.White, Alpha * context.Opacity);
    }

    protected override void OnDestroy() => DropLayout();

    /// <summary>Halves what is too wide near its middle, and rather between two sentences than within one.</summary>
    private IEnumerable<Line> Break(Line line, int end)
    {
        var (start, length) = (line.Start, end - line.Start);
        var gaps = Enumerable.Range(start, length).Where(place => whole[place] == ' ').ToList();
        if (line.Width <= WidestText || gaps.Count == 0)
            return [line];

        var gap = gaps.MinBy(place =>
            Math.Abs(place - start - length / 2) + (".!?".Contains(whole[place - 1]) ? 0 : length / 3)
        );
        return Break(new(start, WidthOf(whole[start..gap])), gap)
            .Concat(Break(new(gap + 1, WidthOf(whole[(gap + 1)..end])), end));
    }

    private float WidthOf(string text)
    {
        using var measured = LayOut(text);
        return measured.Size.X;
    }

    private TextLayout LayOut(string text)
    {
        var size = FontSize * PixelsPerFontUnit;
        return new(text, new TextStyle(Fonts.Learning, size, Color.White) { LineHeight = Height / size });
    }

    private void DropLayout()
    {
        layout?.Dispose();
        layout = null;
    }

    /// <param name="Start">The place of its first letter in the caption.</param>
    private sealed record Line(int Start, float Width);
}
