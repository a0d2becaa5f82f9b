namespace Tembra.Games.Sets.Matches;

public static class Match
{
    /// <summary>
    /// The picture that a round asked about and what goes with it, both as large as a square allows.
    /// </summary>
    /// <param name="isStacked">
    /// Whether a letter or number stands right under its picture, as it must where nothing parts it from the next pair.
    /// </param>
    public static Sprite Matched(this StagedRound round, bool isStacked = false)
    {
        var (asked, found) = (round.Lesson.Shown[0], round.Right.Choice.Picture);
        // A letter's picture has room for its tail, which may reach over the edge.
        var isText = round.Right.Choice.Value is char or int;
        return Composed.Painted(
            $"{asked.Name} {(isStacked ? "over" : "and")} {found.Name}",
            200,
            200,
            canvas =>
            {
                canvas.DrawFitted(asked, Composed.Around(isStacked ? 0 : -45, -42, 108, 108));
                canvas.DrawFitted(
                    found,
                    isStacked ? Composed.Around(0, 52, 118, 118)
                        : isText ? Composed.Around(50, 36, 144, 144)
                        : Composed.Around(45, 42, 108, 108)
                );
            }
        );
    }
}
