/*
 * Asks the child to turn or resize a thing until it fits its shadow, through a fixed set of rounds
 * and not dealt ones. MakeRound takes the row of Outlines for the round index, makes a choice of
 * each outline, and words the task from the direction and size of the first. The row's order
 * therefore decides which answer is right.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Mathematics.RotDirection;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child makes a thing match its outline: first by turning it, then by sizing it, and then by both.
/// </summary>
public sealed class TurningAndSizing() : Lesson(Strand.Geometry, level: 4)
{
    /// <summary>By round, the right outline and then the wrong ones.</summary>
    private static readonly Outline[][] Outlines =
    [
        [new(Boot, Down, 0), new(Pictures.Star, Up, 0), new(Cup, Up, 1)],
        [new(Teapot, Up, 2), new(Banana, Left, 1), new(Sock, Up, 0)],
        [new(TeddyBear, Left, 1), new(Umbrella, Right, 1), new(Apple, Up, 0)],
        [new(Guitar, Left, 2), new(Hammer, Up, 1), new(Boot, Up, 0)],
        [new(Duck, Right, 1), new(Teapot, Left, 1), new(Rabbit, Down, 2)],
    ];

    public static readonly Line PutItThere = new("Then put it on its shadow.", "Luego busca su sombra y cúbrela.");

    public static readonly Line OnceItFits = new(
        "When it looks just like its shadow, put it there.",
        "Cuando se vea igual que su sombra, cúbrela."
    );

    private static readonly Line Hint = new(
        "Make it look just like its shadow.",
        "Haz que se vea igual que su sombra."
    );

    public override int Months => 59;
    public override IReadOnlyList<Lesson> After => [new Shadows(level: 3)];
    public override Line Title => new("Turning and resizing shapes", "Girar figuras y cambiar su tamaño");
    public override Line Invitation => new("Let's put them back in their places!", "¡Vamos a ponerlas en su lugar!");

    protected override Round MakeRound(Dealer dealer)
    {
        // The index is used without wrapping, so Outlines needs a row for each round that is
        // played. The whole outline is the choice's value, which carries the direction and size as
        // well as the thing.
        Choice[] outlines =
        [
            .. Outlines[dealer.Index].Select(outline => new Choice(outline, outline.Thing, Line.Empty)),
        ];
        // The right outline must differ from an upright thing at size 0, or there would be nothing
        // to do and the words would still ask for a turn.
        var (thing, direction, size) = Outlines[dealer.Index][0];
        // Size 0 means turning alone, as for the boot; upright with a larger size means sizing
        // alone, as for the teapot at 2; the rest need both, as for the teddy bear. The size is
        // tested first, so the second case can take it to be above 0.
        var task =
            size == 0
                ? new Line(
                    "Turn it with the orange handle.",
                    $"Usa la manija anaranjada para {thing.Spanish.Agree("girarlo", "girarla")}."
                )
            : direction == Up
                ? new Line(
                    "Move the blue button to make it bigger.",
                    $"Mueve el botón azul para {thing.Spanish.Agree("agrandarlo", "agrandarla")}."
                )
            : new Line(
                "Turn it, and change its size.",
                $"{thing.Spanish.Agree("Gíralo", "Gírala")} y cámbiale el tamaño."
            );
        return new()
        {
            Question =
                Says($"Where does {thing.English.The} go?", $"¿Dónde va {thing.Spanish.The}?") + task + PutItThere,
            Hint = Hint,
            Explanation = new("Now it looks just like its shadow!", "¡Quedó igual que su sombra!"),
            Reminder = Hint,
            Right = outlines[..1],
            Wrong = outlines[1..],
        };
    }

    /// <summary>The outline of a thing, as it is turned and at a step of the slider.</summary>
    public sealed record Outline(Thing Thing, RotDirection Direction, int Size);
}
