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

    /// <summary>What is to be poured into it in the end may as well be brought to it at once.</summary>
    public SceneObject? Flask { get; set; }

    protected override bool IsDraggable => objInteractionType == InteractionType.DragObj;

    protected override void Drop(SceneObject? zone) =>
        base.Drop(zone ?? (Flask?.IsPulledOnto() == true ? Option!.targetObjData[0].targetObject : null));
}
