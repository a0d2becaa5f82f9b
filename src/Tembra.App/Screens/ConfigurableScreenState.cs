/*
 * Looks up the backend's message for the point of the flow and the message type given in the
 * arguments. If there is one, it fills a card whose main button goes on or exits; if not, it goes
 * on at once. Both ways end in GoToNextPage, where the same arguments choose the next screen,
 * except that an administrator's silent sign-in has its own way out.
 */
using Tembra.App.Screens.Pages;
using Tembra.App.Screens.SignIn;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens;

/// <summary>The points of the flow at which the backend can have a message shown.</summary>
public static class MessagePoint
{
    /// <summary>
    /// These numbers arrive as screenIndex, select the message and then the next screen, so a new
    /// point also needs a case in GoToNextPage.
    /// </summary>
    public const int Title = 1;
    public const int Dashboard = 2;
    public const int SignIn = 3;
    public const int LandingPage = 4;
    public const int ControlPanel = 5;
}

/// <summary>Shows the backend's message for a point of the flow, or passes straight on when there is none.</summary>
[ScreenOf(UIState.configurableScreenState)]
public sealed class ConfigurableScreenState : BaseState<MessageArguments>
{
    /// <summary>
    /// Parts label from address in one text: "Help|~|page" gives the label "Help" and the address
    /// "page".
    /// </summary>
    private const string LinkSeparator = "|~|";
    private const int ExitButtonType = 0;
    private const int ContinueButtonType = 1;
    private const float TitleWaitAlpha = 0.4f;

    /// <summary>
    /// Stays null when there is no message, so whatever uses it outside Show must allow for that.
    /// </summary>
    private MessageCard? card;

    public override Control? FirstFocus => card?.MainButton;

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        // Only the first message is shown. Null or an empty list counts as no message.
        var messages = MasterSettingsData.getCustomMessageScreenFor(Arguments.screenIndex, Arguments.customMessageType);
        if (messages is [var message, ..])
            Show(message);
        else
            GoToAfterDelay();
    }

    private void Show(MasterMessageSetting screenData)
    {
        card = Page.Add(new MessageCard(Icons.Message, Tone.Good, screenData.header_txt, screenData.sub_header_txt));
        (card.Heading.MaxLines, card.Description.MaxLines, card.Description.Visible) = (
            2,
            2,
            screenData.sub_header_txt != ""
        );
        var body = card.Body.Add(
            new Scroller
            {
                MaxHeight = 220,
                Focusable = true,
                Padding = new(Space.Medium, Space.Tiny),
            }
        );
        // The body is read as markup, so tags in the backend's text take effect.
        body.Add(new Label(screenData.body_txt, TypeScale.Body.Centered().WithMarkup()));

        // The limit of 2 leaves later separators inside the address. Text without a separator
        // yields a single piece, which does not match, and no link is added.
        if (screenData.hyperlink_txt.Split(LinkSeparator, 2) is [var label, var address])
            card.Body.Add(
                new LinkButton(label, Icons.External)
                {
                    AlignSelf = Align.Center,
                    Clicked = () => OnClickHyperlink(address),
                }
            );
        // Before login there is nobody to log out.
        if (Arguments.customMessageType != CustomMessageTypesToSend.preLogin)
            card.Buttons.Add(PageActions.LogOutButton());
        card.Buttons.Add(
            new PrimaryButton(screenData.button_txt)
            {
                MinWidth = 160,
                Clicked = () => OnExitButtonClicked(screenData.button_type),
            }
        );
    }

    private static void OnClickHyperlink(string address)
    {
        if (address != "")
            NativePlugin.OpenURL(address);
    }

    private void OnExitButtonClicked(int buttonType)
    {
        // Any type besides these two is only logged, and the card stays as it is.
        if (buttonType == ContinueButtonType)
            GoToNextPage();
        else if (buttonType == ExitButtonType)
            DataController.ExitApplication();
        else
            Settings.DebugLog("|| Unable to exit or continue || ", isError: true);
    }

    /// <summary>Without a message, an administrator's stored sign-in leads straight to their own screen.</summary>
    private void GoToAfterDelay()
    {
        // A sign-in that still owes a licence page does not count as silent, so an administrator
        // sees that page first.
        var isSilentSignIn =
            Arguments is
            {
                screenIndex: MessagePoint.SignIn,
                customMessageType: not CustomMessageTypesToSend.preLogin,
                goToEula: false,
                goToEulaKids: false
            };
        if (isSilentSignIn && dataController.user?.role == UserRole.Admin)
            controller.GoToAdminState();
        else
            GoToNextPage();
    }

    private void GoToNextPage()
    {
        // The order of the sign-in cases matters. Before login comes first, then the children's
        // licence, then the normal one, and the bare case takes the rest. With both goToEulaKids
        // and goToEula set, the children's licence is shown.
        switch (Arguments)
        {
            case { screenIndex: MessagePoint.Title }:
                StartRoutine(GoToSplashScreenAfterDelay);
                break;
            case { screenIndex: MessagePoint.Dashboard }:
                // Passing false keeps the dashboard from asking for its message again, which would
                // lead back here. The other calls with this argument do so for the same reason.
                controller.GoToDashboardState(checkForConfigurableScreen: false);
                break;
            case { screenIndex: MessagePoint.SignIn, customMessageType: CustomMessageTypesToSend.preLogin }:
                controller.GoToLoginState(checkForConfigurableScreen: false);
                break;
            case { screenIndex: MessagePoint.SignIn, goToEulaKids: true }:
                controller.GoToEulaAgreementState(EULAState.EULAScreenState.EULA_MANAGE_CHILDERN);
                break;
            case { screenIndex: MessagePoint.SignIn, goToEula: true }:
                controller.GoToEulaAgreementState(EULAState.EULAScreenState.EULA_NORMAL);
                break;
            case { screenIndex: MessagePoint.SignIn }:
                controller.GoToTeacherNxtGamesLoadingState();
                break;
            case { screenIndex: MessagePoint.LandingPage }:
                controller.GoToLandingPage(FromState.defaultBehaviour);
                break;
            case { screenIndex: MessagePoint.ControlPanel }:
                controller.GoToTeacherControlPanelState(checkForConfigurableScreen: false);
                break;
            default:
                AppLogs.Error("Do not set any other value for screen index");
                break;
        }
    }

    private async Task GoToSplashScreenAfterDelay()
    {
        // The wait and the hidden card get one frame to appear before the splash screen is
        // entered. The card is null when the title had no message.
        overlayController.ShowWaiting(TitleWaitAlpha);
        card?.Visible = false;
        await Wait.EndOfFrame;
        controller.GoToSplashAnimationState(checkForConfigurableScreen: false);
    }
}
