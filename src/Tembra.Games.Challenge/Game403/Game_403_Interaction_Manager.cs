namespace Tembra.Games.Challenge.Game403;

/// <summary>An option that says by itself whether it is tapped or dragged.</summary>
public sealed class Game_403_Interaction_Manager : InteractionManager
{
    public EInteractionType objInteractionType;

    public enum EInteractionType
    {
        Tap,
        DragDrop,
    }

    protected override bool IsDraggable => objInteractionType == EInteractionType.DragDrop;

    public static bool IsDragged(OptionDataContainer option) =>
        option.interactionObject.Require<Game_403_Interaction_Manager>().IsDraggable;
}
