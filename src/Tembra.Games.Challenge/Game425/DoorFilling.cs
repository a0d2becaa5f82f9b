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
        foreach (var place in PlacesFor(shape, free))
            if (Find(Without(free, shape.CellsAt(place)), others) is { } rest)
                return [place, .. rest];
        return null;
    }

    /// <summary>Where a shape lies on such squares with all its cells.</summary>
    public static IEnumerable<Vector2> PlacesFor(Game_425InteractionManager shape, IReadOnlyList<Vector2> squares) =>
        squares
            .Select(corner => corner - shape.objs[0].LocalPosition)
            .Where(place => Without(squares, shape.CellsAt(place)).Count == squares.Count - shape.objs.Count);

    public static IReadOnlyList<Vector2> Without(IEnumerable<Vector2> squares, IEnumerable<Vector2> covered) =>
        [.. squares.Where(square => !covered.Any(cell => Vector2.Distance(cell, square) < Close))];
}
