namespace Tembra.App.Framework.Exits;

/// <summary>Tells the backend how an activity was left early, where it has asked to be told.</summary>
internal static class ActivityReports
{
    public static bool AreWanted => Constants.ENABLE_TEMBRA_ACTIVITY_LOGGING == 1;

    private static GameData? RunningGame => World.Find<GameController>()?.gameData;
    private static int LastZone => (int)WorldOfTembraManager.Instance.activeZone - 1;

    public static void Inactivity(DataController store)
    {
        if (!AreWanted)
            return;
        var record = store.InActivityData = new InActivityData();
        record.Init();
        if (RunningGame is { } game)
            (record.game_id, record.game_language, record.game_session_type) = (
                game.gameNumber,
                game.LanguageCode,
                $"{game.SessionKind}"
            );
        Send(store, record, Constants.TEMBRA_INACTIVITY_SESSION);
    }

    /// <summary>The visit that the dressing room began to record has ended, in the way that the activity names.</summary>
    public static void DressingRoomLeft(DataController store, int activity)
    {
        if (store.InActivityData is not { } record)
        {
            Settings.DebugLog("InActivityData is null", Settings.DEBUG_ERROR);
            return;
        }
        record.game_language = store.play_child_lang;
        Send(store, record, activity);
    }

    private static void Send(DataController store, InActivityData record, int activity)
    {
        record.end_date = Clock.Now.ToBackendText();
        record.duration = Duration(store);
        record.activity_type = activity;
        record.tmb_last_played_world_zone = LastZone;
        store.SendAnalyticLogs();
    }

    private static int Duration(DataController store) =>
        (int)Math.Round((Clock.Now - store.analyticsTimeCounter).TotalSeconds);
}
