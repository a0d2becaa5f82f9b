namespace Tembra.Games.Sets.Matches;

public static class Match
{
    /// <summary>
    /// The picture that a round asked about and what goes with it, both as large as a square allows.
    /// </summary>
    public static Sprite Matched(this StagedRound round)
    {
        var (asked, found) = (round.Lesson.Shown[0], round.Right.Choice.Picture);
        return Composed.Painted(
            $"{asked.Name} and {found.Name}",
            200,
            200,
            canvas =>
            {
                canvas.DrawFitted(asked, Composed.Around(-45, -42, 108, 108));
                canvas.DrawFitted(found, Composed.Around(45, 42, 108, 108));
            }
        );
    }
}
