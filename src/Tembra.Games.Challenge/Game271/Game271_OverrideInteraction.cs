namespace Tembra.Games.Challenge.Game271;

/// <summary>An option that says for itself whether it is dragged or tapped.</summary>
public sealed class Game271_OverrideInteraction : InteractionManager
{
    public enum InteractionType
    {
        DragObj,
        TouchObj,
    }

    public required InteractionType objInteractionType;

    protected override bool IsDraggable => objInteractionType == InteractionType.DragObj;
}
