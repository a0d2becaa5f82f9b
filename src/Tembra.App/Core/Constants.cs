/*
 * Holds the application's configuration in static state: scene names, time-outs, flags, web links
 * and the addresses of the backend's endpoints. Init makes the data folder, starts the log, and
 * then sets addresses, links, time-outs and flags through SetBaseUrl and SetTimeOut;
 * SetBaseUrl_dynamic can later replace the base. Endpoint addresses are composed anew on every
 * read, so they follow a changed base at once, and a copy kept by a caller does not. The web links
 * are plain fields that SetLinks fills from the host's root, and a new base leaves them as they
 * are.
 */
namespace Tembra.App.Core;

/// <summary>
/// The run's configuration: filled from the build settings, then overridden by the backend's settings.
/// </summary>
public static class Constants
{
    public const string CP_SCENE_NAME = "CP";
    public const string DRESSINGROOM_SCENE_NAME = "DressingRoom_New";
    /// <summary>
    /// Holds the same scene name as DRESSINGROOM_SCENE_NAME, so the two values have to change
    /// together.
    /// </summary>
    public const string DRESSING_ROOM_SCENE = "DressingRoom_New";
    public const string TP_LOADER_SCENE = "TPLoader";
    public const string TREEHOUSE_SCENE = "Treehouse_New";
    public const string TREEHOUSE_BASECAMP_SCENE = "TreeHouse_BaseCamp";
    public const string SOVI_BEACH_SCENE = "Sovi's_Beach";
    public const string BORRO_FARM_SCENE = "Borro_Farm";
    public const string TAZLO_CITY_SCENE = "Tazlo'sCity";
    public const string QARO_MAGICAL_FOREST_SCENE = "Qaro's_Forest";
    public const string DR_PLIMBO_LUNAR_WORKSHOP_SCENE = "Dr_Plimbo_LunarWorkstation";

    public const string CLASSFILE_PREFIX = "cs_";
    public const string CATALOG_FILEPATH_ANDROID = "CatalogData/Android/catalog_data";
    public const int WORLDZONE_ACTIVITY = 6;

    /// <summary>
    /// The slash at the end matters: DataSaver puts the file name straight after appDataPath, so
    /// without it a key "user" would be saved beside the folder as "tembradatauser.bin".
    /// </summary>
    private const string DataFolderName = "tembradata/";

    // Connection and identity. Time-outs are in seconds.
    public static string BASE_URL = "";
    public static string API_SECURITY_KEY = "";
    public static string deviceSerialNumber = "";
    /// <summary>
    /// The 5 and 10 seconds given here hold only until SetTimeOut copies the values of the build
    /// settings.
    /// </summary>
    public static int reqTimeOut_webOps = 5;
    public static int reqTimeOut_fileOps = 10;
    public static string addressable_remote_path_prod = "";
    public static string addressable_remote_path_stg = "";

    // Flags, versions and lists.
    public static bool is_PlayStore;
    public static bool use_addressable_editor;
    public static bool logToFile;
    public static string current_EULA_Version = "1.0";
    /// <summary>
    /// The list objects stay the same for the whole run and only their contents change, so code
    /// that holds a reference sees every change.
    /// </summary>
    public static readonly List<int> skipGameList = [];
    public static readonly List<int> ee_skipGameList = [];

    // Web links.
    public static string TEMBRA_VIEW_REPORTS_URL = "";
    public static string TEMBRA_VIEW_REPORTS_URL_CHILD = "";
    public static string TEMBRA_ADD_CHILD_URL = "";
    public static string TEMBRA_VIEW_CHILD_URL = "";
    public static string TEMBRA_GET_TRAINING_URL = "";
    public static string TEMBRA_GET_TRAINING_URL_CHILD = "";
    public static string B2C_HOME_USER_URL = "";
    public static string B2C_HOME_USER_URL_CHILD = "";
    public static string TEMBRA_EDIT_TEACHER_PROFILE_URL = "";
    public static string no_internet_kelbo_server_url = "";
    public static string no_internet_kelbo_Web_Address = "";
    public static string ip_config_web_url = "";
    public static string net_speed_ping_url = "";
    public static string GET_HELP_FAQ = "";
    public static string GET_HELP_REPORT_PROBLEM = "";
    public static string LEARN_MORE = "";
    public static string CLT_LEARN_MORE = "";
    public static string EMAIL_FROM = "";

    // Activity records: exactly 1 switches them on; the rest are their type codes.
    public static int ENABLE_TEMBRA_ACTIVITY_LOGGING;
    public static int DRESSINGROOM_SUBMIT = 1;
    public static int DRESSINGROOM_FORCEEXIT = 2;
    public static int DRESSINGROOM_INACTIVITY = 3;
    public static int TEMBRA_INACTIVITY_SESSION = 4;
    public static int GAME_EXIT_VIA_STOP_SIGN = 5;

