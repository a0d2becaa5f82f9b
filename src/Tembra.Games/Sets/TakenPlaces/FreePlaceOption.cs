namespace Tembra.Games.Sets.TakenPlaces;

/// <summary>
/// An option that has a place of its own beside those of others. Let go between two of them, it is meant for the free one.
/// </summary>
public class FreePlaceOption<TGame> : GameOption<TGame>
    where TGame : ChallengeController
{
    protected override SceneObject? FindDropZone() =>
        Option!
            .targetObjData.Select(target => target.targetObject!)
            .Where(place => Touches(place) && !IsTaken(place))
            .MinBy(place => Vector2.DistanceSquared(place.Position, Owner.Position))
        ?? base.FindDropZone();

    /// <summary>What belongs there has been brought, and can no longer be touched.</summary>
    private bool IsTaken(SceneObject place) =>
        Game.Options.Any(other =>
            !other.interactionObject.Require<Collider>().Enabled
            && other.targetObjData.Any(target => target.isCorrectTarget && target.targetObject == place)
        );
}
