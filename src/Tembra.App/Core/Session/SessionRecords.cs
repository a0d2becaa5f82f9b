/*
 * Combines the raw record of a played game with the catalogue, the signed-in user and the device
 * to form the session for upload. Create first locates the game, then completes the raw record,
 * and finally copies its values into a TembraSession that also carries the whole record as JSON.
 * If the game cannot be located or nobody is signed in, it returns null and LogFailure writes down
 * what was known.
 */
namespace Tembra.App.Core.Session;

/// <summary>Turns what was recorded during a game into the session that the backend is sent.</summary>
internal static class SessionRecords
{
    public static TembraSession? Create(DataController store, RawData rawData, int sessionType)
    {
        var played = rawData.sessions;
        var place = Locate(store.masterGameCollection, played.game_id, sessionType);
        if (place is null || store.user is not { } user)
        {
            LogFailure(store.masterGameCollection, place, played.game_id);
            return null;
        }

        place.Game.game_session_type = sessionType;
        // The raw record has to be complete before the session is built, because
        // Json.Serialize(rawData) below captures it as it is at that moment. Device and
        // application values set afterwards would be absent from raw_data.
        rawData.device_uid = DeviceFacts.UniqueId;
        rawData.serial_no = Preferences.GetString(PlayerPrefsConstants.DeviceSerialNumber);
        rawData.application = TembraApp.Name;
        rawData.version = TembraApp.Version;
        played.user_id = user.id;
        played.child_id = store.play_child_id_login;
        played.domain_id = place.Domain.id;
        played.subdomain_id = place.SubDomain.id;
        played.skill_level_id = place.SkillLevel.id;
        played.skill_id = place.Game.skill_id;

        // The session repeats values from the completed record, so its own fields and raw_data
        // agree. device_id is -1 while no id is stored in the preferences.
        return new TembraSession
        {
            device_uid = rawData.device_uid,
            device_id = Preferences.GetInt(PlayerPrefsConstants.DeviceId, -1),
            user_id = user.id,
            child_user_id = played.child_id,
            domain_id = played.domain_id,
            subdomain_id = played.subdomain_id,
            game_id = place.Game.id,
            game_session_type = sessionType,
            application = rawData.application,
            version = rawData.version,
            serial_no = rawData.serial_no,
            start_date = played.started.ToBackendText(),
            end_date = played.ended.ToBackendText(),
            percent = played.percent,
            duration = played.duration,
            raw_data = Json.Serialize(rawData),
        };
    }

    /// <summary>
    /// Welcome games are found by id in a list of their own and have no place in the domain tree,
    /// so newly made empty objects fill the three levels above them. A session type not named here
    /// is looked up as Entry, though the session keeps the type it was given. Without a catalogue
    /// the result is null in each case.
    /// </summary>
    private static GamePlace? Locate(MasterGameCollection? games, int id, int sessionType) =>
        sessionType switch
        {
            SessionType.Core or SessionType.Guided or SessionType.Alternate => games?.Locate(id, sessionType),
            SessionType.Welcome => games?.welcome_game.Find(game => game.id == id) is { } welcome
                ? new GamePlace(new(), new(), new(), welcome.ToGame())
                : null,
            _ => games?.Locate(id, SessionType.Entry),
        };

    private static void LogFailure(MasterGameCollection? games, GamePlace? place, int gameId)
    {
        // A missing place takes precedence in the first line: if the game is unknown and nobody is
        // signed in either, only the catalogue is blamed.
        string[] lines =
        [
            place is null ? "ex: the game is not in the catalogue" : "ex: nobody is signed in",
            games is null
                ? ": MasterGameCollection is NULL. : "
                : $": MasterGameCollection is NOT null. : {games.domains.Count}",
            place is null
                ? ": game is null."
                : $": game is NOT null. : {gameId} :: game domain : {place.Game.domain_id} :: game subdomain : {place.Game.subdomain_id}",
            place is null
                ? ": domain is NULL."
                : $": domain is NOT null. :: {place.Domain.id} :: domain name : {place.Domain.name}",
            place is null
                ? ": sub domain NULL."
                : $": sub domain is NOT null. :: {place.SubDomain.id} :: subdomain Name : {place.SubDomain.name}",
            $": rawdata is NOT null. :: {gameId}",
        ];
        foreach (var line in lines)
            Settings.DebugLog("DataController:CreateRawData " + line, Settings.DEBUG_ERROR);
    }
}
