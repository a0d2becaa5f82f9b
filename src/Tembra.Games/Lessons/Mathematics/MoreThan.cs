/*
 * Builds rounds in which a numeral is shown and the child needs a group with more than that.
 * MakeRound deals the number, makes the right group just one larger, and takes the wrong ones from
 * the number itself and those below it. The quantities hold the number that was read and not the
 * answer, since many amounts could be more.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child reads a number and finds or makes a group that has more.</summary>
public sealed class MoreThan(int level, Thing? subject = null) : Lesson(Strand.Comparing, level)
{
    public override int Months => ByLevel(51, 55, 58, 62);
    public override IReadOnlyList<Lesson> After => [new MatchTheNumeral(level: 1), new CountOutToNumeral(level: 2)];
    public override Line Title => new($"More than a number, to {Most}", $"Más que un número, hasta {Most}");
    public override Line Invitation => new("Let's count how many we need!", "¡Vamos a contar lo que necesitamos!");
    /// <summary>
    /// This bounds the number that is read. The right group can have one more, so the groups are
    /// drawn with room for Most + 1.
    /// </summary>
    private int Most => ByLevel(4, 5, 7, 9);

    protected override Round MakeRound(Dealer dealer)
    {
        // From 2 upwards there are at least two amounts that are not more, 1 and the number
        // itself.
        var (thing, number) = (dealer.Counter(subject), dealer.Rising(2, Most));
        var (english, spanish) = (English(number), Spanish(number));
        // For the number 4, the right group has 5 and the wrong ones come from 1 to 4. Having
        // exactly 4 is wrong too, because as many is not more.
        return new()
        {
            Question = Says(
                $"We need more than {Counted(number, thing).English}.",
                $"Necesitamos más de {Counted(number, thing).Spanish}."
            ),
            Hint = Says($"Count past {english}.", $"Sigue contando después del {spanish}."),
            Explanation = Says($"That is more than {english}.", $"Ahí hay más de {spanish}."),
            Reminder = Says($"That is not more than {english} yet.", $"Todavía no hay más de {spanish}."),
            Shown = [Lettering.Of(number)],
            Quantities = [new(thing, number)],
            Right = [Choices.Group(thing, number + 1, Most + 1)],
            Wrong =
            [
                .. dealer.Some(Enumerable.Range(1, number)).Select(count => Choices.Group(thing, count, Most + 1)),
            ],
        };
    }
}
