/*
 * Builds a round in which two pictured words share a first sound and the child picks a third that
 * shares it too. MakeRound picks a sound with enough words in SoundWords.First, shuffles that list
 * and spends its first three entries: two to show and one as the right answer. The wrong answers
 * come from SoundWords.StartingUnlike, one word for each other sound it goes through.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>The child hears two words that start alike and finds a third.</summary>
public sealed class SameFirstSound(int level) : Lesson(Strand.SpeechSounds, level)
{
    public override int Months => ByLevel(57, 60, 62, 66);
    public override IReadOnlyList<Lesson> After => [new FirstSounds(level: 1)];
    public override Line Title => new("Words that start alike", "Palabras que empiezan igual");
    public override Line Invitation => new("Some words start the same way!", "¡Algunas palabras empiezan igual!");

    protected override Round MakeRound(Dealer dealer)
    {
        var lists = SoundWords.First(dealer);
        // Three words are the least a round can use, so in English /z/, with Zebra and Zipper
        // alone, drops out. The indexer throws for a letter without a list, so BySound may hold
        // just letters that First has.
        var sound = dealer.Rising(Share([.. Alphabet.Of(dealer).BySound.Where(letter => lists[letter].Length >= 3)]));
        var words = dealer.Shuffled(lists[sound]);
        var right = SoundWords.Starting(words[2], sound);
        return new()
        {
            Question =
                new Line(
                    "Now listen to two words that start the same way.",
                    "Ahora escucha dos palabras que empiezan igual."
                )
                + Named(words[0])
                + Named(words[1])
                + new Line("Which other one starts like them?", "¿Qué otra palabra empieza igual?"),
            Hint = SoundWords.StartsWith(words[0], sound),
            Explanation =
                Named(words[0])
                + Named(words[1])
                + Named(words[2])
                + Says($"They all start with /{sound}/.", $"Todas empiezan con /{sound}/."),
            Reminder = Says($"Listen for /{sound}/.", $"Busca el sonido /{sound}/."),
            Shown = [words[0], words[1]],
            Right = [right],
            Wrong = SoundWords.StartingUnlike(dealer, sound),
        };
    }
}
