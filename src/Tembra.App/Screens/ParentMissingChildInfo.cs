/*
 * Shows one card with three ways on: leave the app, log out, or open the portal, which gets its
 * address by the role of the user.
 */
using Tembra.App.Screens.Pages;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens;

/// <summary>Sends a parent to the portal, where a child's missing photo can be added.</summary>
[ScreenOf(UIState.parentMissingChildInfo)]
public sealed class ParentMissingChildInfo : BaseState
{
    private readonly MessageCard card = new(
        Icons.Camera,
        Tone.Warning,
        "Missing Child Info",
        "Each child needs a photo to play Tembra.\nAdd the missing ones in Orvalis, then log in again."
    );

    /// <summary>
    /// The card gives its last visible button, so the keyboard starts on the portal button as long
    /// as that stays last in the row below.
    /// </summary>
    public override Control? FirstFocus => card.MainButton;

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        card.Buttons.Children =
        [
            PageActions.ExitButton(),
            PageActions.LogOutButton(),
            PageActions.PortalButton(OnorvaliButtonClicked),
        ];
        Page.Add(card);
    }

    private static void OnorvaliButtonClicked() =>
        PageActions.OpenPortal(Constants.B2C_HOME_USER_URL, Constants.B2C_HOME_USER_URL_CHILD);
}
