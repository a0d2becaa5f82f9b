/*
 * Copies named backend settings into the static fields of Constants, which the rest of the program
 * reads directly. Apply works from top to bottom: two addresses, then optional texts, then a chain
 * of whole numbers, and last a few texts that are reached only if the whole chain parsed. Text and
 * Number take their target by ref, so a rejected setting leaves the field with the value it had.
 * The order of the lines therefore decides what a bad number holds back.
 */
using System.Globalization;

namespace Tembra.App.Core.Session;

/// <summary>Applies the backend's named settings to <see cref="Constants"/>.</summary>
internal sealed class MasterOverrides(MasterSettingsData settings)
{
    /// <summary>
    /// A whole-number setting that is missing or malformed leaves itself and all after it as they were.
    /// </summary>
    public void Apply()
    {
        // These two settings do not go through Text, so whatever getValFor returns replaces the
        // old value, an empty string included.
        Constants.addressable_remote_path_prod = Constants.addressable_remote_path_stg = settings.getValFor(
            "assets_url"
        );
        Constants.BASE_URL = settings.getValFor("api_domain");

        Text("TEMBRA_VIEW_REPORTS_URL", ref Constants.TEMBRA_VIEW_REPORTS_URL);
        Text("TEMBRA_ADD_CHILD_URL", ref Constants.TEMBRA_ADD_CHILD_URL);
        Text("TEMBRA_VIEW_CHILD_URL", ref Constants.TEMBRA_VIEW_CHILD_URL);
        Text("TEMBRA_VIEW_REPORTS_URL_CHILD", ref Constants.TEMBRA_VIEW_REPORTS_URL_CHILD);
        Text("TEMBRA_GET_TRAINING_URL", ref Constants.TEMBRA_GET_TRAINING_URL);
        Text("TEMBRA_GET_TRAINING_URL_CHILD", ref Constants.TEMBRA_GET_TRAINING_URL_CHILD);
        Text("web_ip_config_url", ref Constants.ip_config_web_url);
        Text("net_speed_ping_url", ref Constants.net_speed_ping_url);
        Text("no_internet_kelbo_server_url", ref Constants.no_internet_kelbo_server_url);
        Text("no_internet_kelbo_Web_Address", ref Constants.no_internet_kelbo_Web_Address);
        Text("B2C_HOME_USER_URL", ref Constants.B2C_HOME_USER_URL);
        Text("B2C_HOME_USER_URL_CHILD", ref Constants.B2C_HOME_USER_URL_CHILD);
        // The build's default sender goes in first, so that an empty EMAIL_FROM setting falls back
        // to it and not to a value left by an earlier Apply.
        Constants.EMAIL_FROM = BuildSettings.Load().defaultEmailFrom;
        Text("EMAIL_FROM", ref Constants.EMAIL_FROM);

        // The && chain stops at the first failure. If DRESSINGROOM_FORCEEXIT is "abc", the two
        // numbers before it are already stored, the three after it are not even read, and the
        // texts and log lines below are skipped.
        var complete =
            Number("ENABLE_TEMBRA_ACTIVITY_LOGGING", ref Constants.ENABLE_TEMBRA_ACTIVITY_LOGGING)
            && Number("DRESSINGROOM_SUBMIT", ref Constants.DRESSINGROOM_SUBMIT)
            && Number("DRESSINGROOM_FORCEEXIT", ref Constants.DRESSINGROOM_FORCEEXIT)
            && Number("DRESSINGROOM_INACTIVITY", ref Constants.DRESSINGROOM_INACTIVITY)
            && Number("TEMBRA_INACTIVITY_SESSION", ref Constants.TEMBRA_INACTIVITY_SESSION)
            && Number("GAME_EXIT_VIA_STOP_SIGN", ref Constants.GAME_EXIT_VIA_STOP_SIGN);
        if (!complete)
            return;

        Text("GET_HELP_FAQ", ref Constants.GET_HELP_FAQ);
        Text("GET_HELP_REPORT_PROBLEM", ref Constants.GET_HELP_REPORT_PROBLEM);
        Text("TEMBRA_EDIT_TEACHER_PROFILE_URL", ref Constants.TEMBRA_EDIT_TEACHER_PROFILE_URL);
        LogValue("assetUrl", Constants.addressable_remote_path_prod);
        LogValue("baseAPIUrl", Constants.BASE_URL);
    }

    private static void LogValue(string name, string value) =>
        Settings.DebugLog($"in FetchMasterData|| FetchMasterSettings || {name} = {value}");

    private void Text(string key, ref string target)
    {
        if (settings.getValFor(key) is { Length: > 0 } value)
            target = value;
    }

    private bool Number(string key, ref int target)
    {
        // Null, an empty string and "1.5" fail to parse, while "-3" and " 12 " pass. No range is
        // checked here.
        if (!int.TryParse(settings.getValFor(key), CultureInfo.InvariantCulture, out var value))
        {
            Settings.DebugLog($"in FetchMasterData || assetUrl EXception = {key} is not a whole number");
            return false;
        }

        target = value;
        return true;
    }
}
