/*
 * Builds rounds that ask which picture's word starts with a given sound. MakeRound picks the
 * sound, takes a thing from the words listed under it, and makes the right choice from the two.
 * That choice also supplies the explanation, so what is said about the answer stays in step with
 * it.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>The child hears a sound and finds the picture whose word starts with it.</summary>
public sealed class FirstSounds(int level) : Lesson(Strand.SpeechSounds, level)
{
    public override int Months => ByLevel(54, 56, 59, 61);
    public override IReadOnlyList<Lesson> After => [new Rhymes(level: 1), new Syllables(level: 1)];
    public override Line Title => new("First sounds", "El sonido inicial");
    public override Line Invitation =>
        new("Let's listen to how words start!", "¡Vamos a escuchar cómo empiezan las palabras!");

    protected override Round MakeRound(Dealer dealer)
    {
        var sound = dealer.Rising(Share([.. Alphabet.Of(dealer).BySound]));
        // The same character serves as the key to the word list and as the sound written between
        // slashes in the question, so each sound in BySound needs an entry in SoundWords.First.
        var right = SoundWords.Starting(dealer.Fresh(SoundWords.First(dealer)[sound]), sound);
        return new()
        {
            Question = Says($"Which one starts with /{sound}/?", $"¿Cuál empieza con /{sound}/?"),
            Hint = new(
                "Say each word slowly. Listen to its first sound.",
                "Di cada palabra despacio. Escucha su primer sonido."
            ),
            Explanation = right.Naming,
            Reminder = Says($"Listen for /{sound}/.", $"Busca el sonido /{sound}/."),
            Right = [right],
            Wrong = SoundWords.StartingUnlike(dealer, sound),
        };
    }
}
