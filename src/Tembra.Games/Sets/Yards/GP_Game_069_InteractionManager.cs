namespace Tembra.Games.Sets.Yards;

/// <summary>
/// An animal that moves in. The roof reaches as far as the tree, and whoever is let go where both are is in the right place.
/// </summary>
public sealed class GP_Game_069_InteractionManager : InteractionManager
{
    protected override SceneObject? FindDropZone() =>
        Option
            ?.targetObjData.FirstOrDefault(target =>
                target.isCorrectTarget && target.targetObject!.Require<Collider>().Contains(Owner.Position)
            )
            ?.targetObject
        ?? base.FindDropZone();
}
