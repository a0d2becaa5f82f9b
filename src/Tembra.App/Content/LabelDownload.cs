/*
 * Downloads the content under one label and adds what arrived to the cache's recorded size. Run
 * asks how much is still missing, has MadeRoom check that it fits, and only then downloads. When
 * MadeRoom had to evict, Run ends without downloading, so the content needs another call.
 */
using Tembra.App.Content.Delivery;

namespace Tembra.App.Content;

/// <summary>
/// The download of everything under one label. What is cached stays until its replacement has arrived.
/// </summary>
internal sealed class LabelDownload(string label, string logName, string outcomeLogName, bool respectsCacheLimit)
{
    public static readonly LabelDownload GenericAssets = new(
        FetchablesManager.genericAssetLabel,
        "DownloadAllGenericAssetsAsync",
        outcomeLogName: "DownloadAllGenericAssetAsync",
        respectsCacheLimit: false
    );

    public static readonly LabelDownload Zones = new(
        FetchablesManager.wotZonesLabel,
        "DownloadZone_Routine",
        outcomeLogName: "DownloadZone_Routine",
        respectsCacheLimit: true
    );

    /// <returns>False when the download failed. One that was put off for want of room has not.</returns>
    public async Task<bool> Run(bool initialDownload, Action<float>? progress)
    {
        var content = ContentSystem.Current;
        if (content.Catalog is null)
            await content.UpdateCatalog();
        if (!initialDownload)
            await content.DropDamaged(label);

        var size = await content.GetDownloadSize(label);
        // With nothing missing, the room check is skipped, but the download call and its closing
        // notes still run.
        if (size > 0 && await MadeRoom(size))
            return true;

        var startedAt = Clock.RealTime;
        // Callers get percent: a fraction of 0.25 arrives as 25.
        var succeeded = await content.Download(label, fraction => progress?.Invoke(fraction * 100));
        DownloadNotes.Ended(outcomeLogName, succeeded);
        if (!succeeded)
        {
            // Counts only the part that arrived: if 20 of 50 bytes are still missing, 30 are
            // added.
            CacheManager.Instance.AddSize(size - await content.GetDownloadSize(label));
            return false;
        }

        progress?.Invoke(100);
        CacheManager.Instance.AddSize(size);
        if (size > 0)
            DownloadSpeed.Report(size, startedAt);
        return true;
    }

    private async Task<bool> MadeRoom(long size)
    {
        var lacksSpace = !Room.HasSpaceToDownload(size);
        if (lacksSpace)
        {
            Settings.DebugLog($"|| {logName} || {DownloadNotes.NotEnoughSpace}");
            await Eviction.ForSpace(size);
        }

        // Also checked after an eviction for the drive, so one call can evict twice.
        var isFull = respectsCacheLimit && Room.IsCacheFull(size, useLowerLimit: false);
        if (isFull)
        {
            Settings.DebugLog($"|| {logName} || {DownloadNotes.CacheIsFull}");
            await Eviction.ForCacheLimit(size);
        }
        // True means that eviction was needed, not that it freed enough; room is not measured
        // again.
        return lacksSpace || isFull;
    }
}
