namespace Tembra.Games.Sets.TakenPlaces;

/// <summary>
/// An option that has a place of its own beside those of others. Let go between two of them, it is meant for the free one.
/// </summary>
public class FreePlaceOption<TGame> : GameOption<TGame>
    where TGame : ChallengeController
{
    protected override SceneObject? FindDropZone() => Game.FreePlaceUnder(Option!) ?? base.FindDropZone();
}
