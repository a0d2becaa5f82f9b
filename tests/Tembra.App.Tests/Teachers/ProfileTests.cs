using Tembra.App.Screens.Pages;
using Tembra.Engine.UI;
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
        App.Type("Rosa   María");
        App.Fill("Email", DemoSchool.ParentEmail);
        App.TapThrough("Save Changes");
        Assert.Equal(("Another account already uses this email address.", "Rosa"), (PopUp, Account.first_name));

        App.Answer("Okay");
        App.Fill("Email", "rosa@tembra.example");
        App.TapThrough("Change Photo");
        App.TakePhoto();
        App.TapThrough("Save Changes");
        Assert.Equal(
            (UIState.controlPanelState, "Rosa María", "rosa@tembra.example"),
            (App.State(), Account.first_name, Account.email)
        );
        Assert.True(File.Exists(CachedPicture.PathOf(Account)));
    }

    [Theory]
    [InlineData("", "abc", "abc", "Password fields can not be empty")]
    [InlineData(TestApp.Password, "abcde", "abcde", "Your password must be at least 6 characters")]
    [InlineData(TestApp.Password, "abcdef", "abcdeF", "Confirm password does not match")]
    [InlineData("not-the-password", "abcdef", "abcdef", "Your current password is incorrect.")]
    public void A_faulty_password_change_keeps_its_panel_open(
        string current,
        string wanted,
        string again,
        string complaint
    )
    {
        App.TapThrough("Change Password");
        App.Fill("Current password", current);
        App.Fill("New password", wanted);
        App.Fill("Confirm new password", again);
        App.TapThrough("Save Password");
        Assert.Equal(complaint, PopUp);
        App.Answer("Okay");
        Assert.Equal(("Current password", wanted), (Focused, TextOf("New password")));
    }

    [Fact]
    public void Enter_goes_from_password_to_password_and_then_saves()
    {
        App.TapThrough("Change Password");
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
