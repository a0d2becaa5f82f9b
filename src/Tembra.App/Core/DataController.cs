using Tembra.App.Avatars;
using Tembra.App.Avatars.Dressing;
using Tembra.App.Content.Uploads;
using Tembra.App.Core.Session;
using Tembra.App.Device;

namespace Tembra.App.Core;

/// <summary>
/// The session store: who is signed in, who plays, and the backend's catalogues. It lives for the whole run and drives
/// start-up. The work behind its operations is done by the classes in <see cref="Tembra.App.Core.Session"/>.
/// </summary>
public sealed class DataController : Component
{
    public const int NextGameSlots = 4;

    /// <summary>A reward follows every third game.</summary>
    public const int GamesPerReward = 3;

    /// <summary>Set by the start scene. What also runs without it, as under the game picker, asks first.</summary>
    public static DataController dataController = null!;

    /// <summary>The signed-in adult, with a password of their own and the licence accepted.</summary>
    public Teacher? user => StoredSignIn.User;

    public CLTTeacherResponse.Teacher? CLT_user;
    public DateTime userLastLogin;
    public int time_zone_difference;
    public int currentSchoolSelected = -1;
    public int classroom_id;
    public CustomLearningTrack customLearningTrack = new();
    public List<MasterMessageSetting>? masterMessagePreLoginListToShow;
    public List<MasterMessageSetting>? masterMessagePostLoginListToShow;

    // The playing child. An id below 1 means none; the language is 1 for English and 2 for Spanish.
    public int play_classroom_id;
    public int play_child_id_login;
    public int play_child_lang;
    public int play_child_reward_counter;
    public readonly Game?[] play_child_next_games = new Game?[NextGameSlots];
    public readonly Sprite?[] play_child_next_game_icons = new Sprite?[NextGameSlots];
    public ChildAvatar? play_child_avatar;
    public ChildWorldZones childWorldZones = new();
    public bool loadWelcomeGame;
    public bool hasSeenIntroAnimation;
    public bool IsChildLock;
    public bool IsMirrorButtonPressed;

    /// <summary>The running game was started by an adult from the explore screen, and is not recorded.</summary>
    public bool explore_game_mode;

    public ExploreTembraUserInputData? exploreTembraUserInput;

    // The backend's catalogues.
    public MasterAvatarCollection? masterAvatarCollection;
    public MasterGameCollection? masterGameCollection;
    public MasterClassCollection? masterClassCollection;
    public MasterChildFormCollection? masterChildFormCollection;
    public MasterMilestonesCollection? masterMilestonesCollection;
    public readonly MasterDataService masterDataController = new();

    // Content.
    public readonly List<string> scenesInBuild = [];
    public readonly List<string> sceneNames_InSeq = [];
    public bool HasStarteddDownloadingAllGames;

    /// <summary>Of the last download, in kilobytes a second.</summary>
    public double DownloadDataSpeed;

    // What the backend has yet to confirm.
    public readonly TransactionAvatarController transactionControllerAvatar = new();
    public readonly TransactionTembraSessionController transactionControllerTembraSession = new();
    public readonly TransactionGameFilesController transactionControllerGameFiles = new();
    public readonly TransactionAvatarImagesController transactionAvatarImagesController = new();
    public readonly TransactionSendLogsController transactionSendLogsController = new();
    public readonly PhotoQueue newPhotos = new();

    // Activity: the record that waits for SendAnalyticLogs, and when the current game or activity began.
    public InActivityData? InActivityData;
    public DateTime analyticsTimeCounter;
    public readonly List<string> SCREEN_FLOW_LIST = [];

    // The device.
    public int androidVersion;
    public bool isDeviceInfoCaptured;
    public bool isDebugSyncinProgress;
    public CaptureAppLogEvent? logCaptureEvent;

    // How often the cache screens' controls were used in this run.
    public byte NO_OF_TIMES_CACHE_MANAGEMENT_OPENED;
    public byte NO_OF_TIMES_CACHE_SET_OPTIMIZED;
    public byte NO_OF_TIMES_CACHE_SET_4GB;
    public byte NO_OF_TIMES_CACHE_SET_2GB;
    public byte NO_OF_TIMES_CACHE_CLEARED_CM;
    public byte NO_OF_TIMES_CACHE_SETTING_SAVE_AND_EXIT_CLICKED;
    public byte NO_OF_TIMES_CACHE_CLEARED_DEVICEINFO;
    public byte NO_OF_TIMES_CLICKED_BACK_BUTTON_FROM_CM;
    public byte NO_OF_TIMES_CLICKED_OKAY_OR_CLOSE_SETTINGS_POPUP;
    public byte NO_OF_TIMES_CLICKED_OKAY_OR_CLOSE_CACHE_CLEARED_POPUP;

