using Tembra.App.Hub.Staging;

namespace Tembra.App.Hub.BaseCamp;

/// <summary>The base camp, set for the delivery that brought the child here.</summary>
public sealed class BaseCampScene() : HubScene(Constants.TREEHOUSE_BASECAMP_SCENE)
{
    public override void Build()
    {
        var delivery = new TreeHouseBaseCamp_Game_Controller(Language, journey.zoneTransitionID);
        delivery.Stage.Root.Add(delivery).Owner.Add(new TreehouseBasecampState());
    }
}

[ScreenOf(UIState.treehouseBasecampState)]
public sealed class TreehouseBasecampState() : SceneState(UIState.treehouseBasecampState);
