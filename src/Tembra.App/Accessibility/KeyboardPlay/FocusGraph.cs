namespace Tembra.App.Accessibility.KeyboardPlay;

/// <summary>Lays out a focus graph from where things stand on the stage.</summary>
public static class FocusGraph
{
    /// <summary>Things whose middles lie within this many units of one height share a row.</summary>
    private const float RowTolerance = 0.9f;

    /// <summary>
    /// Left and right go through everything in reading order and round again, so one switch reaches it all. Up and
    /// down go to the nearest thing of the next row. The focus enters at the top left thing.
    /// </summary>
    /// <param name="fixtures">What is not part of the task. It comes after the things in reading order.</param>
    /// <param name="mainRow">Things that share a row whatever else stands around them.</param>
    public static CurrentChallenge FromPositions(
        IEnumerable<SceneObject> things,
        IEnumerable<SceneObject>? fixtures = null,
        IReadOnlyList<SceneObject>? mainRow = null
    )
    {
        var reading = RowsOf(things, mainRow).Concat(RowsOf(fixtures ?? [])).SelectMany(row => row).Distinct().ToList();
        var rows = RowsOf(reading, mainRow);
        var order = reading.ConvertAll(obj => (Thing: obj, Row: rows.FindIndex(row => row.Contains(obj))));
        return new CurrentChallenge
        {
            iteration =
            [
                .. order.Select(
                    (place, index) =>
                        new IterationReference
                        {
                            currentOption = place.Thing,
                            leftSideOption = Around(order, index - 1).Thing,
                            rightSideOption = Around(order, index + 1).Thing,
                            topSideOption = Nearest(Around(rows, place.Row - 1), place.Thing),
                            bottomSideOption = Nearest(Around(rows, place.Row + 1), place.Thing),
                        }
                ),
            ],
        };
    }

    private static T Around<T>(List<T> ring, int index) => ring[(index + ring.Count) % ring.Count];

    private static Vector2 MiddleOf(SceneObject obj) => AreaOf(obj).Center;

    private static SceneObject? Nearest(SceneObject[] row, SceneObject to) =>
        row.MinBy(obj => Math.Abs(MiddleOf(obj).X - MiddleOf(to).X));

    /// <summary>From top to bottom. The main row takes along what stands beside it before any other does.</summary>
    private static List<SceneObject[]> RowsOf(IEnumerable<SceneObject> things, IReadOnlyList<SceneObject>? mainRow)
    {
        if (mainRow is not [var main, ..])
            return [.. RowsOf(things)];
        var all = things.ToLookup(obj => mainRow.Contains(obj) || AreSideBySide(main, obj));
        var rows = RowsOf(all[false]).ToList();
        var place = rows.FindIndex(row => row.Max(obj => MiddleOf(obj).Y) < MiddleOf(main).Y);
        rows.Insert(place < 0 ? rows.Count : place, [.. all[true].OrderBy(obj => MiddleOf(obj).X)]);
        return rows;
    }

    /// <summary>The highest thing that is left begins a row, and takes along what stands beside it.</summary>
    private static IEnumerable<SceneObject[]> RowsOf(IEnumerable<SceneObject> things)
    {
        var rest = things.Distinct().OrderByDescending(obj => MiddleOf(obj).Y).ToList();
        while (rest.Count > 0)
        {
            var first = rest[0];
            var row = rest.FindAll(obj => AreSideBySide(first, obj));
            while (rest.Except(row).FirstOrDefault(obj => GoesOn(row, obj)) is { } next)
                row.Add(next);
            rest.RemoveAll(row.Contains);
            yield return [.. row.OrderBy(obj => MiddleOf(obj).X)];
        }
    }

    /// <summary>An arc or a slope is a row too.</summary>
    private static bool GoesOn(List<SceneObject> row, SceneObject obj)
    {
        var next = Nearest([.. row], obj)!;
        var (across, up) = Abs(MiddleOf(obj) - MiddleOf(next));
        return across > up && AreSideBySide(next, obj);
    }

    private static (float Across, float Up) Abs(Vector2 way) => (Math.Abs(way.X), Math.Abs(way.Y));

    /// <summary>
    /// A big thing and a small one on the same ground share a row, however far apart their middles lie.
    /// </summary>
    public static bool AreSideBySide(SceneObject one, SceneObject other)
    {
        var (a, b) = (AreaOf(one), AreaOf(other));
        return Math.Abs(a.Center.Y - b.Center.Y) <= RowTolerance || a.Cut(b).Height > Math.Min(a.Height, b.Height) / 2;
    }

    private static Bounds AreaOf(SceneObject obj) =>
        obj.Get<HitArea>()?.Bounds ?? new Bounds(obj.Position, obj.Position);
}
