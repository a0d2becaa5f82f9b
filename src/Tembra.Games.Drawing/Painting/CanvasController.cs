namespace Tembra.Games.Drawing.Painting;

/// <summary>
/// The page that a child paints on: its picture, its outline and its history. The object's own units are the page's,
/// from its middle with y up.
/// </summary>
public sealed class CanvasController : Component
{
    private const int JpegQuality = 100;

    public PageConfig? PageConfig;

    /// <summary>What a cleared page without a start image is: opaque, or wholly clear.</summary>
    public Color DefaultBGColor = Color.Black;

    public float CamMaxZoomInPercent = 500;
    public int HistorySize = 10;
    public int PreviewIconWidth = 440;
    public int PreviewIconHeight = 330;

    /// <summary>How far beyond each edge a line may run before it is cut.</summary>
    public int InputTresholdMargin = 300;

    /// <summary>Where input counts as on the canvas. A game may widen it.</summary>
    public Bounds inputBounds;

    /// <summary>Whether the scene's <see cref="PaintManager"/> has a say in the page's size.</summary>
    public bool defaultPaintManager = true;

    public PaintManager? paintMgr;

    public event Action<PageConfig>? OnPageChange;

    public Vector2 Size { get; private set; }
    public float Width => Size.X;
    public float Height => Size.Y;

    /// <summary>In pixels.</summary>
    public Vector2 RenderTextureSize { get; private set; }

    public SKImage? OutlineTexture => (PageConfig as AdvancedPageConfig)?.OutlineTexture;
    public SKImage? RegionTexture => (PageConfig as AdvancedPageConfig)?.RegionTexture;

    public BackLayerController BackLayerController { get; private set; } = null!;
    public OutlineLayerController? OutlineLayerController { get; private set; }
    public CanvasCameraController CanvasCameraController { get; private set; } = null!;
    public UndoManager UndoManager { get; private set; } = null!;

    public string SaveFilePath => Path.Combine(SaveDirectory, PageConfig!.UniqueId + ".jpg");

    private static string SaveDirectory => Path.Combine(Host.Current.DataFolder, "Saves");

    public bool isCoordWithinRect(Vector2 point) => BackLayerController is not null && inputBounds.Contains(point);

    public void Undo() => UndoManager.Undo();

    public void Redo() => UndoManager.Redo();

    /// <summary>The picture with every mark made so far. The caller owns it.</summary>
    public SKImage Snapshot()
    {
        CanvasCameraController.Render();
        return BackLayerController.RenderTexture.Snapshot();
    }

    /// <summary>Whether nothing but specks can be seen on paper of that colour.</summary>
    public bool IsBlank(Color paper)
    {
        const int Faint = 40;
        const int Speck = 1000;
        using var picture = Snapshot();
        using var bitmap = SKBitmap.FromImage(picture);
        SKColor ground = paper;
        var pixels = bitmap.Pixels;
        return pixels.Count(IsMarked) < pixels.Length / Speck;

        bool IsMarked(SKColor pixel) =>
            pixel.Alpha > Faint
            && Math.Abs(pixel.Red - ground.Red)
                + Math.Abs(pixel.Green - ground.Green)
                + Math.Abs(pixel.Blue - ground.Blue)
                > Faint;
    }

    public void SetActivePageConfig(PageConfig page)
    {
        PageConfig = page;
        if (defaultPaintManager)
            paintMgr ??= World.Find<PaintManager>(includeInactive: true);
        var measures = PageMeasures.Of(page.GetSize(), paintMgr, InputTresholdMargin, HistorySize);
        (Size, RenderTextureSize, HistorySize) = (measures.Page, measures.Texture, measures.HistorySize);
        inputBounds = Bounds.Around(Vector2.Zero, measures.Input);

        BackLayerController ??= new SceneObject("BackLayer", Owner).Add(new BackLayerController(this));
        BackLayerController.SetNewSize();
        if (OutlineTexture is not null)
            OutlineLayerController ??= new SceneObject("Outline", Owner).Add(new OutlineLayerController(this));
        OutlineLayerController?.SetNewSize();
        CanvasCameraController ??= Owner.Add(new CanvasCameraController(this));

        UndoManager ??= new UndoManager(this, HistorySize);
        UndoManager.Reinit();
        LoadFromDiskOrClear();
        OnPageChange?.Invoke(page);
    }

    /// <returns>Whether a stored picture was loaded.</returns>
    public bool LoadFromDiskOrClear()
    {
        var isStored = PageConfig!.UniqueId != "" && File.Exists(SaveFilePath);
        using var stored = isStored ? ImageCodec.Decode(File.ReadAllBytes(SaveFilePath)) : null;
        CanvasCameraController.Reset(stored ?? PageConfig.StartImageTexture);
        return stored is not null;
    }

    /// <summary>Stores the picture, and a small copy as the page's icon.</summary>
    public void SaveChangesToDisk()
    {
        using var picture = Snapshot();
        using var icon = ImageCodec.Resize(picture, PreviewIconWidth, PreviewIconHeight);
        AtomicFile.Write(SaveFilePath, ImageCodec.ToJpeg(picture, JpegQuality));
        AtomicFile.Write(PageConfig!.IconSavePath, ImageCodec.ToJpeg(icon, JpegQuality));
    }

    protected override void OnCreate()
    {
        if (DefaultBGColor.A is > 0 and < 1)
        {
            Log.Warning(
                "You can use only opaque color (a=1.0f) or totaly transparent (color = (0,0,0,0)). "
                    + "As your alpha is less than 1 i'll change Default BG color to (0,0,0,0)"
            );
            DefaultBGColor = Color.Clear;
        }
        if ((AppData.SelectedPageConfig ?? PageConfig) is { } page)
            SetActivePageConfig(page);
        else
            Log.Error("You have to provide page config for this component or set AppData.SelectedPageConfig");
    }

    protected override void OnDestroy() => UndoManager?.SnapshotPool.ResetStatus();
}
