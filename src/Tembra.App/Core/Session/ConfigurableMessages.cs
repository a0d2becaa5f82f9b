namespace Tembra.App.Core.Session;

/// <summary>Which of the backend's messages may be shown now, and the upkeep of the record of those already shown.</summary>
internal static class ConfigurableMessages
{
    private const int ThisPlatform = 1;
    private const string RecordKey = PlayerPrefsConstants.ConfigurableScreensRecord;

    private static readonly TimeSpan PeriodMargin = TimeSpan.FromMinutes(1);

    public static (List<MasterMessageSetting> BeforeSignIn, List<MasterMessageSetting> AfterSignIn) Sort(
        List<MasterMessageSetting>? messages
    )
    {
        var current = (messages ?? []).Where(IsCurrent).ToLookup(NeedsAUser);
        return ([.. current[false]], [.. current[true]]);
    }

    /// <summary>Drops the entries of messages that no longer exist.</summary>
    /// <param name="remembers">Whether a once-per-user message stays marked as shown to the user of that id.</param>
    public static void Prune(List<MasterMessageSetting>? messages, Func<int, bool> remembers)
    {
        if (messages is null || !Preferences.HasKey(RecordKey))
            return;

        bool Stays(string key, string value) =>
            key.Split(',') is [var first, var second, ..]
            && int.TryParse(first, out var id)
            && int.TryParse(second, out var frequency)
            && messages.Exists(message => message.id == id && message.frequency_type_id == frequency)
            && (frequency != MessageFrequency.OncePerUser || (int.TryParse(value, out var user) && remembers(user)));

        var shown = Json.TryParse<CustomMessageRecordData>(Preferences.GetString(RecordKey)) ?? new();
        var kept = new CustomMessageRecordData();
        foreach (var (key, value) in shown.key.Zip(shown.val).Take(shown.index))
        {
            if (Stays(key, value))
                kept.Add(key, value);
        }

        if (messages.Count == 0)
            Preferences.DeleteKey(RecordKey);
        else
            Preferences.SetString(RecordKey, Json.Serialize(kept));
        Preferences.Save();
    }

    private static bool IsCurrent(MasterMessageSetting message) =>
        message.is_active != 0
        && IsInItsPeriod(message)
        && (
            message.custom_message_detail_platforms.Count == 0
            || message.custom_message_detail_platforms.Exists(link => link.master_platform_id == ThisPlatform)
        );

    private static bool IsInItsPeriod(MasterMessageSetting message) =>
        message.start_date == ""
        || message.end_date == ""
        || (
            Clock.UtcNow - CommonUtils.GetDateTimeLocalZone(message.start_date) >= PeriodMargin
            && CommonUtils.GetDateTimeLocalZone(message.end_date) - Clock.UtcNow >= PeriodMargin
        );

    private static bool NeedsAUser(MasterMessageSetting message) =>
        message.custom_message_detail_organisations.Count > 0
        || message.custom_message_detail_users.Count > 0
        || message.frequency_type_id != MessageFrequency.Always;
}
