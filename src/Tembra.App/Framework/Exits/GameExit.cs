namespace Tembra.App.Framework.Exits;

/// <summary>The ways out of a game scene. Without the application's screens they all lead to the game picker.</summary>
public static class GameExit
{
    /// <summary>Hands the finished game to the play session, which chooses what comes next.</summary>
    public static void WithResult()
    {
        if (uiController is null)
            SceneLoader.Load(Constants.TP_LOADER_SCENE);
        else if (GameDataController.Instance.IsAlive())
            TembraGameController.gameEndEvent?.Invoke(
                PlayContext.CurrentGame?.id ?? 0,
                GameDataController.Instance.gameRawData
            );
    }

    public static void AfterInactivity() => Abandon(ActivityReports.Inactivity);

    public static void ByStopSign() =>
        Abandon(store =>
        {
            store.StopSignActivityLogs();
            FlagEarlyExit();
        });

    public static void ToExploreScreen() =>
        uiController?.GoToExploreTembraState(
            dataController?.user?.role == "Admin" ? ExploreState.admin : ExploreState.parentTeacher
        );

    /// <summary>Has the cache take stock of the games that were downloaded during play.</summary>
    internal static void FlagEarlyExit()
    {
        if (SceneLoader.Active.Name is not (Constants.DRESSINGROOM_SCENE_NAME or Constants.CP_SCENE_NAME))
            CacheManager.Instance?.forceQuit = true;
    }

    private static void Abandon(Action<DataController> report)
    {
        BackgroundMusic.Source?.Stop();
        if (uiController is null || dataController is not { } store)
            SceneLoader.Load(Constants.TP_LOADER_SCENE);
        else if (store.explore_game_mode)
            ToExploreScreen();
        else
        {
            report(store);
            PlayingChild.TimeOut();
        }
    }
}
