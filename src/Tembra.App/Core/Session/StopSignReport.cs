/*
 * Sends one analytics row about the game now running, put together from the game, the signed-in
 * user and the session store. It has to be called while the GameController can still be found, for
 * without a game or a user nothing is sent.
 */
namespace Tembra.App.Core.Session;

/// <summary>Tells the backend that a child left a game by the stop sign.</summary>
internal static class StopSignReport
{
    /// <summary>The backend's id for this application as the author of a row.</summary>
    private const int Author = 3;

    public static void Send(DataController store)
    {
        if (World.Find<GameController>()?.gameData is not { } game || store.user is not { } user)
            return;

        // A single clock reading serves both dates and the duration, so start and end are equal
        // and only duration tells how long the child played, counted from analyticsTimeCounter.
        var now = Clock.Now;
        // Seconds are rounded to the nearest whole, with halves going to the even number: 2.5
        // becomes 2 and 3.5 becomes 4. The zone is sent one lower than its enum value, so 1 goes
        // out as 0.
        new AnalyticsService().LogInGameStopButton(
            new InGameStopRequest
            {
                user_id = user.id,
                child_user_id = store.play_child_id_login,
                game_id = game.gameNumber,
                game_session_type = game.SessionKind,
                game_language = game.LanguageCode,
                start_date = now.ToBackendText(),
                end_date = now.ToBackendText(),
                duration = (int)MathF.Round((float)(now - store.analyticsTimeCounter).TotalSeconds),
                activity_type = Constants.GAME_EXIT_VIA_STOP_SIGN,
                tmb_last_played_world_zone = (int)WorldOfTembraManager.Instance.activeZone - 1,
                version = TembraApp.Version,
                serial_no = Preferences.GetString(PlayerPrefsConstants.DeviceSerialNumber),
                created_by = Author,
                updated_by = Author,
            }
        );
    }
}
