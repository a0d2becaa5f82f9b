namespace Tembra.App.Avatars.Dressing;

/// <summary>Times a visit in the activity record that was opened by whoever sent the child here.</summary>
internal static class DressingActivity
{
    private static DataController? Store =>
        Constants.ENABLE_TEMBRA_ACTIVITY_LOGGING == 1 ? DataController.dataController : null;

    public static void Begin()
    {
        if (Store is not { } store)
            return;
        store.analyticsTimeCounter = Clock.Now;
        store.InActivityData?.game_language = store.play_child_lang;
    }

    /// <summary>Sends the record, unless it has been sent already or was never opened.</summary>
    public static void Close(int activityType)
    {
        if (Store is not { InActivityData: { } record } store)
            return;
        record.end_date = Clock.Now.ToBackendText();
        record.activity_type = activityType;
        record.duration = (int)Math.Round((Clock.Now - store.analyticsTimeCounter).TotalSeconds);
        record.game_language = store.play_child_lang;
        store.SendAnalyticLogs();
    }
}
