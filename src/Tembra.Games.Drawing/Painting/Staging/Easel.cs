namespace Tembra.Games.Drawing.Painting.Staging;

/// <summary>
/// A canvas on the stage: the surface, the painting on it, and the brush with which the keyboard draws.
/// </summary>
public sealed class Easel
{
    /// <summary>Page units to a unit of the stage: a little finer than the stage's pixels.</summary>
    public const float Resolution = 100;

    /// <summary>Between the host and the avatar.</summary>
    public static readonly Bounds Wide = new(new(-4.5f, -3.25f), new(4.5f, 2.85f));

    /// <summary>Leaves room on the right for a helper to stand.</summary>
    public static readonly Bounds Narrow = Wide with { Max = new(2.9f, 2.85f) };

    /// <summary>For whoever looks over the surface's edge.</summary>
    public const int BehindSurface = SurfaceOrder - 1;

    private const double GuideFade = 0.4;
    private const int SurfaceOrder = -8;
    private const int GuideOrder = BackLayerController.PaintOrder - 1;
    private const int CoverOrder = BackLayerController.PaintOrder + 2;

    /// <summary>Its tip is its pivot.</summary>
    private static readonly Sprite BrushPicture = Drawn.Sprite(
        "keyboard brush",
        s =>
        {
            using var scope = s.At(0, 0, degrees: 35);
            s.Bold(Forms.Box(-9, -92, 18, 70, 6), new Ink(Palette.Orange), 4);
            s.Bold(Forms.Polygon(-9, -24, 9, -24, 0, 0), new Ink(Palette.Paper), 0);
        }
    );

    private static readonly Sprite BrushMarker = Drawn.Sprite(
        "brush marker",
        s =>
        {
            s.Edge(Forms.Disc(0, 0, 16), Ink.Dusk, 8);
            s.Edge(Forms.Disc(0, 0, 16), new Ink(Palette.Yellow), 4);
        }
    );

    private readonly Stage stage;

    /// <param name="area">Where the patch that is drawn on lies; <see cref="Wide"/>, unless given.</param>
    public Easel(Stage stage, Surface surface, Bounds? area = null)
    {
        (this.stage, Surface, Area) = (stage, surface, area ?? Wide);
        Root = new SceneObject("Easel", stage.Play) { Position = Area.Center };
        stage.Prop(surface.Whole(Area.Size), Area.Center, parent: Root, order: SurfaceOrder);

        var window = new SceneObject("ScreenCameraAndInput", Root);
        var page = new SceneObject("Canvas", window);
        Canvas = page.Add(
            new CanvasController
            {
                PageConfig = new BlankPageConfig { Size = PageSize },
                DefaultBGColor = Color.Clear,
            }
        );
        window.Add(new Mask { Outline = surface.Outline(Area.Size) });
        window.Add(new PolygonCollider { Points = surface.Outline(Area.Size) });
        Line = window.Add(new LineConfig { Brush = surface.NewBrush(), Color = { Color = surface.Line } });
        Input = window.Add(
            new ScreenCameraController
            {
                Canvas = Canvas,
                LineConfig = Line,
                Camera = window.Add(
                    new CanvasCamera
                    {
                        Page = page,
                        WindowSize = Area.Size,
                        cameraFlag = ClearMode.Nothing,
                        Order = SurfaceOrder + 1,
                    }
                ),
                shouldDetectPaintCanvasInput = false,
            }
        );
        Input.brush = (World.Find<DrawingScriptReferenceHandler>() ?? AddKeyboard()).brush;
    }

    public Surface Surface { get; }
    public Bounds Area { get; }

    /// <summary>Holds the surface, the canvas and whatever belongs to them.</summary>
    public SceneObject Root { get; }

    public CanvasController Canvas { get; }
    public ScreenCameraController Input { get; }
    public LineConfig Line { get; }

    public Vector2 PageSize => Vector2.Round(Area.Size * Resolution);

