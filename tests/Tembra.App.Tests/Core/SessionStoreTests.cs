/*
 * Checks the session state in app.Store: which messages are shown, how a played game becomes a
 * session record, how leaving by the stop sign is reported and how classroom pictures are
 * downloaded. Each test starts from a running TestApp without screens, calls the store directly
 * and reads the result from its lists, the preferences, the database or the recorded network
 * calls.
 */
using Tembra.Playtesting;
using Tembra.Server;
using Tembra.Testing.App;

namespace Tembra.App.Tests.Core;

public sealed class SessionStoreTests : IDisposable
{
    private const string RecordKey = PlayerPrefsConstants.ConfigurableScreensRecord;

    private readonly TestApp app = new TestApp(SampleCurriculum.Use, withScreens: false).Start();

    public void Dispose() => app.Dispose();

    /// <summary>
    /// Start and end are seconds from now. A message needs some margin at both ends: begun 30
    /// seconds ago or ending in 20 seconds, it is not shown. Frequency 1 puts it in the list before
    /// login, 2 in the one after.
    /// </summary>
    [Theory]
    [InlineData(1, -7200, 7200, 1, "before")]
    [InlineData(2, -7200, 7200, 1, "after")]
    [InlineData(1, -30, 7200, 1, "neither")]
    [InlineData(1, -7200, 20, 1, "neither")]
    [InlineData(1, -7200, 7200, 2, "neither")]
    public void A_message_is_shown_in_its_period_on_its_platform(
        int frequency,
        int start,
        int end,
        int platform,
        string list
    )
    {
        var message = Message(1, frequency);
        message.start_date = Clock.UtcNow.AddSeconds(start).ToBackendText();
        message.end_date = Clock.UtcNow.AddSeconds(end).ToBackendText();
        message.custom_message_detail_platforms = [new() { master_platform_id = platform }];

        app.Store.UpdateConfigurableScreensToShowList([message]);

        Assert.Equal(list == "before" ? 1 : 0, app.Store.masterMessagePreLoginListToShow!.Count);
        Assert.Equal(list == "after" ? 1 : 0, app.Store.masterMessagePostLoginListToShow!.Count);
    }

    [Fact]
    public void A_message_meant_once_stays_shown_across_a_restart_until_sign_out()
    {
        foreach (var message in new[] { Message(12, 2), Message(13, 3) })
            app.Db.Execute($"INSERT INTO messages VALUES ({message.id}, {Json.Serialize(message)})");
        app.SignIn();
        // A key begins with the message's id and its frequency. Only 12 and 13 exist as messages,
        // so the restart drops 14 and the unreadable "junk" along with their values.
        Preferences.SetString(
            RecordKey,
            """{"key":["12,2","13,3,1","14,3,1","junk"],"val":["1","a","b","c"],"index":4}"""
        );

        using var next = app.Restart().Start();
        Assert.Equal("""{"key":["12,2","13,3,1"],"val":["1","a"],"index":2}""", Preferences.GetString(RecordKey));

        next.Store.LogOutCleanup();
        // Signing out forgets the message with frequency 2 and keeps the one with frequency 3. The
        // index follows the number of keys left, from 4 to 2 to 1.
        Assert.Equal("""{"key":["13,3,1"],"val":["a"],"index":1}""", Preferences.GetString(RecordKey));
    }

    [Theory]
    [InlineData(2, SessionType.Core, true)]
    [InlineData(10002, SessionType.Guided, true)]
    [InlineData(20001, SessionType.Exit, true)]
    [InlineData(30001, SessionType.Welcome, false)]
    public void A_session_names_the_game_and_its_place_in_the_curriculum(int gameId, int type, bool hasDomain)
    {
        var child = app.PlayAs();
        var played = new RawData
        {
            sessions =
            {
                game_id = gameId,
                percent = 80,
                started = new(2026, 3, 10, 9, 5, 0),
            },
        };

        var session = app.Store.CreateRawData(played, type)!;

        Assert.Equal(
            (gameId, type, child.id, hasDomain),
            (session.game_id, session.game_session_type, session.child_user_id, session.domain_id != 0)
        );
        Assert.Equal(("2026-03-10 09:05:00", 80, -1), (session.start_date, session.percent, session.device_id));
        Assert.Equal(DemoSchool.TeacherId, Json.Parse<RawData>(session.raw_data).sessions.user_id);
        // The same game has no session under a type it does not belong to, so the result is null.
        Assert.Null(app.Store.CreateRawData(played, SessionType.Alternate));
    }

    /// <summary>
    /// Halves go to the even neighbour: 12.5 becomes 12 and 13.5 becomes 14.
    /// </summary>
    [Theory]
    [InlineData(12.5, 12)]
    [InlineData(13.5, 14)]
    public void Leaving_by_the_stop_sign_reports_how_long_the_game_was_played(double seconds, int duration)
    {
        app.PlayAs();
        // No game is open yet, so this call must report nothing; the single activity found below
        // proves it.
        app.Store.StopSignActivityLogs();
        _ = new BareGame(app);
        // Moving the start back gives an exact playing time without waiting for it.
        app.Store.analyticsTimeCounter = Clock.Now.AddSeconds(-seconds);

        app.Store.StopSignActivityLogs();
        app.Step();

        var activity = Assert.Single(app.Db.Query($"SELECT * FROM activities"));
        Assert.Equal((5, duration), (activity.Int("activity_type"), activity.Int("duration")));
    }

    [Fact]
    public void Only_missing_pictures_are_downloaded_and_a_failed_one_still_advances_the_progress()
    {
        app.Store.OnFetchMasterClassResult(app.Await(new MasterDataService().FetchMasterClassroom));
        var pictures = app.Store.masterClassCollection!.classroomImages[..2];
        // The encoded backslash makes this a path out of the folder, which yields no file name.
        // The picture is left out of the count and never requested.
        pictures.Add(new() { url = app.Backend.Url + "/pictures/..%5Cmaster_games.bin" });
        app.Network.Cut(pictures[1].url);
        List<(int, int)> progress = [];

        app.Await(() => app.Store.DownloadClassroomImages(pictures, (index, count) => progress.Add((index, count))));
        // The second pass requests only the picture that failed. That gives one call for the
        // first, two for the cut one and none for the refused one.
        app.Await(() => app.Store.DownloadClassroomImages(pictures));

        // The second number is what remains: two pictures, then one, although one of the two
        // downloads fails.
        Assert.Equal([(0, 2), (0, 1)], progress);
        Assert.Equal([1, 2, 0], pictures.Select(picture => app.Network.CallsTo(picture.url).Count));
        Assert.NotNull(DataSaver.loadImageSprite(pictures[0].url, Constants.CLASSFILE_PREFIX));
    }

    private static MasterMessageSetting Message(int id, int frequency) =>
        new()
        {
            id = id,
            is_active = 1,
            frequency_type_id = frequency,
        };
}
