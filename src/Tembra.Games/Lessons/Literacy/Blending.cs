/*
 * Says a word in pieces and lets the child pick its picture. MakeRound gets the thing, its spoken
 * pieces and the wrong things from InSyllables at levels 1 and 2 and from InSounds above, then
 * builds the same round from either. The pieces end the question, the hint and the reminder, so
 * the child hears them again with each.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>
/// The child hears a word in syllables, or from the third level in single sounds, and finds its picture.
/// </summary>
public sealed class Blending(int level) : Lesson(Strand.SpeechSounds, level)
{
    public override int Months => ByLevel(49, 52, 63, 67);
    /// <summary>
    /// Levels 3 and 4 work with single sounds, so they also build on the lessons about letter
    /// sounds and first sounds.
    /// </summary>
    public override IReadOnlyList<Lesson> After =>
        Level < 3
            ? [new Syllables(level: 1)]
            : [new Syllables(level: 1), new LetterSounds(level: 1), new FirstSounds(level: 3)];
    public override Line Title =>
        Level <= 2 ? new("Blending syllables", "Unir sílabas") : new("Blending sounds", "Unir sonidos");
    public override Line Invitation =>
        new(
            "I will say words very slowly. Can you guess them?",
            "Voy a decir palabras muy despacio. ¿Puedes adivinarlas?"
        );

    protected override Round MakeRound(Dealer dealer)
    {
        var (thing, pieces, others) = Level <= 2 ? InSyllables(dealer) : InSounds(dealer);
        return new()
        {
            Question = new Line("What word is this?", "¿Qué palabra es esta?") + pieces,
            Hint = new Line("Say the parts fast, all together.", "Di las partes rápido, todas juntas.") + pieces,
            Explanation = Named(thing) + pieces + Named(thing),
            Reminder = new Line("Listen again.", "Escucha otra vez.") + pieces,
            Right = [Choices.Of(thing)],
            Wrong = Choices.Of(others),
        };
    }

    private (Thing, Line, IEnumerable<Thing>) InSyllables(Dealer dealer)
    {
        // Level 1 takes words of exactly two syllables, level 2 only longer ones. The wrong
        // answers come from this same list, so they keep to the level's word length too.
        var words = SplitWord.All(dealer).Where(word => Level == 1 ? word.Syllables == 2 : word.Syllables > 2).ToList();
        var word = dealer.Rising(words);
        return (word.Thing, word.Slowly, dealer.Some(words.Except([word])).Select(other => other.Thing));
    }

    private (Thing, Line, IEnumerable<Thing>) InSounds(Dealer dealer)
    {
        var thing = dealer.Rising(Share(ShortWords.All(dealer)));
        // The top level passes true here and level 3 false, which is the only difference between
        // the two in this method.
        return (
            thing,
            ShortWords.SoundedOut(dealer.WordFor(thing)),
            ShortWords.Besides(dealer, thing, Level == TopLevel)
        );
    }
}
