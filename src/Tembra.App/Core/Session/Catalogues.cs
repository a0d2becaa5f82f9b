/*
 * Each handler receives an answer that has already been fetched, reduces it to its data or null,
 * and sets one collection of the store. Four of them go through Keep, which saves before the store
 * is set; the games are stored first and saved in the background. A collection can still end up
 * null, when neither the answer nor the saved copy yields one, so readers must allow for that.
 */
namespace Tembra.App.Core.Session;

/// <summary>
/// Takes the backend's catalogues into the store. Each is saved, and a failed fetch falls back on that copy.
/// </summary>
internal sealed class Catalogues(DataController store)
{
    private readonly MasterDataService service = store.masterDataController;

    public void OnMasterAvatarResult(MasterAvatarResponse answer)
    {
        Settings.LogAnswer("in MasterAvatarResponse:", answer);
        var fresh = answer.HasData ? answer.Data : null;
        store.masterAvatarCollection = Keep(fresh, service.SaveMasterAvatarData, service.LoadMasterAvatarData);
        // Only a fresh list is passed on; after a fallback this hands over null, not the saved
        // avatars.
        store.DownloadAvatarImages(fresh?.masterAvatars);
    }

    public void OnFetchMasterMilestones(MasterMilestonesResponse answer)
    {
        Settings.LogAnswer("in MasterMilestonesResponse", answer);
        Settings.DebugLog("in MasterMilestonesResponse: Response " + (answer.HasData ? "Success" : "Failed"));
        var fresh = answer.HasData ? answer.Data : null;
        store.masterMilestonesCollection = Keep(
            fresh,
            service.SaveMasterMilestonesData,
            service.LoadMasterMilestonesData
        );
    }

    /// <summary>At start-up the games' scenes are listed for download as well.</summary>
    public void OnFetchGameResult(FetchGameResponse answer)
    {
        // Runs first so that the store has its games even if listing the scenes then throws.
        // Scenes are listed from a fresh answer only, not from a saved copy.
        OnFetchGameResult_Dashboard(answer);
        if (answer.HasData)
            ListScenesToDownload(answer.Data);
        else
            Settings.DebugLog("in OnFetchGameResult : Failed to get FetchGameResponse ");
    }

    public void OnFetchGameResult_Dashboard(FetchGameResponse answer)
    {
        var fresh = answer.HasData ? answer.Data : null;
        // Does not use Keep, which would save before returning and so hold up the caller.
        store.masterGameCollection = fresh ?? service.LoadMasterGameData();

        // Written out, the curriculum is over a megabyte, which no frame should wait for, and no log should repeat.
        var outcome = Json.Serialize(
            new
            {
                answer.success,
                answer.statusCode,
                answer.error,
            }
        );
        Settings.DebugLog("in OnFetchGameResult:" + outcome);
        // The store already has the new games while this runs, so for a moment the saved copy may
        // lag behind it.
        if (fresh is not null)
            store.StartRoutine(() => Background.Run(() => service.SaveMasterGameData(fresh)));
    }

    public void OnFetchMasterChildFormResult(MasterChildFormResponse answer)
    {
        Settings.LogAnswer("in OnFetchMasterChildFormResult:", answer);
        var fresh = answer.HasData ? answer.Data : null;
        store.masterChildFormCollection = Keep(fresh, service.SaveMasterChildFormData, service.LoadMasterChildData);
    }

    public void OnFetchMasterClassResult(MasterClassroomResponse answer)
    {
        Settings.LogAnswer("in OnFetchMasterClassResult:", answer);
        // Converted before Keep, so that what is saved has the same type as what is loaded later.
        var fresh = answer.HasData ? answer.Data.ToCollection() : null;
        store.masterClassCollection = Keep(fresh, service.SaveMasterClassData, service.LoadMasterClassData);
    }

    /// <summary>English before Spanish, and in each: the core sequence, the check-ups, the guided practice.</summary>
    private void ListScenesToDownload(MasterGameCollection games)
    {
        // A lookup accepts duplicate ids and gives an empty sequence for an unknown one, where a
        // dictionary would throw. With the sequence 5, 9, 7, no game 9 and two games 7, the result
        // is game 5 and the first game 7.
        var byId = games.getAllCoreGame().ToLookup(game => game.id);
        var core = games.core_gameid_seq.SelectMany(id => byId[id].Take(1));
        // The sort is stable and puts false before true, so Spanish scenes move to the end while
        // the order built by these concatenations survives within each language.
        var scenes = core.SelectMany(game => game.tembra_game_langinfos)
            .Concat(games.getAllGamesEE().SelectMany(game => game.entry_exit_game_langinfos))
            .Concat(games.getAllGPGame().SelectMany(game => game.tembra_guidedpractice_game_langinfos))
            .OrderBy(scene => scene.game_language == GameSceneLang.SPAINSH);
        // Appends to what is there, so a second call would list the scenes again.
        store.sceneNames_InSeq.AddRange(scenes.Select(scene => scene.game_screen_name));
    }

    /// <summary>
    /// When saving throws, the caller's assignment is not reached and the store keeps its former
    /// collection.
    /// </summary>
    private static T? Keep<T>(T? fresh, Action<T> save, Func<T?> load)
        where T : class
    {
        if (fresh is null)
            return load();

        save(fresh);
        return fresh;
    }
}
