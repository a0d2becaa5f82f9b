/*
 * Decides on entry whether a visit awards a rocket part or offers the doors, and leaves the
 * outcome in flags on the world's game controller. The journey supplies the progress, and each
 * concrete world only pairs a controller with its screen state.
 */
using Tembra.App.Hub.Staging;

namespace Tembra.App.Hub.Worlds;

/// <summary>The screen of a world: it decides from the child's progress what kind of visit this is.</summary>
public abstract class ZoneState(ZoneGameController world)
    : SceneState(UIState.sovisBeachState + (world.Zone - Zone.Beach))
{
    private const int PartTimeOutMinutes = 2;

    public ZoneGameController Visit => world;

    public static void OnClickDoorButton(int doorIndex) => DoorGames.LoadGame(DoorGames.Behind(doorIndex));

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        var zoneID = (int)world.Zone;
        // Read before the journey moves on below, because the flags describe the world as the
        // child enters it.
        var isBack = journey.BackToZone(zoneID);
        world.Unlocked_Dr_PlimboLunarWorkshop = journey.IsLunarWorkshopUnlocked();
        world.childFirstTimeVisit = !journey.IsTransitionCompleted(zoneID);
        // The workshop gives no part, and neither does a finished world that the child has merely
        // come back to.
        world.isRocketPartAchieved = world.Zone != Zone.LunarWorkshop && journey.IsFinished(zoneID) && !isBack;
        if (world.isRocketPartAchieved)
        {
            // A visit for a part ends here, so its doors get no images and the journey stays where
            // it is.
            TimeOutAfter(PartTimeOutMinutes, PlayingChild.TimeOut);
            return;
        }
        if (isBack)
            journey.NavigateToLatestZoneIfCompleted();
        DoorGames.SetAllDoorImages(world.Doors);
    }
}

/// <summary>
/// The base class works out the same state from the zone's distance to Beach, so UIState must list
/// the worlds in the order of Zone. A zone two after Beach gives sovisBeachState + 2, and the
/// attribute has to agree.
/// </summary>
[ScreenOf(UIState.sovisBeachState)]
public sealed class SovisBeachState() : ZoneState(new SovisBeachGameController());

[ScreenOf(UIState.borroFarmState)]
public sealed class BorroFarmState() : ZoneState(new BorroFarmGameController());

[ScreenOf(UIState.tazloCityState)]
public sealed class TazloCityState() : ZoneState(new TazloCityGameController());

[ScreenOf(UIState.qaroMagicalForestState)]
public sealed class QaroMagicalForestState() : ZoneState(new QaroForestGameController());

[ScreenOf(UIState.drPlimboLunarWorkshopState)]
public sealed class DrPlimboLunarWorkshopState() : ZoneState(new Dr_Plimbo_LunarWorkshopGameController());
