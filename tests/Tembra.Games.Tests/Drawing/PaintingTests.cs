/*
 * Checks the painting engine on a Sheet, which joins an input loop, a canvas and a brush without a
 * game around them. Tests send pointer or keyboard input or call the line methods directly, step
 * the frames, and then read pixels with IsRed and At or the marks a brush has made. Coordinates
 * start at the middle of a page of 400 by 320, with y pointing up. Strokes pass through the
 * brush's chain of filters, so the filter tests build their own chains with Straight and look at
 * the last mark. Input is taken in frame by frame, which makes the Step calls part of what is
 * tested.
 */
using SkiaSharp;
using Tembra.Games.Drawing.Painting.Brushes;
using Tembra.Games.Drawing.Painting.Filters;
using Tembra.Games.Drawing.Painting.Input;
using Tembra.Games.Drawing.Painting.Pages;
using Tembra.Games.Drawing.Painting.Studio;

namespace Tembra.Games.Tests.Drawing;

public sealed class PaintingTests
{
    /// <summary>
    /// The steps give a hand that jumps the whole way with 2 positions, one with 9, and a slow one
    /// with 721.
    /// </summary>
    [Theory]
    [InlineData(360)]
    [InlineData(45)]
    [InlineData(0.5f)]
    public void A_line_is_whole_from_end_to_end_however_fast_or_slow_the_hand(float step)
    {
        using var sheet = new Sheet();

        sheet.Draw([.. Enumerable.Range(0, (int)(360 / step) + 1).Select(i => new Vector2(i * step - 180, 0))]);

        Assert.All(Enumerable.Range(-180, 361), x => Assert.True(sheet.IsRed(x, 0), $"gap at {x}"));
        // Points 8 to the side and 8 past the end stay clean, so the line may not close its gaps
        // by being too thick or too long.
        Assert.Equal((false, false), (sheet.IsRed(0, 8), sheet.IsRed(188, 0)));
    }

    [Fact]
    public void Positions_that_arrive_within_one_frame_make_a_curve_and_not_a_polygon()
    {
        using var sheet = new Sheet();
        // Gives a point on a ring of radius 140, with the angle in full turns. Checked below are
        // the middles of the gaps from 1.5 to 5.5 eighths. The first and the last gap are left
        // out, because a position at the end of the line has a neighbour on one side only.
        static Vector2 OnRing(float turns) => 140 * new Vector2(float.CosPi(2 * turns), float.SinPi(2 * turns));

        // There is no Step between these calls, so a single frame has to take in the whole
        // movement without losing the positions in between.
        sheet.Loop.Input.PointerDown(Sheet.OnStage(OnRing(0)));
        for (var eighth = 1; eighth <= 7; eighth++)
            sheet.Loop.Input.PointerMove(Sheet.OnStage(OnRing(eighth / 8f)));
        sheet.Loop.Input.PointerUp(Sheet.OnStage(OnRing(7 / 8f)));
        sheet.Step();

        // Halfway between two positions, a straight line would pass 10 inside the ring.
        Assert.All(
            Enumerable.Range(1, 5).Select(eighth => OnRing((eighth + 0.5f) / 8)),
            at => Assert.True(sheet.IsRed(at.X, at.Y))
        );
    }

    [Fact]
    public void The_unfinished_end_of_a_line_is_seen_under_the_finger_before_it_is_painted()
    {
        using var sheet = new Sheet();
        sheet.Loop.Input.PointerDown(Sheet.OnStage(new(-100, 0)));
        sheet.Loop.Input.PointerMove(Sheet.OnStage(new(100, 0)));
        sheet.Step(3);

        // The pointer is still down. At the same place the screen shows red while the canvas is
        // still clean, so the loose end is only a preview.
        using var screen = SKBitmap.FromImage(sheet.Screenshot());
        Assert.Equal(
            (SKColors.Red, false),
            (screen.GetPixel(Screen.Width / 2 + 90, Screen.Height / 2), sheet.IsRed(90, 0))
        );
    }

    [Fact]
    public void A_line_is_cut_at_the_edge_and_goes_on_where_the_hand_comes_back()
    {
        using var sheet = new Sheet();

        // The hand leaves the page at x = 200 and comes back lower down. Joining the exit at (200,
        // 100) straight to (150, -100) would paint (175, 0), which is why that point has to stay
        // clean.
        sheet.Draw(new(0, 100), new(300, 100), new(300, -100), new(150, -100), new(0, -100));

        Assert.Equal((true, false, true), (sheet.IsRed(196, 100), sheet.IsRed(175, 0), sheet.IsRed(75, -100)));
    }

