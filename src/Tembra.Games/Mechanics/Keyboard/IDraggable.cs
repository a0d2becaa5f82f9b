namespace Tembra.Games.Mechanics;

/// <summary>
/// A game's own input component that the child drags. The keyboard presses it, carries its object and releases it.
/// </summary>
public interface IDraggable : IKeyboardTarget
{
    /// <summary>Whether it can be picked up now.</summary>
    bool CanBeDragged { get; }

    /// <summary>The arrows have taken it to a point.</summary>
    void CarryTo(Vector2 position) => ((Component)this).Owner.Position = position;
}
