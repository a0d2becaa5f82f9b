/*
 * Keeps a record, under a single preference key, of when or to whom messages were shown, and
 * judges from it whether one is due. An instance loads the record once; IsDue reads it, Remember
 * changes it in memory, and only Save makes the change last. Prune works on the stored text
 * itself, so an instance created earlier does not notice it. Key and value both depend on the
 * frequency type, and KeyOf, IsDue, Remember and Prune must agree on that format.
 */
using System.Globalization;

namespace Tembra.App.Core.Session;

/// <summary>Remembers which of the backend's messages were shown, so that each keeps to its frequency.</summary>
internal sealed class ShownMessages
{
    private const string StoredAs = PlayerPrefsConstants.ConfigurableScreensRecord;
    private const int DaysOfCampaign = 30;

    private readonly string userId;
    private readonly CustomMessageRecordData record;

    /// <param name="user">Who is signed in.</param>
    public ShownMessages(User? user)
    {
        // With nobody signed in, entries are kept under user id 0.
        userId = $"{user?.id ?? 0}";
        var stored = Json.TryParse<CustomMessageRecordData>(Preferences.GetString(StoredAs));
        // A record whose count disagrees with either of its lists is discarded whole, which makes
        // its messages due again.
        record =
            stored is not null && stored.index == stored.key.Count && stored.index == stored.val.Count ? stored : new();
    }

    /// <summary>Drops the entries of messages that no longer exist.</summary>
    /// <param name="remembers">Whether a once-per-user message stays marked as shown to the user of that id.</param>
    public static void Prune(List<MasterMessageSetting>? messages, Func<int, bool> remembers)
    {
        if (messages is null || !Preferences.HasKey(StoredAs))
            return;

        // Reads keys such as "12,3" or "12,3,45", using only message id and frequency type. An
        // entry also goes when its message has since changed frequency type. The value is a user
        // id only for once-per-user entries, so remembers is asked for those alone.
        bool Stays(string key, string value) =>
            key.Split(',') is [var first, var second, ..]
            && int.TryParse(first, out var id)
            && int.TryParse(second, out var frequency)
            && messages.Exists(message => message.id == id && message.frequency_type_id == frequency)
            && (frequency != MessageFrequency.OncePerUser || (int.TryParse(value, out var user) && remembers(user)));

        var shown = Json.TryParse<CustomMessageRecordData>(Preferences.GetString(StoredAs)) ?? new();
        var kept = new CustomMessageRecordData();
        foreach (var (key, value) in shown.key.Zip(shown.val).Take(shown.index))
        {
            if (Stays(key, value))
                kept.Add(key, value);
        }

        if (messages.Count == 0)
            Preferences.DeleteKey(StoredAs);
        else
            Preferences.SetString(StoredAs, Json.Serialize(kept));
        Preferences.Save();
    }

    public bool IsDue(MasterMessageSetting message)
    {
        var stored = record.GetVal(KeyOf(message));
        var interval = message.master_frequency_type.value_days;
        switch (message.frequency_type_id)
        {
            case MessageFrequency.Always:
                return true;
            case MessageFrequency.OncePerUser:
                // The key of this type names no user; the value does, so the message is due for
                // anybody whose id differs from it.
                return stored != userId;
            case MessageFrequency.AtIntervals:
                // A missing or unreadable moment counts as due. With an interval of 7, a message
                // shown 6 days and 23 hours ago is not yet due, since only whole days count.
                return DaysSince(stored) is not { } days || days >= interval;
            case MessageFrequency.AtIntervalsForAMonth:
                // Both limits must hold. With an interval of 7, a message first shown 29 days ago
                // and last shown 7 days ago is due; one day later the month is over and it stays
                // away.
                return Json.TryParse<CustomMessageDateStore>(stored) is not { } dates
                    || (DaysSince(dates.dateFirstShown) < DaysOfCampaign && DaysSince(dates.dateLastShown) >= interval);
            default:
                AppLogs.Error("Unexpected input in Frequency Type in Custom Message, treating it as '1'.");
                return true;
        }
    }

    public void Remember(MasterMessageSetting message)
    {
        if (message.frequency_type_id == MessageFrequency.Always)
            return;

        var (key, now) = (KeyOf(message), Clock.UtcNow.ToBackendText());
        // The first date is carried over from the stored entry, so the 30 days run from the first
        // showing and only the last date moves.
        var dates = Json.TryParse<CustomMessageDateStore>(record.GetVal(key)) ?? new() { dateFirstShown = now };
        dates.dateLastShown = now;
        record.Add(
            key,
            message.frequency_type_id switch
            {
                MessageFrequency.OncePerUser => userId,
                MessageFrequency.AtIntervals => now,
                MessageFrequency.AtIntervalsForAMonth => Json.Serialize(dates),
                _ => "",
            }
        );
    }

    public void Save()
    {
        Preferences.SetString(StoredAs, Json.Serialize(record));
        Preferences.Save();
    }

    /// <summary>
    /// Message 12 of type 3 for user 45 gets the key "12,3,45", or "12,3" if that type is once per
    /// user.
    /// </summary>
    private string KeyOf(MasterMessageSetting message) =>
        $"{message.id},{message.frequency_type_id}"
        + (message.frequency_type_id == MessageFrequency.OncePerUser ? "" : $",{userId}");

    /// <summary>
    /// Days drops the fraction, so 47 hours give 1. Text that is no date gives null, which callers
    /// must handle.
    /// </summary>
    private static int? DaysSince(string? moment) =>
        DateTime.TryParse(moment, CultureInfo.InvariantCulture, out var then) ? (Clock.UtcNow - then).Days : null;
}
