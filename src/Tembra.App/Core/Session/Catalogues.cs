namespace Tembra.App.Core.Session;

/// <summary>Takes the backend's catalogues into the store. Each is saved, and a failed fetch falls back on that copy.</summary>
internal sealed class Catalogues(DataController store)
{
    private readonly MasterDataService service = store.masterDataController;

    public static void LogAnswer(string prefix, ApiResult answer) =>
        Settings.DebugLog(prefix + Json.Serialize(answer), Settings.DEBUG_INFO2);

    public void OnMasterAvatarResult(MasterAvatarResponse answer)
    {
        LogAnswer("in MasterAvatarResponse:", answer);
        var fresh = answer.HasData ? answer.Data : null;
        store.masterAvatarCollection = Keep(fresh, service.SaveMasterAvatarData, service.LoadMasterAvatarData);
        store.DownloadAvatarImages(fresh?.masterAvatars);
    }

    public void OnFetchMasterMilestones(MasterMilestonesResponse answer)
    {
        LogAnswer("in MasterMilestonesResponse", answer);
        var fresh = answer.HasData ? answer.Data : null;
        store.masterMilestonesCollection = Keep(
            fresh,
            service.SaveMasterMilestonesData,
            service.LoadMasterMilestonesData
        );
    }

    public void OnFetchGameResult(FetchGameResponse answer)
    {
        LogAnswer("in OnFetchGameResult:", answer);
        var fresh = answer.HasData ? answer.Data : null;
        store.masterGameCollection = Keep(fresh, service.SaveMasterGameData, service.LoadMasterGameData);
    }

    public void OnFetchMasterChildFormResult(MasterChildFormResponse answer)
    {
        LogAnswer("in OnFetchMasterChildFormResult:", answer);
        var fresh = answer.HasData ? answer.Data : null;
        store.masterChildFormCollection = Keep(fresh, service.SaveMasterChildFormData, service.LoadMasterChildData);
    }

    public void OnFetchMasterClassResult(MasterClassroomResponse answer)
    {
        LogAnswer("in OnFetchMasterClassResult:", answer);
        var fresh = answer.HasData ? answer.Data.ToCollection() : null;
        store.masterClassCollection = Keep(fresh, service.SaveMasterClassData, service.LoadMasterClassData);
    }

    private static T? Keep<T>(T? fresh, Action<T> save, Func<T?> load)
        where T : class
    {
        if (fresh is null)
            return load();

        save(fresh);
        return fresh;
    }
}
