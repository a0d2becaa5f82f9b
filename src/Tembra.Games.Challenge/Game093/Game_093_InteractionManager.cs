namespace Tembra.Games.Challenge.Game093;

/// <summary>An animal that may also go to the real land or water around the pictures of them.</summary>
public sealed class Game_093_InteractionManager : InteractionManager
{
    public required SceneObject Outdoors { get; init; }

    /// <summary>Its wagon stands still.</summary>
    protected override bool IsDraggable => base.IsDraggable && Owner.Parent?.Get<TransformAnimation>() is null;

    protected override SceneObject? FindDropZone()
    {
        var zone = base.FindDropZone();
        var isOnPicture = zone?.Get<HitArea>()?.Contains(Pointer.Position) == true;
        return Outdoors.IsPulledOnto() && !isOnPicture ? Option!.targetObjData[0].targetObject : zone;
    }
}
