/*
 * Checks what the program says when it cannot reach its backend, and that it goes on by itself
 * once it can. Each test causes one kind of failure, lets enough time pass for further attempts,
 * reads the notice, and in most cases removes the cause. Adults get advice that fits the cause,
 * while a child hears a spoken notice and no connection test is made.
 */
using Tembra.Art.Speech;
using Tembra.Engine.UI;
using Tembra.Playtesting;

namespace Tembra.App.Tests.Screens;

public sealed class NoInternetTests : ScreenTest
{
    [Fact]
    public void A_start_without_a_backend_says_what_fails_and_starts_again_when_it_is_back()
    {
        App.Network.Cut();
        App.Start().Run(1);
        AssertShown("Orvalis Connection Problem");
        // Nobody has signed in yet, so there is nothing to log out of.
        Assert.Null(World.FindByName("Log Out"));

        // This address is tried to tell the causes apart: if it fails too, the notice blames the
        // internet, and once it answers 200, the notice blames the connection to the backend.
        Constants.no_internet_kelbo_Web_Address = "http://web.example/";
        App.Run(31);
        AssertShown("No Internet Connection");
        App.Network.Answer("web.example", 200);
        App.Run(31);
        AssertShown("Orvalis Connection Problem");

        DataController.RaiseAppEvent(AppEventType.internet_event, "offline");
        App.Network.Mend();
        // The web address fails again while the backend is back, so the start has to go on by the
        // backend alone.
        App.Network.Cut("web.example");
        App.Reach(UIState.landingPageState);
        Assert.Single(World.FindAll<OverlayController>());
        Assert.NotEmpty(App.Network.CallsTo(Constants.DEVICE_LOGS_URL));
        App.OpenSignIn();
    }

    [Theory]
    [InlineData(0, "", "make sure the site is not blocked")]
    [InlineData(404, "", "make sure the site is not blocked")]
    [InlineData(503, "", "Please wait a little")]
    [InlineData(200, "<html>Guest Wi-Fi</html>", "accept its terms")]
    public void A_start_without_a_working_backend_says_what_to_do_and_costs_nobody_their_sign_in(
        int status,
        string body,
        string advice
    )
    {
        App.SignIn();
        // The answer is set between the restart and the start, so that the first request already
        // meets it.
        Restart().Network.Answer("", status, body);
        App.Start().Run(100);
        Assert.Equal(UIState.noInternetState, App.State());
        Assert.Contains(World.FindAll<Label>(), label => label.Text.Contains(advice));
        // Repeated attempts must not pile up entries of the same screen.
        Assert.Single(App.Store.SCREEN_FLOW_LIST);

        App.Network.Mend();
        ReachTitle();
    }

    [Fact]
    public void A_server_that_refuses_this_copy_is_named_with_the_setting_to_check()
    {
        // The address is right and only the key is wrong, so the server answers but refuses. The
        // notice has to name both the address and the setting.
        TembraApp.Start(new BackendAccess(App.Backend.Url, "a wrong key"));
        App.Reach(UIState.noInternetState);
        App.Run(120);

        AssertShown("The Server Refuses This Copy");
        Assert.Contains(
            World.FindAll<Label>(),
            label => label.Text.Contains(App.Backend.Url) && label.Text.Contains("\"apiKey\"")
        );
    }

    [Fact]
    public void A_full_disk_is_named_and_holds_the_next_start_until_there_is_room()
    {
        var free = 0L;
        // The function reads the variable on each call, so raising free below makes room without
        // providing new facts.
        Host.Current.Provide(new DeviceFacts { FreeBytes = _ => free });
        App.Start();
        App.Router.GoToNoInternetState(NoInternetState.UserType.Adult);
        App.Run(120);
        AssertShown("The Disk Is Full");

        free = long.MaxValue;
        App.Reach(UIState.landingPageState);
    }

    [Fact]
    public void A_child_hears_the_notice_three_times_in_their_language_and_nothing_is_tested()
    {
        App.PlayAs(Tembra.Server.DemoSchool.SpanishChildId);
        App.Step(10);
        List<Language> spoken = [];
        // Subscribed only after the child's screen has settled, so that the list holds nothing but
        // the notice.
        AudioMixer.Current.Started += (_, clip) => spoken.Add(((VoiceClip)clip).Language);

        App.Router.GoToNoInternetState(NoInternetState.UserType.Child);
        App.FrameTime = 0.5;
        App.Run(120);

        Assert.Equal([Language.Spanish, Language.Spanish, Language.Spanish], spoken);
        // The connection is tested by HEAD requests, and none may be made while a child is looking
        // on.
        Assert.DoesNotContain(App.Network.Calls, call => call.Method == HttpMethod.Head);
        Assert.True(App.Router.settingsButton.IsActive);

        App.Tap("Log Out");
        // The tap alone must not sign anybody out; the stored sign-in goes only after the grown-up
        // gate.
        Assert.True(StoredSignIn.Exists);
        App.PassGrownUpGate();
        Assert.False(StoredSignIn.Exists);
    }
}
