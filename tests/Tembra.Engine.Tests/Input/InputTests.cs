/*
 * Feeds pointer and key events into the host's input and checks what the objects in the scene make
 * of them. Events only queue up until Host.Step runs a frame, after which the Diary holds what
 * each watched object was told, in order. Target and Place set up the objects and empty the Diary,
 * so they have to come before the input under test. Load and Switch are components that react to a
 * press, the one by being carried, the other by a lasting effect. At the camera's starting size,
 * 80 pixels are one world unit.
 */
using Tembra.Headless;

namespace Tembra.Engine.Tests.Input;

public sealed class InputTests : EngineTest
{
    /// <summary>
    /// The screen point of the world's origin while the camera is where it starts, and so of a
    /// fresh Target.
    /// </summary>
    private static readonly Vector2 Middle = Screen.Size / 2;

    [Fact]
    public void A_click_within_one_frame_reports_the_tap_before_the_release_and_a_drag_away_no_tap()
    {
        Target("card");
        Host.Loop.Input.PointerDown(Middle);
        Host.Loop.Input.PointerUp(Middle);
        // Press and release are both waiting when this single frame runs, so neither may swallow
        // the other.
        Host.Step();
        AssertDiary("card press, card tap, card release");

        Host.Drag(Middle, Vector2.Zero);
        AssertDiary("card press, card release");
    }

    [Fact]
    public void What_slips_away_under_a_finger_that_stays_has_been_tapped()
    {
        var fish = Target("fish");
        Host.Loop.Input.PointerDown(Middle);
        Host.Step();
        // The fish is gone from under the finger when it lifts. The tap still counts because the
        // finger itself has not moved, unlike in a drag away.
        fish.Position = new(3, 0);
        Host.Loop.Input.PointerUp(Middle);
        AssertDiaryAfterFrame("fish press, fish tap, fish release");
    }

    [Fact]
    public void The_pointer_reaches_what_is_drawn_on_top_unless_a_mask_hides_it()
    {
        var window = new SceneObject("window");
        // Order 5 keeps this one on top although the other is created later at the same place.
        Target("front", window).Require<SpriteRenderer>().Order = 5;
        Target("back");
        Assert.Equal("front", Pointer.ObjectAt(Middle)?.Name);

        // The mask's area leaves out the origin, so its child "front" is hidden at Middle and no
        // longer catches the pointer there.
        window.Add(new Mask { Area = new Bounds(new(0.2f, -1), new(1, 1)) });
        Assert.Equal("back", Pointer.ObjectAt(Middle)?.Name);
    }

    [Fact]
    public void A_moved_camera_shifts_the_world_but_not_screen_space()
    {
        var (tree, button) = (Target("tree"), Target("button"));
        button.ScreenSpace = true;
        Camera.Main.Owner.Position = new(2, 0);

        // The camera moved 2 units to the right, so the tree appears 2 * 80 = 160 pixels further
        // left, while the button stays at Middle.
        Assert.Equal(Middle - new Vector2(160, 0), TestHost.PlaceOf(tree));
        Assert.Same(tree, Pointer.ObjectAt(TestHost.PlaceOf(tree)));
        Assert.Same(button, Pointer.ObjectAt(Middle));
    }

    [Fact]
    public void Beside_a_resting_hand_two_fingers_tap_at_once_but_never_the_same_thing()
    {
        var (left, right) = (Place(Target("left"), -2), Place(Target("right"), 2));
        var input = Host.Loop.Input;

        // At x = -20 this finger touches neither target. It stays down throughout and must not
        // keep the others from pressing.
        input.PointerDown(new(-20, 400), finger: 1);
        input.PointerDown(left, finger: 2);
        // Finger 2 already holds "left", so finger 3 gets neither a press here nor a tap when it
        // lifts.
        input.PointerDown(left, finger: 3);
        input.PointerDown(right, finger: 4);
        input.PointerUp(left, finger: 3);
        AssertDiaryAfterFrame("left press, right press");
        input.PointerUp(left, finger: 2);
        input.PointerUp(right, finger: 4);
        AssertDiaryAfterFrame("left tap, left release, right tap, right release");
    }

    [Fact]
    public void While_one_finger_carries_something_the_others_press_nothing()
    {
        var (stone, card) = (Target("stone"), Place(Target("card"), 3));
        var load = stone.Add(new Load());
        var input = Host.Loop.Input;

        input.PointerDown(Middle, finger: 1);
        input.PointerMove(Middle + new Vector2(80, 0), finger: 1);
        input.PointerDown(card, finger: 2);
        input.PointerMove(card, finger: 2);
        input.PointerUp(card, finger: 2);
        // Finger 2 went down, moved and lifted over the card within this frame, but the stone was
        // in hand and had moved, so the card hears nothing.
        AssertDiaryAfterFrame("stone press");
        Assert.Equal(Vector2.UnitX, stone.Position);

        // What has been taken out of the hand is in nobody's way.
        load.IsCarried = false;
        input.PointerDown(card, finger: 2);
        AssertDiaryAfterFrame("card press");
    }

