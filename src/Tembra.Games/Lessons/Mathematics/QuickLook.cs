/*
 * Shows a number of dots or marks and asks for the matching numeral. The level decides the range
 * of counts, the kind of picture and the hint, and MakeRound combines them so that they agree.
 * Dice serve levels 1 and 2, the top level has tallies, and the level between has ten-frames.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child tells how many a die, a ten-frame or a tally shows.</summary>
public sealed class QuickLook(int level) : Lesson(Strand.Counting, level)
{
    public override int Months => ByLevel(44, 50, 58, 62);
    public override IReadOnlyList<Lesson> After => [new NumeralNames(level: 1)];
    public override Line Title =>
        ByLevel<Line>(
            new("Dice to 4", "Dados hasta 4"),
            new("Dice to 6", "Dados hasta 6"),
            new("Ten-frames", "Marcos de diez"),
            new("Tally marks", "Marcas de conteo")
        );
    public override Line Invitation =>
        new("Let's see how many!", IsTally ? "¡Vamos a ver cuántas rayas hay!" : "¡Vamos a ver cuántos puntos hay!");
    /// <summary>
    /// The upper limit for both the count and the wrong numerals, so no wrong answer is beyond what
    /// the level can ask.
    /// </summary>
    private int Most => ByLevel(4, 6, 10, 15);
    private bool IsTally => Level == TopLevel;

    protected override Round MakeRound(Dealer dealer)
    {
        // The lowest count is 3 for ten-frames and 4 for tallies, yet the wrong numerals still
        // start at 1. A tally round may thus offer 2 as a wrong answer, though it never asks for
        // it.
        var count = dealer.Rising(ByLevel(1, 1, 3, 4), Most);
        var hint = ByLevel<Line>(
            new("Count each dot.", "Cuenta cada punto."),
            new("Count each dot.", "Cuenta cada punto."),
            new("A full row has five.", "Una fila llena tiene cinco."),
            new("A bundle with a line across it has five.", "Un grupo con una raya cruzada tiene cinco.")
        );
        return new()
        {
            Question = IsTally
                ? new("How many marks do you see?", "¿Cuántas rayas ves?")
                : new("How many dots do you see?", "¿Cuántos puntos ves?"),
            Hint = hint,
            Explanation = Says($"There {Is(count)} {English(count)}.", $"Hay {Spanish(count)}."),
            Reminder = hint,
            Shown =
            [
                IsTally ? Groups.Tally(count)
                : Level <= 2 ? Groups.Dice(count)
                : Groups.TenFrame(count),
            ],
            Right = [Choices.Numeral(count)],
            Wrong = dealer.NumeralsBesides(count, 1, Most),
        };
    }
}
