/*
 * Makes a run of five neighbouring amounts, each shown as dice, and adds one die that does not
 * belong. The right choices keep the order of the run, which is the order in which they are to be
 * placed.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child puts five dice in counting order. The right answers come in that order.</summary>
public sealed class CountingOrder(int level) : Lesson(Strand.Comparing, level)
{
    public const int Length = 5;

    public override int Months => ByLevel(50, 54, 58, 60);
    public override IReadOnlyList<Lesson> After => [new QuickLook(level: 2)];
    public override Line Title =>
        new($"Amounts in order, to {LastStart + Length - 1}", $"Cantidades en orden, hasta {LastStart + Length - 1}");
    public override Line Invitation => new("Let's put the dots in order!", "¡Vamos a poner los puntos en orden!");
    /// <summary>
    /// The last start sets the top of the longest run: 2 to 5 here gives 6 to 9, as the title says.
    /// </summary>
    private int LastStart => ByLevel(2, 3, 4, 5);

    protected override Round MakeRound(Dealer dealer)
    {
        // A start of 3 gives 3 to 7 and the wrong die 2. A start of 1 has no die below it, so the
        // wrong one is 6, just past the end.
        var first = dealer.Rising(1, LastStart);
        int[] row = [.. Enumerable.Range(first, Length)];
        return new()
        {
            Question = Says(
                $"Put them in order. Start with {English(first)}.",
                $"Ponlos en orden. Empieza con el {Spanish(first)}."
            ),
            Hint = new("Each time, look for one more dot.", "Busca cada vez un punto más."),
            Explanation = Says(
                $"We count {string.Join(", ", row.Select(English))}.",
                $"Contamos {string.Join(", ", row.Select(Spanish))}."
            ),
            Reminder = new(
                "Fill the first empty place, and count the dots.",
                "Llena el primer lugar vacío y cuenta los puntos."
            ),
            Right = [.. row.Select(Die)],
            Wrong = [Die(first == 1 ? first + Length : first - 1)],
        };
    }

    private static Choice Die(int dots) => Choices.Amount(dots, Groups.Dice(dots));
}
