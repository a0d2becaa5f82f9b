namespace Tembra.Games.Sets.RowsBefore;

/// <summary>For games that have one row put right after the other, and still show the last at the farewell.</summary>
public static class RowsOnTheGround
{
    /// <summary>From those at the back to those in front.</summary>
    public const float Depth = 1.2f;

    /// <summary>Lays out the rows before the last on the ground, two side by side.</summary>
    /// <param name="size">Of a row.</param>
    /// <param name="step">From one to the one beside it.</param>
    /// <param name="level">Of those at the back.</param>
    public static void LaysOut(
        this Stage stage,
        IEnumerable<Sprite[]> rows,
        float size,
        float step,
        float level = -2.75f
    )
    {
        foreach (var (line, pair) in rows.Select(row => Groups.Line(row)).Chunk(2).Index())
            stage.Reunites(pair, level - Depth * line, step, size);
    }

    /// <summary>The same for rows of numbers on one holder, each with its gap closed.</summary>
    public static void LaysOutMended(this Stage stage, Holder holder, float size, float step) =>
        stage.LaysOut(
            stage
                .Rounds.SkipLast(1)
                .Select(round =>
                    Mounting
                        .All(
                            [
                                .. round.Lesson.Shown.Select(number =>
                                    number.Name == Choices.Gap.Name ? round.Lesson.Right[0].Picture : number
                                ),
                            ],
                            _ => holder
                        )
                        .Select(number => number.Whole)
                        .ToArray()
                ),
            size,
            step
        );
}
