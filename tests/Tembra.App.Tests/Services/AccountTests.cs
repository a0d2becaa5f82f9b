/*
 * Signs in and out, resets and changes passwords, and checks both the backend's answers and what
 * stays on disk. Calls that return a task run through app.Await, and the session lives in the
 * shared entry Http.DefaultHeaders["Authorization"], which a sign-in fills. Time and mail come
 * from TestApp: tests move its WallClock and read reset secrets from its Mail. xUnit builds a new
 * instance for each case, so each one gets its own app, which Dispose closes.
 */
using Tembra.Engine.Net;
using Tembra.Playtesting;
using Tembra.Server;

namespace Tembra.App.Tests.Services;

public sealed class AccountTests : IDisposable
{
    private readonly TestApp app = new TestApp(withScreens: false).Start();
    private readonly AuthService auth = new();

    public void Dispose() => app.Dispose();

    [Fact]
    public void Signing_in_gives_the_school_and_a_token_that_ends_at_sign_out()
    {
        var reply = app.Await(() => auth.Auth("Teacher@Tembra.example", TestApp.Password));

        var teacher = reply.payload!.user!;
        Assert.Equal(
            (UserRole.Teacher, 2, 12),
            (reply.Data!.role, teacher.classrooms.Count, teacher.GetChildCountForUser())
        );
        Assert.False(teacher.IsAnyChildWithoutPhoto());
        Assert.Equal(0, teacher.GetClassroomHasNoImage());
        Assert.Equal(reply.Data.token, Http.DefaultHeaders["Authorization"]);
        Assert.True(app.Await(auth.CheckAuth).success);
        Assert.True(app.Await(auth.PingServer));
        Assert.Equal(DemoSchool.TeacherId, app.Await(() => auth.LogEULA("2.0", "serial")).Data!.user_id);

        Assert.True(app.Await(auth.Logout).success);
        Assert.Equal(401, app.Await(auth.CheckAuth).statusCode);
    }

    [Fact]
    public void Wrong_credentials_are_refused_with_a_message_and_leave_no_token()
    {
        AuthResponse[] replies =
        [
            app.Await(() => auth.Auth(DemoSchool.TeacherEmail, "not the password")),
            app.Await(() => auth.Auth("nobody@tembra.example", TestApp.Password)),
            app.Await(() => auth.CleverAuth("guess")),
            app.Await(() => auth.ClassLinkAuth("")),
        ];

        Assert.All(
            replies,
            reply => Assert.Equal((false, 401, true), (reply.success, reply.statusCode, reply.error.message != ""))
        );
        Assert.False(Http.DefaultHeaders.ContainsKey("Authorization"));
    }

    [Fact]
    public void A_sign_on_code_signs_the_teacher_in_through_either_service()
    {
        Assert.Equal(DemoSchool.TeacherId, app.Await(() => auth.CleverAuth(TestApp.SignOnCode)).Data!.id);
        Assert.Equal(DemoSchool.TeacherId, app.Await(() => auth.ClassLinkAuth(TestApp.SignOnCode)).Data!.id);
    }

    [Fact]
    public void A_temporary_password_leads_to_a_new_one_and_works_only_until_then()
    {
        // Tuple parts are evaluated from left to right, so temporary comes from the later mail. It
        // replaces earlier, which the next line must find refused.
        var (earlier, temporary) = (MailedPassword(), MailedPassword());
        Assert.False(SignIn(earlier).success);
        Assert.Equal(0, SignIn(TestApp.Password).Data!.resetRequired);
        // Keeps the token of the ordinary session before the next sign-in overwrites the header.
        // Put back below, it shows that setting a new password ended that session, while the
        // session that set it goes on.
        var elsewhere = Http.DefaultHeaders["Authorization"];
        Assert.Equal(1, SignIn(temporary).Data!.resetRequired);

        // A refused new password does not use up the temporary one: the next call passes the same
        // one and succeeds.
        Assert.False(app.Await(() => auth.SetCreatePassword(temporary, "short")).success);
        Assert.Equal(0, app.Await(() => auth.SetCreatePassword(temporary, "a new password")).Data!.resetRequired);

        Assert.True(app.Await(auth.CheckAuth).success);
        auth.silentLogin(elsewhere);
        Assert.False(app.Await(auth.CheckAuth).success);
        Assert.Equal(
            [false, false, true],
            new[] { temporary, TestApp.Password, "a new password" }.Select(one => SignIn(one).success)
        );
    }

    /// <summary>
    /// The limit lies between 59 and 61 minutes. The third case is -525,600 minutes, a clock set
    /// back 365 days: the code then seems to come from the future, and a test for "younger than an
    /// hour" alone would accept it.
    /// </summary>
    [Theory]
    [InlineData(59, true)]
    [InlineData(61, false)]
    [InlineData(-365 * 24 * 60, false)]
    public void A_reset_code_lasts_an_hour_and_does_not_outlive_a_clock_that_is_set_back(int minutes, bool accepted)
    {
        // MailedPassword runs inside the initializer, so the code is issued before the clock
        // moves.
        var request = new ForgotPasswordValidateCode
        {
            emailormobile = DemoSchool.TeacherEmail,
            otp = MailedPassword(),
            password = "a new password",
        };
        app.WallClock.Advance(TimeSpan.FromMinutes(minutes));

        Assert.Equal(accepted, app.Await(() => auth.ForgotPassword_ValidateCode(request)).success);
        // A refused code must also leave the password unchanged.
        Assert.Equal(accepted, SignIn("a new password").success);
    }

    [Fact]
    public void Changing_the_password_needs_the_old_one_and_leaves_no_secret_in_any_file()
    {
        app.SignIn();
        var token = Http.DefaultHeaders["Authorization"];
        Assert.Equal(
            "Your current password is incorrect.",
            app.Await(() => auth.ChangePassword("wrong one", "second password")).getError()
        );
        Assert.True(app.Await(() => auth.ChangePassword(TestApp.Password, "second password")).success);
        Assert.True(app.Await(auth.CheckAuth).success);
        // Editing a child sends a birth date, which gives the checks on masking below something to
        // find.
        app.Await(() => new TeacherService().EditChild(app.Store.user!.getChild(DemoSchool.EnglishChildId)!));

        using var next = app.Restart();
        var everything = string.Concat(
            Directory.GetFiles(next.DataFolder, "*", SearchOption.AllDirectories).Select(File.ReadAllText)
        );
        // Proves that the text read really covers the password change; without it the searches for
        // secrets would also pass on empty files.
        Assert.Contains("in ChangePassword", everything);
        Assert.Contains("\"birth_date\":\"***\"", everything);
        Assert.DoesNotMatch("\"birth_date\"\\W*[0-9]", everything);
        Assert.All(
            [token, TestApp.Password, "second password", TestApp.SignOnCode],
            secret => Assert.DoesNotContain(secret, everything)
        );
    }

    private AuthResponse SignIn(string password) => app.Await(() => auth.Auth(DemoSchool.TeacherEmail, password));

    /// <summary>
    /// Returns the last line of the one mail there is. The unknown address is answered with success
    /// too but must send nothing, or Assert.Single would fail.
    /// </summary>
    private string MailedPassword()
    {
        Assert.True(app.Await(() => auth.ForgotPasswordByEmail("nobody@tembra.example")).success);
        Assert.True(app.Await(() => auth.ForgotPasswordByEmail(DemoSchool.TeacherEmail)).success);
        return Assert.Single(app.Mail).Trim().Split('\n')[^1];
    }
}
