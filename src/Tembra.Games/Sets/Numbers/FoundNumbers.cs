namespace Tembra.Games.Sets.Numbers;

/// <summary>The right answers of a game that asks for numbers.</summary>
public static class FoundNumbers
{
    /// <summary>In their order, all written equally large.</summary>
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
