namespace Tembra.Games.Sets.ShownAnswers;

/// <summary>
/// Where the question is what to count, whoever touches just that, and nothing besides, has answered. She may also slide her
/// finger along it.
/// </summary>
/// <param name="thingAt">
/// The number of the thing, from 0, at a part of the picture's width and height from its lower left corner. Null where there is
/// nothing to count.
/// </param>
public sealed class CountedInPicture(SpriteRenderer picture, Func<Vector2, int?> thingAt, IEnumerable<int> wanted)
{
    /// <summary>Seconds after which another touch begins anew.</summary>
    private const double LongestGap = 2;

    /// <summary>Of a line, at which it is looked what lies there.</summary>
    private const int Steps = 50;

    private readonly HashSet<int> counted = [];
    private double last;

    /// <param name="first">The first of those that make up the answer.</param>
    public static void Allow(
        Stage stage,
        StagedRound round,
        SpriteRenderer picture,
        Func<Vector2, int?> thingAt,
        int first = 0
    )
    {
        var wanted = Enumerable.Range(first, (int)round.Lesson.Right[0].Value);
        var counting = new CountedInPicture(picture, thingAt, wanted);
        round.Group.Add(ShownAnswer.Of(stage, round, counting.IsDone)).IsLookedUp = true;
    }

    /// <summary>Asked at each touch.</summary>
    private bool IsDone()
    {
        if (!Pointer.WentUp)
            return false;
        var place = picture.Bounds;
        if (Clock.Time - last > LongestGap || !place.Contains(Pointer.Position))
            counted.Clear();
        last = Clock.Time;
        for (var step = 0; step <= Steps; step++)
        {
            var point = Vector2.Lerp(Pointer.PressedAt, Pointer.Position, (float)step / Steps);
            if (place.Contains(point) && thingAt((point - place.Min) / place.Size) is { } thing)
                counted.Add(thing);
        }
        return counted.SetEquals(wanted);
    }
}
