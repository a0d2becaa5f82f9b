/*
 * Opens portal pages by handing PageActions.OpenPortal two addresses, which are either two
 * separate constants or, through Open, one constant given twice.
 */
using Tembra.App.Screens.Pages;

namespace Tembra.App.Teachers;

/// <summary>The portal's pages. An adult's link carries the sign-in, and a child's does not.</summary>
internal static class PortalLinks
{
    public static void OpenHome() =>
        PageActions.OpenPortal(Constants.B2C_HOME_USER_URL, Constants.B2C_HOME_USER_URL_CHILD);

    public static void OpenReports() =>
        PageActions.OpenPortal(Constants.TEMBRA_VIEW_REPORTS_URL, Constants.TEMBRA_VIEW_REPORTS_URL_CHILD);

    public static void OpenTraining() =>
        PageActions.OpenPortal(Constants.TEMBRA_GET_TRAINING_URL, Constants.TEMBRA_GET_TRAINING_URL_CHILD);

    public static void OpenChild() => Open(Constants.TEMBRA_VIEW_CHILD_URL);

    public static void OpenProfile() => Open(Constants.TEMBRA_EDIT_TEACHER_PROFILE_URL);

    /// <summary>
    /// Fills both of OpenPortal's parameters with one address, for the pages that have just a
    /// single constant.
    /// </summary>
    private static void Open(string address) => PageActions.OpenPortal(address, address);
}