    private string RecentlyUsedChildId = "";

    /// <summary>The child chosen last on this device, or else the one whom the backend saw play last.</summary>
    public string recentlyUsedChildId
    {
        get
        {
            if (RecentlyUsedChildId == "")
                RecentlyUsedChildId = Preferences.GetString(
                    PlayerPrefsConstants.RecentlyUsedChildID,
                    user?.recentlyPlayedChildId ?? ""
                );
            return RecentlyUsedChildId;
        }
        set
        {
            Preferences.SetString(PlayerPrefsConstants.RecentlyUsedChildID, RecentlyUsedChildId = value);
            classroom_id = user?.getClassroomForChild(int.Parse(value))?.classroom_id ?? classroom_id;
        }
    }

    /// <summary>What the reward counter becomes with the next result. It counts 1, 2, 3, 1, and so on.</summary>
    public int NextRewardCounter =>
        play_child_reward_counter is >= 0 and < GamesPerReward ? play_child_reward_counter + 1 : 1;

    /// <summary>Notes an event in the device log, when there is a store.</summary>
    public static void RaiseAppEvent(string eventType, string description) =>
        dataController?.logCaptureEvent?.Invoke(eventType, description);

    public static void ExitApplication()
    {
        RaiseAppEvent(AppEventType.app_exit_event, "Application exit");
        dataController?.IsChildLock = false;
        Shell.Quit();
    }

    /// <summary>A child begins to play, and finds nothing of whoever played before.</summary>
    public void BeginPlay(int childId)
    {
        EndPlay();
        play_child_id_login = childId;
        if (getLoginChild() is { } child)
            (play_classroom_id, play_child_lang, recentlyUsedChildId) = (
                child.classroom_id,
                child.user_language,
                $"{childId}"
            );
    }

    /// <summary>Nobody plays any more. The class stays chosen, for the next child.</summary>
    public void EndPlay()
    {
        play_child_id_login = play_child_lang = play_child_reward_counter = 0;
        Array.Clear(play_child_next_games);
        Array.Clear(play_child_next_game_icons);
        play_child_avatar = null;
        AvatarDataObject.AvatarData2.CopyFrom(AvatarDataObject.Default());
        childWorldZones = new();
        loadWelcomeGame = hasSeenIntroAnimation = IsMirrorButtonPressed = explore_game_mode = false;
        (DressingRoomStateNew.fromRewardState, DressingRoomStateNew.rewardId) = (false, DressingRoomStateNew.NoReward);
    }

    public Child? getLoginChild()
    {
        if (play_child_id_login < 1)
            return null;

        Settings.DebugLog("in SaveAvatarItemSelectedData.dataController.play_child_id_login:  " + play_child_id_login);
        return user?.getChild(play_child_id_login);
    }

    public void IncreamentRewardCounter() => play_child_reward_counter = NextRewardCounter;

    /// <summary>Sends all that the backend has yet to confirm.</summary>
    public void FlushUploadQueues()
    {
        transactionControllerGameFiles.FlushData();
        transactionAvatarImagesController.FlushData();
        transactionControllerAvatar.FlushData();
        transactionControllerTembraSession.FlushData();
        newPhotos.FlushData();
        transactionSendLogsController.FlushData();
    }

    /// <summary>
    /// Forgets the sign-in, and the people whom it has brought onto the device. A single sign-on code that has just
    /// launched the application is kept.
    /// </summary>
    public void LogOutCleanup(bool isDeepLinkLaunch = false) => StoredSignIn.End(keepsCode: isDeepLinkLaunch);

    public void UpdateConfigurableScreensToShowList(List<MasterMessageSetting>? allMessages) =>
        (masterMessagePreLoginListToShow, masterMessagePostLoginListToShow) = ConfigurableMessages.Sort(allMessages);

