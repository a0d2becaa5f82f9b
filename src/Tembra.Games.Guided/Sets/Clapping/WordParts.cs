namespace Tembra.Games.Guided.Sets.Clapping;

/// <summary>A word's picture stands out as its name is said, and then once for each of its parts.</summary>
public static class WordParts
{
    /// <param name="words">By round, the picture of its word.</param>
    public static void MarksParts(this Stage stage, SpriteRenderer[][] words)
    {
        foreach (var (round, word) in stage.Rounds.Zip(words))
        {
            var heard = Enumerable.Repeat(word[0].Owner, 1 + (int)round.Right.Choice.Value).ToArray();
            round.Question.After.PicksOut(heard, round.Lesson.Question);
            round.Solved.After.PicksOut(heard, round.Lesson.Explanation);
        }
    }
}
