using Tembra.App.Teachers.Controls;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Device.Views;

/// <summary>Lets a grown-up choose how much room downloaded games may take, or clear them all.</summary>
public sealed class DeviceManageCacheView : DeviceView
{
    private const string LogName = nameof(DeviceManageCacheView);

    private readonly ToggleGroup cachePrefrenceToggleGroup = new();
    private readonly int prevToggle = Preferences.GetInt(PlayerPrefsConstants.CacheSetting);
    private readonly Action close;
    private int indexToggle;

    public DeviceManageCacheView(Action close)
        : base("Manage Cache", "Downloaded games are kept on this device, so that they start at once.")
    {
        (this.close, indexToggle) = (close, prevToggle);
        var card = new Card
        {
            Width = TeacherPage.PageWidth,
            AlignSelf = Align.Center,
            Children =
            [
                new Heading("Room for games"),
                Option(0, "Optimized", "Recommended. Tembra keeps its usual share of games."),
                Option(1, "Moderate (4 GB)", "The games that are needed least make way above 4 GB."),
                Option(
                    2,
                    "Lowest (2 GB)",
                    "For a device with little room. Children may wait for a download more often."
                ),
                new Divider(),
                new CacheClearing(
                    LogName,
                    action => CacheCounter.Step(LogName, ref dataController.NO_OF_TIMES_CACHE_CLEARED_CM, action)
                ),
            ],
        };
        var save = new PrimaryButton("Save and Exit") { Clicked = () => Routine.Start(OnClickSaveExitButton) };
        var buttons = Layout.Buttons(save);
        (buttons.Width, buttons.AlignSelf) = (TeacherPage.PageWidth, Align.Center);
        Add(card);
        Add(buttons);
    }

    public override Control? FirstFocus => cachePrefrenceToggleGroup.Toggles.FirstOrDefault(toggle => toggle.IsOn);

    /// <summary>Whether another limit has been chosen than the one that is stored.</summary>
    public bool HasChanges => indexToggle != prevToggle;

    protected override void OnDestroy()
    {
        base.OnDestroy();
        CacheManager.Instance.cts?.Cancel();
    }

    private RadioButton Option(int index, string name, string explanation) =>
        new(name, explanation)
        {
            Group = cachePrefrenceToggleGroup,
            IsOn = index == prevToggle,
            Changed = on => indexToggle = on ? index : indexToggle,
        };

    private async Task OnClickSaveExitButton()
    {
        CacheCounter.Step(LogName, ref dataController.NO_OF_TIMES_CACHE_SETTING_SAVE_AND_EXIT_CLICKED);
        var overlay = overlayController!;
        using var wait = overlay.ShowWaiting(OverlayController.Dimmed);
        try
        {
            await CacheManager.Instance.SetCurrentCacheSetting(indexToggle, isDowngrade: prevToggle < indexToggle);
            Preferences.SetInt(PlayerPrefsConstants.CacheSetting, indexToggle);
            Preferences.Save();
            overlay.ShowMessage("Settings saved", "Tembra will keep to the room that you chose.", OnClosingPopUp);
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            Settings.DebugLog("OnClickSaveExitButton ex: " + error, Settings.DEBUG_ERROR);
            overlay.ShowMessage("Something went wrong", "The setting could not be saved. Please try again.");
        }
    }

    private void OnClosingPopUp()
    {
        CacheCounter.Step(LogName, ref dataController.NO_OF_TIMES_CLICKED_OKAY_OR_CLOSE_SETTINGS_POPUP);
        if (this.IsAlive())
            close();
    }
}
