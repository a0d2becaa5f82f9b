using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>Things that are easy to count: one plain shape each, with a short name in both languages.</summary>
public static class Counters
{
    private static readonly Thing[] All =
    [
        Apple,
        Fish,
        Star,
        Duck,
        Ball,
        Ladybug,
        Car,
        Strawberry,
        Butterfly,
        Cookie,
        Frog,
        Balloon,
        Flower,
        Turtle,
    ];

    /// <summary>The scene's own subject if it has one, or else something new in each round.</summary>
    public static Thing Counter(this Dealer dealer, Thing? subject = null) =>
        subject is { IsCountable: false }
            ? throw new ArgumentException($"Nobody can say how many {subject} there are.", nameof(subject))
            : subject ?? dealer.Fresh(All);

    public static Thing CounterBesides(this Dealer dealer, params Thing[] taken) => dealer.Fresh(All.Except(taken));

    /// <summary>A group to count. Above ten it lies in rows of five, which a child can keep track of.</summary>
    public static Sprite Picture(Thing thing, int count, int roomFor) =>
        roomFor > 10 ? Groups.Rows(thing, count) : Groups.Of(thing, count, roomFor);

    /// <summary>A group that is compared with no other, and so fills its place however few they are.</summary>
    public static Sprite Alone(Thing thing, int count, int most) => Picture(thing, count, most > 10 ? most : count);
}
