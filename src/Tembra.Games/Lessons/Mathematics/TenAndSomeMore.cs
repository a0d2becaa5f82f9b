/*
 * Shows a full frame of ten beside a second frame of blue dots and asks for the total as a
 * numeral. MakeRound deals just the extra ones and adds Ten wherever a total is needed, so the
 * words, the frames and the answer follow from one number.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child sees a full ten-frame and some more, and finds the teen number.</summary>
public sealed class TenAndSomeMore(int level) : Lesson(Strand.Counting, level)
{
    private const int Ten = 10;

    public override int Months => ByLevel(59, 63, 64, 66);
    public override IReadOnlyList<Lesson> After => [new QuickLook(level: 3), new NumeralNames(level: 3)];
    public override Line Title => new($"Ten and some more, to {Ten + Most}", $"Diez y algo más, hasta {Ten + Most}");
    public override Line Invitation => new("Let's keep counting from ten!", "¡Vamos a contar desde el diez!");
    /// <summary>
    /// Counts the extra ones and not the total, so callers add Ten: 4 at level 1 means totals up to
    /// 14.
    /// </summary>
    private int Most => ByLevel(4, 5, 7, 9);

    protected override Round MakeRound(Dealer dealer)
    {
        // With 3 ones at level 1 the answer is 13, and the wrong numerals come from 10 to 15. That
        // range reaches one past the totals at both ends, so the right answer is never its lowest
        // or highest number.
        var ones = dealer.Rising(ByLevel(1, 1, 2, 4), Most);
        return new()
        {
            Question = new(
                "Here are ten dots, and some more. How many in all?",
                "Aquí hay diez puntos y algunos más. ¿Cuántos hay en total?"
            ),
            Hint = new("Start at ten, and keep counting.", "Empieza en diez y sigue contando."),
            Explanation = Says(
                $"Ten and {English(ones)} make {English(Ten + ones)}.",
                $"Diez más {Spanish(ones)} son {Spanish(Ten + ones)}."
            ),
            Reminder = Says(
                $"Start at ten, and count {English(ones)} more.",
                $"Empieza en diez y cuenta {Spanish(ones)} más."
            ),
            Shown = [Groups.TenFrame(Ten), Groups.TenFrame(ones, Groups.Dot(Hue.Blue))],
            Right = [Choices.Numeral(Ten + ones)],
            Wrong = dealer.NumeralsBesides(Ten + ones, Ten, Ten + Most + 1),
        };
    }
}
