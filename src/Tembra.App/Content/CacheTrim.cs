/*
 * Trims the cache while downloads are paused and the cache's completion flag is held at false. Run
 * measures the directory, then repeats Round, which deletes victims until the cache reports that
 * it is done and checks the running size against a fresh measurement. Once the rounds have begun,
 * the list file is rewritten and the flag restored however they end.
 */
namespace Tembra.App.Content;

/// <summary>
/// One trim of the cache: games are deleted by the estimate, in rounds, until a measurement agrees with it.
/// </summary>
internal sealed class CacheTrim(CacheManager cache, CancellationToken token)
{
    private const int MostRounds = 51;
    private const long CloseEnoughBytes = 50_000_000;

    public async Task Run()
    {
        await Wait.Until(() => cache.revaluationCompleted);
        // Returning here leaves the flag true, since this run has not claimed it yet.
        if (token.IsCancellationRequested)
            return;

        cache.revaluationCompleted = false;
        using var pause = FetchablesManager.Instance.DownloadPauseToken.Pause();
        using var wait = overlayController?.ShowWaiting(OverlayController.Dimmed);
        try
        {
            await cache.ReCalculateGameDirectorySize();
            var rounds = 1;
            // The count starts at 1 and rises after a failed round, so the 51st is the last.
            while (!token.IsCancellationRequested && !await Round() && rounds < MostRounds)
                rounds++;
            Note("Completed Deleting Scenes || times.count :" + rounds);
        }
        finally
        {
            cache.WriteFileData(null, rewrite: true);
            cache.revaluationCompleted = true;
        }
    }

    private static void Note(string text) => CacheLog.Note("DeleteGameCacheAsync  || CM_CODE || || 0 || " + text);

    /// <returns>Whether the estimate proved right.</returns>
    private async Task<bool> Round()
    {
        while (!cache.CompletedDeletingScenes() && !token.IsCancellationRequested)
        {
            if (cache.NextVictim is { } victim && await cache.ClearAndRemoveAsset(victim))
                continue;

            Note(cache.NextVictim is null ? "No game to delete" : "Error while deleting ");
            break;
        }

        // Must be read before the measurement replaces it. 1,030,000,000 against a measured
        // 1,000,000,000 is close enough; a gap of exactly 50,000,000 is not.
        var estimate = cache.GetGameDirectorySize();
        await cache.ReCalculateGameDirectorySize();
        return Math.Abs(estimate - cache.GetGameDirectorySize()) < CloseEnoughBytes;
    }
}
