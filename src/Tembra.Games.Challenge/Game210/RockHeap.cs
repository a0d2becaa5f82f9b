namespace Tembra.Games.Challenge.Game210;

/// <summary>A heap in which a rock that has lost one of those that bear it rolls down into the gap.</summary>
internal sealed class RockHeap(Vector2[] places, SceneObject[] rocks) : Component
{
    /// <summary>The part of a rock that is seen while it lies on the floor.</summary>
    public const string Shadow = "Shadow";

    private const float RollingSpeed = 5;

    /// <summary>No two rocks that touch each other are farther apart.</summary>
    private const float Apart = 1.6f;

    /// <summary>By place, the places that bear it.</summary>
    private readonly int[][] bearers =
    [
        .. places.Select(place =>
            (int[])
                [
                    .. from other in places.Index()
                    where other.Item.Y < place.Y && Vector2.Distance(other.Item, place) < Apart
                    select other.Index,
                ]
        ),
    ];

    /// <summary>By place.</summary>
    private readonly SceneObject?[] lying = [.. rocks];

    protected override void OnUpdate()
    {
        for (var place = 0; place < lying.Length; place++)
            if (lying[place] is { Active: false })
                lying[place] = null;
            else if (lying[place] is { } rock && !IsCarried(rock))
                Settle(rock, place);
    }

    /// <summary>In a hand, or on its way to a mouth or back, a rock keeps its place.</summary>
    private static bool IsCarried(SceneObject rock) =>
        !rock.Require<Animator>().Enabled || rock.Require<TransformAnimation>().startAnim;

    private void Settle(SceneObject rock, int place)
    {
        foreach (var gap in bearers[place])
            if (lying[gap] is null)
            {
                (lying[gap], lying[place]) = (rock, null);
                rock.Part(Shadow).Active = bearers[gap] is [];
                return;
            }
        var (way, step) = (places[place] - rock.Position, RollingSpeed * Clock.Delta);
        if (way != Vector2.Zero)
            rock.Position = way.Length() <= step ? places[place] : rock.Position + step * Vector2.Normalize(way);
    }
}
