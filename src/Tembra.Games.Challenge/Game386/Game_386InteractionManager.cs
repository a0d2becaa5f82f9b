namespace Tembra.Games.Challenge.Game386;

/// <summary>An option that is lit while it is carried.</summary>
public sealed class Game_386InteractionManager : InteractionManager
{
    private SceneObject Glow => field ??= Owner.Highlight();

    protected override void OnLateUpdate() => Glow.Active = shouldMove;

    /// <summary>A full plate takes nothing from the free one beside it.</summary>
    protected override SceneObject? FindDropZone()
    {
        var full = challengeControllerInstance
            .Options.SelectMany(option => option.targetObjData)
            .Where(target => target is { isCorrectTarget: true, spriteObject.Active: true })
            .Select(target => target.targetObject);
        return Option
            ?.targetObjData.Select(target => target.targetObject)
            .Except(full)
            .Where(Touches)
            .MinBy(plate => Vector2.DistanceSquared(plate!.Position, Owner.Position));
    }
}
