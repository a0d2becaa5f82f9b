namespace Tembra.Games.Guided.Game121;

/// <summary>
/// An option that touches both baskets goes into the nearer one, or the right one if neither is nearer.
/// </summary>
public sealed class GP_Game_121_InteractionManager : InteractionManager
{
    public required Collider lBasketCollider;
    public required Collider rBasketCollider;

    protected override SceneObject? FindDropZone() =>
        ((Collider[])[rBasketCollider, lBasketCollider])
            .Where(basket => Touches(basket.Owner))
            .MinBy(basket => Vector2.DistanceSquared(basket.Bounds.Center, Owner.Position))
            ?.Owner;
}
