/*
 * Shows four numbers in a row with two left out, and asks for the missing ones. MakeRound deals
 * the start of the row and takes the gap places from Gaps by round index; the same places then
 * decide what is hidden and which numerals are right.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child fills two gaps in four numbers that count up. The right answers come in the order of the gaps.
/// </summary>
public sealed class TwoMissingNumbers(int level) : Lesson(Strand.Comparing, level)
{
    /// <summary>
    /// Places in Gaps count from 0 and must stay below this.
    /// </summary>
    private const int Length = 4;

    /// <summary>The first number is always there to count on from.</summary>
    private static readonly int[][] Gaps =
    [
        [2, 3],
        [1, 3],
        [1, 2],
    ];

    public override int Months => ByLevel(59, 62, 65, 69);
    public override IReadOnlyList<Lesson> After => [new MissingNumber(level: 2)];
    public override Line Title => new($"Numbers in order, to {Most}", $"Números en orden, hasta {Most}");
    public override Line Invitation => new("Let's put the numbers in order!", "¡Vamos a ordenar los números!");
    private int Most => ByLevel(8, 10, 15, 20);

    protected override Round MakeRound(Dealer dealer)
    {
        // The highest start leaves room for the whole row: at level 4 it is 17, which gives 17 to
        // 20.
        int[] row = [.. Enumerable.Range(dealer.Rising(1, Most - Length + 1), Length)];
        // The three pairs of gaps take turns. With a row from 5 to 8 and gaps at 1 and 3, the
        // child sees 5, a gap, 7, a gap, and the right answers are 6 and 8. Each pair is listed in
        // rising order because the answers follow it.
        var gaps = Gaps[dealer.Index % Gaps.Length];
        var countOn = Says($"Start at {English(row[0])}, and keep counting.", $"Cuenta desde el {Spanish(row[0])}.");
        return new()
        {
            Question = new("What number goes in each empty place?", "¿Qué número va en cada lugar vacío?"),
            Hint = countOn,
            Explanation = Line.Join(row.Select(number => Says($"{English(number)}.", $"{Spanish(number)}."))),
            Reminder = countOn,
            Shown = [.. row.Select((number, place) => gaps.Contains(place) ? Choices.Gap : Lettering.Of(number))],
            Right = [.. gaps.Select(gap => Choices.Numeral(row[gap]))],
            Wrong = [.. dealer.Some(Enumerable.Range(1, Most).Except(row)).Select(Choices.Numeral)],
        };
    }
}
