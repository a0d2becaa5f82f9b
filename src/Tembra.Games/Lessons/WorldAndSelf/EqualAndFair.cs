/*
 * Asks how to share two things between Mia and Leo, mixing rounds about equal numbers with rounds
 * about different wishes and needs. MakeRound picks a row of the table by level and index, and
 * uses its clue as both hint and reminder. The lines that rows have in common are fields of their
 * own, so their wording stays the same wherever they are used.
 */
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>
/// The child shares two kinds of thing between two friends: treats in equal numbers, and otherwise the first kind to
/// Mia and the second to Leo. Each level starts at another.
/// </summary>
public sealed class EqualAndFair(int level) : Lesson(Strand.Community, level)
{
    /// <summary>
    /// This line and the three after it must stay above Sharings: static fields are set in the
    /// order they are written, and the table would otherwise copy them before they have a value.
    /// </summary>
    private static readonly Line Equally = new(
        "How can Mia and Leo have the same number of treats?",
        "¿Cómo les damos la misma cantidad a Mía y a Leo?"
    );
    private static readonly Line InTurn = new(
        "Give one to Mia, and then one to Leo.",
        "Dale una cosa a Mía y luego otra a Leo."
    );
    /// <summary>
    /// Fits only rows that hand out equal numbers, and so goes together with Equally and InTurn.
    /// </summary>
    private static readonly Line Even = new(
        "They have the same number. That is fair!",
        "Los dos tienen la misma cantidad. ¡Eso es justo!"
    );
    /// <summary>
    /// A clue for the rows where each friend lacks something different.
    /// </summary>
    private static readonly Line Needs = new(
        "Think about what each friend needs.",
        "Piensa en lo que necesita cada uno."
    );

    /// <summary>
    /// The order of Things must follow the question, with Mia's thing first: her neck is cold, so
    /// the scarf stands before the sunglasses. The two rows about equal numbers are kept apart,
    /// with two others between them.
    /// </summary>
    private static readonly (Line Question, Line Clue, Line Outcome, Thing[] Things)[] Sharings =
    [
        (Equally, InTurn, Even, [Cookie, Cupcake]),
        (
            new(
                "Mia likes pears. Leo likes strawberries. What should each friend get?",
                "A Mía le gustan las peras. A Leo le gustan las fresas. ¿Qué le damos a cada uno?"
            ),
            new("Think about what each friend likes.", "Piensa en lo que le gusta a cada uno."),
            new("Now they both have a snack that they like.", "Ahora los dos tienen una fruta que les gusta."),
            [Pear, Strawberry]
        ),
        (
            new(
                "Mia's neck is cold. The sun is in Leo's eyes. What does each friend need?",
                "Mía tiene frío en el cuello. A Leo le da el sol en los ojos. ¿Qué necesita cada uno?"
            ),
            Needs,
            new("Fair means that everyone gets what they need.", "Es justo que cada uno tenga lo que necesita."),
            [Scarf, Sunglasses]
        ),
        (Equally, InTurn, Even, [Apple, Orange]),
        (
            new(
                "Mia wants to paint. Leo wants to make music. What does each friend need?",
                "Mía quiere pintar. Leo quiere hacer música. ¿Qué necesita cada uno?"
            ),
            Needs,
            new("Now they can both play. That is fair!", "Ahora los dos pueden jugar. ¡Eso es justo!"),
            [Paint, Drum]
        ),
    ];

    public override int Months => ByLevel(55, 59, 63, 67);
    public override IReadOnlyList<Lesson> After => [new FairShares(level: 1)];
    public override Line Title => new("Equal shares and fair shares", "Repartos iguales y repartos justos");
    public override Line Invitation => new("Let's share!", "¡Vamos a compartir!");

    protected override Round MakeRound(Dealer dealer)
    {
        // Level 1 starts at the cookie and the cupcake, and level 2 at the pear and the
        // strawberry. The index wraps after five rows: at level 4, round 2 gives (3 + 2) % 5 = 0,
        // the first row. The broom, pillow and soap are wrong in every round, so no row may use
        // them as its things.
        var (question, clue, outcome, things) = Sharings[(Level - 1 + dealer.Index) % Sharings.Length];
        return new()
        {
            Question = question,
            Hint = clue,
            Explanation = outcome,
            Reminder = clue,
            Right = Choices.Of(things),
            Wrong = Choices.Of(dealer.Some([Broom, Pillow, Soap])),
        };
    }
}
