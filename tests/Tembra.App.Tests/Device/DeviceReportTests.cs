/*
 * Follows device facts and logged events from a pretend tablet through the local database to the
 * test backend, and checks what is stored, what is sent and what is flagged as sent. The
 * constructor provides the Tablet before signing in, and Capture runs the app's own capture and
 * reads back the stored report. Tests that restart the app put the new one in the same field, so
 * Dispose ends the latest. Some tests go round the app and open the database file directly, to
 * damage it or to count its rows.
 */
using Microsoft.Data.Sqlite;
using Tembra.App.Device;
using Tembra.App.Device.Capture;
using Tembra.App.Device.DataBank;
using Tembra.App.Spares;
using Tembra.Playtesting;

namespace Tembra.App.Tests.Device;

public sealed class DeviceReportTests : IDisposable
{
    private const string SuccessLine = "data sent successfully using API";

    private TestApp app = new(withScreens: false);

    public DeviceReportTests()
    {
        Host.Current.Provide<IHardware>(new Tablet());
        app.SignIn();
    }

    public void Dispose() => app.Dispose();

    [Fact]
    public void A_developers_scene_fills_the_device_log_and_prints_what_is_unsent()
    {
        new SceneObject("Test").Add(new DbTestBehaviourScript());
        app.Run(3);

        Assert.Single(app.Logged.Entries, entry => entry.Text.Contains("Type = Cleo"));
    }

    [Fact]
    public void Facts_and_events_reach_the_backend_once_and_are_marked_as_sent()
    {
        // The apostrophes here and in the tablet's facts would break any SQL that was joined
        // together from plain strings, so they test storage as well.
        DataController.RaiseAppEvent(AppEventType.sync_event, "Rosa's class");
        var facts = Capture();

        var (system, network) = (facts.device_system!, facts.device_network!);
        // Worked from the tablet's raw facts: the diagonal of 1920 x 1200 is 2264 pixels, and 2264
        // / 224 = 10.1 inches; 57,000,000,000 / 1024³ = 53.1; 1920 x 1080 = 2.07 million; 93,784
        // seconds = 86,400 + 7,200 + 180 + 4. Free storage is left unset by the tablet and comes
        // out empty.
        Assert.Equal(
            [
                "O'Brien graphics",
                "10.1 inch",
                "1920 X 1200",
                "53.1 Gb",
                "",
                "2.07 MegaPixel",
                "85%",
                "Not Charging",
                "1d 2h 3m 4s ",
            ],
            [
                system.gpu,
                system.screen_size,
                system.screen_resolution,
                system.storage_total,
                system.storage_free,
                system.camera_front,
                system.battery,
                system.device_status,
                system.up_time,
            ]
        );
        Assert.Equal(
            ["Wireless", "Rosa's room", "a0-b1-c2-d3-e4-f5", "255.255.0.0", "127.0.0.1"],
            [network.connection_type, network.ssid, network.mac, network.subnet, network.external_ip]
        );
        // Speeds depend on real timing, so just their form is checked: they must not begin with a
        // zero.
        Assert.All([network.netspeed_up, network.netspeed_down], speed => Assert.Matches("^[1-9].* .?bps$", speed));
        // The comparison is exact, so the space after the second flag is part of what is expected.
        Assert.Equal(["1", "1 ", "1", "1", "1"], facts.SyncFlags);
        Assert.Equal(
            "1",
            app.Db.First($"SELECT json ->> '$.device_user._tembraUserId' AS id FROM devices")!.Text("id")
        );

        var sent = app.Db.Query($"SELECT * FROM device_logs").Single();
        Assert.Equal(
            (1_000_000, "03/10/2026", "10:30 AM", "Rosa's class"),
            (sent.Int("event_id"), sent.Text("date"), sent.Text("time"), sent.Text("event_desc"))
        );
        Assert.All(app.Network.Calls, call => Assert.StartsWith(app.Backend.Url, call.Url));
        Assert.Contains(app.Logged.Entries, entry => entry.Text == SuccessLine);

        // With the flags set, a second round of sending must find nothing to send and make no
        // call.
        app.Network.Calls.Clear();
        app.Store.SendDeviceInfo();
        app.Store.SendDeviceLogs();
        app.Run(1);
        Assert.Empty(app.Network.CallsTo("/device/"));
    }

    [Fact]
    public void Without_an_answer_the_capture_still_ends_and_its_rows_wait()
    {
        app.Network.Cut();
        var facts = Capture();

        // The network's name comes from the tablet itself and survives the cut, while the speed
        // needs an answer and stays empty.
        Assert.Equal(("", "Rosa's room"), (facts.device_network!.netspeed_up, facts.device_network.ssid));
        Assert.All(facts.SyncFlags, flag => Assert.Equal("0", flag));
        Assert.Empty(app.Network.CallsTo("adddevicelogs"));
        Assert.DoesNotContain(app.Logged.Entries, entry => entry.Text == SuccessLine);
    }

