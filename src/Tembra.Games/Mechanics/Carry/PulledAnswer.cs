namespace Tembra.Games.Mechanics;

/// <summary>
/// An answer that is tapped, and then goes to its place by itself. A child may as well pull it there.
/// </summary>
public sealed class PulledAnswer : Component
{
    private SceneObject[] places = [];

    /// <param name="places">Where the answers of the round seem to belong.</param>
    public static void Allow(StagedRound round, params SceneObject[] places)
    {
        foreach (var answer in round.Options.Select(option => option.Object))
        {
            var pulled = answer.Get<PulledAnswer>() ?? answer.Add(new PulledAnswer());
            round.Prepare(() => pulled.places = places);
        }
    }

    protected override void OnRelease()
    {
        if (!Pointer.IsTap && Array.Exists(places, IsUnderFinger))
            Owner.Require<InteractionManager>().Tap();
    }

    private static bool IsUnderFinger(SceneObject place) =>
        place.IsActive && place.Require<SpriteRenderer>().Bounds.Contains(Pointer.Position);
}
