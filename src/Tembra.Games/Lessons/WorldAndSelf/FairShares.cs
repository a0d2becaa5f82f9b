/*
 * Asks what each of two friends should get, from a small table of sharings. MakeRound picks a row
 * by level and index and passes its two things on as the right answers, with wrong ones drawn from
 * household things that no row uses. The clue serves as hint and reminder alike.
 */
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>
/// The child shares things out between two friends. The first right answer is Mia's and the second Leo's, unless both
/// need both. Each level starts at another.
/// </summary>
public sealed class FairShares(int level) : Lesson(Strand.Community, level)
{
    /// <summary>
    /// The order of Things follows what each friend lacks, not what each one has: Mia holds a
    /// crayon, so the notebook comes first, for her. In the last row both friends need both things,
    /// so there the order names no owner, and the clue says that each needs one of each.
    /// </summary>
    private static readonly Sharing[] Sharings =
    [
        new(
            new(
                "Mia likes apples. Leo likes oranges. What should each friend get?",
                "A Mía le gustan las manzanas. A Leo, las naranjas. ¿Qué le damos a cada uno?"
            ),
            new("Think about what each friend likes.", "Piensa en lo que le gusta a cada uno."),
            new("Now they both have a snack that they like.", "Ahora los dos tienen una fruta que les gusta."),
            [Apple, Orange]
        ),
        new(
            new(
                "Mia has a crayon. Leo has a notebook. They both want to draw. What is each one missing?",
                "Mía tiene un crayón. Leo tiene un cuaderno. ¿Qué le falta a cada uno para dibujar?"
            ),
            new("Look at what each friend has already.", "Mira lo que ya tiene cada uno."),
            new("Now they can both draw. That is fair!", "Ahora los dos pueden dibujar. ¡Eso es justo!"),
            [Notebook, Crayon]
        ),
        new(
            new(
                "Mia and Leo want to ride. What does each friend need?",
                "Mía y Leo quieren andar en bici. ¿Qué necesita cada uno?"
            ),
            new("Each friend needs one helmet and one bike.", "Cada uno necesita un casco y una bici."),
            new("Now they can both ride safely. That is fair!", "Ahora los dos pueden pasear seguros. ¡Eso es justo!"),
            [Helmet, Bike]
        ),
    ];

    public override int Months => ByLevel(48, 52, 56, 60);
    public override Line Title => new("Sharing fairly", "Repartir con justicia");
    public override Line Invitation => new("Let's share!", "¡Vamos a compartir!");

    protected override Round MakeRound(Dealer dealer)
    {
        // With three rows, level 2 starts at the drawing and level 3 at the bikes. Level 4 begins
        // with the fruit again, as level 1 does, because 3 % 3 is 0.
        var sharing = Sharings[(Level - 1 + dealer.Index) % Sharings.Length];
        return new()
        {
            Question = sharing.Question,
            Hint = sharing.Clue,
            Explanation = sharing.Outcome,
            Reminder = sharing.Clue,
            Right = Choices.Of(sharing.Things),
            Wrong = Choices.Of(dealer.Some([Broom, Pillow, Soap])),
        };
    }

    /// <summary>
    /// Outcome is told as the explanation, so it describes how things stand after both friends have
    /// got their share.
    /// </summary>
    private sealed record Sharing(Line Question, Line Clue, Line Outcome, Thing[] Things);
}
