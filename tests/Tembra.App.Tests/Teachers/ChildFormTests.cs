/*
 * Drives the forms for adding and editing a child, with their photo and captions pages, by taps
 * and keys, then compares pop-ups, the account's records and the requests sent. OpenAddForm and
 * OpenMia lead from the teacher area to the two forms. A network fault has to be set before the
 * tap that sends the request, and Mend lifts it so that the same form can be sent again. Changes
 * made through App.Db alter the backend's data directly, bypassing the forms.
 */
using Tembra.App.Accessibility.ScreenKeyboard;
using Tembra.App.Screens.Pages;
using Tembra.App.Teachers;
using Tembra.Art.Theme;
using Tembra.Engine.UI;
using Tembra.Playtesting;
using Tembra.Testing;

namespace Tembra.App.Tests.Teachers;

public sealed class ChildFormTests : TeacherTest
{
    [Fact]
    public void A_second_child_of_one_name_is_added_on_request_and_shown_without_the_first_ones_photo()
    {
        OpenAddForm();
        App.TapThrough("Next");
        AssertShown("First name can not be empty.");
        AssertShown("Last name can not be empty.");
        App.Answer("Continue");
        // A last name of blanks is refused like an empty one. Type then writes into the field that
        // has the focus, so the name is completed without filling the form anew.
        FillNames("Ann", "  ");
        App.TapThrough("Next");
        Assert.Equal("All fields are required", PopUp);
        App.Answer("Continue");
        App.Type("Lee");
        App.TapThrough("Next");
        AssertShown("The child has been added.");
        App.TakePhoto();
        AssertShown("Maple Grove Preschool\nLadybugs\n DOB: 03/10/2023\nLanguage: English");

        App.TapThrough("Add Another Child");
        FillNames("Ann", "Lee");
        // A name that is already taken raises a question. Cancel keeps the form and its text, so
        // the next tap on Next asks again, and Continue adds the child. Backspace then leaves the
        // camera without a photo.
        App.TapThrough("Next");
        App.Answer("Cancel");
        App.TapThrough("Next", "Continue");
        App.Press(Key.Backspace);
        App.Step(10);

        // New children are appended, so the last two entries are the first and the second Ann Lee.
        var (first, second) = (Account.classrooms[0].childs[^2], Account.classrooms[0].childs[^1]);
        Assert.All([first, second], child => Assert.True(File.Exists(CachedPicture.PathOf(child))));
        // The request carries no picture path, yet the record ends up with one, so the drawn
        // picture is assigned by the backend's answer and not copied from the first child.
        Assert.Equal(("Ann Lee", ""), (second.getName(), LastSent<Child>("child/add/").picture_path));
        Assert.Contains("pupil-", second.picture_path);
        Assert.Single(App.Network.CallsTo("child/addimage"));
        Assert.False(App.Shows("A child needs a photo to play. Choose Edit Child to add one."));
    }

