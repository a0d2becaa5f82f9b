using System.Diagnostics;
using Tembra.App.Content.Delivery;
using static Tembra.App.Content.DirectryInfoExtension;

namespace Tembra.App.Content;

/// <summary>
/// Keeps the books of the content cache: which games it holds, roughly how large it is, and its limit.
/// </summary>
public sealed class CacheManager : Component
{
    public enum CacheSettings
    {
        OneGB,
        TwoGB,
        FourGB,
        Default,
    }

    /// <summary>Bytes on the disk for each byte downloaded, as estimated between measurements.</summary>
    private const float mulitplier = 1.5f;

    private const int MegabytesInGigabyte = 1000;

    // A trim goes some way below the limit, so that the next games have room.
    private const int TwoGBTarget = 1700;
    private const int FourGBTarget = 3600;

    /// <summary>The cache screen's choices, in its order.</summary>
    private static readonly CacheSettings[] Choices =
    [
        CacheSettings.Default,
        CacheSettings.FourGB,
        CacheSettings.TwoGB,
    ];

    /// <summary>Set by the start scene. What also runs without it, as under the game picker, asks first.</summary>
    public static CacheManager Instance = null!;

    /// <summary>Games by the name of their bundle version's folder.</summary>
    public readonly Dictionary<string, string> mapHashNGameN = [];

    /// <summary>All other content by the name of its bundle version's folder.</summary>
    public readonly Dictionary<string, string> mapHashNAssetN = [];

    /// <summary>The cached games that are least needed, in the backend's order.</summary>
    public readonly List<string> leastUsedCachedGames = [];

    public readonly HashSet<string> mapLeastNeededGames = [];

    /// <summary>Downloaded during play, and not yet in the list file.</summary>
    public readonly List<string> tempCachedGames = [];

    public CacheSettings currentCacheSettings = CacheSettings.Default;

    /// <summary>A game was left for the dashboard through the settings gear.</summary>
    public bool forceQuit;

    /// <summary>Cancels the trim that a change of setting started.</summary>
    public CancellationTokenSource? cts;

    private readonly CachedGameList list = new();
    private long _gameDirectorySize = -1;

    /// <summary>The limit that downloads respect, in megabytes; 0 is none.</summary>
    public int cacheSize { get; private set; }

    /// <summary>False while a trim runs.</summary>
    public bool revaluationCompleted { get; internal set; } = true;

    /// <summary>Oldest first.</summary>
    public IReadOnlyList<string> cachedGames => list.Names;

    internal string? NextVictim =>
        leastUsedCachedGames.Concat(cachedGames).Concat(mapLeastNeededGames).FirstOrDefault();

    /// <summary>
    /// For the debug log: the least-needed games, those of them that are cached, and all cached games.
    /// </summary>
    internal string Counts =>
        $"{mapLeastNeededGames.Count} leastUsedCachedGames.Count{leastUsedCachedGames.Count} mapCachedGames.Count : {cachedGames.Count}";

    public static string ConvertCacheSizeInMbGb(long bytes)
    {
        var megabytes = ConvertBytesToMegaBytes(bytes);
        return megabytes < MegabytesInGigabyte
            ? $"{megabytes} MB"
            : $"{ConvertMegabytesToGigabytes(megabytes):#.##} GB";
    }

    public void SetCurrentCacheSettings()
    {
        var choice = Preferences.GetInt(PlayerPrefsConstants.CacheSetting);
        AppLogs.Debug("PreferredCacheSetting : " + choice);
        Choose(choice);
    }

    /// <param name="proposed">The limit of the default setting; 0 takes the build's.</param>
    public void SetCacheSize(int proposed) =>
        cacheSize = currentCacheSettings switch
        {
            CacheSettings.OneGB => MegabytesInGigabyte,
            CacheSettings.TwoGB => 2 * MegabytesInGigabyte,
            CacheSettings.FourGB => 4 * MegabytesInGigabyte,
            _ => proposed != 0 ? proposed : BuildSettings.Load().cacheSize,
        };

    /// <summary>Applies a choice of the cache screen, trimming the cache when the limit has come down.</summary>
    public Task SetCurrentCacheSetting(int indexToggle, bool isDowngrade) =>
        Detached.Run(async () =>
        {
            cts = new CancellationTokenSource();
            if (Choose(indexToggle))
            {
                CountChoice();
                if (isDowngrade && currentCacheSettings != CacheSettings.Default)
                    await DeleteGameCacheAsync(cts.Token);
            }

            SetCacheSize(0);
            FetchablesManager.Instance.RestartAllGamesDownload();
            FetchablesManager.Instance.PauseFetchablsGamesDownload(false);
        });

