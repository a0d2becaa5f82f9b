namespace Tembra.Games.Mechanics;

/// <summary>
/// An answer that is tapped, and then goes to its place by itself. A child may as well pull it there.
/// </summary>
internal sealed class PulledAnswer : Component
{
    private IReadOnlyList<SceneObject> places = [];

    public static void Allow(StagedRound round)
    {
        foreach (var answer in round.Options.Select(option => option.Object))
        {
            var pulled = answer.Get<PulledAnswer>() ?? answer.Add(new PulledAnswer());
            round.Prepare(() => pulled.places = round.AlsoPulledTo);
        }
    }

    protected override void OnRelease()
    {
        if (places.Any(Pulling.IsPulledOnto))
            Get<InteractionManager>()?.Tap();
    }
}

public static class Pulling
{
    /// <summary>Whether what is let go now has been pulled here, and not just tapped.</summary>
    public static bool IsPulledOnto(this SceneObject place) =>
        !Pointer.IsTap && place.IsActive && place.Get<SpriteRenderer>()?.Bounds.Contains(Pointer.Position) == true;
}
