namespace Tembra.Games.Kit.Footings;

/// <summary>
/// Plants what holds furniture up beside the answers and not behind them, where it can be seen to stand.
/// </summary>
internal static class Legroom
{
    /// <summary>Two feet nearer to the middle than this part of what they carry would look unsteady.</summary>
    private const float Narrowest = 0.18f;

    private const float Step = 0.1f;

    /// <summary>How much more of the feet has to show for them to leave their usual places.</summary>
    private const float WorthMoving = 0.12f;

    /// <summary>
    /// Moves the posts of boards and the legs of shelves to where the answers of all rounds leave them room.
    /// </summary>
    public static void Make(Stage stage)
    {
        Bounds[] answers =
        [
            .. stage
                .Rounds.SelectMany(round => round.Options)
                .Where(option => option.Look is not null)
                .Select(option => new Bounds(
                    option.Home + option.Look!.Whole.Bounds.Min,
                    option.Home + option.Look.Whole.Bounds.Max
                ))
                .Distinct(),
        ];
        foreach (var board in stage.Play.GetAllInChildren<BoardPosts>(includeInactive: true))
            board.Answers = answers;
        foreach (var shelf in stage.Play.GetAllInChildren<StandingShelf>(includeInactive: true))
            shelf.MakeRoomFor(answers);
    }

    /// <summary>
    /// How far from the middle two feet can be seen best, or nothing if their usual places are as good.
    /// </summary>
    /// <param name="middle">The point on the ground between them.</param>
    /// <param name="width">Of what they carry.</param>
    /// <param name="usual">Where they would be, from the middle.</param>
    public static float? Find(
        IEnumerable<Bounds> answers,
        Vector2 middle,
        float width,
        float foot,
        params float[] usual
    )
    {
        var inFront = answers.Where(box => box.Min.Y < middle.Y && box.Max.Y > middle.Y).ToList();
        var covered = usual.Sum(Covered);
        if (covered < WorthMoving)
            return null;

        var (nearest, farthest) = (Narrowest * width, (width - foot) / 2);
        var best = Enumerable
            .Range(0, Math.Max(1, (int)((farthest - nearest) / Step)))
            .Select(step => farthest - step * Step)
            .MinBy(apart => MathF.Round(Covered(apart) + Covered(-apart), 1));
        return Covered(best) + Covered(-best) < covered - WorthMoving ? best : null;

        float Covered(float x) =>
            inFront
                .Select(box =>
                    Math.Min(box.Max.X, middle.X + x + foot / 2) - Math.Max(box.Min.X, middle.X + x - foot / 2)
                )
                .Append(0)
                .Max();
    }
}