    [Fact]
    public void A_press_that_begins_on_a_button_or_on_a_closed_canvas_draws_nothing()
    {
        using var sheet = new Sheet();
        var touches = 0;
        ScreenCameraController.OnCanvasTouched += () => touches++;
        // The button lies at the middle, where the first stroke begins. That stroke then moves
        // well clear of it, so what counts is where a press starts.
        new SceneObject("Button").Add(new BoxCollider());

        sheet.Draw(new(0, 0), new(150, 0));
        sheet.Input.shouldDetectPaintCanvasInput = false;
        sheet.Draw(new(100, 0), new(150, 0));
        Assert.Equal((0, false), (touches, sheet.IsRed(120, 0)));

        sheet.Input.shouldDetectPaintCanvasInput = true;
        sheet.Draw(new Vector2(100, 0));
        sheet.Draw(new Vector2(150, 0));
        // Two presses make two separate dots, so the point between them is clean. The touch event
        // has come only once for both.
        Assert.Equal((1, true, false), (touches, sheet.IsRed(100, 0), sheet.IsRed(125, 0)));
    }

    [Fact]
    public void A_palm_that_is_taken_back_leaves_nothing_and_spares_what_a_finger_draws_meanwhile()
    {
        using var sheet = new Sheet();
        var input = sheet.Loop.Input;
        // An older line under the place where the palm will rest. It has to survive when the
        // palm's own marks are removed.
        sheet.Draw(new(-150, 0), new(-50, 0));

        input.PointerDown(Sheet.OnStage(new(-100, 0)), finger: 1);
        input.PointerDown(Sheet.OnStage(new(50, 0)), finger: 2);
        sheet.Step(2);
        input.PointerMove(Sheet.OnStage(new(-100, 60)), finger: 1);
        input.PointerMove(Sheet.OnStage(new(150, 0)), finger: 2);
        sheet.Step(2);
        // The finger finishes its line while the palm is still down. Bringing back the whole
        // picture from before the palm would wipe this line out.
        input.PointerUp(Sheet.OnStage(new(150, 0)), finger: 2);
        input.PointerMove(Sheet.OnStage(new(-100, 120)), finger: 1);
        sheet.Step(2);
        // Makes sure that the palm has really painted, as otherwise its removal below would prove
        // nothing.
        Assert.True(sheet.IsRed(-100, 30));
        input.PointerTakenBack(finger: 1);
        sheet.Step(2);

        Assert.Equal(
            (SKColors.White, SKColors.White, true, true),
            (sheet.At(-100, 30), sheet.At(-100, 110), sheet.IsRed(-100, 0), sheet.IsRed(100, 0))
        );
    }

    [Fact]
    public void A_brush_that_is_put_down_with_shift_held_leaves_no_line_to_where_it_is_next_taken()
    {
        using var sheet = new Sheet();
        sheet.Loop.Input.KeyDown(Key.LeftShift);
        sheet.Step(2);

        // Each entry is a place and the frames that pass before the next call. One frame joins -2
        // to -1, while five frames without a call end the line, so 2 starts a new one. The points
        // checked fit 80 page units to one unit of the scene: -120 lies between -160 and -80, and
        // 160 is the last dot.
        foreach (var (x, frames) in ((float, int)[])[(-2, 1), (-1, 5), (2, 1)])
        {
            sheet.Input.brush!.Position = new Vector2(x, 0);
            sheet.Input.HandlePointerEventsUsingKeyboard();
            sheet.Step(frames);
        }
        sheet.Step(2);

        Assert.Equal((true, false, true), (sheet.IsRed(-120, 0), sheet.IsRed(0, 0), sheet.IsRed(160, 0)));
    }

