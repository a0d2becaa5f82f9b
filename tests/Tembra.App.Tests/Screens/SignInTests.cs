/*
 * Tests how somebody gets in: by password, by a code from a launch link or by a stored sign-in,
 * and on through a temporary password and the licence. Tests act on the screens, while App.Network
 * scripts or cuts the backend's answers, App.Mail holds the mails sent and LaunchLinks delivers
 * codes. Restart replaces the application but keeps what was stored, which is how tests tell a
 * lasting sign-in from an unfinished one. StoredSignIn.Newcomer is read while the licence is still
 * open. AssertNotLogged looks for secrets in the log file and the recorded entries.
 */
using Tembra.App.Screens.Pages;
using Tembra.App.Screens.SignIn;
using Tembra.Engine.UI;
using Tembra.Playtesting;
using Tembra.Server;
using Tembra.Server.Accounts;

namespace Tembra.App.Tests.Screens;

public sealed class SignInTests : ScreenTest
{
    [Fact]
    public void By_keyboard_alone_a_new_teacher_reaches_child_loading_and_the_next_start_is_silent()
    {
        App.Start();
        App.Press(Key.Enter);
        App.Type(DemoSchool.TeacherEmail);
        App.Press(Key.Tab);
        App.Type(TestApp.Password);
        App.Press(Key.Enter);
        App.Reach(UIState.eulaState);
        // The licence can be accepted only once its end has been reached, and End gets there
        // without a pointer.
        App.Press(Key.End);
        // The limit turns a button that cannot be reached into a failed test instead of an endless
        // loop.
        for (var tabs = 0; tabs < 10 && Focus.Selected?.Name != "Accept"; tabs++)
            App.Press(Key.Tab);
        App.Press(Key.Enter);
        ReachTitle();

        foreach (var key in new[] { Key.Space, Key.Enter, Key.Right, Key.Enter })
            App.Press(key);
        // The photo has to be found a second time among four in changing places, so the keys
        // search for it instead of counting steps.
        for (var tile = 0; tile < 4 && Focus.Selected?.Name != $"{DemoSchool.SpanishChildId}"; tile++)
            App.Press(Key.Right);
        App.Press(Key.Enter);
        Assert.Contains("childLoadingState", App.Store.SCREEN_FLOW_LIST);
        Assert.Equal(DemoSchool.SpanishChildId, App.Store.play_child_id_login);

        Restart().Start();
        ReachTitle();
        // The first run did send a sign-in, so the empty record belongs to the new application
        // alone: it came in by what was stored.
        Assert.Empty(App.Network.CallsTo("signin"));
        Assert.DoesNotContain("eulaState", App.Store.SCREEN_FLOW_LIST);
    }

    [Theory]
    [InlineData("", "", "Your email address cannot be blank.")]
    [InlineData("a@b.co", "", "Your password cannot be blank.")]
    [InlineData("nonsense", "12345", "Your password must be at least 6 characters.")]
    [InlineData("a@b", "123456", "Your email address must be in the format name@example.com.")]
    [InlineData("a..b@c.org", "123456", "Your email address must be in the format name@example.com.")]
    public void A_faulty_form_is_explained_and_not_sent(string email, string password, string message)
    {
        App.TypeSignIn(email, password);

        AssertShown(message);
        Assert.Empty(App.Network.CallsTo("signin"));
    }

    [Fact]
    public void A_wrong_password_can_be_put_right_and_two_quick_submits_send_one_request()
    {
        App.TypeSignIn(password: "wrong-password");
        AssertShown("Your email address or password is incorrect.");

        // Typing works without choosing a field: after the refusal the focus is in the password
        // field, and the new text takes the place of the old.
        App.Type(TestApp.Password);
        App.Run(1);
        for (var press = 0; press < 2; press++)
        {
            App.Loop.Input.KeyDown(Key.Enter);
            App.Loop.Input.KeyUp(Key.Enter);
        }
        App.Reach(UIState.eulaState);
        // The wrong password accounts for one request, so the two presses of Enter, made before
        // any frame could run, may add only one more.
        Assert.Equal(2, App.Network.CallsTo("signin").Count);
    }

