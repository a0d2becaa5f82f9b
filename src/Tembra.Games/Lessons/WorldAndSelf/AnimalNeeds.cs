/*
 * Builds rounds that ask what one animal needs to live. A fixed table pairs each animal with its
 * needs, a clue and an explanation, and MakeRound takes one row by the dealer's index. That row
 * gives the question, the reminder, the picture and the right answers, while the level decides
 * which of two other tables the wrong answers come from. The tables are only read, so a round
 * depends on nothing but the level and the dealer.
 */
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>
/// The child finds what a rabbit, a fish and a moose need, in that order: the first right answer is a home or water,
/// and the other two are food.
/// </summary>
public sealed class AnimalNeeds(int level) : Lesson(Strand.Life, level)
{
    /// <summary>
    /// Wrong answers for levels 1 and 2: none of these can be eaten, so they are easy to rule out.
    /// </summary>
    private static readonly Thing[] Playthings = [Ball, Drum, Guitar, Kite, Crayon, Skateboard];
    /// <summary>
    /// Wrong answers from level 3 on. These are food too, so the child has to tell what the animal
    /// eats from what people eat.
    /// </summary>
    private static readonly Thing[] Treats = [Lollipop, Doughnut, Pizza, IceCream];

    /// <summary>
    /// The order inside Needs carries meaning: the home or the water comes first, as the fish's
    /// clue says aloud. A new row must keep to it.
    /// </summary>
    private static readonly Habitat[] Habitats =
    [
        new(
            Rabbit,
            [Hole, Carrot, Clover],
            new("The rabbit needs a home and food.", "El conejo necesita una casa y comida."),
            new("A rabbit lives in a hole, and eats plants.", "El conejo vive en un hoyo y come plantas.")
        ),
        new(
            Fish,
            [Pond, Worm, Caterpillar],
            new(
                "The fish needs a home first, and then two things to eat.",
                "El pez necesita primero una casa y luego dos cosas para comer."
            ),
            new("A fish lives in water, and eats little worms and bugs.", "El pez vive en el agua y come gusanitos.")
        ),
        new(
            Moose,
            [Pond, Leaf, Grass],
            new("The moose needs water, and it eats leaves and grass.", "El alce necesita agua, y come hojas y pasto."),
            new("A moose drinks water, and eats plants.", "El alce bebe agua y come plantas.")
        ),
    ];

    public override int Months => ByLevel(53, 57, 61, 65);
    public override IReadOnlyList<Lesson> After => [new AnimalFood(level: 2), new AnimalHomes(level: 1)];
    public override Line Title => new("What animals need", "Lo que necesitan los animales");
    public override Line Invitation => new("Let's find what they need!", "¡Vamos a buscar lo que necesitan!");

    protected override Round MakeRound(Dealer dealer)
    {
        // The index wraps around: rounds 0, 1 and 2 give the rabbit, the fish and the moose, and
        // round 3 would give the rabbit again.
        var (animal, needs, clue, explanation) = Habitats[dealer.Index % Habitats.Length];
        return new()
        {
            Question = clue + new Line("What will you choose for it?", "¿Qué le vas a dar?"),
            Hint = new("Think about what it needs to live.", "Piensa en lo que necesita para vivir."),
            Explanation = explanation,
            Reminder = clue,
            Shown = [animal],
            Right = Choices.Of(needs),
            Wrong = Choices.Of(dealer.Some(Level <= 2 ? Playthings : Treats)),
        };
    }

    private sealed record Habitat(Thing Animal, Thing[] Needs, Line Clue, Line Explanation);
}
