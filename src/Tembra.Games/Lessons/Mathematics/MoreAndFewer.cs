/*
 * Builds rounds that compare two groups of one thing, in a shared base class and two lessons. Each
 * lesson's MakeRound deals a thing and two different counts and hands them to Compare, which
 * decides the right one and words the round. Compare in turn calls back to the lesson for its Hint
 * and Picture. Most also comes from the lesson, and sets both the title and the range of the
 * counts.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child tells which of two groups of one thing has more, or fewer. There is one wrong answer.</summary>
public abstract class MoreAndFewer(int level) : Lesson(Strand.Comparing, level)
{
    public override Line Title => new($"More and fewer, to {Most}", $"Más y menos, hasta {Most}");
    public override Line Invitation => new("Let's compare groups!", "¡Vamos a comparar grupos!");

    protected abstract int Most { get; }
    protected abstract Line Hint { get; }

    /// <summary>
    /// The counts may come in either order but must differ, since one has to be right and the other
    /// wrong.
    /// </summary>
    protected Round Compare(Thing thing, int first, int second, bool wantsMore)
    {
        // The comparison is made before the equality test: the first count is right if being
        // larger is what is wanted. For 3 and 5 with fewer wanted, false equals false, so 3 is
        // right.
        var (right, wrong) = first > second == wantsMore ? (first, second) : (second, first);
        var (english, spanish) = wantsMore ? ("more", "más") : ("fewer", "menos");
        return new()
        {
            Question = Says(
                $"Which group has {english} {thing.English.Plural}?",
                $"¿Qué grupo tiene {spanish} {thing.Spanish.Plural}?"
            ),
            Hint = Hint,
            Compares = true,
            Explanation = Says(
                $"{English(right)} is {(wantsMore ? "more" : "less")} than {English(wrong)}.",
                $"{Spanish(right)} es {spanish} que {Spanish(wrong)}."
            ),
            Reminder = Says($"The other group has {english}.", $"El otro grupo tiene {spanish}."),
            Right = [Choices.Amount(right, Picture(thing, right), thing)],
            Wrong = [Choices.Amount(wrong, Picture(thing, wrong), thing)],
        };
    }

    /// <summary>
    /// Called for the right and the wrong group alike, so a lesson should draw both in the same
    /// manner.
    /// </summary>
    protected abstract Sprite Picture(Thing thing, int count);
}

/// <summary>
/// Deals any two different counts up to Most, and draws each group with room for Most, whatever its
/// own count.
/// </summary>
public sealed class CompareToTen(int level, Thing? subject = null) : MoreAndFewer(level)
{
    public override int Months => ByLevel(39, 46, 53, 57);

    protected override int Most => ByLevel(5, 6, 9, 10);
    protected override Line Hint => new("Count each group, one at a time.", "Cuenta cada grupo.");

    protected override Round MakeRound(Dealer dealer)
    {
        var thing = dealer.Counter(subject);
        var first = dealer.Rising(1, Most);
        // Level 1 refuses neighbours, so that the difference is easy to see: beside 3, only 1 or 5
        // will do. First throws if none of the dealt numbers passes.
        var second = dealer.NumbersBesides(first, 1, Most).First(other => Level > 1 || Math.Abs(other - first) > 1);
        // Level 1 only ever asks for more. Above it, fewer is asked in every second round.
        return Compare(thing, first, second, wantsMore: Level == 1 || dealer.Index % 2 == 0);
    }

    protected override Sprite Picture(Thing thing, int count) => Groups.Of(thing, count, roomFor: Most);
}

/// <summary>The groups lie in rows of five, so that they can be compared without counting.</summary>
public sealed class CompareToTwenty(int level, Thing? subject = null) : MoreAndFewer(level)
{
    private const int WidestGap = 5;

    public override int Months => ByLevel(53, 56, 60, 64);
    public override IReadOnlyList<Lesson> After => [new CompareToTen(level: 3)];

    protected override int Most => ByLevel(14, 16, 18, 20);
    protected override Line Hint => new("Compare them row by row.", "Compáralos fila por fila.");

    protected override Round MakeRound(Dealer dealer)
    {
        var thing = dealer.Counter(subject);
        // At the top level this gives 10 to 15, and the gap of 2 to 5 added below brings the
        // larger group to 20 at most.
        var smaller = dealer.Rising(Most - 2 * WidestGap, Most - WidestGap);
        // The smaller count always goes first, which gives nothing away, because Compare sorts the
        // two by what is wanted.
        return Compare(thing, smaller, smaller + dealer.Between(2, WidestGap), wantsMore: dealer.Index % 2 == 0);
    }

    protected override Sprite Picture(Thing thing, int count) => Groups.Rows(thing, count);
}
