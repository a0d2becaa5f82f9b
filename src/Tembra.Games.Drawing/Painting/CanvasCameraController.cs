namespace Tembra.Games.Drawing.Painting;

/// <summary>Paints each frame's marks into the picture, where they stay until it is cleared.</summary>
public sealed class CanvasCameraController(CanvasController canvas) : Component
{
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    private bool clearCanvasBGTexture;
    private Action? onClearDone;
    private Action<SKCanvas>? paintMarks;

    /// <summary>The marks that are not yet in the picture.</summary>
    public List<Mark> CommandBuffer { get; } = [];

    internal MarkPainter Painter { get; } = new(canvas);

    private RenderTarget Target => canvas.BackLayerController.RenderTexture;

    /// <summary>Clears the picture at the end of this frame. Of several requests, only the last is answered.</summary>
    public void ClearRenderTexture(Action? onClearDone = null) =>
        (clearCanvasBGTexture, this.onClearDone) = (true, onClearDone);

    internal void Render()
    {
        if (CommandBuffer.Count == 0)
            return;
        Target.Paint(paintMarks ??= PaintMarks);
        CommandBuffer.Clear();
    }

    /// <summary>Replaces the picture with the page's colour, and an image over that.</summary>
    internal void Reset(SKImage? image)
    {
        CommandBuffer.Clear();
        Target.Paint(pixels =>
        {
            pixels.Clear(canvas.DefaultBGColor);
            if (image is not null)
                pixels.DrawImage(image, SKRect.Create(Target.Width, Target.Height), Smooth);
        });
    }

    /// <summary>Puts a part of the picture back as it was.</summary>
    /// <param name="area">In page units.</param>
    internal void Restore(SKImage before, SKPath area)
    {
        Render();
        Target.Paint(pixels =>
        {
            UsePageUnits(pixels);
            pixels.ClipPath(area);
            pixels.ResetMatrix();
            using var paint = new SKPaint { BlendMode = SKBlendMode.Src };
            pixels.DrawImage(before, SKPoint.Empty, SKSamplingOptions.Default, paint);
        });
    }

    protected override void OnLateUpdate()
    {
        Render();
        if (!clearCanvasBGTexture)
            return;
        var done = onClearDone;
        (clearCanvasBGTexture, onClearDone) = (false, null);
        Reset(canvas.PageConfig!.StartImageTexture);
        done?.Invoke();
    }

    protected override void OnDestroy() => Painter.Dispose();

    private void PaintMarks(SKCanvas pixels)
    {
        UsePageUnits(pixels);
        Painter.Paint(pixels, CommandBuffer, mayErase: true);
    }

    private void UsePageUnits(SKCanvas pixels)
    {
        pixels.Translate(Target.Width / 2f, Target.Height / 2f);
        pixels.Scale(Target.Width / canvas.Width, -Target.Height / canvas.Height);
    }
}
