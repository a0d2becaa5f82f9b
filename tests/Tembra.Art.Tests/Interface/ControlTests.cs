/*
 * Drives the interactive controls through a headless host with taps, drags, wheel and keys, then
 * checks what was pressed and chosen. Button makes buttons that write their name to clicked, so
 * one list shows both which controls reacted and in what order. Show puts the controls in a column
 * at the top left and returns the canvas, to which dialogs and pages are added on top. Input that
 * should do nothing is part of most sequences, and its absence from the list is the proof.
 */
using Tembra.Art.Theme;
using Tembra.Engine.UI;
using Tembra.Headless;

namespace Tembra.Art.Tests.Interface;

public sealed class ControlTests : InterfaceTest
{
    /// <summary>
    /// Names in the order of their clicks. xUnit creates the class anew for each test, so it starts
    /// empty.
    /// </summary>
    private readonly List<string> clicked = [];

    /// <summary>
    /// Tab goes to a, Down to b, and the next Tab wraps round to a; Shift with Tab goes back to b.
    /// The last Enter comes with navigation off and adds nothing.
    /// </summary>
    [Fact]
    public void Keys_walk_the_usable_controls_and_press_them_unless_navigation_is_off()
    {
        var (disabled, hidden) = (Button("disabled"), Button("hidden"));
        (disabled.Interactable, hidden.Visible) = (false, false);
        Show(Button("a"), disabled, hidden, Button("b"));

        App.Tap(disabled);
        foreach (var key in new[] { Key.Tab, Key.Enter, Key.Down, Key.Space, Key.Tab, Key.Enter })
            App.Press(key);
        App.Press(Key.LeftShift, Key.Tab);
        App.Press(Key.Enter);
        Focus.NavigationEnabled = false;
        App.Press(Key.Enter);

        Assert.Equal(["a", "b", "a", "b"], clicked);
    }

    /// <summary>
    /// Tab must work inside the dialog even with navigation off. The final Enter presses the button
    /// behind without another Tab, which proves that the focus went back to it.
    /// </summary>
    [Fact]
    public void A_dialog_keeps_pointer_and_focus_and_gives_the_focus_back()
    {
        var dialog = new Dialog("Sure?") { Buttons = { Children = [Button("yes")] } };
        Show(Button("behind")).Add(dialog);
        App.Press(Key.Tab);

        Focus.NavigationEnabled = false;
        dialog.Show();
        App.Step();
        App.Tap("behind");
        // The first shows where the focus is.
        for (var tab = 0; tab < 3; tab++)
            App.Press(Key.Tab);
        App.Press(Key.Enter);
        App.Press(Key.Escape);
        Focus.NavigationEnabled = true;
        App.Press(Key.Enter);

        Assert.Equal(["yes", "behind"], clicked);
    }

    [Fact]
    public void A_press_belongs_to_the_page_on_which_it_began()
    {
        var field = new TextBox { Text = "Liam" };
        var save = Button("save");
        var page = new Modal
        {
            Children =
            [
                new Column
                {
                    Width = 400,
                    Anchor = Anchor.TopLeft,
                    Children = [save],
                },
            ],
        };
        // Added to the handler from Button, so a click is still recorded before the page goes
        // away.
        save.Clicked += () =>
        {
            page.Visible = false;
            Focus.Select(field);
        };
        Show(Button("beneath"), field).Add(page);
        App.Step();

        // Two taps on one spot, as in a double click: the first presses save and hides the page,
        // the second meets the uncovered button and must not press it.
        for (var half = 0; half < 2; half++)
            App.TapAt(TestHost.PlaceOf(App.Find("beneath")));
        Assert.Equal(["save"], clicked);

        page.Visible = true;
        Focus.Select(save);
        // Space is held down and repeats without a release. The first press moves the focus into
        // the field, and the repeats must not type blanks there.
        for (var repeat = 0; repeat < 3; repeat++)
        {
            App.Loop.Input.KeyDown(Key.Space);
            App.Type(" ");
        }
        Assert.Equal(["save", "save"], clicked);
        Assert.Equal("Liam", field.Text);
    }

