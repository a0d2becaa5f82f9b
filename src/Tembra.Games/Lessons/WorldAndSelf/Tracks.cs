using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child sees tracks that lead to the left, and finds who made them. Each level starts at another.</summary>
public sealed class Tracks(int level) : FactLesson(Strand.Life, level)
{
    private const int Stride = 104;
    private const int Reach = 3 * Stride;

    private static readonly Ink Mud = 0x5C3A20;
    private static readonly Line Who = new("Who made these tracks?", "¿Quién dejó estas huellas?");

    public override int Months => ByLevel(52, 56, 60, 64);
    public override IReadOnlyList<Lesson> After => [new AnimalBodies(level: 1)];
    public override Line Title => new("Animal tracks", "Huellas de animales");
    public override Line Invitation =>
        new("Let's find out who walked here!", "¡Vamos a descubrir quién pasó por aquí!");
    protected override bool IsStory => true;

    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            new(
                Who,
                new("Look for soft paws.", "Busca unas patas suaves."),
                new("A dog leaves paw prints.", "El perro deja las huellas de sus patas."),
                Dog,
                Snake,
                Hen,
                Snail
            )
            {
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
                Who,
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
                About = Trail("claw", () => Prints(Tube("M30 0H-32M10 0L-22-26M10 0L-22 26", 8))),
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
                            Curve("M24 0L-24-27Q-6-10-34 0Q-6 10-24 27Z") + Tube("M32 0H-36M24 0L-26-28M24 0L-26 28", 7)
                        )
                ),
            },
        ];

    /// <summary>A left and a right foot by turns.</summary>
    private static Form Prints(Form foot) =>
        Enumerable
            .Range(0, 2 * Reach / Stride + 1)
            .Select(step => foot.Moved(step * Stride - Reach, step % 2 * 48 - 24))
            .Aggregate((trail, print) => trail + print);

    private static Thing Trail(string kind, Func<Form> form) =>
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
                    s.Flat(form(), Mud);
                }
            )
        );
}
