/*
 * Alternates stories of adding and of taking away, with totals that grow every second round.
 * MakeRound works out the amounts from the round's index. Both stories list the starting group
 * first and the moving group second, so the quantities alone don't tell which story it is;
 * IsAdding does.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// By turns, zebras join those in the pond and leave those on the bank. The quantities are how many there are and how
/// many move.
/// </summary>
public sealed class ZebraStories() : Lesson(Strand.Operations, level: 1)
{
    public const int Most = 5;

    public override int Months => 57;
    public override IReadOnlyList<Lesson> After => [new Adding(level: 1), new TakingAway(level: 1)];
    public override Line Title => new("Adding and taking away, to 5", "Sumar y restar hasta 5");
    public override Line Invitation =>
        new("Let's see how many come and go!", "¡Veamos cuántas llegan y cuántas se van!");

    public static bool IsAdding(int roundIndex) => roundIndex % 2 == 0;

    protected override Round MakeRound(Dealer dealer)
    {
        // Rounds 0 and 1 use 3, rounds 2 and 3 use 4, and rounds 4 and 5 use 5, so six rounds stay
        // within Most.
        var whole = 3 + dealer.Index / 2;
        // Stays below whole, so that adding starts with at least one zebra and taking away leaves
        // at least one.
        var moved = dealer.Between(1, Math.Min(3, whole - 1));
        var adds = IsAdding(dealer.Index);
        var (before, after) = adds ? (whole - moved, whole) : (whole, whole - moved);
        var countThem = new Line("Count each zebra.", "Cuenta cada cebra.");
        return new()
        {
            Question = adds
                ? new("How many zebras are in the pond now?", "¿Cuántas cebras hay ahora en el estanque?")
                : new("How many zebras are left outside?", "¿Cuántas cebras quedan afuera?"),
            Hint = countThem,
            Explanation = ThereAre(after, Pictures.Zebra),
            Reminder = countThem,
            Quantities = [new(Pictures.Zebra, before), new(Pictures.Zebra, moved)],
            Right = [Choices.Numeral(after)],
            Wrong = dealer.NumeralsBesides(after, 1, Most),
        };
    }
}
