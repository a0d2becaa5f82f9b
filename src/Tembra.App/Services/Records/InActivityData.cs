namespace Tembra.App.Services.Records;

/// <summary>A timed activity: idling in a game, or a visit to the dressing room.</summary>
public sealed class InActivityData
{
    public bool direct_db = true;
    public int user_id;
    public int child_user_id;
    public string access_type = "";
    public string start_date = "";
    public string end_date = "";
    public int duration;
    public int activity_type;
    public int tmb_last_played_world_zone = 1;
    public string application = "";
    public string version = "";
    public string serial_no = "";
    public int device_id;
    public int game_id;
    public string game_session_type = "";
    public int game_language;

    /// <summary>Begins the activity now, for the signed-in adult and the playing child.</summary>
    public void Init()
    {
        user_id = dataController.user?.id ?? 0;
        child_user_id = dataController.play_child_id_login;
        start_date = Clock.Now.ToBackendText();
        application = "Tembra";
        version = TembraApp.Version;
        serial_no = Preferences.GetString(PlayerPrefsConstants.DeviceSerialNumber);
        device_id = Preferences.GetInt(PlayerPrefsConstants.DeviceId, -1);
    }
}

/// <summary>A game left by the stop sign, or time spent in a world.</summary>
public sealed class InGameStopRequest
{
    public int user_id;
    public int game_id;
    public int game_session_type;
    public int child_user_id;
    public string access_type = "";
    public string start_date = "";
    public string end_date = "";
    public int activity_type;
    public int tmb_last_played_world_zone;
    public string version = "";
    public string serial_no = "";
    public int created_by;
    public int updated_by;
    public int duration;
    public int game_language;
}

/// <summary>A child earned a reward when there was none left to give.</summary>
public sealed class NoRewardEventSession
{
    public int child_user_id;
    public string event_date = "";
}
