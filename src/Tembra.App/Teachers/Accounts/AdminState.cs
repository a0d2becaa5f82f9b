/*
 * Builds an administrator's home as a menu of four tiles under a header with the log-out and exit
 * links. Three tiles go on to another screen through the controller and pass a value that tells it
 * the adult came from here; the reports tile opens the portal instead. The screen keeps no state
 * of its own: AddUIFunctions composes the whole page in one go.
 */
using Tembra.App.Screens.Pages;
using Tembra.App.Teachers.Controls;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Accounts;

/// <summary>The home of an administrator, who has no classes of their own.</summary>
[ScreenOf(UIState.adminState)]
public sealed class AdminState : TeacherScreen
{
    public override Control? FirstFocus => Page.Find<MenuTile>();

    protected override bool TimesOut => false;

    protected override void AddUIFunctions()
    {
        var viewOrvalibtn = new MenuTile(
            "View Reports",
            "For schools that use the Orvalis reports.",
            Icons.Chart,
            OnViewOrvaliClicked
        );
        var exploretembrabtn = new MenuTile(
            "Explore Tembra",
            "Try any game yourself.",
            Icons.Compass,
            () => controller.GoToExploreTembraState(ExploreState.admin)
        );
        // GetHelpState hands this value back when the adult leaves, and its GoBack comes here only
        // for adminState.
        var getHelpBtn = new MenuTile(
            "Get Help",
            "Answers and training.",
            Icons.Help,
            () => controller.GoToGetHelpScreenState(FromState.adminState)
        );
        var deviceInfoBtn = new MenuTile(
            "Device Info and Updates",
            "Look after Tembra on this device.",
            Icons.Tablet,
            () => controller.GoToDeviceInformationState(DeviceInfoCurrentState.admin)
        );
        // Without a signed-in user the header gets an empty name.
        var userName = dataController.user?.getName() ?? "";
        var (logOutBtn, exitTembrabtn) = (PageActions.LogOutLink(), PageActions.ExitLink());
        Show(
            new TeacherPage(
                new PageHeader("Administrator", userName, logOutBtn, exitTembrabtn),
                Layout.Menu(columns: 2, viewOrvalibtn, exploretembrabtn, getHelpBtn, deviceInfoBtn)
            )
        );
    }

    private static void OnViewOrvaliClicked() => PortalLinks.OpenReports();
}
