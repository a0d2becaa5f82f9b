using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child builds a bus, a boat and a kite from flat shapes. Each level starts at another.</summary>
public sealed class FittingShapes(int level) : Lesson(Strand.Geometry, level)
{
    public static readonly IReadOnlyList<ShapePuzzle> Puzzles =
    [
        new(
            Pictures.Bus,
            Shapes.Rectangle,
            new("A rectangle makes a bus.", "Con un rectángulo hacemos un autobús."),
            [new(Hue.Yellow, [-150, -70, 150, -70, 150, 70, -150, 70])],
            s =>
            {
                for (var x = -130; x < 130; x += 68)
                    s.Bold(Box(x, -50, 54, 48, 6), new Ink(Palette.Sky), 3);
                s.Bold(Disc(90, 70, 30).Paired, Ink.Dusk.Light(0.2f), 4);
            }
        ),
        new(
            Pictures.Boat,
            Shapes.Triangle,
            new("A rectangle and two triangles make a boat.", "Con un rectángulo y dos triángulos hacemos un barco."),
            [
                new(Hue.Blue, [-90, 0, 90, 0, 90, 110, -90, 110]),
                new(Hue.Red, [-200, 0, -90, 0, -90, 110]),
                new(Hue.Red, [90, 0, 200, 0, 90, 110]),
            ],
            s =>
            {
                s.Bold(Box(-5, -140, 10, 140), new Ink(Palette.Brown), 2);
                s.Bold(Curve("M8-136Q100-80 110-16H8Z"), Ink.White, 6);
                s.Flat(Disc(40, 50, 18).Paired, Ink.White);
            }
        ),
        new(
            Pictures.Kite,
            Shapes.Triangle,
            new("Two triangles make a kite.", "Con dos triángulos hacemos una cometa."),
            [new(Hue.Pink, [0, -125, 105, -10, -105, -10]), new(Hue.Purple, [-105, -10, 105, -10, 0, 125])],
            s =>
            {
                s.Line("M0-122V122Q50 160 100 130T200 140", Ink.Dusk, 4);
                s.Bold(Star(100, 130, 18), new Ink(Palette.Yellow), 3);
                s.Bold(Star(196, 138, 18), new Ink(Palette.Orange), 3);
            }
        ),
    ];

    public override Line Title => new("Fitting shapes together", "Encajar figuras");
    public override Line Invitation => new("Let's build with shapes!", "¡Vamos a construir con figuras!");

    protected override Round MakeRound(Dealer dealer)
    {
        var puzzle = Puzzles[(dealer.Index + Level - 1) % Puzzles.Count];
        return new()
        {
            Question = Says(
                $"Let's make {puzzle.Thing.English.A}. Which shapes fit?",
                $"Vamos a hacer {puzzle.Thing.Spanish.A}. ¿Qué figuras caben?"
            ),
            Hint = new(
                "Look at the sides and corners of the empty spaces.",
                "Mira los lados y las esquinas de los huecos."
            ),
            Explanation = puzzle.Recipe,
            Reminder = ShapeFacts.Describe(puzzle.Missing),
            Shown = [puzzle.Outline],
            Right = [ShapeFacts.Choice(puzzle.Missing, Hue.Green)],
            Wrong =
            [
                .. ((Shape[])[Shapes.Circle, Shapes.Hexagon, Shapes.Star]).Select(
                    (shape, place) => ShapeFacts.Choice(shape, Hue.At(place))
                ),
            ],
        };
    }
}
