/*
 * Hides a tub's shadow when it is picked up. The controller shows it again through CastShadow once
 * the tub stands, so each tub needs a part named Shadow.
 */
namespace Tembra.Games.Guided.Game386;

/// <summary>A tub. Its shadow is hidden while it is carried.</summary>
public sealed class GP_Game_386InteractionManager : GameOption<GP_Game_386ChallengeController>
{
    public const string Shadow = "Shadow";

    public static void CastShadow(SceneObject tub, bool isStanding) => tub.Part(Shadow).Active = isStanding;

    protected override void PickUp()
    {
        CastShadow(Owner, false);
        base.PickUp();
    }

    protected override void Drop(SceneObject? zone)
    {
        // The size from before the drag is restored before the base handles the drop, whether or
        // not a zone was hit.
        Owner.Scale = effectManagerInstance.initialObjScale;
        base.Drop(zone);
    }
}
