/*
 * Asks five questions about two fixed rows of cars. MakeRound picks by index the row, the test
 * that the wanted car passes and the texts, and Ask turns these into a round. Rows and tests
 * depend on each other: exactly one car in a row may pass the test that is used on it.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child tells cars apart by colour, length, badge and driver, and at last by two of these at once.
/// </summary>
public sealed class CarSpotting() : Lesson(Strand.Classifying, level: 2)
{
    /// <summary>
    /// Shared by the whole second row, so that length gives no clue there.
    /// </summary>
    private const float Usual = 3.3f;

    public static readonly Racer[] FirstRow =
    [
        new(Hue.Red, 4.3f, Hue.White),
        new(Hue.Blue, 3, Hue.Orange),
        new(Hue.Yellow, 6, Hue.Purple),
    ];

    /// <summary>
    /// The red car with a star needs both features to be found: another car is red with a circle,
    /// and another has a star but is green. The triangle and the yellow helmet occur once each.
    /// Every car here has a badge, which the texts about badges rely on.
    /// </summary>
    public static readonly Racer[] SecondRow =
    [
        new(Hue.Green, Usual, Hue.Red, Shapes.Star),
        new(Hue.Red, Usual, Hue.Blue, Shapes.Circle),
        new(Hue.Orange, Usual, Hue.Purple, Shapes.Triangle),
        new(Hue.Purple, Usual, Hue.Yellow, Shapes.Square),
        new(Hue.Red, Usual, Hue.Green, Shapes.Star),
    ];

    public override int Months => 48;
    public override IReadOnlyList<Lesson> After => [new ColorNames(level: 2), new TallAndLongAnimals(level: 1)];
    public override Line Title => new("Telling cars apart", "Distinguir carros");

    public override Line Invitation => new("Let's look at them closely!", "¡Vamos a mirarlos bien!");

    /// <summary>
    /// Indexes 0 and 1 use the first row, the later ones the second. The last case also takes any
    /// index above 4.
    /// </summary>
    protected override Round MakeRound(Dealer dealer) =>
        dealer.Index switch
        {
            0 => Ask(
                FirstRow,
                car => car.Paint == Hue.Blue,
                new("Which car is blue?", "¿Qué carro es azul?"),
                new("Look for blue, like the sea.", "Busca el color azul, como el mar."),
                car => new($"That car is {car.Paint}.", $"Ese carro es {car.Paint.Spanish}.")
            ),
            1 => Ask(
                FirstRow,
                IsLongest,
                new("Which car is the longest?", "¿Qué carro es el más largo?"),
                new("Look at the front and the back of each car.", "Mira dónde empieza y dónde termina cada carro."),
                car =>
                    IsLongest(car)
                        ? new("That is the longest.", "Ese es el más largo.")
                        : new("There is a longer car.", "Hay un carro más largo.")
            ),
            2 => Ask(
                SecondRow,
                car => car.Badge == Shapes.Triangle,
                new("Which car has a triangle?", "¿Qué carro tiene un triángulo?"),
                new("A triangle has three sides.", "Un triángulo tiene tres lados."),
                car => new($"It has {car.Badge!.English.A}.", $"Tiene {car.Badge.Spanish.A}.")
            ),
            3 => Ask(
                SecondRow,
                car => car.Helmet == Hue.Yellow,
                new("Which driver has a yellow helmet?", "¿Quién lleva un casco amarillo?"),
                new("Look at the drivers' heads.", "Mira la cabeza de cada piloto."),
                car => new($"That helmet is {car.Helmet}.", $"Ese casco es {car.Helmet.Spanish}.")
            ),
            _ => Ask(
                SecondRow,
                car => car.Paint == Hue.Red && car.Badge == Shapes.Star,
                new("Which car is red and has a star?", "¿Qué carro es rojo y tiene una estrella?"),
                new("Find the red cars first.", "Busca primero los carros rojos."),
                car =>
                    Says(
                        $"{car.Paint}, with {car.Badge!.English.A}.",
                        $"{car.Paint.Spanish}, con {car.Badge.Spanish.A}."
                    )
            ),
        };

    /// <summary>
    /// Compares with the first row only, so it suits no question about the second.
    /// </summary>
    private static bool IsLongest(Racer car) => car == FirstRow.MaxBy(other => other.Length);

    /// <summary>
    /// Single throws if no car or more than one passes the test. The naming is called for every
    /// car, right or wrong, so its text must be true of each; that is why the one about length has
    /// two answers. The right car's naming also serves as the explanation.
    /// </summary>
    private static Round Ask(Racer[] row, Func<Racer, bool> fits, Line question, Line hint, Func<Racer, Line> naming)
    {
        Choice Offer(Racer car) => new(car, car.Body, naming(car));
        return new()
        {
            Question = question,
            Hint = hint,
            Explanation = naming(row.Single(fits)),
            Reminder = question,
            Right = [Offer(row.Single(fits))],
            Wrong = [.. row.Where(car => !fits(car)).Select(Offer)],
        };
    }
}
