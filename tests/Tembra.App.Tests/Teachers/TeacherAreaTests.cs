/*
 * Follows a teacher through the area behind the dashboard: the renewed password check, idling,
 * changes of account, lists of classes and children, and learning tracks. Two kinds of time are
 * moved separately. WallClock.Advance ages the sign-in, while App.Run lets frames pass for the
 * idle limit. Most tests prepare the database or a network answer, walk there by button names with
 * TapThrough, and compare the state, the pop-up or a field.
 */
using Tembra.App.Avatars.Photos;
using Tembra.Art.Theme;
using Tembra.Engine.UI;
using Tembra.Playtesting;
using Tembra.Server;

namespace Tembra.App.Tests.Teachers;

public sealed class TeacherAreaTests : TeacherTest
{
    [Theory]
    [InlineData(16)]
    [InlineData(-365 * 24 * 60)]
    public void Long_after_signing_in_or_before_it_the_way_from_the_dashboard_asks_for_the_password(int minutes)
    {
        App.OpenTeacherArea().TapThrough("Edit Child");
        App.WallClock.Advance(TimeSpan.FromMinutes(minutes));
        // Inside the area the age of the sign-in doesn't matter. The password is asked for on the
        // way in from the dashboard.
        App.TapThrough("Back");
        Assert.Equal(UIState.controlPanelState, App.State());

        App.TapThrough("Return to Dashboard", "Manage Children");
        Assert.Equal(UIState.loginState, App.State());

        // What the form explains leads back to it, and not to where the stored sign-in would.
        App.TapThrough("Get Help", "What is Tembra?", "Log In");
        AssertShown("Log In Again");
        App.TypeSignIn();
        App.Reach(UIState.controlPanelState);
    }

    [Fact]
    public void Nobody_is_asked_to_sign_in_again_because_summer_time_has_begun()
    {
        var summerTime = TimeZoneInfo.CreateCustomTimeZone("Summer time", TimeSpan.FromHours(-5), null, null);
        // Changes the zone but not the moment, so the age of the sign-in must not be reckoned in
        // local time, where the shift would look like hours gone by.
        App.OpenDashboard().WallClock.Zone = summerTime;
        App.TapThrough("Manage Children");
        Assert.Equal(UIState.controlPanelState, App.State());
    }

    [Theory]
    [InlineData("Manage Children")]
    [InlineData("Get Help")]
    [InlineData("Get Help", "What is Tembra?")]
    public void What_a_teacher_who_is_called_away_leaves_open_gives_way_to_the_children(params string[] way)
    {
        // After 16 minutes Manage Children opens the sign-in form, so that form is among the
        // screens that must give way.
        App.OpenDashboard().WallClock.Advance(TimeSpan.FromMinutes(16));
        App.TapThrough(way);

        App.FrameTime = 1;
        // 290 is too short and 20 more are enough, which brackets the idle limit. The 16 minutes
        // on the wall clock don't count towards it.
        App.Run(290);
        Assert.NotEqual(UIState.classSelectionState, App.State());
        App.Run(20);
        Assert.Equal(UIState.classSelectionState, App.State());
    }

    [Fact]
    public void A_question_that_a_teacher_leaves_open_does_not_lie_over_the_childrens_screen()
    {
        App.OpenTeacherArea().TapThrough("Learning Track", "Continue", "Mathematics", "Return to Teacher Area");
        Assert.Equal(AreYouSure, PopUp);

        App.FrameTime = 1;
        App.Run(310);

        Assert.Equal((UIState.classSelectionState, ""), (App.State(), PopUp));
    }

    [Fact]
    public void Who_came_through_a_link_may_have_no_password_and_is_not_asked_for_one_after_a_restart()
    {
        // The link is delivered before the app starts, and the sign-in it gives must survive the
        // restart together with the mark that it was made with a code. That mark spares the
        // teacher the password, and logging out has to clear it.
        LaunchLinks.Current.Deliver("tembra://clever?code=" + TestApp.SignOnCode);
        App.Start().AcceptEula();
        ReachTitle();
        Restart().Start();
        ReachTitle();

        App.WallClock.Advance(TimeSpan.FromMinutes(16));
        App.Router.GoToDashboardState();
        App.Step(2);
        App.TapThrough("Manage Children");
        Assert.Equal(UIState.controlPanelState, App.State());

        App.Router.LogOut();
        Assert.False(StoredSignIn.IsWithCode);
    }

