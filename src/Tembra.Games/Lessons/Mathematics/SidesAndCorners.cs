/*
 * Asks for the number of sides or corners of one polygon. MakeRound picks the shape from the part
 * of the table that the level allows, then chooses between the two questions, and the wording
 * follows that choice. The answer is read from Sides either way, because a polygon has as many
 * corners as sides.
 */
using static Tembra.Art.Things.Shapes;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child counts a shape's sides, and from the third level also its corners.</summary>
public sealed class SidesAndCorners(int level) : Lesson(Strand.Geometry, level)
{
    /// <summary>
    /// Levels take this from the front: five shapes at level 1, seven at levels 2 and 3, all eight
    /// at level 4. A round shape would not fit here, since Sides also answers the question about
    /// corners. The largest count, the octagon's 8, is also the upper limit given for the wrong
    /// numerals, so a longer polygon would need that limit raised.
    /// </summary>
    private static readonly Shape[] Polygons =
    [
        Triangle,
        Square,
        Rectangle,
        Rhombus,
        Pentagon,
        Trapezoid,
        Hexagon,
        Octagon,
    ];

    public override int Months => ByLevel(53, 57, 61, 65);
    public override IReadOnlyList<Lesson> After => [new HowMany(level: 1), new FlatShapes(level: 2)];
    public override Line Title =>
        Level <= 2 ? new("Counting sides", "Contar lados") : new("Sides and corners", "Lados y esquinas");
    public override Line Invitation => new("Let's look closely at shapes!", "¡Vamos a mirar bien las figuras!");

    protected override Round MakeRound(Dealer dealer)
    {
        var shape = dealer.Rising(Polygons[..ByLevel(5, 7, 7, 8)]);
        // Levels 3 and 4 alternate: sides when the index is even, corners when it is odd.
        var asksCorners = Level >= 3 && dealer.Index % 2 == 1;
        // The Spanish question word has to agree with its noun: Cuántas esquinas, but Cuántos
        // lados.
        var (english, spanish, howMany) = asksCorners
            ? ("corners", "esquinas", "Cuántas")
            : ("sides", "lados", "Cuántos");
        return new()
        {
            Question = Says(
                $"How many {english} does this {shape.English} have?",
                $"¿{howMany} {spanish} tiene este {shape.Spanish}?"
            ),
            Hint = asksCorners
                ? new("A corner is where two sides meet.", "Una esquina es donde se unen dos lados.")
                : new("A side is a straight line.", "Un lado es una línea recta."),
            Explanation = Says(
                $"{shape.English.A} has {English(shape.Sides)} {english}.",
                $"{shape.Spanish.A} tiene {Spanish(shape.Sides)} {spanish}."
            ),
            Reminder = Says(
                $"Go around the shape, and count the {english}.",
                $"Sigue la orilla de la figura y cuenta sus {spanish}."
            ),
            Shown = [shape.In(dealer.Any(Hue.Bright), Level == TopLevel ? dealer.Any([0, 20, 180]) : 0)],
            Right = [Choices.Numeral(shape.Sides)],
            Wrong = dealer.NumeralsBesides(shape.Sides, 2, 8),
        };
    }
}
