namespace Tembra.Games.Challenge.Game583;

/// <summary>A thing that the arrows carry lights the target under it, as one under a finger does.</summary>
public sealed class KeyboardAccessibilityManager_Game_583 : StageKeyboard
{
    protected override void CarryTo(SceneObject obj, Vector2 position)
    {
        base.CarryTo(obj, position);
        obj.Get<InteractionManager_Game_583>()?.HighlightNearest();
    }
}
