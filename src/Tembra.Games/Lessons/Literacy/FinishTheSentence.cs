/*
 * Builds rounds in which a short sentence is printed without its last word and the child picks
 * that word from printed ones. MakeRound picks the thing first, since the Spanish article, the
 * full sentence and the sounded-out hint are all derived from it. The question gives the whole
 * sentence, while the printed part stops before the noun, so the child hears the answer and has to
 * find it in print.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>The child sees a picture and the start of a sentence about it, and finds its last word in print.</summary>
public sealed class FinishTheSentence(int level) : Lesson(Strand.Phonics, level)
{
    /// <summary>
    /// Each opening is followed by an article and a noun, so it must read well before "the" in
    /// English and before an article in Spanish.
    /// </summary>
    private static readonly Line[] Openings =
    [
        new("I see", "Yo veo"),
        new("Look at", "Mira"),
        new("I like", "Me gusta"),
        new("Here is", "Aquí está"),
    ];

    public override int Months => ByLevel(67, 70, 74, 78);
    public override IReadOnlyList<Lesson> After => [new ReadTheWord(level: 1)];
    public override Line Title => new("Finishing sentences", "Completar oraciones");
    public override Line Invitation => new("Let's write some sentences!", "¡Vamos a escribir oraciones!");

    protected override Round MakeRound(Dealer dealer)
    {
        var thing = dealer.Rising(Share(ShortWords.All(dealer)));
        // The openings take turns by the dealer's index: index 5 gives 5 % 4 = 1, "Look at".
        var opening = Openings[dealer.Index % Openings.Length];
        // The Spanish article comes from the thing, so that it agrees with the noun. This part is
        // printed as it stands and also begins the full sentence.
        var start = new Line($"{opening.English} the", $"{opening.Spanish} {thing.Spanish.Article}");
        var sentence = new Line($"{start.English} {thing.English}.", $"{start.Spanish} {thing.Spanish}.");
        var sounds = ShortWords.SoundedOut(dealer.WordFor(thing));
        // Right and wrong choices both go through here, so they look alike in print. The print is
        // in the dealer's language, and the spoken text is given in both.
        Choice Printed(Thing meant) =>
            new(
                meant,
                Lettering.Of(dealer.WordFor(meant)),
                Says($"It says {meant.English}.", $"Dice {meant.Spanish}.")
            );
        return new()
        {
            Question = sentence + new Line("Which word is missing?", "¿Qué palabra falta?"),
            Hint = new Line("Listen to each sound.", "Escucha cada sonido.") + sounds,
            Explanation = sentence,
            Reminder = new Line("Listen again.", "Escucha otra vez.") + sentence,
            Shown = [thing, Lettering.Of(start[dealer.Language])],
            Right = [Printed(thing)],
            Wrong = [.. ShortWords.Besides(dealer, thing, Level >= 3).Select(Printed)],
        };
    }
}
