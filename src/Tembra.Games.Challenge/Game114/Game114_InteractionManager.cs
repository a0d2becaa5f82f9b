namespace Tembra.Games.Challenge.Game114;

/// <summary>Whoever brings the right animal to somebody has found it, too, and it walks on to the platform.</summary>
public sealed class Game114_InteractionManager : InteractionManager
{
    protected override SceneObject? FindDropZone() =>
        Option is { IsCorrect: true } found && StageCharacter.At(Pointer.Position) is not null
            ? found.targetObjData[0].targetObject
            : base.FindDropZone();
}
