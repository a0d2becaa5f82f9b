/*
 * Builds rounds that show one picture and ask for the letter its word starts with. MakeRound picks
 * the letter first and then a thing from the words listed under that letter, so the picture always
 * follows from the answer. The wrong letters come from the same alphabet and are chosen against
 * the right one by sound.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>The child sees a picture and finds the letter that its word starts with.</summary>
public sealed class FirstLetter(int level) : Lesson(Strand.Phonics, level)
{
    public override int Months => ByLevel(58, 60, 62, 64);
    public override IReadOnlyList<Lesson> After => [new LetterSounds(level: 1)];
    public override Line Title => new("First letters", "La letra inicial");
    public override Line Invitation =>
        new("Let's find the first letter of each word!", "¡Vamos a ver con qué letra empiezan las palabras!");

    protected override Round MakeRound(Dealer dealer)
    {
        var alphabet = Alphabet.Of(dealer);
        // The string of letters is spread into a list, because Share and Rising work on single
        // letters here.
        var letter = dealer.Rising(Share([.. alphabet.BySound]));
        // The letter is the key into the word lists, so a letter added to BySound also needs words
        // in SoundWords.First.
        var thing = dealer.Fresh(SoundWords.First(dealer)[letter]);
        return new()
        {
            Question =
                Named(thing)
                + Says($"What letter does {thing.English} start with?", $"¿Con qué letra empieza {thing.Spanish}?"),
            Hint = new(
                "Say the word slowly. Listen to its first sound.",
                "Di la palabra despacio. Escucha su primer sonido."
            ),
            Explanation = Says(
                $"{thing.English} starts with the letter {Letter(letter)}.",
                $"{thing.Spanish} empieza con la letra {Letter(letter)}."
            ),
            Reminder = SoundWords.StartsWith(thing, letter),
            Shown = [thing],
            Right = [SoundWords.Sounding(letter)],
            Wrong = [.. alphabet.SoundingUnlike(dealer, letter).Select(SoundWords.Sounding)],
        };
    }
}
