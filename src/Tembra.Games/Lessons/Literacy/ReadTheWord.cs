/*
 * Shows a written word and asks for its picture, with the sounds of the word as help. The dealer
 * picks a thing from this level's share of the short words and gives the word for it. That word
 * feeds the lettering, the sounds and the letter-by-letter display, so all three stay in step.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>The child reads a short word and finds its picture.</summary>
public sealed class ReadTheWord(int level) : Lesson(Strand.Phonics, level)
{
    public override int Months => ByLevel(65, 67, 69, 71);
    public override IReadOnlyList<Lesson> After => [new LetterSounds(level: 2), new Blending(level: 3)];
    public override Line Title => new("Reading short words", "Leer palabras cortas");
    public override Line Invitation => new("Let's read some words!", "¡Vamos a leer palabras!");

    protected override Round MakeRound(Dealer dealer)
    {
        // The thing is picked first and its word derived from it, so the right picture cannot
        // drift from the text.
        var thing = dealer.Rising(Share(ShortWords.All(dealer)));
        var word = dealer.WordFor(thing);
        // Used twice: before the answer in the explanation, and after the invitation to sound it
        // out in the reminder.
        var sounds = ShortWords.SoundedOut(word);
        return new()
        {
            Question = new("Read the word. Which picture goes with it?", "Lee la palabra. ¿Qué dibujo va con ella?"),
            Hint = new("Say the sound of each letter.", "Di el sonido de cada letra."),
            Explanation = sounds + Says($"It says {thing.English}.", $"Dice {thing.Spanish}."),
            Reminder = new Line("Let's sound it out.", "Vamos a decir sus sonidos.") + sounds,
            Shown = [Lettering.Of(word)],
            PartByPart = [.. word.Select((_, letter) => Lettering.Lit(word, letter))],
            Right = [Choices.Of(thing)],
            Wrong = Choices.Of(ShortWords.Besides(dealer, thing, Level >= 3)),
        };
    }
}
