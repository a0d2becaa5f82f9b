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
