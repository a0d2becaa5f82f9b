/*
 * Builds rounds in which one capital letter may be hidden several times among others. The lesson
 * has a single level, so the difficulty changes inside it: the number of copies follows the
 * dealer's index, and the kind of wrong letters follows its progress.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>
/// The child finds one capital letter wherever it is among others: first once, and later up to three times.
/// </summary>
public sealed class LetterHunt() : Lesson(Strand.Letters, level: 2)
{
    /// <summary>
    /// Read in a cycle by index: round 0 has one copy, rounds 3 and 4 have three, and index 5
    /// starts again with one.
    /// </summary>
    private static readonly int[] Copies = [1, 2, 2, 3, 3];

    public override int Months => 49;
    public override IReadOnlyList<Lesson> After => [new LetterNames(level: 1)];
    public override Line Title => new("Spotting capital letters", "A la caza de mayúsculas");

    public override Line Invitation => new("Let's find some letters!", "¡Vamos a buscar letras!");

    protected override Round MakeRound(Dealer dealer)
    {
        var alphabet = Alphabet.Of(dealer);
        // Only the first fifteen letters of the easy-to-hard order are used, so the alphabet must
        // have at least that many.
        var letter = dealer.Rising(alphabet.EasyToHard[..15].ToUpperInvariant());
        // The number of copies also decides the wording below, since "every letter" would mislead
        // when there is just one to find.
        var (name, copies) = (Letter(letter), Copies[dealer.Index % Copies.Length]);
        return new()
        {
            Question =
                copies == 1
                    ? Says($"Find the letter {name}.", $"Busca la letra {name}.")
                    : Says($"Find every letter {name}.", $"Busca todas las letras {name}."),
            Hint = Says(
                $"Look at each letter. Which one is the letter {name}?",
                $"Mira cada letra. ¿Cuál es la {name}?"
            ),
            Explanation = Choices.Letter(letter).Naming,
            Reminder = Says($"Look for the letter {name}.", $"Busca la letra {name}."),
            Right = [.. Enumerable.Repeat(Choices.Letter(letter), copies)],
            Wrong = [.. alphabet.Besides(dealer, letter, lookAlikesFirst: dealer.Progress == 1).Select(Choices.Letter)],
        };
    }
}
