using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child sees a shape and finds it among the same five things in every round: flat ones, and later solids.
/// </summary>
public sealed class ShapeHunt(int level) : Lesson(Strand.Geometry, level)
{
    /// <summary>A whole pizza is round, but its picture is one slice.</summary>
    public static readonly Thing PizzaSlice = new(
        Topic.Food,
        "slice of pizza/slices of pizza",
        "la rebanada de pizza/rebanadas de pizza",
        Pizza
    );

    private static readonly Thing PartyHat = new(Topic.Clothes, "party hat", "el gorro de fiesta", Fairground.PartyHat);

    private static readonly (Thing Thing, Shape Shape)[] Flat =
    [
        (Window, Shapes.Square),
        (Cookie, Shapes.Circle),
        (PizzaSlice, Shapes.Triangle),
        (Starfish, Shapes.Star),
        (Coin, Shapes.Circle),
    ];

    private static readonly (Thing Thing, Shape Shape)[] Solid =
    [
        (Block, Shapes.Cube),
        (Ball, Shapes.Sphere),
        (Can, Shapes.Cylinder),
        (PartyHat, Shapes.Cone),
        (Orange, Shapes.Sphere),
    ];

    public override int Months => ByLevel(40, 44, 59, 63);
    public override IReadOnlyList<Lesson> After => [new FlatShapes(level: 1)];
    public override Line Title =>
        Level <= 2 ? new("Shape hunt", "A buscar figuras") : new("Solid shape hunt", "A buscar cuerpos geométricos");
    public override Line Invitation => new("Let's go on a shape hunt!", "¡Vamos a buscar figuras!");

    /// <summary>In the order in which they are asked for. The second and the fifth have the same shape.</summary>
    public IReadOnlyList<(Thing Thing, Shape Shape)> Things => Level <= 2 ? Flat : Solid;

    public static Choice Choice((Thing Thing, Shape Shape) one) =>
        new(
            one.Thing,
            one.Thing,
            Says(
                $"{one.Thing.English.The} is shaped like {one.Shape.English.A}.",
                $"{one.Thing.Spanish.The} tiene forma de {one.Shape.Spanish}."
            )
        );

    protected override Round MakeRound(Dealer dealer)
    {
        var wanted = Things[dealer.Index % Things.Count];
        var shape = wanted.Shape;
        // The ball may have been found when a sphere is asked for again.
        var hint = wanted.Thing == Orange ? ShapeFacts.RoundAllOver : ShapeFacts.Describe(shape);
        return new()
        {
            Question = Says(
                $"Find something shaped like {shape.English.A}.",
                $"Busca algo con forma de {shape.Spanish}."
            ),
            Hint = hint,
            Explanation = Choice(wanted).Naming,
            Reminder = hint,
            Shown = [shape.In(dealer.Any(Hue.Bright))],
            Right = [Choice(wanted)],
            Wrong = [.. dealer.Some(Things.Where(other => other.Shape != shape)).Select(Choice)],
        };
    }
}
