using SkiaSharp;
using Tembra.Art.Type;
using Tembra.Engine.Drawing.Text;

namespace Tembra.App.Accessibility.Captions;

/// <summary>
/// One line of caption on a dark band. The band grows with the words from where the whole caption will begin, so that
/// no word moves once it has appeared; longer text scrolls to its last line.
/// </summary>
public sealed class CaptionBand : Renderer
{
    private const float PixelsPerFontUnit = 0.5f;
    private const float Height = 62;
    private const float SidePadding = 26;
    private const float WidestText = 1180;
    private const float RoomForAWord = 160;
    private const float CornerRadius = 20;
    private static readonly Color Shade = Color.Hex("#1B1533E0");

    private string whole = "";
    private TextLayout? layout;
    private float? textWidth;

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
            textWidth = null;
            DropLayout();
        }
    } = CaptionSize.FontSizeOf(CaptionSize.Medium);

    public override Bounds LocalBounds =>
        Bounds.Around(Vector2.Zero, new Vector2(TextWidth + 2 * SidePadding, Height) / Screen.PixelsPerUnit);

    protected override Bounds? Reach => Bounds;

    private float TextWidth => textWidth ??= WidthOf(whole, EvenWidth());

    /// <summary>Empties the band and makes room for a caption. Without one there is no band.</summary>
    public void Begin(string caption)
    {
        Change(ref whole, caption);
        (Text, textWidth) = ("", null);
    }

    public override void Draw(DrawContext context)
    {
        if (Text.Length == 0)
            return;

        context.UsePixels();
        layout ??= LayOut(Text, TextWidth + 1);
        var band = SKRect.Create(-TextWidth / 2 - SidePadding, -Height / 2, layout.Size.X + 2 * SidePadding, Height);
        context.Canvas.DrawRoundRect(band, CornerRadius, CornerRadius, context.Fill(Shade.WithAlpha(Shade.A * Alpha)));
        context.Canvas.ClipRect(band);
        layout.Draw(context.Canvas, -TextWidth / 2, band.Bottom - layout.Size.Y, Color.White, Alpha * context.Opacity);
    }

    protected override void OnDestroy() => DropLayout();

    /// <summary>Breaks a long caption into lines of like length, so that it does not end on a lone word.</summary>
    private float EvenWidth()
    {
        var unbroken = WidthOf(whole, float.PositiveInfinity);
        var lines = Math.Max(1, MathF.Ceiling(unbroken / WidestText));
        return Math.Min(WidestText, unbroken / lines + RoomForAWord);
    }

    private float WidthOf(string text, float widest)
    {
        using var measured = LayOut(text, widest);
        return measured.Size.X;
    }

    private TextLayout LayOut(string text, float widest)
    {
        var size = FontSize * PixelsPerFontUnit;
        return new(
            text,
            new TextStyle(Fonts.Learning, size, Color.White) { Markup = true, LineHeight = Height / size },
            widest
        );
    }

    private void DropLayout()
    {
        layout?.Dispose();
        layout = null;
    }
}
