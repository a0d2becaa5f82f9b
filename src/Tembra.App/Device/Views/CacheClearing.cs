using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Device.Views;

/// <summary>The size of the downloaded content, and a button that deletes all of it after asking.</summary>
internal sealed class CacheClearing : Row
{
    private readonly Label cacheSizeText = new Paragraph("") { Name = "Cache size", Grow = 1 };
    private readonly string view;
    private readonly Action<string> countUse;
    private string cacheSize = "";

    /// <param name="view">Names the view in the debug log.</param>
    /// <param name="countUse">Steps that view's own counter, given the name of the action.</param>
    public CacheClearing(string view, Action<string> countUse)
    {
        (this.view, this.countUse) = (view, countUse);
        Gap = Space.Medium;
        Children = [cacheSizeText, new SecondaryButton("Clear Cache") { Clicked = OnClickClearCacheButton }];
    }

    protected override void OnStart() => StartRoutine(Measure);

    private async Task Measure()
    {
        cacheSize = await CacheManager.Instance.GetCacheSize();
        if (this.IsAlive())
            cacheSizeText.Text = "Current Tembra Cache Size: " + cacheSize;
    }

    private void OnClickClearCacheButton() =>
        overlayController!.ShowPopUP(
            new(
                "Clear the cache?",
                $"Are you sure you want to delete all ({cacheSize})\nfrom your disk cache?",
                "Cancel",
                "Delete All"
            )
            {
                showcloseButton = true,
                button2Callback = () => Routine.Start(OnClickClearCacheConfirmButton),
            }
        );

    /// <summary>
    /// It belongs to no view, so the wait is lifted even when a failed download has taken the screen away.
    /// </summary>
    private async Task OnClickClearCacheConfirmButton()
    {
        countUse(nameof(OnClickClearCacheButton));
        var overlay = overlayController!;
        overlay.popUpWindow.Hide();
        bool restored;
        using (overlay.SetTextOverlay("Please wait...\nLoading.", OverlayController.Dimmed))
            restored = await ClearAndRestore();

        await Measure();
        FetchablesManager.Instance.RestartAllGamesDownload();
        if (restored)
            overlay.ShowMessage("Cache cleared", "Tembra downloads its games again by itself.", OnClosingPopUp);
        else
            overlay.ShowMessage(
                "Something went wrong",
                "The files that Tembra always needs could not be downloaded again. Check the connection and try once more."
            );
    }

    private void OnClosingPopUp() =>
        CacheCounter.Step(view, ref dataController.NO_OF_TIMES_CLICKED_OKAY_OR_CLOSE_CACHE_CLEARED_POPUP);

    /// <summary>
    /// The worlds and what all games share are fetched again at once, and neither waits for the other to succeed.
    /// </summary>
    private static async Task<bool> ClearAndRestore()
    {
        using var pause = FetchablesManager.Instance.DownloadPauseToken.Pause();
        try
        {
            await CacheManager.Instance.ClearTembraGamesDirectory();
            CacheManager.Instance.ClearCachedGamesVariables();

            // The worlds below must find the room that has just been made.
            await CacheManager.Instance.ReCalculateGameDirectorySize();
            var hasShared = await FetchablesManager.Instance.DownloadGenericAssetsAsync(initialDownload: false);
            return await FetchablesManager.Instance.DownloadZone_Routine(initialDownload: false) && hasShared;
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            Settings.DebugLog("OnClickClearCacheConfirmButton ex: " + error, Settings.DEBUG_ERROR);
            return false;
        }
    }
}
