namespace Tembra.Games.Sets.Safari;

/// <summary>The wild animals of a game on the savanna, side by side once more when it ends.</summary>
public static class Herd
{
    /// <summary>How large they are beside a giraffe.</summary>
    private static readonly Dictionary<Sprite, float> Sizes = new()
    {
        [Pictures.Giraffe] = 1,
        [Pictures.Rhino] = 0.7f,
        [Pictures.Zebra] = 0.65f,
        [Pictures.Leopard] = 0.55f,
        [Pictures.Llama] = 0.55f,
        [Pictures.Flamingo] = 0.45f,
        [Pictures.Iguana] = 0.35f,
    };

    public static void ReunitesAnimals(this Stage stage) =>
        stage.Reunites(
            round => round.Lesson.Told!.Scaled(Sizes[round.Lesson.Told!]),
            level: -2.6f,
            step: 2.05f,
            size: 3.1f,
            isToScale: true
        );
}
