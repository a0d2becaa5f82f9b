/*
 * Brings up the world map, or skips it, and sends the child into a world. OnStateEnter starts
 * WaitForOperations, which either calls GoToZone with a preset world or builds the stage with a
 * controller that calls GoToZone once a world is chosen. GoToZone settles the final world, stores
 * it in journey.activeZone and enters the matching screen.
 */
namespace Tembra.App.Hub.Map;

/// <summary>
/// The map of the six worlds. After a game or after loading it is only passed through, and never drawn.
/// </summary>
[ScreenOf(UIState.zoneSelectionState), ScreenOf(UIState.espZoneSelectionState)]
public sealed class ZoneSelectionState : BaseState
{
    private const double EntryPause = 0.2;
    private const double RevealPause = 0.1;

    /// <summary>
    /// Stays null when the map is bypassed, so GoToZone and OnStateExit must allow for that.
    /// </summary>
    private MapSet? map;

    public override bool IsForChildren => true;

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        StartRoutine(WaitForOperations);
        AppLogs.Debug("In Zone Selection");
    }

    public override void OnStateExit()
    {
        AppLogs.Debug("Out Zone Selection");
        map?.Stage.Destroy();
    }

    /// <summary>
    /// Enters a world; or the latest one, if a rocket part waits there and this one has been left behind.
    /// </summary>
    public void GoToZone(int zone)
    {
        overlayController.ShowWaiting();
        map?.Stage.Audio.mainCameraAudio?.Pause();
        if (
            journey.BackToZone(zone)
            && journey.GetLatestZoneIfCompleted() is not WorldOfTembraManager.NoZone and var latest
        )
            zone = latest;
        journey.activeZone = (Zone)zone;
        AppLogs.Debug($"ZoneSelectionState || Active Zone: {journey.activeZone}");
        // A value without a world of its own leads to the tree house, whose method takes no
        // language flag; the lambda drops it to fit the delegate.
        Action<bool> enter = journey.activeZone switch
        {
            Zone.Beach => controller.GoToSovisBeachState,
            Zone.Farm => controller.GoToBorroFarmState,
            Zone.City => controller.GoToTazloCityState,
            Zone.MagicalForest => controller.GoToQaroMagicalForestState,
            Zone.LunarWorkshop => controller.GoToDrPlimboLunarWorkshopState,
            _ => _ => controller.GoToTreeHouseState(),
        };
        enter(PlayingChild.IsEnglish);
    }

    private static void OnStopConfirmed()
    {
        if (PlayingChild.HasOwnAccount)
            DataController.ExitApplication();
        else
            PlayingChild.BackToClass();
    }

    private async Task WaitForOperations()
    {
        using var wait = overlayController.ShowWaiting();
        await Delay(EntryPause);
        if (journey.byPassZoneSelection)
        {
            GoToZone(journey.byPassZoneID);
            return;
        }
        map = SceneObject.Build(SetZoneSelection);
        // The waiting cover is held until this method returns, so the pause keeps it over the
        // newly built map a moment longer.
        await Delay(RevealPause);
    }

    private MapSet SetZoneSelection()
    {
        var set = new MapSet(Owner, PlayingChild.Language);
        set.stopButton.Confirmed = OnStopConfirmed;
        set.Stage.Root.Add(new ZoneSelectionController(set, GoToZone));
        return set;
    }
}
