namespace Tembra.Games.Challenge.Game157;

/// <summary>
/// A duck that is brought to the house has come home, wherever its door is. On the pond, it is only compared with others.
/// </summary>
public sealed class HomingDuck : InteractionManager
{
    public required SceneObject House { get; init; }

    private SceneObject Door => Option!.targetObjData[0].targetObject!;

    protected override SceneObject? FindDropZone() => Option!.IsCorrect && Touches(House) ? Door : null;

    protected override void Drop(SceneObject? zone) => base.Drop(zone ?? (House.IsPulledOnto() ? Door : null));
}