    [Fact]
    public void Somebody_else_who_signs_in_there_finds_nothing_of_the_last_teacher()
    {
        const int other = DemoSchool.ParentId;
        // Leaves traces of the first teacher, a set child lock and a recently used child, for the
        // check at the end to find gone.
        App.AddBigSchool().OpenDashboard().TapThrough("Child Lock");
        App.PlayAs(Mia);
        App.Db.Execute($"DELETE FROM guardians");
        // Turns the demo parent into the teacher of the big school, so that the second sign-in
        // leads on to the teacher area. A real parent would go to the title, as the next test
        // shows.
        App.Db.Execute($"UPDATE users SET role = 'Teacher', school_id = {TeacherSteps.BigSchoolId} WHERE id = {other}");
        App.Db.Execute($"UPDATE classrooms SET teacher_id = {other} WHERE school_id = {TeacherSteps.BigSchoolId}");

        App.WallClock.Advance(TimeSpan.FromMinutes(16));
        App.Router.GoToDashboardState();
        App.Step();
        App.TapThrough("Manage Children");
        App.TypeSignIn(DemoSchool.ParentEmail);
        App.AcceptEula();
        App.Reach(UIState.controlPanelState);

        Assert.Equal(
            (other, TeacherSteps.BigSchoolId, "", false),
            (
                StoredSignIn.TeacherId,
                App.Store.currentSchoolSelected,
                App.Store.recentlyUsedChildId,
                App.Store.IsChildLock
            )
        );
        App.TapThrough("Edit Child");
        Assert.Contains($"{TeacherSteps.FirstOfFortyId}", App.Tiles());
    }

    [Fact]
    public void A_parent_who_signs_in_there_goes_on_as_after_any_sign_in()
    {
        App.OpenDashboard().WallClock.Advance(TimeSpan.FromMinutes(16));
        App.TapThrough("Manage Children");
        App.TypeSignIn(DemoSchool.ParentEmail);
        App.AcceptEula();
        ReachTitle();
    }

    [Fact]
    public void A_rostered_teacher_adds_nothing_and_a_restricted_one_does_not_reach_the_classes()
    {
        App.Db.Execute($"UPDATE users SET is_roster = 1, is_class_restricted = 1");
        App.OpenTeacherArea().TapThrough("Edit Class");
        // The two tiles for adding are gone, but Edit Class stays. Tapping it brings a message
        // instead of the list, which is why Okay has to be tapped next.
        Assert.Equal(
            ["Learning Track", "Edit Child", "Edit Class", "Edit Profile"],
            World.FindAll<MenuTile>().Select(tile => tile.Name)
        );
        Assert.Equal(UIState.controlPanelState, App.State());

        App.TapThrough("Okay", "Edit Child");
        Assert.DoesNotContain("Add Child", App.Tiles());
    }

    [Fact]
    public void The_chosen_school_is_the_one_that_the_lists_and_the_dashboard_open_on()
    {
        App.AddBigSchool().OpenDashboard().TapThrough("Manage Children", "Edit Child", Mia, "Back");
        // The school is changed on the list of children, yet the dashboard and the list of classes
        // must both follow it.
        App.TapThrough("Change School", TeacherSteps.BigSchoolId, "Return to Dashboard");
        Assert.Equal(TeacherSteps.BigClass, TextOf("Class"));

        App.TapThrough("Manage Children", "Edit Class");
        Assert.Equal([$"{TeacherSteps.BigClassId}", $"{TeacherSteps.EmptyClassId}"], App.Tiles());

        // The form opened from a class must start with that class chosen, even though it has no
        // children yet.
        App.TapThrough(TeacherSteps.EmptyClassId, "View and Edit Children", "Add Child");
        Assert.Equal("Owls", TextOf("Class"));
    }

    [Theory]
    [InlineData(0.02)]
    [InlineData(0.8)]
    public void A_double_click_presses_nothing_on_the_page_that_follows_however_long_that_takes_to_build(
        double building
    )
    {
        // On that page, the tile lies where the button will be.
        App.OpenTeacherArea().TapThrough("Edit Profile");
        var place = TestApp.PlaceOf(App.Find("Change Photo"));
        App.TapThrough("Back");
        // The first click falls on the tile and opens the profile page. The second falls on the
        // same spot four frames later, in a frame as long as the building took. Even 0.8 must not
        // use up the time in which the new page ignores clicks.
        foreach (var frame in new[] { App.FrameTime, building })
        {
            App.Loop.Input.PointerDown(place);
            // The right side is evaluated first, so usual keeps the old frame time while the new
            // one is set.
            App.Loop.Input.PointerUp(place);
            (var usual, App.FrameTime) = (App.FrameTime, frame);
            App.Step();
            App.FrameTime = usual;
            App.Step(4);
        }
        Assert.Equal((UIState.editProfileState, false), (App.State(), App.Shows(PhotoPage.TakeTitle)));

        // The page may ignore clicks only briefly: after a run of 1, the same spot has to work.
        App.Run(1);
        App.TapAt(place);
        AssertShown(PhotoPage.TakeTitle);
    }