    [Fact]
    public void A_log_upload_that_could_not_start_does_not_block_the_next()
    {
        var log = Settings.DebugLogsPath + "TMBLOG_1.txt";
        File.WriteAllText(log, "a line");
        Constants.logToFile = true;
        app.Store.LogOutCleanup();
        // This call comes after the log-out clean-up and uploads nothing. If it left the progress
        // flag set, the calls after the next sign-in would be turned away.
        app.Store.SendDebugLogs();

        app.SignIn();
        Constants.logToFile = true;
        app.Store.SendDebugLogs();
        // The second call in a row finds the first still under way, which is why one upload is
        // expected and not two.
        app.Store.SendDebugLogs();
        app.Run(2);

        Assert.Single(app.Network.CallsTo("addlog"));
        Assert.Equal((false, false), (File.Exists(log), app.Store.isDebugSyncinProgress));
    }

    [Fact]
    public void January_keeps_its_events_when_the_old_year_is_pruned()
    {
        app.WallClock.Now = new(2026, 12, 1, 17, 0, 0, TimeSpan.Zero);
        // 36 daily events run from 12/01/2026 to 01/05/2027. As text, "01/05/2027" sorts before
        // "12/07/2026", so pruning by the stored text would throw January away first.
        for (var day = 0; day < 36; day++, app.WallClock.Advance(TimeSpan.FromDays(1)))
            DataController.RaiseAppEvent(AppEventType.app_login_event, "");
        app.Await(() => DeviceLogsService.SendDeviceLogs(prune: true));

        var shown = app.Await(DeviceLogsService.GetDeviceLogsFromDB);
        // The thirty newest days are 12/07 to 12/31, which is 25, and 01/01 to 01/05, which is 5.
        Assert.Equal((30, "01/05/2027", "12/07/2026"), (shown.Count, shown[0].date, shown[^1].date));
        // Counted in the file itself, where one dated row more remains than the list returns.
        // SQLite gives counts as long, hence 31L.
        Assert.Equal(31L, Execute(DeviceDatabase.Path, "SELECT COUNT(*) FROM device_logs WHERE date <> ''"));
    }

    [Fact]
    public void Events_with_which_an_earlier_version_named_people_are_forgotten()
    {
        string[] events =
        [
            "user ana@school.example logout",
            "Avatar picture of Amara - send success",
            "Application exit",
        ];
        Array.ForEach(events, text => DataController.RaiseAppEvent(AppEventType.sync_event, text));
        var path = DeviceDatabase.Path;
        // SQLite keeps user_version for the application's use. Setting it to 0 during the restart
        // makes the file look old, so that the next start treats its events as an earlier
        // version's.
        app = app.Restart(_ => Execute(path, "PRAGMA user_version = 0")).Start();

        Assert.Equal(
            events[2..],
            app.Await(DeviceLogsService.GetDeviceLogsFromDB).Select(entry => entry.event_desc).Intersect(events)
        );
    }

    [Fact]
    public void A_damaged_database_is_replaced_and_the_last_event_of_a_run_is_kept()
    {
        File.WriteAllText(DeviceDatabase.Path, new string('x', 5000));
        // The event is raised while the file is unreadable, so it has to outlive the database's
        // replacement at the next start.
        DataController.ExitApplication();

        app = app.Restart().Start();

        Assert.Contains(app.Await(DeviceLogsService.GetDeviceLogsFromDB), entry => entry.type == "App exit");
    }

    [Theory]
    [InlineData(0, "0 B", "0 Kbps")]
    [InlineData(1562, "1.5 Kb", "12 Kbps")]
    [InlineData(187_500, "183.1 Kb", "1.5 Mbps")]
    [InlineData(5_000_000, "4 Mb", "40 Mbps")]
    public void Bytes_read_as_a_size_and_as_a_speed(long bytes, string size, string speed) =>
        Assert.Equal((size, speed), (Measures.BytesToString(bytes), Measures.BytesToBitPerSecondString(bytes, 1)));

    private static object? Execute(string path, string sql)
    {
        // Without pooling, disposing the connection really closes the file; a pooled one could
        // keep it open while the app restarts on it.
        using var file = new SqliteConnection($"Data Source={path};Pooling=false");
        file.Open();
        return new SqliteCommand(sql, file).ExecuteScalar();
    }

    private DeviceInfoRequest Capture()
    {
        app.Store.SilentCaptureDeviceInfo();
        app.Run(2);
        // Checked here so that a capture that did not finish fails at once, also when the network
        // is cut.
        Assert.True(app.Store.isDeviceInfoCaptured);
        return app.Await(new DeviceReport().Read);
    }

    private sealed class Tablet : IHardware
    {
        public string Manufacturer => "Acme";

        public SystemFacts ReadSystem() =>
            new()
            {
                Graphics = "O'Brien graphics",
                ScreenWidth = 1920,
                ScreenHeight = 1200,
                DotsPerInch = 224,
                StorageBytes = 57_000_000_000,
                FrontCameraPixels = 1920 * 1080,
                BatteryPercent = 85,
                IsPluggedIn = false,
                UpTime = TimeSpan.FromMilliseconds(93_784_000),
            };

        public NetworkFacts ReadNetwork() => new(NetworkKind.WiFi, "Rosa's room", "a0b1c2d3e4f5", "172.16.1.2");

        public TelephonyFacts ReadTelephony() => new();

        public AccountFacts ReadAccount() => new("rosa");
    }
}