    /// <summary>The side of the square in which figures lie, in units. A rounder patch has less room.</summary>
    public float FigureSide => Math.Min(Area.Width, Area.Height) * (Surface.Squareness < 3 ? 0.72f : 0.82f);

    public static Figure FigureOf(StagedRound round) => (Figure)round.Lesson.Right[0].Value;

    /// <summary>The moves that draw a figure in the middle of the patch.</summary>
    public IEnumerable<Move> Strokes(Figure figure) =>
        figure.Strokes.Select(stroke =>
            Move.Stroke(Input.Owner, Input.brush!, [.. stroke.Select(point => Area.Center + point * FigureSide)])
        );

    /// <summary>
    /// A round's figure as dots to follow, under the paint. It belongs to that round unless given a parent.
    /// </summary>
    public SpriteRenderer Guide(StagedRound round, float alpha, SceneObject? parent = null)
    {
        var guide = Lay(GuidePicture(round), parent ?? round.Group, GuideOrder, alpha);
        // The picture and not its object, since a later round may use it again.
        round.Correct.Before.Signal(() => guide.FadeTo(0, GuideFade), "fade the guide");
        return guide;
    }

    public Sprite GuidePicture(StagedRound round) =>
        FigureOf(round).Guide(Surface.Guide, FigureSide * Screen.PixelsPerUnit);

    /// <summary>The guide of each round.</summary>
    public SpriteRenderer[] Guides(float alpha) => stage.Each(round => Guide(round, alpha));

    /// <summary>Smooth ground over the paint, unseen until it is faded in.</summary>
    public SpriteRenderer Cover() => Lay(Surface.Patch(Area.Size), Root, CoverOrder, alpha: 0);

    /// <summary>A bright line around the patch, unseen until it is faded in.</summary>
    public SpriteRenderer Rim() => Lay(Surface.Rim(Area.Size), Root, CoverOrder + 1, alpha: 0);

    /// <summary>A friend who stands beside a <see cref="Narrow"/> easel.</summary>
    public SceneObject Helper(Sprite picture, float size = 1.9f) =>
        stage.Standing(picture, new Vector2(4.35f, -3.8f), size, order: 4).Touchable();

    /// <summary>For a game in which drawing makes no sound.</summary>
    public void Silence() => stage.Rig.Root.Require<DrawingSound>().playAudio = false;

    /// <summary>Adds the paint manager of a game without tools.</summary>
    public void Add(LineOnlyPaintManager paint) => Root.Add(paint).lineConfig = Line;

    private SpriteRenderer Lay(Sprite picture, SceneObject parent, int order, float alpha)
    {
        var layer = stage.Prop(picture, Area.Center, parent: parent, order: order).Picture();
        layer.Alpha = alpha;
        return layer;
    }

    private DrawingScriptReferenceHandler AddKeyboard()
    {
        var brush = new SceneObject("Brush", stage.Play) { Position = Area.Center, Tag = FocusTags.Brush }.Hidden();
        stage.Prop(BrushPicture, Area.Center, parent: brush, order: 30);
        stage
            .Prop(BrushMarker, Area.Center, parent: brush, order: 29)
            .Named(DrawingGameAccessibilityManager.Marker)
            .Hidden();
        brush.Add(new BoxCollider { Size = new Vector2(2.2f), TakesPointer = false });
        brush.Add(new KeyboardBrush());

        if (stage.Keyboard is not DrawingKeyboard keys)
            stage.Keyboard = keys = new DrawingKeyboard();
        stage.Rig.Signals.Add(0, () => keys.Owner.Parent!.Active = true, "show the keys");
        stage.Rig.Root.Add(new DrawingSound());
        return stage.Rig.Root.Add(
            new DrawingScriptReferenceHandler
            {
                ScreenCameraController = Input,
                DrawingGameAccessibilityManager = keys,
                brush = brush,
            }
        );
    }
}