    /// <summary>The adult has gone on to the next child by then.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_new_childs_photo_that_gets_no_answer_is_sent_later_unless_there_is_a_newer_one(bool isReplaced)
    {
        OpenAddForm();
        FillNames("Ann", "Lee");
        App.TapThrough("Next");
        App.Network.TimeOut("child/addimage");
        App.TakePhoto();
        App.Network.Mend();
        App.TapThrough("Add Another Child");
        FillNames("Ben", "Kim");
        // The first upload is still waiting for its answer. Flushing must not send the photo
        // twice, and running for the whole request timeout lets that upload fail while Ben's
        // half-filled form stays open.
        App.Store.FlushUploadQueues();
        App.Run(Constants.reqTimeOut_fileOps);
        Assert.Single(App.Network.CallsTo("child/addimage"));
        Assert.Equal((UIState.addChildState, "Ben"), (App.State(), TextOf("First name")));

        var ann = Account.classrooms[0].childs[^1];
        // The newer photo is 32 pixels wide and the camera's is 512, so the width of the cached
        // picture tells at the end which of them won.
        if (isReplaced)
            App.Await(() => new NewPhoto(StandIns.Child.ToImage(32, 32)).UploadFor(ann.id));
        App.Router.GoToEditChildState(ann.id);
        App.TapThrough("Save and Exit");
        // The restarted app has a network record of its own: one upload there means that the
        // waiting photo survived the restart, and none means that the newer photo had made it
        // obsolete.
        using var next = App.Restart().Start();
        next.Run(2);

        Assert.Equal(isReplaced ? 0 : 1, next.Network.CallsTo("child/addimage").Count);
        Assert.Equal(
            isReplaced ? 32 : 512,
            CachedPicture.Read(CachedPicture.PathOf(next.Store.user!.getChild(ann.id)!))!.Width
        );
        Assert.Empty(next.Store.newPhotos.Pending);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_goes_on_to_play_hardly_waits_for_a_photo_and_learns_if_the_child_is_not_there_yet(bool isDrawn)
    {
        OpenAddForm();
        FillNames("Ann", "Lee");
        App.TapThrough("Next");
        // Without a drawn picture the child has nothing to be recognised by while the upload
        // hangs. Play is then held up and the adult is told; with a drawn picture it starts
        // without that pop-up.
        if (!isDrawn)
            Account.classrooms[0].childs[^1].picture_path = "";
        App.Network.TimeOut("child/addimage");
        App.TakePhoto();
        App.TapThrough("Play Tembra");
        if (!isDrawn)
        {
            App.Run(5);
            Assert.Contains("Ann is not among the pictures", PopUp);
            App.Answer("Continue");
        }
        Assert.Equal(UIState.splashAnimationState, App.State());
    }

    [Fact]
    public void A_new_childs_photo_outlives_a_full_disk_at_the_backend_and_a_classmate_with_the_same_drawn_picture()
    {
        OpenAddForm();
        FillNames("Ann", "Lee");
        App.TapThrough("Next");
        // The HTTP status is 200 and the failure stands only in the body, so the app has to read
        // the body to know that the photo must be kept for later.
        App.Network.Answer("child/addimage", 200, """{ "success": false, "statusCode": 507 }""");
        App.TakePhoto();
        var ann = Account.classrooms[0].childs[^1];
        // Gives all users Ann's drawn picture, so a classmate in Sea Turtles already has it when
        // she arrives and she must get another. The waiting photo still has to find her after her
        // path has changed.
        App.Db.Execute($"UPDATE users SET picture_path = (SELECT picture_path FROM users WHERE id = {ann.id})");

        App.TapThrough("Edit Child", "Class", "Sea Turtles", "Save and Exit");
        Assert.NotEqual(ann.picture_path, Account.getChild(ann.id)!.picture_path);
        App.Network.Mend();
        App.Store.FlushUploadQueues();
        App.Run(1);

        // This part of the path tells the uploaded photo from a drawn picture, whose path contains
        // "pupil-".
        Assert.Contains("_user_", Account.getChild(ann.id)!.picture_path);
    }

    [Fact]
    public void A_child_joins_the_chosen_one_of_two_classes_of_one_name_in_the_grade_of_their_age()
    {
        // Both classes now have one name, so the form numbers the second, and the child must land
        // in classrooms[1].
        App.Db.Execute($"UPDATE classrooms SET name = 'Ladybugs'");
        OpenAddForm();
        FillNames("Ann", "Lee");
        // The calendar opens in 2023, so two steps back reach 2021. No grade is tapped: the 4 in
        // the record follows from the date of birth.
        App.TapThrough(
            "Class",
            "Ladybugs (2)",
            "Date of birth",
            "Previous year",
            "Previous year",
            "2021-03-02",
            "Next"
        );

        var child = Account.classrooms[1].childs[^1];
        Assert.Equal(("Ann", "2021-03-02", 4), (child.first_name, child.birth_date, child.grade));
    }

    [Fact]
    public void The_backend_takes_the_longest_name_that_fits_into_the_form()
    {
        OpenAddForm();
        // The text is longer than the field allows. The child exists only if the backend accepts
        // the request, so the length on record shows both the cut at 255 and its acceptance.
        FillNames(new string('a', 300), "Lee");
        App.TapThrough("Next");

        Assert.Equal(255, Account.classrooms[0].childs[^1].first_name.Length);
    }

    [Fact]
    public void The_form_starts_with_the_dashboards_class_and_asks_only_before_it_drops_something()
    {
        App.OpenDashboard().TapThrough("Class", "Sea Turtles", "Manage Children", "Add Child", "Add Child");
        Assert.Equal("Sea Turtles", TextOf("Class"));

        // The first Cancel leaves an untouched form at once; the second comes after another class
        // was chosen and has to ask.
        App.TapThrough("Cancel", "Add Child", "Class", "Ladybugs", "Cancel");
        Assert.Equal(AreYouSure, PopUp);
    }

    [Fact]
    public void The_form_is_filled_by_keyboard_alone()
    {
        OpenAddForm();
        // No field is tapped first: the form opens with the focus on the first name.
        App.Type("Ann");
        App.Press(Key.Tab);
        App.Type("Leee");
        // Backspace shortens Leee to Lee, because the focus is in a text field. Down and Enter
        // then pick the second class, and the next Tab reaches the date of birth.
        Keys(Key.Backspace, Key.Tab, Key.Down, Key.Enter, Key.Tab, Key.Up, Key.Left, Key.Left);
        Assert.Equal("03/01/2023", TextOf("Date of birth"));

        // These keys move the date by a whole month, not by three days.
        Keys(Key.Right, Key.Right, Key.Right, Key.Enter);
        Assert.Equal("04/01/2023", TextOf("Date of birth"));
        // The final Backspace is pressed outside a text field, so it acts as the back key and
        // raises the question.
        Keys([
            Key.Enter,
            .. Enumerable.Repeat(Key.Right, 5),
            Key.Tab,
            Key.Up,
            Key.Enter,
            Key.Tab,
            Key.Right,
            Key.Backspace,
        ]);
        Assert.Equal(AreYouSure, PopUp);
        // Escape answers the question by staying, with all entries kept, and two Tabs lead on to
        // the button that adds the child.
        Keys(Key.Escape, Key.Tab, Key.Tab, Key.Enter);
        App.Step(10);

        var child = Account.classrooms[1].childs[^1];
        Assert.Equal(
            ("Ann Lee", "2023-04-02", 1, 2),
            (child.getName(), child.birth_date, child.grade, child.user_language)
        );
    }

    [Fact]
    public void A_new_child_gets_their_photo_though_the_disk_has_no_room_for_it()
    {
        OpenAddForm();
        FillNames("Ann", "Lee");
        App.TapThrough("Next");
        // Creating the object is enough to make writes fail. It comes after the child was added,
        // so only the photo is affected, and the error is announced before it occurs.
        _ = new FailingDisk();
        App.ExpectError("failed");

        App.TakePhoto();

        AssertShown("Child Added");
        Assert.Contains("_user_", Account.classrooms[0].childs[^1].picture_path);
    }

    [Fact]
    public void A_refused_edit_and_a_cancelled_photo_change_nothing()
    {
        var photo = OpenMia().picture_path;
        App.Fill("First name", "Mina");
        App.TapThrough("Class", "Sea Turtles", "Change Photo");
        // Leaves the camera without a photo, so neither save may upload one.
        App.Press(Key.Backspace);
        App.Network.Answer("child/edit", 200, Refusal);
        App.TapThrough("Save and Exit");
        Assert.Equal(("Not today.", "Mia"), (PopUp, Account.classrooms[0].getChild(Mia)!.first_name));

        App.Network.Mend();
        // The form still holds the new name and class after the refusal, so a second save sends
        // both. Mia is then gone from the first class and found in the second.
        App.TapThrough("Okay", "Save and Exit");
        Assert.Null(Account.classrooms[0].getChild(Mia));
        Assert.Equal(
            ("Mina", photo),
            (Account.classrooms[1].getChild(Mia)!.first_name, LastSent<Child>("child/edit").picture_path)
        );
        Assert.Empty(App.Network.CallsTo("child/addimage"));
    }

    [Fact]
    public void A_new_photo_outlives_a_cancelled_retake_and_a_refused_upload()
    {
        var before = CachedPicture.PathOf(OpenMia());
        App.TapThrough("Change Photo");
        App.TakePhoto();
        // Leaving the second visit to the camera must keep the photo from the first.
        App.TapThrough("Change Photo");
        App.Press(Key.Backspace);
        // For a photo, success without data counts as refused: the form stays open and the old
        // picture stays in place.
        App.Network.Answer("child/addimage", 200, """{ "success": true }""");
        App.TapThrough("Save and Exit");
        Assert.Equal((UIState.editChildState, before), (App.State(), CachedPicture.PathOf(Account.getChild(Mia)!)));

        App.Network.Mend();
        App.TapThrough("Okay", "Save and Exit");
        Assert.Equal(512, CachedPicture.Read(CachedPicture.PathOf(Account.getChild(Mia)!))!.Width);
        Assert.Equal(UIState.controlPanelState, App.State());
        // Once the upload has succeeded, no temporary photo file may be left behind.
        Assert.Empty(Directory.GetFiles(Settings.LocalDataPath, "Photo*"));
    }

    [Fact]
    public void A_photo_just_taken_is_dropped_by_the_back_key_only_on_request()
    {
        OpenMia();
        App.TapThrough("Change Photo", "Take Photo");
        App.Press(Key.Backspace);
        AssertShown("Leave without saving?");
        // No returns to the photo just taken, which can still be saved.
        App.TapThrough("No", "Save Photo");
        Assert.Equal("Mia", TextOf("First name"));
    }

    [Fact]
    public void Changes_to_a_child_are_dropped_only_on_request()
    {
        OpenMia();
        App.Fill("First name", "Mina");
        App.TapThrough("Back");
        Assert.Equal((UIState.editChildState, AreYouSure), (App.State(), PopUp));
        App.Answer("Go Back");
        Assert.Equal("Mina", TextOf("First name"));

        // Typing the old name again leaves nothing to lose: the form compares its values with the
        // record and does not merely remember that a key was pressed.
        App.Fill("First name", "Mia");
        App.TapThrough("Back");
        Assert.Equal((UIState.controlPanelState, ""), (App.State(), PopUp));
    }

    [Fact]
    public void The_captions_and_the_way_back_leave_an_unsaved_name_and_photo_as_they_are()
    {
        OpenMia();
        App.TapThrough("Change Photo");
        App.TakePhoto();
        App.Fill("First name", "Mina");
        App.TapThrough("Class", "Sea Turtles", "Captions");
        // The key is held for half a second, so it is still down when the form comes back. It may
        // neither delete letters of the name nor leave the form as well.
        App.Hold(0.5, Key.Backspace);
        Assert.Equal(("Mina", "Sea Turtles"), (TextOf("First name"), TextOf("Class")));

        App.TapThrough("Save and Exit");
        Assert.Equal("Mina", Account.classrooms[1].getChild(Mia)?.first_name);
        Assert.Single(App.Network.CallsTo("child/addimage"));
    }

    [Theory]
    [InlineData("Captions", "Return to Teacher Area")]
    [InlineData("Change Photo", "Photo return")]
    public void An_unsaved_name_is_asked_about_on_the_way_to_the_teacher_area(string page, string wayOut)
    {
        // The first round changes nothing and must reach the teacher area without a question; the
        // second differs only in the name.
        OpenMia();
        App.TapThrough(page, wayOut);
        App.Reach(UIState.controlPanelState);

        OpenMia();
        App.Fill("First name", "Mina");
        App.TapThrough(page, wayOut);
        Assert.Equal(AreYouSure, PopUp);
    }

    [Fact]
    public void A_birth_date_that_is_still_to_come_or_half_typed_is_refused()
    {
        OpenMia();
        App.TapThrough("Date of birth", "Next year", "Next year", "Next year", "Next year", "Next year", "2027-02-20");
        App.TapThrough("Save and Exit");
        Assert.Equal("The date of birth is still to come.", PopUp);

        App.Press(Key.Enter);
        // Typing replaces the date with an incomplete one. Enter reports it, closes the calendar
        // and leaves the field without a date, so saving asks for one and sends no request.
        App.Type("5/");
        App.Press(Key.Enter);
        AssertShown("There is no day 5/ (month/day/year).");
        Assert.False(App.Find("Date of birth").Get<PopupField>()!.IsOpen);
        App.TapThrough("Save and Exit");
        Assert.Equal("Please choose the date of birth.", PopUp);
        Assert.Empty(App.Network.CallsTo("child/edit"));
    }

    [Fact]
    public void Escape_takes_back_a_birth_date_whose_year_is_half_typed()
    {
        OpenMia();
        var before = TextOf("Date of birth");
        App.Find("Date of birth").Get<PopupField>()!.Click();
        // The text so far could pass for a date with a short year, yet Escape must bring back the
        // earlier date.
        App.Type("3/1/20");
        App.Press(Key.Escape);
        Assert.Equal(before, TextOf("Date of birth"));
    }

    [Fact]
    public void The_grade_follows_the_date_of_birth_until_one_is_chosen()
    {
        OpenAddForm();
        App.Find("Date of birth").Get<PopupField>()!.Click();
        App.Type("3/1/2022");
        App.Press(Key.Enter);
        Assert.Equal("Pre-K", TextOf("Grade"));

        // A grade picked by hand wins over the date: the later change to 2021 no longer moves it.
        App.TapThrough("Grade", "1st Grade", "Date of birth");
        App.Type("3/2/2021");
        App.Press(Key.Enter);
        Assert.Equal("1st Grade", TextOf("Grade"));
    }

    [Fact]
    public void A_corrected_date_of_birth_moves_a_grade_on_record()
    {
        // A grade that comes from the record does not count as chosen in the form, so a new date
        // of birth replaces it.
        App.Db.Execute($"UPDATE users SET grade = 1 WHERE id = {Mia}");
        OpenMia();
        App.Find("Date of birth").Get<PopupField>()!.Click();
        App.Type("3/1/2022");
        App.Press(Key.Enter);

        Assert.Equal("Pre-K", TextOf("Grade"));
    }

    [Fact]
    public void A_child_who_moves_is_seen_in_the_new_class_at_once_though_another_there_had_their_drawn_picture()
    {
        var before = OpenMia().picture_path;
        // Runs after the form was opened, so the app learns of the clash only when it saves the
        // move. The new picture must then be in the cache within a few steps.
        App.Db.Execute(
            $"UPDATE users SET picture_path = (SELECT picture_path FROM users WHERE id = {Mia}) WHERE role = 'Child'"
        );
        App.TapThrough("Class", "Sea Turtles", "Save and Exit");
        App.Step(10);

        var moved = Account.classrooms[1].getChild(Mia)!;
        Assert.NotEqual(before, moved.picture_path);
        Assert.True(File.Exists(CachedPicture.PathOf(moved)));
    }

    [Fact]
    public void The_on_screen_keyboard_begins_a_name_with_a_capital()
    {
        OpenAddForm();
        KeyboardScript.instance!.hasUserSelectedToShowKeyboard = true;
        App.Tap("First name");
        App.Run(0.5);
        // The first delete removes the A and the second meets an empty field. The next letter is a
        // capital again, and the one after it is small.
        App.TapThrough("Key A", "Key delete", "Key delete", "Key B", "Key o");

        Assert.Equal("Bo", App.Find("First name").Get<TextField>()!.Text);
    }

    [Fact]
    public void After_a_single_sign_on_only_the_language_can_be_changed()
    {
        // The link is delivered before the app starts, so the launch itself signs the teacher in.
        LaunchLinks.Current.Deliver($"tembra://clever?code={TestApp.SignOnCode}");
        App.Start().AcceptEula();
        ReachTitle();
        App.Router.GoToEditChildState(Mia);
        App.Step();
        App.TapThrough("First name");
        App.Type("x");
        App.TapThrough("Class", "Grade", "Date of birth");
        Assert.DoesNotContain(World.FindAll<PopupField>(), field => field.IsOpen);
        // Locked fields are not dimmed: they keep full opacity and merely ignore taps and typing.
        Assert.All(World.FindAll<FormField>(), field => Assert.Equal(1, field.Input.Owner.Opacity));

        App.TapThrough("Spanish", "Save and Exit");
        Assert.Equal(("Mia", 2), (Account.getChild(Mia)!.first_name, Account.getChild(Mia)!.user_language));
    }

    /// <summary>
    /// Space switches the captions, Left and Right change the size. Three times Left from 3 stops
    /// at 1. From 1, Right gives 2, Space twice switches off and on without losing it, and Right
    /// gives 3. If captions were off, the old size is not kept: 3 is stored as 0 when nothing is
    /// touched, and switching on starts at 2.
    /// </summary>
    [Theory]
    [InlineData(false, 0, new Key[0], false, 2)]
    [InlineData(false, 3, new Key[0], false, 0)]
    [InlineData(false, 3, new[] { Key.Space }, true, 2)]
    [InlineData(true, 3, new[] { Key.Space }, false, 3)]
    [InlineData(true, 3, new[] { Key.Left, Key.Left, Key.Left }, true, 1)]
    [InlineData(true, 3, new[] { Key.Left, Key.Space }, false, 2)]
    [InlineData(true, 1, new[] { Key.Right, Key.Space, Key.Space, Key.Right }, true, 3)]
    public void Captions_are_stored_as_they_were_set(bool wereOn, int oldSize, Key[] keys, bool areOn, int size)
    {
        App.Db.Execute($"UPDATE users SET has_closed_captions = {wereOn}, font_size = {oldSize}");
        OpenMia();
        App.TapThrough("Captions");
        App.Press(Key.Tab);
        Keys(keys);
        App.TapThrough("Save and Exit");
        Assert.Equal(
            ("", areOn, size),
            (PopUp, Account.getChild(Mia)!.has_closed_captions, Account.getChild(Mia)!.font_size)
        );
    }

    [Fact]
    public void The_back_key_drops_changed_captions_only_on_request()
    {
        OpenMia();
        App.TapThrough("Captions", "Show captions in games");
        App.Press(Key.Backspace);
        Assert.Equal(AreYouSure, PopUp);
        App.Answer("Go Back");

        // Switching back and choosing Medium restores the stored settings, so the back key leaves
        // without asking.
        App.TapThrough("Show captions in games", "Medium");
        App.Press(Key.Backspace);
        App.Step();
        Assert.Equal((UIState.editChildState, ""), (App.State(), PopUp));
    }

    [Theory]
    [InlineData(200, Refusal, "Not today.")]
    [InlineData(0, "", "Tembra could not reach its server. Check the connection and try again.")]
    public void Captions_that_were_not_saved_are_reported_in_the_childs_form(int status, string body, string reason)
    {
        var child = OpenMia();
        App.Network.Answer("addaccessibilitysetting", status, body);
        App.TapThrough("Captions", "Show captions in games", "Save and Exit");
        // The child's record has captions on although the save failed; the reason appears only
        // after the return to the form.
        Assert.Equal((UIState.editChildState, reason, true), (App.State(), PopUp, child.has_closed_captions));
    }

    /// <summary>
    /// A 404 is the backend's way to say that captions are off, and success without data is
    /// accepted here, unlike for a photo.
    /// </summary>
    [Theory]
    [InlineData(404, "")]
    [InlineData(200, """{ "success": true }""")]
    public void An_answer_that_captions_are_off_or_without_data_is_no_failure(int status, string body)
    {
        OpenMia();
        App.Network.Answer("addaccessibilitysetting", status, body);
        App.TapThrough("Captions", "Save and Exit");
        Assert.Equal((UIState.editChildState, ""), (App.State(), PopUp));
    }

    /// <summary>
    /// The first tap opens a page whose own button has the same name, and the second opens the
    /// form.
    /// </summary>
    private void OpenAddForm() => App.OpenTeacherArea().TapThrough("Add Child", "Add Child");

    /// <summary>
    /// Returns the record as it is when the form opens; tests that move or save the child look it
    /// up again afterwards.
    /// </summary>
    private Child OpenMia()
    {
        App.OpenTeacherArea().TapThrough("Edit Child", Mia);
        return Account.getChild(Mia)!;
    }
}
