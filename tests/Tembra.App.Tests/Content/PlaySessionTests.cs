/*
 * Plays sample games in an app with its screens and checks what follows their end: the saved
 * session, the next scene or the next screen. Begin chooses a game, loads its scene and waits
 * until it has run; End lets playing time pass and raises the event by which a game reports its
 * result. AnswerWith fixes the backend's reply, so it has to come before the End whose next games
 * it should decide. Results are read from the backend's database, the active scene and the list of
 * screens that the store recorded.
 */
using Tembra.Playtesting;

namespace Tembra.App.Tests.Content;

public sealed class PlaySessionTests : IDisposable
{
    private const string SessionUrl = "sessionsave";
    private const double PlayingTime = 11;

    private readonly SampleContent content = new();
    private TestApp app;

    public PlaySessionTests()
    {
        app = content.NewApp(withScreens: true);
        app.PlayAs();
    }

    private static TembraGameController Controller => TembraGameController.Instance;

    /// <summary>
    /// Counts rows at the backend and not requests, so a session that was sent twice but stored
    /// once counts as one.
    /// </summary>
    private long SavedSessions => app.Db.Number($"SELECT COUNT(*) FROM sessions");

    public void Dispose() => app.Dispose();

    [Fact]
    public void A_finished_game_is_saved_once_its_answer_starts_the_next_and_the_third_earns_a_reward()
    {
        Begin(20001, SessionType.Entry);

        End();
        // This end follows after only 3 seconds; the row count below shows that the two ends leave
        // one session.
        End(after: 3);
        Assert.Equal((1, "Game_004"), (SavedSessions, SceneLoader.Active.Name));

        AnswerWith(3, 4);
        End();
        Assert.Equal("Game_003", SceneLoader.Active.Name);
        // The answer named only games 3 and 4; the list made from it has four entries, the last
        // two being game 3 again.
        Assert.Equal([3, 4, 3, 3], app.Store.play_child_next_games.Select(game => game!.id));
        Assert.Contains("Game_004", SampleContent.Cached);

        End();
        Assert.Equal(UIState.rewardScreenState, ScreenAfterTheGame());
    }

    [Fact]
    public void A_result_that_could_not_be_sent_arrives_exactly_once_in_the_next_run()
    {
        Begin(1);
        // The request gets through and only its answer is lost, so the app has to treat a session
        // as unsent that the backend may already hold.
        app.Network.LoseAnswers(SessionUrl);
        End();
        app.Reach(UIState.noInternetState);

        app = content.WithScenes(app.Restart()).Start();
        app.Run(2);

        // The calls are those of the new run alone. It sent the session once more, and the backend
        // still has a single row.
        Assert.Equal((1, 1), (SavedSessions, app.Network.CallsTo(SessionUrl).Count));
        Assert.Empty(app.Store.transactionControllerTembraSession.Pending);
    }

    /// <summary>
    /// Status 0 stands for a call that gets no answer at all; it must end the same way as an error
    /// from the backend.
    /// </summary>
    [Theory]
    [InlineData(503)]
    [InlineData(0)]
    public void A_single_failed_answer_delays_the_next_game_but_stops_nobody(int status)
    {
        Begin(1);
        app.Network.Answer(SessionUrl, status);
        End();
        Assert.True(app.Overlay.blackCanvas.Visible);
        app.Network.Mend();

        // The first repeat comes after 5 seconds, so 6 are enough for it and for the next game to
        // load.
        app.Run(6);

        Assert.Equal((1, 2, null), (SavedSessions, content.Played.Count, ScreenAfterTheGame()));
        // A further minute must bring no third call: one failed, one succeeded, and the queue is
        // empty.
        app.Run(60);
        Assert.Equal(2, app.Network.CallsTo(SessionUrl).Count);
    }

    /// <summary>
    /// A null screen means that the next game starts directly. The answer 1, 2, 5, 4 leads to the
    /// zones from the tree house but straight into a game from the beach, so the zone decides as
    /// well as the games. An empty answer and one with only the unknown game 777 both end at the
    /// loading screen.
    /// </summary>
    [Theory]
    [InlineData(Zone.TreeHouse, false, new[] { 1, 2, 5, 4 }, UIState.zoneSelectionState)]
    [InlineData(Zone.Beach, false, new[] { 1, 2, 3, 5 }, UIState.zoneSelectionState)]
    [InlineData(Zone.Beach, false, new[] { 1, 2, 5, 4 }, null)]
    [InlineData(Zone.LunarWorkshop, false, new[] { 1, 2 }, null)]
    [InlineData(Zone.Farm, true, new[] { 5 }, UIState.zoneSelectionState)]
    [InlineData(Zone.Farm, false, new int[0], UIState.childLoadingState)]
    [InlineData(Zone.Farm, false, new[] { 777 }, UIState.childLoadingState)]
    public void The_child_goes_back_to_the_world_when_a_sequence_begins_behind_its_doors(
        Zone zone,
        bool wasWelcome,
        int[] next,
        UIState? screen
    )
    {
        Begin(6);
        journey.activeZone = zone;
        Controller.justPlayedWelcomeToTembraGame = wasWelcome;
        AnswerWith(next);

        End();

        Assert.Equal(screen, ScreenAfterTheGame());
        // Ties the two outcomes together: a game scene is active exactly when no screen followed.
        Assert.Equal(screen is null, SceneLoader.Active.Name.StartsWith("Game_"));
        Assert.False(Controller.justPlayedWelcomeToTembraGame);
    }

