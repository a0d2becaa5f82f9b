/*
 * Builds rounds in which the child picks the group with more, or with fewer, of one thing.
 * MakeRound deals the two counts first, then lets the parity of the round's index decide which of
 * them is right, and the wording follows from that choice. The level sets the ceiling Most, from
 * which the range of both counts is worked out with WidestGap.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child compares two groups of up to twenty, which lie in rows of five. There is one wrong answer.</summary>
public sealed class LargerGroups(int level, Thing? subject = null) : Lesson(Strand.Comparing, level)
{
    private const int WidestGap = 5;

    public override int Months => ByLevel(53, 56, 60, 64);
    public override IReadOnlyList<Lesson> After => [new MoreOrFewer(level: 3)];
    public override Line Title => new($"More and fewer, to {Most}", $"Más y menos, hasta {Most}");
    public override Line Invitation => new("Let's compare groups!", "¡Vamos a comparar grupos!");
    private int Most => ByLevel(14, 16, 18, 20);

    protected override Round MakeRound(Dealer dealer)
    {
        var thing = dealer.Counter(subject);
        // Stopping WidestGap short of Most leaves room for the widest gap: at level 1 this deals 4
        // to 9, so that the larger group has at most 9 + 5 = 14.
        var smaller = dealer.Rising(Most - 2 * WidestGap, Most - WidestGap);
        var larger = smaller + dealer.Between(2, WidestGap);
        // Even rounds ask for more and odd ones for fewer. With 7 and 10, an odd round makes 7
        // right, and the explanation calls it less than 10.
        var (right, wrong, english, spanish) =
            dealer.Index % 2 == 0 ? (larger, smaller, "more", "más") : (smaller, larger, "fewer", "menos");
        return new()
        {
            Question = Says(
                $"Which group has {english} {thing.English.Plural}?",
                $"¿Qué grupo tiene {spanish} {thing.Spanish.Plural}?"
            ),
            Hint = new("Compare them row by row.", "Compáralos fila por fila."),
            Explanation = Says(
                $"{English(right)} is {(right > wrong ? "more" : "less")} than {English(wrong)}.",
                $"{Spanish(right)} es {spanish} que {Spanish(wrong)}."
            ),
            Reminder = Says($"The other group has {english}.", $"El otro grupo tiene {spanish}."),
            Right = [Choices.Amount(right, Groups.Rows(thing, right))],
            Wrong = [Choices.Amount(wrong, Groups.Rows(thing, wrong))],
        };
    }
}
