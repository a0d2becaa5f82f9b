/*
 * Drives what lies above the screens: the grown-up gate, the waiting canvas, documents, pop-ups,
 * the download notice and the loading bar. A test first brings the application of ScreenTest up
 * with App.Start, SignIn or a similar call, then opens an overlay and reads its visible state.
 * Input goes through App.Tap and App.Press, after which the result can be read, or through Strike
 * where several keys have to wait for one frame. What passes the gate shows in Opened or in a
 * callback.
 */
using Tembra.App.Screens.Overlay;
using Tembra.Engine.UI;
using Tembra.Headless;
using Tembra.Playtesting;
using Tembra.Server;

namespace Tembra.App.Tests.Screens;

public sealed class OverlayTests : ScreenTest
{
    [Fact]
    public void The_portal_opens_signed_in_only_behind_the_gate_and_its_address_is_not_logged()
    {
        var build = Json.Copy(BuildSettings.Load());
        // A fixed order makes the failed try below certain: 2 is right, and 3 then comes where 4
        // was due.
        build.gatePressOrder = [2, 4, 3, 1];
        Host.Current.Provide(build);
        App.SignIn(DemoSchool.ParentEmail);
        Constants.TEMBRA_VIEW_REPORTS_URL = "https://portal.example/{$token_id}";
        App.Router.GoToParentChildValidationState(UserChildValidation.ChildValidationState.NO_CHILD_STATE);
        App.Step();

        App.Tap("Go to Orvalis");
        AssertShown("two, four, three, one");
        App.Tap("Gate 2");
        App.Tap("Gate 3");
        // One wrong number ends the try after two presses of four, so the next one has to begin at
        // the link again.
        Assert.False(App.Overlay.parentalGateController.Visible);
        Assert.Empty(Opened);

        App.Tap("Go to Orvalis");
        App.PassGrownUpGate();
        // The comparison takes in the whole list, so the failed try must not have opened anything
        // late either.
        Assert.Equal(["https://portal.example/" + StoredSignIn.Token], Opened);
        Assert.DoesNotContain(App.Logged.Entries, entry => entry.Text.Contains(StoredSignIn.Token));
    }

    /// <summary>
    /// The gate has to outlast 200 + 94 = 294 of time in view, although 600 more pass while the
    /// window cannot be seen and another 600 in a single step.
    /// </summary>
    [Fact]
    public void A_gate_that_nobody_passes_does_not_block_the_sign_in_after_the_time_out()
    {
        App.SignIn(DemoSchool.ParentEmail);
        App.Router.GoToParentChildValidationState(UserChildValidation.ChildValidationState.NO_CHILD_STATE);
        App.Step();
        App.Tap("Go to Orvalis");

        App.FrameTime = 0.5;
        App.Run(200);
        WindowFocus.Current.CanBeSeen = false;
        App.Run(600);
        WindowFocus.Current.CanBeSeen = true;
        const int asleep = 600;
        // A device that slept hands the loop the whole gap at once, unlike the many frames that
        // Run makes of the same time.
        App.Loop.Step(asleep);
        App.Run(94);
        Assert.True(App.Overlay.parentalGateController.Visible);
        // Nobody touches the gate from here on, so only the time-out can lead to the login state,
        // and the gate has to go with it.
        App.Reach(UIState.loginState);
        Assert.False(App.Overlay.parentalGateController.Visible);
    }

    [Fact]
    public void Whoever_stops_waiting_leaves_the_others_their_message_until_a_screen_is_entered()
    {
        var waiting = App.Start().Overlay.blackCanvas;
        var first = App.Overlay.ShowWaiting();
        App.Overlay.ShowSyncing().Dispose();
        // The later message went with its handle; the earlier one is still held and comes back.
        Assert.Equal((true, "Please wait..."), (waiting.Visible, waiting.Text));

        App.Router.GoToResetPassword();
        Assert.False(waiting.Visible);

        // Entering a screen cleared the canvas while "first" was still undisposed. Its late
        // Dispose must not take down the message that a new caller has put up since.
        App.Overlay.ShowSyncing();
        first.Dispose();
        Assert.True(waiting.Visible);
    }

