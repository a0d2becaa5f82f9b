namespace Tembra.Games.Mechanics;

/// <summary>Which place of a row is meant, where the whole row may be meant as well.</summary>
public static class SlotAim
{
    /// <summary>Sideways, from the middle of a place to that of a thing that still covers much of it.</summary>
    private const float Reach = 1;

    /// <summary>What is nearer to one place than to the next by less than this lies between them.</summary>
    private const float Doubt = 0.35f;

    /// <summary>
    /// The place that a thing is let go on or beside, if any. Between two, it is meant for the one in which it belongs.
    /// </summary>
    public static IEnumerable<int> MeantFor(
        this IReadOnlyList<SceneObject> places,
        SceneObject thing,
        Predicate<int> belongs
    )
    {
        float[] ways = [.. places.Select(place => Math.Abs(place.Position.X - thing.Position.X))];
        var limit = Math.Min(Reach, ways.Min() + Doubt);
        int[] near = [.. Enumerable.Range(0, ways.Length).Where(place => ways[place] < limit)];
        return near.Length > 1 ? near.Where(place => belongs(place)) : near;
    }
}
