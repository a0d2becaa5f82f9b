/*
 * Shows red and purple flowers and asks for both sums that describe them, such as 5 + 3 and 3 + 5.
 * MakeRound deals two unequal numbers and builds its right and wrong answers with Sum, which keeps
 * the order of the two numbers. The flower sprites are drawn once by Flower and shared by all
 * rounds.
 */
using Tembra.Art.Sketching;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child finds the two sums that tell about two groups of flowers, one for each order of adding.</summary>
public sealed class TurnAroundSums(int level) : Lesson(Strand.Operations, level)
{
    public static readonly Sprite RedFlower = Flower(Hue.Red);
    public static readonly Sprite PurpleFlower = Flower(Hue.Purple);

    public override int Months => ByLevel(63, 67, 69, 73);
    public override IReadOnlyList<Lesson> After => [new Equations(level: 1)];
    public override Line Title => new("Adding in either order", "Sumar en cualquier orden");
    public override Line Invitation => new("Let's add them both ways!", "¡Vamos a sumarlas de las dos maneras!");

    protected override Round MakeRound(Dealer dealer)
    {
        var most = ByLevel(4, 5, 7, 9);
        var red = dealer.Rising(3, most);
        // Staying below red keeps the two right sums different, and starting at 2 keeps purple -
        // 1, used in a wrong sum, above zero. Red starts at 3 so that this range is not empty.
        var purple = dealer.Between(2, red - 1);
        var count = new Line("Count the flowers of each color.", "Cuenta las flores de cada color.");
        return new()
        {
            Question =
                Says(
                    $"There are {English(red)} red flowers and {English(purple)} purple flowers.",
                    $"Hay {Spanish(red)} flores rojas y {Spanish(purple)} flores moradas."
                ) + new Line("Which numbers match the flowers?", "¿Qué números van con las flores?"),
            Hint = count,
            Explanation = Says(
                $"{English(red)} plus {English(purple)} is the same as {English(purple)} plus {English(red)}.",
                $"{Spanish(red)} más {Spanish(purple)} es lo mismo que {Spanish(purple)} más {Spanish(red)}."
            ),
            Reminder = count,
            Shown = [Groups.Of(RedFlower, red, most), Groups.Of(PurpleFlower, purple, most)],
            Right = [Sum(red, purple), Sum(purple, red)],
            Wrong = dealer.Shuffled([Sum(red, red), Sum(purple, purple), Sum(red, purple - 1), Sum(purple, red + 1)]),
        };
    }

    /// <summary>
    /// The value is an ordered pair, so 5 + 3 and 3 + 5 count as two answers. For 5 red and 3
    /// purple the wrong sums are 5 + 5, 3 + 3, 5 + 2 and 3 + 6, none of which comes to 8.
    /// </summary>
    private static Choice Sum(int first, int second) =>
        new(
            (first, second),
            Lettering.Of($"{first} + {second}"),
            Says($"That is {English(first)} plus {English(second)}.", $"Eso es {Spanish(first)} más {Spanish(second)}.")
        );

    private static Sprite Flower(Hue hue) =>
        Composed.Drawn(
            $"{hue} blossom",
            Thing.Size,
            Thing.Size,
            s =>
            {
                // Rounding the points of a narrow-waisted star turns them into five petals.
                var petals = Forms.Star(0, 2, 38, points: 5, waist: 0.3f).Rounded(19);
                // The white edge is wider than the one drawn with the petals and goes beneath
                // them, so it remains as a rim. The yellow centre comes last and shares the star's
                // centre point.
                s.Edge(petals, Ink.White, 9);
                s.Solid(petals, new Ink(hue.Color), 5);
                s.Flat(Forms.Disc(0, 2, 16), new Ink(Hue.Yellow.Color));
            }
        );
}
