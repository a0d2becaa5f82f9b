using SkiaSharp;

namespace Tembra.Engine.Drawing;

/// <summary>Walks the drawing order and lets each renderer draw under its own transform and masks.</summary>
internal sealed class Painter
{
    private const float Invisible = 1 / 512f;

    private readonly DrawContext context = new();

    public void DrawStage(SKCanvas canvas, Viewport viewport)
    {
        var (origin, size) = (viewport.Origin, Screen.Size * viewport.Scale);
        var camera = Camera.Shown;
        var screen = Screen.UnitsToPixels * Matrix3x2.CreateScale(viewport.Scale) * Matrix3x2.CreateTranslation(origin);

        if (size.X < viewport.Width || size.Y < viewport.Height)
            canvas.Clear(SKColors.Black);
        canvas.Save();
        canvas.ClipRect(SKRect.Create(origin.X, origin.Y, size.X, size.Y));
        canvas.Clear(camera?.Background ?? Color.White);
        context.Begin(canvas, viewport.Scale);
        foreach (var (component, mask) in GameLoop.Current.DrawOrder.Entries)
            if (component is Renderer renderer && camera?.Sees(renderer.Owner) != false)
                Draw(renderer, mask, renderer.Owner.ScreenSpace ? screen : Camera.Lens * screen);
        canvas.Restore();
        RasterCache.Trim();
    }

    /// <summary>Fills a canvas of the given size with one region of the world.</summary>
    public void DrawRegion(SKCanvas canvas, Bounds region, int width, int height, Func<SceneObject, bool> includes)
    {
        var scale = new Vector2(width, -height) / region.Size;
        var view = Matrix3x2.CreateTranslation(-region.Min.X, -region.Max.Y) * Matrix3x2.CreateScale(scale);

        context.Begin(canvas, scale.X / Screen.PixelsPerUnit);
        foreach (var (component, mask) in GameLoop.Current.DrawOrder.Entries)
            if (component is Renderer renderer && includes(renderer.Owner))
                Draw(renderer, mask, view);
        RasterCache.Trim();
    }

    private void Draw(Renderer renderer, Mask? mask, in Matrix3x2 view)
    {
        if (renderer.Owner.WorldOpacity * renderer.Alpha < Invisible)
            return;

        var canvas = context.Canvas;
        var depth = canvas.Save();
        for (; mask is not null; mask = mask.Outer)
        {
            context.SetMatrix(mask.Owner.WorldMatrix * view);
            canvas.ClipPath(mask.Path, mask.Inverted ? SKClipOperation.Difference : SKClipOperation.Intersect, true);
        }

        try
        {
            context.Enter(renderer.Owner, view);
            renderer.Draw(context);
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
        canvas.RestoreToCount(depth);
    }
}
