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

    protected override void AddUIFunctions() =>
        Show(
            new TeacherPage(
                new PageHeader(
                    "Administrator",
                    Session.user?.getName() ?? "",
                    PageActions.LogOutLink(),
                    PageActions.ExitLink()
                ),
                Layout.Menu(
                    columns: 2,
                    new("View Reports", "See every class's progress in Orvalis.", Icons.Chart, OnViewOrvaliClicked),
                    new(
                        "Explore Tembra",
                        "Try any game yourself.",
                        Icons.Compass,
                        () => controller.GoToExploreTembraState(ExploreState.admin)
                    ),
                    new(
                        "Get Help",
                        "Answers and training.",
                        Icons.Help,
                        () => controller.GoToGetHelpScreenState(FromState.adminState)
                    ),
                    new(
                        "Device Info and Updates",
                        "Look after Tembra on this device.",
                        Icons.Tablet,
                        () => controller.GoToDeviceInformationState(DeviceInfoCurrentState.admin)
                    )
                )
            )
        );

    private static void OnViewOrvaliClicked() => PortalLinks.OpenReports();
}
