using Tembra.Games.Sets.ShownAnswers;

namespace Tembra.Games.Sets.Clapping;

/// <summary>
/// A child who is asked to clap once for each part may do so with a finger on the word's picture. That tells how many
/// parts there are. To be sure, she may clap it once more after a pause. Where there is something to be hit or played, or
/// somebody who plays, she may as well clap on that.
/// </summary>
public sealed class ClappedWord(SpriteRenderer[] drums, int parts) : Component
{
    /// <summary>Seconds within which both hands land that clap together.</summary>
    private const double Together = 0.12;

    /// <summary>Seconds after which another touch begins anew.</summary>
    private const double LongestGap = 2;

    /// <summary>In seconds. Who claps along as the host repeats the word then hears the rest of his question.</summary>
    private const double LastWords = 12;

    /// <summary>How much longer than from clap to clap a child pauses before she claps the word once more.</summary>
    private const double Pause = 1.5;

    /// <summary>When she has clapped, since she began.</summary>
    private readonly List<double> claps = [];
    private double last;

    /// <param name="words">By round, the picture of its word.</param>
    /// <param name="drums">What takes claps in all rounds, as soon as it is there.</param>
    public static void Allow(Stage stage, SpriteRenderer[][] words, params SpriteRenderer[] drums)
    {
        foreach (var (round, word) in stage.Rounds.Zip(words))
        {
            var clapped = new ClappedWord([word[0], .. drums], (int)round.Right.Choice.Value);
            round.Group.Add(clapped);
            round.Group.Add(ShownAnswer.Of(stage, round, clapped.IsClappedOut)).LastWords = LastWords;
        }
    }

    private bool IsOnDrum => Array.Exists(drums, drum => drum.IsLive && drum.Bounds.Contains(Pointer.Position));

    protected override void OnUpdate()
    {
        if (!Pointer.WentDown)
            return;
        var pause = Clock.Time - last;
        if (!IsOnDrum || pause > LongestGap)
            claps.Clear();
        if (IsOnDrum && pause > Together)
            claps.Add(Clock.Time);
        last = Clock.Time;
    }

    /// <summary>A finger that stays there has not clapped yet.</summary>
    private bool IsClappedOut() => Pointer.WentUp && IsOnDrum && (claps.Count == parts || IsClappedTwice);

    /// <summary>Of a word with one part, that could as well be two parts.</summary>
    private bool IsClappedTwice =>
        parts > 1
        && claps.Count == 2 * parts
        && claps.Zip(claps.Skip(1), (clap, next) => next - clap).ToList() is var gaps
        && gaps[parts - 1] > Pause * gaps.Where((_, place) => place != parts - 1).Max();
}