    [Fact]
    public void Undo_keeps_only_the_newest_steps_and_a_new_line_drops_what_was_undone()
    {
        using var sheet = new Sheet();
        var history = sheet.Canvas.UndoManager;
        // Reads back which dots are on the page. They lie 20 apart, so dot 7 is at x = 140.
        int[] Dots() => [.. Enumerable.Range(0, 8).Where(dot => sheet.IsRed(20 * dot, 0))];
        void Dot(int dot)
        {
            sheet.Draw(new Vector2(20 * dot, 0));
            // Each dot needs its own snapshot, as undo moves from one snapshot to another.
            sheet.Input.MakeSnapshot();
        }

        for (var dot = 0; dot < 7; dot++)
            Dot(dot);
        // Four snapshots of 400 by 320 pixels with 4 bytes each make 2,048,000 bytes. Four states
        // allow three steps back, from seven dots to the first four.
        Assert.Equal(4 * 400 * 320 * 4, history.SnapshotPool.BytesHeld);
        while (history.HasUndo)
            sheet.Canvas.Undo();
        Assert.Equal([0, 1, 2, 3], Dots());

        // Brings back dot 4. Drawing dot 7 then drops the steps that held dots 5 and 6, so the
        // second Redo finds nothing and only warns.
        sheet.Canvas.Redo();
        Dot(7);
        sheet.Canvas.Redo();
        Assert.Equal([0, 1, 2, 3, 4, 7], Dots());
        Assert.Contains("don't have redo", sheet.Logged.Warnings);
        sheet.Canvas.Undo();
        sheet.Canvas.Undo();
        Assert.Equal([0, 1, 2, 3], Dots());
    }

    [Fact]
    public void A_fill_keeps_to_its_region_and_clearing_brings_the_start_image_back()
    {
        var fill = new Brush(new FloodFillFilter(), new RenderSwatch { RegionMaterial = new() { IsSquare = true } });
        using var sheet = new Sheet(fill, new Halves());
        List<string> answers = [];

        sheet.Draw(new Vector2(-50, 50));
        // The press was in the yellow half, so its far corner turns red, while a point just below
        // the border stays blue.
        Assert.Equal((true, SKColors.Blue), (sheet.IsRed(195, 155), sheet.At(0, -20)));

        sheet.Canvas.CanvasCameraController.ClearRenderTexture(() => answers.Add("first"));
        // Asked for again before a frame has passed, the clearing runs once and answers only the
        // later caller.
        sheet.Canvas.CanvasCameraController.ClearRenderTexture(() => answers.Add("second"));
        sheet.Step(2);
        Assert.Equal((SKColors.Yellow, "second"), (sheet.At(0, 20), Assert.Single(answers)));
    }

    [Fact]
    public void A_stored_page_comes_back_with_its_picture()
    {
        using var sheet = new Sheet(page: new BlankPageConfig { Size = Sheet.Size, UniqueId = "mine" });
        sheet.Draw(new(-50, 0), new(50, 0));
        sheet.Canvas.SaveChangesToDisk();
        // Kept before the page is changed, because PageConfig changes with the active page.
        var stored = sheet.Canvas.PageConfig!;

        sheet.Canvas.SetActivePageConfig(new BlankPageConfig { Size = Sheet.Size });
        Assert.Equal(SKColors.White, sheet.At(0, 0));
        sheet.Canvas.SetActivePageConfig(stored);
        // Leaves room for small changes of colour, so the picture need not come back with exactly
        // the same red.
        Assert.True(sheet.At(0, 0) is { Red: > 240, Green: < 15 });
        Assert.True(File.Exists(stored.IconSavePath));
    }

    [Fact]
    public void Two_fingers_zoom_within_the_limit_and_the_view_eases_back_onto_the_page()
    {
        using var sheet = new Sheet(new Brush(new CameraControllFilter()));
        var (input, camera) = (sheet.Loop.Input, sheet.Input.Camera);
        void Spread(float y, float x = 0)
        {
            input.PointerMove(Sheet.OnStage(new(x, y)), finger: 1);
            input.PointerMove(Sheet.OnStage(new(x, -y)), finger: 2);
            sheet.Step(2);
        }

        input.PointerDown(Sheet.OnStage(new(0, 10)), finger: 1);
        input.PointerDown(Sheet.OnStage(new(0, -10)), finger: 2);
        sheet.Step(2);
        Spread(40);
        Assert.Equal(100, camera.HalfHeight, 0.01);
        Spread(150);
        // Half the page's height is 160, so 32 is a fivefold zoom. The fingers spread much further
        // than before, and the limit holds the view there.
        Assert.Equal(160 / 5f, camera.HalfHeight, 0.01);

        // Brings the fingers back to the earlier spread, and with it the half height of 100, while
        // moving them to the right. The page follows the fingers, so the camera goes left.
        Spread(40, x: 190);
        Assert.True(camera.Position.X < -100);
        input.ReleaseAll();
        sheet.Run(1);
        // At a half height of 100 the view is 125 wide on each side. Its left edge would meet the
        // page's at 125 - 200 = -75, and it may rest 22 beyond that, at -97.
        Assert.Equal(new Vector2(125 - 200 - 22, 0), Vector2.Round(camera.Position));
    }

