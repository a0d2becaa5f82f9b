namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child repeats longer and longer tunes. The right choices are the notes in order, and their values the keys.
/// </summary>
public sealed class PlayingATune() : Lesson(Strand.Classifying, level: 2)
{
    /// <summary>The five notes at the end are easy to keep in mind: two pairs, and one more.</summary>
    private static readonly int[][] Tunes =
    [
        [0, 1, 2],
        [4, 2, 0],
        [2, 4, 2, 4],
        [3, 3, 1, 0],
        [0, 0, 1, 1, 2],
    ];
    private static readonly Line Hint = new("Start with the first note.", "Empieza por la primera nota.");

    public override int Months => 58;
    public override IReadOnlyList<Lesson> After => [new EchoTunes(level: 1)];
    public override Line Title => new("Repeating a sequence", "Repetir una secuencia");
    public override Line Invitation => new("Let's play some music for them!", "¡Vamos a tocarles música!");

    protected override Round MakeRound(Dealer dealer) =>
        new()
        {
            Question = new("Watch, and listen to this tune.", "Mira y escucha esta melodía."),
            Hint = Hint,
            Explanation = new("You played every note in order.", "Tocaste todas las notas en orden."),
            Reminder = Hint,
            IsInOrder = true,
            Right = [.. Tunes[dealer.Index].Select(Note)],
            Wrong = [.. Enumerable.Range(0, TuneNote.Count).Except(Tunes[dealer.Index]).Select(Note)],
        };

    private static Choice Note(int key) => new(key, TuneNote.Of(key), Line.Empty);
}
