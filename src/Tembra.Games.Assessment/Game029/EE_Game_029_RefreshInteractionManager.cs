namespace Tembra.Games.Assessment.Game029;

/// <summary>An option that is let go on the nearest place that it touches.</summary>
public sealed class EE_Game_029_RefreshInteractionManager : GameOption<EE_Game_029_RefreshChallengeController>
{
    protected override SceneObject? FindDropZone() =>
        Game.Places.Where(Touches).MinBy(place => Vector2.DistanceSquared(place.Position, Owner.Position));
}
