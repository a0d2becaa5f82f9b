using Tembra.Games.Sets.ShownAnswers;

namespace Tembra.Games.Sets.Pencils;

public static class CountedCubes
{
    /// <summary>Who counts just the cubes under a pencil, and none beyond its tip, has measured it.</summary>
    /// <param name="pencils">By round, the picture of each with its cubes.</param>
    public static void Allow(Stage stage, SpriteRenderer[][] pencils)
    {
        foreach (var (round, pencil) in stage.Rounds.Zip(pencils))
            CountedInPicture.Allow(
                stage,
                round,
                pencil[0],
                part => MeasureWithCubes.CubeAt(round.Lesson.Shown[0], part)
            );
    }
}
