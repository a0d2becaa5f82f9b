namespace Tembra.Games.Sets.TakenPlaces;

public static class FreePlaces
{
    /// <summary>The nearest free one of an option's places that it touches.</summary>
    public static SceneObject? FreePlaceUnder(this ChallengeController game, OptionDataContainer option) =>
        option
            .targetObjData.Select(target => target.targetObject!)
            .Where(place => option.interactionObject.Touches(place) && !game.IsTaken(place))
            .MinBy(place => Vector2.DistanceSquared(place.Position, option.interactionObject.Position));

    /// <summary>What belongs there has been brought, and can no longer be touched.</summary>
    private static bool IsTaken(this ChallengeController game, SceneObject place) =>
        game.Options.Any(other =>
            !other.interactionObject.Require<Collider>().Enabled
            && other.targetObjData.Any(target => target.isCorrectTarget && target.targetObject == place)
        );
}
