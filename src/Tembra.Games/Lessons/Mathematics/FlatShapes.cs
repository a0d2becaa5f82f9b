using static Tembra.Art.Things.Shapes;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child finds a flat shape by its name, from the third level also when it is turned.</summary>
public sealed class FlatShapes(int level) : Lesson(Strand.Geometry, level)
{
    public override int Months => ByLevel(39, 47, 54, 62);
    public override Line Title =>
        ByLevel<Line>(
            new("First shapes", "Primeras figuras"),
            new("More flat shapes", "Más figuras planas"),
            new("Turned shapes", "Figuras giradas"),
            new("Shapes with many sides", "Figuras de muchos lados")
        );
    public override Line Invitation => new("Let's find some shapes!", "¡Vamos a buscar figuras!");

    protected override Round MakeRound(Dealer dealer)
    {
        var shapes = ByLevel<Shape[]>(
            [Circle, Star, Heart, Square, Triangle],
            [Circle, Square, Triangle, Rectangle, Oval, Rhombus, Star],
            [Triangle, Oval, Rectangle, Square, Hexagon, Rhombus],
            [Triangle, Rhombus, Hexagon, Pentagon, Trapezoid, Octagon]
        );
        var (wanted, degrees) = (dealer.Rising(shapes), Level >= 3 ? dealer.Any([0, 20, 90, 180]) : 0);
        // It is called a triangle with its top cut off.
        return ShapeFacts.Find(dealer, wanted, shapes, wanted == Trapezoid ? 0 : degrees);
    }
}
