using Tembra.App.Hub.Staging;

namespace Tembra.App.Hub.Worlds;

/// <summary>The screen of a world: it decides from the child's progress what kind of visit this is.</summary>
[ScreenOf(UIState.sovisBeachState), ScreenOf(UIState.borroFarmState), ScreenOf(UIState.tazloCityState)]
[ScreenOf(UIState.qaroMagicalForestState), ScreenOf(UIState.drPlimboLunarWorkshopState)]
public sealed class ZoneState(ZoneGameController world)
    : SceneState(UIState.sovisBeachState + (world.Zone - Zone.Beach))
{
    public override void OnStateEnter()
    {
        base.OnStateEnter();
        var zoneID = (int)world.Zone;
        var isBack = Journey.BackToZone(zoneID);
        world.Unlocked_Dr_PlimboLunarWorkshop = Journey.IsLunarWorkshopUnlocked();
        world.childFirstTimeVisit = !Journey.IsTransitionCompleted(zoneID);
        world.isRocketPartAchieved = world.Zone != Zone.LunarWorkshop && Journey.IsFinished(zoneID) && !isBack;
        if (world.isRocketPartAchieved)
            return;
        if (isBack)
            Journey.NavigateToLatestZoneIfCompleted(shouldNavigate: true);
        DoorGames.SetAllDoorImages(world.Doors);
    }
}
