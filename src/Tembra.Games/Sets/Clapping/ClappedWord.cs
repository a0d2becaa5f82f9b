using Tembra.Games.Sets.ShownAnswers;

namespace Tembra.Games.Sets.Clapping;

/// <summary>
/// A child who is asked to clap once for each part may do so with a finger on the word's picture. That tells how many
/// parts there are.
/// </summary>
public sealed class ClappedWord(SpriteRenderer picture, int parts)
{
    /// <summary>Seconds after which another touch begins anew.</summary>
    private const double LongestGap = 2;

    private int claps;
    private double last;

    /// <param name="words">By round, the picture of its word.</param>
    public static void Allow(Stage stage, SpriteRenderer[][] words)
    {
        foreach (var (round, word) in stage.Rounds.Zip(words))
        {
            var clapped = new ClappedWord(word[0], (int)round.Right.Choice.Value);
            round.Group.Add(ShownAnswer.Of(stage, round, clapped.IsClappedOut));
        }
    }

    /// <summary>Asked at each touch.</summary>
    private bool IsClappedOut()
    {
        if (!picture.Bounds.Contains(Pointer.Position))
            claps = 0;
        else
            claps = Clock.Time - last > LongestGap ? 1 : claps + 1;
        last = Clock.Time;
        return claps == parts;
    }
}
