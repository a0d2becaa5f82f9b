/*
 * Drives the forms for creating and editing a class by taps and keys, and checks pop-ups, the
 * account's classes and the requests sent. Some tests start in the teacher area, others on the way
 * to play, where a missing class, picture or curriculum has to be supplied first. Backend data is
 * changed before sign-in or before the teacher area opens, while changes to Account or App.Store
 * act on the running app and need the form to be opened afterwards.
 */
using Tembra.App.Teachers.Controls;
using Tembra.Playtesting;
using Tembra.Server;

namespace Tembra.App.Tests.Teachers;

public sealed class ClassFormTests : TeacherTest
{
    /// <summary>
    /// Read from the screen at each access, so it needs a page with a picture row and reflects the
    /// page shown at that moment. The choices carry the picture ids as names.
    /// </summary>
    private static List<int> Pictures =>
        [.. World.Find<ChoiceRow>()!.Choices.Select(choice => int.Parse(choice.Name!))];

    /// <summary>
    /// The three blanks around the name do not count, so 40 letters pass although 43 characters
    /// were typed. Only that case adds a third class.
    /// </summary>
    [Theory]
    [InlineData(0, "Please enter a name for your class")]
    [InlineData(40, "")]
    [InlineData(41, " Class name is too long (maximum is 40 characters)")]
    public void A_name_has_one_to_forty_letters_without_its_outer_blanks(int letters, string complaint)
    {
        App.OpenTeacherArea().TapThrough("Add Class");
        App.Fill("Class name", $"  {new string('a', letters)} ");
        App.TapThrough("Create Class");
        Assert.Equal((complaint, complaint == "" ? 3 : 2), (PopUp, Account.classrooms.Count));
    }

    [Fact]
    public void A_picture_that_another_class_of_the_school_has_is_offered_only_when_none_is_left()
    {
        App.OpenTeacherArea().TapThrough("Edit Class", DemoSchool.SecondClassId);
        // Pictures 2 to 12: the class keeps its own picture 2 on offer, while 1 belongs to the
        // other class. A new class gets 3 to 12.
        Assert.Equal(Enumerable.Range(2, 11), Pictures);

        App.OpenTeacherArea().TapThrough("Add Class");
        Assert.Equal(Enumerable.Range(3, 10), Pictures);

        // Only the two pictures already in use remain, so both are offered rather than none.
        App.Store.masterClassCollection!.classroomImages.RemoveAll(picture => picture.id > 2);
        App.OpenTeacherArea().TapThrough("Add Class");
        Assert.Equal([1, 2], Pictures);
    }

    [Fact]
    public void A_class_is_made_by_keyboard_alone()
    {
        App.AddBigSchool().OpenTeacherArea();
        Keys(Key.Right, Key.Enter);
        App.Run(0.3);
        Keys(Key.Down, Key.Enter, Key.Tab);
        App.Type("Foxesx");
        // Backspace removes the surplus x; the two rounds of Down and Enter then choose the number
        // of children and the curriculum.
        Keys(Key.Backspace, Key.Tab, Key.Down, Key.Enter, Key.Tab, Key.Down, Key.Enter, Key.Tab);
        // Twelve times Right is enough to reach the last picture, 12, and one step Left gives the
        // 11 expected below.
        Keys([.. Enumerable.Repeat(Key.Right, 12), Key.Left, Key.Tab, Key.Tab, Key.Enter]);
        App.Reach(UIState.createClassSuccessState);

        var room = Account.classrooms[^1];
        Assert.Equal(
            ("Foxes", TeacherSteps.BigSchoolId, 3, 2, 11),
            (room.name, room.class_school_id, room.children, room.curriculum_id, room.classroom_image_id)
        );
    }

    [Fact]
    public void The_back_key_leaves_an_opened_class_instead_of_shortening_its_name()
    {
        App.OpenTeacherArea().TapThrough("Edit Class", DemoSchool.FirstClassId);
        // Opening the form does not put the cursor into the name, so Backspace works as the back
        // key.
        App.Press(Key.Backspace);
        App.Reach(UIState.controlPanelState);
    }

    [Fact]
    public void Classes_of_one_name_can_be_told_apart_by_their_tiles()
    {
        App.Db.Execute($"UPDATE classrooms SET name = 'Ladybugs'");
        App.OpenTeacherArea().TapThrough("Edit Class");
        AssertShown("Ladybugs (2)");
    }

    [Fact]
    public void Enter_in_a_name_saves_an_edited_class_or_child()
    {
        App.OpenTeacherArea().TapThrough("Edit Class", DemoSchool.FirstClassId);
        App.Fill("Class name", "Beetles");
        App.Press(Key.Enter);
        // Saving a class asks for confirmation, while the child's form below saves on Enter alone.
        App.Answer("Continue");
        App.Reach(UIState.controlPanelState);

        App.TapThrough("Edit Child", Mia);
        App.Fill("First name", "Mina");
        App.Press(Key.Enter);
        App.Reach(UIState.controlPanelState);
        Assert.Equal(("Beetles", "Mina"), (Account.classrooms[0].name, Account.getChild(Mia)!.first_name));
    }

