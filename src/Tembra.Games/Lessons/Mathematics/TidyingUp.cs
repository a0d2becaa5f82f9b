/*
 * Asks the child to put eight things into three heaps, all of them right answers, with three sea
 * animals as the wrong ones. MakeRound flattens Heaps into one list to deal from, and HeapOf goes
 * the other way, finding the heap from a choice's value. The level changes the age in Months but
 * is not read when a round is made.
 */
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child sorts what has been left lying about: toys, things to wear, and empties for the recycling bin.
/// </summary>
public sealed class TidyingUp(int level) : Lesson(Strand.Classifying, level)
{
    /// <summary>
    /// The position of a heap is the number that HeapOf returns, so reordering the rows changes its
    /// meaning for callers. A thing should stand in one heap, because the search stops at the first
    /// match.
    /// </summary>
    private static readonly Thing[][] Heaps =
    [
        [Ball, Kite, Yoyo],
        [Sandal, Swimsuit, Cap],
        [Can, Juice],
    ];

    public override int Months => ByLevel(41, 41, 43, 47);
    public override IReadOnlyList<Lesson> After => [new TwoGroups(level: 3)];
    public override Line Title => new("Sorting into three groups", "Clasificar en tres grupos");
    public override Line Invitation =>
        new("Let's put everything where it belongs!", "¡Pongamos cada cosa en su lugar!");

    /// <summary>0 for a toy, 1 for something to wear, 2 for an empty.</summary>
    public static int HeapOf(Choice choice) => Array.FindIndex(Heaps, heap => heap.Contains(choice.Value));

    protected override Round MakeRound(Dealer dealer)
    {
        // Names the three places in the order of Heaps; keep the two in step.
        var places = new Line(
            "Toys go with the teddy bear. Clothes go with the shirt. Empty cans and juice boxes go in the recycling bin.",
            "Los juguetes van con el osito. La ropa va con la playera. Las latas y las cajas de jugo vacías van al bote de reciclaje."
        );
        var things = Heaps.SelectMany(heap => heap).ToList();
        // Dealt apart from the rest so that a fresh thing leads the round. It is then taken out of
        // the shuffled remainder, or it would appear twice.
        var first = dealer.Fresh(things);
        return new()
        {
            Question = places,
            Hint = new("What is each thing for?", "¿Para qué sirve cada cosa?"),
            Explanation = new("Now everything is in its place.", "Ahora cada cosa está en su lugar."),
            Reminder = new(
                "Is it a toy, something to wear, or something to recycle?",
                "¿Es para jugar, para ponerse o para reciclar?"
            ),
            Right = Choices.Of([first, .. dealer.Shuffled(things.Except([first]))]),
            Wrong = Choices.Of([Crab, Starfish, Turtle]),
        };
    }
}
