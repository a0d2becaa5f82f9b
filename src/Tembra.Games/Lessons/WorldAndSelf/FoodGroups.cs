/*
 * Asks for two foods of one group among foods of other groups. The level and the dealer's index
 * choose the group by turns, so a run of four rounds meets all four groups, whatever the level.
 * The group's table entry supplies the words and the right foods, and the other entries supply the
 * wrong ones.
 */
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child finds two foods of one group for a healthy plate. Each level starts at another group.</summary>
public sealed class FoodGroups(int level) : Lesson(Strand.Wellbeing, level)
{
    /// <summary>
    /// The question says "two" and "dos" in plain text, so the words must change with this number.
    /// Dairy and grains list exactly two foods, so a higher number would ask for more than they
    /// have.
    /// </summary>
    private const int Wanted = 2;

    /// <summary>
    /// The order decides at which group each level starts: fruits, vegetables, dairy, then grains.
    /// Name has to fit after "Find two" and "Busca dos".
    /// </summary>
    private static readonly (Line Name, Line Help, Line Clue, Line Reminder, Thing[] Foods)[] Kinds =
    [
        (
            new("fruits", "frutas"),
            new("Fruits help us grow.", "Comer frutas nos ayuda a crecer."),
            new("Fruits are sweet, and grow on plants.", "Las frutas son dulces y crecen en las plantas."),
            new("Look for a sweet fruit.", "Busca una fruta dulce."),
            [Apple, Banana, Grapes, Pear]
        ),
        (
            new("vegetables", "verduras"),
            new("Vegetables help us grow.", "Comer verduras nos ayuda a crecer."),
            new("We put vegetables in soups and salads.", "Las verduras van en sopas y ensaladas."),
            new("Look for a vegetable for a salad.", "Busca una verdura para la ensalada."),
            [Broccoli, Carrot, Lettuce, Onion]
        ),
        (
            new("dairy foods", "lácteos"),
            new("Dairy foods help us grow.", "Comer lácteos nos ayuda a crecer."),
            new("Dairy foods come from the cow.", "Los lácteos vienen de la vaca."),
            new("Look for milk, or for food made from milk.", "Busca leche, o algo hecho con leche."),
            [Milk, Cheese]
        ),
        (
            new("foods made from grains", "alimentos hechos con cereales"),
            new("Foods made from grains help us grow.", "Comer pan y arroz nos ayuda a crecer."),
            new("Grains are little seeds, like wheat and oats.", "El trigo, la avena y el arroz son cereales."),
            new("Look for food made from wheat or rice.", "Busca algo de trigo o de arroz."),
            [Bread, Rice]
        ),
    ];

    public override int Months => ByLevel(59, 63, 67, 71);
    public override IReadOnlyList<Lesson> After => [new Mathematics.TwoGroups(level: 2)];
    public override Line Title => new("Food groups", "Los grupos de alimentos");

    public override Line Invitation => new("Let's fill a healthy plate!", "¡Vamos a servir un plato saludable!");

    protected override Round MakeRound(Dealer dealer)
    {
        // Level 1 starts at place 0, the fruits. At level 3 and index 3 the sum is 2 + 3 = 5, and
        // the remainder by 4 is 1, the vegetables.
        var (name, help, clue, reminder, foods) = Kinds[(Level - 1 + dealer.Index) % Kinds.Length];
        // Shuffling before the cut varies which two of four fruits appear. For the wrong answers,
        // each other group offers one food, so no two of them share a group. The names all differ,
        // so comparing them leaves out just the group in question.
        return new()
        {
            Question = clue + new Line($"Find two {name.English}.", $"Busca dos {name.Spanish}."),
            Hint = reminder,
            Explanation = help,
            Reminder = reminder,
            Right = Choices.Of(dealer.Shuffled(foods)[..Wanted]),
            Wrong = Choices.Of(
                dealer.Some(Kinds.Where(other => other.Name != name).Select(other => dealer.Any(other.Foods)))
            ),
        };
    }
}
