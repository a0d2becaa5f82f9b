namespace Tembra.Games.Challenge.Game428;

/// <summary>An animal, what it wants, and the field between them, whose rows are written from the top.</summary>
/// <param name="Rows">S is the start, G the goal, and # something in the way.</param>
internal sealed record PathPuzzle(Thing Animal, Thing Goal, Thing Obstacle, params string[] Rows)
{
    public const int Width = 6;
    public const int Height = 4;

    public Cell Start => All('S').Single();
    public Cell End => All('G').Single();

    public IEnumerable<Cell> All(char sign) =>
        Rows.SelectMany(
            (row, line) =>
                row.Index().Where(place => place.Item == sign).Select(place => new Cell(place.Index, Height - 1 - line))
        );

    /// <summary>The pieces of a shortest path, from the start on.</summary>
    public IEnumerable<(Cell Cell, GridObjData Sides)> Solution()
    {
        var free = All('.').Append(End).ToHashSet();
        var ways = new Queue<Cell[]>([
            [Start],
        ]);
        while (ways.Peek()[^1] != End)
        {
            var way = ways.Dequeue();
            foreach (var next in Cell.Directions.Select(step => way[^1] + step).Where(free.Remove))
                ways.Enqueue([.. way, next]);
        }
        var path = ways.Peek();
        return path[1..^1]
            .Select((cell, before) => (cell, GridObjData.Open(path[before] - cell, path[before + 2] - cell)));
    }
}
