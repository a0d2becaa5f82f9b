/*
 * Builds rounds in which a pencil lies over a row of cubes and the child says how many cubes long
 * it is. MakeRound deals the length and chooses how many cubes to lay, and Pencil draws both from
 * a common left end, so that the tip always falls on the edge between two cubes or at the end of
 * the row.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child measures a pencil with cubes. From the third level the cubes reach past its tip.</summary>
public sealed class MeasureWithCubes(int level) : Lesson(Strand.Measurement, level)
{
    /// <summary>
    /// Pencil and cubes are both measured in this unit, which is what makes the length come out as
    /// a whole number of cubes.
    /// </summary>
    private const float Cube = 50;

    public override int Months => ByLevel(59, 60, 62, 64);
    public override IReadOnlyList<Lesson> After => [new HowMany(level: 2)];
    public override Line Title => new($"Measuring up to {Most} cubes", $"Medir hasta {Most} cubos");
    public override Line Invitation => new("Let's measure with cubes!", "¡Vamos a medir con cubos!");
    private int Most => ByLevel(6, 8, 7, 9);

    protected override Round MakeRound(Dealer dealer)
    {
        // The least length is 2, so the plural "cubes" in the explanation always fits.
        var length = dealer.Rising(ByLevel(2, 3, 2, 4), Most);
        // At the first two levels the row ends with the pencil. Later it has Most + 1 cubes, at
        // least one too many: at level 3, a pencil of 5 lies over 8. That total is within the
        // range of wrong numerals, for a child who counts the whole row.
        return new()
        {
            Question = new("How many cubes long is the pencil?", "¿Cuántos cubos mide el lápiz?"),
            Hint = new("Count the cubes under the pencil.", "Cuenta los cubos que están debajo del lápiz."),
            Explanation = Says(
                $"The pencil is {English(length)} cubes long.",
                $"El lápiz mide {Spanish(length)} cubos."
            ),
            Reminder = new(
                "Start at the eraser, and stop at the tip.",
                "Cuenta los cubos desde la goma hasta la punta."
            ),
            Shown = [Pencil(length, Level <= 2 ? length : Most + 1, dealer.Any(Hue.Bright))],
            Right = [Choices.Numeral(length)],
            Wrong = dealer.NumeralsBesides(length, 1, Most + 1),
        };
    }

    private static Sprite Pencil(int length, int cubes, Hue hue) =>
        Composed.Drawn(
            $"{length} cubes of {hue} pencil over {cubes}",
            cubes * Cube + 24,
            120,
            s =>
            {
                // Moves the zero point from the middle of the picture to the left end of the row,
                // until the drawing is done. Eraser and first cube both start there.
                using var _ = s.At(-cubes * Cube / 2, 0);
                // The wood starts 34 before the tip: a pencil of 2 cubes has its tip at 100 and
                // its body ends at 66.
                var (tip, wood) = (length * Cube, length * Cube - 34);
                s.Bold(Polygon(wood, -46, tip, -30, wood, -14), 0xF5D6A1, 2);
                s.Flat(Polygon(tip - 12, -36, tip, -30, tip - 12, -24), Ink.Dusk);
                s.Bold(Box(0, -46, 24, 32, 6), 0xFF9FB8, 4);
                // Drawn after the eraser, because it overlaps the eraser's last 6 units.
                s.Bold(Box(18, -46, wood - 18, 32), new Ink(hue.Color), 7);
                // Seen from the front, so that nobody takes the side of one for a part of its length.
                for (var cube = 0; cube < cubes; cube++)
                {
                    // The shift is undone at the end of each turn, so the shifts do not add up.
                    using var place = s.At(cube * Cube, 6);
                    Ink ink = cube % 2 == 0 ? 0x7FD3F7 : 0xFFD979;
                    s.Bold(Box(0, -10, Cube, 12), ink.Light(0.45f), 0);
                    s.Bold(Box(0, 0, Cube, Cube, 2), ink, 4);
                }
            }
        );
}
