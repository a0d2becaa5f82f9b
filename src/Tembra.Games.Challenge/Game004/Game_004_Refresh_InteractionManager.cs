/*
 * Lets a thing be dropped anywhere on the suitcase, and hides its shadow from pick-up until a drop
 * that finds no target.
 */
namespace Tembra.Games.Challenge.Game004;

/// <summary>An option whose shadow is hidden while it is held.</summary>
public sealed class Game_004_Refresh_InteractionManager : GameOption<Game_004_Refresh_ChallengeController>
{
    protected override void PickUp()
    {
        Owner.HomeShadow().Active = false;
        base.PickUp();
    }

    /// <summary>
    /// Squared distance gives the same order as distance. The result is null off the suitcase or
    /// when no target is active.
    /// </summary>
    protected override SceneObject? FindDropZone() =>
        Touches(Game.suitcase)
            ? Option!
                .targetObjData.Select(target => target.targetObject!)
                .Where(target => target.Active)
                .MinBy(target => Vector2.DistanceSquared(target.Position, Owner.Position))
            : null;

    protected override void Drop(SceneObject? zone)
    {
        Owner.HomeShadow().Active = zone is null;
        base.Drop(zone);
    }
}
