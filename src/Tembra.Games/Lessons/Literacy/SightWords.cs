/*
 * Reads a common word aloud and has the child find it in print among others of its set. MakeRound
 * takes the text for the language and level, splits it into words, and draws the target and the
 * wrong answers from that one set. Printed and Saying then turn a word into a choice and its
 * spoken line.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>The child hears a common word and finds it in print.</summary>
public sealed class SightWords(int level) : Lesson(Strand.Phonics, level)
{
    public override int Months => ByLevel(62, 65, 68, 71);
    public override IReadOnlyList<Lesson> After => [new LetterNames(level: 3)];
    public override Line Title => new($"Sight words, set {Level}", $"Palabras frecuentes, grupo {Level}");
    public override Line Invitation =>
        new("Let's find words that we see in every book!", "¡Vamos a buscar palabras que vemos mucho!");

    protected override Round MakeRound(Dealer dealer)
    {
        // No word for a place: "Find the word here" could be any of them.
        var words = dealer
            .InLanguage(
                ByLevel(
                    "go see my the is we to run",
                    "and can you like me in up he look at",
                    "she said was are have his they with for come",
                    "what where who from some down play this that want"
                ),
                ByLevel(
                    "yo mamá la el un es veo no",
                    "papá una en con de los las me soy",
                    "que por para está tengo gusta ella son muy",
                    "dónde porque puedo quiero vamos cuando tiene ellos pero"
                )
            )
            .Split(' ');
        // The texts are split at single spaces, so a doubled space would yield an empty word, and
        // taking its first letter below would throw.
        var word = dealer.Rising(words);
        var first = Letter(word[0]);
        return new()
        {
            Question = new($"Find the word | {word}.", $"¿Dónde dice la palabra | {word}?"),
            Hint = Says($"It starts with the letter {first}.", $"Empieza con la letra {first}."),
            Explanation = Saying(word),
            Reminder = new($"Look for the word | {word}.", $"Busca la palabra | {word}."),
            Right = [Printed(word, words)],
            Wrong = [.. dealer.Some(words.Except([word])).Select(other => Printed(other, words))],
        };
    }

    /// <summary>
    /// The lettering gets the whole set, not just the words on offer, so right and wrong answers
    /// are printed with the same list in view.
    /// </summary>
    private static Choice Printed(string word, string[] among) =>
        new(word, Lettering.Of(word, among: among), Saying(word));

    /// <summary>
    /// Serves as the explanation and as the line of each printed choice, so a wrong choice is named
    /// by its own word.
    /// </summary>
    private static Line Saying(string word) => new($"That word is | {word}.", $"Ahí dice | {word}.");
}
