/*
 * Handles an account whose children are not ready to play by choosing between two ways on. A
 * signed-in child is sent to the no-internet screen, and anyone else gets a warning card with
 * exit, log-out and portal buttons. The validation state passed in as the argument selects the
 * card's texts, and is handed to the controller before a child is sent away. Coming back from the
 * no-internet screen skips the redirect, so the card appears instead of a loop between the two.
 */
using Tembra.App.Screens.Pages;
using Tembra.Art.Theme;
using Tembra.Engine.UI;
using static Tembra.App.Screens.UserChildValidation.ChildValidationState;

namespace Tembra.App.Screens;

/// <summary>
/// Says why a family or rostered account cannot play yet, and offers the portal behind the grown-up gate.
/// </summary>
[ScreenOf(UIState.parentsChildValidationState)]
public sealed class UserChildValidation : BaseState<UserChildValidation.ChildValidationState>
{
    private const int TimeOutMinutes = 5;

    private MessageCard? card;

    public enum ChildValidationState
    {
        NO_CHILD_STATE,
        CHILD_REQUEST_PENDING_STATE,
        CHILD_PHOTO_REQUIRED,
        ALL_CHILD_NO_PHOTO_STATE,
        SOME_CHILD_NO_PHOTO_STATE,
        ONE_ROSTR_CLASS_NO_CHILD,
        ONE_ROSTR_ALL_CHILD_NO_PHOTO_STATE,
        ONE_ROSTR_SOME_CHILD_NO_PHOTO_STATE,
        ONE_ROSTR_NO_CLASS_STATE,
    }

    /// <summary>
    /// Null until OnStateEnter has built the card, and still null after a child is redirected, so
    /// there is then no control to select.
    /// </summary>
    public override Control? FirstFocus => card?.MainButton;

    /// <summary>A child is asked to fetch a grown-up, and it is the grown-up who comes back from that screen.</summary>
    private static bool shouldCheckForChildUser => controller.stateManager.previousUIState != UIState.noInternetState;

    /// <summary>
    /// The four ONE_ROSTR states share the last arm. A value added to the enum also lands there,
    /// and shows the roster text, until it gets an arm of its own.
    /// </summary>
    private (string Title, string Description) Texts =>
        Arguments switch
        {
            NO_CHILD_STATE => ("No Children Assigned", "You have no assigned children.\nContact your teacher."),
            CHILD_REQUEST_PENDING_STATE => (
                "Child Photo Pending",
                "One or more of your child photos needs attention.Please log in to Orvalis to review the status of the photos. \nContact your child's teacher with questions."
            ),
            CHILD_PHOTO_REQUIRED => (
                "Child Photo Required",
                "Your children have been added,but one or more of them do not yet have a photo.\nContact your teacher."
            ),
            ALL_CHILD_NO_PHOTO_STATE or SOME_CHILD_NO_PHOTO_STATE => (
                "Missing Child Info",
                "One or more of your children are missing information required in order to play Tembra.\nPlease contact your teacher."
            ),
            _ => ("Waiting on Roster", "It looks like your organization manages your roster or classes."),
        };

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        // A missing user or any other role falls through to the card; only a child who did not
        // just come from the no-internet screen is redirected.
        if (dataController.user?.role == UserRole.Child && shouldCheckForChildUser)
        {
            controller.SetDestinationStateForUserValidation(Arguments);
            controller.GoToNoInternetState(
                NoInternetState.UserType.Child,
                exceptionType: NoInternetState.ExceptionType.NoPicture
            );
            // Stopping here keeps the buttons and the log-out timer from being set up for a child
            // who is being sent elsewhere.
            return;
        }

        card = Page.Add(new MessageCard(Icons.People, Tone.Warning, Texts.Title, Texts.Description));
        card.Buttons.Children =
        [
            PageActions.ExitButton(),
            PageActions.LogOutButton(),
            PageActions.PortalButton(OnClickGoToOrvalis),
        ];
        // Only the card path starts this timer, which logs the user out after five minutes.
        TimeOutAfter(TimeOutMinutes, () => controller.LogOut());
    }

    /// <summary>
    /// The portal is not opened by the click itself: opening it is handed to the parental gate as
    /// the action to run on success.
    /// </summary>
    private static void OnClickGoToOrvalis() =>
        overlayController.parentalGateController.SetParentalSucessAction(() =>
            PageActions.OpenPortal(Constants.TEMBRA_VIEW_REPORTS_URL, Constants.TEMBRA_VIEW_REPORTS_URL_CHILD)
        );
}
