/*
 * Asks where more or fewer eggs cracked, judging by a graph of two things. MakeRound picks a test
 * from the level and the dealer's index, ranks its two results for the question at hand, and takes
 * the first as right and the second as wrong. ChoiceOf puts each result into a sentence that
 * repeats its count.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>
/// The child reads a graph of the eggs that cracked on a hard and on a soft thing. Two rounds share each graph.
/// </summary>
public sealed class EggTests(int level) : Lesson(Strand.Measurement, level)
{
    /// <summary>By test: what the eggs fall on, from left to right, and how many of five crack there.</summary>
    public static readonly Quantity[][] Results =
    [
        [new(Rock, 5), new(Pillow, 1)],
        [new(Hay, 2), new(Brick, 5)],
        [new(Pictures.Log, 4), new(Sponge, 2)],
    ];

    public override int Months => ByLevel(56, 60, 64, 68);
    public override IReadOnlyList<Lesson> After => [new Mathematics.PictureGraphs(level: 1)];
    public override Line Title => new("Testing and reading a graph", "Hacer pruebas y leer una gráfica");

    public override Line Invitation =>
        new("Let's find out what keeps an egg safe!", "¡Vamos a descubrir qué protege a un huevo!");

    protected override Round MakeRound(Dealer dealer)
    {
        // Halving the index keeps a test for two rounds. At level 1, rounds 0 and 1 use the first
        // test and rounds 2 and 3 the second. Level 2 starts at the second test, and level 4 at
        // the first again, since 3 % 3 is 0.
        var test = Results[(Level - 1 + dealer.Index / 2) % Results.Length];
        bool wantsMore = dealer.Index % 2 == 0;
        // Negating the count sorts the larger one first. With rock 5 and pillow 1, an even round
        // ranks the rock first and an odd round the pillow. A test needs two results with
        // different counts: a tie would keep the order of the table and make the left one right.
        // The test itself stays unsorted, so the graph keeps its order.
        Choice[] ranked = [.. test.OrderBy(result => wantsMore ? -result.Count : result.Count).Select(ChoiceOf)];
        Line hint = wantsMore
            ? new("Look for the taller stack.", "Busca la torre más alta.")
            : new("Look for the shorter stack.", "Busca la torre más baja.");
        return new()
        {
            Question = wantsMore
                ? new(
                    "Look at the graph. Where did more eggs crack?",
                    "Mira la gráfica. ¿Dónde se rompieron más huevos?"
                )
                : new(
                    "Look at the graph. Where did fewer eggs crack?",
                    "Mira la gráfica. ¿Dónde se rompieron menos huevos?"
                ),
            Hint = hint,
            Explanation =
                ranked[0].Naming
                + (
                    wantsMore
                        ? new Line("Hard things crack eggs.", "Si cae en algo duro, el huevo se rompe.")
                        : new Line("Soft things keep eggs safer.", "En algo blando se rompen menos huevos.")
                ),
            Reminder = hint,
            Quantities = test,
            Right = [ranked[0]],
            Wrong = [ranked[1]],
        };
    }

    /// <summary>
    /// The Spanish verb has to agree with the number of eggs: one egg "se rompió", and two or more
    /// "se rompieron".
    /// </summary>
    private static Choice ChoiceOf(Quantity result)
    {
        var eggs = Counted(result.Count, Egg);
        return new(
            result.Thing,
            result.Thing,
            Says(
                $"{eggs.English} cracked on {result.Thing.English.The}.",
                $"En {result.Thing.Spanish.The} se {(result.Count == 1 ? "rompió" : "rompieron")} {eggs.Spanish}."
            )
        );
    }
}
