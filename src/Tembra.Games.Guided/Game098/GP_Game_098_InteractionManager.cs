namespace Tembra.Games.Guided.Game098;

/// <summary>An option that is either tapped or dragged, whatever kind of game it is in.</summary>
public sealed class GP_Game_098_InteractionManager : InteractionManager
{
    public bool isTapObj;

    protected override bool IsDraggable => !isTapObj;
}
