namespace Tembra.App.Avatars.Dressing;

/// <summary>Times a visit in the activity record that was opened by whoever sent the child here.</summary>
internal static class DressingActivity
{
    private static DataController? Store => Constants.ENABLE_TEMBRA_ACTIVITY_LOGGING == 1 ? dataController : null;

    public static void Begin()
    {
        if (Store is not { } store)
            return;
        store.analyticsTimeCounter = Clock.Now;
        store.InActivityData?.game_language = store.play_child_lang;
    }

    /// <summary>
    /// Sends the record. Its absence is worth a log line, except after a time-out that has sent it already.
    /// </summary>
    public static void Close(int activityType)
    {
        if (Store is { } store && (store.InActivityData is not null || activityType != Constants.DRESSINGROOM_SUBMIT))
            ActivityReports.DressingRoomLeft(store, activityType);
    }
}