    [Fact]
    public void What_a_hand_only_rests_on_is_put_down_for_another_or_after_a_while_and_taken_up_once_it_is_moved()
    {
        var (stone, card) = (Target("stone"), Place(Target("card"), 3));
        stone.Add(new Load());
        var input = Host.Loop.Input;

        input.PointerDown(Middle, finger: 1);
        // One pixel each way is too little to count as carrying. The press on the card therefore
        // cancels the stone's and goes through, where the 80 pixels of the test above would have
        // blocked it.
        input.PointerMove(Middle + Vector2.One, finger: 1);
        input.PointerDown(card, finger: 2);
        input.PointerUp(card, finger: 2);
        AssertDiaryAfterFrame("stone press, stone cancel, card press, card tap, card release");
        Assert.Equal(Vector2.Zero, stone.Position);

        // The two rounds start from different cancels: the first after the press on the card, the
        // second after the long rest at the end of the first. Either way the finger is still down,
        // and moving it presses the stone anew.
        for (var lift = 0; lift < 2; lift++)
        {
            input.PointerMove(Middle + new Vector2(80, 0), finger: 1);
            AssertDiaryAfterFrame("stone press");
            Assert.Equal(Vector2.UnitX, stone.Position);
            input.PointerUp(Middle, finger: 1);
            AssertDiaryAfterFrame("stone tap, stone release");

            input.PointerDown(Middle, finger: 1);
            // Four seconds without movement are enough for the stone to be put down while the
            // finger stays.
            Host.Run(4);
            AssertDiary("stone press, stone cancel");
        }
        // The press was cancelled already, so lifting the finger adds neither a tap nor a release.
        input.PointerUp(Middle, finger: 1);
        AssertDiaryAfterFrame("");
    }

    /// <summary>One finger rests on a stone, and takes up a card as it slides. Then that touch was none.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void What_another_hand_held_is_at_home_before_a_press_and_stays_there(bool byKey)
    {
        var (stone, card) = (Target("stone"), Place(Target("card"), 3));
        stone.Add(new Load());
        // Place gave back only a screen point, so the card itself is looked up there.
        Pointer.ObjectAt(card)!.Add(new Load());
        var input = Host.Loop.Input;

        input.PointerDown(card, finger: 1);
        Host.Step();
        if (byKey)
            Pointer.TakeByKey(stone);
        else
            input.PointerDown(Middle, finger: 2);
        Host.Step();
        // Finger 1, which rested on the card, slides one unit and then has its touch taken back.
        // The assertion is about the stone, which must be unmoved, out of the hand and back at
        // scale 1, although Load doubles the scale on a press.
        input.PointerMove(card + new Vector2(80, 0), finger: 1);
        input.PointerTakenBack(finger: 1);
        Host.Step();

        Assert.Equal((Vector2.Zero, Vector2.One, false), (stone.Position, stone.Scale, stone.IsInHand));
    }

    [Fact]
    public void A_touch_that_is_taken_back_leaves_everything_as_if_it_had_never_begun()
    {
        var (stone, sign) = (Target("stone"), new SceneObject("sign"));
        var load = stone.Add(new Load { Sign = sign });
        var waving = new AnimationClip("wave", 1, ClipEnd.Loop);
        var motion = sign.Add(new Animator { States = new AnimationSet().With(waving) });
        motion.Play(waving.Name);

        Carry();
        // Load has no handler for a cancel, so the engine has to restore the position, the scale
        // and the sign. The animator must also still be in its looping state after the sign was
        // switched off and on.
        Host.Loop.Input.PointerTakenBack(finger: 1);
        AssertDiaryAfterFrame("stone press, stone cancel");
        Assert.Equal((Vector2.Zero, Vector2.One), (stone.Position, stone.Scale));
        Assert.Equal((true, waving.Name, false), (sign.Active, motion.CurrentState, load.IsCarried));
    }

    [Fact]
    public void What_the_game_has_changed_since_the_press_stays_when_the_touch_is_taken_back()
    {
        var (stone, sign) = (Target("stone"), new SceneObject("sign"));
        var load = stone.Add(new Load { Sign = sign });

        Carry();
        // These two values change after the press and are kept at 0.5, while the sign's Active,
        // which the press itself changed, goes back to true.
        sign.Opacity = 0.5f;
        stone.Require<SpriteRenderer>().Alpha = 0.5f;
        Host.Loop.Input.PointerTakenBack(finger: 1);
        Host.Step();
        Assert.Equal((true, 0.5f, 0.5f), (sign.Active, sign.Opacity, stone.Require<SpriteRenderer>().Alpha));

        // What it has taken out of the hand lies where the game has put it.
        Carry();
        (load.IsCarried, stone.Position) = (false, new(3, 0));
        // The load left the hand before this, so nothing is undone: the stone stays at 3 and the
        // sign stays inactive, as OnPress left it.
        Host.Loop.Input.PointerTakenBack(finger: 1);
        Host.Step();
        Assert.Equal((new Vector2(3, 0), false), (stone.Position, sign.Active));
    }

