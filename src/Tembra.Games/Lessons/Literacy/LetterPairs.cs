/*
 * Builds rounds with two right answers, the capital and the small form of one letter. MakeRound
 * picks the small letter and derives the capital from it, so the two always belong together. The
 * wrong letters are chosen against the small form and then mixed in case.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>The child finds both the capital and the small form of one letter.</summary>
public sealed class LetterPairs(int level) : Lesson(Strand.Letters, level)
{
    public override int Months => ByLevel(54, 57, 60, 64);
    public override IReadOnlyList<Lesson> After => [new UpperAndLowerCase(level: 1)];
    public override Line Title => new("Letter pairs", "Parejas de letras");
    public override Line Invitation => new("Let's find letter pairs!", "¡Vamos a buscar parejas de letras!");

    protected override Round MakeRound(Dealer dealer)
    {
        var alphabet = Alphabet.Of(dealer);
        var small = dealer.Rising(Share([.. alphabet.EasyToHard]));
        // The invariant culture keeps the result independent of the device's language settings;
        // under Turkish rules, for instance, i would become a dotted capital.
        var capital = char.ToUpperInvariant(small);
        // These are letters other than the one asked for, so changing their case below cannot
        // produce either right answer.
        var others = alphabet.Besides(dealer, small, Level == TopLevel);
        return new()
        {
            Question = Says(
                $"Find capital {Letter(capital)} and lowercase {Letter(small)}.",
                $"Busca la {Letter(capital)} mayúscula y la {Letter(small)} minúscula."
            ),
            Hint = new("Both letters have the same name.", "Las dos letras se llaman igual."),
            Explanation = Says($"Both are the letter {Letter(capital)}.", $"Las dos son la letra {Letter(capital)}."),
            Reminder = Says($"Look for the letter {Letter(capital)}.", $"Busca la letra {Letter(capital)}."),
            Right = [Choices.Letter(capital), Choices.Letter(small)],
            Wrong = [.. others.Select((other, i) => Choices.Letter(i % 2 == 0 ? other : char.ToUpperInvariant(other)))],
        };
    }
}
