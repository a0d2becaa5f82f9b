/*
 * Draws the tracks of five animals and asks who made them. A fact holds the question, a clue, an
 * explanation, the animal that fits and three that do not, and its About is a picture made by
 * Trail. For four of the animals a single foot is drawn and Prints repeats it along the trail,
 * while the snake's trail is one wavy line. Trail then paints the result in layers, from the light
 * on the rim to the mud.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>
/// The child sees tracks that lead to the left, and finds who made them. Each level starts at another.
/// </summary>
public sealed class Tracks(int level) : FactLesson(Strand.Life, level)
{
    private const int Stride = 104;
    /// <summary>
    /// Half the length of a trail, measured between the middles of its outer prints. Prints makes 2
    /// * 312 / 104 + 1 = 7 of them, with step 0 at x = -312 and step 6 at x = 312. Even steps are
    /// turned by 12 and lie at y = -24, odd ones by -12 at y = 24. Keep it a whole multiple of
    /// Stride, or the division rounds down and the trail ends short of the right side.
    /// </summary>
    private const int Reach = 3 * Stride;

    private static readonly Ink Mud = 0x5C3A20;
    private static readonly Line Who = new("Who made these tracks?", "¿Quién dejó estas huellas?");
    /// <summary>
    /// For marks that are one line and not footprints, which here means the snake's. The other
    /// facts ask Who.
    /// </summary>
    private static readonly Line WhoseTrail = new("Who left this trail?", "¿Quién dejó este rastro?");

    public override int Months => ByLevel(52, 56, 60, 64);
    public override IReadOnlyList<Lesson> After => [new AnimalBodies(level: 1)];
    public override Line Title => new("Animal tracks", "Huellas de animales");
    public override Line Invitation =>
        new("Let's find out who walked here!", "¡Vamos a descubrir quién pasó por aquí!");
    protected override bool IsStory => true;

    /// <summary>
    /// Built at the first read and then kept, so later reads of the same lesson get the same list
    /// and pictures. In a fact the animal that made the tracks comes first and the wrong ones
    /// follow. A wrong animal must not fit the picture: the dog's paw print is not set against the
    /// cat, nor the duck's foot against the hen.
    /// </summary>
    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            new(
                Who,
                new("Look for soft paws.", "Busca unas patas suaves."),
                new("A dog leaves paw prints.", "La pata del perro deja cuatro deditos redondos."),
                Dog,
                Snake,
                Hen,
                Snail
            )
            {
                // A foot is drawn once, around the origin, with its toes towards negative x, since
                // the trail leads to the left. Here the pad is at x = 12 and the toes are at -9
                // and -22. A new foot has to face the same way, because Prints only tilts and
                // moves it. The snake's path does not go through Prints: it runs from -330 to 330
                // by its own numbers, so a change to Reach leaves it as it is.
                About = Trail(
                    "paw",
                    () =>
                        Prints(
                            Oval(12, 0, 19, 22)
                                + Disc(-22, -10, 9)
                                + Disc(-22, 10, 9)
                                + Disc(-9, -28, 8)
                                + Disc(-9, 28, 8)
                        )
                ),
            },
            new(
                WhoseTrail,
                new("This animal has no feet.", "Este animal no tiene patas."),
                new("A snake slides along in a wavy line.", "La serpiente se desliza y deja una línea ondulada."),
                Snake,
                Cow,
                Cat,
                Duck
            )
            {
                About = Trail("wavy", () => Tube("M-330 0Q-275-66-220 0T-110 0T0 0T110 0T220 0T330 0", 13)),
            },
            new(
                Who,
                new("Look for thin feet with long toes.", "Busca unas patas con dedos largos y delgados."),
                new("A hen has three long toes in front.", "La gallina tiene tres dedos largos adelante."),
                Hen,
                Pig,
                Dog,
                Horse
            )
            {
                About = Trail("claw", () => Prints(Tube("M10 0H-34M10-1Q-14-4-23-27M10 1Q-14 4-23 27M10 0L18 1", 10))),
            },
            new(
                Who,
                new("Look for big, round hooves.", "Busca unas patas grandes y redondas."),
                new("A horse leaves horseshoe prints.", "El caballo deja las huellas de sus herraduras."),
                Horse,
                Rabbit,
                Hen,
                Cat
            )
            {
                About = Trail(
                    "hoof",
                    () =>
                        Prints(
                            Tube("M30-19C-42-50-42 50 30 19", 18)
                                - Disc(14, -24, 3.5f)
                                - Disc(-9, -22, 3.5f)
                                - Disc(-22, -10, 3.5f)
                                - Disc(-22, 10, 3.5f)
                                - Disc(-9, 22, 3.5f)
                                - Disc(14, 24, 3.5f)
                        )
                ),
            },
            new(
                Who,
                new("These feet are good for swimming.", "Estas patas sirven para nadar."),
                new("A duck has skin between its toes.", "El pato tiene piel entre los dedos."),
                Duck,
                Cat,
                Sheep,
                Mouse
            )
            {
                About = Trail(
                    "webbed",
                    () =>
                        Prints(
                            Tube("M10 0H-32M10 0L-22-27M10 0L-22 27", 11)
                                + Disc(10, 0, 9)
                                + Disc(-33, 0, 9)
                                + Disc(-23, 28, 9)
                                + Disc(-23, -28, 9)
                        ),
                    web: () => Prints(Curve("M14 0L-24-30Q-22-13-36 0Q-22 13-24 30Z"))
                ),
            },
        ];

    /// <summary>A right and a left foot by turns, with their toes a little outwards.</summary>
    private static Form Prints(Form foot) =>
        Enumerable
            .Range(0, 2 * Reach / Stride + 1)
            .Select(step => foot.Turned(step % 2 * -24 + 12).Moved(step * Stride - Reach, step % 2 * 48 - 24))
            .Aggregate((trail, print) => trail + print);

    /// <param name="web">What is pressed in less deeply.</param>
    private static Thing Trail(string kind, Func<Form> form, Func<Form>? web = null) =>
        new(
            Topic.Nature,
            "track",
            "la huella",
            Composed.Drawn(
                $"{kind} tracks",
                720,
                130,
                s =>
                {
                    // Light falls on the lower rim of what is pressed into the ground.
                    s.Flat(form().Moved(1, 4), Ink.White.Alpha(0.35f));
                    // The web goes over the light and under the toes, so that the toes stay dark
                    // and sharp on top of it. It is thinner mud, at 0.7, and gets no lit rim of
                    // its own. The duck's is the one trail that has it.
                    if (web is not null)
                        s.Flat(web(), Mud.Alpha(0.7f));
                    // The print itself comes last and covers the light copy, which is the same
                    // form moved by 1 across and 4 down. What stays visible of that copy is the
                    // thin lower rim; painted the other way round, the light would lie over the
                    // mud.
                    s.Flat(form(), Mud);
                }
            )
        );
}
