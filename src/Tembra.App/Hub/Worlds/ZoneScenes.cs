using Tembra.App.Hub.Staging;

namespace Tembra.App.Hub.Worlds;

/// <summary>The scene of one of the five worlds beyond the tree house.</summary>
public abstract class ZoneScene<TWorld>(string englishName) : HubScene(englishName)
    where TWorld : ZoneGameController, new()
{
    public override void Build()
    {
        var world = new TWorld();
        world.SetStage(Language).Root.Add(world).Owner.Add(new ZoneState(world));
    }
}

public sealed class SovisBeachScene() : ZoneScene<SovisBeachGameController>(Constants.SOVI_BEACH_SCENE);

public sealed class BorroFarmScene() : ZoneScene<BorroFarmGameController>(Constants.BORRO_FARM_SCENE);

public sealed class TazloCityScene() : ZoneScene<TazloCityGameController>(Constants.TAZLO_CITY_SCENE);

public sealed class QaroForestScene() : ZoneScene<QaroForestGameController>(Constants.QARO_MAGICAL_FOREST_SCENE);

public sealed class LunarWorkshopScene()
    : ZoneScene<DrPlimboLunarWorkshopGameController>(Constants.DR_PLIMBO_LUNAR_WORKSHOP_SCENE);
