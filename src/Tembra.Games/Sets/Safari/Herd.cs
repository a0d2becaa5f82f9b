using Tembra.Games.Sets.AnimalSizes;

namespace Tembra.Games.Sets.Safari;

/// <summary>The wild animals of a game on the savanna, side by side once more when it ends.</summary>
public static class Herd
{
    public static void ReunitesAnimals(this Stage stage) =>
        stage.Reunites(round => round.Lesson.Told!.ToScale(), level: -2.6f, step: 2.05f, size: 3.1f, isToScale: true);
}
