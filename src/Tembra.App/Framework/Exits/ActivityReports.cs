/*
 * Reports an early exit in one of two forms. Inactivity and a dressing room visit fill the record
 * that the store keeps in InActivityData, which Send completes before the store sends it; the stop
 * sign builds a request of its own for the analytics service. Inactivity makes a fresh record,
 * while the dressing room needs one that is already there. Durations count from the store's
 * analyticsTimeCounter.
 */
namespace Tembra.App.Framework.Exits;

/// <summary>Tells the backend how an activity was left early, where it has asked to be told.</summary>
internal static class ActivityReports
{
    /// <summary>The backend's id for this application as the author of a row.</summary>
    private const int Author = 3;

    public static bool AreWanted => Constants.ENABLE_TEMBRA_ACTIVITY_LOGGING == 1;
    private static GameData? RunningGame => World.Find<GameController>()?.gameData;
    /// <summary>
    /// One less than the enum's number, so a zone numbered 3 is reported as 2.
    /// </summary>
    private static int LastZone => (int)journey.activeZone - 1;

    public static void Inactivity(DataController store)
    {
        if (!AreWanted)
            return;
        var record = store.InActivityData = new InActivityData();
        record.Init();
        // Without a running game the row still goes out, just without these three fields.
        if (RunningGame is { } game)
            (record.game_id, record.game_language, record.game_session_type) = (
                game.gameNumber,
                game.LanguageCode,
                $"{game.SessionKind}"
            );
        Send(store, record, Constants.TEMBRA_INACTIVITY_SESSION);
    }

    public static void StopSign(DataController store)
    {
        if (!AreWanted || RunningGame is not { } game || store.user is not { } user)
            return;

        // Start and end share this one moment; only the duration tells how long the play lasted.
        var now = Clock.Now.ToBackendText();
        new AnalyticsService().LogInGameStopButton(
            new InGameStopRequest
            {
                user_id = user.id,
                child_user_id = store.play_child_id_login,
                game_id = game.gameNumber,
                game_session_type = game.SessionKind,
                game_language = game.LanguageCode,
                start_date = now,
                end_date = now,
                duration = Duration(store),
                activity_type = Constants.GAME_EXIT_VIA_STOP_SIGN,
                tmb_last_played_world_zone = LastZone,
                version = TembraApp.Version,
                serial_no = Preferences.GetString(PlayerPrefsConstants.DeviceSerialNumber),
                created_by = Author,
                updated_by = Author,
            }
        );
    }

    /// <summary>
    /// The visit that the dressing room began to record has ended, in the way that the activity names.
    /// </summary>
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

    /// <summary>
    /// SendAnalyticLogs is handed no record, so the one completed here must be the store's own
    /// InActivityData, as it is for both callers.
    /// </summary>
    private static void Send(DataController store, InActivityData record, int activity)
    {
        record.end_date = Clock.Now.ToBackendText();
        record.duration = Duration(store);
        record.activity_type = activity;
        record.tmb_last_played_world_zone = LastZone;
        store.SendAnalyticLogs();
    }

    /// <summary>
    /// Whole seconds; a half goes to the even neighbour, so 12.5 gives 12 and 13.5 gives 14.
    /// </summary>
    private static int Duration(DataController store) =>
        (int)Math.Round((Clock.Now - store.analyticsTimeCounter).TotalSeconds);
}
