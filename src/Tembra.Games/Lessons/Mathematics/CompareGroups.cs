/*
 * Deals two different things with two different counts, and asks which has more or fewer. The
 * groups are dealt first and judged afterwards: a swap decides which is right, while the pictures
 * and the question keep the dealt order. So the right answer may be the first group or the second.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child sees two groups and tells of which thing there are more, or fewer. There is one wrong answer.
/// </summary>
public sealed class CompareGroups(int level, Thing? subject = null) : Lesson(Strand.Comparing, level)
{
    public override int Months => ByLevel(41, 48, 52, 56);
    public override IReadOnlyList<Lesson> After => [new CompareToTen(level: 1)];
    public override Line Title => new($"Comparing two groups, to {Most}", $"Comparar dos grupos, hasta {Most}");
    public override Line Invitation => new("Let's compare groups!", "¡Vamos a comparar grupos!");
    private int Most => ByLevel(5, 6, 9, 10);

    protected override Round MakeRound(Dealer dealer)
    {
        // A null subject lets the dealer pick. A subject that is not countable makes Counter
        // throw.
        var first = dealer.Counter(subject);
        var second = dealer.CounterBesides(first);
        var firstCount = dealer.Rising(1, Most);
        // The counts must differ, since a tie would leave no right answer.
        var secondCount = dealer.NumbersBesides(firstCount, 1, Most)[0];
        // Level 1 asks only for more. Higher levels ask for more in even rounds and for fewer in
        // odd ones.
        var wantsMore = Level == 1 || dealer.Index % 2 == 0;
        var (english, spanish) = wantsMore ? ("more", "más") : ("fewer", "menos");
        (Thing Thing, int Count) right = (first, firstCount),
            wrong = (second, secondCount);
        // The comparison is made before the inequality. With counts 3 and 5, asking for more gives
        // false against true and swaps, so 5 is right; asking for fewer gives false against false,
        // and 3 stays right.
        if (right.Count > wrong.Count != wantsMore)
            (right, wrong) = (wrong, right);

        return new()
        {
            Question = Says(
                $"Are there {english} {first.English.Plural}, or {english} {second.English.Plural}?",
                $"¿Hay {spanish} {first.Spanish.Plural}, o {spanish} {second.Spanish.Plural}?"
            ),
            Hint = new("Count each group, one at a time.", "Cuenta cada grupo."),
            Explanation = Says(
                $"There are {english} {right.Thing.English.Plural}.",
                $"Hay {spanish} {right.Thing.Spanish.Plural}."
            ),
            Reminder =
                ThereAre(right.Count, right.Thing) + Says($"Which group has {english}?", $"¿De qué hay {spanish}?"),
            Shown = [Groups.Of(first, firstCount, Most), Groups.Of(second, secondCount, Most)],
            Quantities = [new(first, firstCount), new(second, secondCount)],
            Right = [Choices.Of(right.Thing)],
            Wrong = [new(wrong.Thing, wrong.Thing, ThereAre(wrong.Count, wrong.Thing))],
        };
    }
}
