/*
 * Shows a group of one thing and asks for the numeral that counts it. MakeRound picks the thing
 * and the count, and uses that pair for the picture, the sentences, the quantities and the right
 * numeral, so they can't disagree.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child counts a group and finds its numeral.</summary>
public sealed class HowMany(int level, Thing? subject = null) : Lesson(Strand.Counting, level)
{
    public override int Months => ByLevel(43, 51, 60, 64);
    public override IReadOnlyList<Lesson> After => [new FindTheGroup(level: 1), new NumeralNames(level: 1)];
    public override Line Title => new($"Counting to {Most}", $"Contar hasta {Most}");
    public override Line Invitation => new("Let's count!", "¡Vamos a contar!");
    /// <summary>
    /// This limits the count and the wrong numerals, and also goes into the title and the picture,
    /// so raising it changes them all.
    /// </summary>
    private int Most => ByLevel(5, 10, 15, 20);

    protected override Round MakeRound(Dealer dealer)
    {
        var thing = dealer.Counter(subject);
        // The lowest count rises with the level, as from 8 to 15 at level 3, but the wrong
        // numerals still start from 1.
        var count = dealer.Rising(ByLevel(1, 3, 8, 11), Most);
        return new()
        {
            Question = HowManyThere(thing),
            Hint = new("Point to each one as you count.", "Señala con el dedo mientras cuentas."),
            Explanation = ThereAre(count, thing),
            Reminder = new(
                "Count again. The last number you say tells how many.",
                $"Cuenta otra vez. El último número te dice {thing.Spanish.Agree("cuántos", "cuántas")} hay."
            ),
            Shown = [Counters.Alone(thing, count, Most)],
            Quantities = [new(thing, count)],
            Right = [Choices.Numeral(count)],
            Wrong = dealer.NumeralsBesides(count, 1, Most),
        };
    }
}
