using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.Pages;

/// <summary>The ways out that several screens offer.</summary>
public static class PageActions
{
    public const string ExitText = "Exit Tembra";

    /// <summary>The round arrow in the corner of every page that has a way back.</summary>
    public static Button BackArrow(string name = "Back") =>
        new IconButton(name, Icons.Back, size: 64)
        {
            Look = Looks.Round,
            CountsDoubleAsOne = true,
            Anchor = Anchor.TopLeft,
            Offset = new(Space.Wide, Space.Large),
        };

    public static Button LogOutButton() =>
        new SecondaryButton("Log Out", Icons.LogOut) { Clicked = () => uiController!.LogOut() };

    public static Button ExitButton() =>
        new SecondaryButton(ExitText, Icons.Power) { Clicked = DataController.ExitApplication };

    public static Button LogOutLink() =>
        new LinkButton("Log Out", Icons.LogOut) { Clicked = () => uiController!.LogOut() };

    public static Button ExitLink() =>
        new LinkButton(ExitText, Icons.Power) { Clicked = DataController.ExitApplication };

    public static Button PortalButton(Action open) =>
        new PrimaryButton("Go to Orvalis", Icons.External) { Clicked = open };

    /// <summary>
    /// Opens the portal. An adult arrives signed in, so the filled address must never be logged or shown.
    /// </summary>
    public static void OpenPortal(string adultAddress, string childAddress)
    {
        const string Token = "{$token_id}";
        if (dataController.user?.role == UserRole.Child)
            NativePlugin.OpenURL(childAddress);
        else
            NativePlugin.OpenURL(
                adultAddress.Replace(Token, Uri.EscapeDataString(StoredSignIn.Token)),
                shown: adultAddress.Replace(Token, "")
            );
    }

    /// <summary>Opens the gear and gives it the keyboard, or closes it.</summary>
    public static void ToggleGear()
    {
        if (World.Find<GearController>() is not { } gear)
            return;

        if (gear.activeNumericPanel)
            CloseGear();
        else
        {
            gear.OnClickGearButton();
            Focus.RingShows = true;
            Focus.Select(gear.numButtons.Find<Button>());
        }
    }

    /// <summary>The screen has its keys back at once, while the panels are still sliding away.</summary>
    public static void CloseGear()
    {
        if (World.Find<GearController>() is not { activeNumericPanel: true } gear)
            return;

        gear.activeNumericPanel = false;
        gear.OnClickOutsideArea();
        overlayController?.RemoveUpDownArrowManager();
    }
}
