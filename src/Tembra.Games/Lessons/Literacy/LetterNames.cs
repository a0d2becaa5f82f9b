/*
 * Builds rounds that name a letter and ask the child to find it in print. The level decides which
 * slice of the easy-to-hard order the letter comes from and whether it is a capital. The choices
 * follow the case of the picked letter, and the top level also changes how the wrong letters are
 * chosen.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>The child hears a letter's name and finds it: capitals first, then small letters.</summary>
public sealed class LetterNames(int level) : Lesson(Strand.Letters, level)
{
    public override int Months => ByLevel(47, 51, 55, 60);
    public override Line Title =>
        ByLevel<Line>(
            new("First capital letters", "Primeras mayúsculas"),
            new("More capital letters", "Más mayúsculas"),
            new("Lowercase letters", "Las minúsculas"),
            new("Letters that look alike", "Letras que se parecen")
        );
    public override Line Invitation => new("Let's find some letters!", "¡Vamos a buscar letras!");

    protected override Round MakeRound(Dealer dealer)
    {
        var alphabet = Alphabet.Of(dealer);
        var all = alphabet.EasyToHard;
        // The first two levels split the alphabet after twelve letters, in capitals. The third
        // takes the first sixteen small letters and the fourth starts at the ninth, so those two
        // share eight letters. All four slices are made whatever the level is, so the alphabet
        // needs at least sixteen letters.
        var letter = dealer.Rising(
            ByLevel(all[..12].ToUpperInvariant(), all[12..].ToUpperInvariant(), all[..16], all[8..])
        );
        var name = Letter(letter);
        return new()
        {
            Question = Says($"Find the letter {name}.", $"Busca la letra {name}."),
            Hint = Says(
                $"Look at each letter. Which one is the letter {name}?",
                $"Mira cada letra. ¿Cuál es la {name}?"
            ),
            Explanation = Choices.Letter(letter).Naming,
            Reminder = Says($"Look for the letter {name}.", $"Busca la letra {name}."),
            Right = [Choices.Letter(letter)],
            Wrong = [.. alphabet.Besides(dealer, letter, Level == TopLevel).Select(Choices.Letter)],
        };
    }
}
