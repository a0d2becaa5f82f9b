using static Tembra.App.Content.DirectryInfoExtension;

namespace Tembra.App.Content;

/// <summary>Whether a download fits, on the drive and under the cache's limit. It needs ten times its size.</summary>
public static class Room
{
    private const int Headroom = 10;
    private const float ShareKeptFree = 0.1f;
    private const long LeastToWorkWith = 5_000_000;

    /// <summary>Whether the drive has too little left to save even a result on.</summary>
    public static bool IsDiskFull => FileOperationsUtilities.GetTotalFreeSpace() < LeastToWorkWith;

    public static bool HasSpaceToDownload(long requiredSpace) =>
        requiredSpace * Headroom < FileOperationsUtilities.GetTotalFreeSpace();

    /// <param name="useLowerLimit">Leaves a tenth of the cache for the games that children ask for.</param>
    public static bool IsCacheFull(long requiredSpace, bool useLowerLimit)
    {
        var cache = CacheManager.Instance;
        var limit = cache.cacheSize;
        if (limit == 0)
        {
            var unlimited = $"IsCacheFull || {Clock.Now} || CacheSize is zero. This will make cache size unlimited";
            Settings.DebugLog(unlimited);
            return false;
        }

        if (useLowerLimit)
            limit -= (int)MathF.Round(limit * ShareKeptFree);
        var room = ConvertMegaByteToBytes(limit) - cache.GetGameDirectorySize();
        Settings.DebugLog(" || IsCacheFull || cache Directry Size = " + cache.GetGameDirectorySizeInMB());
        Settings.DebugLog(
            $" || IsCacheFull || currentAvailableSpace = {ConvertBytesToMegaBytes(room)} || required space:  {requiredSpace}"
        );
        return room < requiredSpace * Headroom;
    }
}
