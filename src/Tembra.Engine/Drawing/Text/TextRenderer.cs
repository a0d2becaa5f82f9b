namespace Tembra.Engine.Drawing.Text;

/// <summary>Shows text on the stage, centred on its object unless it has another pivot.</summary>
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

    /// <summary>The point that sits on the object: (0, 0) is bottom left and (1, 1) top right.</summary>
    public Vector2 Pivot
    {
        get;
        set => Change(ref field, value);
    } = new(0.5f);

    /// <summary>In stage pixels.</summary>
    public Vector2 PixelSize => Layout.Size;

    public override Bounds LocalBounds =>
        new(-Pivot * PixelSize / Screen.PixelsPerUnit, (Vector2.One - Pivot) * PixelSize / Screen.PixelsPerUnit);

    protected internal override Bounds? Reach =>
        BoundsWith((Style.Outline + TextLayout.Overhang * Style.Size) / Screen.PixelsPerUnit);

    private TextLayout Layout => layout ??= new TextLayout(Text, Style, MaxWidth);

    public override void Draw(DrawContext context)
    {
        context.UsePixels();
        var (x, y) = (-Pivot.X * PixelSize.X, (Pivot.Y - 1) * PixelSize.Y);
        Layout.Draw(context.Canvas, x, y, Style.Color * Color.WithAlpha(1), context.Opacity * Alpha);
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
