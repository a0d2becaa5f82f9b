namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child finds a solid by its name, at the top level among the flat shapes that it is mistaken for.
/// </summary>
public sealed class SolidShapes(int level) : Lesson(Strand.Geometry, level)
{
    public override int Months => ByLevel(58, 60, 62, 66);
    public override IReadOnlyList<Lesson> After => [new FlatShapes(level: 2)];
    public override Line Title =>
        Level == TopLevel
            ? new("Solid or flat", "Cuerpos y figuras planas")
            : new($"{Known} solid shapes", $"{Known} cuerpos geométricos");
    public override Line Invitation => new("Let's find some solid shapes!", "¡Vamos a buscar esferas, cubos y conos!");
    private int Known => ByLevel(4, 5, 6, 6);

    protected override Round MakeRound(Dealer dealer)
    {
        var solids = Shapes.Solid.Take(Known).ToList();
        IEnumerable<Shape> among =
            Level == TopLevel ? [.. solids, Shapes.Circle, Shapes.Square, Shapes.Triangle] : solids;
        return ShapeFacts.Find(dealer, dealer.Rising(solids), among);
    }
}
