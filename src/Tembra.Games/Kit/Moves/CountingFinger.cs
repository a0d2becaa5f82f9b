namespace Tembra.Games.Kit.Moves;

/// <summary>
/// Knows whether a child is counting what the stage shows, one thing after the other. However slowly she does, nobody talks
/// into that.
/// </summary>
internal sealed class CountingFinger : Component
{
    /// <summary>Seconds from one thing to the next.</summary>
    private const double LongestPause = 5;

    /// <summary>She may count once more to be sure. Who touches the same things on and on waits for an answer.</summary>
    private const int MostCounts = 2;

    /// <summary>In units.</summary>
    private const float SameSpot = 0.4f;

    private readonly List<Vector2> touched = [];
    private double touchedAt = double.NegativeInfinity;
    private double countedAt = double.NegativeInfinity;

    public bool IsCounting => Clock.Time - countedAt < LongestPause;

    public void Touch(Vector2 place)
    {
        if (Clock.Time - touchedAt >= LongestPause)
            touched.Clear();
        if (touched.Count(other => Vector2.Distance(other, place) < SameSpot) < MostCounts)
            countedAt = Clock.Time;
        touched.Add(place);
        touchedAt = Clock.Time;
    }
}
