namespace Tembra.App.Core;

/// <summary>
/// The application's singletons, which code everywhere names without a prefix. The router and the overlay are missing
/// until the control panel has been loaded; a game that was started by itself has no session store either.
/// </summary>
public static class Singletons
{
    public static DataController dataController => DataController.dataController;

    public static UIController? uiController => UIController.uiController;

    public static OverlayController? overlayController => OverlayController.Instance;

    public static WorldOfTembraManager journey => WorldOfTembraManager.Instance;
}