    [Fact]
    public void A_wait_takes_all_touches_at_once_and_is_seen_only_if_it_lasts()
    {
        var screen = App.OpenSignIn().Overlay.blackCanvas.Owner;
        using (App.Overlay.ShowSyncing())
        {
            // The tap falls on a canvas that is still transparent and must be swallowed all the
            // same. Opacity is 0 after 0.2 and has reached 1 after another 0.4, so short waits
            // cause no flicker.
            App.Tap("Privacy Policy");
            App.Run(0.2);
            Assert.Equal((false, 0), (App.Overlay.privatePolicy.Visible, screen.Opacity));
            App.Run(0.4);
            Assert.Equal(1, screen.Opacity);
        }

        // The delay starts over for a new wait: the last one ended at opacity 1, and this one must
        // not begin there.
        using var next = App.Overlay.ShowSyncing();
        App.Step();
        Assert.Equal(0, screen.Opacity);
    }

    [Fact]
    public void The_arrows_go_round_the_gates_numbers_and_down_to_cancel()
    {
        App.Start();
        var (gate, cancelled) = (App.Overlay.parentalGateController, 0);
        // Setting the success action is also what brings the gate up here; no separate call shows
        // it.
        gate.SetParentalSucessAction(() => Assert.Fail("The gate let somebody through."));
        gate.SetParentalGateCloseAction(() => cancelled++);
        App.Step();
        var numbers = World.FindAll<Button>().FindAll(button => button.Name?.StartsWith("Gate ") == true);
        // Places count from left to right on the screen, whatever order the search returns the
        // buttons in.
        numbers.Sort((one, other) => one.Owner.Position.X.CompareTo(other.Owner.Position.X));

        (Key Arrow, int Place)[] walk =
        [
            (Key.Left, 3),
            (Key.Right, 0),
            (Key.Right, 1),
            (Key.Up, 1),
            (Key.Down, -1),
            (Key.Up, 0),
            (Key.Left, 3),
            (Key.Down, -1),
        ];
        // Place -1 is Cancel. Right from place 3 wraps to 0, Left from 0 wraps to 3, and Up within
        // the row stays where it is. Down from place 1 reaches Cancel, but Up from there lands on
        // 0, not back on 1.
        foreach (var (arrow, place) in walk)
        {
            App.Press(arrow);
            Assert.Equal(place < 0 ? "Cancel" : numbers[place].Name, Focus.Selected?.Name);
        }
        // The walk ends on Cancel, so Enter has to run the close action, and just once.
        App.Press(Key.Enter);
        Assert.Equal((false, 1), (gate.Visible, cancelled));
    }

    [Fact]
    public void Whoever_double_clicks_the_numbers_passes_the_gate_as_well()
    {
        var passed = 0;
        App.Start().Overlay.parentalGateController.SetParentalSucessAction(() => passed++);
        App.Step();
        foreach (var number in ParentalGateController.rightOrder)
        {
            // The place is looked up once, before the first tap, because the last number closes
            // the gate and its button could not be found for the second tap. That second tap must
            // count neither as a wrong number nor as another pass.
            var place = TestHost.PlaceOf(App.Find($"Gate {number}"));
            App.TapAt(place);
            App.TapAt(place);
        }
        Assert.Equal(1, passed);
    }

    /// <summary>
    /// Two rows of numbers take the same order. The gate reports success through its callback,
    /// while the row behind the Control key leads to the dashboard.
    /// </summary>
    [Theory]
    [InlineData("Gate ")]
    [InlineData("Number ")]
    public void Keys_pressed_faster_than_the_frames_pass_the_gate_in_their_order(string numbers)
    {
        var passed = false;
        App.OpenTitle().Tap("Touch to Play");
        if (numbers == "Gate ")
            App.Overlay.parentalGateController.SetParentalSucessAction(() => passed = true);
        else
            App.Press(Key.LeftControl);
        App.Run(1);
        var row = World
            .FindAll<Button>()
            .FindAll(button => button.Name?.StartsWith(numbers) == true)
            .OrderBy(button => button.Owner.Position.X)
            .Select(button => button.Name)
            .ToList();

        // No frame runs between the strikes, so Focus.Selected stands still and the loop has to
        // reckon the place itself. In a row of four, getting from place 3 to place 1 takes two
        // strikes, 3 to 0 to 1. With nothing selected the place is -1, and the first strike makes
        // it 0.
        var place = row.IndexOf(Focus.Selected?.Name);
        foreach (var number in ParentalGateController.rightOrder)
        {
            for (; place < 0 || row[place] != $"{numbers}{number}"; place = (place + 1) % row.Count)
                Strike(Key.Right);
            Strike(Key.Enter);
        }
        // Only now can the waiting keys take effect, and they have to do so in the order they were
        // struck.
        App.Step();

        Assert.True(passed || App.State() == UIState.dashboardState);
    }

