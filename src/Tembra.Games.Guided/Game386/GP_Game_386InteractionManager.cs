namespace Tembra.Games.Guided.Game386;

/// <summary>A tub. Its child 0, the shadow, is hidden while it is carried.</summary>
public sealed class GP_Game_386InteractionManager : GameOption<GP_Game_386ChallengeController>
{
    protected override void PickUp()
    {
        Owner.Children[0].Active = false;
        base.PickUp();
    }

    protected override void Drop(SceneObject? zone)
    {
        Owner.Scale = effectManagerInstance.initialObjScale;
        base.Drop(zone);
    }
}
