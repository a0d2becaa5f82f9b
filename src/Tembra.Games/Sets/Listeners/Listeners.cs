namespace Tembra.Games.Sets.Listeners;

/// <summary>Animals of the savanna that have come to listen.</summary>
public static class Listeners
{
    private const float Ground = -0.3f;

    /// <summary>Two with the largest ears are there from the start.</summary>
    private static readonly (Thing Animal, float X, float Size)[] First =
    [
        (Pictures.Elephant, -0.5f, 2.1f),
        (Pictures.Rabbit, 0.87f, 0.95f),
    ];

    private static readonly (Thing Animal, float X, float Size)[] Later =
    [
        (Pictures.Zebra, -2.15f, 1.6f),
        (Pictures.Hippo, 2.1f, 1.7f),
        (Pictures.Giraffe, -3.95f, 2.5f),
        (Pictures.Rhino, 3.8f, 1.7f),
        (Pictures.Flamingo, 5, 1.1f),
    ];

    /// <summary>Each right answer brings another one.</summary>
    public static void GathersListeners(this Stage stage)
    {
        foreach (var listener in First)
            Stand(listener);
        stage.Earns(round => Stand(Later[round.Index]), Sounds.Steps);

        SceneObject Stand((Thing Animal, float X, float Size) listener) =>
            stage.Standing(listener.Animal, new Vector2(listener.X, Ground), listener.Size, order: -15);
    }
}
