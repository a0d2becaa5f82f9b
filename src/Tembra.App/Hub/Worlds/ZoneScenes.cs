/*
 * Builds the stage of a world. The scene creates its state, which brings its own game controller
 * as the Visit, and hangs both into the scene, so each world differs only by its state class and
 * scene name.
 */
using Tembra.App.Hub.Staging;

namespace Tembra.App.Hub.Worlds;

/// <summary>The scene of one of the five worlds beyond the tree house.</summary>
public abstract class ZoneScene<TState>(string englishName) : HubScene(englishName)
    where TState : ZoneState, new()
{
    public override void Build()
    {
        // The visit goes under the stage's root first, since the state is then added to the
        // visit's owner.
        var state = new TState();
        state.Visit.SetStage(Language).Root.Add(state.Visit).Owner.Add(state);
    }
}

public sealed class SovisBeachScene() : ZoneScene<SovisBeachState>(Constants.SOVI_BEACH_SCENE);

public sealed class BorroFarmScene() : ZoneScene<BorroFarmState>(Constants.BORRO_FARM_SCENE);

public sealed class TazloCityScene() : ZoneScene<TazloCityState>(Constants.TAZLO_CITY_SCENE);

public sealed class QaroForestScene() : ZoneScene<QaroMagicalForestState>(Constants.QARO_MAGICAL_FOREST_SCENE);

public sealed class LunarWorkshopScene()
    : ZoneScene<DrPlimboLunarWorkshopState>(Constants.DR_PLIMBO_LUNAR_WORKSHOP_SCENE);
