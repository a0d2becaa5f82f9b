/*
 * Shows two groups of fruit of different sizes and asks which has more or, at times, fewer.
 * MakeRound fixes the counts first, keeps the groups in the order in which they are shown and
 * named, and ranks a copy of them so that the first is the right answer and the second the wrong
 * one.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child sees two kinds of fruit, and tells of which there are more, or fewer. There is one wrong answer.
/// </summary>
public sealed class SortAndCompare(int level) : Lesson(Strand.Comparing, level)
{
    public const int Most = 5;

    private static readonly (Thing, Thing)[] Pairs = [(Apple, Pear), (Lemon, Peach), (Orange, Pear), (Apple, Lemon)];

    public override int Months => ByLevel(43, 47, 51, 55);
    public override IReadOnlyList<Lesson> After => [new CompareGroups(level: 1)];
    public override Line Title => new("Sorting to compare", "Clasificar para comparar");
    public override Line Invitation => new("Let's compare groups!", "¡Vamos a comparar grupos!");

    protected override Round MakeRound(Dealer dealer)
    {
        var (one, other) = Pairs[dealer.Index % Pairs.Length];
        // The larger count lies between 2 and 4 at level 1, and between 4 and 5 at level 4.
        var larger = dealer.Rising(ByLevel(2, 3, 3, 4), ByLevel(4, 4, Most, Most));
        // The smaller count stops at larger - 1, so there is never a tie. The larger one must
        // start above the lower bound: at level 2 it is at least 3, which leaves 2. Shuffling
        // decides which fruit gets more.
        var counts = dealer.Shuffled([larger, dealer.Between(Level == 1 ? 1 : 2, larger - 1)]);
        Quantity[] groups = [new(one, counts[0]), new(other, counts[1])];
        var (sign, english, spanish) = Level > 2 && dealer.Index % 2 == 1 ? (1, "fewer", "menos") : (-1, "more", "más");
        // The sign turns one ascending sort into both rankings. With counts 4 and 2, "more" sorts
        // by -4 and -2 and puts 4 first; "fewer" sorts by 4 and 2 and puts 2 first.
        var ranked = groups.OrderBy(group => sign * group.Count).ToArray();
        return new()
        {
            Question = Says(
                $"Are there {english} {one.English.Plural} or {english} {other.English.Plural}?",
                $"¿Hay {spanish} {one.Spanish.Plural} o {spanish} {other.Spanish.Plural}?"
            ),
            Hint = new("Count each kind.", "Cuenta cada grupo."),
            Explanation = Says(
                $"{English(ranked[0].Count)} is {(sign < 0 ? "more" : "less")} than {English(ranked[1].Count)}.",
                $"{Spanish(ranked[0].Count)} es {spanish} que {Spanish(ranked[1].Count)}."
            ),
            Reminder = Says($"The other group has {english}.", $"El otro grupo tiene {spanish}."),
            Shown = [.. groups.Select(group => Groups.Rows(group.Thing, group.Count))],
            Quantities = groups,
            Right = [Kind(ranked[0])],
            Wrong = [Kind(ranked[1])],
        };
    }

    private static Choice Kind(Quantity group) => new(group.Thing, group.Thing, ThereAre(group.Count, group.Thing));
}
