/*
 * Shows a whole number and asks for one or two sums that make it. MakeRound draws the whole,
 * splits it for the right answers and takes other totals for the wrong ones. Both sorts of answer
 * are built by Sum, so that the value, the picture and the spoken line agree.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child finds the two sums that make one number. Each right answer's value is its pair of parts.
/// </summary>
/// <param name="singleInRound">The round, from 1, that has only one sum to find.</param>
public sealed class WaysToMake(int level, int singleInRound = 0) : Lesson(Strand.Operations, level)
{
    public override int Months => ByLevel(63, 66, 68, 72);
    public override IReadOnlyList<Lesson> After => [new NumberPairs(level: 1), new Equations(level: 1)];
    public override Line Title => new($"Ways to make numbers to {Most}", $"Maneras de formar hasta el {Most}");

    public override Line Invitation => new("Let's make numbers!", "¡Vamos a formar números!");

    private int Most => ByLevel(6, 7, 9, 10);

    protected override Round MakeRound(Dealer dealer)
    {
        // The lower bound is never under 4, because two different splits need whole / 2 to be at
        // least 2. For 4 the parts are 1 and 2, which give sums such as 3 + 1 and 2 + 2.
        var whole = dealer.Rising(ByLevel(4, 5, 6, 7), Most);
        var isSingle = dealer.Index + 1 == singleInRound;
        // Parts stop at half the whole, so no split comes back mirrored. The first sum leads with
        // its larger part and the second with its smaller: for 6, parts 2 and 1 give 4 + 2 and 1 +
        // 5.
        Choice[] right =
        [
            .. dealer
                .Shuffled(Enumerable.Range(1, whole / 2))
                .Take(isSingle ? 1 : 2)
                .Select((part, way) => way == 0 ? Sum(whole - part, part) : Sum(part, whole - part)),
        ];
        return new()
        {
            Question = isSingle
                ? Says($"Find a way to make {English(whole)}.", $"Busca una suma que dé {Spanish(whole)}.")
                : Says($"Find two ways to make {English(whole)}.", $"Busca dos sumas que den {Spanish(whole)}."),
            Hint = new(
                "Start at the first number, and keep counting.",
                "Empieza en el primer número y sigue contando."
            ),
            Explanation = right.Aggregate(Line.Empty, (said, sum) => said + sum.Naming),
            Reminder = Says($"Look for a way to make {English(whole)}.", $"Busca una suma que dé {Spanish(whole)}."),
            Shown = [Lettering.Of(whole)],
            Right = right,
            Wrong = [.. dealer.NumbersBesides(whole, 2, Most + 1).Select(AnyWayTo)],
        };

        Choice AnyWayTo(int sum)
        {
            // Needs a sum of 2 or more, hence the 2 passed to NumbersBesides: a smaller one could
            // not be split into two parts of at least 1.
            var first = dealer.Between(1, sum - 1);
            return Sum(first, sum - first);
        }
    }

    private static Choice Sum(int first, int second) =>
        new(
            (first, second),
            Lettering.Of($"{first} + {second}"),
            Says(
                $"{English(first)} and {English(second)} make {English(first + second)}.",
                $"{Spanish(first)} más {Spanish(second)} son {Spanish(first + second)}."
            )
        );
}
