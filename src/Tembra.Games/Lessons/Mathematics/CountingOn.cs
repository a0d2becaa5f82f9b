/*
 * Asks for the number after a given one. Each level has its own start, and the round's index moves
 * five steps on from it before it wraps. Within those five, the answer to one round is the number
 * shown in the next.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child counts on by one in every round, so that the answers make one long row.</summary>
public sealed class CountingOn(int level) : Lesson(Strand.Counting, level)
{
    private const int Steps = 5;

    public override int Months => ByLevel(54, 57, 62, 66);
    public override IReadOnlyList<Lesson> After => [new MissingNumber(level: 1)];
    public override Line Title => new($"Counting on from {Start}", $"Seguir contando desde {Start}");
    public override Line Invitation => new("Let's keep counting!", "¡Vamos a seguir contando!");

    private int Start => ByLevel(1, 5, 10, 15);

    protected override Round MakeRound(Dealer dealer)
    {
        // At level 1 the shown numbers run from 1 to 5 and the answers from 2 to 6, so the highest
        // answer is Start + Steps. The wrong numerals share that upper end, and their lower end is
        // held at 1 where Start - 2 would fall below it.
        var last = Start + dealer.Index % Steps;
        return new()
        {
            Question = new(
                $"What number comes right after {English(last)}?",
                $"¿Qué número va justo después del {Spanish(last)}?"
            ),
            Hint = new("Count one more.", "Cuenta uno más."),
            Explanation = Says(
                $"{English(last + 1)} comes after {English(last)}.",
                $"Después del {Spanish(last)} va el {Spanish(last + 1)}."
            ),
            Reminder = new("Count one more.", "Cuenta uno más."),
            Shown = [Lettering.Of(last)],
            Right = [Choices.Numeral(last + 1)],
            Wrong = dealer.NumeralsBesides(last + 1, Math.Max(1, Start - 2), Start + Steps),
        };
    }
}