    /// <summary>Lists the games downloaded during play, and trims the cache if they have made it too large.</summary>
    /// <param name="reason">What the debug log says of it.</param>
    public void SettleGamesDownloadedInPlay(string reason)
    {
        Settings.DebugLog(reason);
        WriteFileData(tempCachedGames);
        tempCachedGames.Clear();
        ReEvaluateCacheSize();
    }

    public void ReEvaluateCacheSize()
    {
        Settings.DebugLog("Revaluate started ");
        if (currentCacheSettings != CacheSettings.Default)
            StartRoutine(TrimTimed);
    }

    /// <summary>Trims the cache to the target of the current setting, after any trim that is running.</summary>
    public Task DeleteGameCacheAsync(CancellationToken token) => Detached.Run(() => new CacheTrim(this, token).Run());

    /// <summary>Whether the cache is within the target of the current setting.</summary>
    public bool CompletedDeletingScenes() =>
        currentCacheSettings switch
        {
            CacheSettings.TwoGB => !IsDirectorySizeGreaterThan2GB(),
            CacheSettings.FourGB => !IsDirectorySizeGreaterThan4GB(),
            _ => true,
        };

    public bool IsDirectorySizeGreaterThan2GB() => GetGameDirectorySizeInMB() > TwoGBTarget;

    public bool IsDirectorySizeGreaterThan4GB() => GetGameDirectorySizeInMB() > FourGBTarget;

    /// <summary>Appends the games that are not listed yet; or, to rewrite, saves the whole list as it stands.</summary>
    public void WriteFileData(IEnumerable<string>? gameNames, bool rewrite = false)
    {
        if (rewrite)
            list.Rewrite();
        else
            list.Append(gameNames ?? []);
    }

    /// <summary>Reads the list file. When that names no game, the list is made again from the cache folder.</summary>
    /// <param name="mayCleanUp">False while a newer catalogue is on its way, which may list more.</param>
    public async Task GetCachedGames(bool mayCleanUp)
    {
        list.ReadFileData();
        CacheLog.Note($"GetCachedGames From file || 0 || mapCachedgame.count {cachedGames.Count}");
        if (cachedGames.Count == 0 && ContentSystem.Current.Catalog is { } catalog)
            await DeleteUpdatedBundlesAddCachedBundles(catalog, mayCleanUp);
    }

    private async Task DeleteUpdatedBundlesAddCachedBundles(ContentCatalog catalog, bool mayCleanUp)
    {
        var folder = FetchablesManager.cachePath;
        var versions = await Background.Run(() => FileOperationsUtilities.VersionFolders(folder));
        if (versions.Count == 0)
            return;

        CatalogData.Including(catalog).GenerateHashToGameMap();
        WriteFileData(versions.Select(version => mapHashNGameN.GetValueOrDefault(version.Name)).OfType<string>());
        HashSet<string> known = [.. mapHashNGameN.Keys, .. mapHashNAssetN.Keys];
        if (mayCleanUp)
            await Background.Run(() => FileOperationsUtilities.DeleteCahceFile(known, folder));
    }

    /// <summary>Replaces the backend's list of the scenes that are least needed.</summary>
    public void SetLeastNeeded(IEnumerable<GameScene> scenes)
    {
        leastUsedCachedGames.Clear();
        mapLeastNeededGames.Clear();
        foreach (var scene in scenes)
            CheckForLeastGamesNeeded(scene);
    }

    public void CheckForLeastGamesNeeded(GameScene scene)
    {
        if (mapLeastNeededGames.Add(scene.game_screen_name) && list.Contains(scene.game_screen_name))
            leastUsedCachedGames.Add(scene.game_screen_name);
    }

    /// <summary>Deletes one game's content and forgets the game; false when it could not be deleted.</summary>
    public async Task<bool> ClearAndRemoveAsset(string name)
    {
        try
        {
            ClearDownloadChace(name, await ContentSystem.Current.Clear(name));
            return true;
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            Settings.DebugLog("ClearAndRemoveAsset || EXCEPTION || : " + error, Settings.DEBUG_ERROR);
            return false;
        }
    }

