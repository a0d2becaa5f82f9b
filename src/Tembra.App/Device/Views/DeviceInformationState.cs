using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Device.Views;

/// <summary>The grown-ups' screen for looking after the device: four tiles, each of which opens a view.</summary>
[ScreenOf(UIState.deviceInformationState)]
public sealed class DeviceInformationState : BaseState<DeviceInfoCurrentState>
{
    private const int IdleMinutes = 5;
    private const float MenuWidth = 880;

    private readonly Column menu = new()
    {
        Width = MenuWidth,
        Gap = Space.Wide,
        Anchor = Anchor.Center,
    };
    private Element? view;
    private Button? openedBy;

    public override Control? FirstFocus => menu.Find<Button>();

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        menu.Children =
        [
            new PageHeader("Device Info and Updates", "Look after Tembra on this device."),
            new Grid
            {
                Columns = 2,
                Gap = Space.Large,
                Children =
                [
                    Tile(
                        "Check for Updates",
                        "Look for a newer version of Tembra.",
                        Icons.Refresh,
                        () => new DeviceUpdatesCheckView(CloseView)
                    ),
                    Tile(
                        "Device Information",
                        "See this device's system and network.",
                        Icons.Tablet,
                        () => new DeviceInfoView()
                    ),
                    Tile(
                        "Device Logs",
                        "See recent events, or write to support.",
                        Icons.Document,
                        () => new DeviceLogsView()
                    ),
                    Tile("Manage Cache", "Choose how much room games may take.", Icons.Download, OpenCacheView),
                ],
            },
        ];
        Page.Children = [menu];
        (controller.backButton.Visible, controller.backButton.Clicked) = (true, OnBackKey);
        TimeOutAfter(IdleMinutes, OnInteractionTimeOut);
    }

    /// <summary>Steps back from a view to the tiles, and from the tiles to whoever opened the screen.</summary>
    public override void OnBackKey()
    {
        if (view is null)
            Leave();
        else if (view is not DeviceManageCacheView)
            CloseView();
        else if (CacheManager.Instance.revaluationCompleted)
        {
            CacheCounter.Step(ref Session.NO_OF_TIMES_CLICKED_BACK_BUTTON_FROM_CM);
            CloseView();
        }
    }

    private void Leave()
    {
        if (Arguments == DeviceInfoCurrentState.admin)
            controller.GoToAdminState();
        else
            controller.GoToDashboardState();
    }

    private void OnInteractionTimeOut()
    {
        if (view is not DeviceUpdatesCheckView && CacheManager.Instance.revaluationCompleted)
            controller.GoToClassSelection();
    }

    private DeviceManageCacheView OpenCacheView()
    {
        CacheCounter.Step(ref Session.NO_OF_TIMES_CACHE_MANAGEMENT_OPENED);
        return new DeviceManageCacheView(CloseView);
    }

    private Button Tile(string title, string explanation, Sprite icon, Func<Element> makeView)
    {
        var tile = new MenuTile(title, explanation, icon);
        tile.Clicked = () => Open(makeView(), tile);
        return tile;
    }

    /// <summary>The updates view lies over the tiles; the others take their place.</summary>
    private void Open(Element opened, Button tile)
    {
        (view, openedBy) = (opened, tile);
        menu.Visible = opened is ScreenDialog;
        Page.Add(opened);
    }

    private void CloseView()
    {
        view?.Remove();
        view = null;
        menu.Visible = true;
        Focus.Select(openedBy);
    }
}
