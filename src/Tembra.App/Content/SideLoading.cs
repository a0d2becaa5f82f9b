namespace Tembra.App.Content;

/// <summary>
/// Where content may have been put beforehand, so that it need not be downloaded. A host may name its own.
/// </summary>
public sealed record SideLoadedFolder(string Path = "/storage/emulated/0/tembra_games/");

/// <summary>Moves side-loaded content into the cache at start-up. Refused permissions only skip the move.</summary>
internal sealed class SideLoading(ILoadingBar? loadingBar)
{
    private volatile float movedFraction;

    public async Task CopyFiles()
    {
        var source = (Host.Current.Find<SideLoadedFolder>() ?? new()).Path;
        if (!await MayUseStorage() || !Directory.Exists(source))
            return;

        var target = FetchablesManager.cachePath;
        var move = Background.Run(() => Move(source, target));
        loadingBar?.Begin();
        while (!move.IsCompleted)
        {
            loadingBar?.MoveTo(movedFraction);
            await Wait.NextFrame;
        }
        loadingBar?.MoveTo(1);
        loadingBar?.End();

        await move;
        Settings.DebugLog("Finished copying files, do fetchabls init here");
    }

    private static async Task<bool> MayUseStorage()
    {
        var store = dataController;
        bool IsAllowed() =>
            StoragePermissions.HasUserAuthorizedWrite(store.androidVersion)
            && StoragePermissions.HasUserAuthorizedRead(store.androidVersion);

        var isRefused = false;
        store.RequestStoragePermissions(answer => isRefused |= answer != PermissionAnswer.Granted);
        await Wait.Until(() => isRefused || IsAllowed());
        return !isRefused;
    }

    private void ProgreessCallback(int currentFile, int totalFile) => movedFraction = (float)currentFile / totalFile;

    /// <summary>
    /// The source goes only when it is empty: what could not be moved is tried again at the next start.
    /// </summary>
    private void Move(string source, string target)
    {
        try
        {
            if (FileOperationsUtilities.CopyCache(source, target, ProgreessCallback))
                FileOperationsUtilities.DeleteDirectory(source);
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            AppLogs.Warning("Could not move the side-loaded content: " + error.Message);
        }
    }
}
