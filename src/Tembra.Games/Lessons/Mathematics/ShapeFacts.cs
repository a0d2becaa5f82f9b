/*
 * Holds the sentences that lessons use to describe shapes, and the rules for which shapes may
 * count as wrong answers. Describe builds a sentence from Traits, while Besides and AlsoTrueOf
 * read SpecialCases in opposite directions. Find joins these into a complete round.
 */
using static Tembra.Art.Things.Shapes;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>What lessons say of each shape, and which shapes are special cases of others.</summary>
public static class ShapeFacts
{
    /// <summary>Describes a sphere without an example.</summary>
    public static readonly Line RoundAllOver = new(
        "A sphere is round all over.",
        "La esfera es redonda por todas partes."
    );

    /// <summary>
    /// Each phrase starts with its verb, because Describe puts the shape's name with its article
    /// before it. The Spanish adjectives agree with that name: "redondo" for the circle, "redonda"
    /// for the sphere. A shape without an entry makes Describe throw, and with it Find.
    /// </summary>
    private static readonly Dictionary<Shape, (string English, string Spanish)> Traits = new()
    {
        [Circle] = ("is round, like a wheel", "es redondo, como una rueda"),
        [Square] = ("has four equal sides and square corners", "tiene cuatro lados iguales y esquinas rectas"),
        [Triangle] = ("has three sides", "tiene tres lados"),
        [Rectangle] = (
            "has four sides and square corners, like a book",
            "tiene cuatro lados y esquinas rectas, como un libro"
        ),
        [Oval] = ("is long and round, like an egg", "es redondo y alargado, como un huevo"),
        [Rhombus] = ("has four equal sides, like a diamond", "tiene cuatro lados iguales, como un diamante"),
        [Hexagon] = ("has six sides", "tiene seis lados"),
        [Pentagon] = ("has five sides", "tiene cinco lados"),
        [Trapezoid] = (
            "has four sides, like a triangle with its top cut off",
            "tiene cuatro lados, como un triángulo sin punta"
        ),
        [Octagon] = ("has eight sides", "tiene ocho lados"),
        [Star] = ("has five points", "tiene cinco puntas"),
        [Heart] = ("has two bumps and one point", "tiene dos curvas y una punta"),
        [Sphere] = ("is round all over, like a ball", "es redonda, como una pelota"),
        [Cube] = ("has six square faces, like a block", "tiene seis caras cuadradas, como un dado"),
        [Cylinder] = ("has a circle at each end, like a can", "tiene un círculo arriba y otro abajo, como una lata"),
        [Cone] = ("has a round bottom and a point", "tiene una base redonda y una punta"),
        [Pyramid] = ("has triangles that meet at a point", "tiene triángulos que se unen en una punta"),
        [Prism] = ("has flat faces, like a shoe box", "tiene caras planas, como una caja de zapatos"),
    };

    /// <summary>
    /// Lookups go one step and don't follow chains, so indirect cases need their own pair: a square
    /// is a rectangle and a rectangle is a trapezoid, yet (Square, Trapezoid) is listed too. The
    /// direction matters. When a rectangle is wanted, Besides drops the square, but when a square
    /// is wanted the rectangle stays as a wrong answer. AlsoTrueOf(Square) gives rectangle, rhombus
    /// and trapezoid.
    /// </summary>
    private static readonly (Shape Special, Shape General)[] SpecialCases =
    [
        (Square, Rectangle),
        (Square, Rhombus),
        (Square, Trapezoid),
        (Rectangle, Trapezoid),
        (Rhombus, Trapezoid),
        (Circle, Oval),
        (Cube, Prism),
    ];

    /// <summary>"A triangle has three sides."</summary>
    public static Line Describe(Shape shape) =>
        Says($"{shape.English.A} {Traits[shape].English}.", $"{shape.Spanish.A} {Traits[shape].Spanish}.");

    /// <summary>
    /// The shapes that are certainly not the wanted one: a square is no wrong answer for a rectangle.
    /// </summary>
    public static IEnumerable<Shape> Besides(this IEnumerable<Shape> shapes, Shape wanted) =>
        shapes.Where(shape => shape != wanted && !SpecialCases.Contains((shape, wanted)));

    /// <summary>The other names that a shape rightly goes by.</summary>
    public static IEnumerable<Shape> AlsoTrueOf(Shape shape) =>
        SpecialCases.Where(pair => pair.Special == shape).Select(pair => pair.General);

    /// <summary>
    /// The value is the shape alone, so hue and rotation change the picture but not what the choice
    /// stands for. The naming ignores them too, which is why Find can leave out the degrees where
    /// it only needs the words.
    /// </summary>
    public static Choice Choice(Shape shape, Hue hue, int degrees = 0) =>
        new(shape, shape.In(hue, degrees), Says($"That is {shape.English.A}.", $"Es {shape.Spanish.A}."));

    /// <summary>The round in which the child finds a named shape among others, each in a colour of its own.</summary>
    public static Round Find(Dealer dealer, Shape shape, IEnumerable<Shape> among, int degrees = 0)
    {
        // The right shape takes the first hue and the wrong ones take those from index 1 on, so
        // three wrong shapes use hues 1 to 3. There must be at least one more hue than wrong
        // shapes, or the lookup throws. The shapes passed in may include the wanted one, since
        // Besides removes it.
        var hues = dealer.Shuffled(Hue.Bright);
        return new()
        {
            Question = Says($"Find {shape.English.The}.", $"Busca {shape.Spanish.The}."),
            Hint = Describe(shape),
            Explanation = Choice(shape, hues[0]).Naming + Describe(shape),
            Reminder = Describe(shape),
            Right = [Choice(shape, hues[0], degrees)],
            Wrong = [.. dealer.Some(among.Besides(shape)).Select((other, i) => Choice(other, hues[i + 1], degrees))],
        };
    }
}
