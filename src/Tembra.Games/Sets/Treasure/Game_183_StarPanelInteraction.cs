namespace Tembra.Games.Sets.Treasure;

/// <summary>The star that shows an example to a child whose row was no pattern.</summary>
public sealed class Game_183_StarPanelInteraction : Tappable
{
    /// <summary>Among the treasures. Who is told to tap the star may well tap these.</summary>
    public required IReadOnlyList<SceneObject> Starfish { get; init; }

    protected override void Act() => World.Find<Game_183_ChallengeController>()!.OnStarPanelClick(Owner);

    protected override void OnUpdate()
    {
        if (
            Pointer.WentUp
            && Get<Collider>() is { Enabled: true }
            && Pointer.LastTarget is { } touched
            && Starfish.Contains(touched)
            && Pointer.ObjectAt(Pointer.StagePosition) == touched
        )
            Tap();
    }
}
