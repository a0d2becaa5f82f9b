/*
 * Drives the device information screens as a user would, by key, tap and typing, and checks the
 * words on show together with what reaches the database, the disk and the test backend. The
 * constructor signs in and opens the administrator's device page, so tests start from there. Tap
 * and Keys act and then let a second pass, and Words gathers the visible text for searching.
 * Network faults are set at a chosen moment, often after a dialog has opened, so that just the
 * step under test meets them.
 */
using Tembra.App.Accessibility.ScreenKeyboard;
using Tembra.App.Content.Delivery;
using Tembra.App.Device.Views;
using Tembra.Art.Theme;
using Tembra.Engine.UI;
using Tembra.Headless;
using Tembra.Playtesting;
using Tembra.Server;

namespace Tembra.App.Tests.Device;

public sealed class DeviceScreenTests : IDisposable
{
    private readonly TestApp app = new();

    public DeviceScreenTests()
    {
        app.SignIn();
        app.Router.GoToDeviceInformationState(DeviceInfoCurrentState.admin);
        app.Step(2);
    }

    /// <summary>
    /// Gathered afresh at each use from labels whose owner is active. Tests search it for
    /// substrings, so a text that is part of another would match too early.
    /// </summary>
    private static string Words =>
        string.Join('\n', World.FindAll<Label>().Where(label => label.Owner.IsActive).Select(label => label.Text));

    public void Dispose() => app.Dispose();

    [Fact]
    public void The_keyboard_opens_this_computers_facts_and_steps_back_out()
    {
        // No package lies in the backend's update folder yet, so the first control, the update
        // check, finds nothing.
        Keys(Key.Enter);
        Assert.Contains("No Updates Found", Words);
        Keys(Key.Backspace);
        Keys(Key.Tab);
        Keys(Key.Enter);

        Assert.Equal($"{Environment.ProcessorCount}", app.Find("System Cores").Get<Label>()!.Text);
        // Opening the page of facts also stores them, as a single row.
        Assert.Equal(1, app.Db.Number($"SELECT COUNT(*) FROM devices"));
        Keys(Key.Backspace);
        Assert.Equal("Device Information", Focus.Selected?.Name);
        Keys(Key.Backspace);
        Assert.Null(World.Find<DeviceInformationState>());
    }

    [Fact]
    public void Two_quick_presses_of_the_way_back_lead_back_one_page()
    {
        Tap("Device Logs");
        Focus.Select(app.Router.backButton);
        // Presses are made by hand here because Keys waits a second, long enough for the page to
        // change between them. Both must fall within a few frames to show that the second is
        // ignored.
        for (var press = 0; press < 2; press++)
        {
            app.Loop.Input.KeyDown(Key.Backspace);
            app.Step(2);
            app.Loop.Input.KeyUp(Key.Backspace);
            app.Step();
        }
        Assert.NotNull(World.Find<DeviceInformationState>());

        Tap("Device Logs");
        // The place is worked out once, before the page starts to change, so that both taps land
        // on the same spot.
        var back = TestHost.PlaceOf(app.Router.backButton.Owner);
        app.TapAt(back);
        app.TapAt(back);
        Assert.NotNull(World.Find<DeviceInformationState>());
    }

    [Fact]
    public void A_long_log_shows_its_newest_events_first_and_grows_as_it_is_scrolled()
    {
        for (var number = 1; number <= 50; number++)
            DataController.RaiseAppEvent(AppEventType.sync_event, $"event {number}.");
        Tap("Device Logs");
        Assert.Contains("event 50.", Words);
        Assert.DoesNotContain("event 1.", Words);

        Keys(Key.Tab);
        Keys(Key.Tab);
        // Two tabs have moved the focus into the list; End jumps to its bottom, which must bring
        // in the older events.
        Keys(Key.End);
        Assert.Contains("event 1.", Words);
    }

