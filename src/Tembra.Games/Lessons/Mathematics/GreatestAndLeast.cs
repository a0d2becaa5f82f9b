using Tembra.Art.Speech;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child compares numerals.</summary>
/// <param name="isPair">Whether the scene offers only two, of which one is bigger and none the biggest.</param>
public sealed class GreatestAndLeast(int level, bool isPair = false) : Lesson(Strand.Comparing, level)
{
    public override Line Title => new($"Comparing numbers to {Most}", $"Comparar números hasta el {Most}");
    public override Line Invitation => new("Let's compare numbers!", "¡Vamos a comparar números!");
    private int Most => ByLevel(7, 10, 15, 20);

    protected override Round MakeRound(Dealer dealer)
    {
        var isGreatest = Level == 1 || dealer.Index % 2 == 0;
        var (more, spanish) = isGreatest ? ("bigger", "más grande") : ("smaller", "más pequeño");
        var most =
            isPair ? more
            : isGreatest ? "the biggest"
            : "the smallest";
        var (number, others) = Extreme.Deal(dealer, isGreatest, ByLevel(1, 1, 5, 9), Most);
        return new()
        {
            Question = Says($"Which number is {most}?", $"¿Cuál es el número {spanish}?"),
            Hint = isGreatest
                ? new("It comes last when you count.", "Es el que dices al final cuando cuentas.")
                : new("It comes first when you count.", "Es el que dices primero cuando cuentas."),
            Explanation = Says($"{English(number)} is {most}.", $"El {Spanish(number)} es el número {spanish}."),
            Reminder = Says($"Look for a {more} number.", $"Busca un número {spanish}."),
            Right = [Choices.Numeral(number)],
            Wrong = [.. others.Select(Choices.Numeral)],
        };
    }
}
