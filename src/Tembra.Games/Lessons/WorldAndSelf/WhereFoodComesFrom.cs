/*
 * Pairs five foods with the animal or plant that they come from. The facts differ just in their
 * things, clue and explanation; From adds the question, which is worded alike for all of them, and
 * sets the food as what the fact is about.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child sees a food and finds the animal or plant that gives it. Each level starts at another.</summary>
public sealed class WhereFoodComesFrom(int level) : FactLesson(Strand.Life, level)
{
    public override int Months => ByLevel(54, 58, 62, 66);
    public override IReadOnlyList<Lesson> After => [new AnimalFood(level: 1)];
    public override Line Title => new("Where food comes from", "De dónde viene la comida");
    public override Line Invitation =>
        new("Let's find out where food comes from!", "¡Descubramos de dónde viene la comida!");

    protected override bool IsStory => true;

    /// <summary>
    /// Kept after the first read. A clue must fit the source and none of the wrong things beside
    /// it: the egg's clue is feathers, so its wrong answers are a pig, a horse and a dog, and a
    /// duck there would be right as well.
    /// </summary>
    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            From(
                Milk,
                new("Look for an animal that says moo.", "Busca un animal que haga muu."),
                new("Cows give us milk.", "Las vacas nos dan leche."),
                Cow,
                Duck,
                Frog,
                Rooster
            ),
            From(
                Egg,
                new("Look for an animal with feathers.", "Busca un animal con plumas."),
                new("Hens lay eggs.", "Las gallinas ponen huevos."),
                Hen,
                Pig,
                Horse,
                Dog
            ),
            From(
                Honey,
                new(
                    "Look for a bug that buzzes from flower to flower.",
                    "Busca un animalito que zumba de flor en flor."
                ),
                new("Bees make honey.", "Las abejas hacen miel."),
                Bee,
                Snail,
                Ladybug,
                Spider
            ),
            From(
                Popcorn,
                new("Look for rows of yellow seeds.", "Busca unas filas de granos amarillos."),
                new("Popcorn is made from corn.", "Las palomitas se hacen con granos de maíz."),
                Corn,
                Carrot,
                Tomato,
                Onion
            ),
            From(
                Bread,
                new(
                    "This plant is tall and yellow, and it is full of little seeds.",
                    "Con los granos de esta planta se hace la harina."
                ),
                new("Bread is made from wheat.", "El pan se hace con trigo."),
                Wheat,
                Tulip,
                Cactus,
                PineTree
            ),
        ];

    /// <summary>
    /// Names the food and then asks where it comes from. The Spanish verb follows the number of the
    /// food's Spanish name, "vienen" for a plural and "viene" otherwise. The English always says
    /// "it", so a new food needs an English name that this suits. Food and source are both of type
    /// Thing: the first is what the child sees, the second the answer, and whatever follows it is
    /// wrong.
    /// </summary>
    private static Fact From(Thing food, Line clue, Line explanation, Thing source, params Thing[] wrong) =>
        new(
            Named(food)
                + new Line(
                    "Where does it come from?",
                    food.Spanish.IsPlural ? "¿De dónde vienen?" : "¿De dónde viene?"
                ),
            clue,
            explanation,
            source,
            wrong
        )
        {
            About = food,
        };
}
