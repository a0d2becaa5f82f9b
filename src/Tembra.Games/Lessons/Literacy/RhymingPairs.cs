/*
 * Asks for two rhyming pictures among others, with no word given beforehand. Two members of a
 * shuffled family are both right answers, and the family's strangers fill the wrong ones.
 * Strangers have different vowels from one another too, so they do not form a second pair.
 */
namespace Tembra.Games.Lessons.Literacy;

/// <summary>The child finds the two pictures that rhyme with each other.</summary>
public sealed class RhymingPairs(int level) : Lesson(Strand.SpeechSounds, level)
{
    public override int Months => ByLevel(52, 55, 58, 62);
    public override IReadOnlyList<Lesson> After => [new Rhymes(level: 1)];
    public override Line Title => new("Rhyming pairs", "Parejas que riman");
    public override Line Invitation => new("Let's make rhymes!", "¡Vamos a hacer rimas!");

    protected override Round MakeRound(Dealer dealer)
    {
        var family = dealer.Rising(Share(RhymeFamily.All(dealer)));
        // A family of two, such as Mouse and House, always gives both; a larger one gives a
        // varying pair.
        var words = dealer.Shuffled(family.Members);
        return new()
        {
            Question = new("Find the two that rhyme.", "Busca las dos palabras que riman."),
            Hint = new("Words that rhyme sound the same at the end.", "Las palabras que riman suenan igual al final."),
            Explanation = RhymeFamily.Rhyme(words[0], words[1]),
            Reminder = new("Listen for two that sound the same at the end.", "Busca dos que suenen igual al final."),
            Right = [Choices.Spoken(words[0]), Choices.Spoken(words[1])],
            Wrong = family.Strangers(dealer),
        };
    }
}