    [Fact]
    public void The_way_to_the_children_asks_only_before_it_drops_a_change()
    {
        App.OpenTeacherArea().TapThrough("Edit Class", DemoSchool.FirstClassId);
        App.Fill("Class name", "Beetles");
        App.TapThrough("View and Edit Children");
        Assert.Equal((UIState.editClasssState, AreYouSure), (App.State(), PopUp));
        App.Answer("Exit");

        (Account.is_roster, Account.classrooms[0].children) = (true, 0);
        // A roster account whose class counts no children must not make an untouched form look
        // changed.
        App.Router.GoToEditClassState(DemoSchool.FirstClassId);
        App.Step();
        App.TapThrough("View and Edit Children");
        Assert.Equal((UIState.editChooseChildToEditState, ""), (App.State(), PopUp));
    }

    [Fact]
    public void A_refused_edit_changes_nothing_and_can_be_sent_again()
    {
        App.OpenTeacherArea().TapThrough("Edit Class", DemoSchool.FirstClassId);
        App.Fill("Class name", "Beetles");
        App.Network.Answer("classroom/edit", 200, Refusal);
        App.TapThrough("Save Changes", "Continue");
        Assert.Equal(("Not today.", "Ladybugs"), (PopUp, Account.classrooms[0].name));

        App.Network.Mend();
        // Back asks because the refused name is still in the form; Go Back stays there, and the
        // same change is sent again.
        App.TapThrough("Okay", "Back", "Go Back", "Save Changes", "Continue");
        Assert.Equal(
            ("Beetles", 1, 6),
            (Account.classrooms[0].name, Account.classrooms[0].classroom_image_id, Account.classrooms[0].childs.Count)
        );
    }

    [Fact]
    public void An_edited_class_stays_in_a_school_that_the_record_does_not_list()
    {
        App.AddBigSchool().OpenTeacherArea();
        // The class refers to a school missing from the teacher's list. The request must still
        // name that school and not one from the list.
        Account.schools.RemoveAll(school => school.school_id == TeacherSteps.BigSchoolId);
        App.Router.GoToEditClassState(TeacherSteps.BigClassId);
        App.Step();
        App.TapThrough("Save Changes", "Continue");
        Assert.Equal(TeacherSteps.BigSchoolId, LastSent<ClassRoom>("classroom/edit").class_school_id);
    }

    [Fact]
    public void A_new_teacher_is_led_through_a_first_class_to_a_first_child()
    {
        OpenFirstClass();
        App.TapThrough("Create Class");
        FillNames("Ann", "Lee");
        App.TapThrough("Next");
        // The upload is still under way when Play Tembra is tapped, and the title must be reached
        // all the same.
        App.Network.Delay("child/addimage", seconds: 8);
        App.TakePhoto();
        App.TapThrough("Play Tembra");
        ReachTitle();
    }

    [Fact]
    public void A_class_that_came_without_picture_and_curriculum_gets_both_before_play()
    {
        // Zero stands for a missing picture or curriculum, which diverts the way to play into the
        // class form.
        App.Db.Execute($"UPDATE classrooms SET image_id = 0, curriculum_id = 0 WHERE id = {DemoSchool.SecondClassId}");
        App.SignIn();
        App.Router.GoToTeacherNxtGamesLoadingState();
        App.Reach(UIState.createClassState);
        // Nothing may be sent while the curriculum is missing.
        App.TapThrough("Save Class");
        Assert.Empty(App.Network.CallsTo("classroom/edit"));

        App.TapThrough("Curriculum", "Our own", 5, "Save Class");
        ReachTitle();
        // Name and number of children must come through the forced edit unchanged.
        Assert.Equal(
            ("Sea Turtles", 6, 5),
            (Account.classrooms[1].name, Account.classrooms[1].children, Account.classrooms[1].classroom_image_id)
        );
    }

    /// <summary>Has a teacher without classes fill in the first.</summary>
    private void OpenFirstClass()
    {
        // Users are detached before the classes are deleted, so none refers to a class that is
        // gone. Signing in comes last, because the account is loaded then.
        App.Db.Execute($"UPDATE users SET classroom_id = NULL");
        App.Db.Execute($"DELETE FROM classrooms");
        App.SignIn();
        App.Router.GoToTeacherNxtGamesLoadingState();
        App.Reach(UIState.addChildState);
        App.TapThrough("Add Class");
        App.Fill("Class name", "Owls");
    }
}