    /// <summary>
    /// Each key of Filters becomes a test case, so a new entry there is run without further
    /// changes. The expected values follow from a red line going up: its direction of 90 degrees
    /// plus 5 gives 95, half a turn of hue makes red into cyan, and a pattern drawn at half its
    /// width repeats twice.
    /// </summary>
    public static TheoryData<string> FilterCases => [.. Filters.Keys];

    /// <summary>
    /// What filters make of the last mark of a red line that goes straight up in one fast step on a striped page.
    /// </summary>
    private static Dictionary<string, (Func<Mark, bool> Holds, IFilter[] Filters)> Filters =>
        new()
        {
            ["align"] = (mark => mark.Rotation == 95, [new AlignAlongPath { AngleAdd = 5 }]),
            ["alpha"] = (mark => mark.Color == new Color(1, 0, 0, 0.5f), [new SetFixedAlpha { Alpha = 0.5f }]),
            ["page colour"] = (mark => mark.Color == Color.White, [new BindColorToDefaultCanvasColor()]),
            ["colour by scale"] = (
                mark => mark.Color == new Color(1, 0, 1),
                [new BindColorToScale { ChangeType = ChangeType.Blue }]
            ),
            ["hue of a full turn"] = (
                mark => mark.Color == new Color(1, 0, 0),
                [new BindColorToScale { ChangeType = ChangeType.Hue }]
            ),
            ["hue by speed"] = (
                mark => mark.Color == new Color(0, 1, 1),
                [new BindHueOffsetToVelocity { Max = new(0.5f, 1000) }]
            ),
            ["any colour"] = (mark => mark.Color != new Color(1, 0, 0) && mark.Color.A == 1, [new RandomColor()]),
            ["any pure colour"] = (
                mark => (mark.Color.G > 0 || mark.Color.B > 0) && IsPure(mark.Color),
                [new RandomHue()]
            ),
            ["eraser"] = (
                mark => mark.Color == Color.White,
                [
                    new IsDefaultColorOpaque(
                        Yes: new BindColorToDefaultCanvasColor { NextFilter = new RenderSwatchCB() },
                        No: new SetFixedAlpha { NextFilter = new RenderSwatchCB() }
                    ),
                ]
            ),
            ["size by speed"] = (mark => Math.Abs(mark.Size.X - 10) < 0.01, [new BindScaleToVelocity()]),
            ["smallest size"] = (mark => mark.Size == Vector2.One, [new RandomScale { ScaleMin = 0, ScaleMax = 0 }]),
            ["size of the stamp"] = (
                mark => mark.Size == Sheet.Size,
                [new BindMainTexToLineConfig(), new BindSizeToSourceTexture()]
            ),
            ["spray"] = (
                mark => Vector2.Distance(mark.Center, new(0, 100)) is > 0.01f and <= 5,
                [new JitterPosition()]
            ),
            ["material"] = (mark => mark.Material.IsSquare, [new SetMaterial { Material = Square }]),
            ["head of the line"] = (
                mark => mark.Material.IsSquare,
                [new SetDifferentMaterials { FirstPointMaterial = Square, RemainingPointsMaterial = Material.Plain }]
            ),
            ["moving grain"] = (
                mark => mark.Material.ClippingMaskOffset != Vector2.Zero,
                [new RandomClippingMaskOnBegining(), new SetMaterial { Material = Square }]
            ),
            ["pattern as large as it is"] = (
                mark => mark.Material is { TileTex: not null, TileTexScale: { X: 2, Y: 1 } },
                [
                    new BindTileTexToLineConfig(),
                    new SyncTextureRatioWithCanvas { TextureNameInShader = TextureName.Tile, HorizontalScale = 0.5f },
                ]
            ),
            ["start image"] = (mark => mark.Material.TileTex is not null, [new BindTileTexToStartImage()]),
        };

    /// <summary>
    /// IsSquare is what the checks look for to see which material a mark was given. In "head of the
    /// line" it is the last mark that must have the FirstPointMaterial.
    /// </summary>
    private static Material Square { get; } = new() { IsSquare = true };

