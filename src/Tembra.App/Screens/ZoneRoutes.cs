/*
 * Sets the journey's map flags and loads a world's scene by name. PrepareMap works out which zone
 * to open when a bypass names none, and Loadwotzoneasync falls back to the no-internet screen when
 * the scene cannot be loaded.
 */
namespace Tembra.App.Screens;

/// <summary>The router's ways into the children's worlds.</summary>
internal static class ZoneRoutes
{
    private const string SpanishPrefix = "ESP_";

    public static void PrepareMap(bool bypass, bool handAnim, int byPassID)
    {
        (journey.byPassZoneSelection, journey.isHandAnimOn) = (bypass, handAnim);
        // Only a bypass with NoZone is worked out from progress; otherwise the id is stored as
        // given.
        journey.byPassZoneID =
            bypass && byPassID == WorldOfTembraManager.NoZone
                ? ZoneAfterLastTransition(dataController.childWorldZones)
                : byPassID;
    }

    public static async Task Loadwotzoneasync(UIController router, string englishName, bool isEnglish)
    {
        // Spanish scenes carry the English name behind the prefix.
        var name = isEnglish ? englishName : SpanishPrefix + englishName;
        overlayController!.ShowWaiting();
        if (await FetchablesManager.Instance.LoadContentScene(name))
        {
            AppLogs.Debug("WOT Scene Loaded Successfully" + name);
            return;
        }

        router.GoToNoInternetState(NoInternetState.UserType.Adult);
        AppLogs.Debug("WOT scene not loaded" + name);
    }

    /// <summary>The world after the last one whose farewell the child has seen.</summary>
    private static int ZoneAfterLastTransition(ChildWorldZones zones)
    {
        var zone = zones.last_played_world_zone;
        // Zone ids index the list directly, and a missing entry counts as not played. With last
        // zone 3 unplayed and 2 played, the result is 3; with none played it is 1.
        while (zone >= 1 && zones.zone_progress_information.ElementAtOrDefault(zone)?.is_transition_anim_played != true)
            zone--;
        return zone + 1;
    }
}