    [Fact]
    public void Support_gets_the_message_with_links_to_the_logs_that_arrived()
    {
        // Three leftovers with different fates: two are uploaded under new names, and the backend
        // turns down the one with a semicolon.
        foreach (var name in new[] { "current_5.txt", "prev_plus_3.txt", "refused;.txt" })
            File.WriteAllText(Settings.DebugLogsPath + name, name);
        // This first Send has no message. It must be held back and lead the user to the text box.
        Tap("Device Logs", "Send Logs", "Send");
        Assert.Contains("Please write a message", Words);
        Assert.IsType<TextBox>(Focus.Selected);

        Write("It's stuck");

        var mail = Assert.Single(app.Mail);
        Assert.Contains("It's stuck", mail);
        // The mail must end in these two links, which leaves open what comes before them and shows
        // that the refused file has none.
        Assert.EndsWith("user_log/1_1_TMBLOG_Prev_plus_plus_3.txt\nuser_log/1_1_TMBLOG__5.txt\n", mail);
        Assert.Equal("current_5.txt", File.ReadAllText(Path.Combine(app.Backend.Outbox, "user_log/1_1_TMBLOG__5.txt")));
        // The log of the running app goes along too. Its name goes on with a 2 after the prefix,
        // which sets it apart from the two above.
        var runningLog = Directory.GetFiles(Path.Combine(app.Backend.Outbox, "user_log"), "1_1_TMBLOG_2*").Single();
        Assert.Contains("Clicked on send logs button", File.ReadAllText(runningLog));
        // An uploaded file is deleted from the tablet, and the refused one stays.
        Assert.Equal(["refused;.txt"], CommonUtils.GetFiles(Settings.DebugLogsPath).Select(Path.GetFileName));
        Assert.Contains("some logs could not go", Words);
        Assert.Contains(app.Backend.Outbox, Words);

        Keys(Key.Backspace);
        Tap("Device Logs");
        // After a send the page no longer has the button, even though a refused file is still
        // there.
        Assert.Null(World.FindByName("Send Logs"));
    }

