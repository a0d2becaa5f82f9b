/*
 * Paints a round's fruit in order as one row, then the bag over it, so that the fruit looks out of
 * the top.
 */
namespace Tembra.Games.Sets.FruitBags;

/// <summary>An order of fruit, ready to be taken home.</summary>
public static class FruitBag
{
    public static Sprite Of(StagedRound round)
    {
        Thing[] row = [.. round.Lesson.Quantities.Select(quantity => quantity.Thing)];
        return Composed.Painted(
            $"bag of {string.Join(", ", row.AsEnumerable())}",
            200,
            200,
            canvas =>
            {
                // Three fruits stand at -34, 0 and 34, so the row stays centred.
                foreach (var (place, fruit) in row.Index())
                    canvas.DrawFitted(fruit, Composed.Around(34 * (place - (row.Length - 1) / 2f), -12, 70, 70));
                canvas.DrawFitted(Bags.ShoppingBag, Composed.Around(0, 36, 190, 120));
            }
        );
    }
}