    // Apart from BASE_URL, which is blanked while the backend's settings are being fetched from this very address.
    private static string? endpointBase;
    /// <summary>
    /// False after SetBaseUrl and true after SetBaseUrl_dynamic. It decides more than the base: two
    /// upload addresses lose their final slash when it is true, and the custom learning track has
    /// addresses only then.
    /// </summary>
    private static bool namedByBackend;

    /// <summary>The data folder, with a final separator: records, queues, logs and cached pictures.</summary>
    public static string appDataPath => Path.Combine(Host.Current.DataFolder, DataFolderName);

    /// <summary>
    /// With a base of "root/api" this reads "root/api/v3/tembra/master/avatar". The paths below
    /// must not begin with a slash, because Endpoint already puts one before them.
    /// </summary>
    public static string MASTER_AVATAR_URL => Endpoint("master/avatar");
    public static string MASTER_GAME_URL => Endpoint("master/game");
    public static string MASTER_CLASSROOM_URL => Endpoint("master/classroomimages");
    public static string MASTER_CHILD_FORM_URL => Endpoint("master/childform");
    public static string MASTER_SETTINGS_URL => Endpoint("master/settings");
    public static string MASTER_MILESTONES_URL => Endpoint("master/milestones");
    public static string PACKAGE_URL => Endpoint("device/getpackageinfo/");
    public static string LOGIN_URL => Endpoint("signin");
    public static string CLASSLINK_LOGIN_URL => Endpoint("classlinkauth");
    public static string CLEVER_LOGIN_URL => Endpoint("cleverauth");
    public static string CHECK_AUTH_URL => Endpoint("checkauth");
    public static string REQUEST_OTP_URL => Endpoint("user/sendotp");
    public static string REQUEST_OTP_VALIDATE_URL => Endpoint("user/otpvalidate");
    public static string UPDATE_PASSWORD_URL => Endpoint("user/changepassword");
    public static string LOGOUT_URL => Endpoint("logout");
    public static string EULA_LOG_URL => Endpoint("user/addeulalog/");
    public static string TEACHER_DASHBOARD_URL => Endpoint("user/dashboard/");
    public static string TEACHER_NXT_AVAIL_GAMES_URL => Endpoint("session/getnextavailalblegames/");
    public static string TEACHER_LEAST_NEEDED_GAMES_URL => Endpoint("session/getleastavailablegames/");
    public static string UPDATE_USER_URL => Endpoint("user/update/");
    public static string ADD_CHILD_URL => Endpoint("child/add/");
    public static string EDIT_CHILD_URL => Endpoint("child/edit/");
    public static string ADD_CLASSROOM_URL => Endpoint("classroom/add/");
    public static string EDIT_CLASSROOM_URL => Endpoint("classroom/edit/");
    /// <summary>
    /// The final slash is part of the address and differs with the source of the base, so both
    /// forms are needed; UPLOAD_GAME_IMAGE_URL does the same.
    /// </summary>
    public static string UPLOAD_CHILD_IMAGE_URL => Endpoint(namedByBackend ? "child/addimage" : "child/addimage/");
    public static string UPLOAD_DEBUG_LOGS_URL => Endpoint("user/addlog/");
    public static string SEND_LOG_EMAIL => Endpoint("user/sendlogemail");
    public static string CHILD_LOGIN => Endpoint("session/getnextgame/");
    public static string WELCOME_GAME_API => Endpoint("child/welcomegamestatus/");
    public static string GET_CHILD_AVATAR_URL => Endpoint("child/getavatar/");
    public static string SET_AVATAR_URL => Endpoint("child/addavatar/");
    public static string EDIT_CHILD_AVATAR_URL => Endpoint("child/addavatarimage");
    public static string ADD_GAME_SESSION => Endpoint("session/sessionsave");
    public static string UPLOAD_GAME_IMAGE_URL =>
        Endpoint(namedByBackend ? "child/savegamedrawing" : "child/savegamedrawing/");
    public static string NOREWARD_EVENT_CHILD_URL => Endpoint("child/norewardsavailblelog");
    public static string TRANSITION_INFO_URL => Endpoint("child/savetransitioninfo");
    public static string CHILD_WORLD_ZONES_URL => Endpoint("child/getworldzonedetails");
    public static string ACCESSIBILITY_URL => Endpoint("child/addaccessibilitysetting");
    public static string TEMBRA_INACTIVITY_URL => Endpoint("session/saveactivitylogs");
    public static string DEVICE_INFO_URL => Endpoint("device/adddeviceinfo/");
    public static string DEVICE_LOGS_URL => Endpoint("device/adddevicelogs/");
    public static string NET_SPEED_URL => Endpoint("device/netspeed");
    /// <summary>
    /// Empty until SetBaseUrl_dynamic has run, so a caller has to expect an empty address here even
    /// when the other endpoints are already filled.
    /// </summary>
    public static string CUSTOM_LEARNING_TRACK_URL_GET =>
        namedByBackend ? Endpoint("classroom/customlearningtrack/get") : "";
    public static string CUSTOM_LEARNING_TRACK_URL_POST =>
        namedByBackend ? Endpoint("classroom/customlearningtrack/add") : "";

