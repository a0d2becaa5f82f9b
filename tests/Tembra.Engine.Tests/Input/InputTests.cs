using Tembra.Headless;

namespace Tembra.Engine.Tests.Input;

public sealed class InputTests : EngineTest
{
    private static readonly Vector2 Middle = Screen.Size / 2;

    [Fact]
    public void A_click_within_one_frame_reports_the_tap_before_the_release_and_a_drag_away_no_tap()
    {
        Target("card");
        Host.Loop.Input.PointerDown(Middle);
        Host.Loop.Input.PointerUp(Middle);
        Host.Step();
        AssertDiary("card press, card tap, card release");

        Host.Drag(Middle, Vector2.Zero);
        AssertDiary("card press, card release");
    }

    [Fact]
    public void The_pointer_reaches_what_is_drawn_on_top_unless_a_mask_hides_it()
    {
        var window = new SceneObject("window");
        Target("front", window).Require<SpriteRenderer>().Order = 5;
        Target("back");
        Assert.Equal("front", Pointer.ObjectAt(Middle)?.Name);

        window.Add(new Mask { Area = new Bounds(new(0.2f, -1), new(1, 1)) });
        Assert.Equal("back", Pointer.ObjectAt(Middle)?.Name);
    }

    [Fact]
    public void A_moved_camera_shifts_the_world_but_not_screen_space()
    {
        var (tree, button) = (Target("tree"), Target("button"));
        button.ScreenSpace = true;
        Camera.Main.Owner.Position = new(2, 0);

        Assert.Equal(Middle - new Vector2(160, 0), TestHost.PlaceOf(tree));
        Assert.Same(tree, Pointer.ObjectAt(TestHost.PlaceOf(tree)));
        Assert.Same(button, Pointer.ObjectAt(Middle));
    }

    [Fact]
    public void A_second_finger_neither_presses_nor_ends_the_first_one()
    {
        Target("card");
        Host.Loop.Input.PointerDown(Middle, finger: 1);
        Host.Loop.Input.PointerDown(Middle, finger: 2);
        Host.Loop.Input.PointerUp(Middle, finger: 2);
        Host.Step();

        AssertDiary("card press");
        Assert.True(Pointer.IsDown);
    }

    [Fact]
    public void A_held_key_goes_down_once_and_losing_the_window_lets_it_go()
    {
        Host.Loop.Input.KeyDown(Key.Right);
        Host.Step();
        Assert.True(Keyboard.WentDown(Key.Right));

        Host.Loop.Input.KeyDown(Key.Right);
        Host.Step();
        Assert.Equal(
            (false, true, 1f),
            (Keyboard.WentDown(Key.Right), Keyboard.Strokes[0].IsRepeat, Keyboard.Horizontal)
        );

        Host.Loop.Input.ReleaseAll();
        Host.Step();
        Assert.Equal((true, 0f), (Keyboard.WentUp(Key.Right), Keyboard.Horizontal));
    }

    private SceneObject Target(string name, SceneObject? parent = null)
    {
        var thing = Watched(name, parent);
        thing.Add(new SpriteRenderer());
        thing.Add(new BoxCollider());
        Host.Step();
        Diary.Clear();
        return thing;
    }
}
