namespace Tembra.Games.Challenge.Game425;

/// <summary>Works out whether shapes can fill what is still free of the door, and how.</summary>
internal static class DoorFilling
{
    /// <summary>How far two middles of the same square may lie apart.</summary>
    private const float Close = 0.1f;

    /// <summary>By shape, where it goes; null if they cannot fill it.</summary>
    /// <param name="free">The middles of the free squares.</param>
    public static Vector2[]? Find(IReadOnlyList<Vector2> free, ReadOnlySpan<Game_425InteractionManager> shapes)
    {
        if (shapes is not [var shape, .. var others])
            return free.Count == 0 ? [] : null;
        foreach (var corner in free)
        {
            var place = corner - shape.objs[0].LocalPosition;
            var left = Without(free, shape.CellsAt(place));
            if (left.Count == free.Count - shape.objs.Count && Find(left, others) is { } rest)
                return [place, .. rest];
        }
        return null;
    }

    public static IReadOnlyList<Vector2> Without(IEnumerable<Vector2> squares, IEnumerable<Vector2> covered) =>
        [.. squares.Where(square => !covered.Any(cell => Vector2.Distance(cell, square) < Close))];
}
