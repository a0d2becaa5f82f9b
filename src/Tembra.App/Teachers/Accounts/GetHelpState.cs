/*
 * Shows four help topics and remembers, in its argument, the screen from which the adult came.
 * That origin decides where GoBack leads, whether the training page may open, and what the landing
 * page is told. The questions, training and problem tiles pass the grown-up gate first, while the
 * introduction goes straight to the landing page inside the app.
 */
using Tembra.App.Screens.SignIn;
using Tembra.App.Teachers.Controls;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Accounts;

/// <summary>The ways to get help. Those that lead to the web lie behind the grown-up gate.</summary>
[ScreenOf(UIState.getHelpState)]
public sealed class GetHelpState : TeacherScreen<FromState>
{
    public override Control? FirstFocus => Page.Find<MenuTile>();

    /// <summary>Before anybody has signed in, there are no children to give way to.</summary>
    protected override bool TimesOut => dataController.user is not null;

    private FromState previousState => Arguments;

    protected override void AddUIFunctions()
    {
        var faqButton = new MenuTile(
            "Frequently Asked Questions",
            "Short answers to common questions.",
            Icons.Help,
            () => OpenBehindGate(Constants.GET_HELP_FAQ)
        );
        var getTrainingButton = new MenuTile(
            "Get Training",
            "Learn to get the most out of Tembra.",
            Icons.Book,
            () => Prompts.BehindGate(OpenTraining)
        );
        var reportProblemButton = new MenuTile(
            "Report a Problem",
            "How to reach our support team.",
            Icons.Message,
            () => OpenBehindGate(Constants.GET_HELP_REPORT_PROBLEM)
        );
        var whatIsTembraButton = new MenuTile(
            "What is Tembra?",
            "A short introduction.",
            Icons.Info,
            OnClickWhatIsTembraButton
        );
        OfferBack(GoBack);
        Show(
            new TeacherPage(
                new PageHeader("Get Help", "Find an answer, learn more, or tell us what went wrong."),
                Layout.Menu(columns: 2, faqButton, getTrainingButton, reportProblemButton, whatIsTembraButton)
            )
        );
    }

    private static void OpenBehindGate(string address) => Prompts.BehindGate(() => NativePlugin.OpenURL(address));

    /// <summary>
    /// Runs only after the gate. An origin of defaultBehaviour means that the caller did not say
    /// where it came from, so this is logged and no page opens.
    /// </summary>
    private void OpenTraining()
    {
        if (previousState == FromState.defaultBehaviour)
            AppLogs.Error("Where did we find this state from?");
        else
            PortalLinks.OpenTraining();
    }

    /// <summary>
    /// Passes on the origin of this screen, not getHelpState, so the landing page knows the same
    /// starting point.
    /// </summary>
    private void OnClickWhatIsTembraButton() => controller.GoToLandingPage(previousState);

    /// <summary>
    /// Handles the login, dashboard and administrator screens. Any other origin is logged and the
    /// adult stays here, so a new caller needs a branch of its own.
    /// </summary>
    private void GoBack()
    {
        if (previousState == FromState.loginState)
            LoginState.Return();
        else if (previousState == FromState.dashboardState)
            controller.GoToDashboardState();
        else if (previousState == FromState.adminState)
            controller.GoToAdminState();
        else
            AppLogs.Error("did not find the correct state");
    }
}