    [Theory, MemberData(nameof(FilterCases))]
    public void A_filter_shapes_the_marks_of_a_line(string name)
    {
        // Filters is built anew each time it is read, so a case gets filters that no other case
        // has used.
        var (holds, filters) = Filters[name];
        var page = new Halves();
        using var sheet = new Sheet(Straight(spacing: 10, filters), page);
        // Only the cases that bind a main or tile texture to the line use this. It is as large as
        // the page, so a pattern's scale starts from 1.
        sheet.Input.LineConfig.Texture = page.RegionTexture;

        // The line is 100.1 long, slightly more than ten spacings of 10, so rounding cannot cost
        // the last mark. That mark lies near (0, 100), the point from which the spray case
        // measures.
        var last = sheet.MarksOf(new(0, -0.5f), new(0, 99.6f))[^1];

        Assert.True(holds(last), $"{last}");
    }

    [Fact]
    public void A_brush_without_interpolation_dabs_once_wherever_the_hand_has_been()
    {
        using var sheet = new Sheet(
            new Brush(
                new BindColorToLineConfig(),
                new RemoveDuplicateLastInputPositions(),
                new DrawFirstPoint(),
                new CloneLastBasePointToPoints(),
                new SetReadyAllPointsExceptLast(),
                new RenderSwatchCB(),
                new RemoveAppliedPointsExceptLast()
            )
        );
        var (input, painted) = (sheet.Input, sheet.Canvas.CanvasCameraController.CommandBuffer);

        input.BeginLine(input.LineConfig, 0, checkInteraction: false, Vector2.Zero);
        // Repeats the starting position, which must not lead to a second dab there.
        input.ContinueLine(0, checkBounds: true, Vector2.Zero);
        input.ContinueLine(0, checkBounds: true, new(60, 0));
        // The applied points are removed except for the last, so a long line does not pile them
        // up. EndLine then repeats 60 and still yields only one dab there.
        Assert.Single(input.ContextByLineId[0].Points);
        input.EndLine(0, new(60, 0));

        Assert.Equal([0, 60], painted.Select(mark => mark.Center.X));
    }

    [Fact]
    public void An_object_can_leave_a_line_wherever_it_goes()
    {
        using var sheet = new Sheet();
        var snail = new SceneObject("Snail") { Position = new(-1, 0) };
        var trail = snail.Add(
            new DrawingObjectController
            {
                LineId = 7,
                LineConfig = sheet.Input.LineConfig,
                ScreenCameraController = sheet.Input,
            }
        );
        void CrawlTo(float x, bool leavesLine)
        {
            trail.SetStatus(leavesLine);
            // Lets the new status take effect while the snail is still at its old place, so that a
            // line starts or stops there and not at the next one.
            sheet.Step();
            snail.Position = new(x, 0);
            sheet.Step(2);
        }

        sheet.Step(20);
        CrawlTo(0, leavesLine: true);
        CrawlTo(1, leavesLine: false);
        CrawlTo(1.5f, leavesLine: true);
        CrawlTo(1.9f, leavesLine: false);

        // At 80 page units to one of the scene, the snail paints from -80 to 0 and from 80 to 120.
        // The three points lie in the first line, in the pause and in the second line.
        Assert.Equal((true, false, true), (sheet.IsRed(-50, 0), sheet.IsRed(50, 0), sheet.IsRed(100, 0)));
    }

    [Fact]
    public void A_colouring_page_is_as_large_as_its_files_and_a_camera_can_keep_a_picture_of_it()
    {
        using var sheet = new Sheet();
        var camera = new SceneObject("Capture").Hidden();
        camera.Add(new Camera { Target = new(40, 32), Background = Color.Black });
        List<string> files = [];
        camera.Add(new ScreenCapture { fileName = "page.png", onSuccessfulCapture = files.Add });
        // Makes the data folder readable as assets, so that the pages below can find the captured
        // picture by its relative path.
        Assets.Mount(new FolderAssets(sheet.DataFolder));

        // Switching the camera on takes the picture at once, with no Step in between, and the
        // camera then switches itself off again.
        camera.Active = true;
        Assert.Equal(
            (Path.Combine(sheet.DataFolder, "Paint", "page.png"), false),
            (Assert.Single(files), camera.Active)
        );

        AdvancedPageConfig[] pages =
        [
            new ColoringPageConfig { outlinePath = "Paint/page.png", IconPath = "Paint/page.png" },
            new StreamingColoringPageConfig { Icon = Specks.Puff, OutlinePngPath = "Paint/page.png" },
        ];
        Assert.All(pages, page => Assert.Equal(new(40, 32), page.GetSize()));
        // A page whose file does not exist has no size and does not throw.
        Assert.Equal(Vector2.Zero, new ColoringPageConfig { outlinePath = "Paint/none.png" }.GetSize());
    }

