/*
 * Asks a newcomer held by StoredSignIn to accept the licence, and lets everyone else through to
 * the screen for their role. Both answers are locked until the text has been scrolled to its end
 * once. Accepting goes through EULAStateController, which tells the backend and stores the result,
 * and on success GoOn picks the next screen from the role and Arguments. Declining, or a failure
 * to record the acceptance, leads to the login.
 */
using Tembra.App.Screens.Overlay;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.SignIn;

/// <summary>
/// The licence, which has to be read to its end and accepted. One who has done so passes straight on.
/// </summary>
[ScreenOf(UIState.eulaState)]
public sealed class EULAState : BaseState<EULAState.EULAScreenState>
{
    private const float ButtonStep = 0.5f;
    private const float KeyStep = 0.09f;
    /// <summary>
    /// The position falls towards 0 at the end of the text. The small margin lets 0.0005 count as
    /// the end, as a scrolled float need not land on 0 exactly.
    /// </summary>
    private const float Bottom = 0.001f;
    private const int TimeOutMinutes = 10;

    private readonly ScrollView agreementScrollArea = Documents.Reader(Documents.Eula, height: 410, KeyStep);
    private readonly Button acceptButton = new PrimaryButton("Accept", Icons.Check) { Interactable = false };
    private readonly Button declineButton = new SecondaryButton("Decline") { Interactable = false };

    public enum EULAScreenState
    {
        EULA_NORMAL,
        EULA_MANAGE_CHILDERN,
    }

    public override Control? FirstFocus => agreementScrollArea;

    /// <summary>
    /// A new version asks somebody whose sign-in is stored. Only declining ends that: who came by a link may have no
    /// password to get in again.
    /// </summary>
    private static bool IsRenewal => StoredSignIn.Exists;

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        // Without a newcomer there is nothing to accept. The return keeps the page from being
        // built and the timeout from starting after the move to another screen.
        if (StoredSignIn.Newcomer is null)
        {
            GoOn();
            return;
        }

        acceptButton.Clicked = () => StartRoutine(OnClickAcceptAgreement);
        declineButton.Clicked = OnClickDeclineAgreement;
        agreementScrollArea.Scrolled = OnAgreementSliderValueChanged;
        Page.Add(
            new Card
            {
                Width = 900,
                Anchor = Anchor.Center,
                Offset = new(0, -FooterState.Thickness / 2),
                Children =
                [
                    new PageHeader(Documents.EulaTitle, "Please read to the end, then accept to continue."),
                    agreementScrollArea,
                    new Row
                    {
                        Gap = Space.Medium,
                        Children =
                        [
                            ScrollButton("Scroll up", Icons.ChevronUp, OnCLickScrollUpButton),
                            ScrollButton("Scroll down", Icons.ChevronDown, OnCLickScrollDownButton),
                            new Spacer(),
                            declineButton,
                            acceptButton,
                        ],
                    },
                ],
            }
        );
        // Somebody renewing may take as long as they like, since the timeout would log them out.
        if (!IsRenewal)
            TimeOutAfter(TimeOutMinutes, () => controller.LogOut());
    }

    private static void OnClickDeclineAgreement()
    {
        AppLogs.Debug("Did no accept the agreement, let us go back to login");
        // Clears the user's data before the login opens, for a renewal as well as for a first
        // sign-in.
        dataController.LogOutCleanup();
        controller.GoToLoginState();
    }

    private static Button ScrollButton(string name, Sprite icon, Action scroll) =>
        new IconButton(name, icon, Space.ControlHeight) { Look = Looks.Secondary, Clicked = scroll };

    private void OnCLickScrollUpButton() => agreementScrollArea.Position += ButtonStep;

    private void OnCLickScrollDownButton() => agreementScrollArea.Position -= ButtonStep;

    /// <summary>
    /// The button's own state is fed back in, so the answers stay open once the end was reached:
    /// scrolling to 0 and back up to 0.4 does not lock them again.
    /// </summary>
    private void OnAgreementSliderValueChanged(float position) =>
        AllowAnswer(acceptButton.Interactable || position < Bottom);

    private void AllowAnswer(bool allowed) => acceptButton.Interactable = declineButton.Interactable = allowed;

    private async Task OnClickAcceptAgreement()
    {
        // Taken off before the buttons are locked. Otherwise, scrolling to the end during the wait
        // would unlock them, and a second press would send the acceptance twice.
        agreementScrollArea.Scrolled = null;
        AllowAnswer(false);
        OnEULAAcceptResponse(await EULAStateController.OnEULAAccetptEvent());
    }

    private void OnEULAAcceptResponse(EulaLogResponse answer)
    {
        if (answer.success)
            GoOn();
        else
        {
            // A first sign-in is undone when its acceptance was not recorded, while a renewal
            // keeps its data. Both go to the login, and the message is shown after that change of
            // screen.
            if (!IsRenewal)
                dataController.LogOutCleanup();
            controller.GoToLoginState();
            overlayController.ShowMessage("Agreement Not Recorded", ConnectionTrouble.ReasonOf(answer));
        }
    }

    private void GoOn()
    {
        // EULA_MANAGE_CHILDERN makes a difference for teachers alone: an admin who comes with it
        // still goes to the admin screen. With no user the role is null, which takes the last
        // branch.
        var role = dataController.user?.role;
        if (Arguments == EULAScreenState.EULA_MANAGE_CHILDERN && role == UserRole.Teacher)
            controller.GoToTeacherControlPanelState();
        else if (role == UserRole.Admin)
            controller.GoToAdminState();
        else
            controller.GoToTeacherNxtGamesLoadingState();
    }
}