    [Theory]
    [InlineData(0, "", UIState.noInternetState)]
    [InlineData(200, "<html>", UIState.loginState)]
    [InlineData(200, """{"success":true,"statusCode":200,"payload":{"data":{}}}""", UIState.loginState)]
    [InlineData(500, "", UIState.loginState)]
    public void A_broken_backend_never_leaves_the_screen_blocked(int status, string body, UIState outcome)
    {
        // The network is cut first and sign-in alone then gets an answer, so nothing else can help
        // the form along.
        App.OpenSignIn().Network.Cut();
        App.Network.Answer("signin", status, body);
        App.TypeSignIn();
        App.Run(1);

        // Only status 0, no answer at all, counts as having no connection. A page of HTML, a
        // success without data and a 500 all lead back to a usable form with nothing stored.
        Assert.Equal((outcome, false, false), (App.State(), App.Overlay.blackCanvas.Visible, StoredSignIn.Exists));
    }

    /// <summary>
    /// Percent signs are decoded but a plus stays a plus, and the "=" at the end belongs to the
    /// value: "a%2Fb+c=" gives "a/b+c=". The fragment is cut off, "postcode" is not taken for
    /// "code", and the service comes out in lower case.
    /// </summary>
    [Theory]
    [InlineData("tembra://clever?state=x&code=a%2Fb+c=&scope=all", "a/b+c=", "clever")]
    [InlineData("tembra://ClassLink/in?code=abc#top", "abc", "classlink")]
    [InlineData("tembra://clever?postcode=1234", "", "clever")]
    public void The_code_is_the_links_code_parameter(string link, string code, string service)
    {
        LaunchLinks.Current.Deliver(link);

        Assert.Equal((code, service), (ProcessDeepLinkMngr.Instance.cl_code, ProcessDeepLinkMngr.Instance.deepLinkVia));
    }

    /// <summary>
    /// A good code is refused as well when its link names an unknown service.
    /// </summary>
    [Theory]
    [InlineData("tembra://clever?code=stale")]
    [InlineData("tembra://elsewhere?code=" + TestApp.SignOnCode)]
    public void After_a_refused_code_the_form_comes_back_and_a_password_works(string link)
    {
        LaunchLinks.Current.Deliver(link);
        App.Start().RunUntil(() => World.FindByName("Email") is not null);

        App.TypeSignIn();
        App.Reach(UIState.eulaState);
    }

    [Fact]
    public void A_code_that_arrives_over_the_form_is_tried_in_place_of_the_password_and_only_once()
    {
        App.OpenSignIn();
        LaunchLinks.Current.Deliver("tembra://clever?code=stale");
        App.TypeSignIn(DemoSchool.ParentEmail);
        App.Run(1);
        // The refused code is spent, so the next submit would use the password again and not fail
        // on the same code for ever.
        Assert.Equal((UIState.loginState, false), (App.State(), ProcessDeepLinkMngr.Instance.HasCode));
        Assert.Single(World.FindAll<FormPage>());

        LaunchLinks.Current.Deliver("tembra://clever?code=" + TestApp.SignOnCode);
        App.TypeSignIn(DemoSchool.ParentEmail);
        App.Reach(UIState.eulaState);
        // The form was filled in for the parent, so the teacher's id proves that the code was used
        // and not the password.
        Assert.Equal(DemoSchool.TeacherId, StoredSignIn.Newcomer?.User.id);
    }

    [Fact]
    public void A_code_replaces_the_stored_sign_in_and_no_secret_reaches_a_log()
    {
        App.SignIn(DemoSchool.ParentEmail);
        Restart();
        // The link arrives before Start, at a moment when the parent's sign-in is stored and would
        // otherwise be taken.
        LaunchLinks.Current.Deliver("tembra://clever?code=" + TestApp.SignOnCode);
        App.Start().Reach(UIState.eulaState);

        Assert.Equal(DemoSchool.TeacherId, StoredSignIn.Newcomer?.User.id);
        AssertNotLogged(TestApp.SignOnCode, StoredSignIn.Newcomer!.Token);
    }

    [Fact]
    public void A_temporary_password_has_to_be_replaced_even_after_a_restart()
    {
        // Signing in once beforehand settles the licence for this teacher, so the later sign-ins
        // can end at the title.
        App.SignIn();
        App.Router.LogOut();
        App.Step();
        App.Tap("Forgot your password?");
        App.Tap("Send Temporary Password");
        AssertShown("Invalid email address");
        App.Type(DemoSchool.TeacherEmail);
        App.Tap("Send Temporary Password");
        App.Step(2);
        App.Tap("Return to Login");
        // The temporary password is the last line of the mail. Single also makes sure that the
        // refused request without an address sent nothing.
        var temporary = App.Mail.Single().Trim().Split('\n')[^1];
        App.TypeSignIn(password: temporary);
        App.Reach(UIState.createPasswordState);

        // Nothing about the first sign-in may let the restarted application past the page for a
        // new password.
        Restart().TypeSignIn(password: temporary);
        App.Reach(UIState.createPasswordState);
        // "five5" is one character short of six.
        SetPassword("five5", "five5");
        AssertShown("Your password must be at least 6 characters.");
        // Spaces at the ends are part of the password, so these two differ. After the refusal the
        // confirmation has the focus and is typed anew.
        SetPassword(" marigold ", "marigold");
        AssertShown("Your password must match.");
        App.Type(" marigold ");
        App.Press(Key.Enter);
        ReachTitle();
        // Searching for the word without its spaces finds it in either spelling.
        AssertNotLogged(temporary, "marigold", StoredSignIn.Token);

        App.Router.LogOut();
        // Sign-in must keep the spaces too, or the password just set would not fit.
        App.TypeSignIn(password: " marigold ");
        ReachTitle();
    }

