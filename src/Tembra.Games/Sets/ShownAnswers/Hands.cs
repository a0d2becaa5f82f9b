namespace Tembra.Games.Sets.ShownAnswers;

/// <summary>
/// Whoever crosses the street holds a grown-up's hand. Host and child have hands, too, where they stand at the edges of the
/// stage.
/// </summary>
public static class Hands
{
    private const float Size = 0.4f;

    /// <summary>The host's and the child's.</summary>
    private static readonly Vector2[] Places = [new(-7.25f, -3), new(-5.75f, -3), new(6.05f, -3), new(7.15f, -3)];

    /// <summary>Where a hand is the answer, a child may point at somebody's, or take it.</summary>
    public static void AllowPointing(Stage stage)
    {
        foreach (var round in stage.Rounds.Where(round => Pictures.Hand.Equals(round.Lesson.Right[0].Value)))
            ShownElsewhere.Allow(
                stage,
                round,
                point => Array.Exists(Places, hand => Vector2.Distance(hand, point) < Size),
                mayJoin: true
            );
    }
}
