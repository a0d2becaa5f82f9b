using Tembra.App.Hub.Reward;

namespace Tembra.App.Content;

/// <summary>Starts games, and takes each finished one down its road: record, queue, send, and on to what comes next.</summary>
public sealed class TembraGameController : Component
{
    /// <summary>An end this soon after the last, in game time, is the same game ending twice.</summary>
    private const float RepeatGuardSeconds = 10;

    /// <summary>Null until the start scene has been loaded, as under the game picker.</summary>
    public static TembraGameController Instance = null!;

    /// <summary>Raised when a game's star sequence ends, with the game's id and what was recorded.</summary>
    public static GameEndEvent? gameEndEvent;

    /// <summary>The game being played. Whoever starts a game sets it.</summary>
    public Game curGameItem = new();

    public bool justPlayedWelcomeToTembraGame;

    private float lastGameEndTime;

    public delegate void GameEndEvent(int gameId, RawData rawData);

    private static DataController Store => DataController.dataController;

    public void LoadGameScene(GameScene scene)
    {
        Store.analyticsTimeCounter = Clock.Now;
        LoadGameScene(scene.game_screen_name);
    }

    public void LoadGameScene(string sceneName)
    {
        ContentScreens.CoverForLoading();
        try
        {
            ContentScreens.Router?.GoToGameState();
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
            ContentScreens.Overlay?.HideText();
        }
    }

    /// <summary>Saves a result while its game still plays the ending, so that nothing that ends the run can lose it.</summary>
    public void Keep(GameDataController game)
    {
        if (
            !Store.explore_game_mode
            && Store.play_child_id_login > 0
            && SessionOf(game.gameRawData) is { } session
            && !Constants.skipGameList.Contains(session.game_id)
        )
        {
            Store.transactionControllerTembraSession.Keep(session, game);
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
            Store
                .play_child_next_games.Select(game =>
                    game?.getLanguageScenePresent(
                        (GameSceneLang)Store.play_child_lang,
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
        if (Store.explore_game_mode)
            StartRoutine(() => EndExploring(rawData));
        else if (Store.play_child_id_login > 0)
            Record(rawData);
    }

    private async Task EndExploring(RawData rawData)
    {
        var type = curGameItem.game_session_type;
        if (
            BuildSettings.Load().buildTypeTarget != BuildTypeTarget.PRODUCTION
            && Store.CreateRawData(rawData, type) is { } sample
        )
            DataSaver.SaveData(sample, $"SampleSessionData_{type}_{sample.game_id}", ".json");

        var router = ContentScreens.Router;
        router?.GoToExploreTembraState(
            Store.user?.role == "Admin" ? ExploreState.admin : ExploreState.parentTeacher,
            toLoadCPScene: true
        );

        // The explore screen reopens on the adult's choices only if the mode is still on when it is entered.
        await Wait.While(() => router?.stateManager.currentUIState == UIState.gameState);
        Store.explore_game_mode = false;
    }

    /// <summary>The record of a game that the child has just finished; null when it cannot be built.</summary>
    private TembraSession? SessionOf(RawData rawData)
    {
        var session = Store.CreateRawData(rawData, curGameItem.game_session_type);
        session?.isFreePlay = false;
        session?.game_language = Store.play_child_lang;
        session?.reward_counter = Store.NextRewardCounter;
        return session;
    }

    private void Record(RawData rawData)
    {
        if (SessionOf(rawData) is not { } session)
        {
            AppLogs.Warning("OnGameEnd || Exception || msg : the session could not be built");
            ContentScreens.Router?.GoToNoInternetState(NoInternetState.UserType.Child, toLoadCPScene: true);
            return;
        }
        if (Constants.skipGameList.Contains(session.game_id))
            return;

        Store.IncreamentRewardCounter();
        ContentScreens.Overlay?.ShowSyncing();

        StartRoutine(async () =>
            OnTembraSessionsResponse_New(await Store.transactionControllerTembraSession.AddAndSend(session))
        );
        Store.transactionControllerGameFiles.FlushData();
        Store.SendDeviceLogs();
        Store.SendDebugLogs();
    }

    private void OnTembraSessionsResponse_New(TembraSessionResponse answer)
    {
        if (!answer.HasData)
        {
            ContentScreens.Overlay?.HideText();
            ContentScreens.Router?.GoToNoInternetState(NoInternetState.UserType.Child, toLoadCPScene: true);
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
            ContentScreens.Router?.Owner.Active = true;
            ContentScreens.Overlay?.HideText();
        }
    }
}
