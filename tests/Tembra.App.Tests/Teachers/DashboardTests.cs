/*
 * Drives the dashboard in a running app against a test server and checks tile order, class choice,
 * timed fetches, photos, the child lock and the links out. A test alters the database, the stored
 * account or a canned network answer, then lets simulated time pass or enters the dashboard anew.
 * It then reads the tiles, the focus, the pop-up and the app's state. Database changes made while
 * the board is open reach it through a fetch, so the order is change, run, check.
 */
using Tembra.App.Screens.Pages;
using Tembra.Engine.UI;
using Tembra.Playtesting;
using Tembra.Server;

namespace Tembra.App.Tests.Teachers;

public sealed class DashboardTests : TeacherTest
{
    /// <summary>
    /// Long enough for the timed fetch to fall due: the test of the fresh board sees none after 40
    /// and one within 6 more.
    /// </summary>
    private const int UntilNextFetch = 46;

    [Fact]
    public void Children_without_a_photo_come_first_and_then_those_who_have_played_least()
    {
        App.Db.Execute($"UPDATE users SET picture_path = '' WHERE first_name IN ('Priya', 'Liam')");
        App.OpenDashboard();
        Assert.Equal(["14", "15", "13", "16", "12", "11"], App.Tiles());

        // The new play time travels in a canned answer, so the order changes through the fetch.
        // Child 13 led those with a photo and must now come last. 119 has to show as 1: being just
        // short of 120 does not round it up to 2.
        var fetched = Json.Copy(Account);
        fetched.getChild(13)!.play_time = 119;
        App.Network.Answer(
            "user/dashboard",
            200,
            Json.Serialize(new { success = true, payload = new { user = fetched } })
        );
        App.Run(UntilNextFetch);
        Assert.Equal("13", App.Tiles()[^1]);
        Assert.Contains(">1</color>", App.Find("13").Get<Element>()!.Descendants().OfType<Label>().Last().Text);

        App.TapThrough(Mia);
        Assert.Equal((UIState.timeToPlayState, Mia), (App.State(), App.Store.play_child_id_login));
    }

    [Fact]
    public void Classes_of_one_name_are_kept_apart_and_a_fetch_leaves_the_teacher_where_they_are()
    {
        App.Db.Execute($"UPDATE classrooms SET name = 'Ladybugs'");
        App.Start().Store.currentSchoolSelected = 77;
        App.OpenDashboard().TapThrough("Class", "Ladybugs (2)");
        Keys(Key.Tab, Key.Tab, Key.Right);
        var place = Focused;

        // Mia is child 11 and joins 17 to 22 here. The fetch must bring her in without resetting
        // the chosen class or the focus. The ids are sorted before comparing because their order
        // on the board is not at issue.
        App.Db.Execute($"UPDATE users SET classroom_id = {DemoSchool.SecondClassId} WHERE id = {Mia}");
        App.Run(UntilNextFetch);

        Assert.Equal(["11", "17", "18", "19", "20", "21", "22"], App.Tiles().Order());
        Assert.Equal(place, Focused);
    }

    [Fact]
    public void Of_two_classes_chosen_in_a_hurry_the_second_shows()
    {
        App.AddBigSchool().Db.Execute($"UPDATE classrooms SET school_id = 1");
        var classes = App.OpenDashboard().Find("Class").Require<Dropdown>();
        var before = App.Tiles();

        // No frame runs between the two choices, so the second arrives before the first can
        // finish. If the first were allowed to complete late, its children would replace those
        // read into before.
        classes.Value = classes.Options.Count - 1;
        classes.Value = 0;
        App.Step(2);

        Assert.Equal(before, App.Tiles());
    }

