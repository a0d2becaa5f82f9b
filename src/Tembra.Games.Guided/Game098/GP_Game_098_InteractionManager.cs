namespace Tembra.Games.Guided.Game098;

/// <summary>An option that is either tapped or dragged, whatever kind of game it is in.</summary>
public sealed class GP_Game_098_InteractionManager : InteractionManager
{
    public bool isTapObj;

    /// <summary>Where the letter belongs.</summary>
    public SceneObject? Setting { get; init; }

    /// <summary>The gems light the fairy's way home, so they may as well be given to her, or put there.</summary>
    public IReadOnlyList<SceneObject> Takers { get; init; } = [];

    protected override bool IsDraggable => !isTapObj;

    protected override SceneObject? FindDropZone() =>
        Takers.Any(taker => taker.IsPulledOnto()) ? Setting : base.FindDropZone();
}
