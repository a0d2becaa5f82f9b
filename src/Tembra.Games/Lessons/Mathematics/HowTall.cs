/*
 * Shows a toy beside a tower of cubes just as tall, and asks for its height in cubes. MakeRound
 * picks the toy and the height, and Measured scales the toy to fit that height, so a toy has no
 * size of its own and may be 3 cubes tall in one round and 5 in another. The picture keeps room
 * for the tallest tower of the level, with toy and tower standing at the bottom of it.
 */
using SkiaSharp;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child measures a toy against a tower of cubes.</summary>
public sealed class HowTall(int level) : Lesson(Strand.Measurement, level)
{
    /// <summary>The side of a cube in pixels.</summary>
    public const float Cube = 54;

    private static readonly Thing[] Toys =
    [
        Pictures.TeddyBear,
        Pictures.Dinosaur,
        Pictures.Giraffe,
        Pictures.Penguin,
        Pictures.Rabbit,
    ];

    public override int Months => ByLevel(52, 56, 60, 64);
    public override IReadOnlyList<Lesson> After => [new HowMany(level: 1), new LongAndTall(level: 1)];
    public override Line Title => new($"Heights up to {Most} cubes", $"Alturas de hasta {Most} cubos");
    public override Line Invitation =>
        new("Let's see how tall the toys are!", "¡Vamos a ver qué tan altos son los juguetes!");
    /// <summary>
    /// Besides the highest tower, this sets the room in the picture. The wrong numerals go one
    /// further, so that a number above the tallest tower can be offered too.
    /// </summary>
    private int Most => ByLevel(5, 6, 7, 8);

    protected override Round MakeRound(Dealer dealer)
    {
        var (toy, height) = (dealer.Fresh(Toys), dealer.Rising(ByLevel(2, 2, 3, 4), Most));
        return new()
        {
            Question = Says(
                $"How many cubes tall is {toy.English.The}?",
                $"¿Cuántos cubos de alto mide {toy.Spanish.The}?"
            ),
            Hint = new("Count the cubes in the tower.", "Cuenta los cubos de la torre."),
            Explanation = Says($"It is {English(height)} cubes tall.", $"Mide {Spanish(height)} cubos de alto."),
            Reminder = new(
                "Start at the floor, and count up to the line.",
                "Empieza en el piso y cuenta hasta la línea."
            ),
            Shown = [Measured(toy, height, Most, dealer.Any(Hue.Bright))],
            Right = [Choices.Numeral(height)],
            Wrong = dealer.NumeralsBesides(height, 1, Most + 1),
        };
    }

    /// <summary>The toy on the left and the tower at the right edge, under one line.</summary>
    /// <param name="room">How many cubes there is room for, so that they are equally large beside every toy.</param>
    private static Sprite Measured(Thing toy, int cubes, int room, Hue hue)
    {
        // The dashed line reaches 2 pixels above the tower, so a tower that fills the room needs
        // this margin.
        const float Margin = 4;
        var (whole, painted, height) = (toy.Sprite.Bounds, toy.Sprite.PaintedBounds, cubes * Cube);
        // The painted part alone is measured, since blank space around the toy would make it look
        // shorter than its tower. A toy painted 81 pixels high beside 3 cubes is scaled by 162 /
        // 81 = 2.
        var scale = height / painted.Height;
        // One cube's width is for the tower, and half a cube is the gap between it and the toy.
        var width = painted.Width * scale + 1.5f * Cube;
        return Composed.Painted(
            $"{cubes} of {room} {hue} cubes beside {toy}",
            width + 2 * Margin,
            room * Cube + 2 * Margin,
            canvas =>
            {
                // The drawing below is centred on its own height, so it moves down by half the
                // empty room. For 3 cubes in a room of 5 that is 54 pixels, which puts the floor
                // at 81 + 54 = 135, half of 5 * 54.
                canvas.Translate(0, (room - cubes) * Cube / 2);
                var s = new Sketch(canvas);
                // The whole sprite is drawn, blank edges included, but shifted so that its painted
                // left side falls at -width / 2.
                toy.Sprite.Draw(
                    canvas,
                    SKRect.Create(
                        (whole.Min.X - painted.Min.X) * scale - width / 2,
                        (painted.Max.Y - whole.Max.Y) * scale - height / 2,
                        whole.Width * scale,
                        whole.Height * scale
                    )
                );
                // Cubes are laid from the top down, with every second one lighter so that
                // neighbours can be told apart and counted.
                for (var cube = 0; cube < cubes; cube++)
                    s.Bold(
                        Box(width / 2 - Cube, cube * Cube - height / 2, Cube, Cube, 5),
                        new Ink(hue.Color).Light(cube % 2 * 0.45f),
                        4
                    );
                // Dashes 10.8 pixels long start every 18 pixels, at the height of the toy's head
                // and the tower's top. They come last, so they lie over both.
                for (var x = -width / 2; x < width / 2; x += Cube / 3)
                    s.Flat(Box(x, -height / 2 - 2, Cube / 5, 4, 2), Ink.Dusk);
            }
        );
    }
}
