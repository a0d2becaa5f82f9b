using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>The child hears a common word and finds it in print.</summary>
public sealed class SightWords(int level) : Lesson(Strand.Phonics, level)
{
    public override int Months => ByLevel(62, 65, 68, 71);
    public override IReadOnlyList<Lesson> After => [new LetterNames(level: 3)];
    public override Line Title => new($"Sight words, set {Level}", $"Palabras frecuentes, grupo {Level}");
    public override Line Invitation =>
        new("Let's find words that we see in every book!", "¡Vamos a buscar palabras que están en todos los libros!");

    protected override Round MakeRound(Dealer dealer)
    {
        var words = dealer
            .InLanguage(
                ByLevel(
                    "go see my the is we to it",
                    "and can you like me in up he look at",
                    "she said was are have here they with for come",
                    "what where there from some down play this that want"
                ),
                ByLevel(
                    "yo mamá la el un es veo no",
                    "papá una en con de los las me soy",
                    "que por para está tengo gusta ella aquí muy",
                    "dónde porque puedo quiero vamos cuando tiene ellos pero"
                )
            )
            .Split(' ');
        var word = dealer.Rising(words);
        var first = Letter(word[0]);
        return new()
        {
            Question = new($"Which one says | {word}?", $"¿Dónde dice | {word}?"),
            Hint = Says($"It starts with the letter {first}.", $"Empieza con la letra {first}."),
            Explanation = Printed(word).Naming,
            Reminder = new($"Look for the one that says | {word}.", $"Busca dónde dice | {word}."),
            Right = [Printed(word)],
            Wrong = [.. dealer.Some(words.Except([word])).Select(Printed)],
        };
    }

    private static Choice Printed(string word) =>
        new(word, Lettering.Of(word), new($"That word is | {word}.", $"Ahí dice | {word}."));
}
