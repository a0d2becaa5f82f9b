/*
 * Narrows the stored pre-login and post-login messages to those that fit the screen, the user and
 * their own frequency. ShownMessages supplies the record of earlier showings, and Choose writes it
 * back after marking the first match. The result is null if there are no candidates or the
 * dashboard rule applies, and an empty list if candidates exist but none fits.
 */
namespace Tembra.App.Core.Session;

/// <summary>Picks the messages that a screen may show now.</summary>
internal static class MessageChooser
{
    private const int DashboardScreen = 2;
    private const int SignInScreen = 3;
    private const int LandingScreen = 4;

    /// <summary>The first of them is remembered as shown.</summary>
    public static List<MasterMessageSetting>? Choose(int screen, CustomMessageTypesToSend types)
    {
        var store = dataController;
        var user = StoredSignIn.Account;
        var (before, after) = (store.masterMessagePreLoginListToShow, store.masterMessagePostLoginListToShow);
        // For all, both lists must have been loaded, otherwise nothing is chosen. Post-login
        // messages come first and so take precedence for the first place, the only one that is
        // remembered.
        List<MasterMessageSetting>? candidates = types switch
        {
            CustomMessageTypesToSend.preLogin => before,
            CustomMessageTypesToSend.postLogin => after,
            CustomMessageTypesToSend.all when before is not null && after is not null => [.. after, .. before],
            _ => null,
        };
        if (candidates is not { Count: > 0 })
            return null;

        var shown = new ShownMessages(user);
        var chosen = candidates.FindAll(message =>
            IsFor(message, screen)
            && (types == CustomMessageTypesToSend.preLogin || IsFor(message, user))
            && shown.IsDue(message)
        );
        if (chosen is [var first, ..])
        {
            // Returning before Remember and Save keeps this message due the next time.
            if (screen == DashboardScreen && first.button_type == 0)
                return null;
            shown.Remember(first);
        }

        shown.Save();
        return chosen;
    }

    /// <summary>
    /// A message aimed at the landing screen also matches the sign-in screen, but not the other way
    /// round.
    /// </summary>
    private static bool IsFor(MasterMessageSetting message, int screen) =>
        NoneOrAny(
            message.custom_message_detail_screens,
            one => one.master_screen_id == screen || (screen == SignInScreen && one.master_screen_id == LandingScreen)
        );

    /// <summary>
    /// Both tests must pass: organisation or school, and user. An empty target list restricts
    /// nothing.
    /// </summary>
    private static bool IsFor(MasterMessageSetting message, User? user) =>
        NoneOrAny(
            message.custom_message_detail_organisations,
            one => one.organisation_id == user?.organization_id || one.organisation_id == user?.school_id
        ) && NoneOrAny(message.custom_message_detail_users, one => one.user_id == user?.id);

    private static bool NoneOrAny<T>(List<T> targets, Predicate<T> match) =>
        targets.Count == 0 || targets.Exists(match);
}
