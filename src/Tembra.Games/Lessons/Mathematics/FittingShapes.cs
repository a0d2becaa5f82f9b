/*
 * Holds a table of toys made of flat pieces and asks which shape fits the empty spaces of one.
 * Each puzzle brings its pieces, a spoken recipe, the missing shape and a drawing of details such
 * as windows and wheels. MakeRound picks a puzzle by round and level, shows its outline and offers
 * the missing shape beside three fixed wrong ones.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child builds a bus, a boat and other toys from flat shapes. Each level starts at another.</summary>
public sealed class FittingShapes(int level) : Lesson(Strand.Geometry, level)
{
    /// <summary>
    /// Corners are listed as x and y in turn, with y growing downward, and the details use the same
    /// coordinates, so moving a piece means moving its details too. The order decides which toy
    /// each level starts with.
    /// </summary>
    public static readonly IReadOnlyList<ShapePuzzle> Puzzles =
    [
        new(
            Pictures.Bus,
            Shapes.Rectangle,
            new("A rectangle makes a bus.", "Con un rectángulo hacemos un autobús."),
            [new(Hue.Yellow, [-150, -70, 150, -70, 150, 70, -150, 70])],
            s =>
            {
                // Four windows start at -130, -62, 6 and 74. Each is 54 wide, which leaves 14
                // between them and ends the last at 128, inside the body's edge at 150.
                for (var x = -130; x < 130; x += 68)
                    s.Bold(Box(x, -50, 54, 48, 6), new Ink(Palette.Sky), 3);
                // The wheel's centre lies on the bottom edge of the body, at 70, so half of it
                // hangs below.
                s.Bold(Disc(90, 70, 30).Paired, Ink.Dusk.Light(0.2f), 4);
            }
        )
        {
            // These cover the same body as the single rectangle. Their seam at -69 runs through
            // the middle of the gap between the first two windows, which spans -76 to -62. The
            // recipe changes because the number of pieces does.
            OtherPieces =
            [
                new(Hue.Orange, [-150, -70, -69, -70, -69, 70, -150, 70]),
                new(Hue.Red, [-69, -70, 150, -70, 150, 70, -69, 70]),
            ],
            OtherRecipe = new("Two rectangles make a bus.", "Con dos rectángulos hacemos un autobús."),
        },
        new(
            Pictures.Boat,
            Shapes.Triangle,
            new(
                "A rectangle and two triangles make a boat.",
                "Con un rectángulo y dos triángulos hacemos un barquito."
            ),
            [
                new(Hue.Blue, [-90, 0, 90, 0, 90, 110, -90, 110]),
                new(Hue.Red, [-200, 0, -90, 0, -90, 110]),
                new(Hue.Red, [90, 0, 200, 0, 90, 110]),
            ],
            s =>
            {
                // The mast ends at 0, the top edge of the hull.
                s.Bold(Box(-5, -140, 10, 140), new Ink(Palette.Brown), 2);
                // The sail starts at 8, just clear of the mast, whose right side is at 5.
                s.Bold(Curve("M8-136Q100-80 110-16H8Z"), Ink.White, 6);
                s.Flat(Disc(40, 50, 18).Paired, Ink.White);
            }
        ),
        new(
            Pictures.Kite,
            Shapes.Triangle,
            new("Two triangles make a kite.", "Con dos triángulos hacemos un papalote."),
            [new(Hue.Pink, [0, -125, 105, -10, -105, -10]), new(Hue.Purple, [-105, -10, 105, -10, 0, 125])],
            s =>
            {
                // The tail starts at the kite's lowest corner, and the two bows below sit at its
                // middle joint and near its end.
                s.Line("M0 124Q50 160 100 130T200 140", Ink.Dusk, 4);
                s.Bold(Star(100, 130, 18), new Ink(Palette.Yellow), 3);
                s.Bold(Star(196, 138, 18), new Ink(Palette.Orange), 3);
            }
        )
        {
            // This cuts the same outline from top to bottom instead of across. There are still two
            // triangles, so the recipe stays true and no other is given.
            OtherPieces = [new(Hue.Orange, [0, -125, 0, 125, -105, -10]), new(Hue.Blue, [0, -125, 105, -10, 0, 125])],
        },
        new(
            Pictures.House,
            Shapes.Triangle,
            new("Two rectangles and a triangle make a house.", "Con dos rectángulos y un triángulo hacemos una casa."),
            [
                new(Hue.Red, [0, -150, 130, -25, -130, -25]),
                new(Hue.Yellow, [-105, -25, 0, -25, 0, 145, -105, 145]),
                new(Hue.Yellow, [0, -25, 105, -25, 105, 145, 0, 145]),
            ],
            s =>
            {
                // The door ends at 145, level with the bottom of the walls, and stays within the
                // left rectangle.
                s.Bold(Box(-82, 40, 60, 105, 6), new Ink(Palette.Brown), 3);
                // The square window stays within the right rectangle and the round one within the
                // roof, so neither crosses a seam.
                s.Bold(Box(24, 20, 58, 58, 6) + Disc(0, -75, 22), new Ink(Palette.Sky), 3);
            }
        ),
        new(
            Pictures.Rocket,
            Shapes.Triangle,
            new(
                "A rectangle and three triangles make a rocket.",
                "Con un rectángulo y tres triángulos hacemos un cohete."
            ),
            [
                new(Hue.Blue, [-55, -55, 55, -55, 55, 130, -55, 130]),
                new(Hue.Red, [0, -155, 55, -55, -55, -55]),
                new(Hue.Purple, [-55, 20, -55, 130, -145, 130]),
                new(Hue.Purple, [55, 20, 145, 130, 55, 130]),
            ],
            s =>
            {
                s.Bold(Disc(0, -5, 30) + Disc(0, 70, 20), new Ink(Palette.Sky), 3);
                // The flames sit just under the body, which ends at 130.
                s.Bold(Puffs(-24, 140, 14, 0, 146, 18, 24, 140, 14), new Ink(Palette.Orange), 3);
            }
        ),
    ];

    public override int Months => ByLevel(52, 56, 60, 64);
    public override IReadOnlyList<Lesson> After => [new ShapePictures(level: 1), new FlatShapes(level: 1)];
    public override Line Title => new("Fitting shapes together", "Encajar figuras");
    public override Line Invitation => new("Let's build with shapes!", "¡Vamos a construir con figuras!");

    protected override Round MakeRound(Dealer dealer)
    {
        // Level 4 starts at index 3, the house, and its third round wraps to index 0, the bus.
        var puzzle = Puzzles[(dealer.Index + Level - 1) % Puzzles.Count];
        // Every missing shape is a rectangle or a triangle. A puzzle that lacks a circle, a
        // hexagon or a star would offer the same shape as both right and wrong.
        return new()
        {
            Question = Says(
                $"Let's make {puzzle.Thing.English.A}. Which shapes fit?",
                $"Vamos a hacer {puzzle.Thing.Spanish.A}. ¿Qué figuras encajan?"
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
