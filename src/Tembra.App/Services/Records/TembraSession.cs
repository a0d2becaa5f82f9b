namespace Tembra.App.Services.Records;

/// <summary>One played game, as it is queued and sent to the backend.</summary>
public sealed class TembraSession
{
    public string device_uid = "0";
    public int id;
    public int device_id;
    public int user_id;
    public int game_id;
    public int game_language;
    public int domain_id;
    public int subdomain_id;
    public string application = "";
    public string version = "";
    public string serial_no = "";
    public string device_type = "";
    public int child_user_id;

    /// <summary>The game's <see cref="RawData"/> as JSON text.</summary>
    public string raw_data = "";
    public string start_date = "";
    public string end_date = "";
    public int percent;
    public int duration;
    public bool isFreePlay;
    public string BiosSerialNumber = "";
    public int reward_counter;
    public int game_session_type;
}
