/*
 * Downloads games through one shared Download step, under three different rules about room.
 * DownloadAll runs in the background, one run at a time, and stops at the first game that does not
 * fit. DownloadNext and DownloadDependencies evict games when room is short, but do not download
 * the game they evicted for. Each path asks for the download size first, and a size below 1 means
 * there is nothing to fetch. The manager supplies the scene names, the pause token and the flag
 * that lets the background run start.
 */
using Tembra.App.Content.Delivery;

namespace Tembra.App.Content;

/// <summary>The three ways in which games are downloaded ahead of need. A game that fails is passed over.</summary>
internal sealed class GameDownloads(FetchablesManager manager)
{
    private bool isDownloadingAll;

    private static ContentSystem Content => ContentSystem.Current;

    private static CacheManager Cache => CacheManager.Instance;

    public async Task DownloadAll(List<string> names)
    {
        // Checked before the try, so a refused call does not reach the finally block and clear the
        // flags of the run in progress.
        if (!manager.progressionOngoing || isDownloadingAll)
            return;

        isDownloadingAll = true;
        try
        {
            // The filter is evaluated as the loop advances, so names listed during the run count
            // for the games still to come.
            foreach (var name in names.Distinct().Where(MayBeListed))
            {
                // Waiting comes before the size and room checks, so these are made after a pause
                // and not before it.
                await manager.DownloadPauseToken.WaitWhilePausedAsync();
                var size = await Content.GetDownloadSize(name);
                if (size < 1)
                    continue;
                // Ends the whole run: later games are not tried, even if they are smaller.
                if (!FitsInBackground(size))
                    break;
                if (await Download("DownloadAllGamesInSequenceAsync", name, size))
                    Cache.WriteFileData([name]);
            }
        }
        finally
        {
            // Cleared on failure too, since RestartAllGamesDownload does nothing while
            // progressionOngoing is set.
            manager.progressionOngoing = isDownloadingAll = false;
            Settings.DebugLog("|| DownloadAllGamesInSequenceAsync || progressionOnGoing :" + false);
        }
    }

    public async Task DownloadNext(IReadOnlyList<string> names, Action<float>? progress)
    {
        Settings.DebugLog("|| DownloadGamesAsync || Start ceneNames_InSeq : " + names.Count);
        foreach (var (index, name) in names.Index().Where(entry => MayBeListed(entry.Item)))
        {
            try
            {
                await DownloadNext(name);
            }
            catch (Exception error)
            {
                Settings.LogException("|| DownloadGameAsync EX || ", error, Settings.DEBUG_INFO1);
            }
            // The index is the position in the full list, so skipped names still count: of four
            // names with the second unlisted, the progress goes 25, 75, 100.
            progress?.Invoke((index + 1f) / names.Count * 100);
        }
    }

    public async Task DownloadDependencies(List<string> scenesToDownload)
    {
        foreach (var name in scenesToDownload.Where(manager.IsFetchibleSceneAsset))
        {
            var size = await Content.GetDownloadSize(name);
            // Only free space is checked here, not the cache limit. A game that needs an eviction
            // is not downloaded in this pass.
            if (!Room.HasSpaceToDownload(size))
            {
                Settings.DebugLog(
                    "|| DownloadOnDemand || Do not have enough space to download. Need to delete some games"
                );
                await Eviction.ForSpace(size);
            }
            else if (
                size > 0
                && await Download("DownloadOnDemand", name, size, nameof(DownloadDependencies), "DownloadDependenices")
            )
                Cache.tempCachedGames.Add(name);
        }
    }

    /// <summary>
    /// Tests against the lower cache limit, whereas DownloadNext uses the other one.
    /// </summary>
    private static bool FitsInBackground(long size)
    {
        const string path = "|| DownloadAllGamesAsync || ";
        if (!Room.HasSpaceToDownload(size))
            Settings.DebugLog(path + DownloadNotes.NotEnoughSpace);
        else if (Room.IsCacheFull(size, useLowerLimit: true))
            Settings.DebugLog(path + "Cache size is full. Need to stop download here", isError: true);
        else
            return true;
        return false;
    }

    /// <summary>A game for which room had to be made is left for its own door to download.</summary>
    private static async Task DownloadNext(string name)
    {
        var size = await Content.GetDownloadSize(name);
        if (size < 1)
            return;

        // Both answers are taken before any eviction and decide the outcome below. Testing again
        // afterwards would let a game through for which others were just deleted.
        var (hasSpace, isFull) = (Room.HasSpaceToDownload(size), Room.IsCacheFull(size, useLowerLimit: false));
        if (!hasSpace)
        {
            Settings.DebugLog(DownloadNotes.NotEnoughSpace);
            await Eviction.ForSpace(size);
        }
        if (isFull)
        {
            Settings.DebugLog("|| DownloadGamesAsync || " + DownloadNotes.CacheIsFull);
            await Eviction.ForCacheLimit(size);
        }

        var startedAt = Clock.RealTime;
        if (!hasSpace || isFull || !await Download("DownloadGameAsync", name, size))
            return;

        Cache.WriteFileData([name]);
        DownloadSpeed.Report(size, startedAt);
    }

    /// <summary>
    /// Adds the size to the cache total only after a success; recording the name is left to the
    /// caller. The end is logged under succeedsAs or failsAs, or under path when that name is null.
    /// </summary>
    private static async Task<bool> Download(
        string path,
        string name,
        long size,
        string? succeedsAs = null,
        string? failsAs = null
    )
    {
        DownloadNotes.Starting(path, name);
        var succeeded = await Content.Download(name);
        DownloadNotes.Ended((succeeded ? succeedsAs : failsAs) ?? path, succeeded);
        if (succeeded)
            Cache.AddSize(size);
        return succeeded;
    }

    /// <summary>
    /// With no scene names known yet, every name passes and the download size decides.
    /// DownloadDependencies filters by IsFetchibleSceneAsset instead, which then lets none through.
    /// </summary>
    private bool MayBeListed(string name) => manager.sceneNames.Count == 0 || manager.sceneNames.Contains(name);
}
