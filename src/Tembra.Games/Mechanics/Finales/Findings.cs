namespace Tembra.Games.Mechanics;

/// <summary>What the child has found in the course of a game, for the ending to show.</summary>
public static class Findings
{
    /// <summary>All right answers as they were offered, each once, and numbers in their order.</summary>
    public static IEnumerable<Sprite> Found(this Stage stage) =>
        stage
            .Rounds.DistinctBy(round => round.Right.Choice.Value)
            .OrderBy(round => round.Right.Choice.Value as int? ?? 0)
            .Select(round => round.Answer);

    /// <summary>
    /// The right numbers in their order, on holders that they were not offered on, and all equally large.
    /// </summary>
    public static IEnumerable<Sprite> NumbersFound(this Stage stage, Func<Hue, Holder> holder)
    {
        var numbers = stage.Rounds.Select(round => round.Lesson.Right[0]).DistinctBy(number => number.Value);
        return Mounting
            .All(
                [.. numbers.OrderBy(number => number.Value).Select(number => number.Picture)],
                place => holder(Hue.At(place))
            )
            .Select(number => number.Whole);
    }
}
