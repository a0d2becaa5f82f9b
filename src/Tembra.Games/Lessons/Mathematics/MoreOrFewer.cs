/*
 * Builds rounds in which the child picks one of two groups by its size. MakeRound settles whether
 * more or fewer is wanted, deals two different counts up to Most, and only then decides which is
 * right. The question, explanation and reminder are all worded from those results, and both groups
 * are drawn with the same room.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child tells which of two groups of one thing has more, or fewer. There is one wrong answer.</summary>
public sealed class MoreOrFewer(int level, Thing? subject = null) : Lesson(Strand.Comparing, level)
{
    public override int Months => ByLevel(39, 46, 53, 57);
    public override Line Title => new($"More and fewer, to {Most}", $"Más y menos, hasta {Most}");
    public override Line Invitation => new("Let's compare groups!", "¡Vamos a comparar grupos!");
    private int Most => ByLevel(5, 6, 9, 10);

    protected override Round MakeRound(Dealer dealer)
    {
        var thing = dealer.Counter(subject);
        // The first level asks only for more, and the others take turns with fewer, starting with
        // more.
        var wantsMore = Level == 1 || dealer.Index % 2 == 0;
        var (english, spanish) = wantsMore ? ("more", "más") : ("fewer", "menos");
        var first = dealer.Rising(1, Most);
        // At level 1 the counts must be at least 2 apart: with 4 dealt first, 3 and 5 are passed
        // over. First throws if no number is left.
        var second = dealer.NumbersBesides(first, 1, Most).First(other => Level > 1 || Math.Abs(other - first) > 1);
        // The first count is right when its being larger agrees with what is wanted. With 6 and 2
        // and fewer wanted, true does not equal false, so the two change places and 2 is right.
        var (right, wrong) = first > second == wantsMore ? (first, second) : (second, first);
        return new()
        {
            Question = Says(
                $"Which group has {english} {thing.English.Plural}?",
                $"¿Qué grupo tiene {spanish} {thing.Spanish.Plural}?"
            ),
            Hint = new("Count each group, one at a time.", "Cuenta los grupos, uno por uno."),
            Explanation = Says(
                $"{English(right)} is {(wantsMore ? "more" : "less")} than {English(wrong)}.",
                $"{Spanish(right)} es {spanish} que {Spanish(wrong)}."
            ),
            Reminder = Says($"The other group has {english}.", $"El otro grupo tiene {spanish}."),
            Right = [Choices.Group(thing, right, Most)],
            Wrong = [Choices.Group(thing, wrong, Most)],
        };
    }
}
