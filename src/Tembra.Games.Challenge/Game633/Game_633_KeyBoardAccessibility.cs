namespace Tembra.Games.Challenge.Game633;

/// <summary>The focus follows the tray as it refills, and slots light up under a thing that the arrows carry.</summary>
public sealed class Game_633_KeyBoardAccessibility : StageKeyboard
{
    public void ReplaceGameObject633(SceneObject placed, SceneObject next) => ReplaceInList(placed, next);

    public void ResetVal() => ResetTempHighlightedObject();

    /// <summary>The reserve joins the graph only as it comes into the tray.</summary>
    public override void OptionsUpdated()
    {
        base.OptionsUpdated();
        LayOutGraph(Graph.Objects.Where(thing => thing.IsActive || !IsOption(thing)));
    }

    protected override void CarryTo(SceneObject obj, Vector2 position)
    {
        base.CarryTo(obj, position);
        obj.Get<Game_633_InteractionManager>()?.ShowNearestSlots();
    }
}
