namespace Tembra.Engine.Drawing.Text;

/// <summary>Shows text on the stage, centred on its object.</summary>
public sealed class TextRenderer : Renderer
{
    private TextLayout? layout;

    public string Text
    {
        get;
        set => Reword(ref field, value);
    } = "";

    public required TextStyle Style
    {
        get;
        set => Reword(ref field, value);
    }

    /// <summary>The width at which lines wrap, in stage pixels.</summary>
    public float MaxWidth
    {
        get;
        set => Reword(ref field, value);
    } = float.PositiveInfinity;

    /// <summary>In stage pixels.</summary>
    public Vector2 PixelSize => Layout.Size;

    public override Bounds LocalBounds => Bounds.Around(Vector2.Zero, PixelSize / Screen.PixelsPerUnit);

    protected internal override Bounds? Reach =>
        BoundsWith((Style.Outline + TextLayout.Overhang * Style.Size) / Screen.PixelsPerUnit);

    private TextLayout Layout => layout ??= new TextLayout(Text, Style, MaxWidth);

    public override void Draw(DrawContext context)
    {
        context.UsePixels();
        var corner = -PixelSize / 2;
        Layout.Draw(context.Canvas, corner.X, corner.Y, Style.Color * Color.WithAlpha(1), context.Opacity * Alpha);
    }

    protected internal override void OnCloned() => layout = null;

    protected override void OnDestroy() => Forget();

    private void Reword<T>(ref T field, T value)
    {
        if (Change(ref field, value))
            Forget();
    }

    private void Forget()
    {
        layout?.Dispose();
        layout = null;
    }
}