    /// <summary>Starts the debug log and fills the table from the build settings.</summary>
    public static void Init()
    {
        // Comes first because the logs and records belong in this folder. A folder that already
        // exists is left as it is.
        Directory.CreateDirectory(appDataPath);
        Settings.StartLogging();
        Settings.DebugLog("Path : " + appDataPath);
        // DataController.OnCreate runs Init before it looks for an existing store, so a second
        // store in the same run also passes here. That puts the host's base back and clears
        // namedByBackend until SetBaseUrl_dynamic is called again.
        SetBaseUrl();
        SetTimeOut();
    }

    /// <summary>Points endpoints and links at the backend that the host names.</summary>
    public static void SetBaseUrl()
    {
        // A host that names no backend gives an empty record instead of null, so the lines below
        // can read Root and ApiKey without a check.
        var backend = Host.Current.Find<BackendAccess>() ?? new BackendAccess("", "");
        // NONE itself is excluded and DEVELOPMENT is included; a build type outside that range
        // gets an empty key, though its addresses are still set.
        var hasTarget =
            BuildSettings.Load().buildTypeTarget is > BuildTypeTarget.NONE and <= BuildTypeTarget.DEVELOPMENT;
        API_SECURITY_KEY = hasTarget ? backend.ApiKey : "";
        // Both fields get the same text, but the endpoints are built on endpointBase alone.
        // Blanking BASE_URL therefore does not empty them.
        endpointBase = BASE_URL = backend.Root + "/api";
        namedByBackend = false;
        SetLinks(backend.Root);
    }

    /// <summary>Rebuilds every endpoint on the base that the backend's settings name.</summary>
    public static void SetBaseUrl_dynamic(string baseUrl)
    {
        // The base is taken exactly as given: "/api" is not added as in SetBaseUrl, so it must
        // already be there if the backend needs it. It should not end in a slash, since Endpoint
        // adds its own.
        endpointBase = BASE_URL = baseUrl;
        namedByBackend = true;
    }

    /// <summary>Copies time-outs, flags and the licence version from the build settings.</summary>
    public static void SetTimeOut()
    {
        var build = BuildSettings.Load();
        reqTimeOut_webOps = build.requestTimeOut_webOps;
        reqTimeOut_fileOps = build.requestTimeOut_fileOps;
        is_PlayStore = build.is_playstore;
        use_addressable_editor = build.use_addressable_editor;
        current_EULA_Version = build.EULA_Version;
        logToFile = build.logToFile;
        // The fields are readonly, so the lists are emptied in place. Entries added before this
        // call are lost; whatever fills the lists has to run afterwards.
        skipGameList.Clear();
        ee_skipGameList.Clear();
    }

    private static void SetLinks(string root)
    {
        // Two forms are in use: home ends in a slash and takes a "#" part directly, while root has
        // none and is followed by "/api" or "/site/login". The host's root is therefore expected
        // without a final slash.
        var home = root + "/";
        TEMBRA_VIEW_REPORTS_URL = TEMBRA_VIEW_REPORTS_URL_CHILD = TEMBRA_ADD_CHILD_URL = TEMBRA_VIEW_CHILD_URL = home;
        TEMBRA_GET_TRAINING_URL = TEMBRA_GET_TRAINING_URL_CHILD = TEMBRA_EDIT_TEACHER_PROFILE_URL = home;
        GET_HELP_FAQ = GET_HELP_REPORT_PROBLEM = home;
        (LEARN_MORE, CLT_LEARN_MORE) = (home + "#child-lock", home + "#learning-track");
        (no_internet_kelbo_server_url, no_internet_kelbo_Web_Address) = (root + "/api", home);
        B2C_HOME_USER_URL = B2C_HOME_USER_URL_CHILD = root + "/site/login";
    }

    /// <summary>
    /// Before the first SetBaseUrl the base is null and every endpoint reads as empty text, not as
    /// a path without a server.
    /// </summary>
    private static string Endpoint(string path) => endpointBase is null ? "" : $"{endpointBase}/v3/tembra/{path}";
}
