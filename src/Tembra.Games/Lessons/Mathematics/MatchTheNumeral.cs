/*
 * Builds rounds in which a numeral is shown and the child picks the picture with that many dots.
 * MakeRound deals the number, and Dots makes the right and wrong choices alike, so that they
 * differ only in their count. BothShow and CountedDots are public wording helpers that need no
 * lesson, and the first of them calls the second.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child reads a numeral and finds as many dots.</summary>
public sealed class MatchTheNumeral(int level) : Lesson(Strand.Counting, level)
{
    public override int Months => ByLevel(45, 53, 57, 61);
    public override IReadOnlyList<Lesson> After => [new NumeralNames(level: 1), new FindTheGroup(level: 1)];
    public override Line Title => new($"Numerals and amounts to {Most}", $"Números y cantidades hasta {Most}");
    public override Line Invitation =>
        new("Let's match numbers and dots!", "¡Vamos a buscar los puntos de cada número!");
    /// <summary>
    /// The wrong amounts are bounded by it too, so the pictures that Dots chooses must be able to
    /// show this many.
    /// </summary>
    private int Most => ByLevel(5, 9, 10, 20);

    protected override Round MakeRound(Dealer dealer)
    {
        // The lower end rises with the level, to 11 at the top, where only 11 to 20 are dealt. The
        // wrong amounts below still start from 1, so they may be smaller than any number that is
        // asked.
        var number = dealer.Rising(ByLevel(1, 3, 4, 11), Most);
        return new()
        {
            Question = new(
                "Look at this number. Which one has that many dots?",
                "Mira este número. ¿Dónde hay esa cantidad de puntos?"
            ),
            Hint = Says(
                $"The number is {English(number)}. Count the dots.",
                $"El número es el {Spanish(number)}. Cuenta los puntos."
            ),
            Explanation = BothShow(number),
            Reminder = Says($"Look for {CountedDots(number).English}.", $"Busca dónde hay {Spanish(number)}."),
            Shown = [Lettering.Of(number)],
            Right = [Dots(number)],
            Wrong = [.. dealer.NumbersBesides(number, 1, Most).Select(Dots)],
        };
    }

    /// <summary>What a numeral and its dots have in common.</summary>
    public static Line BothShow(int number) =>
        Says(
            $"The number and the dots both show {English(number)}.",
            $"Es el número {Spanish(number)} y hay {CountedDots(number).Spanish}."
        );

    /// <summary>"one dot"; "tres puntos".</summary>
    public static Line CountedDots(int count) =>
        count == 1 ? new("one dot", "un punto") : new($"{English(count)} dots", $"{Spanish(count)} puntos");

    /// <summary>
    /// The first two levels stop at 9 and use the dice pictures. The upper two go to 10 and 20 and
    /// use ten-frames.
    /// </summary>
    private Choice Dots(int count) => Choices.Amount(count, Level <= 2 ? Groups.Dice(count) : Groups.TenFrame(count));
}