    /// <summary>
    /// A line without length still gets its first mark. At 10.5 the marks lie at 0 to 10, which
    /// makes 11, and the remaining half spacing gets none.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(10.5f, 11)]
    public void Marks_lie_one_spacing_apart_from_the_start(float length, int count)
    {
        using var sheet = new Sheet(Straight(spacing: 1, new RemoveAllTempPoints()));

        var marks = sheet.MarksOf(Vector2.Zero, new(length, 0));

        Assert.Equal(
            Enumerable.Range(0, count).Select(x => (float)x),
            marks.Select(mark => MathF.Round(mark.Center.X, 3))
        );
    }

    [Fact]
    public void A_stamp_is_upright_and_clear_paint_rubs_out()
    {
        using var sheet = new Sheet(Straight(spacing: 10, new BindMainTexToLineConfig()));
        (sheet.Input.LineConfig.Texture, sheet.Input.LineConfig.Color.Color) = (
            new Halves().RegionTexture,
            Color.White
        );

        sheet.Draw(Vector2.Zero);
        // White leaves the stamp's own colours as they are. Yellow must be above and blue below,
        // so a stamp that is turned over would be noticed, and its edge lies between 45 and 55.
        Assert.Equal(
            (SKColors.Yellow, SKColors.Blue, SKColors.White),
            (sheet.At(45, 25), sheet.At(45, -25), sheet.At(55, 25))
        );

        sheet.Input.LineConfig.Color.Color = Color.Clear;
        sheet.Draw(Vector2.Zero);
        // Clear paint has to take the page's colour away down to alpha 0. Ordinary blending would
        // leave the yellow untouched.
        Assert.Equal(0, sheet.At(45, 25).Alpha);
    }

    [Fact]
    public void Every_easing_runs_from_start_to_end_without_a_jump() =>
        Assert.All(
            Enum.GetValues<TweenType>(),
            type =>
            {
                float[] way =
                [
                    .. Enumerable
                        .Range(0, 2001)
                        .Select(step => type.ChangeVector(step, Vector2.Zero, Vector2.One, 2000).X),
                ];
                Assert.Equal((0, 1), (way[0], way[^1]));
                // An even movement changes by 0.0005 in each of the 2000 steps. The limit of 0.04
                // leaves room for steep easings, but a jump between two parts of a curve would
                // exceed it.
                Assert.InRange(way.Zip(way.Skip(1), (from, to) => Math.Abs(to - from)).Max(), 0, 0.04);
            }
        );

    /// <summary>
    /// A pure colour has one channel at 1 and one at 0, as (1, 0.4, 0) does and (1, 0.4, 0.2) does
    /// not.
    /// </summary>
    private static bool IsPure(Color color) =>
        Math.Max(color.R, Math.Max(color.G, color.B)) == 1 && Math.Min(color.R, Math.Min(color.G, color.B)) == 0;

    /// <summary>
    /// The given filters come after the interpolator, so they work on the spaced marks, and before
    /// the rendering, which has to see their changes.
    /// </summary>
    private static Brush Straight(float spacing, params IFilter[] filters) =>
        new([
            new BindColorToLineConfig(),
            new SetLastPointReadyToApply(),
            new LinearInterpolator { Spacing = new(spacing) },
            .. filters,
            new RenderSwatchWithPointMaterial(),
        ]);

    /// <summary>A page of two regions: yellow above and blue below.</summary>
    private sealed class Halves : AdvancedPageConfig
    {
        public override SKImage? OutlineTexture => null;

        /// <summary>
        /// The same image serves as picture and as map of regions, so the colour of a pixel also
        /// tells its region.
        /// </summary>
        public override SKImage StartImageTexture => RegionTexture;

        public override SKImage RegionTexture { get; } = Paint();

        private static SKImage Paint()
        {
            using var surface = SKSurface.Create(new SKImageInfo(400, 320));
            surface.Canvas.Clear(SKColors.Blue);
            // Limits the second Clear to the upper 160 rows, as Skia counts y from the top. The
            // blue has to be laid down first, while the whole surface can still be reached.
            surface.Canvas.ClipRect(SKRect.Create(400, 160));
            surface.Canvas.Clear(SKColors.Yellow);
            return surface.Snapshot();
        }
    }
}