    [Fact]
    public void A_teacher_without_classes_finds_every_screen_working()
    {
        App.Db.Execute($"UPDATE users SET classroom_id = NULL");
        App.Db.Execute($"DELETE FROM classrooms");
        App.SignIn();
        App.Router.GoToDashboardState();
        App.Run(3);
        Assert.Empty(App.Tiles());

        App.TapThrough(
            "Manage Children",
            "Edit Class",
            "Back",
            "Edit Child",
            "Back",
            "Learning Track",
            "Continue",
            "Got It"
        );
        Assert.Equal(UIState.controlPanelState, App.State());
    }

    [Theory]
    [InlineData("""{ "success": true }""", UIState.customLearningTrackState)]
    [InlineData(Refusal, UIState.controlPanelState)]
    public void An_empty_or_refused_answer_about_tracks_frees_the_screen(string answer, UIState screen)
    {
        App.Network.Answer("customlearningtrack/get", 200, answer);
        App.OpenTeacherArea().TapThrough("Learning Track");
        Assert.Equal((screen, false), (App.State(), App.Overlay.blackCanvas.Visible));
    }

    [Fact]
    public void A_track_needs_dates_in_order_that_are_not_over_and_a_domain()
    {
        App.OpenTeacherArea().TapThrough("Learning Track", "Continue", "Save Track");
        AssertShown("Choose an end date that is on or after the start date.");
        App.TapThrough("End date", "2026-03-09");
        AssertShown("Choose an end date that is on or after the start date.");

        // With both dates on 9 March the order is right, but the track is already over, so the
        // message says that the default progression will apply. An end on 10 March passes that
        // check, and the missing domain is the next obstacle.
        App.TapThrough("Start date", "2026-03-09", "Save Track");
        Assert.Equal("If these settings are saved, Ladybugs will use the default Tembra game progression.", PopUp);
        App.TapThrough("Got It", "End date", "2026-03-10", "Mathematics", "Literacy", "Save Track");
        AssertShown("No Domain Selected");
        Assert.Empty(App.Network.CallsTo("customlearningtrack/add"));

        App.TapThrough("Got It", "Return to Teacher Area");
        Assert.Equal(AreYouSure, PopUp);
    }

    [Fact]
    public void The_track_form_explains_why_a_new_class_is_missing()
    {
        const string reason = "A class is listed once it has children with photos.";
        App.OpenTeacherArea().TapThrough("Learning Track", "Continue");
        Assert.False(App.Shows(reason));

        // Empties a class in the stored account while the form is open. The reason appears once
        // the form is opened anew.
        Account.classrooms[1].childs.Clear();
        App.TapThrough("Return to Teacher Area", "Learning Track", "Continue");
        AssertShown(reason);
    }

    [Fact]
    public void Another_class_drops_an_unsaved_track_only_on_request()
    {
        App.OpenTeacherArea().TapThrough("Learning Track", "Continue", "Class", "Sea Turtles");
        // Nothing had been changed for the first class, so switching asks nothing. One switched
        // toggle is enough to bring the question next time.
        Assert.Equal("", PopUp);

        App.TapThrough("Mathematics", "Class", "Ladybugs");
        Assert.Equal("Are you sure?\nWhat you have changed for Sea Turtles will not be saved.", PopUp);
        App.Answer("Go Back");
        // Going back must undo the choice of class and keep the edit. Continuing instead shows
        // Ladybugs with its own setting, not the toggle carried over.
        Assert.Equal(("Sea Turtles", false), (TextOf("Class"), App.Find("Mathematics").Get<Toggle>()!.IsOn));

        App.TapThrough("Class", "Ladybugs");
        App.Answer("Continue");
        Assert.Equal(("Ladybugs", true), (TextOf("Class"), App.Find("Mathematics").Get<Toggle>()!.IsOn));
    }

    [Fact]
    public void A_track_is_saved_for_the_class_that_shows_and_confirmed_only_when_it_is_stored()
    {
        App.OpenTeacherArea();
        // Remembered ids that differ from the class on show. The track must be stored for the
        // class that shows, and its id must then replace the remembered one.
        Preferences.SetInt(PlayerPrefsConstants.RecentlySelectedSchoolIdCLT, 77);
        Preferences.SetInt(PlayerPrefsConstants.RecentlySelectedClassIdCLT, 78);
        App.Network.Answer("customlearningtrack/add", 200, Refusal);
        App.TapThrough("Learning Track", "Continue", "End date", "2026-03-10", "Save Track");
        Assert.Equal("Not today.", PopUp);

        App.Network.Mend();
        App.TapThrough("Okay", "Save Track", "Got It");
        Assert.Equal(DemoSchool.FirstClassId, App.Db.Number($"SELECT class_id FROM tracks"));
        Assert.Equal(DemoSchool.FirstClassId, Preferences.GetInt(PlayerPrefsConstants.RecentlySelectedClassIdCLT));
    }
}
