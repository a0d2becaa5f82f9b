namespace Tembra.App.Content;

/// <summary>Makes room by deleting cached games, first those that the backend says are least needed.</summary>
public static class Eviction
{
    public static Task ForSpace(long size) => Until(() => Room.HasSpaceToDownload(size));

    public static Task ForCacheLimit(long size) => Until(() => !Room.IsCacheFull(size, useLowerLimit: false));

    /// <returns>False when no game is left, or it could not be deleted.</returns>
    public static async Task<bool> DeleteLeastUsedScene()
    {
        Settings.DebugLog(" || DeleteLeastUsedScene || Deleating least used games.", Settings.DEBUG_INFO1);
        var cache = CacheManager.Instance;
        if (cache.NextVictim is { } victim && await cache.ClearAndRemoveAsset(victim))
            return true;

        var failure = " || DeleteLeastUsedScene || Failed to delete the game " + cache.NextVictim;
        Settings.DebugLog(Settings.EnableDebug, failure, true, Settings.DEBUG_INFO1);
        return false;
    }

    internal static async Task FetchCandidates(FetchablesManager manager)
    {
        var store = DataController.dataController;
        if (store.user is not { id: > 0 } teacher)
        {
            Settings.DebugLog("Not logged in, Unable to find teacher to get least used games", Settings.DEBUG_INFO3);
            return;
        }

        var answer = await new TeacherService().FetchTeacherLeastNeededGames(teacher.id);
        if (!answer.HasData)
        {
            if (answer.statusCode == 0)
                ContentScreens.NoInternetForAdult();
            Settings.DebugLog("Unable to get the least used games", Settings.DEBUG_INFO3);
            return;
        }

        // The names are found on a worker and taken in here, so an eviction never sees half a list.
        var catalogue = store.masterGameCollection;
        var scenes = await Background.Run(() =>
            answer.Data.games.SelectMany(next => ScenesOf(next, catalogue)).ToList()
        );
        CacheManager.Instance.SetLeastNeeded(scenes);
        manager.useLeastUsedGames = true;
    }

    private static List<GameScene> ScenesOf(NextGames next, MasterGameCollection? catalogue) =>
        catalogue?.Locate(next.game_id, next.game_type)?.Game is not { } game
            ? []
            : next.game_type switch
            {
                SessionType.Core => game.tembra_game_langinfos,
                SessionType.Guided => game.tembra_guidedpractice_game_langinfos,
                _ => game.entry_exit_game_langinfos,
            };

    private static async Task Until(Func<bool> fits)
    {
        while (!fits())
        {
            if (!await DeleteLeastUsedScene())
                return;
        }
    }
}
