/*
 * Builds rounds that ask for the greatest or the smallest of a few numerals. MakeRound first fixes
 * the direction, then derives the wording from it and passes it on to Extreme.Deal, which returns
 * the right number and the others. Question, hint, explanation and reminder rest on that one
 * choice, so a change to the direction has to reach both the deal and the words.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child compares numerals.</summary>
/// <param name="isPair">Whether the scene offers only two, of which one is bigger and none the biggest.</param>
public sealed class GreatestAndLeast(int level, bool isPair = false) : Lesson(Strand.Comparing, level)
{
    public override int Months => ByLevel(55, 58, 64, 67);
    public override IReadOnlyList<Lesson> After => [new NumeralNames(level: 2), new MostAndFewest(level: 2)];
    public override Line Title => new($"Comparing numbers to {Most}", $"Comparar números hasta el {Most}");
    public override Line Invitation => new("Let's compare numbers!", "¡Vamos a comparar números!");
    private int Most => ByLevel(7, 10, 15, 20);

    protected override Round MakeRound(Dealer dealer)
    {
        // Level 1 asks only for the biggest. From level 2 on, an even index asks for the biggest
        // and an odd one for the smallest.
        var isGreatest = Level == 1 || dealer.Index % 2 == 0;
        var (more, spanish) = isGreatest ? ("bigger", "más grande") : ("smaller", "más pequeño");
        // Only the English changes with isPair: "bigger" for two, "the biggest" for several. The
        // Spanish "más grande" serves for both.
        var most =
            isPair ? more
            : isGreatest ? "the biggest"
            : "the smallest";
        var rest = isPair ? "the other one" : "the others";
        var (number, others) = Extreme.Deal(dealer, isGreatest, ByLevel(1, 1, 5, 9), Most);
        return new()
        {
            Question = Says($"Which number is {most}?", $"¿Cuál es el número {spanish}?"),
            Hint = isGreatest
                ? new($"It comes after {rest} when you count.", "Cuando cuentas, el número más grande viene después.")
                : new($"It comes before {rest} when you count.", "Cuando cuentas, el número más pequeño viene antes."),
            Compares = true,
            Explanation = Says($"{English(number)} is {most}.", $"El {Spanish(number)} es el número {spanish}."),
            // Of several, a bigger one may still be wrong.
            Reminder = isPair
                ? Says($"Look for a {more} number.", $"Busca un número {spanish}.")
                : Says($"Look for {most} number.", $"Busca el número {spanish}."),
            Right = [Choices.Numeral(number)],
            Wrong = [.. others.Select(Choices.Numeral)],
        };
    }
}
