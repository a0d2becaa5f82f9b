/*
 * Fetches reference data with GET requests, and package details with a POST, through one private
 * Fetch that logs a failure and still returns the reply, so callers must check its success
 * themselves. Fetching and storing are separate steps: the fetch methods here store nothing, and a
 * caller passes a collection to its Save method, from where the matching Load method reads it back
 * under the same key. Picture downloads are handed on to the shared
 * PictureDownloads.ForCatalogues.
 */
using static Tembra.App.Core.Settings;

namespace Tembra.App.Services;

/// <summary>Fetches the backend's reference data, and keeps the last good copy of each collection on file.</summary>
public sealed class MasterDataService
{
    /// <summary>
    /// Each of these keys joins one Save method to one Load method. If its text changes, copies
    /// already stored under the old key are no longer found.
    /// </summary>
    private const string GamesKey = "master_games";
    private const string ClassKey = "master_class";
    private const string SettingsKey = "master_settings";
    private const string ChildFormKey = "master_child";
    private const string AvatarKey = "master_avatar";
    private const string MilestonesKey = "master_milestones";
    private const string PackageTarget = "ANDROID";

    public Task<FetchGameResponse> FetchGame() =>
        Fetch<FetchGameResponse>(Constants.MASTER_GAME_URL, "FetchGame", "FetchGame");

    /// <summary>
    /// Awaits the reply, unlike the plain fetches, because it also logs success; a failure has
    /// already been logged by Fetch.
    /// </summary>
    public async Task<MasterClassroomResponse> FetchMasterClassroom()
    {
        var reply = await Fetch<MasterClassroomResponse>(
            Constants.MASTER_CLASSROOM_URL,
            "Fetch Classroom",
            "FetchMasterClassroom"
        );
        if (reply.success)
            DebugLog("Fetch Classroom response success to get data");
        return reply;
    }

    public Task<MasterSettingsResponse> FetchMasterSettings() =>
        Fetch<MasterSettingsResponse>(Constants.MASTER_SETTINGS_URL, "FetchMasterSettings", "MasterSettingsResponse");

    public Task<MasterChildFormResponse> FetchMasterChildForm() =>
        Fetch<MasterChildFormResponse>(Constants.MASTER_CHILD_FORM_URL, "Fetch Child Form", "FetchMasterChildForm");

    public Task<MasterAvatarResponse> FetchMasterAvatar() =>
        Fetch<MasterAvatarResponse>(Constants.MASTER_AVATAR_URL, "FetchMasterAvatar", "FetchMasterAvatar2");

    public Task<MasterMilestonesResponse> FetchMasterMileStones() =>
        Fetch<MasterMilestonesResponse>(
            Constants.MASTER_MILESTONES_URL,
            "FetchMasterMilestones",
            "FetchMasterMilestones2"
        );

    /// <summary>Asks whether there is a newer package than the running one.</summary>
    public async Task<AppPackageResponse> ManualUpdate_FetchPackageDetails()
    {
        // Serves as log prefix, as name and, with "2" added, as operation, so the label given to
        // Send reads "MasterDataController:ManualUpdate_FetchPackageDetails2 ex: ".
        const string operation = nameof(ManualUpdate_FetchPackageDetails);
        // The request carries the running app's version beside the fixed target, and both are
        // logged before sending, so they are on record even when the call fails.
        var package = new AppPackage { target = PackageTarget, appVersion = TembraApp.Version };
        AppLogs.DebugWithTimestamp($"{operation} || appPackage  Version:  {package.appVersion}");
        AppLogs.DebugWithTimestamp($"{operation} || appPackage target:  {package.target}");
        var reply = await Fetch<AppPackageResponse>(
            ApiRequest.Post(Constants.PACKAGE_URL, package),
            operation,
            operation + "2"
        );
        // Runs for failed replies too, after Fetch has logged the error.
        DebugLog(reply.ToString());
        return reply;
    }

    /// <summary>
    /// Stores whatever it is given without checking it, so call it only with data from a successful
    /// reply, or the last good copy is lost.
    /// </summary>
    public void SaveMasterGameData(MasterGameCollection games) => DataSaver.SaveData(games, GamesKey);

    /// <summary>
    /// The result is nullable, so callers must be ready to have no stored games.
    /// </summary>
    public MasterGameCollection? LoadMasterGameData() => DataSaver.LoadData<MasterGameCollection>(GamesKey);

    /// <summary>
    /// Takes a MasterClassCollection, whereas the reply of FetchMasterClassroom is typed on
    /// MasterClassdata.
    /// </summary>
    public void SaveMasterClassData(MasterClassCollection classes) => DataSaver.SaveData(classes, ClassKey);

    public MasterClassCollection? LoadMasterClassData() => DataSaver.LoadData<MasterClassCollection>(ClassKey);

    public void SaveMasterSettingData(MasterSettingsData settings) => DataSaver.SaveData(settings, SettingsKey);

    public MasterSettingsData? LoadMasterSettingsData() => DataSaver.LoadData<MasterSettingsData>(SettingsKey);

    public void SaveMasterChildFormData(MasterChildFormCollection form) => DataSaver.SaveData(form, ChildFormKey);

    /// <summary>
    /// Reads what SaveMasterChildFormData stored; the two share ChildFormKey although their names
    /// differ.
    /// </summary>
    public MasterChildFormCollection? LoadMasterChildData() =>
        DataSaver.LoadData<MasterChildFormCollection>(ChildFormKey);

    public void SaveMasterAvatarData(MasterAvatarCollection avatars) => DataSaver.SaveData(avatars, AvatarKey);

    public MasterAvatarCollection? LoadMasterAvatarData() => DataSaver.LoadData<MasterAvatarCollection>(AvatarKey);

    public void SaveMasterMilestonesData(MasterMilestonesCollection milestones) =>
        DataSaver.SaveData(milestones, MilestonesKey);

    public MasterMilestonesCollection? LoadMasterMilestonesData() =>
        DataSaver.LoadData<MasterMilestonesCollection>(MilestonesKey);

    /// <summary>Downloads catalogue pictures, and gives those that failed.</summary>
    public Task<List<ImageUrl>> GetAndSaveAllUserImages(IEnumerable<ImageUrl> imageUrls) =>
        PictureDownloads.ForCatalogues.Run(imageUrls);

    /// <summary>The same, measuring the speed and reporting (position, count) after each picture.</summary>
    public Task<List<ImageUrl>> GetAndSaveAllUserImages_TeacherLoading(
        IEnumerable<ImageUrl> imageUrls,
        Action<int, int>? progress = null
    ) => PictureDownloads.ForCatalogues.RunMeasured(imageUrls, progress);

    /// <summary>
    /// Wraps the address in a GET request and leaves sending and logging to the overload below.
    /// </summary>
    private static Task<TReply> Fetch<TReply>(string url, string name, string operation)
        where TReply : ApiResult, new() => Fetch<TReply>(ApiRequest.Get(url), name, operation);

    /// <summary>
    /// Uses the name only in the failure log and the operation only in the label given to Send, so
    /// the two texts may differ, as they do for FetchMasterSettings.
    /// </summary>
    private static async Task<TReply> Fetch<TReply>(ApiRequest request, string name, string operation)
        where TReply : ApiResult, new()
    {
        var reply = await request.Send<TReply>($"MasterDataController:{operation} ex: ");
        // A reply without success is logged and then returned as it is, so the caller can still
        // read its error.
        if (!reply.success)
            DebugLog($"{name} response Failed to get data: {reply.getError()}", isError: true);
        return reply;
    }
}
