/*
 * Shows an analog clock and offers digital ones to choose from. TimeOfDay.Deal returns the times
 * for the level, and MakeRound takes the first as the right answer and the rest as wrong ones.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child reads a clock face and finds the same time in figures.</summary>
public sealed class ReadTheClock(int level) : Lesson(Strand.Measurement, level)
{
    public override int Months => ByLevel(66, 68, 71, 72);
    public override IReadOnlyList<Lesson> After => [new FindTheClock(level: 1)];
    public override Line Title =>
        Level <= 2
            ? new("Reading the hour", "Leer la hora en punto")
            : new("Reading the half hour", "Leer la media hora");
    public override Line Invitation => new("Let's tell time!", "¡Vamos a decir la hora!");

    protected override Round MakeRound(Dealer dealer)
    {
        var times = TimeOfDay.Deal(dealer, Level);
        var now = times[0];
        // Keeps the order of the times, so clocks[0] shows the same time as the analog face.
        Choice[] clocks = [.. times.Select(time => time.On(Clocks.Digital(time.Hour, time.Minute)))];
        // Spanish uses the singular only for one o'clock, and half past one follows it: "Es la
        // una", but "Son las dos". The test therefore looks at the hour alone.
        return new()
        {
            Question = new("Look at the hands. What time is it?", "Mira las manecillas. ¿Qué hora es?"),
            Hint = now.Clue,
            Explanation = Says($"It is {now.Words.English}.", $"{(now.Hour == 1 ? "Es" : "Son")} {now.Words.Spanish}."),
            Reminder = new Line("Look at the hands again.", "Mira otra vez las manecillas.") + now.Hands,
            Shown = [Clocks.Analog(now.Hour, now.Minute)],
            Right = [clocks[0]],
            Wrong = clocks[1..],
        };
    }
}
