/*
 * Each question opens with an animal that is hot, then asks for the thing that would help it. The
 * facts are written out in a table, and Hot turns every entry into a Fact by adding the opening
 * sentence and marking the animal as the subject. FactLesson receives the finished list through
 * Facts.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child finds what helps an animal that is too hot in the sun. Each level starts at another.</summary>
public sealed class KeepingCool(int level) : FactLesson(Strand.Earth, level)
{
    public override int Months => ByLevel(50, 54, 58, 62);
    /// <summary>
    /// The lesson to come before is ReadyForWeather at level 1, whatever level this one has. Each
    /// read builds a new list and a new lesson object, so two reads do not return the same
    /// reference.
    /// </summary>
    public override IReadOnlyList<Lesson> After => [new ReadyForWeather(level: 1)];
    public override Line Title => new("Keeping cool in the sun", "Refrescarse bajo el sol");
    public override Line Invitation => new("Let's help the animals cool down!", "¡Vamos a refrescar a los animales!");

    protected override bool IsStory => true;

    /// <summary>
    /// The list is built on the first read and then kept in the property's backing field, so later
    /// reads on the same lesson object return the same facts.
    /// </summary>
    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            Hot(
                Zebra,
                new("What gives shade?", "¿Qué da sombra?"),
                new("It is tall, with lots of leaves.", "Es alto y tiene muchas hojas."),
                new("It is cooler in the shade of a tree.", "Hace más fresco a la sombra de un árbol."),
                Tree,
                Daisy,
                Rock,
                Ball
            ),
            Hot(
                Hippo,
                new("Where can it cool off?", "¿Dónde se puede refrescar?"),
                new("It loves to get wet.", "Le encanta mojarse."),
                new("The water in the pond is cool.", "El agua del estanque está fresca."),
                Pond,
                Fire,
                Desert,
                Volcano
            ),
            Hot(
                Monkey,
                new("What makes a cool breeze?", "¿Con qué se puede echar aire?"),
                new("It moves the air.", "Sirve para mover el aire."),
                new("A fan makes a cool breeze.", "Con el abanico se echa aire."),
                Fan,
                Candle,
                Scarf,
                Lamp
            ),
            Hot(
                Rhino,
                new("What can block the sun?", "¿Qué puede tapar el sol?"),
                new("Sunlight shines through holes.", "La luz del sol pasa por los agujeros."),
                new("An umbrella blocks the sun.", "El paraguas tapa el sol."),
                Umbrella,
                Net,
                Ladder,
                Web
            ),
            Hot(
                Elephant,
                new("What feels nice and cold?", "¿Qué está muy frío?"),
                new("It comes from the freezer.", "Sale del congelador."),
                new("Ice feels cold.", "El hielo está frío."),
                Ice,
                Soup,
                Teapot,
                Pizza
            ),
        ];

    /// <summary>
    /// Callers pass only the second half of the question, such as "What gives shade?", because the
    /// sentence saying who is hot is put in front of it in both languages. The order of the things
    /// matters: the first after the three lines is the right answer and the rest are wrong, so for
    /// the zebra the tree is right and the daisy, rock and ball are wrong. All have the same type,
    /// so the compiler will not notice a swap.
    /// </summary>
    private static Fact Hot(Thing who, Line question, Line clue, Line why, Thing right, params Thing[] wrong) =>
        new(Says($"{who.English.The} is hot.", $"{who.Spanish.The} tiene calor.") + question, clue, why, right, wrong)
        {
            About = who,
        };
}
