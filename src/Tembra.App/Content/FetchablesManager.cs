using Tembra.App.Content.Delivery;
using Tembra.Engine.UI;

namespace Tembra.App.Content;

/// <summary>The application's one way to downloadable content: start-up, downloads, scenes and pictures.</summary>
public sealed class FetchablesManager : Component
{
    public const string GameLabel = "GameScenes";
    public const string screenshotsLabel = "GameScreenshots";
    public const string gameIconLabel = "TreeHouse";
    public const string genericAssetLabel = "GenericAsset";
    public const string wotZonesLabel = "Zones";

    private const double CatalogPatienceSeconds = 0.5;

    /// <summary>Set by the start scene. What also runs without it, as under the game picker, asks first.</summary>
    public static FetchablesManager Instance = null!;

    public static string remoteLoadPath = "";

    /// <summary>Holds the background download of all games before its next game.</summary>
    public readonly PauseTokenSource DownloadPauseToken = new();

    /// <summary>Whether a scene that is downloaded on demand may evict cached games.</summary>
    public bool useLeastUsedGames = true;

    /// <summary>The background download goes ahead only while this is set, and clears it when it ends.</summary>
    public bool progressionOngoing = true;

    public bool finishedGetAllGenericAssetLocations;
    public bool finishedGetAllWotZones;
    public ILoadingBar? loadingBar;

    private readonly ContentPictures pictures = new();
    private readonly GameDownloads games;
    private GameSceneManager? sceneManager;

    public FetchablesManager() => games = new GameDownloads(this);

    public static string cachePath => Path.Combine(Host.Current.DataFolder, "tembra_games");

    public IReadOnlySet<string> sceneNames { get; private set; } = new HashSet<string>();

    public IReadOnlySet<string> gameIconNames { get; private set; } = new HashSet<string>();

    public IReadOnlySet<string> screenshotNames { get; private set; } = new HashSet<string>();

    private static ContentSystem Content => ContentSystem.Current;

    /// <summary>
    /// Takes in side-loaded content, brings the catalogue up to date and then calls back, come what may.
    /// </summary>
    public void StartCacheCopy(Action callback) =>
        StartRoutine(async () =>
        {
            try
            {
                SetRemoteLoadPath();
                if (!Constants.is_PlayStore && DeviceFacts.Current.IsAndroid)
                    await new SideLoading(loadingBar).CopyFiles();
                await InitFetchables();
            }
            finally
            {
                callback();
            }
        });

    public bool IsFetchibleSceneAsset(string SceneToLookFor) => sceneNames.Contains(SceneToLookFor);

    public async Task<bool> IsSceneCached(string sceneName) => await Content.GetDownloadSize(sceneName) < 1;

    /// <summary>Downloads the games one by one in the background, as far as they fit. It never evicts.</summary>
    public void DownloadAllGamesAsync(IEnumerable<string> gameNames)
    {
        DeleteUnwantedFilesFromCache();
        StartRoutine(() => games.DownloadAll([.. gameNames]));
    }

    /// <summary>Starts the background download again, unless it still runs.</summary>
    public void RestartAllGamesDownload()
    {
        if (progressionOngoing)
            return;

        progressionOngoing = true;
        DownloadAllGamesAsync(dataController.sceneNames_InSeq);
    }

    public void PauseFetchablsGamesDownload(bool pause) => DownloadPauseToken.IsPaused = pause;

    /// <summary>Downloads the games that children will play next.</summary>
    /// <param name="progress">Told the percentage after each game.</param>
    public Task DownloadGamesAsync(IReadOnlyList<string> sceneNames_InSeq, Action<float>? progress = null) =>
        games.DownloadNext(sceneNames_InSeq, progress);

    /// <summary>Downloads games during play.</summary>
    public void DownloadGames(IEnumerable<string> gameSceneNames, Action? action = null) =>
        StartRoutine(async () =>
        {
            await games.DownloadDependencies([.. gameSceneNames]);
            action?.Invoke();
        });

    /// <summary>Downloads what many games share. After a failure, a game that needs it fetches it itself.</summary>
    /// <param name="initialDownload">When false, what is cached is checked for damage first.</param>
    /// <param name="progress">Told the percentage each frame.</param>
    public async Task<bool> DownloadGenericAssetsAsync(bool initialDownload, Action<float>? progress = null)
    {
        finishedGetAllGenericAssetLocations = false;
        var succeeded = await LabelDownload.GenericAssets.Run(initialDownload, progress);
        finishedGetAllGenericAssetLocations = true;
        return succeeded;
    }

    /// <summary>Downloads the worlds. A failure shows the no-internet screen and gives false.</summary>
    /// <inheritdoc cref="DownloadGenericAssetsAsync"/>
    public async Task<bool> DownloadZone_Routine(bool initialDownload, Action<float>? progress = null)
    {
        finishedGetAllWotZones = false;
        finishedGetAllWotZones = await LabelDownload.Zones.Run(initialDownload, progress);
        if (!finishedGetAllWotZones)
            ContentScreens.NoInternetForAdult();
        return finishedGetAllWotZones;
    }

