/*
 * Keeps a table of facts, each of which pairs an animal with a feature that three other animals
 * lack. Has turns a row into a question, a clue and an explanation, and Facts hands the rows to
 * the base class. SuitsCollection works on a finished round instead: a game that keeps found
 * animals in view can ask it whether the round fits a challenge. Its rules name the answers of the
 * fur, wings and feathers rows, so a change to those rows affects it too.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child finds the animal that has a named feature.</summary>
public sealed class AnimalBodies(int level) : FactLesson(Strand.Life, level)
{
    public override int Months => ByLevel(42, 47, 52, 58);
    public override Line Title => new("Animal bodies", "El cuerpo de los animales");
    public override Line Invitation => new("Let's look closely at animals!", "¡Vamos a mirar bien a los animales!");

    /// <summary>
    /// The list is built on the first read and kept in this instance, so later reads return the
    /// same facts. A wrong animal must truly lack the feature, or the question would have two right
    /// answers: the wings row offers Dog, Snake and Turtle but no bird, and the spider's row can
    /// offer Ant because an ant has six legs.
    /// </summary>
    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            Has(
                Elephant,
                new("a trunk", "una trompa larga"),
                new("A trunk is a very long nose.", "La trompa es una nariz muy larga."),
                Cat,
                Duck,
                Horse
            ),
            Has(
                Giraffe,
                new("a very long neck", "el cuello muy largo"),
                new(
                    "A long neck helps an animal reach high leaves.",
                    "El cuello largo sirve para alcanzar las hojas más altas."
                ),
                Pig,
                Frog,
                Mouse
            ),
            Has(
                Zebra,
                new("stripes", "rayas"),
                new("Stripes are long lines.", "Las rayas son líneas largas."),
                Elephant,
                Pig,
                Sheep
            ),
            Has(
                Butterfly,
                new("wings", "alas"),
                new("Wings help an animal fly.", "Las alas sirven para volar."),
                Dog,
                Snake,
                Turtle
            ),
            Has(
                Fish,
                new("fins", "aletas"),
                new("Fins help an animal swim.", "Las aletas sirven para nadar."),
                Cat,
                Horse,
                Monkey
            ),
            Has(
                Turtle,
                new("a hard shell", "un caparazón duro"),
                new("A hard shell keeps an animal safe.", "El caparazón protege al animal."),
                Rabbit,
                Duck,
                Worm
            ),
            Has(
                Parrot,
                new("feathers", "plumas"),
                new("All birds have feathers.", "Todas las aves tienen plumas."),
                Fish,
                Frog,
                Dog
            ),
            Has(
                Rabbit,
                new("fur", "pelo"),
                new("Fur is soft, and keeps an animal warm.", "El pelo es suave y da calor."),
                Fish,
                Snake,
                Snail
            ),
            Has(
                Goat,
                new("horns", "cuernos"),
                new("Horns are hard, and grow on the head.", "Los cuernos son duros y crecen en la cabeza."),
                Horse,
                Pig,
                Cat
            ),
            Has(
                Camel,
                new("a hump", "joroba"),
                new("Look for a big bump on its back.", "Busca un bulto grande en la espalda."),
                Zebra,
                Dog,
                Sheep
            ),
            Has(
                Kangaroo,
                new("a pouch", "una bolsa en la panza"),
                new("A baby rides in the pouch.", "Adentro de la bolsa va su bebé."),
                Horse,
                Tiger,
                Duck
            ),
            Has(
                Spider,
                new("eight legs", "ocho patas"),
                new("This animal spins a web.", "Este animal teje una telaraña."),
                Ant,
                Dog,
                Flamingo
            ),
        ];

    /// <summary>
    /// For games in which the animals that were found stay in view: none of them fits the question too. Many have fur,
    /// and whoever has feathers has wings.
    /// </summary>
    public static bool SuitsCollection(Round round, int challenge)
    {
        const int WingsAlone = 2;
        // Needs a round with at least one right answer, whose value is a Thing; the cast throws on
        // a value of another type.
        var animal = (Thing)round.Right[0].Value;
        // The equality ties Butterfly to challenge 2 in both directions: that challenge accepts
        // nothing else, and no other challenge accepts Butterfly. Parrot must wait until after 2,
        // since a parrot already in view would also answer the question about wings. So Elephant
        // passes at 1 and 3 but not at 2, Parrot passes at 3 but not at 1, and Rabbit never
        // passes.
        return animal != Rabbit
            && (animal == Butterfly) == (challenge == WingsAlone)
            && (animal != Parrot || challenge > WingsAlone);
    }

    /// <summary>
    /// The feature is put unchanged into the middle of two sentences, so it must be in lower case,
    /// bring its own article and read well after "has" and "tiene". For Zebra and "stripes" that
    /// gives "Which animal has stripes?" and "The zebra has stripes."
    /// </summary>
    private static Fact Has(Thing animal, Line feature, Line clue, params Thing[] wrong) =>
        new(
            Says($"Which animal has {feature.English}?", $"¿Qué animal tiene {feature.Spanish}?"),
            clue,
            Says($"{animal.English.The} has {feature.English}.", $"{animal.Spanish.The} tiene {feature.Spanish}."),
            animal,
            wrong
        );
}
