/*
 * Splits a fixed set of six bricks into those that make up the round's weight and those left over.
 * MakeRound takes the weight from Sums by the dealer's index, and WeightOf adds it up again from
 * the finished round.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child makes a weight out of bricks of one, two and three. Each choice's value is its weight; the right ones add
/// up to it.
/// </summary>
public sealed class Balancing() : Lesson(Strand.Measurement, level: 4)
{
    private static readonly int[] Bricks = [1, 1, 2, 2, 3, 3];
    /// <summary>
    /// One row for each round, and an index past the last one throws. The weights are 2, 4, 5, 7
    /// and 9; they must keep rising, because each later question says that a baby has climbed on. A
    /// row may use only what Bricks holds.
    /// </summary>
    private static readonly int[][] Sums =
    [
        [2],
        [3, 1],
        [3, 2],
        [3, 2, 2],
        [3, 3, 2, 1],
    ];
    private static readonly Line Hint = new("Count the dots on the bricks.", "Cuenta los puntos de los ladrillos.");

    public override int Months => 67;
    public override IReadOnlyList<Lesson> After => [new HeavyAndLight(level: 2), new Adding(level: 3)];
    public override Line Title => new("Balancing weights", "Equilibrar pesos");
    public override Line Invitation => new("Let's see how the scale works.", "Veamos cómo funciona la balanza.");

    /// <summary>
    /// The cast relies on Brick, which stores the weight as an int in the choice's value.
    /// </summary>
    public static int WeightOf(Round round) => round.Right.Sum(brick => (int)brick.Value);

    protected override Round MakeRound(Dealer dealer)
    {
        var (sum, spare) = (Sums[dealer.Index], Bricks.ToList());
        // Remove takes out one match at a time, so equal bricks stay behind: for 3, 2, 2 the spare
        // ones are 1, 1, 3.
        Array.ForEach(sum, brick => spare.Remove(brick));
        return new()
        {
            Question =
                (
                    dealer.Index == 0
                        ? new Line($"We need {English(sum.Sum())} dots.", $"Necesitamos {Spanish(sum.Sum())} puntos.")
                        : new Line("A baby climbs on!", "¡Se sube un bebé!")
                            + new Line(
                                $"Now we need {English(sum.Sum())} dots.",
                                $"Ahora necesitamos {Spanish(sum.Sum())} puntos."
                            )
                ) + new Line("Make both sides weigh the same.", "Haz que los dos lados pesen lo mismo."),
            Hint = Hint,
            Explanation = new(
                $"With {English(sum.Sum())} dots, both sides weigh the same.",
                $"Con {Spanish(sum.Sum())} puntos, los dos lados pesan lo mismo."
            ),
            Reminder = Hint,
            Right = [.. sum.Select(Brick)],
            Wrong = [.. spare.Select(Brick)],
        };
    }

    private static Choice Brick(int weight) => new(weight, WeightBrick.Of(weight), Line.Empty);
}
