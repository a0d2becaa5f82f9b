/*
 * Twelve questions tie a thing, an animal or a piece of clothing to its season. Eight of them take
 * one of the four shared season lines as their hint, and the other four bring a hint of their own,
 * where the general line would not lead to the answer. ChoiceOf is left to the base class, so this
 * lesson supplies no special line for a wrong choice.
 */
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child finds what belongs to each season.</summary>
public sealed class Seasons(int level) : FactLesson(Strand.Earth, level)
{
    /// <summary>
    /// Hint for the snowman and the scarf: snow leads to the one, cold to the other. The bare trees
    /// and the sleeping bear need more than this, so those winter questions have their own hints.
    /// </summary>
    private static readonly Line Winter = new(
        "Winter is cold, and it may snow.",
        "En invierno hace frío y puede nevar."
    );
    /// <summary>
    /// Growing plants point to the tulip, the one question that uses this line. They would not help
    /// with the nest, which is why that question speaks of eggs instead.
    /// </summary>
    private static readonly Line Spring = new(
        "In spring, plants start to grow.",
        "En primavera, las plantas empiezan a crecer."
    );
    /// <summary>
    /// Heat and sun have to point to all three answers that rely on this line: the swimsuit, the
    /// ice cream and the sandcastle.
    /// </summary>
    private static readonly Line Summer = new("Summer is hot and sunny.", "En verano hace calor y brilla el sol.");
    /// <summary>
    /// Speaks of colors and not of leaves, because it is the hint to a question whose answer is
    /// FallLeaves, and naming them would give it away. Orange also suits the pumpkin, the other
    /// answer it leads to. That question's explanation may name the leaves, as it tells the answer.
    /// </summary>
    private static readonly Line Fall = new(
        "In fall, many things turn orange and brown.",
        "En otoño, muchas cosas se ponen anaranjadas y cafés."
    );

    public override int Months => ByLevel(52, 55, 58, 61);
    public override IReadOnlyList<Lesson> After => [new KindsOfWeather(level: 1)];
    public override Line Title => new("The seasons", "Las estaciones del año");
    public override Line Invitation =>
        new("Let's learn about the seasons!", "¡Vamos a conocer las estaciones del año!");

    /// <summary>
    /// Built once for each lesson object, on the first read. The things follow the explanation, the
    /// right one first. The first four questions cover all four seasons, one each. A wrong thing
    /// must be wrong for the season asked about, not merely different: Snowman is right for winter,
    /// and wrong for spring, fall and the summer beach, while Scarf is right for keeping warm and
    /// wrong for swimming. Take care with near matches such as BareTree and Tree, where the leaves
    /// alone make the difference in winter.
    /// </summary>
    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            new(
                new(
                    "What can we build outside in a snowy winter?",
                    "¿Qué podemos hacer afuera en un invierno con nieve?"
                ),
                Winter,
                new("In winter, we can build a snowman.", "En invierno, podemos hacer un muñeco de nieve."),
                Snowman,
                Sunflower,
                Butterfly,
                Watermelon
            ),
            new(
                new("What do we wear to swim in summer?", "¿Qué nos ponemos para nadar en verano?"),
                Summer,
                new("In summer, we wear a swimsuit.", "En verano, usamos traje de baño."),
                Swimsuit,
                Coat,
                Scarf,
                Mitten
            ),
            new(
                new("What blooms in spring?", "¿Qué florece en primavera?"),
                Spring,
                new("Tulips bloom in spring.", "Los tulipanes florecen en primavera."),
                Tulip,
                Snowman,
                Sled,
                Snowflake
            ),
            new(
                new("What drops from the trees in fall?", "¿Qué cae de los árboles en otoño?"),
                Fall,
                new("In fall, leaves change color and drop.", "En otoño, las hojas cambian de color y se caen."),
                FallLeaves,
                Snowman,
                Tulip,
                Ball
            ),
            new(
                new("What keeps us warm in winter?", "¿Qué nos abriga en invierno?"),
                Winter,
                new("A scarf keeps us warm in winter.", "La bufanda nos abriga en invierno."),
                Scarf,
                Swimsuit,
                Sandal,
                Sunglasses
            ),
            new(
                new("What cools us down in summer?", "¿Qué nos refresca en verano?"),
                Summer,
                new("Ice cream cools us down in summer.", "El helado nos refresca en verano."),
                IceCream,
                Soup,
                Coat,
                Fire
            ),
            new(
                new("What big vegetable do we pick in fall?", "¿Qué verdura grande cosechamos en otoño?"),
                Fall,
                new("We pick pumpkins in fall.", "En otoño cosechamos calabazas."),
                Pumpkin,
                Snowflake,
                SpiralShell,
                Sled
            ),
            new(
                new("What do birds build in spring?", "¿Qué construyen los pájaros en primavera?"),
                new("In spring, birds lay their eggs.", "En primavera, los pájaros ponen huevos."),
                new("In spring, birds build nests.", "En primavera, los pájaros construyen nidos."),
                Nest,
                Igloo,
                Sandcastle,
                Web
            ),
            new(
                new("What can we build at the beach in summer?", "¿Qué podemos construir en la playa en verano?"),
                Summer,
                new("In summer, we can build a sandcastle.", "En verano, podemos hacer un castillo de arena."),
                Sandcastle,
                Snowman,
                Igloo,
                Hive
            ),
            new(
                new("What do many trees look like in winter?", "¿Cómo se ven muchos árboles en invierno?"),
                new("Their leaves dropped in the fall.", "Sus hojas se cayeron en otoño."),
                new("In winter, many trees have no leaves.", "En invierno, muchos árboles no tienen hojas."),
                BareTree,
                Tree,
                Sunflower,
                Tulip
            ),
            new(
                new("What do squirrels gather in fall?", "¿Qué guardan las ardillas en otoño?"),
                new("They save food for the winter.", "Guardan comida para el invierno."),
                new("Squirrels gather acorns in fall.", "Las ardillas guardan bellotas en otoño."),
                Acorn,
                IceCream,
                Snowflake,
                Starfish
            ),
            new(
                new("Who sleeps through the winter?", "¿Quién duerme durante todo el invierno?"),
                new("It sleeps in a den until spring.", "Este animal duerme en su cueva hasta la primavera."),
                new("Many bears sleep all winter long.", "Muchos osos duermen todo el invierno."),
                Bear,
                Horse,
                Cow,
                Dog
            ),
        ];
}
