using Tembra.App.Content.Delivery;

namespace Tembra.App.Content;

/// <summary>Brings a game's scene on screen: from the build, from the cache, or by downloading it first.</summary>
public sealed class GameSceneManager : Component
{
    private const int MostRetries = 5;
    private const double FullBarSeconds = 0.1;
    private const string OnDemand = "ForcedDownloadOnDemand";

    private string sceneToLoad = "";
    private string? loadedScene;
    private bool isLoading;

    public int RetryCount { get; private set; }

    /// <summary>Loads a scene with whatever content the catalogue lists for it.</summary>
    public static async Task<bool> LoadWithContent(string sceneName)
    {
        if (SceneLoader.Catalog.Find(sceneName) is not { } recipe)
            return false;
        if (ContentSystem.Current.Catalog?.Find(recipe.Name) is not null)
            return await Show(recipe.Name, await ContentSystem.Current.Load(recipe.Name));

        await SceneLoader.Load(recipe);
        return true;
    }

    /// <summary>Every scene is compiled in; those of the build are the ones that need no downloaded content.</summary>
    public static List<string> GetSceneNameInBuildSettings()
    {
        var names = dataController.scenesInBuild;
        if (names.Count == 0)
        {
            names.AddRange(
                SceneLoader
                    .Catalog.All.Select(recipe => recipe.Name)
                    .Where(name => name != TembraApp.StartScene && ContentSystem.Current.Catalog?.Find(name) is null)
            );
        }
        return names;
    }

    /// <summary>One scene loads at a time: a call during a load takes its place.</summary>
    public void OnClickLoadButton(string sceneName)
    {
        sceneToLoad = sceneName;
        if (!isLoading)
            StartRoutine(LoadLatest);
    }

    private static async Task<bool> Show(string sceneName, LoadedContent? content)
    {
        if (content is null || SceneLoader.Catalog.Find(sceneName) is null)
        {
            content?.Dispose();
            return false;
        }

        await SceneLoader.Load(sceneName);
        content.ReleaseWithScene();

        // Between two scenes a full collection is noticed least, but not every game is worth one.
        Memory.Tidy(Memory.WorthWaitingFor);
        return true;
    }

    private async Task LoadLatest()
    {
        isLoading = true;
        try
        {
            for (var name = ""; name != sceneToLoad; )
                await Load(name = sceneToLoad);
        }
        finally
        {
            isLoading = false;
        }
    }

    private async Task Load(string name)
    {
        if (GetSceneNameInBuildSettings().Contains(name))
        {
            overlayController?.SetGamePlaying(true);
            await SceneLoader.Load(name);
        }
        else
            await IsSceneCached_Routine(name);
    }

    private async Task IsSceneCached_Routine(string name)
    {
        await Wait.Until(() => CacheManager.Instance.revaluationCompleted);
        var size = await ContentSystem.Current.GetDownloadSize(name);
        UnloadScene();
        overlayController?.SetGamePlaying(size < 1);
        var content = size < 1 ? await LoadCachedScene(name) : await DownloadScene(name, size);

        if (!IsAwaited(name))
            content?.Dispose();
        else if (await Show(name, content))
        {
            loadedScene = name;
            overlayController?.SetGamePlaying(true);
        }
        else
        {
            dataController.explore_game_mode = false;
            ContentScreens.ShowLoadError();
        }
    }

    private Task<LoadedContent?> LoadCachedScene(string name)
    {
        ContentScreens.CoverForLoading();
        return LoadWhileAwaited(name);
    }

    /// <summary>
    /// Only the first attempt shows its progress. During the others the child has company, and the gear works.
    /// </summary>
    private async Task<LoadedContent?> DownloadScene(string name, long size)
    {
        if (!Room.HasSpaceToDownload(size) && FetchablesManager.Instance.useLeastUsedGames)
        {
            Settings.DebugLog($"|| {OnDemand} || Not enough space. Need to delete some games.");
            await Eviction.ForSpace(size);
        }

        var bar = ContentScreens.LoadingBar;
        bar.Begin();
        DownloadNotes.Starting(OnDemand, name);
        var content = await LoadWhileAwaited(name, bar.MoveTo);
        Settings.DebugLog($"|| {OnDemand} || Finished downloading");
        bar.MoveTo(1);
        await Wait.RealSeconds(FullBarSeconds);
        bar.End();

        if (content is null && IsAwaited(name))
        {
            await SceneLoader.Load(StartScene.Curtain);
            overlayController?.HideText();
        }
        for (RetryCount = 0; content is null && IsAwaited(name); content = await LoadWhileAwaited(name))
        {
            Settings.DebugLog("Failed sceneDownload", isError: true);
            if (RetryCount == MostRetries)
                return null;
            AppLogs.Debug("Retry count = " + ++RetryCount);
        }

        if (content is null)
            return null;
        CacheManager.Instance.tempCachedGames.Add(name);
        CacheManager.Instance.AddSize(size);
        return content;
    }

    /// <summary>
    /// Gives up at once when the game is no longer awaited. What is on its way still reaches the cache.
    /// </summary>
    private async Task<LoadedContent?> LoadWhileAwaited(string name, Action<float>? progress = null)
    {
        var loading = Detached.Run(() => ContentSystem.Current.Load(name, Report));
        await Wait.Until(() => loading.IsCompleted || !IsAwaited(name));
        if (loading.IsCompleted)
            return await loading;

        _ = Routine.Start(async () => (await loading)?.Dispose());
        return null;

        void Report(float part)
        {
            if (IsAwaited(name))
                progress?.Invoke(part);
        }
    }

    /// <summary>False once another game has been chosen, or an adult has left by the gear.</summary>
    private bool IsAwaited(string name) =>
        name == sceneToLoad && uiController?.stateManager.currentUIState is null or UIState.gameState;

    private void UnloadScene()
    {
        if (loadedScene is null)
            return;

        SceneLoader.Unload(loadedScene);
        loadedScene = null;
    }
}