    [Fact]
    public void A_message_that_cannot_be_sent_is_queued()
    {
        Tap("Device Logs", "Send Logs");
        // Just the mail's address is cut, and after the form has opened, so the failure falls on
        // the sending itself.
        app.Network.Cut("sendlogemail");
        Write("Offline");
        Assert.Contains("cannot be reached", Words);

        app.Network.Mend();
        // Flushing the queue by hand saves waiting for it; one mail must arrive and not two.
        app.Store.transactionSendLogsController.FlushData();
        app.Run(1);
        Assert.Contains("Offline", Assert.Single(app.Mail));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_update_is_complete_only_when_its_package_is_intact(bool intact)
    {
        var installer = new FakeInstaller().Provide();
        var package = Path.Combine(Directory.CreateDirectory(app.Backend.Updates).FullName, "tembra-99.0.apk");
        File.WriteAllText(package, "good");
        var offer = app.Await(new MasterDataService().ManualUpdate_FetchPackageDetails);
        // The offer is fetched while the package is good and then pinned as the answer. The file
        // is swapped afterwards, so offer and package disagree. "evil" is as long as "good", so a
        // check of size alone would miss it.
        app.Network.Answer("getpackageinfo", 200, offer.ToString());
        File.WriteAllText(package, intact ? "good" : "evil");

        Tap("Check for Updates");
        app.Run(1);

        Assert.Equal(
            (intact, intact, intact),
            (
                Words.Contains("Update Complete!!"),
                installer.Installed.Count > 0,
                File.Exists(Settings.LocalDataPath + "tembra-99.0.apk")
            )
        );
        Tap("Okay");
        Assert.Equal(intact, installer.HasQuit);
    }

    [Fact]
    public void Where_nothing_installs_an_update_nobody_is_asked_to_start_again_for_it()
    {
        // The installer takes the package but does not take over, so a relaunch would change
        // nothing and must not be offered.
        var installer = new FakeInstaller { TakesOver = false }.Provide();
        var package = Path.Combine(Directory.CreateDirectory(app.Backend.Updates).FullName, "tembra-99.0.apk");
        File.WriteAllText(package, "good");
        Tap("Check for Updates");
        app.Run(1);

        Assert.Single(installer.Installed);
        Assert.DoesNotContain("Re-launch", Words);
        Tap("Device Information");
        Assert.False(installer.HasQuit);
    }

    [Fact]
    public void Closing_the_update_dialog_ends_its_download()
    {
        File.WriteAllText(
            Path.Combine(Directory.CreateDirectory(app.Backend.Updates).FullName, "tembra-99.0.apk"),
            "good"
        );
        // Tap waits one second, so five seconds of delay keep the download under way when Escape
        // is pressed.
        app.Network.Delay("tembra-99.0.apk", seconds: 5);
        Tap("Check for Updates");
        Assert.Contains("Downloading Tembra v99.0", Words);

        Keys(Key.Escape);

        Assert.True(Assert.Single(app.Network.CallsTo("tembra-99.0.apk")).Cancellation.IsCancellationRequested);
    }

    [Fact]
    public void Leaving_the_message_empty_is_marked_until_the_field_is_entered_again()
    {
        Tap("Device Logs", "Send Logs");
        Assert.DoesNotContain("Please write a message", Words);

        // Moving on from the empty field brings the hint; opening the form alone must not.
        Keys(Key.Tab);
        Assert.Contains("Please write a message", Words);
        Tap("Message");
        Assert.DoesNotContain("Please write a message", Words);
    }

    [Fact]
    public void A_question_about_the_cache_goes_with_the_screen_when_nobody_answers()
    {
        Tap("Manage Cache", "Clear Cache");

        // Calls the time-out straight away instead of waiting for it, with the question still
        // open.
        World.Find<DeviceInformationState>()!.Owner.Require<ScreenInactivity>().timeOutEvent();
        app.Run(1);

        Assert.Null(World.Find<DeviceInformationState>());
        Assert.DoesNotContain("Are you sure", Words);
    }

    [Fact]
    public void An_administrator_who_was_away_is_back_home_and_not_before_a_choice_of_no_classes()
    {
        app.SignIn(DemoSchool.AdminEmail);
        // One second per frame gets through 310 seconds in about as many frames.
        app.FrameTime = 1;
        app.Run(310);
        Assert.Equal(UIState.adminState, app.State());
    }

    [Fact]
    public void A_cache_limit_is_stored_and_applied()
    {
        // Going back with an unsaved choice raises a question. "Go Back" returns to the page with
        // the choice still made, so saving afterwards stores it.
        Tap("Manage Cache", "Moderate (4 GB)", "Back");
        Assert.Contains("Are you sure?", Words);
        Tap("Go Back", "Save and Exit", "Okay");

        Assert.Equal(
            (1, 4000),
            (Preferences.GetInt(PlayerPrefsConstants.CacheSetting), CacheManager.Instance.cacheSize)
        );
        Assert.Null(World.Find<DeviceManageCacheView>());
    }

    [Theory]
    [InlineData(true, "Cache cleared")]
    [InlineData(false, "could not be downloaded again")]
    public void Clearing_the_cache_ends_in_a_message_and_never_in_an_endless_wait(bool online, string message)
    {
        // Nothing would download this file again, so its absence proves that the folder was
        // emptied.
        var stray = Path.Combine(Directory.CreateDirectory(FetchablesManager.cachePath).FullName, "stray");
        File.WriteAllText(stray, "");
        Tap("Manage Cache", "Clear Cache");
        if (!online)
            app.Network.Cut("/content/");
        Tap("Delete All");
        app.RunUntil(() => Words.Contains(message));

        Assert.False(File.Exists(stray));
        Assert.DoesNotContain("Please wait", Words);
        // A pause left on after clearing would hold up later downloads, with or without a network.
        Assert.False(FetchablesManager.Instance.DownloadPauseToken.IsPaused);
    }

    [Fact]
    public void After_a_full_cache_has_been_cleared_the_worlds_are_fetched_again()
    {
        Tap("Manage Cache", "Clear Cache");
        // A recorded size of 2^40, over a trillion, makes the cache count as full. Clearing must
        // reset it, or the worlds would be kept from coming back.
        CacheManager.Instance.SetGameDirectorySize(1L << 40);
        Tap("Delete All");
        app.RunUntil(() => Words.Contains("Cache cleared"));

        Assert.Equal(0, app.Await(() => ContentSystem.Current.GetDownloadSize(FetchablesManager.wotZonesLabel)));
    }

    [Fact]
    public void What_games_share_may_fail_to_come_back_without_keeping_the_worlds_and_games_away()
    {
        // Switched off first, so that finding it on at the end shows that clearing set it going
        // again despite the failure.
        FetchablesManager.Instance.progressionOngoing = false;
        Tap("Manage Cache", "Clear Cache");
        app.Network.TimeOut("/shared");
        Tap("Delete All");
        app.Run(1);
        app.Network.Mend();
        app.RunUntil(() => Words.Contains("could not be downloaded again"));

        // Zero left to download means that the worlds are there, although the shared content timed
        // out.
        Assert.Equal(0, app.Await(() => ContentSystem.Current.GetDownloadSize(FetchablesManager.wotZonesLabel)));
        Assert.True(FetchablesManager.Instance.progressionOngoing, "No game is downloaded ahead any more.");
        Assert.Contains($"Cache Size: {app.Await(CacheManager.Instance.GetCacheSize)}", Words);
    }

    [Fact]
    public void The_on_screen_keyboard_leaves_the_whole_message_to_support_in_sight()
    {
        Tap("Device Logs", "Send Logs");
        KeyboardScript.instance!.hasUserSelectedToShowKeyboard = true;
        Tap("Message");

        var send = app.Find("Send").Require<Button>();
        // The button's smallest Y must be above the keyboard's largest, so that the two do not
        // overlap at all.
        Assert.True(send.Bounds.Min.Y > KeyboardScript.instance.Bounds.Max.Y, "The keyboard covers the button.");
    }

    private void Write(string message)
    {
        Tap("Message");
        app.Type(message);
        Tap("Send");
    }

    private void Tap(params string[] names)
    {
        foreach (var name in names)
        {
            app.Tap(name);
            // The second lets a page or dialog open, so that the next name in the list can be
            // found. It counts against delays set in a test.
            app.Run(1);
        }
    }

    private void Keys(Key key)
    {
        app.Press(key);
        app.Run(1);
    }
}
