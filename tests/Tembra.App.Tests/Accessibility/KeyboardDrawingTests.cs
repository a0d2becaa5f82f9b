using Tembra.Headless;

namespace Tembra.App.Tests.Accessibility;

public sealed class KeyboardDrawingTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly DrawingGameAccessibilityManager keys = new();
    private readonly Paper paper;
    private SceneObject brush = null!;
    private StageButton done = null!;

    public KeyboardDrawingTests()
    {
        // The brush is made later, during the load, so the paper gets a function that reads the
        // field when it is called.
        paper = new Paper(() => brush.Position);
        host.Load(() =>
        {
            brush = new SceneObject("Brush") { Tag = FocusTags.Brush, Active = false };
            _ = new SceneObject("Tip", brush);
            _ = new SceneObject("Marker", brush) { Active = false };
            done = Fixtures.DoneButton(new(6, -3), isDrawingGame: true).button;
            done.Owner.Tag = FocusTags.GreenButton;
            KeyboardRig.Add(
                keys,
                KeyHints.ForChoosing,
                [
                    [brush, done.Owner],
                ]
            );
            new SceneObject("References").Add(
                new DrawingScriptReferenceHandler
                {
                    ScreenCameraController = paper,
                    DrawingGameAccessibilityManager = keys,
                    AccessibilityPopUpHandler = World.Find<AccessibilityPopUpHandler>(includeInactive: true),
                    brush = brush,
                }
            );
        });
        // The manager's parent is switched on after the load, when the reference handler already
        // holds the paper and the brush.
        keys.Owner.Parent!.Active = true;
        host.Run(2.1);
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void The_brush_is_taken_moved_to_the_edge_of_the_paper_and_back_and_put_down()
    {
        host.Press(Key.Right);
        host.Press(Key.Enter);
        Assert.True(brush.Child("Marker")!.IsActive);
        Assert.Equal("key hint drawing", host.Find("Key Hint").Require<SpriteRenderer>().Sprite!.Name);

        // Two seconds would carry the brush well past 3, but it stops there. One second back ends
        // near -1, so it moves about 4 units a second and is not stuck at the edge.
        host.Hold(2, Key.Right);
        Assert.InRange(brush.Position.X, 2.9f, 3);
        host.Hold(1, Key.Left);
        Assert.InRange(brush.Position.X, -1.2f, -0.8f);

        host.Press(Key.Enter);
        // The count is taken right after the brush is put down; a second later it must be the
        // same, or the brush would still be drawing.
        var drawn = paper.Frames;
        host.Run(1);
        Assert.True(drawn > 0);
        Assert.Equal((drawn, false, null), (paper.Frames, brush.Child("Marker")!.IsActive, keys.tempHighlightedObject));
    }

    [Fact]
    public void Each_hint_shows_for_its_whole_time_though_another_came_just_before()
    {
        host.Press(Key.Right);
        host.Run(4);
        host.Press(Key.Enter);
        // This is 9.5 seconds after the first hint but 5.5 after the second. A timer left over
        // from the first would have hidden the second by now.
        host.Run(5.5);
        Assert.NotNull(World.FindByName("Key Hint"));

        host.Run(0.6);
        Assert.Null(World.FindByName("Key Hint"));
    }

    [Fact]
    public void Only_what_is_ready_takes_the_focus()
    {
        paper.shouldDetectPaintCanvasInput = false;
        host.Press(Key.Right);
        Assert.Equal((null, false), (keys.tempHighlightedObject, brush.Active));

        var presses = 0;
        (done.Interactable, done.Clicked) = (true, () => presses++);
        host.Press(Key.Right);
        host.Press(Key.Enter);
        Assert.Equal((1, null), (presses, keys.tempHighlightedObject));
    }

    [Fact]
    public void Once_something_is_drawn_any_arrow_leads_from_the_brush_to_the_green_button()
    {
        host.Press(Key.Right);
        host.Press(Key.Enter);
        done.Interactable = true;
        // The second Enter puts the brush down, which frees the arrows to move the focus.
        host.Press(Key.Enter);

        host.Press(Key.Up);
        Assert.Equal(done.Owner, keys.tempHighlightedObject);
        host.Press(Key.Left);
        Assert.Equal(brush, keys.tempHighlightedObject);
    }

    private sealed class Paper(Func<Vector2> brush) : IKeyboardCanvas
    {
        public bool shouldDetectPaintCanvasInput { get; set; } = true;
        public int Frames { get; private set; }

        /// <summary>
        /// The edge itself counts as inside, so a brush at exactly 3 or -3 may still move.
        /// </summary>
        public bool CheckConditionToMoveBrush() => Math.Abs(brush().X) <= 3;

        public void HandlePointerEventsUsingKeyboard() => Frames++;
    }
}
