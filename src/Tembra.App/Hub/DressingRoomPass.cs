namespace Tembra.App.Hub;

/// <summary>
/// Each reward earns one visit to the dressing room, which outlives the run. A child who keeps asking without one is
/// led to a game.
/// </summary>
internal static class DressingRoomPass
{
    private const int MostRefusals = 3;

    public static bool IsHeld => uiController is { canAccesDressingRoom: true };

    public static void Grant()
    {
        if (uiController is not { } router)
            return;
        (router.canAccesDressingRoom, router.dressingRoomAttemptCount) = (true, 0);
        Preferences.SetInt(KeyOf(dataController.play_child_id_login), 1);
        Preferences.Save();
    }

    /// <summary>A child begins to play. What another one has earned and not used is not theirs.</summary>
    public static void TakeUp(UIController router, int child) =>
        (router.canAccesDressingRoom, router.dressingRoomAttemptCount) = (Preferences.HasKey(KeyOf(child)), 0);

    /// <summary>Uses up the visit, if the child has one.</summary>
    public static bool TryUse(Action askedTooOften)
    {
        if (uiController is not { } router)
            return false;
        if (router.canAccesDressingRoom)
        {
            (router.canAccesDressingRoom, router.dressingRoomAttemptCount) = (false, 0);
            Preferences.DeleteKey(KeyOf(dataController.play_child_id_login));
            return true;
        }
        router.dressingRoomAttemptCount = (router.dressingRoomAttemptCount + 1) % MostRefusals;
        if (router.dressingRoomAttemptCount == 0)
            askedTooOften();
        return false;
    }

    /// <param name="accessType">What led the child there, for the activity record.</param>
    public static void Enter(string accessType, Zone from)
    {
        if (Constants.ENABLE_TEMBRA_ACTIVITY_LOGGING == 1)
        {
            var visit = dataController.InActivityData = new InActivityData();
            visit.Init();
            (visit.access_type, visit.tmb_last_played_world_zone) = (accessType, (int)from - 1);
        }
        uiController?.GoToDressingRoomState(DressingRoomMode.NORMAL);
    }

    private static string KeyOf(int child) => $"{child}_DressingRoomPass";
}
