/*
 * Asks for two right answers to one number: its numeral and its dots. MakeRound deals the number,
 * makes that pair, and gives the wrong answers in the same two forms, so that the form alone does
 * not tell right from wrong. The explanation comes from MatchTheNumeral, so a change to its
 * wording is heard here too.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child finds both the numeral and the dots for one number.</summary>
public sealed class TwoWaysToShow(int level) : Lesson(Strand.Counting, level)
{
    public override int Months => ByLevel(45, 49, 53, 57);
    public override IReadOnlyList<Lesson> After => [new MatchTheNumeral(level: 1)];
    public override Line Title => new($"Two ways to show numbers to {Most}", $"Dos formas de mostrar hasta el {Most}");
    public override Line Invitation =>
        new("We can show a number in two ways!", "¡Podemos mostrar un número de dos maneras!");
    /// <summary>
    /// Bounds the wrong numbers as well as the one dealt. They start at 1 even at the higher
    /// levels, where the dealt number starts at 2 or 4.
    /// </summary>
    private int Most => ByLevel(4, 5, 7, 9);

    protected override Round MakeRound(Dealer dealer)
    {
        // If 3 is dealt and the others come as 2, 4 and 1, the wrong answers are two dots, the
        // numeral 4 and one dot, since even positions become dots and odd ones numerals.
        var number = dealer.Rising(ByLevel(1, 1, 2, 4), Most);
        var (english, spanish) = (English(number), Spanish(number));
        return new()
        {
            Question = Says(
                $"Find both pictures that show {english}.",
                $"Busca los dos dibujos que muestran el número {spanish}."
            ),
            Hint = new("Find the number, and then find the dots.", "Busca el número y luego los puntos."),
            Explanation = MatchTheNumeral.BothShow(number),
            Reminder = Says(
                $"Look for two ways to show {english}.",
                $"Busca dos maneras de mostrar el número {spanish}."
            ),
            Right = [Choices.Numeral(number), Dots(number)],
            Wrong =
            [
                .. dealer
                    .NumbersBesides(number, 1, Most)
                    .Select((other, i) => i % 2 == 0 ? Dots(other) : Choices.Numeral(other)),
            ],
        };
    }

    /// <summary>
    /// Serves the right and the wrong dots alike, so both are laid out in the same dice pattern.
    /// </summary>
    private static Choice Dots(int count) => Choices.Amount(count, Groups.Dice(count));
}
