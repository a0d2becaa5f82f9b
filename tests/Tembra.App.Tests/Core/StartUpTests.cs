/*
 * Runs the app's start-up against a sample backend and checks what it fetches, stores and asks
 * for. NewApp builds the app with chosen master settings; a test then prepares preferences, device
 * facts or network faults, and only after that calls Start, since start-up reads them. Later runs
 * are made with Restart, which carries over what the first run saved.
 */
using Tembra.Engine.Net;
using Tembra.Playtesting;
using Tembra.Server;

namespace Tembra.App.Tests.Core;

public sealed class StartUpTests
{
    [Fact]
    public void Start_up_fetches_the_catalogues_and_lists_the_games_to_download()
    {
        using var app = NewApp().Start();

        var headers = app.Network.CallsTo("master/settings").Single().Headers;
        Assert.Equal(("TMB", "android"), (headers["product-short-name"], headers["device_os"]));
        Assert.Equal(Preferences.GetString("deviceSerialNumber"), headers["kelbo_asset_id"]);
        Assert.NotNull(app.Store.masterMilestonesCollection);
        Assert.Null(app.Store.user);
        // The filter picks a few names from each family of games, so the assertion checks their
        // order without listing the whole sequence.
        Assert.Equal(
            ["Game_001", "Game_006", "EE_Game_001", "GP_Game_002", "ESP_Game_001", "ESP_GP_Game_002"],
            app.Store.sceneNames_InSeq.Where(name =>
                name is "Game_006"
                || name.EndsWith("GP_Game_002")
                || (name.EndsWith("001") && !name.StartsWith("ESP_EE"))
            )
        );
    }

    /// <summary>
    /// Each row breaks one thing: either the request is cut or one setting is empty. The null on
    /// the other side is replaced by a name meant to have no effect.
    /// </summary>
    [Theory]
    [InlineData("master/settings", null)]
    [InlineData(null, "assets_url")]
    [InlineData(null, "api_domain")]
    public void Without_usable_settings_the_control_panel_opens_with_no_backend(string? cut, string? emptySetting)
    {
        using var app = NewApp((emptySetting ?? "unused", ""));
        app.Network.Cut(cut ?? "nothing");

        app.Start();

        // The address is only a path, because no domain was put in front of it.
        Assert.Equal("/v3/tembra/signin", Constants.LOGIN_URL);
        Assert.Empty(app.Network.CallsTo("master/game"));
    }

    [Theory]
    [InlineData("")]
    [InlineData("""{"success":true,"payload":{"data":{}}}""")]
    public void A_refresh_without_usable_settings_leaves_everything_as_it_is(string answer)
    {
        using var app = NewApp().Start();
        var address = Constants.LOGIN_URL;
        // An empty scene stands in for a running game, which the refresh must not replace.
        app.Load(() => { });
        var game = SceneLoader.Active;
        app.Network.Answer("master/settings", 200, answer);

        app.Store.FetchMasterData(shouldDownloadExperiances: false);
        app.Run(2);

        Assert.Equal((address, game), (Constants.LOGIN_URL, SceneLoader.Active));
        // Rules out that the addresses above are equal merely because no backend was ever set.
        Assert.NotEqual("", Constants.BASE_URL);
    }

    /// <summary>
    /// Settings are applied in order until one fails to parse. The 7 before "soon" is taken; "soon"
    /// leaves its constant at 1, and the 50 after it is never reached, so that constant stays 5.
    /// The sender's address falls back on the build's default.
    /// </summary>
    [Fact]
    public void A_malformed_number_stops_the_overrides_but_not_start_up()
    {
        using var app = NewApp(
                ("ENABLE_TEMBRA_ACTIVITY_LOGGING", "7"),
                ("DRESSINGROOM_SUBMIT", "soon"),
                ("GAME_EXIT_VIA_STOP_SIGN", "50"),
                ("EMAIL_FROM", "")
            )
            .Start();

        Assert.Equal(
            (7, 1, 5),
            (Constants.ENABLE_TEMBRA_ACTIVITY_LOGGING, Constants.DRESSINGROOM_SUBMIT, Constants.GAME_EXIT_VIA_STOP_SIGN)
        );
        Assert.Equal(BuildSettings.Load().defaultEmailFrom, Constants.EMAIL_FROM);
        Assert.NotNull(app.Store.masterGameCollection);
    }

