/*
 * Names a number in words and offers numerals to choose from. MakeRound draws the number between
 * Least and Most, puts its words into all the spoken lines, and draws the wrong numerals from the
 * same range, so the range alone sets what a level covers.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child hears a number and finds its numeral.</summary>
public sealed class NumeralNames(int level) : Lesson(Strand.Counting, level)
{
    public override int Months => ByLevel(42, 48, 58, 63);
    public override IReadOnlyList<Lesson> After => [new FindTheGroup(level: 1)];
    public override Line Title => new($"Numerals to {Most}", $"Los números hasta el {Most}");
    public override Line Invitation => new("Let's find some numbers!", "¡Vamos a buscar números!");
    /// <summary>
    /// Forms an inclusive range with Most, so the two must be changed together. Level 2 reaches
    /// down to zero, while levels 3 and 4 leave out the small numbers and run from 6 to 15 and from
    /// 11 to 20.
    /// </summary>
    private int Least => ByLevel(1, 0, 6, 11);
    private int Most => ByLevel(5, 10, 15, 20);

    protected override Round MakeRound(Dealer dealer)
    {
        var number = dealer.Rising(Least, Most);
        var (english, spanish) = (English(number), Spanish(number));
        return new()
        {
            Question = Says($"Find the number {english}.", $"Busca el número {spanish}."),
            Hint = Says(
                $"Look at each number. Which one is the number {english}?",
                $"Mira cada número. ¿Cuál es el {spanish}?"
            ),
            Explanation = Says($"That is the number {english}.", $"Ese es el número {spanish}."),
            Reminder = Says($"Look for the number {english}.", $"Busca el {spanish}."),
            Right = [Choices.Numeral(number)],
            Wrong = dealer.NumeralsBesides(number, Least, Most),
        };
    }
}
