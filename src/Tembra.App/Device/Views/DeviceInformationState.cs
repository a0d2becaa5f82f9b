using Tembra.App.Teachers;
using Tembra.App.Teachers.Controls;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Device.Views;

/// <summary>The grown-ups' screen for looking after the device: four tiles, each of which opens a view.</summary>
[ScreenOf(UIState.deviceInformationState)]
public sealed class DeviceInformationState : BaseState<DeviceInfoCurrentState>
{
    private TeacherPage panelcloud = null!;
    private Element? view;
    private Button? openedBy;
    private bool hasSentLogs;

    public override Control? FirstFocus => panelcloud.Find<Button>();

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        panelcloud = new(
            new PageHeader("Device Info and Updates", "Look after Tembra on this device."),
            Layout.Menu(
                columns: 2,
                Tile(
                    "Check for Updates",
                    "Look for a newer version of Tembra.",
                    Icons.Refresh,
                    OnCkickButtonCheckUpdate
                ),
                Tile(
                    "Device Information",
                    "See this device's system and network.",
                    Icons.Tablet,
                    OnCkickButtonDeviceInfo
                ),
                Tile("Device Logs", "See recent events, or write to support.", Icons.Document, OnCkickButtonDeviceLogs),
                Tile("Manage Cache", "Choose how much room games may take.", Icons.Download, OnClickButtonManageCache)
            )
        );
        Page.Children = [panelcloud];
        (controller.backButton.Visible, controller.backButton.Clicked) = (true, OnBackKey);
        TimeOutAfter(IdleMinutes, OnInteractionTimeOut);
    }

    /// <summary>Steps back from a view to the tiles, and from the tiles to whoever opened the screen.</summary>
    public override void OnBackKey()
    {
        if (view is null)
            OnBackButtonClick();
        else if (view is DeviceManageCacheView cache)
            Prompts.Leave(cache.HasChanges, OnClickButtonBackFromManageCache);
        else
            OnCkickButtonBackFromSubScreens();
    }

    /// <summary>The view stays while the cache is being trimmed.</summary>
    private void OnClickButtonBackFromManageCache()
    {
        if (!CacheManager.Instance.revaluationCompleted)
            return;

        CacheCounter.Step(nameof(DeviceInformationState), ref dataController.NO_OF_TIMES_CLICKED_BACK_BUTTON_FROM_CM);
        OnCkickButtonBackFromSubScreens();
    }

    private void OnBackButtonClick()
    {
        if (Arguments == DeviceInfoCurrentState.admin)
            controller.GoToAdminState();
        else
            controller.GoToDashboardState();
    }

    private void OnInteractionTimeOut()
    {
        if (view is DeviceUpdatesCheckView || !CacheManager.Instance.revaluationCompleted)
            return;

        // A question about the cache must not stay behind for a child to answer.
        overlayController.popUpWindow.Hide();
        controller.GoToClassSelection();
    }

    private DeviceUpdatesCheckView OnCkickButtonCheckUpdate() => new(OnCkickButtonBackFromSubScreens);

    private static DeviceInfoView OnCkickButtonDeviceInfo() => new();

    private DeviceLogsView OnCkickButtonDeviceLogs() => new(!hasSentLogs, noteSent: () => hasSentLogs = true);

    private DeviceManageCacheView OnClickButtonManageCache()
    {
        CacheCounter.Step(nameof(DeviceInformationState), ref dataController.NO_OF_TIMES_CACHE_MANAGEMENT_OPENED);
        return new DeviceManageCacheView(OnCkickButtonBackFromSubScreens);
    }

    private MenuTile Tile(string title, string explanation, Sprite icon, Func<Element> makeView)
    {
        var tile = new MenuTile(title, explanation, icon);
        tile.Clicked = () => Open(makeView(), tile);
        return tile;
    }

    /// <summary>The updates view lies over the tiles; the others take their place.</summary>
    private void Open(Element opened, Button tile)
    {
        (view, openedBy) = (opened, tile);
        panelcloud.Visible = opened is ScreenDialog;
        Page.Add(opened);
        if (opened is DeviceView page)
            Focus.Select(page.FirstFocus);
    }

    private void OnCkickButtonBackFromSubScreens()
    {
        view?.Remove();
        view = null;
        panelcloud.Visible = true;
        Focus.Select(openedBy);
    }
}
