namespace Tembra.Games.Sets.Yards;

/// <summary>
/// An animal that moves in by the house. The roof reaches as far as the tree, and whoever is let go where both are is in
/// the right place.
/// </summary>
public class YardAnimal : InteractionManager
{
    protected override SceneObject? FindDropZone() =>
        Option
            ?.targetObjData.FirstOrDefault(target =>
                target.isCorrectTarget && target.targetObject!.Require<HitArea>().Contains(Pointer.Position)
            )
            ?.targetObject
        ?? base.FindDropZone();
}
