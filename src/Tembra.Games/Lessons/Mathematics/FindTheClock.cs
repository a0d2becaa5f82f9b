/*
 * Names a time and offers analog clocks, one of which shows it. MakeRound has the times dealt for
 * the level, and the first of them is the one asked for.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child hears a time and finds the clock that shows it.</summary>
public sealed class FindTheClock(int level) : Lesson(Strand.Measurement, level)
{
    public override int Months => ByLevel(65, 69, 73, 77);
    public override IReadOnlyList<Lesson> After => [new NumeralNames(level: 2)];
    public override Line Title =>
        Level <= 2
            ? new("Clocks: the hour", "El reloj: la hora en punto")
            : new("Clocks: the half hour", "El reloj: la media hora");
    public override Line Invitation => new("Let's tell time!", "¡Vamos a decir la hora!");

    protected override Round MakeRound(Dealer dealer)
    {
        var times = TimeOfDay.Deal(dealer, Level);
        // The clocks keep the order of the times, so clock 0 belongs to time 0, which supplies the
        // question, the hint and the reminder. Sorting or shuffling here would part the right
        // clock from its wording.
        Choice[] clocks = [.. times.Select(time => time.On(Clocks.Analog(time.Hour, time.Minute)))];
        return new()
        {
            Question = Says(
                $"Which clock shows {times[0].Words.English}?",
                $"¿Qué reloj marca {times[0].Words.Spanish}?"
            ),
            Hint = times[0].Clue,
            Explanation = clocks[0].Naming,
            Reminder = new Line("Look for this.", "Busca esto.") + times[0].Hands,
            Right = [clocks[0]],
            Wrong = clocks[1..],
        };
    }
}