    [Fact]
    public void The_back_key_closes_a_document_and_returns_to_the_form_without_deleting_a_letter()
    {
        App.OpenSignIn().Fill("Email", "ann");
        App.Tap("Privacy Policy");

        // Backspace would also delete in a text field, so the press that closes the document must
        // not reach the "ann" beneath it.
        App.Press(Key.Backspace);

        Assert.False(App.Overlay.privatePolicy.Visible);
        Assert.Equal("ann", Assert.IsAssignableFrom<TextField>(Focus.Selected).Text);
    }

    [Fact]
    public void A_pop_up_runs_only_its_own_callbacks_and_its_second_button_leaves_it_open()
    {
        List<string> ran = [];
        App.Start();
        App.Overlay.ShowMessage("Old", "", () => ran.Add("old"));
        // This replaces a pop-up that is still open, whose callback must then not run at all.
        App.Overlay.ShowPopUP(
            new("New", "", "Yes", "No")
            {
                button1Callback = () => ran.Add("yes"),
                button2Callback = () => ran.Add("no"),
            }
        );
        App.Step();

        // Escape adds nothing to the list and leaves the pop-up open, since both buttons can still
        // be tapped afterwards.
        App.Press(Key.Escape);
        App.Tap("No");
        App.Tap("Yes");

        Assert.Equal(["no", "yes"], ran);
        Assert.False(App.Overlay.popUpWindow.Visible);
    }

    /// <summary>
    /// Speed and size decide together: at size 1200 a speed of 1000 is slow and 1100 is not, at
    /// size 3000 1999 is slow and 2000 is not. The rows share one overlay, so a false row after a
    /// true one also proves that the notice is taken down again.
    /// </summary>
    [Fact]
    public void Slow_downloads_are_remarked_on_except_during_play()
    {
        (double Speed, long Size, bool IsSlow)[] downloads =
        [
            (900, 1200, true),
            (0.5, 1200, false),
            (1000, 1200, true),
            (1100, 1200, false),
            (700, 800, false),
            (1700, 2000, true),
            (5, 0, false),
            (2000, 3000, false),
            (1999, 3000, true),
        ];
        App.Start();

        Assert.All(
            downloads,
            download =>
            {
                App.Overlay.DecideOnDownloadSpeedPopupVisibility(download.Speed, download.Size);
                Assert.Equal(download.IsSlow, App.Overlay.popupNotification.Visible);
            }
        );
        // The last row left the notice up, and 900 at 1200 was slow in the first row, so only play
        // can account for its absence.
        App.Overlay.SetGamePlaying(true);
        App.Overlay.DecideOnDownloadSpeedPopupVisibility(900, 1200);
        Assert.False(App.Overlay.popupNotification.Visible);
    }

    [Fact]
    public void The_loading_bar_never_moves_back_and_starts_empty_each_time()
    {
        App.Start();
        var bar = App.Overlay.loadingBar;
        // The starting value is cut to a whole number and is no lower bound: 0.3 then shows 30,
        // although that is less than 42. Only the 0.2 that follows a 0.3 is ignored.
        bar.SetAllOptions(new("", "", 42.5f));
        Assert.Equal("42%", bar.Percentage);

        bar.changeSlideValue(0.3f);
        bar.changeSlideValue(0.2f);
        Assert.Equal($"{30:F2}%", bar.Percentage);

        // Finishing and setting new options forgets the highest value reached, so the 0.2 that was
        // refused before counts now.
        bar.FinishedLoading();
        bar.SetAllOptions(new("", ""));
        bar.changeSlideValue(0.2f);
        Assert.Equal($"{20:F2}%", bar.Percentage);
    }

    /// <summary>
    /// Leaves both events in the input without running a frame, so that several strikes can pile up
    /// before the next step.
    /// </summary>
    private void Strike(Key key)
    {
        App.Loop.Input.KeyDown(key);
        App.Loop.Input.KeyUp(key);
    }
}