    [Fact]
    public void A_missing_photo_can_be_declined_refused_and_then_added()
    {
        App.Db.Execute($"UPDATE users SET picture_path = '' WHERE id = {Mia}");
        App.OpenDashboard().TapThrough(Mia);
        App.Press(Key.Backspace);
        // Forgets the fetch made on opening. The run of 3 is far shorter than UntilNextFetch, so a
        // request found now comes from returning to the dashboard and not from the timer.
        App.Network.Calls.Clear();
        App.Run(3);
        Assert.NotEmpty(App.Network.CallsTo("user/dashboard"));

        App.Network.Answer("child/addimage", 200, Refusal);
        App.TapThrough(Mia);
        App.TakePhoto();
        Assert.Equal(("Not today.", ""), (PopUp, Account.getChild(Mia)!.picture_path));

        // The photo must outlive the refused upload: once the message is closed, it is saved again
        // without another shot.
        App.Network.Mend();
        App.TapThrough("Okay", "Save Photo");
        Assert.Equal(UIState.timeToPlayState, App.State());
        Assert.True(File.Exists(CachedPicture.PathOf(Account.getChild(Mia)!)));
    }

    [Fact]
    public void A_refused_fetch_shows_the_stored_class_and_no_answer_leads_to_the_no_internet_screen()
    {
        App.Network.Answer("user/dashboard", 200, Refusal);
        App.OpenDashboard();
        Assert.Equal(("Not today.", 6), (PopUp, App.Tiles().Count));

        // Regaining the window's focus sets off a fetch without waiting for the timer. No answer
        // at all leads away from the dashboard, whereas the refusal above left the six stored
        // children on it.
        App.Network.Cut();
        WindowFocus.Current.Report(gained: true);
        App.Reach(UIState.noInternetState);
    }

    [Fact]
    public void A_fresh_board_is_not_fetched_again_but_a_refused_fetch_is_soon_repeated_and_brings_the_new_name()
    {
        List<string> events = [];
        App.OpenDashboard().Run(30);
        App.TapThrough("Class", "Sea Turtles");
        App.Store.logCaptureEvent += (_, description) => events.Add(description);
        App.Network.Answer("user/dashboard", 200, Refusal);
        // Choosing a class starts the wait anew: 30 before it and 40 after it make 70, well past
        // 46, yet nothing may be logged. The next 6 complete the 46.
        App.Run(40);
        Assert.Empty(events);

        App.Run(6);
        Assert.Contains($"Teacher {Account.id} data - fetch failure", events);

        App.Network.Mend();
        App.Db.Execute($"UPDATE users SET first_name = 'Rosita' WHERE id = {Account.id}");
        App.TapThrough("Okay");
        // 16 is much less than the usual wait, so the new name shows in time only if a refused
        // fetch is repeated sooner than an accepted one.
        App.Run(16);
        AssertShown("Rosita " + Account.last_name);
    }

    [Fact]
    public void The_arrows_walk_a_class_of_forty_and_stop_at_its_edges()
    {
        App.AddBigSchool().OpenDashboard().TapThrough("Change School");
        Keys(Key.Right, Key.Right, Key.Enter);
        App.TapThrough("Child Lock");
        var tiles = App.Tiles();

        // Tab enters the class at its first tile, where Left and Up have nowhere to go.
        Keys(Key.Tab, Key.Left, Key.Up);
        Assert.Equal((40, tiles[0]), (tiles.Count, Focused));
        // Right leads to tile 1, and tile 36 is 35 further on, in the same column whether a row
        // holds five or seven. Nine presses are more than either needs, so the surplus must stop
        // at the bottom edge.
        Keys([Key.Right, .. Enumerable.Repeat(Key.Down, 9)]);
        Assert.Equal(tiles[36], Focused);
        Assert.Equal(0, Focus.Selected!.Enclosing<ScrollView>()!.Position, precision: 2);
        // The whole class is one stop for Tab: going back from tile 36 leads to the button before
        // the tiles, not to tile 35.
        App.Press(Key.LeftShift, Key.Tab);
        Assert.Equal("Child Lock", Focused);
    }