    [Fact]
    public void An_explored_game_is_not_recorded_and_leads_back_to_the_explore_screen()
    {
        // Works on a copy, so the build type is changed only for this app's host and not in the
        // loaded settings.
        var build = Json.Copy(BuildSettings.Load());
        build.buildTypeTarget = BuildTypeTarget.QA;
        Host.Current.Provide(build);
        app.Store.explore_game_mode = true;
        Begin(2);

        End();

        Assert.Equal(
            (UIState.exploreTembraState, false, 0),
            (ScreenAfterTheGame(), app.Store.explore_game_mode, SavedSessions)
        );
        // The session is written to a local file while the backend's table stays empty.
        Assert.Equal(2, DataSaver.LoadData<TembraSession>("SampleSessionData_0_2", ".json")!.game_id);
        Assert.Equal(["Game_002"], CacheManager.Instance.cachedGames);
    }

    [Fact]
    public void A_game_that_cannot_be_downloaded_shows_the_bar_and_then_one_error_that_leads_to_the_title()
    {
        app.Network.Cut(".bundle");

        Controller.LoadGameScene("Game_001");
        // The two waits also check the order, the bar first and the error after it.
        app.RunUntil(() => app.Overlay.loadingBar.Visible);
        app.RunUntil(() => app.Overlay.popUpWindow.Visible);
        app.Step();
        app.Tap("Okay");
        app.Run(1);

        // Checked a second after the tap, so a second error window would be noticed.
        Assert.Equal((false, false), (app.Overlay.loadingBar.Visible, app.Overlay.popUpWindow.Visible));
        Assert.Equal(UIState.splashAnimationState, ScreenAfterTheGame());
    }

    [Fact]
    public void A_game_that_an_adult_stopped_waiting_for_does_not_start_under_the_dashboard()
    {
        app.Network.Cut(".bundle");
        Controller.LoadGameScene("Game_001");
        // The bundle is cut until the curtain is up, so the load is certain to be unfinished when
        // the adult leaves.
        app.RunUntil(() => SceneLoader.Active.Name == StartScene.Curtain.Name);
        app.Network.Mend();
        // The bundle can now arrive, but only after the dashboard has been reached; the 20 seconds
        // below leave time for that.
        app.Network.Delay(".bundle", 5);

        LeaveByGear();
        app.Run(20);

        Assert.Equal(
            (0, UIState.dashboardState, false),
            (content.Played.Count, app.State(), app.Overlay.popUpWindow.Visible)
        );
    }

    [Fact]
    public void A_game_that_an_adult_stopped_waiting_for_does_not_hold_up_the_next()
    {
        app.Network.Cut("/Game_001/");
        Controller.LoadGameScene("Game_001");
        app.RunUntil(() => SceneLoader.Active.Name == StartScene.Curtain.Name);
        app.Network.Mend();
        // The first game's download stays open without an answer, and the second game has to be
        // there within 2 seconds regardless.
        app.Network.TimeOut("/Game_001/");
        LeaveByGear();

        Controller.LoadGameScene("Game_002");
        app.Run(2);
        Assert.Equal("Game_002", SceneLoader.Active.Name);

        // Leaves the abandoned download a minute to end; Played must still hold only Game_002.
        app.Run(60);
        Assert.Single(content.Played);
    }

    /// <summary>
    /// Opens the gate for adults: the numbers must be tapped in the order that the live
    /// GearController holds, so it is read only after the gate has had a second to appear.
    /// </summary>
    private void LeaveByGear()
    {
        app.Tap("Gear");
        app.Run(1);
        foreach (var number in World.Find<GearController>()!.clickOrder)
            app.Tap($"Number {number}");
        app.Reach(UIState.dashboardState);
    }

    /// <summary>
    /// Sets curGameItem itself, because End takes the game's id from there. The wait looks for any
    /// entry in Played, which is never cleared, so it only works for the first game of a test.
    /// </summary>
    private void Begin(int gameId, int type = SessionType.Core)
    {
        var game = Controller.curGameItem = app.Store.masterGameCollection!.getGame(gameId, type)!;
        Controller.LoadGameScene(game.getLanguageScenePresent(GameSceneLang.ENGLISH, type)!);
        app.RunUntil(() => content.Played.Count > 0);
    }

    /// <summary>
    /// The start is stamped before the time runs and the end after it, so the session lasts as long
    /// as the argument says. The last second lets the app send the result and move on.
    /// </summary>
    private void End(double after = PlayingTime)
    {
        var played = new RawData
        {
            sessions =
            {
                game_id = Controller.curGameItem.id,
                started = Clock.Now,
                percent = 100,
            },
        };
        app.Run(after);
        played.sessions.ended = Clock.Now;
        TembraGameController.gameEndEvent!(played.sessions.game_id, played);
        app.Run(1);
    }

    /// <summary>
    /// Builds a successful reply with the games in the given order; without arguments it is still a
    /// success, but with an empty list.
    /// </summary>
    private void AnswerWith(params int[] gameIds)
    {
        var next = new ChildNextGames { games = [.. gameIds.Select(id => new NextGames { game_id = id })] };
        app.Network.Answer(
            SessionUrl,
            200,
            Json.Serialize(
                new TembraSessionResponse
                {
                    success = true,
                    payload = new() { data = next },
                }
            )
        );
    }

    /// <summary>The first screen that followed the games; null while one is still being played.</summary>
    private UIState? ScreenAfterTheGame() =>
        app
            .Store.SCREEN_FLOW_LIST.Select(name => (UIState?)Enum.Parse<UIState>(name))
            .SkipWhile(state => state != UIState.gameState)
            .FirstOrDefault(state => state != UIState.gameState);
}
