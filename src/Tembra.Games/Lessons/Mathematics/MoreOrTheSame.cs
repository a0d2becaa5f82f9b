/*
 * Builds rounds in which the child says which of two groups has more, or that they are equal.
 * MakeRound deals both counts in every round and then decides by the round's index whether this is
 * a round of equals. That decision changes the explanation, the quantities and whether the round
 * counts as a comparison, while the question and the hint stay the same and so do not give it
 * away.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child compares two groups, which in every third round and in the fifth have just as many.</summary>
public sealed class MoreOrTheSame(int level, Thing? subject = null) : Lesson(Strand.Comparing, level)
{
    public override int Months => ByLevel(48, 52, 56, 60);
    public override IReadOnlyList<Lesson> After => [new CompareGroups(level: 2)];
    public override Line Title => new($"More or the same, to {Most}", $"Más o igual, hasta {Most}");
    public override Line Invitation => new("Let's see which has more!", "¡Vamos a ver dónde hay más!");

    private int Most => ByLevel(4, 5, 6, 9);

    protected override Round MakeRound(Dealer dealer)
    {
        var thing = dealer.Counter(subject);
        // Starting from 2 leaves room for a smaller group of at least one.
        var more = dealer.Rising(2, Most);
        // The smaller group is one or two behind: 5 goes with 3 or 4, and 2 only with 1, where Max
        // keeps the lower end from reaching 0.
        var fewer = dealer.Between(Math.Max(1, more - 2), more - 1);
        // Counted from 0, these are the rounds 2, 4, 5, 8, 11 and so on.
        var isSame = dealer.Index % 3 == 2 || dealer.Index == 4;
        // In a round of equals the quantities hold the same count twice. Both choices are given
        // the larger count as their room, so that the groups are drawn to one measure.
        return new()
        {
            Question = new(
                "Which has more? If they have the same number, choose both.",
                "¿Dónde hay más? Si hay igual, elige los dos."
            ),
            Hint = new("Count each group.", "Cuenta cada grupo."),
            Compares = !isSame,
            Explanation = isSame
                ? new($"Both have {English(more)}. They are equal.", $"Los dos tienen {Spanish(more)}. Son iguales.")
                : Says(
                    $"{English(more)} is more than {English(fewer)}.",
                    $"{Spanish(more)} es más que {Spanish(fewer)}."
                ),
            Reminder = new("Count each group.", "Cuenta cada grupo."),
            Quantities = [new(thing, more), new(thing, isSame ? more : fewer)],
            Right = [Choices.Group(thing, more, more)],
            Wrong = [Choices.Group(thing, fewer, more)],
        };
    }
}
