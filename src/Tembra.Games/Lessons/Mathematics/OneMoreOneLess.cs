/*
 * Shows a counted group and asks for the number next to its count. MakeRound chooses the
 * direction, then the count, and derives the answer from both. The picture and Quantities hold the
 * starting count, not the answer, so the child has to take the last step alone.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child tells how many there will be with one more, and from the second level with one less.</summary>
public sealed class OneMoreOneLess(int level, Thing? subject = null) : Lesson(Strand.Operations, level)
{
    public override int Months => ByLevel(50, 55, 60, 64);
    public override IReadOnlyList<Lesson> After => [new HowMany(level: 1)];
    public override Line Title =>
        Level == 1
            ? new("One more", "Uno más")
            : new($"One more, one less, to {Most}", $"Uno más, uno menos, hasta {Most}");
    public override Line Invitation => new("Let's see how numbers change!", "¡Vamos a ver cómo cambian los números!");
    private int Most => ByLevel(6, 7, 10, 20);

    protected override Round MakeRound(Dealer dealer)
    {
        var thing = dealer.Counter(subject);
        // Level 1 must not ask for one less, because its counts start at 1 and the answer would be
        // 0, outside the range of the numerals offered.
        var isMore = Level == 1 || dealer.Index % 2 == 0;
        // Stopping at Most - 1 leaves room for one more: level 2 draws 2 to 6, so the answers run
        // from 1 to 7.
        var count = dealer.Rising(ByLevel(1, 2, 4, 10), Most - 1);
        var answer = isMore ? count + 1 : count - 1;
        var (english, spanish) = isMore ? ("more", "más") : ("less", "menos");
        // Wrong numerals leave out only the answer, so the starting count itself may be offered.
        return new()
        {
            Question =
                ThereAre(count, thing)
                + Says($"What is one {english} than {English(count)}?", $"¿Cuánto es {Spanish(count)} {spanish} uno?"),
            Hint = isMore
                ? new("Say the next number.", "Di el número que sigue.")
                : new("Cover one, and count the rest.", "Tapa un dibujo y cuenta los demás."),
            Explanation = Says(
                $"One {english} than {English(count)} is {English(answer)}.",
                $"{Spanish(count)} {spanish} uno es {Spanish(answer)}."
            ),
            Reminder = Says(
                $"What number comes just {(isMore ? "after" : "before")} {English(count)}?",
                $"¿Qué número va justo {(isMore ? "después" : "antes")} del {Spanish(count)}?"
            ),
            Shown = [Counters.Alone(thing, count, Most)],
            Quantities = [new(thing, count)],
            Right = [Choices.Numeral(answer)],
            Wrong = dealer.NumeralsBesides(answer, 1, Most),
        };
    }
}
