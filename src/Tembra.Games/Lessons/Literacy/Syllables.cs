/*
 * Draws a syllable count first and then a word that fits it, so that the spoken lines, the right
 * numeral and the wrong ones all come from that one pair.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>The child claps out a word and tells how many parts it has.</summary>
public sealed class Syllables(int level) : Lesson(Strand.SpeechSounds, level)
{
    /// <summary>
    /// Bounds the wrong numerals at every level as well as the counts of level 4, so a level 1
    /// answer of 2 can stand beside a 3 or a 4.
    /// </summary>
    private const int Longest = 4;

    public override int Months => ByLevel(49, 53, 56, 59);
    public override IReadOnlyList<Lesson> After => [new Mathematics.HowMany(level: 1)];
    public override Line Title => new("Counting syllables", "Contar sílabas");
    public override Line Invitation => new("Let's clap the parts of words!", "¡Vamos a aplaudir las sílabas!");

    protected override Round MakeRound(Dealer dealer)
    {
        // Since the range starts at 1, its length is also the highest count: level 2 draws from 1,
        // 2 and 3.
        var count = dealer.Fresh(Enumerable.Range(1, ByLevel(2, 3, 3, Longest)));
        var word = dealer.Fresh(SplitWord.All(dealer).Where(word => word.Syllables == count));
        // From level 3 the question leaves out the slow reading, and it comes only with the
        // reminder and the explanation.
        var heard = Named(word.Thing) + (Level <= 2 ? word.Slowly : Line.Empty);
        return new()
        {
            Question = heard + new Line("How many parts does the word have?", "¿Cuántas sílabas tiene la palabra?"),
            Hint = new(
                "Say the word, and clap once for each part.",
                "Di la palabra y aplaude una vez por cada sílaba."
            ),
            Explanation =
                Named(word.Thing)
                + word.Slowly
                + Says(
                    $"It has {English(count)} {(count == 1 ? "part" : "parts")}.",
                    $"Tiene {(count == 1 ? "una sílaba" : $"{Spanish(count)} sílabas")}."
                ),
            Reminder = new Line("Clap with me.", "Aplaude conmigo.") + word.Slowly,
            Shown = [word.Thing],
            Right = [Choices.Numeral(count)],
            Wrong = dealer.NumeralsBesides(count, 1, Longest),
        };
    }
}
