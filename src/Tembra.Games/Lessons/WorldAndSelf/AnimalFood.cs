/*
 * Keeps a table of animals and their food, from which the base class gets its facts. Meal turns
 * each row into a question about the animal, a clue, an explanation and the answers. The food is
 * the answer here and the animal only the subject, so the animal travels separately, in About. One
 * food may serve several animals, as Leaf does for Caterpillar and Giraffe, so a food alone
 * doesn't identify a row.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child sees an animal and finds what it eats.</summary>
public sealed class AnimalFood(int level) : FactLesson(Strand.Life, level)
{
    public override int Months => ByLevel(44, 48, 54, 58);
    public override Line Title => new("What animals eat", "Lo que comen los animales");
    public override Line Invitation => new("The animals are hungry!", "¡Los animales tienen hambre!");

    /// <summary>
    /// Built once for each instance, on the first read. The wrong foods of a row must be ones that
    /// the animal would not eat, even if another food is its answer: the horse's row has Hay as its
    /// answer and leaves out Grass and Carrot, which would be true as well. The English clues say
    /// "It", relying on the question to have named the animal, and describe the food without using
    /// its name.
    /// </summary>
    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            Meal(Monkey, Banana, new("It likes sweet fruit.", "Le gusta la fruta dulce."), Bone, Rock, Hay),
            Meal(
                Rabbit,
                Carrot,
                new("It likes crunchy vegetables.", "Le gustan las verduras crujientes."),
                Fish,
                Bone,
                Pizza
            ),
            Meal(Cow, Grass, new("Its food grows in the field.", "Su comida crece en el campo."), Fish, Meat, Lollipop),
            Meal(
                Bird,
                Worm,
                new("It pulls its food out of the ground.", "El pájaro saca su comida de la tierra."),
                Bone,
                Lollipop,
                IceCream
            ),
            Meal(
                Squirrel,
                Acorn,
                new("Its food falls from oak trees.", "Su comida cae de los árboles."),
                Fish,
                IceCream,
                Lollipop
            ),
            Meal(Horse, Hay, new("It eats dry grass.", "El caballo come pasto seco."), Fish, Meat, Worm),
            Meal(
                Lion,
                Meat,
                new("It is a hunter with sharp teeth.", "El león es un cazador con dientes afilados."),
                Carrot,
                Banana,
                Acorn
            ),
            Meal(
                Penguin,
                Fish,
                new("It catches its food in the sea.", "El pingüino atrapa su comida en el mar."),
                Carrot,
                Hay,
                Apple
            ),
            Meal(
                Frog,
                Fly,
                new("It catches bugs with its tongue.", "La rana atrapa insectos con la lengua."),
                Carrot,
                Bone,
                Hay
            ),
            Meal(Caterpillar, Leaf, new("It munches on plants.", "La oruga come plantas."), Fish, Bone, Cheese),
            Meal(
                Hen,
                Corn,
                new("It pecks at little grains.", "La gallina picotea granitos."),
                Lollipop,
                Chocolate,
                Lemon
            ),
            Meal(
                Giraffe,
                Leaf,
                new("Its long neck reaches the treetops.", "Su cuello largo llega a lo alto de los árboles."),
                Fish,
                Meat,
                Egg
            ),
        ];

    /// <summary>
    /// The explanation uses the plural of the food in both languages, so a new food needs a plural
    /// that reads well after "eats" and "come". Monkey and Banana give "What does the monkey eat?"
    /// and "The monkey eats bananas."
    /// </summary>
    private static Fact Meal(Thing animal, Thing food, Line clue, params Thing[] wrong) =>
        new(
            Says($"What does {animal.English.The} eat?", $"¿Qué come {animal.Spanish.The}?"),
            clue,
            Says(
                $"{animal.English.The} eats {food.English.Plural}.",
                $"{animal.Spanish.The} come {food.Spanish.Plural}."
            ),
            food,
            wrong
        )
        {
            About = animal,
        };
}