    /// <summary>
    /// Position runs from 1 at the top to 0 at the end. A tap on 8, which is out of view, must
    /// neither click nor scroll.
    /// </summary>
    [Fact]
    public void A_list_scrolls_by_drag_wheel_and_focus_and_a_drag_presses_nothing()
    {
        var list = new Scroller
        {
            Height = 300,
            Children = [new Column { Children = [.. Enumerable.Range(0, 20).Select(i => Button($"{i}"))] }],
        };
        Show(list);
        App.Tap("8");
        Assert.Equal(1, list.Position);

        var start = TestHost.PlaceOf(App.Find("4"));
        App.Drag(start, start - new Vector2(0, 100));
        Assert.Equal(start.Y - 100, TestHost.PlaceOf(App.Find("4")).Y, precision: 1);
        Assert.Empty(clicked);

        App.Loop.Input.Wheel(new(0, -100));
        App.Step();
        App.Tap("19");
        Assert.Equal(0, list.Position);

        // The tap left the focus on the last button, so Tab wraps to the first and the list has to
        // scroll it into view.
        App.Press(Key.Tab);
        Assert.Equal(1, list.Position, precision: 3);
        Assert.Equal(["19"], clicked);
    }

    /// <summary>
    /// The list stands at its end when 20 buttons become one. Keeping the old offset would leave
    /// the remaining button out of reach.
    /// </summary>
    [Fact]
    public void A_list_that_shrinks_while_it_is_scrolled_shows_what_is_left()
    {
        var column = new Column { Children = [.. Enumerable.Range(0, 20).Select(i => Button($"{i}"))] };
        var list = new Scroller { Height = 300, Children = [column] };
        Show(list);
        list.Position = 0;

        column.Children = [Button("left")];
        App.Step();
        App.Tap("left");

        Assert.Equal(["left"], clicked);
    }

    [Fact]
    public void A_finger_on_a_list_clicks_nothing_once_another_has_scrolled_it_or_the_window_is_lost()
    {
        const int Thumb = 1;
        var list = new Scroller
        {
            Height = 300,
            Children = [new Column { Children = [.. Enumerable.Range(0, 20).Select(i => Button($"{i}"))] }],
        };
        Show(list);
        var (tile, input) = (TestHost.PlaceOf(App.Find("1")), App.Loop.Input);

        // Losing the window is played by ReleaseAll, which must drop the press without a click.
        input.PointerDown(tile, Thumb);
        App.Step();
        input.ReleaseAll();
        App.Step();
        Assert.Empty(clicked);

        input.PointerDown(tile, Thumb);
        App.Finger = Thumb + 1;
        // A second finger drags upwards from 4 to 1 while the thumb rests, so the thumb's release
        // must not click what has moved beneath it.
        App.Drag(TestHost.PlaceOf(App.Find("4")), tile);
        input.PointerUp(tile, Thumb);
        App.Step();
        Assert.Empty(clicked);

        // The wheel scrolls what was touched last, though no finger is over it any more.
        input.Wheel(new(0, 100));
        App.Step();
        Assert.Equal(1, list.Position);
        // Press and release arrive before a single step, and the quick tap must still count.
        input.PointerDown(tile, Thumb);
        input.PointerUp(tile, Thumb);
        App.Step();
        Assert.Equal(["1"], clicked);
    }

