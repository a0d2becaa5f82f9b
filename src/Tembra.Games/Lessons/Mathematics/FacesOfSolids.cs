/*
 * Pairs each solid with its number of flat faces and a clue, and asks for that number. MakeRound
 * deals an entry from the front part of the table that the level opens, and shows the solid as
 * glass in a bright hue. SolidOf goes the other way: it finds the solid again by comparing the
 * name of the round's first picture with those of the table's solids in every bright hue.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child tells how many flat faces a solid has, from none for a sphere to six for a cube. The solid can be seen
/// through, since faces at its back cannot be counted otherwise.
/// </summary>
public sealed class FacesOfSolids(int level) : Lesson(Strand.Geometry, level)
{
    /// <summary>
    /// The upper bound for wrong numerals, equal to the largest count in the table.
    /// </summary>
    private const int MostFaces = 6;

    /// <summary>
    /// The order matters, because a level takes its solids from the front. The first four serve the
    /// first level, the pyramid joins at the second and the prism at the third, so moving an entry
    /// changes which levels ask about it.
    /// </summary>
    private static readonly (Shape Solid, int Faces, Line Clue)[] Solids =
    [
        (Shapes.Cone, 1, new("Only the bottom is flat.", "Solo la parte de abajo es plana.")),
        (Shapes.Cylinder, 2, new("Look at the top and the bottom.", "Mira arriba y abajo.")),
        (Shapes.Sphere, 0, ShapeFacts.RoundAllOver),
        (
            Shapes.Cube,
            6,
            new(
                "Count the top, the bottom and the four sides.",
                "Cuenta la de arriba, la de abajo y las cuatro de los lados."
            )
        ),
        (Shapes.Pyramid, 5, new("Count the four triangles and the bottom.", "Cuenta los cuatro triángulos y la base.")),
        (
            Shapes.Prism,
            6,
            new(
                "Count the top, the bottom and the four sides.",
                "Cuenta la de arriba, la de abajo y las cuatro de los lados."
            )
        ),
    ];

    public override int Months => ByLevel(66, 70, 74, 78);
    public override IReadOnlyList<Lesson> After => [new SolidShapes(level: 3), new SidesAndCorners(level: 2)];
    public override Line Title => new("Faces of solid shapes", "Las caras de las figuras");
    public override Line Invitation =>
        new("A flat side of a solid shape is called a face.", "Cada lado plano de una figura se llama cara.");

    /// <summary>The solid that a round of this lesson shows.</summary>
    public static Shape SolidOf(Round round) =>
        Solids
            .Select(entry => entry.Solid)
            .First(solid => Hue.Bright.Any(hue => solid.OfGlass(hue).Name == round.Shown[0].Name));

    protected override Round MakeRound(Dealer dealer)
    {
        var (solid, faces, clue) = dealer.Rising(Solids[..ByLevel(4, 5, 6, 6)]);
        // Only the cone has one face, and it needs the singular in both languages.
        var counted =
            faces == 1
                ? new Line("one flat face", "una cara plana")
                : new($"{English(faces)} flat faces", $"{Spanish(faces)} caras planas");
        // SolidOf relies on the glass solid being the first thing shown and on its hue coming from
        // Hue.Bright; otherwise its search finds no match and throws.
        return new()
        {
            Question = Says(
                $"How many flat faces does {solid.English.A} have?",
                $"¿Cuántas caras planas tiene {solid.Spanish.A}?"
            ),
            Hint = clue,
            Explanation = Says(
                $"{solid.English.A} has {counted.English}.",
                $"{solid.Spanish.A} tiene {counted.Spanish}."
            ),
            Reminder = clue,
            Shown = [solid.OfGlass(dealer.Any(Hue.Bright))],
            Right = [Choices.Numeral(faces)],
            Wrong = dealer.NumeralsBesides(faces, 0, MostFaces),
        };
    }
}