    [Fact]
    public void A_temporary_password_that_has_run_out_says_so_and_leads_to_another()
    {
        const string problem =
            "Your temporary password has run out. \"Forgot your password?\" on the login page gets you a new one.";
        App.OpenSignIn();
        App.Await(() => new AuthService().ForgotPasswordByEmail(DemoSchool.TeacherEmail));
        var temporary = App.Mail.Single().Trim().Split('\n')[^1];
        App.TypeSignIn(password: temporary);
        App.Reach(UIState.createPasswordState);

        // The clock moves on only after the temporary password has been accepted, so it runs out
        // while the page for a new one is open. Both that page and the login must then give the
        // same explanation.
        App.WallClock.Advance(TimeSpan.FromHours(1));
        SetPassword("marigold", "marigold");
        App.Step(10);
        AssertShown(problem);
        App.Tap("Return to Login");
        App.TypeSignIn(password: temporary);
        AssertShown(problem);
        App.Tap("Forgot your password?");
    }

    [Fact]
    public void The_typed_address_goes_along_to_the_reset_which_says_where_the_password_lies()
    {
        App.OpenSignIn().Fill("Email", DemoSchool.TeacherEmail);
        App.Tap("Forgot your password?");
        // A public network's login page answers with status 200 and HTML, which must not pass for
        // a mail that was sent.
        App.Network.Answer("sendotp", 200, "<html>Welcome, guest!</html>");
        App.Tap("Send Temporary Password");
        App.Step(2);
        AssertShown("This network shows a page of its own.\nPlease open a browser, accept its terms, and come back.");

        App.Network.Mend();
        App.Tap("Send Temporary Password");
        App.Step(2);
        // One mail in all: the try that met the network's own page sent none.
        Assert.Single(App.Mail);
        AssertShown(App.Backend.Outbox);

        App.Tap("Return to Login");
        Assert.Equal(DemoSchool.TeacherEmail, App.Find("Email").Get<TextField>()!.Text);
        // The address is already filled in on return, so the focus goes on to the password.
        Assert.Equal("Password", Focus.Selected?.Name);
    }

    [Fact]
    public void The_licence_must_be_read_and_recorded_and_a_restart_does_not_get_past_it()
    {
        // The parent's acceptance must not count for the teacher who signs in next on the same
        // device.
        App.SignIn(DemoSchool.ParentEmail);
        App.Router.LogOut();
        App.TypeSignIn();
        App.Reach(UIState.eulaState);
        App.Tap("Scroll down");
        App.Tap("Accept");
        // One scroll does not reach the end, so Accept does nothing yet and no request goes out.
        Assert.Empty(App.Network.CallsTo("eulalog"));

        Restart().Network.Answer("eulalog", 500);
        App.TypeSignIn();
        App.Reach(UIState.eulaState);
        // Who has read it to its end may look something up in it.
        foreach (var button in new[] { "Scroll down", "Scroll down", "Scroll up", "Accept" })
            App.Tap(button);
        // An acceptance that the backend could not record counts for nothing: the newcomer is sent
        // back to the form and no sign-in is kept.
        App.Reach(UIState.loginState);
        Assert.False(StoredSignIn.Exists);
    }

    [Fact]
    public void A_new_licence_has_to_be_accepted_but_asks_for_no_password()
    {
        App.SignIn();
        // An accepted version below the current one has the same effect as a new licence coming
        // out.
        Preferences.SetString($"{DemoSchool.TeacherId}_EULAVersion", "0.9");

        Restart().Start().Reach(UIState.eulaState);
        // The stored sign-in is known, but the user is not loaded until the licence has been
        // accepted.
        Assert.Null(App.Store.user);
        App.FrameTime = 1;
        // Leaving the licence open for 900 must not cost the stored sign-in, as the restart below
        // still asks for no password.
        App.Run(15 * 60);
        Restart().Network.Answer("eulalog", 500);
        App.Start().AcceptEula();
        App.Step(10);
        // Unlike a newcomer, somebody already signed in stays on the licence after a failed
        // recording and can accept it again.
        App.Tap("Okay");
        App.Network.Mend();
        App.AcceptEula();
        ReachTitle();
    }

