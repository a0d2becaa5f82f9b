using Tembra.Games.Sets.Sticks;

namespace Tembra.Games.Challenge.Game496;

/// <summary>
/// Joins a dropped stick to the one that it touches. Each join gives the ends at which sticks have met.
/// </summary>
public static class Joinery
{
    private const float InLine = 0.25f;
    private const float Meeting = 0.1f;

    /// <summary>The ends at which two sides of a triangle meet.</summary>
    private static readonly (int Type, int End, int OtherType, int OtherEnd)[] Corners =
    [
        (StickType.Rising, 0, StickType.Falling, 0),
        (StickType.Rising, 1, StickType.Lying, 0),
        (StickType.Falling, 1, StickType.Lying, 1),
    ];

    /// <summary>The stick goes to the side on which its twin already lies, and closes the box if it can.</summary>
    public static EndOfStick[] MatchBox(Stick dropped, Stick touched, IEnumerable<Stick> placed)
    {
        if (FreeEndOf(touched) is not { } corner)
            return [];
        var end = dropped.endsOfStick[0];
        end.SnapTo(corner);
        if (corner.Other.attachedObject?.Stick is { } twin && !AreLevel(dropped, twin))
            (end = end.Other).SnapTo(corner);
        end.Join(corner);

        var far = end.Other;
        var closing = placed
            .Where(stick => stick != touched && stick.Type == touched.Type && AreLevel(stick, touched))
            .SelectMany(stick => stick.endsOfStick)
            .FirstOrDefault(other => !other.isOccupied && Vector2.Distance(other.Position, far.Position) < Meeting);
        if (closing is null)
            return [corner];
        closing.SnapTo(far);
        closing.Join(far);
        return [corner, far];
    }

    public static EndOfStick[] MatchTirangle(Stick dropped, Stick touched)
    {
        var (_, own, _, other) = Corners
            .SelectMany(corner => new[] { corner, (corner.OtherType, corner.OtherEnd, corner.Type, corner.End) })
            .First(corner => (corner.Item1, corner.Item3) == (dropped.Type, touched.Type));
        bool isLastSide = touched.endsOfStick.Any(end => end.isOccupied);
        var joint = Meet(dropped.endsOfStick[own], touched.endsOfStick[other]);
        return isLastSide ? [joint, joint.Other] : [joint];
    }

    public static EndOfStick[] MatchCircle(Stick dropped, Stick touched)
    {
        var joint = Meet(dropped.endsOfStick[0], touched.endsOfStick[0]);
        return [joint, joint.Other];
    }

    private static EndOfStick Meet(EndOfStick end, EndOfStick other)
    {
        end.SnapTo(other);
        end.Join(other);
        return end;
    }

    private static EndOfStick? FreeEndOf(Stick stick) => Array.Find(stick.endsOfStick, end => !end.isOccupied);

    /// <summary>Whether two parallel sticks lie side by side, rather than one further along than the other.</summary>
    private static bool AreLevel(Stick one, Stick other)
    {
        var apart = one.Owner.Position - other.Owner.Position;
        return Math.Abs(one.Type == StickType.Lying ? apart.X : apart.Y) <= InLine;
    }
}