    public void RemoveGameFromAllReferences(string name)
    {
        const string operation = "RemoveGameFromAllReferencesString  || CM_CODE || ||";
        CacheLog.Note($"{operation} Before || 0 || gameSceneName.Count: {name} mapLeastNeededGames.Count : {Counts}");
        list.Remove(name);
        leastUsedCachedGames.Remove(name);
        mapLeastNeededGames.Remove(name);
        CacheLog.Note($"{operation} After || 0 || mapLeastNeededGames.Count : {Counts}");
    }

    /// <summary>Forgets every game, and leaves the list file empty.</summary>
    public void ClearCachedGamesVariables()
    {
        list.Clear();
        SetLeastNeeded([]);
    }

    /// <summary>
    /// Deletes everything in the cache folder. The books are left to <see cref="ClearCachedGamesVariables"/>.
    /// </summary>
    public Task ClearTembraGamesDirectory()
    {
        var folder = Directory.CreateDirectory(FetchablesManager.cachePath).FullName;
        return Background.Run(() =>
        {
            CommonUtils.DeleteFilesLike(folder, "*");
            Array.ForEach(Directory.GetDirectories(folder), FileOperationsUtilities.TryDeleteDirectory);
        });
    }

    public void AddSize(long downloadSize) => _gameDirectorySize += OnDisk(downloadSize);

    public void RemoveSize(long downloadSize) =>
        _gameDirectorySize = Math.Max(0, _gameDirectorySize - OnDisk(downloadSize));

    /// <summary>The estimate in bytes; -1 before the first measurement.</summary>
    public long GetGameDirectorySize() => _gameDirectorySize;

    public int GetGameDirectorySizeInMB() => ConvertBytesToMegaBytes(_gameDirectorySize);

    public void SetGameDirectorySize(long bytes) => _gameDirectorySize = bytes;

    /// <summary>Measures the cache folder on a worker. When it cannot be read, the estimate stands.</summary>
    public async Task ReCalculateGameDirectorySize()
    {
        var folder = new DirectoryInfo(FetchablesManager.cachePath);
        try
        {
            _gameDirectorySize = await Background.Run(() => folder.GetDirectorySize());
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            Settings.DebugLog("Exception GetCacheSize() " + error, isError: true);
        }
    }

    /// <summary>Measures the cache, and gives its size as the cache screen shows it.</summary>
    public async Task<string> GetCacheSize()
    {
        await ReCalculateGameDirectorySize();
        return ConvertCacheSizeInMbGb(_gameDirectorySize);
    }

    protected override void OnCreate()
    {
        if (Instance.IsAlive())
        {
            Owner.Destroy();
            return;
        }

        Instance = this;
        Owner.KeepAcrossLoads();
    }

    /// <summary>A game that is in no list could never be evicted.</summary>
    protected override void OnDestroy() => WriteFileData(tempCachedGames);

    private static long OnDisk(long downloadSize) => (long)MathF.Ceiling(mulitplier * downloadSize);

    private async Task TrimTimed()
    {
        var timer = Stopwatch.StartNew();
        await DeleteGameCacheAsync(CancellationToken.None);
        Settings.DebugLog(
            $" time taken:  {timer.ElapsedMilliseconds} : currentState: {uiController?.stateManager.currentUIState}"
        );
    }

    private void ClearDownloadChace(string name, long downloadSize)
    {
        Settings.DebugLog($" || {Constants.deviceSerialNumber} || Deleting cache for game : {name}");
        RemoveSize(downloadSize);
        RemoveGameFromAllReferences(name);
    }

    private bool Choose(int index)
    {
        var isChoice = index >= 0 && index < Choices.Length;
        if (isChoice)
            currentCacheSettings = Choices[index];
        return isChoice;
    }

    private void CountChoice()
    {
        var store = dataController;
        var (name, count) = currentCacheSettings switch
        {
            CacheSettings.FourGB => (nameof(store.NO_OF_TIMES_CACHE_SET_4GB), ++store.NO_OF_TIMES_CACHE_SET_4GB),
            CacheSettings.TwoGB => (nameof(store.NO_OF_TIMES_CACHE_SET_2GB), ++store.NO_OF_TIMES_CACHE_SET_2GB),
            _ => (nameof(store.NO_OF_TIMES_CACHE_SET_OPTIMIZED), ++store.NO_OF_TIMES_CACHE_SET_OPTIMIZED),
        };
        CacheLog.Note($"SetCurrentCacheSettings || DataController.dataController.{name}:: {count}");
    }
}
