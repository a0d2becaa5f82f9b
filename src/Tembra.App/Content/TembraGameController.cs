using Tembra.App.Hub.Reward;

namespace Tembra.App.Content;

/// <summary>
/// Starts games, and takes each finished one down its road: record, queue, send, and on to what comes next.
/// </summary>
public sealed class TembraGameController : Component
{
    /// <summary>An end this soon after the last, in game time, is the same game ending twice.</summary>
    private const float RepeatGuardSeconds = 10;

    /// <summary>Set by the start scene. What also runs without it, as under the game picker, asks first.</summary>
    public static TembraGameController Instance = null!;

    /// <summary>Raised when a game's star sequence ends, with the game's id and what was recorded.</summary>
    public static GameEndEvent? gameEndEvent;

    /// <summary>The game being played. Whoever starts a game sets it.</summary>
    public Game curGameItem = new();

    public bool justPlayedWelcomeToTembraGame;

    private double lastGameEndTime;

    public delegate void GameEndEvent(int gameId, RawData rawData);

    public void LoadGameScene(GameScene scene)
    {
        dataController.analyticsTimeCounter = Clock.Now;
        LoadGameScene(scene.game_screen_name);
    }

    public void LoadGameScene(string sceneName)
    {
        var cover = ContentScreens.CoverForLoading();
        try
        {
            uiController?.GoToGameState();
            if (!Constants.use_addressable_editor)
            {
                SceneLoader.Load(sceneName);
                return;
            }

            FetchablesManager.Instance.LoadScene(sceneName);
            CheckForAllGames(besides: sceneName);
        }
        catch (Exception error)
        {
            Settings.LogException(" TembraGameController : LoadGameScene failed,  ex: ", error);
            cover?.Dispose();
        }
    }

    /// <summary>
    /// Saves a result while its game still plays the ending, so that nothing that ends the run can lose it.
    /// </summary>
    public void Keep(GameDataController game)
    {
        if (
            !dataController.explore_game_mode
            && dataController.play_child_id_login > 0
            && SessionOf(game.gameRawData) is { } session
            && !Constants.skipGameList.Contains(session.game_id)
        )
        {
            dataController.transactionControllerTembraSession.Keep(session, game);
            if (session.reward_counter == DataController.GamesPerReward)
                DuePrize.Earn(session.child_user_id);
        }
    }

    protected override void OnCreate()
    {
        if (Instance.IsAlive())
        {
            Owner.Destroy();
            return;
        }

        Instance = this;
        Owner.KeepAcrossLoads();
        gameEndEvent = OnGameEnd;
    }

    /// <summary>The child's other next games are downloaded while this one is played.</summary>
    private static void CheckForAllGames(string besides) =>
        FetchablesManager.Instance.DownloadGames(
            dataController
                .play_child_next_games.Select(game =>
                    game?.getLanguageScenePresent(
                        (GameSceneLang)dataController.play_child_lang,
                        game.game_session_type
                    )?.game_screen_name
                )
                .OfType<string>()
                .Except([besides])
        );

    private void OnGameEnd(int gameId, RawData rawData)
    {
        if (Clock.Time - lastGameEndTime < RepeatGuardSeconds)
            return;

        lastGameEndTime = Clock.Time;
        if (dataController.explore_game_mode)
            StartRoutine(() => EndExploring(rawData));
        else if (dataController.play_child_id_login > 0)
            Record(rawData);
    }

    private async Task EndExploring(RawData rawData)
    {
        var type = curGameItem.game_session_type;
        if (
            BuildSettings.Load().buildTypeTarget != BuildTypeTarget.PRODUCTION
            && dataController.CreateRawData(rawData, type) is { } sample
        )
            DataSaver.SaveData(sample, $"SampleSessionData_{type}_{sample.game_id}", ".json");

        var router = uiController;
        router?.GoToExploreTembraState(
            dataController.user?.role == "Admin" ? ExploreState.admin : ExploreState.parentTeacher
        );

        // The explore screen reopens on the adult's choices only if the mode is still on when it is entered.
        await Wait.While(() => router?.stateManager.currentUIState == UIState.gameState);
        dataController.explore_game_mode = false;
    }

    /// <summary>The record of a game that the child has just finished; null when it cannot be built.</summary>
    private TembraSession? SessionOf(RawData rawData)
    {
        var session = dataController.CreateRawData(rawData, curGameItem.game_session_type);
        session?.isFreePlay = false;
        session?.game_language = dataController.play_child_lang;
        session?.reward_counter = dataController.NextRewardCounter;
        return session;
    }

    private void Record(RawData rawData)
    {
        if (SessionOf(rawData) is not { } session)
        {
            AppLogs.Warning("OnGameEnd || Exception || msg : the session could not be built");
            uiController?.GoToNoInternetState(NoInternetState.UserType.Child);
            return;
        }
        if (Constants.skipGameList.Contains(session.game_id))
            return;

        dataController.IncreamentRewardCounter();
        StartRoutine(async () =>
        {
            using var wait = overlayController?.ShowSyncing();
            OnTembraSessionsResponse_New(await dataController.transactionControllerTembraSession.AddAndSend(session));
        });
        dataController.transactionControllerGameFiles.FlushData();
        dataController.SendDeviceLogs();
        dataController.SendDebugLogs();
    }

    private void OnTembraSessionsResponse_New(TembraSessionResponse answer)
    {
        if (!answer.HasData)
        {
            uiController?.GoToNoInternetState(NoInternetState.UserType.Child);
            return;
        }

        try
        {
            var wasWelcome = justPlayedWelcomeToTembraGame;
            justPlayedWelcomeToTembraGame = false;
            new NextStep(this, answer.Data.games).Take(wasWelcome);
        }
        catch (Exception error)
        {
            Settings.LogException("TransactionControllerTembraSession: OnTembraSessionsResponse ex: ", error);
            uiController?.Owner.Active = true;
        }
    }
}
