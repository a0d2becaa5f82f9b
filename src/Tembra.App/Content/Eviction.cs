/*
 * Frees room in the game cache one game at a time, and keeps the order of deletion current.
 * ForSpace and ForCacheLimit repeat DeleteLeastUsedScene until their test passes or a deletion
 * fails. The victim comes from CacheManager, whose list FetchCandidates refills from the backend
 * for the signed-in teacher. Separately, a cleanup pass removes version folders that the loaded
 * catalogue does not list.
 */
using System.Diagnostics;
using Tembra.App.Content.Delivery;

namespace Tembra.App.Content;

/// <summary>Makes room by deleting cached games, first those that the backend says are least needed.</summary>
public static class Eviction
{
    public static Task ForSpace(long size) => Until(() => Room.HasSpaceToDownload(size));

    public static Task ForCacheLimit(long size) => Until(() => !Room.IsCacheFull(size, useLowerLimit: false));

    /// <returns>False when no game is left, or it could not be deleted.</returns>
    public static async Task<bool> DeleteLeastUsedScene()
    {
        Settings.DebugLog(" || DeleteLeastUsedScene || Deleating least used games.");
        var cache = CacheManager.Instance;
        // A missing victim and a failed deletion both fall through to the error log; with no
        // victim left, the message ends without a name.
        if (cache.NextVictim is { } victim && await cache.ClearAndRemoveAsset(victim))
            return true;

        var failure = " || DeleteLeastUsedScene || Failed to delete the game " + cache.NextVictim;
        Settings.DebugLog(failure, isError: true);
        return false;
    }

    internal static async Task FetchCandidates()
    {
        var store = dataController;
        // A user whose id is 0 or negative counts as not logged in, just like a missing user.
        if (store.user is not { id: > 0 } teacher)
        {
            Settings.DebugLog("Not logged in, Unable to find teacher to get least used games");
            return;
        }

        await OnTeacherLeastUsedGamesResponse(await new TeacherService().FetchTeacherLeastNeededGames(teacher.id));
    }

    internal static async Task DeleteUnwantedFilesFromCacheRoutine()
    {
        // Without a catalogue the set of versions to keep would be empty, and every version folder
        // would be deleted.
        if (ContentSystem.Current.Catalog is not { } catalog)
            return;

        var (folder, timer) = (FetchablesManager.cachePath, Stopwatch.StartNew());
        var bundlesHash = catalog.Bundles.Select(bundle => bundle.version).ToHashSet();
        Note(" || || DeleteUnwantedFilesFromCacheRoutine || Found all the required file.");
        await Background.Run(() => FileOperationsUtilities.DeleteCahceFile(bundlesHash, folder));
        Note(" || DeleteUnwantedFilesFromCacheRoutine || Deleted all the unwanted files.");

        void Note(string step)
        {
            Settings.DebugLog($"{step} Time taken for finding files in miliseconds: {timer.ElapsedMilliseconds}");
            timer.Restart();
        }
    }

    private static async Task OnTeacherLeastUsedGamesResponse(TeacherNextGamesResponse answer)
    {
        if (!answer.HasData)
        {
            Settings.DebugLog("Unable to get the least used games");
            return;
        }

        // The names are found on a worker and taken in here, so an eviction never sees half a list.
        var (cache, catalogue) = (CacheManager.Instance, dataController.masterGameCollection);
        // A missing collection gives an empty list, which still replaces the earlier candidates
        // below.
        var scenes = await Background.Run(() => catalogue?.ScenesOf(answer.Data) ?? []);
        Settings.DebugLog(" || || GetLeastUsedGames || Before || leastNeededGames.Count : " + cache.Counts);
        cache.SetLeastNeeded(scenes);
        Settings.DebugLog(" || || GetLeastUsedGames || After || leastNeededGames.Count : " + cache.Counts);
        // Reached only when the answer held data; the early return leaves both the flag and the
        // earlier list as they were.
        FetchablesManager.Instance.useLeastUsedGames = true;
    }

    /// <summary>
    /// The test runs before each deletion, so nothing is deleted when the size already fits. The
    /// task also completes normally when a deletion fails, so its end does not prove that there is
    /// room.
    /// </summary>
    private static async Task Until(Func<bool> fits)
    {
        while (!fits())
        {
            if (!await DeleteLeastUsedScene())
                return;
        }
    }
}