    /// <summary>Deletes the cached versions that the catalogue no longer lists. Without a catalogue, nothing.</summary>
    public void DeleteUnwantedFilesFromCache() => StartRoutine(Eviction.DeleteUnwantedFilesFromCacheRoutine);

    /// <summary>
    /// Asks the backend which games the signed-in teacher's children need least: they are evicted first.
    /// </summary>
    public void GetLeastUsedGames() => StartRoutine(Eviction.FetchCandidates);

    /// <summary>Starts a game's scene: from the build, from the cache, or by downloading it first.</summary>
    public void LoadScene(string sceneName) => sceneManager?.OnClickLoadButton(sceneName);

    /// <summary>Loads a scene, with its content when the catalogue lists any. False when that cannot be had.</summary>
    public Task<bool> LoadContentScene(string sceneName) =>
        Detached.Run(() => GameSceneManager.LoadWithContent(sceneName));

    /// <summary>Shows a game's screenshot; the image is grey meanwhile, and stays so when there is none.</summary>
    public void LoadScreenShot(string? screenshotName, Image? screenshotSpace, Label? screenshotSpaceText = null) =>
        StartRoutine(() =>
            pictures.ShowScreenshot(screenshotName, screenshotNames, screenshotSpace, screenshotSpaceText)
        );

    /// <summary>A game's door icon; null when it has none or it cannot be loaded.</summary>
    public Task<Sprite?> GetDoorIcon(string iconNameCap) =>
        pictures.DoorIcon(iconNameCap.ToLowerInvariant(), gameIconNames);

    /// <summary>
    /// Calls back with the icon and the index; without an icon, with index 0 for an unknown name and -1 for a failed
    /// load.
    /// </summary>
    public void LoadTreeHouseDoorIcon(
        string iconNameCap,
        Image? iconSpace,
        Action<Sprite?, int>? callback = null,
        int index = 0
    ) =>
        StartRoutine(async () =>
        {
            var icon = await GetDoorIcon(iconNameCap);
            ContentPictures.Show(icon, iconSpace);
            var isListed = gameIconNames.Contains(iconNameCap.ToLowerInvariant());
            callback?.Invoke(
                icon,
                icon is not null ? index
                    : isListed ? -1
                    : 0
            );
        });

    public void LoadDoorIcon(string iconNameCap, SpriteRenderer? doorImage) =>
        StartRoutine(async () => ContentPictures.Show(await GetDoorIcon(iconNameCap), doorImage));

    protected override void OnCreate()
    {
        if (Instance.IsAlive())
        {
            Owner.Destroy();
            return;
        }

        Instance = this;
        Owner.KeepAcrossLoads();
        Content.CatalogChanged += ListKeys;
    }

    protected override void OnStart()
    {
        StartRoutine(Content.LoadSavedCatalog);
        CacheManager.Instance.SetCurrentCacheSettings();
        CacheManager.Instance.SetCacheSize(0);
        sceneManager = Get<GameSceneManager>();
        if (sceneManager is null)
            AppLogs.Error("Unable to find game scene manager object");
    }

    /// <summary>Content is data, so every platform reads the tablets' folder.</summary>
    private static string GetPlatform() => "Android";

    private static void SetRemoteLoadPath()
    {
        var build = BuildSettings.Load();
        var assets =
            build.buildTypeTarget == BuildTypeTarget.PRODUCTION
                ? Constants.addressable_remote_path_prod
                : Constants.addressable_remote_path_stg;
        remoteLoadPath = $"{assets}{build.addressable_catalog_version.Trim()}/{GetPlatform()}";
    }

    /// <summary>With an earlier catalogue to go on, a slow server holds start-up only briefly.</summary>
    private async Task InitFetchables()
    {
        AppLogs.Debug("Inside async void InitFetchables");
        await Content.LoadSavedCatalog();
        var update = StartRoutine(Content.UpdateCatalog);
        var givesUpAt = Clock.RealTime + CatalogPatienceSeconds;
        await Wait.Until(() => !update.IsRunning || (Content.Catalog is not null && Clock.RealTime >= givesUpAt));

        await CacheManager.Instance.ReCalculateGameDirectorySize();
        await CacheManager.Instance.GetCachedGames(mayCleanUp: !update.IsRunning);
    }

    private void ListKeys()
    {
        HashSet<string> Keys(string label) => [.. Content.Catalog!.Locations(label).Select(location => location.key)];

        (sceneNames, screenshotNames, gameIconNames) = (Keys(GameLabel), Keys(screenshotsLabel), Keys(gameIconLabel));
        dataController?.scenesInBuild.Clear();
    }
}
