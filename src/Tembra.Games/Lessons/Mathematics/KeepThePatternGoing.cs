/*
 * Shows a repeating pattern twice and asks the child to add it once more. MakeRound picks the
 * lengths of the runs, gives each run a thing, and spreads them out into the unit, from which the
 * picture, the spoken words and the right answer are made. The one wrong answer is the same unit
 * backwards, so it has the right pieces in the wrong order.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child sees a pattern twice and makes it once more: AB, and from the second level also ABC and AAB. Its
/// quantities are the part that repeats.
/// </summary>
public sealed class KeepThePatternGoing(int level) : Lesson(Strand.Classifying, level)
{
    /// <summary>
    /// Each number is how often one thing stands in a row, so [2, 1] is AAB. A unit must not read
    /// the same in both directions: with [1, 1, 1] as ABC the reverse is CBA, but an ABA would make
    /// the wrong answer equal the right one.
    /// </summary>
    private static readonly int[][] Units =
    [
        [1, 1],
        [1, 1, 1],
        [2, 1],
    ];
    private static readonly Thing[] Pieces =
    [
        Fish,
        Anchor,
        Star,
        Crab,
        Boat,
        Whale,
        Heart,
        Flower,
        Duck,
        Frog,
        Ball,
        Apple,
    ];

    public override int Months => ByLevel(52, 53, 57, 61);
    public override IReadOnlyList<Lesson> After => [new Patterns(level: 1)];
    public override Line Title => new("Keeping a pattern going", "Continuar un patrón");
    public override Line Invitation => new("Let's make patterns!", "¡Vamos a hacer patrones!");

    protected override Round MakeRound(Dealer dealer)
    {
        // Level 1 stays with AB, and later levels go through the three units by index. One thing
        // is drawn for each run, not for each piece, and the runs need different things for a
        // pattern to be seen.
        Quantity[] runs =
        [
            .. Units[Level == 1 ? 0 : dealer.Index % Units.Length]
                .Select(count => new Quantity(dealer.Fresh(Share(Pieces)), count)),
        ];
        // Runs of two fish and one star become fish, fish, star.
        Thing[] unit = [.. runs.SelectMany(run => Enumerable.Repeat(run.Thing, run.Count))];
        // Called on Enumerable by name because unit.Reverse() on an array can bind to the span
        // method, which reverses in place and returns nothing. The unit itself must keep its order
        // for the right answer.
        Thing[] backwards = [.. Enumerable.Reverse(unit)];
        var words = Line.Join(unit.Select(Named));
        return new()
        {
            Question = words + words + new Line("Keep the pattern going.", "Continúa el patrón."),
            Hint = new("Look at how the pattern starts.", "Mira cómo empieza el patrón."),
            Explanation = words + new Line("The pattern goes on!", "¡El patrón continúa!"),
            Reminder = words,
            Shown = [Row([.. unit, .. unit])],
            Quantities = runs,
            Right = [new(unit, Row(unit), words)],
            Wrong = [new(backwards, Row(backwards), new("That breaks the pattern.", "Eso rompe el patrón."))],
        };
    }

    /// <summary>
    /// The pattern shown and both answers are drawn here, so they differ only in their pieces and
    /// order.
    /// </summary>
    private static Sprite Row(Thing[] things) => Groups.Line([.. things.Select(thing => thing.Sprite)]);
}
