/*
 * Builds rounds with three numbers in a row, one of them hidden behind a gap. MakeRound works in
 * steps rather than in the numbers themselves: it deals the first step, multiplies by the size of
 * a step to get the row, and picks the wrong answers in steps too. The place of the gap then
 * decides the question, the reminder and the right answer.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child fills the gap in three numbers that count up, at the top level by tens.</summary>
public sealed class MissingNumber(int level) : Lesson(Strand.Comparing, level)
{
    private const int Length = 3;

    public override int Months => ByLevel(54, 57, 65, 70);
    public override IReadOnlyList<Lesson> After => [new NumeralNames(level: 2)];
    public override Line Title =>
        ByLevel<Line>(
            new("The next number", "El número que sigue"),
            new("Number order to 10", "El orden hasta el 10"),
            new("Number order to 20", "El orden hasta el 20"),
            new("Counting by tens", "Contar de diez en diez")
        );
    public override Line Invitation => new("Let's put numbers in order!", "¡Vamos a ordenar números!");

    protected override Round MakeRound(Dealer dealer)
    {
        // The bounds count steps, not numbers: at the top level, 1 to 10 with a step of 10 means
        // 10 to 100.
        var (step, least, most) = ByLevel((1, 1, 7), (1, 1, 10), (1, 9, 20), (10, 1, 10));
        // Leaves room for the two numbers that follow, so that the row never passes most. At level
        // 1 the first number is at most 5, for the row 5, 6, 7.
        var first = dealer.Rising(least, most - Length + 1);
        // Level 1 always hides the last number. The others hide the last, the middle and the first
        // in turn.
        var gap = Level == 1 ? Length - 1 : Length - 1 - dealer.Index % Length;
        int[] row = [.. Enumerable.Range(first, Length).Select(number => number * step)];
        // Empty when counting by ones, so it can be put before the question and the reminder at
        // every level.
        var byTens = step == 1 ? Line.Empty : new("We are counting by tens.", "Estamos contando de diez en diez.");
        // The reminder names a neighbour that can be seen: the one before the gap or, for a gap at
        // the start, the one after it. With first = 3 and gap = 1 at the top level, the row is 30,
        // 40, 50. The answer is 40, the reminder names 30, and the wrong answers are other tens,
        // dealt as steps from 1 to 10 without 4.
        return new()
        {
            Question =
                byTens
                + (
                    gap == Length - 1
                        ? new("What number comes next?", "¿Qué número sigue?")
                        : new Line("What number is missing?", "¿Qué número falta?")
                ),
            Hint = new("Say the numbers out loud, in order.", "Di los números en voz alta, en orden."),
            Explanation = Says(
                $"We count {string.Join(", ", row.Select(English))}.",
                $"Contamos {string.Join(", ", row.Select(Spanish))}."
            ),
            Reminder =
                byTens
                + (
                    gap == 0
                        ? Says(
                            $"What number comes just before {English(row[1])}?",
                            $"¿Qué número va justo antes del {Spanish(row[1])}?"
                        )
                        : Says(
                            $"What number comes just after {English(row[gap - 1])}?",
                            $"¿Qué número va justo después del {Spanish(row[gap - 1])}?"
                        )
                ),
            Shown = [.. row.Select((number, place) => place == gap ? Choices.Gap : Lettering.Of(number))],
            Right = [Choices.Numeral(row[gap])],
            Wrong = [.. dealer.NumbersBesides(first + gap, least, most).Select(other => Choices.Numeral(other * step))],
        };
    }
}
