using Tembra.Art.Speech;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child compares numerals.</summary>
public sealed class GreatestAndLeast(int level) : Lesson(Strand.Comparing, level)
{
    public override int Months => ByLevel(55, 58, 64, 67);
    public override IReadOnlyList<Lesson> After => [new NumeralNames(level: 2), new MostAndFewest(level: 2)];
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
                ? new("It comes last when you count.", "Es el que dices al final cuando cuentas.")
                : new("It comes first when you count.", "Es el que dices primero cuando cuentas."),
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