    [Fact]
    public void The_next_run_signs_in_silently_and_falls_back_on_the_saved_catalogue()
    {
        using var first = NewApp();
        first.SignIn();
        var token = StoredSignIn.Token;
        using var app = first.Restart();
        // The games can now come only from the catalogue that the first run saved.
        app.Network.Answer("master/game", 500);

        app.Start();
        // Waiting log lines must be on disk before the files are searched for the token.
        Settings.Flush();

        Assert.Equal(DemoSchool.TeacherId, app.Store.user?.id);
        Assert.NotNull(app.Store.masterGameCollection!.getGame(1, SessionType.Core));
        Assert.DoesNotContain(app.Logged.Entries, entry => entry.Text.Contains(token));
        Assert.All(
            [.. Directory.GetFiles(app.DataFolder), Settings.LocalDataPath + "TA.log"],
            file => Assert.DoesNotContain(token, File.ReadAllText(file))
        );
    }

    [Fact]
    public void A_slow_silent_sign_in_does_not_bring_back_a_user_who_has_signed_out()
    {
        using var first = NewApp();
        first.SignIn();
        using var app = first.Restart();
        app.Network.Delay("user/dashboard", seconds: 10);

        // The sign-out happens while the dashboard's answer is still ten seconds away, and the run
        // of eleven lets it arrive. The single call below proves that the request was really under
        // way.
        app.Start().Store.LogOutCleanup();
        app.Run(11);

        Assert.Single(app.Network.CallsTo("user/dashboard"));
        Assert.Null(app.Store.user);
    }

    [Fact]
    public void Loading_the_start_scene_again_repeats_start_up_and_keeps_the_session()
    {
        using var app = NewApp();
        var (child, store) = (app.PlayAs(), app.Store);

        // The controller must outlive the scene and not be created twice, while the settings are
        // fetched a second time.
        app.Load(TembraApp.StartScene);
        app.RunUntil(() => SceneLoader.Active.Name == Constants.CP_SCENE_NAME);

        Assert.Same(store, Assert.Single(World.FindAll<DataController>()));
        Assert.Equal(child.id, store.play_child_id_login);
        Assert.Equal(2, app.Network.CallsTo("master/settings").Count);
    }

    /// <summary>
    /// Rule 2 is the current one. A serial stored under rule 1 is worked out again.
    /// </summary>
    [Theory]
    [InlineData(2, true)]
    [InlineData(1, false)]
    public void A_stored_serial_is_kept_only_when_the_current_rule_made_it(int rule, bool isKept)
    {
        using var app = NewApp();
        Preferences.SetString("deviceSerialNumber", "old");
        Preferences.SetInt("RecalculateDeviceSerialNumber", rule);

        app.Start();

        Assert.Equal(isKept, Constants.deviceSerialNumber == "old");
    }

    /// <summary>
    /// From level 33 on, media permissions replace the storage ones. READ_MEDIA_VIDEO is already
    /// granted, so it is missing from the first row.
    /// </summary>
    [Theory]
    [InlineData(33, "READ_MEDIA_IMAGES READ_MEDIA_AUDIO")]
    [InlineData(32, "WRITE_EXTERNAL_STORAGE READ_EXTERNAL_STORAGE")]
    [InlineData(DeviceFacts.NotAndroid, "")]
    public void The_storage_permissions_that_are_missing_are_asked_for(int level, string asked)
    {
        using var app = NewApp();
        Host.Current.Provide(new DeviceFacts { AndroidSdkLevel = level });
        // The constructor registers the object as the host's permissions, so it has to be created
        // before Start.
        var system = new AskedPermissions("READ_MEDIA_VIDEO") { Answer = PermissionAnswer.Granted };

        app.Start();

        Assert.Equal(asked, string.Join(' ', system.Asked));
    }

    [Fact]
    public void Signing_out_leaves_no_trace_of_the_user()
    {
        using var app = NewApp();
        app.PlayAs();
        // Set by hand, so that the empty value after signing out shows it was cleared.
        app.Store.recentlyUsedChildId = "11";

        app.Store.LogOutCleanup();

        Assert.DoesNotContain("Authorization", Http.DefaultHeaders.Keys);
        Assert.Equal(
            (false, "", "", 0),
            (StoredSignIn.Exists, StoredSignIn.Token, app.Store.recentlyUsedChildId, app.Store.play_child_id_login)
        );
    }

    /// <summary>
    /// The settings are passed on as a dictionary, so giving the same name twice throws.
    /// </summary>
    private static TestApp NewApp(params (string Name, string Value)[] settings) =>
        new(
            options => SampleCurriculum.Use(options) with { MasterSettings = settings.ToDictionary() },
            withScreens: false
        );
}
