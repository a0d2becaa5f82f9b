/*
 * Deals a whole and one part of it, and turns them into a written sum or difference with a single
 * number to find. MakeRound builds the words, the signs and the answer from the same few values,
 * so a change to how these are dealt reaches the question, the reminder and the picture together.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child solves a written sum or difference.</summary>
public sealed class Equations(int level) : Lesson(Strand.Operations, level)
{
    public override int Months => ByLevel(63, 65, 67, 71);
    public override IReadOnlyList<Lesson> After => [new Adding(level: 2), new NameTheParts(level: 1)];
    public override Line Title =>
        ByLevel<Line>(
            new("Sums to 5", "Sumas hasta 5"),
            new("Plus and minus to 5", "Sumas y restas hasta 5"),
            new("Sums to 10", "Sumas hasta 10"),
            new("Plus and minus to 10", "Sumas y restas hasta 10")
        );
    public override Line Invitation => new("Let's solve some number puzzles!", "¡Vamos a resolver unas cuentas!");

    protected override Round MakeRound(Dealer dealer)
    {
        var (least, most) = Level <= 2 ? (2, 5) : (5, 10);
        var whole = dealer.Rising(least, most);
        // Stopping at one less than the whole leaves at least 1 for the other part, so no term and
        // no answer is 0.
        var second = dealer.Between(1, whole - 1);
        // Only even levels subtract, and there only in rounds with an odd index, so sums and
        // differences alternate.
        var isMinus = Level % 2 == 0 && dealer.Index % 2 == 1;
        // With a whole of 5 and a second of 2, this gives 3 + 2 = 5 or 5 − 2 = 3.
        var (first, answer) = isMinus ? (whole, whole - second) : (whole - second, whole);
        var english = $"{English(first)} {(isMinus ? "minus" : "plus")} {English(second)}";
        var spanish = $"{Spanish(first)} {(isMinus ? "menos" : "más")} {Spanish(second)}";
        var sum = $"{first} {(isMinus ? '−' : '+')} {second}";
        return new()
        {
            Question = Says($"What is {english}?", $"¿Cuánto es {spanish}?"),
            Hint = new("You can use your fingers.", "Puedes usar tus dedos."),
            Explanation = Says($"{english} equals {English(answer)}.", $"{spanish} es igual a {Spanish(answer)}."),
            Reminder = Says(
                $"Start at {English(first)}, and count {English(second)} {(isMinus ? "back" : "more")}.",
                $"Empieza en {Spanish(first)} y cuenta {Spanish(second)} {(isMinus ? "hacia atrás" : "más")}."
            ),
            Shown = [Lettering.Of($"{sum} = ?")],
            GapAt = 1 - Lettering.Of(answer).Size.X / Lettering.Of($"{sum} = {answer}").Size.X / 2,
            Passage = new($"{sum} = {answer}", $"{sum} = {answer}"),
            Right = [Choices.Numeral(answer)],
            Wrong = dealer.NumeralsBesides(answer, 0, most),
        };
    }
}
