/*
 * Splits a fixed whole into two kinds of fruit and asks for the size of one part. MakeRound draws
 * a pair of fruits and the asked part, and the rest follows by subtraction, so the two groups add
 * up to Whole in each round of a level.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child sees the same number of fruits each time, of two kinds, and tells how many are of one kind.
/// </summary>
public sealed class PartOfAGroup(int level) : Lesson(Strand.Operations, level)
{
    /// <summary>
    /// The first of a pair is the one asked about, so order matters. The two must differ, or the
    /// child could not tell the part from the whole.
    /// </summary>
    private static readonly (Thing Asked, Thing Other)[] Fruits =
    [
        (Apple, Banana),
        (Lemon, Strawberry),
        (Pear, Orange),
        (Strawberry, Pear),
        (Orange, Pineapple),
        (Banana, Peach),
    ];

    public override int Months => ByLevel(51, 55, 59, 63);
    public override IReadOnlyList<Lesson> After => [new HowMany(level: 1)];
    public override Line Title => new($"The parts of {Whole}", $"Las partes del {Whole}");
    public override Line Invitation =>
        new("Let's find the parts of a number!", "¡Vamos a buscar las partes de un número!");
    private int Whole => ByLevel(4, 5, 7, 10);

    protected override Round MakeRound(Dealer dealer)
    {
        var (asked, other) = dealer.Fresh(Fruits);
        // Stops one short of Whole so that neither group is empty: a whole of 4 gives parts of 1
        // to 3.
        var part = dealer.Fresh(Enumerable.Range(1, Whole - 1));
        var rest = Whole - part;
        // The wrong numerals go up to Whole, one past the largest part, so the total may be
        // offered to a child who counts all the fruit.
        return new()
        {
            Question = Says(
                $"There are {English(Whole)} fruits. How many are {asked.English.Plural}?",
                $"Hay {Spanish(Whole)} frutas. ¿{HowManyOf(asked).Spanish} hay?"
            ),
            Hint = Only(asked),
            Explanation =
                ThereAre(part, asked)
                + Says(
                    $"{English(part)} and {English(rest)} make {English(Whole)}.",
                    $"{Spanish(part)} más {Spanish(rest)} son {Spanish(Whole)}."
                ),
            Reminder = Only(asked),
            Shown = [Groups.Of(asked, part, Whole), Groups.Of(other, rest, Whole)],
            Quantities = [new(asked, part), new(other, rest)],
            Right = [Choices.Numeral(part)],
            Wrong = dealer.NumeralsBesides(part, 1, Whole),
        };
    }

    private static Line Only(Thing fruit) =>
        new($"Count only {fruit.English.ThePlural}.", $"Cuenta solo {fruit.Spanish.ThePlural}.");
}
