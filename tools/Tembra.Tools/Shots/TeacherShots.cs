/*
 * Walks one test app through the adults' screens and stops wherever a picture is due. Each private
 * method drives the app to a screen and yields a name for it; Shots then steps the app and hands
 * out a shot that reads the screen only when invoked. A shot must therefore be taken before the
 * next one is asked for, or it would show a later screen. The groups share the app and its data
 * and run one after another, so their order matters.
 */
using Tembra.App.Screens.Pages;
using Tembra.Playtesting;
using Tembra.Server;

namespace Tembra.Tools.Shots;

/// <summary>The dashboard and the teacher area, also with long names, an empty class and a class of forty.</summary>
internal sealed class TeacherShots() : ShotSource("teacher")
{
    public override IEnumerable<Shot> Shots()
    {
        // The app lives as long as the enumeration: it is disposed when the loop ends or the
        // caller disposes the enumerator early, so no shot may be kept for later.
        using var app = new TestApp(SampleCurriculum.Use).AddBigSchool().OpenDashboard();
        _ = new TestPhotoSources(
            CachedPicture.Of(app.Store.user!.getChild(DemoSchool.SpanishChildId)!).ToImage(480, 480)
        );
        foreach (
            var name in Dashboard(app)
                .Concat(Classes(app))
                .Concat(Children(app))
                .Concat(Settings(app))
                .Concat(OtherAccounts(app))
        )
        {
            app.Step(3);
            yield return new Shot(name, () => app.Screenshot());
        }
    }

    private static IEnumerable<string> Dashboard(TestApp app)
    {
        yield return "dashboard";
        app.TapThrough("Change School");
        yield return "school-picker";
        app.TapThrough(TeacherSteps.BigSchoolId);
        yield return "dashboard-forty";
        // Set before the dashboard is entered again, so that the reminder comes up there;
        // answering it clears the way to Get Help.
        app.Router.shouldShowPopupAfterGearSequence = true;
        app.Router.GoToDashboardState();
        yield return "dashboard-reminder";
        app.Answer("Not Now");
        app.TapThrough("Get Help");
        yield return "help";
        app.OpenTeacherArea();
        yield return "teacher-area";
    }

    private static IEnumerable<string> Classes(TestApp app)
    {
        app.TapThrough("Edit Class");
        yield return "choose-class";
        app.TapThrough(TeacherSteps.BigClassId);
        yield return "edit-class";
        app.TapThrough("Save Changes");
        yield return "edit-class-confirm";
        app.Answer("Continue");
        app.TapThrough("Add Class");
        app.Run(0.3);
        yield return "add-class";
        // Escape leaves what Add Class opened. Create Class is then tapped before a name has been
        // typed, which gives the refusal; with a name, the same button succeeds.
        app.Press(Key.Escape);
        app.TapThrough("Create Class");
        yield return "add-class-refused";
        app.Answer("Okay");
        app.Type("Busy Bees");
        app.TapThrough(7, "Create Class");
        yield return "class-created";
    }

    private static IEnumerable<string> Children(TestApp app)
    {
        app.OpenTeacherArea().TapThrough("Edit Child", "Class", TeacherSteps.BigClass);
        yield return "choose-child-forty";
        app.TapThrough("Class", "Owls");
        yield return "choose-child-empty";
        app.TapThrough("Add Child", "Next");
        app.Answer("Continue");
        yield return "add-child-refused";
        // Filled only after the refusal has been pictured. The accents and the long last name test
        // how the form and the later screens cope with them.
        app.Fill("First name", "José María");
        app.Fill("Last name", "Fernández de la Cruz y Villanueva de los Infantes");
        yield return "add-child";
        app.TapThrough("Date of birth");
        yield return "add-child-calendar";
        app.Press(Key.Escape);
        app.TapThrough("Next");
        app.Step(3);
        yield return "photo";
        app.TakePhoto();
        yield return "child-added";
        app.TapThrough("Edit Child");
        yield return "edit-child";
        // The new caption size is left unsaved, so Back asks before leaving and the next picture
        // has a question to show.
        app.TapThrough("Captions", "Show captions in games", "Large");
        yield return "captions";
        app.TapThrough("Back");
        yield return "leave";
        app.Answer("Exit");
        app.OpenTeacherArea().TapThrough("Add Child");
        yield return "add-child-intro";
    }

    private static IEnumerable<string> Settings(TestApp app)
    {
        app.OpenTeacherArea().TapThrough("Learning Track");
        yield return "track-intro";
        app.TapThrough("Continue", "Save Track");
        yield return "track";
        app.TapThrough("End date", "2026-03-27", "Save Track");
        yield return "track-saved";
        app.Answer("Got It");
        app.TapThrough("Edit Profile");
        yield return "profile";
        app.TapThrough("Change Password");
        yield return "password";
    }

    private static IEnumerable<string> OtherAccounts(TestApp app)
    {
        app.Router.GoToAddChildState(ChildAdditionState.ONBOARD_ADDCHILD, ADDCHILD.introAddClassPanel, -1, "");
        yield return "onboarding";
        app.Router.GoToCreateClassState(ClassCreationState.ONBOARD_CREATECLASS_NOICON, DemoSchool.FirstClassId, "");
        yield return "finish-class";
        // Changed on the user object in the store, and before the teacher area opens, so that both
        // roster pictures are drawn with it.
        app.Store.user!.is_roster = true;
        app.OpenTeacherArea();
        yield return "roster-teacher-area";
        app.Router.GoToEditChildState(DemoSchool.EnglishChildId);
        yield return "roster-edit-child";
        app.OpenDashboard(DemoSchool.ParentEmail);
        yield return "dashboard-parent";
        // Without a WHERE clause this takes the class from every user, so steps that need a class
        // must come earlier. The new sign-in and the return to the dashboard then show a user who
        // has none.
        app.Db.Execute($"UPDATE users SET classroom_id = NULL");
        app.SignIn();
        app.Router.GoToDashboardState();
        app.Run(3);
        yield return "dashboard-empty";
        app.SignIn(DemoSchool.AdminEmail);
        app.Router.GoToDashboardState();
        yield return "admin";
    }
}
