using Tembra.Art.Speech;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child compares numerals.</summary>
public sealed class GreatestAndLeast(int level) : Lesson(Strand.Comparing, level)
{
    public override Line Title => new($"Comparing numbers to {Most}", $"Comparar números hasta el {Most}");
    public override Line Invitation => new("Let's compare numbers!", "¡Vamos a comparar números!");
    private int Most => ByLevel(7, 10, 15, 20);

    protected override Round MakeRound(Dealer dealer)
    {
        var isGreatest = Level == 1 || dealer.Index % 2 == 0;
        var (english, spanish) = isGreatest ? ("greatest", "mayor") : ("least", "menor");
        var (number, others) = Extreme.Deal(dealer, isGreatest, ByLevel(1, 1, 5, 9), Most);
        return new()
        {
            Question = Says($"Which number is the {english}?", $"¿Cuál es el número {spanish}?"),
            Hint = isGreatest
                ? new("It comes after the others when you count.", "Cuando cuentas, lo dices después de los otros.")
                : new("It comes before the others when you count.", "Cuando cuentas, lo dices antes que los otros."),
            Explanation = Says($"{English(number)} is the {english}.", $"El {Spanish(number)} es el {spanish}."),
            Reminder = Says(
                $"Look for a number that is {(isGreatest ? "greater" : "less")}.",
                $"Busca un número {spanish}."
            ),
            Right = [Choices.Numeral(number)],
            Wrong = [.. others.Select(Choices.Numeral)],
        };
    }
}
