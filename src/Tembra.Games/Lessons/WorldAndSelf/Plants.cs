/*
 * Holds twelve questions on what plants need, how they grow, what their parts do and who helps
 * them. The class gives FactLesson its facts and does not make rounds itself. Each fact is
 * complete alone, with its own question, clue, explanation, right thing and three wrong ones, and
 * no question refers back to another. A fact can therefore be added or reworded without touching
 * the rest, as long as its own wrong things stay wrong.
 */
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child learns what plants need, how they grow and what they give us.</summary>
public sealed class Plants(int level) : FactLesson(Strand.Life, level)
{
    /// <summary>
    /// The steps between levels are uneven: 4, 6 and then 5 months. PlantingSeeds names level 1 of
    /// this lesson as one to come before it and starts at 49 months, so raising the 46 here above
    /// that would put the two out of order by age.
    /// </summary>
    public override int Months => ByLevel(46, 50, 56, 61);
    public override Line Title => new("How plants grow", "Cómo crecen las plantas");
    /// <summary>
    /// The wording is broad because the facts range from watering cans to bees, and it should stay
    /// true of any of them.
    /// </summary>
    public override Line Invitation => new("Let's learn about plants!", "¡Vamos a aprender sobre las plantas!");

    /// <summary>
    /// The list is made on the first read and reused by the same lesson. Right and wrong belong to
    /// the fact and not to the thing: the seed answers the fifth question but is wrong for petals
    /// and for catching sunlight, and the apple answers the third but is wrong for what grows under
    /// the ground. Check a new wrong thing against its own question and clue. An onion beside the
    /// carrot, for example, would also grow under the ground, though it does no harm beside the
    /// leaf. In English, the clue describes the answer without naming it, and the explanation gives
    /// the name.
    /// </summary>
    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            new(
                new("Which one is a plant?", "¿Cuál es una planta?"),
                new("Plants have leaves, and grow in the ground.", "Las plantas tienen hojas y crecen en la tierra."),
                new("A sunflower is a plant.", "El girasol es una planta."),
                Sunflower,
                Dog,
                Car,
                Ball
            ),
            new(
                new("What do we use to water plants?", "¿Qué usamos para regar las plantas?"),
                new("It holds water, and has a spout.", "Se llena de agua y tiene un pico."),
                new("We water plants with a watering can.", "Regamos las plantas con una regadera."),
                WateringCan,
                Drum,
                Hammer,
                Book
            ),
            new(
                new("Which one grows on a tree?", "¿Cuál crece en un árbol?"),
                new("Look for a fruit.", "Busca una fruta."),
                new("Apples grow on trees.", "Las manzanas crecen en los árboles."),
                Apple,
                Cookie,
                Egg,
                Cheese
            ),
            new(
                new("What gives plants the light they need?", "¿Qué les da a las plantas la luz que necesitan?"),
                new("It shines in the sky.", "Está en el cielo y brilla mucho."),
                new("Plants need light from the sun.", "Las plantas necesitan la luz del sol."),
                Sun,
                Rock,
                Shoe,
                Chair
            ),
            new(
                new(
                    "What do we put in the ground to grow a plant?",
                    "¿Qué ponemos en la tierra para que nazca una planta?"
                ),
                new("It is tiny, and a plant grows out of it.", "Es muy pequeña y de ella nace una planta."),
                new("A plant grows from a seed.", "Una planta nace de una semilla."),
                Seed,
                Coin,
                Pictures.Key,
                Crayon
            ),
            new(
                new("What falls from the sky and waters the plants?", "¿Qué cae del cielo y riega las plantas?"),
                new("It comes from the clouds.", "Viene de las nubes."),
                new("Rain waters the plants.", "La lluvia riega las plantas."),
                Rain,
                Star,
                Kite,
                Moon
            ),
            new(
                new("Which part of a plant has petals?", "¿Qué parte de la planta tiene pétalos?"),
                new("It is colorful, and it smells sweet.", "Tiene colores y huele bien."),
                new("The flower has petals.", "La flor tiene pétalos."),
                Flower,
                Leaf,
                Seed,
                Pictures.Log
            ),
            new(
                new("Which one grows under the ground?", "¿Cuál crece debajo de la tierra?"),
                new("We pull it up by its leaves.", "La sacamos jalando las hojas."),
                new(
                    "A carrot is a root. It grows under the ground.",
                    "La zanahoria es una raíz. Crece bajo la tierra."
                ),
                Carrot,
                Apple,
                Banana,
                Pear
            ),
            new(
                new(
                    "What comes out of the ground first when a seed starts to grow?",
                    "¿Qué sale primero de la tierra cuando una semilla empieza a crecer?"
                ),
                new("It is a tiny baby plant.", "Es una planta muy pequeñita."),
                new("First a little sprout comes up.", "Primero sale una plantita."),
                Sprout,
                Tree,
                Apple,
                Sunflower
            ),
            new(
                new(
                    "Who flies from flower to flower, and helps them make seeds?",
                    "¿Quién vuela de flor en flor y las ayuda a hacer semillas?"
                ),
                new("It flies, and it buzzes.", "Es un animalito que vuela y zumba."),
                new(
                    "Bees carry pollen, a yellow dust, from flower to flower.",
                    "Las abejas llevan de flor en flor un polvito amarillo, el polen."
                ),
                Bee,
                Fish,
                Whale,
                Crab
            ),
            new(
                new("Which plant can live in the dry desert?", "¿Qué planta puede vivir en el desierto seco?"),
                new("It is prickly, and it saves water inside.", "Tiene espinas y guarda agua adentro."),
                new("A cactus saves water in its stem.", "El cactus guarda agua en su tallo."),
                Cactus,
                Tulip,
                Lettuce,
                Clover
            ),
            new(
                new(
                    "Which part of a plant catches sunlight to make food?",
                    "¿Qué parte de la planta usa la luz del sol?"
                ),
                new("It is flat and green.", "Es plana y verde."),
                new("Leaves make food for the plant.", "Las hojas hacen el alimento de la planta."),
                Leaf,
                Seed,
                Onion,
                Acorn
            ),
        ];
}
