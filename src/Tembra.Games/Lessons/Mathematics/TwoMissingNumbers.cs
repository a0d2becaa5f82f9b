using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child fills two gaps in four numbers that count up. The right answers come in the order of the gaps.</summary>
/// <param name="sometimesThree">The third round, and every second one after it, has three gaps.</param>
public sealed class TwoMissingNumbers(int level, bool sometimesThree = false) : Lesson(Strand.Comparing, level)
{
    private const int Length = 4;

    /// <summary>The first number is always there to count on from.</summary>
    private static readonly int[][] Gaps =
    [
        [2, 3],
        [1, 3],
        [1, 2],
    ];

    public override Line Title => new($"Numbers in order, to {Most}", $"Números en orden, hasta {Most}");
    public override Line Invitation => new("Let's put the numbers in order!", "¡Vamos a ordenar los números!");
    private int Most => ByLevel(8, 10, 15, 20);

    protected override Round MakeRound(Dealer dealer)
    {
        int[] row = [.. Enumerable.Range(dealer.Rising(1, Most - Length + 1), Length)];
        var hasThree = sometimesThree && dealer.Index > 0 && dealer.Index % 2 == 0;
        int[] gaps = hasThree ? [1, 2, 3] : Gaps[dealer.Index % Gaps.Length];
        var countOn = Says($"Start at {English(row[0])}, and keep counting.", $"Cuenta desde el {Spanish(row[0])}.");
        return new()
        {
            Question = hasThree
                ? new("Which three numbers are missing?", "¿Qué tres números faltan?")
                : new("Which two numbers are missing?", "¿Qué dos números faltan?"),
            Hint = countOn,
            Explanation = Line.Join(row.Select(number => Says($"{English(number)}.", $"{Spanish(number)}."))),
            Reminder = countOn,
            Shown = [.. row.Select((number, place) => gaps.Contains(place) ? Choices.Gap : Lettering.Of(number))],
            Right = [.. gaps.Select(gap => Choices.Numeral(row[gap]))],
            Wrong = [.. dealer.Some(Enumerable.Range(1, Most).Except(row)).Select(Choices.Numeral)],
        };
    }
}
