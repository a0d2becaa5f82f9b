/*
 * Has the child build a pictured word from its letters. MakeRound picks the thing and draws
 * letters that are not in its word, then hands both to For. That method is public and takes no
 * dealer, so other code can make the same round for a thing of its own choice.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>The child puts the letters of a short word in order. No word has a letter twice.</summary>
public sealed class SpellTheWord(int level) : Lesson(Strand.Phonics, level)
{
    /// <summary>
    /// Each letter of a word becomes a choice in Right, so a letter that came twice would give two
    /// choices that look the same.
    /// </summary>
    private static readonly Thing[] EnglishWords = [Cat, Dog, Sun, Pig, Hat, Bus, Bed, Fox, Hen, Map];
    private static readonly Thing[] SpanishWords = [Cat, Moon, Duck, Table, Soup, Cloud, Rose, Seal, Boot, Candle];

    public override int Months => ByLevel(67, 69, 70, 72);
    public override IReadOnlyList<Lesson> After => [new MissingLetter(level: 2), new ReadTheWord(level: 1)];
    public override Line Title => new("Spelling short words", "Formar palabras cortas");
    public override Line Invitation => new("Let's make words!", "¡Vamos a formar palabras!");

    /// <summary>
    /// The round for any thing's word, with those of the letters as wrong answers that are not in it.
    /// </summary>
    public static Round For(Thing thing, Language language, IEnumerable<char> others)
    {
        var word = WordFor(thing, language);
        var sounds = new Line("Say it slowly, and listen to each sound.", "Dila despacio y escucha cada sonido.");
        var (start, end) = (
            Says($"The word starts with {Letter(word[0])}.", $"La palabra empieza con la {Letter(word[0])}."),
            Says($"It ends with {Letter(word[^1])}.", $"Termina con la {Letter(word[^1])}.")
        );
        // There is one clue for each letter: cat gives the start, one slow reading and the end,
        // and a word of four letters gets two readings in between. A word of one letter would make
        // the repeat count negative, which throws. The word's letters are removed from the others
        // here as well, since a caller may pass any.
        return new()
        {
            Question = Says($"Make the word {word}.", $"Forma la palabra {word}."),
            Hint = sounds,
            Explanation = Says($"These letters spell {word}.", $"Estas letras forman {word}."),
            Reminder = start + end,
            Clues = [start, .. Enumerable.Repeat(sounds, word.Length - 2), end],
            Shown = [thing],
            Right = [.. word.Select(Choices.Letter)],
            Wrong = [.. others.Except(word).Select(Choices.Letter)],
        };
    }

    protected override Round MakeRound(Dealer dealer)
    {
        // The word's letters are taken out before the draw below, so that the filter in For does
        // not leave fewer wrong answers than were drawn.
        var thing = dealer.Rising(Share(dealer.InLanguage(EnglishWords, SpanishWords)));
        return For(
            thing,
            dealer.Language,
            dealer.Some(Alphabet.Of(dealer).InOrder.Except(WordFor(thing, dealer.Language)))
        );
    }

    private static string WordFor(Thing thing, Language language) =>
        language == Language.Spanish ? thing.Spanish.Name : thing.English.Name;
}