    [Fact]
    public void A_tap_on_what_has_to_be_carried_ends_in_a_cancel_for_all_that_belongs_to_it()
    {
        var stone = Target("stone");
        stone.Add(new Load { HasToMove = true });

        Host.TapAt(Middle);
        AssertDiary("stone press, stone tap, stone cancel");
        // Going out 80 pixels but ending only 20 from the start counts as not carried, so it ends
        // like the plain tap. Ending 80 away, as in the next drag, gives a release.
        Host.Drag(Middle, Middle + new Vector2(80, 0), Middle + new Vector2(20, 0));
        AssertDiary("stone press, stone tap, stone cancel");
        Host.Drag(Middle, Middle + new Vector2(80, 0));
        AssertDiary("stone press, stone tap, stone release");
    }

    [Fact]
    public void A_button_that_is_no_longer_pressed_looks_so_but_what_it_did_when_pressed_stays_done()
    {
        var (button, lamp) = (Target("button"), new SceneObject("lamp") { Active = false });
        button.Add(new Switch { Lamp = lamp });

        Host.Loop.Input.PointerDown(Middle, finger: 1);
        Host.Step();
        Host.Loop.Input.PointerTakenBack(finger: 1);
        Host.Step();

        // Only the look is reset. Switch never sets IsInHand, and the lamp it lit stays lit,
        // whereas a Load's sign would be restored.
        Assert.Equal((Vector2.One, true), (button.Scale, lamp.Active));
    }

    [Fact]
    public void Nothing_is_hovered_where_a_finger_has_been_lifted()
    {
        Target("card");
        Host.Loop.Input.PointerDown(Middle, finger: 1);
        Host.Loop.Input.PointerUp(Middle, finger: 1);
        Host.Step();
        Assert.Null(Pointer.Hovered);

        // Without a finger number this is the default pointer, which hovers without being pressed.
        Host.Loop.Input.PointerMove(Middle);
        Host.Step();
        Assert.Equal("card", Pointer.Hovered?.Name);
    }

    [Fact]
    public void A_held_key_goes_down_once_and_losing_the_window_lets_it_go()
    {
        Host.Loop.Input.KeyDown(Key.Right);
        Host.Step();
        Assert.True(Keyboard.WentDown(Key.Right));

        // No key-up came in between, so this is a repeat: WentDown stays false while Horizontal
        // remains 1.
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

    /// <summary>
    /// Leaves finger 1 down and the frame done, so the caller decides how the touch ends.
    /// </summary>
    private void Carry()
    {
        Host.Loop.Input.PointerDown(Middle, finger: 1);
        Host.Loop.Input.PointerMove(Middle + new Vector2(80, 0), finger: 1);
        Host.Step();
    }

    /// <summary>
    /// Steps before asking for the screen point so that the move has taken effect, and drops
    /// whatever the Diary gathered until then.
    /// </summary>
    private Vector2 Place(SceneObject thing, float x)
    {
        thing.Position = new(x, 0);
        Host.Step();
        Diary.Clear();
        return TestHost.PlaceOf(thing);
    }

    private void AssertDiaryAfterFrame(string expected)
    {
        Host.Step();
        AssertDiary(expected);
    }

    /// <summary>
    /// The frame makes the new object known to the pointer before any input arrives, and clearing
    /// the Diary keeps its start out of the assertions.
    /// </summary>
    private SceneObject Target(string name, SceneObject? parent = null)
    {
        var thing = Watched(name, parent);
        thing.Add(new SpriteRenderer());
        thing.Add(new BoxCollider());
        Host.Step();
        Diary.Clear();
        return thing;
    }

    private sealed class Load : Component
    {
        /// <summary>Goes once the load has been picked up.</summary>
        public SceneObject? Sign { get; init; }

        public bool HasToMove { get; init; }

        public bool IsCarried
        {
            get => IsInHand;
            set => IsInHand = value;
        }

        /// <summary>
        /// When true, a touch that ends without real movement is cancelled instead of released.
        /// </summary>
        protected override bool NeedsCarrying => HasToMove;

        protected override void OnPress()
        {
            (IsInHand, Owner.Scale) = (true, new Vector2(2));
            Sign?.Active = false;
        }

        /// <summary>
        /// Assigns the position to itself when not in hand, so a load taken out of the hand stays
        /// where it was put.
        /// </summary>
        protected override void OnDrag() => Owner.Position = IsInHand ? Pointer.Position : Owner.Position;

        protected override void OnRelease() => IsInHand = false;
    }

    private sealed class Switch : Component
    {
        public required SceneObject Lamp { get; init; }

        protected override void OnPress() => (Owner.Scale, Lamp.Active) = (new Vector2(0.9f), true);

        protected override void OnRelease() => Owner.Scale = Vector2.One;
    }
}