    /// <summary>
    /// Form and backend check addresses separately. Were they to differ, the form would send what
    /// the backend refuses, or refuse an address that has an account.
    /// </summary>
    [Fact]
    public void The_backend_takes_the_addresses_that_the_form_takes() =>
        Assert.All(
            ["a@b.co", "a..b@c.org", "ana@hillside", "\"a b\"@c.org", "o'neill+1@c-d.example", "jürgen@c.org"],
            address => Assert.Equal(CredentialRules.EmailProblem(address) == "", EmailAddress.IsUsable(address))
        );

    /// <summary>
    /// Components are compared as numbers: 1.10 covers 1.9 because 10 is more than 9, though as
    /// text it would come first. A missing component counts as 0, so "2" covers "2.0" but "2.0"
    /// does not cover "2.0.1". A version that is no number covers nothing.
    /// </summary>
    [Theory]
    [InlineData("2.0", "2.0", true)]
    [InlineData("2", "2.0", true)]
    [InlineData("1.10", "1.9", true)]
    [InlineData("1.10", "2.0", false)]
    [InlineData("2.0", "2.0.1", false)]
    [InlineData("new", "1.0", false)]
    public void Licence_versions_are_compared_by_component(string accepted, string current, bool covers) =>
        Assert.Equal(covers, EULAStateController.Covers(accepted, current));

    [Fact]
    public void A_stored_sign_in_gets_its_lost_record_again_and_falls_back_to_the_form_only_without_it()
    {
        App.SignIn();
        var record = Settings.LocalDataPath + $"user_{DemoSchool.TeacherId}.bin";
        // The sign-in itself stays; only the user's record is gone and has to be fetched from the
        // backend.
        File.Delete(record);
        Restart().Start();
        ReachTitle();

        File.Delete(record);
        // With neither the file nor the dashboard request there is no record to be had, and the
        // form is the way out.
        Restart().Network.Cut("dashboard");
        App.Start().RunUntil(() => World.FindByName("Email") is not null);
    }

    [Theory]
    [InlineData(UIState.dashboardState)]
    [InlineData(UIState.treeHouseState)]
    public void A_revoked_sign_in_leads_to_the_form_at_once_from_wherever_its_user_is(UIState place)
    {
        App.PlayReturningChild();
        if (place == UIState.dashboardState)
            App.Router.GoToDashboardState();
        else
            App.LoadInto(place);
        // Removing the tokens behind the application's back leaves it believing in its sign-in
        // until the next request is refused.
        App.Db.Execute($"DELETE FROM tokens");

        App.Await(() => new TeacherService().FetchTeacher(DemoSchool.TeacherId));
        App.RunUntil(() => World.FindByName("Email") is not null);

        AssertShown("Please sign in again.");
        // The refusal also has to clear the users' records from the device.
        Assert.Empty(Directory.GetFiles(Settings.LocalDataPath, "user_*"));
    }

    [Fact]
    public void A_revoked_sign_in_leads_to_the_form_also_past_the_page_that_asks_a_child_for_a_grown_up()
    {
        App.PlayReturningChild();
        App.Db.Execute($"DELETE FROM tokens");
        // The delay lets the page for a missing connection appear first, so the refusal arrives
        // while that page is showing.
        App.Network.Delay("checkauth", 3);

        App.Router.GoToChildLoadingState();
        App.Reach(UIState.noInternetState);
        App.RunUntil(() => World.FindByName("Email") is not null);

        AssertShown("Please sign in again.");
    }

    /// <summary>
    /// Enter in the confirmation field submits the form, so both fields have to be filled before
    /// it.
    /// </summary>
    private void SetPassword(string password, string confirmation)
    {
        App.Fill("New password", password);
        App.Fill("Confirm password", confirmation);
        App.Press(Key.Enter);
    }

    private void AssertNotLogged(params string[] secrets)
    {
        // Flushing first brings lines that are still held back into the file. The search for
        // "loginState" then proves that there is a log to look through, since an empty one would
        // pass for any secret.
        Settings.Flush();
        var logs = File.ReadAllText(Settings.LocalDataPath + "TA.log") + string.Concat(App.Logged.Entries);
        Assert.Contains("loginState", logs);
        Assert.All(secrets, secret => Assert.DoesNotContain(secret, logs));
    }
}
