/*
 * Builds rounds that print a short word with one letter left out and ask for that letter.
 * MakeRound picks the word, and the level decides where the gap falls. The missing letter, the
 * print with its gap, the position of the gap and the wrong letters all follow from that one
 * index.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>The child completes a short word: its first letter, then its last, then its vowel, then any.</summary>
public sealed class MissingLetter(int level) : Lesson(Strand.Phonics, level)
{
    private const string Vowels = "aeiou";

    public override int Months => ByLevel(65, 67, 69, 71);
    /// <summary>
    /// Knowing last sounds is required only from the second level, where the gap first falls on the
    /// last letter.
    /// </summary>
    public override IReadOnlyList<Lesson> After =>
        Level < 2
            ? [new LetterSounds(level: 2), new FirstLetter(level: 1)]
            : [new LetterSounds(level: 2), new FirstLetter(level: 1), new LastSounds(level: 2)];
    public override Line Title =>
        ByLevel<Line>(
            new("Spelling: the first letter", "Escribir: la primera letra"),
            new("Spelling: the last letter", "Escribir: la última letra"),
            new("Spelling: the vowel", "Escribir: la vocal"),
            new("Spelling short words", "Escribir palabras cortas")
        );
    public override Line Invitation =>
        new("Some letters fell out of these words!", "¡A estas palabras se les cayó una letra!");

    protected override Round MakeRound(Dealer dealer)
    {
        var thing = dealer.Rising(Share(ShortWords.All(dealer)));
        var word = dealer.WordFor(thing);
        // Level 3 takes the first vowel, so its words need one of the five listed. Level 4 moves
        // the gap with the index: in "sun", index 4 gives 4 % 3 = 1, the u. The expressions for
        // all levels are evaluated each time, so the word can't be empty.
        var gap = ByLevel(0, word.Length - 1, word.IndexOfAny([.. Vowels]), dealer.Index % word.Length);
        var letter = word[gap];
        var print = $"{word[..gap]}{Round.Gap}{word[(gap + 1)..]}";
        // A missing vowel is set against the other vowels, and any other letter against letters
        // that sound unlike it.
        var others = Vowels.Contains(letter)
            ? dealer.Some(Vowels.Except([letter]))
            : Alphabet.Of(dealer).SoundingUnlike(dealer, letter);
        // GapAt is the middle of the missing letter as a fraction of the word's length: for the u
        // in "sun" it is (1 + 0.5) / 3 = 0.5.
        return new()
        {
            Question = Says(
                $"This word should say {thing.English}. What letter is missing?",
                $"Aquí debe decir {thing.Spanish}. ¿Qué letra falta?"
            ),
            Hint = new Line("Listen to each sound.", "Escucha cada sonido.") + ShortWords.SoundedOut(word),
            Explanation =
                SoundWords.Sounding(letter).Naming
                + Says($"Now it says {thing.English}.", $"Ahora dice {thing.Spanish}."),
            Reminder = Says($"Listen for /{letter}/.", $"Busca el sonido /{letter}/."),
            Shown = [thing, Lettering.Of(print)],
            Print = print,
            GapAt = (gap + 0.5f) / word.Length,
            Passage = new(word, word),
            Right = [SoundWords.Sounding(letter)],
            Wrong = [.. others.Select(SoundWords.Sounding)],
        };
    }
}
