/*
 * Keeps a table of animals and their homes, from which the base class gets its facts. Home turns
 * each row into a question about where the animal lives, a clue, an explanation and the answers.
 * The home is the answer, and the animal goes into About as the subject of the question. Pond and
 * Cave are each the answer for two animals, so rows must be told apart by their animal and not by
 * their home.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child sees an animal and finds its home.</summary>
public sealed class AnimalHomes(int level) : FactLesson(Strand.Life, level)
{
    public override int Months => ByLevel(48, 52, 55, 59);
    public override Line Title => new("Animal homes", "Las casas de los animales");
    public override Line Invitation =>
        new("Let's help the animals get home!", "¡Vamos a llevar a los animales a su casa!");

    /// <summary>
    /// Built on the first read and then kept by this instance. A wrong home must be one where the
    /// animal plainly does not live, which takes care because many homes overlap: the fish's row
    /// has Pond as its answer and leaves out Fishbowl, and the bird's row has Nest and leaves out
    /// Tree. The clues describe the right home but don't name it, so a new clue should not contain
    /// the answer's word in either language.
    /// </summary>
    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            Home(
                Bird,
                Nest,
                new("Its home is made of twigs, up in a tree.", "Su casa es de ramitas y está en un árbol."),
                Fishbowl,
                Hive,
                Web
            ),
            Home(
                Dog,
                Doghouse,
                new("Its home is a little house in the yard.", "Su casa es pequeña y está en el patio."),
                Nest,
                Hive,
                Fishbowl
            ),
            Home(Fish, Pond, new("It needs water to swim in.", "Necesita agua para nadar."), Nest, Barn, Web),
            Home(
                Cow,
                Barn,
                new("Its home is a big building on a farm.", "Su casa es grande y está en la granja."),
                Hive,
                Nest,
                Fishbowl
            ),
            Home(
                Bee,
                Hive,
                new("Its home is where honey is made.", "En su casa se hace la miel."),
                Doghouse,
                Fishbowl,
                Igloo
            ),
            Home(
                Spider.With(Creatures.Spider),
                Web,
                new("It spins its home from sticky thread.", "La araña teje su casa con hilo pegajoso."),
                Fishbowl,
                Hive,
                Igloo
            ),
            Home(
                Frog,
                Pond,
                new("It likes water and lily pads.", "Le gustan el agua y las plantas que flotan."),
                Nest,
                Hive,
                Doghouse
            ),
            Home(
                Bear,
                Cave,
                new("It sleeps in a dark place among the rocks.", "El oso duerme en un lugar oscuro entre las rocas."),
                Nest,
                Fishbowl,
                Web
            ),
            Home(
                Squirrel,
                Tree,
                new("It climbs up high to get home.", "La ardilla trepa muy alto para llegar a su casa."),
                Fishbowl,
                Web,
                Igloo
            ),
            Home(
                Rabbit,
                Hole,
                new("It digs its home in the ground.", "El conejo cava su casa en la tierra."),
                Hive,
                Web,
                Fishbowl
            ),
            Home(
                Bat,
                Cave,
                new("It hangs upside down where it is dark.", "El murciélago se cuelga de cabeza donde está oscuro."),
                Fishbowl,
                Web,
                Hive
            ),
            Home(
                Camel,
                Desert,
                new("It lives where it is hot, dry and sandy.", "El camello vive donde hace calor y hay mucha arena."),
                Igloo,
                Pond,
                Nest
            ),
        ];

    /// <summary>
    /// The explanation puts the home after "lives in" and "vive en" with its indefinite article, so
    /// a new home has to be a thing that can be counted and that one lives in, not on or under.
    /// Bird and Nest give "Where does the bird live?" and "The bird lives in a nest." The same
    /// animal object supplies the wording and About, so a variant such as the spider's, made by
    /// With, reaches both.
    /// </summary>
    private static Fact Home(Thing animal, Thing home, Line clue, params Thing[] wrong) =>
        new(
            Says($"Where does {animal.English.The} live?", $"¿Dónde vive {animal.Spanish.The}?"),
            clue,
            Says($"{animal.English.The} lives in {home.English.A}.", $"{animal.Spanish.The} vive en {home.Spanish.A}."),
            home,
            wrong
        )
        {
            About = animal,
        };
}
