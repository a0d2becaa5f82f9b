/*
 * Narrows the store's message lists to those that suit a screen, the user and each message's
 * frequency. Choose is the way in: it picks the candidates, reads the record of past showings from
 * the preferences, filters, lets Remember note the first match in that record, and only then
 * writes it back. IsDue reads what Remember wrote, both through KeyOf, so the key and the form of
 * each stored value must stay in step.
 */
using System.Globalization;

namespace Tembra.App.Services.Records;

/// <summary>Picks the messages that a screen may show, and remembers the first so that it keeps to its frequency.</summary>
internal sealed class MessageChooser(User? user, CustomMessageRecordData shown)
{
    private const int DashboardScreen = 2;
    private const int SignInScreen = 3;
    private const int LandingScreen = 4;
    private const int DaysOfCampaign = 30;

    private string UserId => $"{user?.id ?? 0}";

    public static List<MasterMessageSetting>? Choose(int screen, CustomMessageTypesToSend types)
    {
        var store = DataController.dataController;
        var (before, after) = (store.masterMessagePreLoginListToShow, store.masterMessagePostLoginListToShow);
        // Asking for all needs both lists, and puts the post-login messages first, which affects
        // the one that is remembered.
        List<MasterMessageSetting>? candidates = types switch
        {
            CustomMessageTypesToSend.preLogin => before,
            CustomMessageTypesToSend.postLogin => after,
            CustomMessageTypesToSend.all when before is not null && after is not null => [.. after, .. before],
            _ => null,
        };
        if (candidates is not { Count: > 0 })
            return null;

        var shown = Json.TryParse<CustomMessageRecordData>(
            Preferences.GetString(PlayerPrefsConstants.ConfigurableScreensRecord)
        );
        // The index must equal the length of both lists; a record that breaks this is dropped
        // whole, and the past showings it held are forgotten.
        if (shown is null || shown.index != shown.key.Count || shown.index != shown.val.Count)
            shown = new CustomMessageRecordData();

        var chooser = new MessageChooser(store.user, shown);
        var chosen = candidates.FindAll(message =>
            IsFor(message, screen)
            && (types == CustomMessageTypesToSend.preLogin || chooser.IsForUser(message))
            && chooser.IsDue(message)
        );
        if (chosen is [var first, ..])
        {
            // Leaving here skips both Remember and the save, so the message does not count as
            // shown; later matches are withheld with it.
            if (screen == DashboardScreen && first.button_type == 0)
                return null;
            chooser.Remember(first);
        }

        Preferences.SetString(PlayerPrefsConstants.ConfigurableScreensRecord, Json.Serialize(shown));
        Preferences.Save();
        return chosen;
    }

    private static bool IsFor(MasterMessageSetting message, int screen) =>
        NoneOrAny(
            message.custom_message_detail_screens,
            one => one.master_screen_id == screen || (screen == SignInScreen && one.master_screen_id == LandingScreen)
        );

    private bool IsForUser(MasterMessageSetting message) =>
        NoneOrAny(
            message.custom_message_detail_organisations,
            one => one.organisation_id == user?.organization_id || one.organisation_id == user?.school_id
        ) && NoneOrAny(message.custom_message_detail_users, one => one.user_id == user?.id);

    private bool IsDue(MasterMessageSetting message)
    {
        var stored = shown.GetVal(KeyOf(message));
        var interval = message.master_frequency_type.value_days;
        switch (message.frequency_type_id)
        {
            case MessageFrequency.Always:
                return true;
            case MessageFrequency.OncePerUser:
                return stored != UserId;
            case MessageFrequency.AtIntervals:
                return DaysSince(stored) is not { } days || days >= interval;
            case MessageFrequency.AtIntervalsForAMonth:
                // Without stored dates the message is due. With them both tests must hold: first
                // shown 29 days ago passes, 30 does not. An unreadable date gives null, which
                // makes its comparison false, so the message is not due.
                return Json.TryParse<CustomMessageDateStore>(stored) is not { } dates
                    || (DaysSince(dates.dateFirstShown) < DaysOfCampaign && DaysSince(dates.dateLastShown) >= interval);
            default:
                AppLogs.Error("Unexpected input in Frequency Type in Custom Message, treating it as '1'.");
                return true;
        }
    }

    private void Remember(MasterMessageSetting message)
    {
        if (message.frequency_type_id == MessageFrequency.Always)
            return;

        var (key, now) = (KeyOf(message), Clock.UtcNow.ToBackendText());
        // The first date is carried over from the stored value, since the 30 days count from it;
        // only the last date moves.
        var dates = Json.TryParse<CustomMessageDateStore>(shown.GetVal(key)) ?? new() { dateFirstShown = now };
        dates.dateLastShown = now;
        shown.Add(
            key,
            message.frequency_type_id switch
            {
                MessageFrequency.OncePerUser => UserId,
                MessageFrequency.AtIntervals => now,
                MessageFrequency.AtIntervalsForAMonth => Json.Serialize(dates),
                _ => "",
            }
        );
    }

    /// <summary>
    /// Message 7 for user 41 gets the key "7,2" when shown once per user, with 41 as the value, and
    /// "7,3,41" at intervals, with a time as the value.
    /// </summary>
    private string KeyOf(MasterMessageSetting message) =>
        $"{message.id},{message.frequency_type_id}"
        + (message.frequency_type_id == MessageFrequency.OncePerUser ? "" : $",{UserId}");

    /// <summary>
    /// Counts whole days, so 2 days and 23 hours give 2, and an interval of 3 is not yet over. Null
    /// or unreadable text gives null.
    /// </summary>
    private static int? DaysSince(string? moment) =>
        DateTime.TryParse(moment, CultureInfo.InvariantCulture, out var then) ? (Clock.UtcNow - then).Days : null;

    private static bool NoneOrAny<T>(List<T> targets, Predicate<T> match) =>
        targets.Count == 0 || targets.Exists(match);
}