    [Fact]
    public void A_list_under_a_resting_finger_is_scrolled_by_other_means_and_then_by_that_finger()
    {
        var list = new Scroller
        {
            Height = 300,
            Children = [new Column { Children = [.. Enumerable.Range(0, 20).Select(i => Button($"{i}"))] }],
        };
        Show(list);
        var (tile, input) = (TestHost.PlaceOf(App.Find("1")), App.Loop.Input);
        input.PointerDown(tile, 1);
        App.Step();

        // Code moves the list under the resting finger, and the finger must not pull it back in
        // the following steps.
        list.Position = 0.5f;
        App.Step(2);
        Assert.Equal(0.5f, list.Position);

        input.PointerMove(tile - new Vector2(0, 20), 1);
        App.Step();
        input.PointerMove(tile - new Vector2(0, 40), 1);
        App.Step();
        // The drag goes on from 0.5: the range rules out both a list that ignores the finger and
        // one that jumps back to where the press began.
        Assert.InRange(list.Position, 0.3f, 0.49f);
    }

    [Fact]
    public void One_toggle_of_a_group_is_on_and_a_slider_follows_pointer_and_arrows()
    {
        var group = new ToggleGroup();
        var (slider, check) = (new SliderBar { Max = 10, WholeNumbers = true }, new CheckBox("check"));
        Show(
            new RadioButton("a") { Group = group, IsOn = true },
            new RadioButton("b") { Group = group },
            check,
            slider
        );

        // The second tap on b must not switch it off, while three taps leave the check box on.
        foreach (var name in new[] { "b", "b", "check", "check", "check" })
            App.Tap(name);
        // The drag ends far to the right of the bar, so the value stops at the maximum of 10, and
        // the Left key then takes it to 9.
        App.Drag(TestHost.PlaceOf(slider.Owner), new Vector2(900, 0));
        App.Press(Key.Left);

        Assert.Equal([false, true], group.Toggles.Select(toggle => toggle.IsOn));
        Assert.Equal((true, 9), (check.IsOn, slider.Value));
    }

    [Fact]
    public void A_dropdown_is_chosen_from_by_pointer_or_keys_and_dismissed_without_a_change()
    {
        List<int> changes = [];
        var box = new ChoiceBox { Options = ["a", "b", "c"], Changed = changes.Add };
        Show(box, Button("covered"));

        App.Tap(box);
        App.Tap("c");
        // Enter opens, Up goes from c to b, and Enter takes it. The list is then opened twice more
        // and left by Escape and by a tap elsewhere, neither of which reports a change.
        foreach (var key in new[] { Key.Enter, Key.Up, Key.Enter, Key.Enter, Key.Up, Key.Escape, Key.Enter })
            App.Press(key);
        App.TapAt(new(900, 700));

        Assert.Equal([2, 1], changes);
        Assert.Equal(("b", false), (box.Text, box.IsOpen));
        Assert.Empty(clicked);
    }

    /// <summary>
    /// Opened by code rather than by a tap, the list must not cover the button below; the spacer
    /// gives it room above.
    /// </summary>
    [Fact]
    public void A_list_that_opens_by_itself_lies_above_its_field_and_leaves_the_next_one_free()
    {
        var box = new ChoiceBox { Options = ["a", "b", "c"] };
        Show(new Spacer { Height = 300 }, box, Button("next"));

        box.Open();
        App.Tap("next");

        Assert.Equal(["next"], clicked);
    }

    [Fact]
    public void An_open_list_is_wide_enough_to_tell_long_names_apart()
    {
        const float FieldWidth = 160;
        // Aligned to the start, the label keeps its natural width instead of filling the column,
        // so it can serve as the measure for the list.
        var longName = new Label("Mariposas de la mañana 2B", TypeScale.Body) { AlignSelf = Align.Start };
        var box = new ChoiceBox { Width = FieldWidth, Options = ["Owls", longName.Text] };
        Show(longName, box);

        App.Tap(box);
        App.Step();

        Assert.True(longName.Size.X > FieldWidth);
        Assert.True(box.List!.Descendants().OfType<Label>().Last().Size.X >= longName.Size.X);
    }

