namespace Tembra.App.Hub;

/// <summary>What the backend is told about a child's time in the worlds.</summary>
internal static class ZoneReports
{
    /// <summary>The author's id that the backend expects on records made by the application.</summary>
    private const int Application = 3;

    private const double SecondsBetweenTries = 20;

    /// <summary>
    /// A failure calls for a grown-up only while the child is still there: a game keeps its own result. That result
    /// would count for the world before, though, and so the arrival is told again until the backend knows of it.
    /// </summary>
    public static async Task SendArrival(int zone)
    {
        var (world, progress) = (SceneLoader.Active, dataController.childWorldZones);
        var arrival = new TransitionInfo(
            dataController.play_child_id_login,
            dataController.play_child_lang,
            zone,
            zone,
            1
        );
        while (progress == dataController.childWorldZones)
        {
            var answer = await SecondTry.Of(() => new ChildService().SaveTransitionInfo(arrival));
            Settings.DebugLog("OnSaveTransitionInfoResult: " + answer);
            DataController.RaiseAppEvent(
                AppEventType.sync_event,
                $"Child Session - send {(answer.success ? "success" : "failure")}"
            );
            if (!answer.success && SceneLoader.Active == world)
            {
                uiController?.GoToNoInternetState(NoInternetState.UserType.Child);
                return;
            }
            if (answer.Undelivered is not { } failure)
                return;
            await Wait.RealSeconds(Math.Max(SecondsBetweenTries, failure.RetryAfter));
        }
    }

    public static void SendActivity(Zone zone)
    {
        var now = Clock.Now.ToBackendText();
        var since = dataController.analyticsTimeCounter == default ? Clock.Now : dataController.analyticsTimeCounter;
        new AnalyticsService().LogInGameStopButton(
            new InGameStopRequest
            {
                child_user_id = dataController.play_child_id_login,
                user_id = dataController.user?.id ?? 0,
                game_id = (int)zone,
                game_session_type = (int)zone,
                start_date = now,
                end_date = now,
                duration = (int)MathF.Round((float)(Clock.Now - since).TotalSeconds),
                activity_type = Constants.WORLDZONE_ACTIVITY,
                tmb_last_played_world_zone = (int)zone - 1,
                version = TembraApp.Version,
                serial_no = Preferences.GetString(PlayerPrefsConstants.DeviceSerialNumber, ""),
                created_by = Application,
                updated_by = Application,
                game_language = dataController.play_child_lang,
            }
        );
    }
}
