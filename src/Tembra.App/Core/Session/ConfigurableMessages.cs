/*
 * Sort drops messages that are switched off, out of their period or meant for other platforms, and
 * splits the rest by whether they need a known user. A null list gives two empty ones.
 */
namespace Tembra.App.Core.Session;

/// <summary>Which of the backend's messages are current, before and after signing in.</summary>
internal static class ConfigurableMessages
{
    private const int ThisPlatform = 1;

    /// <summary>
    /// Trims both ends of a period: one from 10:00 to 11:00 counts from 10:01 to 10:59.
    /// </summary>
    private static readonly TimeSpan PeriodMargin = TimeSpan.FromMinutes(1);

    public static (List<MasterMessageSetting> BeforeSignIn, List<MasterMessageSetting> AfterSignIn) Sort(
        List<MasterMessageSetting>? messages
    )
    {
        // A lookup yields an empty sequence for a missing key, so either list may be empty without
        // a check.
        var current = (messages ?? []).Where(IsCurrent).ToLookup(NeedsAUser);
        return ([.. current[false]], [.. current[true]]);
    }

    private static bool IsCurrent(MasterMessageSetting message) =>
        message.is_active != 0
        && IsInItsPeriod(message)
        && (
            message.custom_message_detail_platforms.Count == 0
            || message.custom_message_detail_platforms.Exists(link => link.master_platform_id == ThisPlatform)
        );

    /// <summary>
    /// One empty date is enough to lift both limits.
    /// </summary>
    private static bool IsInItsPeriod(MasterMessageSetting message) =>
        message.start_date == ""
        || message.end_date == ""
        || (
            Clock.UtcNow - CommonUtils.GetDateTimeLocalZone(message.start_date) >= PeriodMargin
            && CommonUtils.GetDateTimeLocalZone(message.end_date) - Clock.UtcNow >= PeriodMargin
        );

    /// <summary>
    /// Any one of these conditions holds a message back until after sign-in.
    /// </summary>
    private static bool NeedsAUser(MasterMessageSetting message) =>
        message.custom_message_detail_organisations.Count > 0
        || message.custom_message_detail_users.Count > 0
        || message.frequency_type_id != MessageFrequency.Always;
}