    /// <summary>
    /// Prunes the record of shown messages. At start-up nobody is signed in yet, and everyone's entries stay.
    /// </summary>
    public void CheckConfigurableScreensRecordData(List<MasterMessageSetting>? messageSetting) =>
        ShownMessages.Prune(messageSetting, shownTo => user is null || shownTo == user.id);

    /// <param name="shouldDownloadExperiances">True at start-up, false for a refresh.</param>
    public void FetchMasterData(bool shouldDownloadExperiances) =>
        StartRoutine(() => new MasterDataChain(this).Run(shouldDownloadExperiances));

    public void OnMasterAvatarResult(MasterAvatarResponse answer) => new Catalogues(this).OnMasterAvatarResult(answer);

    public void OnFetchMasterChildFormResult(MasterChildFormResponse answer) =>
        new Catalogues(this).OnFetchMasterChildFormResult(answer);

    public void OnFetchMasterClassResult(MasterClassroomResponse answer) =>
        new Catalogues(this).OnFetchMasterClassResult(answer);

    public void LoadCPScene()
    {
        if (!SceneLoader.Active.Name.Equals(Constants.CP_SCENE_NAME, StringComparison.OrdinalIgnoreCase))
            SceneLoader.Load(Constants.CP_SCENE_NAME);
    }

    public void RequestStoragePermissions(Action<PermissionAnswer>? answered = null) =>
        StoragePermissions.Request(androidVersion, answered);

    /// <param name="progress">Told a picture's position and the number of pictures.</param>
    public Task DownloadClassroomImages(List<ClassroomImage>? pictures, Action<int, int>? progress = null) =>
        MasterPictures.DownloadClassrooms(pictures ?? [], progress);

    /// <inheritdoc cref="DownloadClassroomImages"/>
    public Task DownloadSchoolImages(List<SchoolImage>? pictures, Action<int, int>? progress = null) =>
        MasterPictures.DownloadSchools(pictures ?? [], progress);

    public void DownloadAvatarImages(List<MasterAvatar>? avatars) =>
        StartRoutine(() => MasterPictures.DownloadAvatars(avatars ?? []));

    /// <summary>Posts the pending activity record, and drops it whether or not it arrives.</summary>
    public void SendAnalyticLogs()
    {
        if (InActivityData is { } activity)
            new AnalyticsService().LogActivity(activity);
        InActivityData = null;
    }

    /// <summary>Reports that the running game, if there is one, was left by the stop sign.</summary>
    public void StopSignActivityLogs() => ActivityReports.StopSign(this);

    /// <summary>
    /// The record of a finished game; null when the game is not in the catalogue or nobody is signed in.
    /// </summary>
    public TembraSession? CreateRawData(RawData rawData, int game_type) =>
        SessionRecords.Create(this, rawData, game_type);

    public void SilentCaptureDeviceInfo() => StartRoutine(new DeviceReports(this).Capture);

    public void SendDeviceInfo() => StartRoutine(new DeviceReports(this).SendInfo);

    public void SendDeviceLogs() => StartRoutine(new DeviceReports(this).SendEvents);

    public void SendDebugLogs() => StartRoutine(new DeviceReports(this).SendDebugLogs);

    public void CaptureAppLogEvent(string eventType, string description) =>
        DeviceLogsService.Record(eventType, description);

    protected override void OnCreate()
    {
        Shell.KeepAwake();
        Constants.Init();
        if (dataController.IsAlive())
        {
            new StartSequence(dataController).Run();
            Owner.Destroy();
            return;
        }

        dataController = this;
        Owner.KeepAcrossLoads();
        logCaptureEvent = CaptureAppLogEvent;
    }

    protected override void OnStart() => new StartSequence(this).Run();

    /// <summary>Whatever belonged to the last user goes.</summary>
    internal void StartAfresh(Teacher? teacher)
    {
        EndPlay();
        (CLT_user, userLastLogin, customLearningTrack) = (null, Clock.UtcNow, new());
        (classroom_id, play_classroom_id, RecentlyUsedChildId) = (0, 0, "");
        (exploreTembraUserInput, InActivityData, IsChildLock) = (null, null, false);
        currentSchoolSelected = teacher?.GetAllSchoolIDsWithAtLeastOneClass().FirstOrDefault(teacher.school_id) ?? -1;
    }
}
