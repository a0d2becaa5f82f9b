/*
 * Starts the program on an empty backend with a school and a teacher named in settings.json, then
 * walks that teacher from the mailed password to a first class and child. The demonstration data
 * must not appear, so its teacher cannot sign in.
 */
using Tembra.Playtesting;
using Tembra.Server;

namespace Tembra.App.Tests.Screens;

public sealed class NewSchoolTests : ScreenTest
{
    [Fact]
    public void A_teacher_named_in_the_settings_gets_a_school_of_their_own_in_place_of_the_demonstration()
    {
        const string email = "ana@hillside.example";
        // The folder is changed between the two runs: without the old backend data a new school is
        // set up from the settings.
        using var app = App.Restart(folder =>
        {
            Directory.Delete(Path.Combine(folder, "backend"), recursive: true);
            File.WriteAllText(
                Path.Combine(folder, "settings.json"),
                $$"""{"schoolName":"Hillside Preschool","teacherEmail":"{{email}}"}"""
            );
        });

        Assert.Equal(1, app.Db.Number($"SELECT COUNT(*) FROM users"));
        app.TypeSignIn(DemoSchool.TeacherEmail);
        Assert.True(app.Shows("Your email address or password is incorrect."));
        // The first password is the last line of the only mail sent.
        app.TypeSignIn(email, app.Mail.Single().Trim().Split('\n')[^1]);
        app.Reach(UIState.createPasswordState);
        app.Fill("New password", "marigold");
        app.Fill("Confirm password", "marigold");
        app.Press(Engine.Input.Key.Enter);
        app.AcceptEula();
        app.Reach(UIState.addChildState);

        // Whoever goes back from a second child finds the way to the first.
        app.TapThrough("Add Class");
        app.Fill("Class name", "Bees");
        app.TapThrough("Create Class");
        app.Fill("First name", "Ann");
        app.Fill("Last name", "Lee");
        app.TapThrough("Next");
        // Leaves the form for a second child, so the buttons below start from there.
        app.Press(Engine.Input.Key.Backspace);
        app.TapThrough("Add Another Child", "Cancel", "Return to Teacher Area", "Return to Dashboard");
        Assert.Equal(UIState.dashboardState, app.State());
    }
}
