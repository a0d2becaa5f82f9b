namespace Tembra.Games.Drawing.Painting;

/// <summary>A picture that fills the page.</summary>
public abstract class PageLayer(CanvasController canvas) : Renderer
{
    protected CanvasController Canvas => canvas;

    public override Bounds LocalBounds => Bounds.Around(Vector2.Zero, canvas.Size);

    protected override Bounds? Reach => Bounds;

    protected void FillPage(DrawContext context, Sprite picture) =>
        context.DrawSprite(picture, Color, Matrix3x2.CreateScale(canvas.Size / picture.Size));
}

/// <summary>Shows the painted picture, and over it the unfinished ends of the lines being drawn.</summary>
public sealed class BackLayerController : PageLayer
{
    /// <summary>Its place among the things of the play. What is to be traced lies lower.</summary>
    public const int PaintOrder = -3;

    public BackLayerController(CanvasController canvas)
        : base(canvas) => Order = PaintOrder;

    public RenderTarget RenderTexture { get; private set; } = null!;

    /// <summary>The lines being drawn, whose last stretch can still bend.</summary>
    internal List<BrushContext> OpenLines { get; } = [];

    protected override int BorrowedLook => RenderTexture.Sprite.Look;

    public void SetNewSize()
    {
        var size = Vector2.Max(Canvas.RenderTextureSize, Vector2.One);
        var (width, height) = ((int)Math.Ceiling(size.X), (int)Math.Ceiling(size.Y));
        if (RenderTexture?.Width == width && RenderTexture.Height == height)
            return;
        RenderTexture?.Dispose();
        RenderTexture = new RenderTarget(width, height);
    }

    public override void Draw(DrawContext context)
    {
        FillPage(context, RenderTexture.Sprite);
        context.Canvas.ClipRect(Composed.Around(0, 0, Canvas.Width, Canvas.Height));
        foreach (var line in OpenLines)
            Canvas.CanvasCameraController.Painter.Paint(context.Canvas, line.TemporaryMarks, mayErase: false);
    }

    protected override void OnDestroy() => RenderTexture?.Dispose();
}

/// <summary>Shows a colouring page's outline over the paint.</summary>
public sealed class OutlineLayerController : PageLayer
{
    private Sprite? outline;

    public OutlineLayerController(CanvasController canvas)
        : base(canvas) => Order = BackLayerController.PaintOrder + 1;

    public void SetNewSize()
    {
        outline = Canvas.OutlineTexture is { } texture ? Sprite.FromImage("outline", texture) : null;
        Owner.Active = outline is not null;
        Invalidate();
    }

    public override void Draw(DrawContext context) => FillPage(context, outline!);
}