    [Fact]
    public void A_date_is_picked_by_pointer_or_keys_or_typed()
    {
        var box = new DateBox { Date = new DateTime(2024, 1, 31) };
        Show(box);

        App.Tap(box);
        App.Tap("Next month");
        App.Tap("2024-02-29");
        Assert.Equal("02/29/2024", box.Text);

        App.Press(Key.Enter);
        // A year before February 29, 2024 there is only February 28. Right then gives March 1,
        // Down adds a week, and the result is March 8, 2023.
        App.Press(Key.LeftShift, Key.PageUp);
        foreach (var key in new[] { Key.Right, Key.Down, Key.Enter })
            App.Press(key);
        Assert.Equal((new DateTime(2023, 3, 8), false), (box.Date, box.IsOpen));

        // A year of three digits is not accepted: the date stays and the calendar remains open, so
        // typing can go on. 67 makes it 20267, and Backspace leaves 2026.
        App.Type("1/15/202");
        App.Press(Key.Enter);
        Assert.Equal((new DateTime(2023, 3, 8), true), (box.Date, box.IsOpen));
        App.Type("67");
        App.Press(Key.Backspace);
        App.Press(Key.Enter);
        Assert.Equal(("01/15/2026", false), (box.Text, box.IsOpen));

        App.Type("3/");
        App.Press(Key.LeftControl, Key.A);
        App.Type("2/28/2026");
        App.Press(Key.Enter);
        Assert.Equal("02/28/2026", box.Text);
    }

    /// <summary>
    /// The spacer puts the field near the middle of the stage, where the calendar fits neither
    /// above nor below.
    /// </summary>
    [Fact]
    public void A_calendar_with_no_room_above_or_below_lies_beside_its_field()
    {
        var box = new DateBox();
        Show(new Spacer { Height = 372 }, box);

        App.Tap(box);

        var arrow = World.FindAll<Button>().Single(button => button.Name == "Previous year");
        Assert.True(arrow.Bounds.Min.X > box.Bounds.Max.X);
    }

    /// <summary>
    /// Escape after a misread date brings back the former one, but after a readable date it keeps
    /// what was typed. Leaving by Tab drops a misread date.
    /// </summary>
    [Fact]
    public void A_date_that_no_calendar_has_is_reported_and_leaves_none()
    {
        List<string> misread = [];
        var box = new DateBox { Date = new DateTime(2024, 1, 31), Misread = misread.Add };
        Show(box, Button("next"));
        Focus.Select(box);

        App.Type("2/30/2022");
        App.Press(Key.Enter);
        App.Press(Key.Escape);
        Assert.Equal("01/31/2024", box.Text);

        App.Type("2/28/2022");
        App.Press(Key.Escape);
        Assert.Equal("02/28/2022", box.Text);

        App.Type("2/30/2022");
        App.Press(Key.Tab);
        Assert.Equal("", box.Text);
        Assert.Equal(["2/30/2022", "", "", "2/30/2022"], misread);
    }

    /// <summary>
    /// The button above is closer to the left one, yet Right must pick the one in the same row. A
    /// second Right finds nothing there and stays, although another button lies further right
    /// below.
    /// </summary>
    [Fact]
    public void Sideways_arrows_stay_among_what_lies_side_by_side()
    {
        var row = new Row { Gap = 250, Children = [Button("left"), Button("right")] };
        Show(
            new Row { Children = [new Spacer { Width = 150 }, Button("nearer, but above")] },
            row,
            new Spacer { Height = 300 },
            new Row { Children = [new Spacer { Width = 500 }, Button("far below")] }
        );
        Focus.Select(row.Find<Button>());

        foreach (var key in new[] { Key.Right, Key.Right, Key.Enter, Key.Down, Key.Enter })
            App.Press(key);

        Assert.Equal(["right", "far below"], clicked);
    }

    private SecondaryButton Button(string name) => new(name) { Clicked = () => clicked.Add(name) };
}
