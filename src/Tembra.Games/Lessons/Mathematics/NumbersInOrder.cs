/*
 * Asks for a run of consecutive numbers to be picked in order. MakeRound lets the dealer choose
 * where the run starts, and the question, explanation and right answers all read the same row,
 * while the wrong numerals come from the rest of 1 to Most.
 */
using Tembra.Art.Speech;
using Tembra.Art.Things;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child puts numbers, three unless told otherwise, in counting order. The right answers are in that order.</summary>
public sealed class NumbersInOrder(int level, int length = 3) : Lesson(Strand.Comparing, level)
{
    public override int Months => ByLevel(54, 56, 63, 66);
    public override IReadOnlyList<Lesson> After => [new MissingNumber(level: 1)];
    public override Line Title => new($"Ordering numbers to {Most}", $"Ordenar números hasta el {Most}");

    public override Line Invitation => new("Let's put numbers in order!", "¡Vamos a ordenar números!");

    private int Most => ByLevel(6, 9, 15, 20);

    protected override Round MakeRound(Dealer dealer)
    {
        // The highest start leaves room for the whole run: with Most 6 and length 3 it is 4,
        // giving 4, 5, 6. The length must be at least 1, as row[0] is read, and short enough that
        // this limit does not fall below the level's lowest start.
        int[] row = [.. Enumerable.Range(dealer.Rising(ByLevel(1, 1, 6, 10), Most - length + 1), length)];
        return new()
        {
            Question = Says(
                $"Start with {English(row[0])}, and keep counting.",
                $"Empieza con el {Spanish(row[0])} y sigue contando."
            ),
            Hint = new("The smallest number comes first.", "El número más pequeño va primero."),
            Explanation = Says(
                $"We count {string.Join(", ", row.Select(English))}.",
                $"Contamos {string.Join(", ", row.Select(Spanish))}."
            ),
            Reminder = new("Look for the smallest number that is left.", "Busca el número más pequeño que queda."),
            Right = [.. row.Select(Choices.Numeral)],
            Wrong = [.. dealer.Some(Enumerable.Range(1, Most).Except(row)).Select(Choices.Numeral)],
        };
    }
}
