/*
 * Tests the profile form and the password form behind it, from faulty input to an accepted save.
 * xUnit builds a new instance for each test case, so the constructor puts every case on a freshly
 * opened profile form. Tests then fill fields by name and check the pop-up, the focus, and the
 * account or server afterwards.
 */
using Tembra.App.Screens.Pages;
using Tembra.Playtesting;
using Tembra.Server;

namespace Tembra.App.Tests.Teachers;

public sealed class ProfileTests : TeacherTest
{
    public ProfileTests() => App.OpenTeacherArea().TapThrough("Edit Profile");

    [Fact]
    public void The_profile_changes_only_when_it_is_complete_and_accepted()
    {
        FillNames("   ", "Alvarez");
        App.TapThrough("Save Changes");
        Assert.Equal("First name can not be empty.", PopUp);
        App.Answer("Okay");
        // Types without choosing a field: closing the message must have put the focus on the first
        // name, with its blanks replaced by what is typed. The three inner spaces are saved as
        // one.
        App.Type("Rosa   María");
        App.Fill("Email", "rosa@tembra");
        App.TapThrough("Save Changes");
        Assert.Equal("Your email address must be in the format name@example.com.", PopUp);
        App.Answer("Okay");
        App.Fill("Email", DemoSchool.ParentEmail);
        App.TapThrough("Save Changes");
        // The name in the same form was valid, yet it stays Rosa: a refused email address holds
        // back the whole change.
        Assert.Equal(("Another account already uses this email address.", "Rosa"), (PopUp, Account.first_name));

        App.Answer("Okay");
        Assert.Equal("Email", Focused);
        App.Fill("Email", "rosa@tembra.example");
        App.TapThrough("Change Photo");
        App.TakePhoto();
        App.TapThrough("First name");
        App.Press(Key.Enter);
        App.Step(10);
        Assert.Equal(
            (UIState.controlPanelState, "Rosa María", "rosa@tembra.example"),
            (App.State(), Account.first_name, Account.email)
        );
        Assert.True(File.Exists(CachedPicture.PathOf(Account)));
    }

    [Fact]
    public void Only_what_would_be_lost_is_asked_about()
    {
        App.Fill("Last name", "Alvarado");
        App.TapThrough("Back");
        Assert.Equal(AreYouSure, PopUp);

        App.Answer("Go Back");
        // Typing the old name again leaves nothing to lose, so Back asks no question, although the
        // field has been edited twice.
        App.Fill("Last name", "Alvarez");
        App.TapThrough("Back");
        Assert.Equal(UIState.controlPanelState, App.State());
    }

    /// <summary>
    /// Each case has its own first fault. The empty field is reported before the new password's
    /// three characters, five are one too few, and a differing capital counts as a mismatch.
    /// </summary>
    [Theory]
    [InlineData("", "abc", "abc", "Password fields can not be empty", "Current password")]
    [InlineData(TestApp.Password, "abcde", "abcde", "Your password must be at least 6 characters", "New password")]
    [InlineData(TestApp.Password, "abcdef", "abcdeF", "Confirm password does not match", "Confirm new password")]
    [InlineData("not-the-password", "abcdef", "abcdef", "Your current password is incorrect.", "Current password")]
    public void A_faulty_password_change_leads_to_the_field_that_is_wrong_where_typing_replaces_it(
        string current,
        string wanted,
        string again,
        string complaint,
        string field
    )
    {
        App.TapThrough("Change Password");
        App.Fill("Current password", current);
        App.Fill("New password", wanted);
        App.Fill("Confirm new password", again);
        App.TapThrough("Save Password");
        Assert.Equal(complaint, PopUp);
        App.Answer("Okay");
        App.Type("marigold");
        Assert.Equal((field, "marigold"), (Focused, TextOf(field)));
    }

    [Fact]
    public void Enter_goes_from_password_to_password_and_then_saves()
    {
        App.TapThrough("Change Password");
        // No field is ever tapped, so the form must open with the first one focused. The third
        // Enter saves.
        foreach (var password in new[] { TestApp.Password, "abcdef", "abcdef" })
        {
            App.Type(password);
            App.Press(Key.Enter);
        }
        App.Step(10);

        AssertShown("Password Changed Successfully");
        Assert.True(App.Await(() => new AuthService().Auth(DemoSchool.TeacherEmail, "abcdef")).success);
    }
}
