/*
 * Shows a raised number of fingers on each of two hands and asks for the total. MakeRound deals
 * the two numbers, and the pictures, the quantities and the wording all use them, while the
 * choices use their sum.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child sees two hands and tells how many fingers are up. From the second level the first hand shows five.
/// </summary>
public sealed class FingerCounting(int level) : Lesson(Strand.Counting, level)
{
    public override int Months => ByLevel(52, 56, 60, 64);
    public override IReadOnlyList<Lesson> After => [new HowMany(level: 2)];
    public override Line Title => new("Counting on fingers", "Contar con los dedos");

    public override Line Invitation => new("Let's count on our fingers!", "¡Vamos a contar con los dedos!");

    protected override Round MakeRound(Dealer dealer)
    {
        // A full first hand lets the child count on from five. The first level uses 2 or 3
        // instead, so its sums run from 3 to 6.
        var first = Level == 1 ? dealer.Between(2, 3) : CountingHands.Fingers;
        // This never passes a full hand, so the largest sum is 5 + 5 = 10, the same as the upper
        // bound for wrong numerals.
        var second = dealer.Rising(1, ByLevel(3, 4, 5, 5));
        var sum = first + second;
        return new()
        {
            Question = new("How many fingers are up?", "¿Cuántos dedos están levantados?"),
            Hint = new(
                "Count the fingers on one hand. Then keep counting on the other hand.",
                "Cuenta los dedos de una mano y luego sigue con la otra."
            ),
            Explanation = Says(
                $"{English(first)} and {English(second)} make {English(sum)}.",
                $"{Spanish(first)} más {Spanish(second)} son {Spanish(sum)}."
            ),
            Reminder = Says(
                $"Start at {English(first)}, and keep counting.",
                $"Empieza en {Spanish(first)} y sigue contando."
            ),
            Shown = [CountingHands.Showing(first), CountingHands.Showing(second, mirrored: true)],
            Quantities = [new(Pictures.Finger, first), new(Pictures.Finger, second)],
            Right = [Choices.Numeral(sum)],
            Wrong = dealer.NumeralsBesides(sum, 1, 2 * CountingHands.Fingers),
        };
    }
}
