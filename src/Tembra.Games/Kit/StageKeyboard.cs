namespace Tembra.Games.Kit;

/// <summary>A game's own input component that the child drags. The keyboard presses it, carries its object and releases it.</summary>
public interface IDraggable : IKeyboardTarget
{
    /// <summary>Whether it can be picked up now.</summary>
    bool CanBeDragged { get; }

    /// <summary>The arrows have taken it to a point.</summary>
    void CarryTo(Vector2 position) => ((Component)this).Owner.Position = position;
}

/// <summary>
/// Keyboard play as the kit's games have it: spent options are passed over, and a game's own input components are
/// tapped and carried like options. A game with keyboard rules of its own derives from it.
/// </summary>
public class StageKeyboard : KeyboardAccessibilityManagerGenericScript
{
    public StageKeyboard() => (SkipsSpentOptions, isAnyColliderObjHasDiffScript) = (true, true);

    protected override bool CanCarry => base.CanCarry || tempHighlightedObject?.Get<IDraggable>() is not null;

    protected override bool SkipsExtraOption(SceneObject obj) =>
        base.SkipsExtraOption(obj)
        || obj.Get<Tappable>() is { IsOpen: false }
        || obj.Get<IDraggable>() is { CanBeDragged: false };

    protected override void SubmitExtraDragOption(SceneObject extra)
    {
        if (initDrag || !SkipsExtraOption(extra))
            InteractWithDDGameObject();
    }

    protected override void CarryTo(SceneObject obj, Vector2 position)
    {
        if (obj.Get<IDraggable>() is { } own)
            own.CarryTo(position);
        else
            base.CarryTo(obj, position);
    }
}
