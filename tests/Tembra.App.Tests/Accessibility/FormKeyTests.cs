/*
 * Tests keyboard, mouse and touch on form controls: text and password boxes, buttons, the choice
 * list and the date box. The constructor loads a form with the key components and writes the
 * events they raise into heard; the tests of the choice list and of the announced keys use that
 * form. The others load a small scene of their own through the same host. Input goes through the
 * host, and a test then reads the control's state, the focus or a variable that a callback has
 * set. Several results depend on how much time lies between two presses.
 */
using System.Globalization;
using Tembra.App.Spares;
using Tembra.Art.Theme;
using Tembra.Engine.UI;
using Tembra.Headless;

namespace Tembra.App.Tests.Accessibility;

public sealed class FormKeyTests : IDisposable
{
    private readonly TestHost host = new();
    /// <summary>
    /// Eleven options, "0" to "10", so an option's text is also its index, and the list is long
    /// enough to scroll.
    /// </summary>
    private readonly ChoiceBox choice = new()
    {
        Name = "Choice",
        Options = [.. Enumerable.Range(0, 11).Select(n => $"{n}")],
    };
    private readonly List<string> heard = [];

    public FormKeyTests()
    {
        var (email, password) = (new TextBox { Name = "Email" }, new TextBox { Name = "Password" });
        host.Load(() =>
        {
            var form = new SceneObject("Form");
            form.Add(new Canvas { Children = [new Column { Children = [email, password, choice] }] });
            form.Add(new TabManager { firstSelection = password });
            form.Add(new KeyFunctionality());
            form.Add(new NavigationArrow());
            form.Add(new UpDownArrowManager());
        });
        // The name is read while the event is raised, so the entries also show whether the focus
        // had moved by then.
        TabManager.OnFocusChange += () => heard.Add($"now {Focus.Selected?.Name}");
        TabManager.leftRightShift += () => heard.Add($"back from {Focus.Selected?.Name}");
        TabManager.OnSubmit += () => heard.Add("submit");
        TabManager.OnBackButton += () => heard.Add("back");
        TabManager.OnControlButton += () => heard.Add("control");
        KeyFunctionality.spaceBarSelection += () => heard.Add("space");
        KeyFunctionality.deleteBackSelection += () => heard.Add("delete");
        NavigationArrow.ChangeNavigation += () => heard.Add("sideways");
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void Tab_goes_from_field_to_field_and_Right_to_the_eye_of_a_password()
    {
        var (password, next) = (new PasswordBox { Text = "secret" }, new TextBox { Name = "Next" });
        host.Load(() =>
            new SceneObject("Form").Add(new Canvas { Children = [new Column { Children = [password, next] }] })
        );
        Focus.Select(password);

        // Right reaches the eye, and Enter there uncovers the text. Tab later goes straight from
        // the password to the next field, without a stop at the eye.
        host.Press(Key.Right);
        host.Press(Key.Enter);
        Assert.Equal("secret", password.ShownText);
        host.Press(Key.Left);
        Assert.True(password.IsFocused);
        host.Press(Key.Tab);
        Assert.Equal("Next", Focus.Selected?.Name);
    }

    [Fact]
    public void After_a_press_on_the_eye_Enter_submits_the_password()
    {
        var submitted = false;
        var password = new PasswordBox { Text = "secret", Submitted = () => submitted = true };
        host.Load(() => new SceneObject("Form").Add(new Canvas { Children = [password] }));

        host.Tap(password.ShowToggle);
        host.Press(Key.Enter);

        // Reached by a tap, the eye must not keep the Enter key. If it did, Enter would cover the
        // text again and submit nothing.
        Assert.Equal((true, "secret"), (submitted, password.ShownText));
    }

    [Fact]
    public void After_the_mouse_the_first_Tab_or_Enter_only_shows_where_the_focus_is()
    {
        var pressed = 0;
        var (first, second) = (new PrimaryButton("First"), new PrimaryButton("Second"));
        first.Clicked = () => pressed++;
        host.Load(() =>
            new SceneObject("Page").Add(new Canvas { Children = [new Column { Children = [first, second] }] })
        );
        // The tap makes the mouse the last thing used, so the first key after it is spent on
        // showing the focus. Only the second Tab moves on, and only the second Enter presses.
        host.Tap(second);
        Focus.Select(first);

        host.Press(Key.Tab);
        Assert.True(first.IsFocused);
        host.Press(Key.Tab);
        Assert.True(second.IsFocused);

        host.Tap(second);
        Focus.Select(first);
        host.Press(Key.Enter);
        Assert.Equal(0, pressed);
        host.Press(Key.Enter);
        Assert.Equal(1, pressed);
    }

    [Fact]
    public void A_double_click_marks_nothing_in_the_field_that_follows()
    {
        var field = new TextBox { Text = "Amara", Visible = false };
        var button = new PrimaryButton("Amara") { Width = 280 };
        button.Clicked = () =>
        {
            (button.Visible, field.Visible) = (false, true);
            Focus.Select(field);
        };
        host.Load(() => new SceneObject("Page").Add(new Canvas { Children = [button, field] }));
        var place = TestHost.PlaceOf(button.Owner) - new Vector2(100, 0);

        // The first tap swaps the button for the field, and the second lands on the field at the
        // same place. Had the two marked the word there, the typed x would replace "Amara" instead
        // of following it.
        host.TapAt(place);
        host.TapAt(place);
        host.Type("x");

        Assert.Equal("Amarax", field.Text);
    }

    [Fact]
    public void A_double_click_opens_a_list_and_the_next_click_beside_it_closes_it()
    {
        var place = TestHost.PlaceOf(choice.Owner);

        host.TapAt(place);
        // The second tap comes at once and must not undo the first. After a second's pause, a tap
        // at the same place counts by itself and closes the list.
        host.TapAt(place);
        Assert.True(choice.IsOpen);
        host.Run(1);
        host.TapAt(place);
        Assert.False(choice.IsOpen);

        // A tap on a touchpad is over within a frame.
        foreach (var isOpen in new[] { true, false })
        {
            host.Run(1);
            // Down and up both arrive before the next step, so the box gets the whole tap in one
            // frame. The pause above keeps it from counting as a double tap.
            host.Loop.Input.PointerDown(place);
            host.Loop.Input.PointerUp(place);
            host.Step();
            Assert.Equal(isOpen, choice.IsOpen);
        }
    }

    [Fact]
    public void Two_quick_Enters_open_a_list_or_choose_from_it_but_not_both()
    {
        Focus.Select(choice);
        PressTwice();
        Assert.True(choice.IsOpen);

        host.Press(Key.Down);
        host.Run(1);
        // The first Enter chooses option 1 and closes the list; the second must not open it again.
        PressTwice();
        Assert.Equal((false, 1), (choice.IsOpen, choice.Value));

        // Sends the key events itself, with one step after each, so that both presses fall within
        // four frames.
        void PressTwice()
        {
            for (var press = 0; press < 2; press++)
            {
                host.Loop.Input.KeyDown(Key.Enter);
                host.Step();
                host.Loop.Input.KeyUp(Key.Enter);
                host.Step();
            }
        }
    }

    [Fact]
    public void What_the_arrows_choose_from_a_long_list_is_in_view()
    {
        choice.Open();
        foreach (var (key, chosen) in new[] { (Key.Down, choice.Options[^1]), (Key.Up, choice.Options[0]) })
        {
            // Starts at 1 because ten presses lead from the first of eleven options to the last,
            // and ten back again.
            for (var press = 1; press < choice.Options.Count; press++)
                host.Press(key);

            var (line, list) = (host.Find(chosen).Require<Button>(), choice.List!);
            // The line must lie wholly inside the list, with one unit of slack at either edge: its
            // top no higher than the list's, its bottom no lower.
            Assert.InRange(line.CornerIn(list).Y, -1, list.Size.Y - line.Size.Y + 1);
        }
    }

    [Fact]
    public void An_open_list_takes_neither_the_choice_from_Tab_nor_the_press_from_a_button()
    {
        var saved = -1;
        var save = new PrimaryButton("Save") { Anchor = Anchor.BottomRight, Clicked = () => saved = choice.Value };
        host.Find("Form").Require<Canvas>().Add(save);
        // With -1, no option is chosen. Tab closes the list and must leave it so, while after Down
        // below it keeps the option that the arrow reached.
        choice.Value = -1;
        choice.Open();
        host.Press(Key.Tab);
        Assert.Equal((false, -1), (choice.IsOpen, choice.Value));

        choice.Value = 0;
        choice.Open();
        host.Press(Key.Down);
        host.Press(Key.Tab);
        Assert.Equal((false, 1), (choice.IsOpen, choice.Value));

        choice.Open();
        // One tap does both: it closes the list and presses the button, which reads the value 1.
        host.Tap(save);
        Assert.Equal((false, 1), (choice.IsOpen, saved));

        host.Tap(choice);
        host.Press(Key.Down);
        // Down has moved the choice from 1 to 2. What was saved is checked only after the second
        // tap.
        host.Tap(save);
        host.Tap(save);
        Assert.Equal(2, saved);
    }

    [Fact]
    public void Backspace_corrects_a_date_instead_of_leaving_the_page()
    {
        var date = new DateBox { Date = new DateTime(2022, 3, 4) };
        host.Load(() => new SceneObject("Form").Add(new Canvas { Children = [date] }));
        Focus.Select(date);
        Assert.True(Focus.IsTyping);

        // Backspace takes the last digit of the year, 2022 to 202, and the typed 1 makes it 2021.
        // Enter then takes the date and closes the calendar.
        host.Press(Key.Backspace);
        host.Type("1");
        host.Press(Key.Enter);

        Assert.Equal((new DateTime(2021, 3, 4), false), (date.Date, date.IsOpen));
    }

    /// <summary>
    /// Right moves from the 4th to the 5th. Tab and Enter keep that and report it through
    /// DayChosen; Escape goes back to the 4th and reports nothing, so the null remains.
    /// </summary>
    [Theory]
    [InlineData(Key.Tab, 5, 5)]
    [InlineData(Key.Enter, 5, 5)]
    [InlineData(Key.Escape, 4, null)]
    public void The_arrows_move_a_date_and_Escape_takes_it_back(Key key, int day, int? chosen)
    {
        int? heard = null;
        var date = new DateBox { Date = new DateTime(2022, 3, 4), DayChosen = given => heard = given.Day };
        host.Load(() =>
            new SceneObject("Form").Add(new Canvas { Children = [new Column { Children = [date, new TextBox()] }] })
        );
        date.Open();

        host.Press(Key.Right);
        host.Press(key);

        Assert.Equal((day, chosen, false), (date.Date!.Value.Day, heard, date.IsOpen));
    }

    [Theory]
    [InlineData("2022-05-01", "Su")]
    [InlineData("2022-10-01", "Sa")]
    [InlineData("2024-02-29", "Th")]
    public void A_day_of_the_calendar_stands_under_its_weekday(string day, string weekday)
    {
        var date = new DateBox { Date = DateTime.Parse(day, CultureInfo.InvariantCulture) };
        host.Load(() => new SceneObject("Form").Add(new Canvas { Children = [date] }));

        date.Open();
        host.Step();

        // Days are found by their date as an object's name and headings by their text. Both must
        // stand at the same place across, to within 1.
        var heading = World.FindAll<Label>().Single(label => label.Text == weekday);
        Assert.Equal(TestHost.PlaceOf(heading.Owner).X, TestHost.PlaceOf(host.Find(day)).X, tolerance: 1);
    }

    /// <summary>
    /// Slashes and dashes are read with the month first, and the year 21 as 2021. A text that makes
    /// no date clears the old one instead of keeping it.
    /// </summary>
    [Theory]
    [InlineData("13/45/2022", null)]
    [InlineData("5/", null)]
    [InlineData("5/1/21", "2021-05-01")]
    [InlineData("5-1-2021", "2021-05-01")]
    [InlineData("2021-05-01", "2021-05-01")]
    public void A_typed_date_is_taken_by_the_press_that_saves_it_and_one_that_means_none_leaves_none(
        string typed,
        string? day
    )
    {
        // Starts as an empty text, not null, so a null at the end proves that the button was
        // pressed and found no date.
        var saved = "";
        var date = new DateBox { Date = new DateTime(2022, 3, 4) };
        var save = new PrimaryButton("Save")
        {
            Anchor = Anchor.BottomRight,
            Clicked = () => saved = date.Date?.ToString("yyyy-MM-dd"),
        };
        host.Load(() => new SceneObject("Form").Add(new Canvas { Children = [date, save] }));

        host.Tap(date);
        host.Type(typed);
        host.Tap(save);

        Assert.Equal(day, saved);
    }

    /// <summary>
    /// The finger goes down on the button, which takes the focus and thereby hides the message, so
    /// the column closes up and the button moves. A finger that stays still has pressed it; one
    /// that moved by 60 has not.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(60, 0)]
    public void A_button_that_slips_from_under_a_still_finger_is_pressed(float moved, int presses)
    {
        var pressed = 0;
        var (message, save) = (new Label("No", TypeScale.Title), new PrimaryButton("Save"));
        (save.Clicked, save.FocusChanged) = (() => pressed++, _ => message.Visible = false);
        host.Load(() =>
            new SceneObject("Form").Add(new Canvas { Children = [new Column { Children = [message, save] }] })
        );
        // Only 2 inside the button's edge, so that even a small shift takes the button away from
        // the finger.
        var place = TestHost.PlaceOf(save.Owner) + new Vector2(0, save.Size.Y / 2 - 2);

        host.Loop.Input.PointerDown(place);
        // Two steps let the message vanish and the button move before the finger is lifted.
        host.Step(2);
        host.Loop.Input.PointerUp(place + new Vector2(0, moved));
        host.Step();

        Assert.Equal(presses, pressed);
    }

    [Fact]
    public void A_day_pressed_in_the_calendar_counts_more_than_what_was_typed()
    {
        var date = new DateBox { Date = new DateTime(2022, 3, 4) };
        host.Load(() => new SceneObject("Form").Add(new Canvas { Children = [date] }));
        host.Tap(date);
        // Left unfinished by any key. Read by itself it would mean the 1st, so the 14th below can
        // only come from the tap.
        host.Type("3/1");

        host.Tap("2022-03-14");

        Assert.Equal(new DateTime(2022, 3, 14), date.Date);
    }

    /// <summary>
    /// The password has the focus at first. With Shift the "back" event comes before the focus
    /// moves and "now" after it. Space and Backspace each raise two events, in this order, and the
    /// right Control key raises none.
    /// </summary>
    [Theory]
    [InlineData("now Choice", Key.Tab)]
    [InlineData("back from Password, now Email", Key.LeftShift, Key.Tab)]
    [InlineData("submit, space", Key.Space)]
    [InlineData("back, delete", Key.Backspace)]
    [InlineData("control", Key.LeftCommand)]
    [InlineData("", Key.RightControl)]
    [InlineData("sideways", Key.Left)]
    public void Keys_are_announced(string events, params Key[] keys)
    {
        host.Press(keys);
        Assert.Equal(events, string.Join(", ", heard));
    }

    [Fact]
    public void Tab_with_nothing_selected_only_takes_the_first_selection()
    {
        Focus.Select(null);
        host.Press(Key.Tab, Key.Enter);

        Assert.Equal("Password", Focus.Selected?.Name);
        // Neither a change of focus nor a submit is announced, although Enter was pressed along
        // with Tab.
        Assert.Empty(heard);
    }

    [Fact]
    public void The_arrows_scroll_a_tapped_dropdown_by_one_option()
    {
        // Ordinary navigation by arrows is off, so that the scrolling is left to DropdownClicked.
        Focus.NavigationEnabled = false;
        choice.Owner.Add(new DropdownClicked());
        host.Tap(choice);
        host.Press(Key.Down);
        host.Press(Key.Down);

        // Eleven options leave ten steps of 0.1 between the ends, so two presses lead from 1 to
        // 0.8.
        Assert.Equal(0.8f, choice.List!.Position, 0.01f);
    }
}
