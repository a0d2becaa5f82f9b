using Tembra.Art.Sketching;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>A shape of square cells, each given as its column and its row from the top of the board.</summary>
public sealed class Polyomino(IReadOnlyList<Vector2> cells)
{
    /// <summary>The side of a cell, in units.</summary>
    public const float Cell = 1.3f;

    private const float Side = Cell * Screen.PixelsPerUnit;

    /// <summary>By how much the touch area is larger, so that the inner corner of an L counts as the shape.</summary>
    private const float Margin = 0.04f;

    private readonly Bounds extent = Bounds.Of([.. cells]);

    public Vector2 Size => (extent.Size + Vector2.One) * Cell;

    /// <summary>Where its middle lies when it is in its place, from the middle of the board.</summary>
    public Vector2 Place => Upwards(extent.Center - Vector2.One);

    /// <summary>The middles of its cells, from its own middle.</summary>
    public IEnumerable<Vector2> Offsets => cells.Select(cell => Upwards(cell - extent.Center));

    private Form Form => Offsets.Select(offset => Square(offset, Side)).Aggregate((shape, square) => shape + square);

    private string Name => string.Join(' ', cells.Select(cell => $"{cell.X - extent.Min.X}{cell.Y - extent.Min.Y}"));

    /// <summary>
    /// The shapes of a board whose rows are written out, with one letter for each shape. The largest comes first.
    /// </summary>
    public static Polyomino[] Parse(string board) =>
        [
            .. board
                .Split('/')
                .SelectMany((row, y) => row.Select((letter, x) => (Letter: letter, Cell: new Vector2(x, y))))
                .GroupBy(square => square.Letter, square => square.Cell)
                .OrderByDescending(shape => shape.Count())
                .Select(shape => new Polyomino([.. shape])),
        ];

    public Sprite Crystal(Hue hue) =>
        Drawn.Sprite(
            $"{hue} crystal {Name}",
            s =>
            {
                var ink = new Ink(hue.Color);
                s.Bold(Form - Form.Traced(7), ink, 7);
                using var within = s.Within(Form - Form.Traced(14));
                foreach (var offset in Offsets)
                    s.Put(Cut, offset.X * Screen.PixelsPerUnit, -offset.Y * Screen.PixelsPerUnit);

                // The facets of one square, lit from above on the left.
                void Cut(Sketch gem)
                {
                    const float Rim = Side / 2;
                    const float Table = 0.27f * Side;
                    gem.Flat(Forms.Polygon(-Rim, -Rim, Rim, -Rim, Table, -Table, -Table, -Table), ink.Light(0.42f));
                    gem.Flat(Forms.Polygon(-Rim, -Rim, -Table, -Table, -Table, Table, -Rim, Rim), ink.Light(0.22f));
                    gem.Flat(Forms.Polygon(Rim, -Rim, Rim, Rim, Table, Table, Table, -Table), ink.Dark(0.08f));
                    gem.Flat(Forms.Polygon(-Rim, Rim, -Table, Table, Table, Table, Rim, Rim), ink.Dark(0.2f));
                    gem.Flat(Forms.Box(-Table, -Table, 2 * Table, 2 * Table), ink.Light(0.3f));
                    gem.Flat(Forms.Star(-Table, -Table, 14, 4, 0.3f), Ink.White.Alpha(0.9f));
                }
            }
        );

    public Sprite Ghost(Hue hue) =>
        Drawn.Sprite(
            $"{hue} ghost {Name}",
            s =>
            {
                var inside = Form - Form.Traced(14);
                s.Flat(inside, new Ink(hue.Color).Alpha(0.5f));
                s.Edge(inside, Ink.White, 4);
            }
        );

    /// <summary>Its corners in order, from its own middle.</summary>
    public Vector2[] Outline()
    {
        Vector2[] sides = [new(1, 0), new(0, 1), new(-1, 0), new(0, -1)];

        // Each side without a neighbour is an edge, and leads from one corner to the next.
        var edges = (
            from cell in cells
            from side in sides
            where !cells.Contains(cell + side)
            let along = new Vector2(-side.Y, side.X)
            select (Start: cell + (side - along) / 2, Along: along, Side: side)
        ).ToDictionary(edge => edge.Start);
        List<Vector2> corners = [];
        var edge = edges.Values.First();
        for (var count = 0; count < edges.Count; count++)
        {
            var next = edges[edge.Start + edge.Along];
            if (next.Side != edge.Side)
                corners.Add(Upwards(next.Start + (edge.Side + next.Side) * Margin - extent.Center));
            edge = next;
        }
        return [.. corners];
    }

    private static Vector2 Upwards(Vector2 steps) => new Vector2(steps.X, -steps.Y) * Cell;

    private static Form Square(Vector2 middle, float side) =>
        Forms.Box(
            MathF.Round(middle.X * Screen.PixelsPerUnit - side / 2),
            MathF.Round(-middle.Y * Screen.PixelsPerUnit - side / 2),
            MathF.Round(side),
            MathF.Round(side)
        );
}
