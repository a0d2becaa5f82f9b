using SkiaSharp;

namespace Tembra.Engine.Drawing;

/// <summary>Walks the drawing order and lets each renderer draw under its own transform and masks.</summary>
internal sealed class Painter
{
    private const float MostShrink = 0.5f;
    private const float MostStretch = 1.07f;

    private readonly DrawContext context = new();
    private readonly ShownStage shown = new();
    private readonly Cells cells = new();
    private readonly List<SKRectI> drawn = [];
    private SKNoDrawCanvas? blindCanvas;
    private View view;
    private bool drawsWhole;

    /// <summary>Draws all of the stage in one go, which suits a graphics card best.</summary>
    public void DrawStage(SKCanvas canvas, Viewport viewport)
    {
        var stage = new View(viewport, viewport == view.Viewport ? view.PictureScale : viewport.Scale);
        if (viewport.IsLetterboxed)
            canvas.Clear(SKColors.Black);
        canvas.Save();
        canvas.ClipRect(viewport.Area);
        canvas.Clear(stage.Background);
        context.Begin(canvas, stage.PictureScale);
        foreach (var (component, mask) in GameLoop.Current.DrawOrder.Entries)
            if (component is Renderer renderer && Camera.Shown?.Sees(renderer.Owner) != false)
                Draw(renderer, mask, renderer.Owner.ScreenSpace ? stage.Screen : stage.World);
        canvas.Restore();
        RasterCache.Trim();
        GameLoop.Current.NeedsDrawing = !stage.IsSharp;
    }

    /// <summary>Lets go of what was shown, so that nothing of an old scene is kept by having been seen.</summary>
    public void Forget() => shown.Clear();

    /// <summary>Compares the stage with what was last shown, and says whether any of it must be drawn again.</summary>
    public bool FindChanges(Viewport viewport)
    {
        var loop = GameLoop.Current;
        var before = view;
        view = new View(viewport, PictureScaleFor(viewport));
        cells.Reset(viewport.Area);
        drawsWhole = loop.EverythingLooksNew || view != before;
        if (drawsWhole)
            cells.MarkAll();
        shown.Update(cells, Camera.Shown, view.World, view.Screen, isSeenAnew: drawsWhole);
        loop.EverythingLooksNew = false;
        loop.NeedsDrawing = !view.IsSharp;
        return cells.AnyMarked;
    }

    /// <summary>Draws what <see cref="FindChanges"/> has found.</summary>
    public IReadOnlyList<SKRectI> DrawChanges(SKCanvas canvas)
    {
        if (drawsWhole && view.Viewport.IsLetterboxed)
            canvas.Clear(SKColors.Black);

        context.Begin(canvas, view.PictureScale);
        for (var cell = cells.Next(-1); cell >= 0; cell = cells.Next(cell))
        {
            var area = cells[cell];
            canvas.Save();
            canvas.ClipRect(area);
            canvas.Clear(view.Background);
            foreach (ref readonly var entry in shown.Entries)
                if (Cells.Touches(area, entry.Box))
                    Draw(entry);
            canvas.Restore();
        }

        if (RasterCache.IsDueForTrimming)
            NotePictures();
        RasterCache.Trim();
        drawn.Clear();
        if (drawsWhole)
            drawn.Add(new SKRectI(0, 0, (int)view.Viewport.Width, (int)view.Viewport.Height));
        else
            cells.JoinInto(drawn);
        return drawn;
    }

    /// <summary>Fills a canvas of the given size with one region of the world.</summary>
    public void DrawRegion(SKCanvas canvas, Bounds region, int width, int height, Func<SceneObject, bool> includes)
    {
        var scale = new Vector2(width, -height) / region.Size;
        var camera = Matrix3x2.CreateTranslation(-region.Min.X, -region.Max.Y) * Matrix3x2.CreateScale(scale);

        context.Begin(canvas, scale.X / Screen.PixelsPerUnit);
        foreach (var (component, mask) in GameLoop.Current.DrawOrder.Entries)
            if (component is Renderer renderer && includes(renderer.Owner))
                Draw(renderer, mask, camera);
    }

    private void Draw(in ShownStage.Entry entry) =>
        Draw(entry.Renderer, entry.Mask, entry.IsInScreenSpace ? view.Screen : view.World);

    private void Draw(Renderer renderer, Mask? mask, in Matrix3x2 worldToDevice)
    {
        if (!renderer.IsVisible)
            return;

        var canvas = context.Canvas;
        var depth = canvas.Save();
        for (; mask is not null; mask = mask.Outer)
        {
            context.SetMatrix(mask.Owner.WorldMatrix * worldToDevice);
            canvas.ClipPath(mask.Path, mask.Inverted ? SKClipOperation.Difference : SKClipOperation.Intersect, true);
        }

        try
        {
            context.Enter(renderer.Owner, worldToDevice);
            renderer.Draw(context);
            renderer.LooksNew |= context.LacksPicture;
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
        canvas.RestoreToCount(depth);
    }

    /// <summary>
    /// Draws everything where nothing is painted, so that the pictures on show count as used although they rest.
    /// </summary>
    private void NotePictures()
    {
        var size = view.Viewport.Area.Size;
        if (blindCanvas?.DeviceClipBounds.Size != size)
        {
            blindCanvas?.Dispose();
            blindCanvas = new SKNoDrawCanvas(size.Width, size.Height);
        }
        context.Begin(blindCanvas, view.PictureScale);
        foreach (ref readonly var entry in shown.Entries)
            Draw(entry);
    }

    /// <summary>
    /// While the window is being pulled larger or smaller, pictures stretch: making them anew would hold it up.
    /// </summary>
    private float PictureScaleFor(Viewport viewport) =>
        viewport != view.Viewport && viewport.Scale / view.PictureScale is > MostShrink and < MostStretch
            ? view.PictureScale
            : viewport.Scale;

    /// <summary>How the stage is seen, all of which bears on every pixel.</summary>
    private readonly record struct View
    {
        public View(Viewport viewport, float pictureScale)
        {
            (Viewport, PictureScale) = (viewport, pictureScale);
            Background = Camera.Shown?.Background ?? Color.White;
            Screen =
                Drawing.Screen.UnitsToPixels
                * Matrix3x2.CreateScale(viewport.Scale)
                * Matrix3x2.CreateTranslation(viewport.Origin);
            World = Camera.Lens * Screen;
        }

        public Viewport Viewport { get; }
        public Color Background { get; }
        public Matrix3x2 Screen { get; }
        public Matrix3x2 World { get; }

        /// <summary>The scale of the stage for which pictures are made.</summary>
        public float PictureScale { get; }

        public bool IsSharp => PictureScale == Viewport.Scale;
    }
}
