using Tembra.Games.Sets.ShownAnswers;

namespace Tembra.Games.Sets.Pencils;

/// <summary>
/// Who touches just the cubes under a pencil, and none beyond its tip, has measured it. At first she may still look for the
/// number. If she is asked again and counts them once more, that is her answer.
/// </summary>
public sealed class CountedCubes(StagedRound round, SpriteRenderer pencil)
{
    /// <summary>Seconds after which another touch begins anew.</summary>
    private const double LongestGap = 2;

    private readonly HashSet<int> counted = [];
    private double last;

    /// <param name="pencils">By round, the picture of each with its cubes.</param>
    public static void Allow(Stage stage, SpriteRenderer[][] pencils)
    {
        foreach (var (round, pencil) in stage.Rounds.Zip(pencils))
            round.Group.Add(ShownAnswer.Of(stage, round, new CountedCubes(round, pencil[0]).AreCountedOut));
    }

    /// <summary>Asked at each touch.</summary>
    private bool AreCountedOut()
    {
        if (!Pointer.WentUp)
            return false;
        var (place, length) = (pencil.Bounds, (int)round.Right.Choice.Value);
        if (Clock.Time - last > LongestGap || !place.Contains(Pointer.Position))
            counted.Clear();
        last = Clock.Time;
        if (place.Contains(Pointer.Position))
            counted.Add(
                MeasureWithCubes.CubeAt(round.Lesson.Shown[0], (Pointer.Position.X - place.Min.X) / place.Width)
            );
        return round.IsAskedAgain && counted.SetEquals(Enumerable.Range(0, length));
    }
}
