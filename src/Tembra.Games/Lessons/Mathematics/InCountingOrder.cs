/*
 * Two lessons in which a child puts consecutive numbers in a row, one with numerals and one with
 * dice. Each MakeRound picks a first number, builds the row upwards from it, and gives the right
 * choices in that order with IsInOrder set, so the order of the array is itself the answer. The
 * base class supplies their strand and the sentence that counts the finished row.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child lays a row in counting order. The right answers come in that order.</summary>
public abstract class InCountingOrder(int level) : Lesson(Strand.Comparing, level)
{
    protected static Line WeCount(int[] row) =>
        Says(
            $"We count {string.Join(", ", row.Select(English))}.",
            $"Contamos {string.Join(", ", row.Select(Spanish))}."
        );
}

/// <summary>Three numerals, unless told otherwise, among others that do not belong.</summary>
public sealed class OrderNumerals(int level, int length = 3) : InCountingOrder(level)
{
    public override int Months => ByLevel(54, 56, 63, 66);
    public override IReadOnlyList<Lesson> After => [new MissingNumber(level: 1)];
    public override Line Title => new($"Ordering numbers to {Most}", $"Ordenar números hasta el {Most}");

    public override Line Invitation => new("Let's put numbers in order!", "¡Vamos a ordenar números!");

    private int Most => ByLevel(6, 9, 15, 20);

    protected override Round MakeRound(Dealer dealer)
    {
        // The latest start leaves space for the whole row: to 6 with three numerals it is 4,
        // giving 4, 5, 6. A longer row lowers it, and it must not fall below the earliest start,
        // so a row can have at most 6 numerals at level 1, 9 at level 2, 10 at level 3 and 11 at
        // level 4.
        int[] row = [.. Enumerable.Range(dealer.Rising(ByLevel(1, 1, 6, 10), Most - length + 1), length)];
        return new()
        {
            Question = Says(
                $"Start with {English(row[0])}, and keep counting.",
                $"Empieza con el {Spanish(row[0])} y sigue contando."
            ),
            Hint = new("The smallest number comes first.", "El número más pequeño va primero."),
            Explanation = WeCount(row),
            Reminder = new("Look for the smallest number that is left.", "Busca el número más pequeño que queda."),
            IsInOrder = true,
            Right = [.. row.Select(Choices.Numeral)],
            Wrong = [.. dealer.Some(Enumerable.Range(1, Most).Except(row)).Select(Choices.Numeral)],
        };
    }
}

/// <summary>Five dice.</summary>
public sealed class OrderDots(int level) : InCountingOrder(level)
{
    public const int Length = 5;

    public override int Months => ByLevel(50, 54, 58, 60);
    public override IReadOnlyList<Lesson> After => [new QuickLook(level: 2)];
    public override Line Title =>
        new($"Amounts in order, to {LastStart + Length - 1}", $"Cantidades en orden, hasta {LastStart + Length - 1}");
    public override Line Invitation => new("Let's put the dots in order!", "¡Vamos a poner los puntos en orden!");
    /// <summary>
    /// The first die of the row goes no higher than this, so the last one has at most 6, 7, 8 or 9
    /// dots by level.
    /// </summary>
    private int LastStart => ByLevel(2, 3, 4, 5);

    protected override Round MakeRound(Dealer dealer)
    {
        // The start also decides the one wrong die. It is the amount just before the row, as 2 for
        // 3 to 7, but a row from 1 takes 6 instead, since a die with no dots would come before it.
        var first = dealer.Rising(1, LastStart);
        int[] row = [.. Enumerable.Range(first, Length)];
        return new()
        {
            Question = Says(
                $"Put them in order. Start with {English(first)}.",
                $"Ponlos en orden. Empieza con el {Spanish(first)}."
            ),
            Hint = new("Each time, look for one more dot.", "Cada vez, busca el que tenga un punto más."),
            Explanation = WeCount(row),
            Reminder = new(
                "Fill the first empty place, and count the dots.",
                "Llena el primer lugar vacío y cuenta los puntos."
            ),
            IsInOrder = true,
            Right = [.. row.Select(Die)],
            Wrong = [Die(first == 1 ? first + Length : first - 1)],
        };
    }

    /// <summary>
    /// Right and wrong dice both come from here, with amounts from 1 to 9.
    /// </summary>
    private static Choice Die(int dots) => Choices.Amount(dots, Groups.Dice(dots));
}
