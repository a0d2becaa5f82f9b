/*
 * Mixes four numerals, all of them right answers, with letters as the wrong ones. MakeRound draws
 * the numerals from 1 to 9 and picks one of two strings of letters by the dealer's progress and
 * the level.
 */
namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child picks all the numerals out of a jumble of letters. Later letters look more like numerals.
/// </summary>
public sealed class NumeralsAmongLetters(int level) : Lesson(Strand.Counting, level)
{
    private const int Wanted = 4;
    private const string Unlike = "AFHKMNRUWXY";
    private const string Alike = "BEGPSTZJC";

    public override int Months => ByLevel(48, 49, 53, 57);
    public override IReadOnlyList<Lesson> After => [new NumeralNames(level: 2)];
    public override Line Title => new("Numerals among letters", "Números entre letras");

    public override Line Invitation => new("Let's find some numbers!", "¡Vamos a buscar números!");

    /// <summary>
    /// The look-alike letters start once progress reaches the level's threshold: at once on level
    /// 4, from 0.4 on level 3 and from 0.7 on level 2. Level 1 has 2, which a progress of up to 1
    /// does not reach.
    /// </summary>
    protected override Round MakeRound(Dealer dealer) =>
        new()
        {
            Question = new("Find all the numbers.", "Busca todos los números."),
            Hint = new("Numbers tell us how many.", "Los números nos dicen cuántos hay."),
            Explanation = new("You found all the numbers.", "Encontraste todos los números."),
            Reminder = new("Look for numbers, not letters.", "Busca números, no letras."),
            Right = [.. Enumerable.Range(0, Wanted).Select(_ => Choices.Numeral(dealer.Fresh(Enumerable.Range(1, 9))))],
            Wrong =
            [
                .. dealer.Some(dealer.Progress >= ByLevel(2, 0.7, 0.4, 0) ? Alike : Unlike).Select(Choices.Letter),
            ],
        };
}
