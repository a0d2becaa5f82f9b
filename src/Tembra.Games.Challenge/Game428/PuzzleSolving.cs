/*
 * Reads the cells of a puzzle from its rows and finds a shortest path by a breadth-first search.
 */
namespace Tembra.Games.Challenge.Game428;

/// <summary>Finds its way through a puzzle.</summary>
internal static class PuzzleSolving
{
    extension(PathPuzzle puzzle)
    {
        public Cell Start => puzzle.All('S').Single();
        public Cell End => puzzle.All('G').Single();

        public IEnumerable<Cell> All(char sign) =>
            puzzle.Rows.SelectMany(
                (row, line) =>
                    row.Index()
                        .Where(place => place.Item == sign)
                        .Select(place => new Cell(place.Index, PathPuzzle.Height - 1 - line))
            );

        /// <summary>The pieces of a shortest path, from the start on.</summary>
        public IEnumerable<(Cell Cell, GridObjData Sides)> Solution()
        {
            // Remove returns true just once for a cell, so this set both bounds the search and
            // keeps it from entering a cell twice.
            var free = puzzle.All('.').Append(puzzle.End).ToHashSet();
            var ways = new Queue<Cell[]>([
                [puzzle.Start],
            ]);
            // Shorter ways leave the queue first. If the goal can't be reached, the queue runs
            // empty and Peek throws.
            while (ways.Peek()[^1] != puzzle.End)
            {
                var way = ways.Dequeue();
                foreach (var next in Cell.Directions.Select(step => way[^1] + step).Where(free.Remove))
                    ways.Enqueue([.. way, next]);
            }
            var path = ways.Peek();
            // Start and goal are cut off, so path[before] is the cell ahead of this one and
            // path[before + 2] the one after it.
            return path[1..^1]
                .Select((cell, before) => (cell, GridObjData.Open(path[before] - cell, path[before + 2] - cell)));
        }
    }
}
