namespace Tembra.App.Hub;

/// <summary>
/// The rules of the child's journey through the six worlds, read from the progress that the backend keeps.
/// </summary>
public sealed class WorldOfTembraManager
{
    public const int LastZone = (int)Zone.LunarWorkshop;
    public const int NoZone = -1;

    /// <summary>What is answered for a world that the record does not hold: not reached, not begun.</summary>
    private static readonly ZoneProgressInfo Unknown = new();

    private static WorldOfTembraManager? instance;

    public Zone activeZone;
    public int UnlockedZones = 1;

    /// <summary>The world whose rocket part was last taken to the base camp.</summary>
    public int zoneTransitionID = 1;

    /// <summary>The map goes straight on to <see cref="byPassZoneID"/> without being shown.</summary>
    public bool byPassZoneSelection = true;
    public int byPassZoneID;

    /// <summary>The map points the way to a newly opened world, whose bar is still empty.</summary>
    public bool isHandAnimOn;
    public bool canAccessWorldZoneMap;

    public static WorldOfTembraManager Instance => instance ??= new();

    private static List<ZoneProgressInfo> Zones => dataController?.childWorldZones.zone_progress_information ?? [];

    /// <summary>How many of the child's next games a world offers.</summary>
    public static int DoorsOf(Zone zone) =>
        zone switch
        {
            Zone.TreeHouse => 2,
            Zone.Beach or Zone.Farm or Zone.City => 3,
            Zone.MagicalForest or Zone.LunarWorkshop => 4,
            _ => 0,
        };

    public bool IsZoneCompleted(int zoneID) => Entry(zoneID).is_zone_completed;

    /// <summary>Whether the child has arrived in that world.</summary>
    public bool IsTransitionCompleted(int zoneID) => Entry(zoneID).is_transition_anim_played;

    /// <summary>Whether the child has gone on to the next world, and so is only visiting this one.</summary>
    public bool BackToZone(int zoneID) => zoneID < LastZone && IsTransitionCompleted(zoneID + 1);

    public bool IsLunarWorkshopUnlocked() => IsTransitionCompleted(LastZone);

    public bool IsFinished(int zoneID) => IsZoneCompleted(zoneID) && IsTransitionCompleted(zoneID);

    /// <summary>The last world that the child has arrived in; 0 before the first.</summary>
    public int CalculateLatestZoneUnlocked() =>
        Zones.FindIndex(zone => !zone.is_transition_anim_played) is >= 0 and var next ? next : LastZone;

    /// <summary>The latest world if its rocket part waits to be delivered, or else <see cref="NoZone"/>.</summary>
    public int GetLatestZoneIfCompleted() =>
        CalculateLatestZoneUnlocked() is < LastZone and var latest && IsFinished(latest) ? latest : NoZone;

    /// <summary>The world whose bar the child is filling, wherever they are visiting.</summary>
    public int ZoneInProgress() => BackToZone((int)activeZone) ? CalculateLatestZoneUnlocked() : (int)activeZone;

    public float CalculateProgress() => Entry(ZoneInProgress()).progress_bar_percentage / 100;

    public static bool InAnyZone() =>
        uiController?.stateManager.currentUIState
            is UIState.treeHouseState
                or UIState.treehouseBasecampState
                or (>= UIState.sovisBeachState and <= UIState.drPlimboLunarWorkshopState);

    public void SetActiveWorldZone()
    {
        activeZone = (Zone)(dataController.childWorldZones.last_played_world_zone + 1);
        CalculateUnlockedZones();
        Settings.DebugLog($"WorldOfTembraManager || Current Active Zone: {activeZone}");
    }

    public void CalculateUnlockedZones() =>
        UnlockedZones = 1 + Zones.Count(zone => zone.is_zone_completed && zone.is_transition_anim_played);

    public bool NavigateToLatestZoneIfCompleted()
    {
        var latest = GetLatestZoneIfCompleted();
        if (latest != NoZone)
            uiController?.GoToZoneSelectionState(bypass: true, handAnim: false, latest);
        return latest != NoZone;
    }

    public void NavigateToZoneSelection()
    {
        if (!canAccessWorldZoneMap)
            return;
        canAccessWorldZoneMap = false;
        uiController?.GoToZoneSelectionState(bypass: false, handAnim: false);
    }

    public void NavigateToTreehouseBasecamp(int zoneID)
    {
        zoneTransitionID = zoneID;
        uiController?.GoToTreehouseBasecampState(PlayingChild.IsEnglish);
    }

    /// <summary>Records the child's arrival in a world, here at once and then with the backend.</summary>
    public void SaveTransitionInfo(int zoneID)
    {
        if (Zones.ElementAtOrDefault(zoneID - 1) is not { } zone)
            return;
        zone.is_transition_anim_played = true;
        Routine.Start(() => ZoneReports.SendArrival(zoneID));
        SaveWorldZoneActivity();
        CalculateUnlockedZones();
    }

    public void SaveWorldZoneActivity()
    {
        if (InAnyZone())
            ZoneReports.SendActivity(activeZone);
    }

    private static ZoneProgressInfo Entry(int zoneID) => Zones.ElementAtOrDefault(zoneID - 1) ?? Unknown;
}
