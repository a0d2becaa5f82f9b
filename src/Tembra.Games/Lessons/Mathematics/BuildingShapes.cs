using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child makes a shape from its sides: a square, a rectangle, a triangle and a circle, in that order.
/// </summary>
/// <param name="order">For a game that needs those shapes in another order.</param>
public sealed class BuildingShapes(int level, IReadOnlyList<Shape>? order = null) : Lesson(Strand.Geometry, level)
{
    private static readonly Shape[] Built = [Shapes.Square, Shapes.Rectangle, Shapes.Triangle, Shapes.Circle];

    public override int Months => ByLevel(50, 54, 58, 62);
    public override IReadOnlyList<Lesson> After => [new FlatShapes(level: 2)];
    public override Line Title => new("Building shapes", "Construir figuras");
    public override Line Invitation => new("Let's build some shapes!", "¡Vamos a construir figuras!");

    protected override Round MakeRound(Dealer dealer)
    {
        var shapes = order ?? Built;
        var shape = shapes[dealer.Index % shapes.Count];
        var found = ShapeFacts.Find(dealer, shape, Built);
        return found with
        {
            Question = Says($"Build {shape.English.A}.", $"Construye {shape.Spanish.A}."),
            Shown = [found.Right[0].Picture],
        };
    }
}
