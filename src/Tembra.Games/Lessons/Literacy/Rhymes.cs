/*
 * Gives one word of a rhyme family and asks for another that rhymes with it. The family is
 * shuffled; the first member is shown and the second is the answer. Wrong choices come from
 * families with other vowels.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>The child hears a word and finds the picture that rhymes with it.</summary>
public sealed class Rhymes(int level) : Lesson(Strand.SpeechSounds, level)
{
    public override int Months => ByLevel(48, 51, 54, 57);
    public override IReadOnlyList<Lesson> After => [new PictureWords(level: 2)];
    public override Line Title => new("Rhymes", "Rimas");
    public override Line Invitation => new("Let's make rhymes!", "¡Vamos a hacer rimas!");

    protected override Round MakeRound(Dealer dealer)
    {
        var family = dealer.Rising(Share(RhymeFamily.All(dealer)));
        // Only the first two are used. With Cat, Hat and Bat the third is left out of the round,
        // so there is no second correct picture to puzzle over.
        var words = dealer.Shuffled(family.Members);
        var given = words[0];
        return new()
        {
            Question = Says($"Which one rhymes with {given.English}?", $"¿Cuál rima con {given.Spanish}?"),
            Hint = new("Words that rhyme sound the same at the end.", "Las palabras que riman suenan igual al final."),
            Explanation = RhymeFamily.Rhyme(given, words[1]),
            Reminder = Says(
                $"Listen for a word that rhymes with {given.English}.",
                $"Busca una palabra que rime con {given.Spanish}."
            ),
            Shown = [given],
            Right = [Choices.Spoken(words[1])],
            Wrong = family.Strangers(dealer),
        };
    }
}