    [Fact]
    public void The_child_lock_holds_play_back_until_the_dashboard_is_left_alone()
    {
        App.OpenDashboard().TapThrough("Child Lock", "Play Tembra");
        Assert.Equal((UIState.dashboardState, true), (App.State(), App.Overlay.childLockPopup.Visible));

        // Longer frames get through the wait in fewer steps. The idle limit lies between 290 and
        // 310, as the teacher area's tests show, and passing it also releases the lock and closes
        // its pop-up.
        App.FrameTime = 1;
        App.Run(310);
        Assert.Equal(
            (UIState.classSelectionState, false, false),
            (App.State(), App.Store.IsChildLock, App.Overlay.childLockPopup.Visible)
        );
    }

    [Fact]
    public void A_parent_is_offered_the_child_lock_only_where_it_can_keep_a_child_out()
    {
        App.OpenDashboard(DemoSchool.ParentEmail);
        Assert.Null(World.FindByName("Child Lock"));

        App.Db.Execute($"INSERT INTO guardians VALUES ({DemoSchool.ParentId}, {DemoSchool.SpanishChildId})");
        App.Run(UntilNextFetch);
        App.Router.GoToDashboardState();
        App.Step(2);
        App.TapThrough("Child Lock", "Play Tembra");
        Assert.True(App.Overlay.childLockPopup.Visible);
    }

    [Theory]
    [InlineData(DemoSchool.TeacherEmail, "View Reports", true)]
    [InlineData(DemoSchool.ParentEmail, "Manage Children", true)]
    [InlineData(DemoSchool.AdminEmail, "View Reports", false)]
    public void Portal_links_carry_the_token_and_are_never_logged_or_shown(string email, string button, bool gated)
    {
        HasBrowser = false;
        App.SignIn(email);
        App.Router.GoToDashboardState();
        App.Step();
        // Set after the dashboard has opened, so the address must be read when the button is
        // tapped. The token replaces the placeholder in escaped form, while the pop-up for a
        // device without a browser ends where the token would begin.
        Constants.TEMBRA_VIEW_REPORTS_URL = Constants.B2C_HOME_USER_URL = "https://portal.example/?t={$token_id}";
        App.TapThrough(button);
        if (gated)
        {
            Assert.Empty(Opened);
            App.PassGrownUpGate();
        }

        Assert.Equal(["https://portal.example/?t=" + Uri.EscapeDataString(StoredSignIn.Token)], Opened);
        Assert.DoesNotContain(App.Logged.Entries, entry => entry.Text.Contains("portal.example"));
        Assert.EndsWith("https://portal.example/?t=", PopUp);
    }

    [Theory]
    [InlineData(true, "Missing Child Info")]
    [InlineData(false, "Empty Class Detected")]
    public void Coming_through_the_gear_reminds_the_teacher_once_of_what_is_missing(bool lacksPhoto, string heading)
    {
        // The gap is made in the second class, so a check of the first class alone would miss it.
        var room = App.OpenTitle().Store.user!.classrooms[1];
        if (lacksPhoto)
            room.childs[0].picture_path = "";
        else
            room.childs.Clear();
        App.Router.shouldShowPopupAfterGearSequence = true;
        App.Router.GoToDashboardState();
        App.Step();
        AssertShown(heading);

        App.TapThrough("Not Now", "Get Help", "Back");
        Assert.Equal((UIState.dashboardState, ""), (App.State(), PopUp));
    }

    [Theory]
    [InlineData(DemoSchool.TeacherEmail, UIState.dashboardState)]
    [InlineData(DemoSchool.AdminEmail, UIState.adminState)]
    public void Help_and_the_device_screens_return_to_whoever_opened_them(string email, UIState home)
    {
        App.SignIn(email);
        App.Router.GoToDashboardState();
        App.Step();
        // For an administrator the same router call ends in adminState, so Backspace must return
        // to the screen each account came from and not to a fixed one.
        foreach (
            var (button, screen) in new[]
            {
                ("Get Help", UIState.getHelpState),
                ("Device Info and Updates", UIState.deviceInformationState),
            }
        )
        {
            App.TapThrough(button);
            Assert.Equal(screen, App.State());
            App.Press(Key.Backspace);
            Assert.Equal(home, App.State());
        }
    }
}
