namespace Tembra.Engine.UI;

/// <summary>Children in rows of equal cells. A row is as tall as its tallest child.</summary>
public class Grid : Element
{
    public int Columns
    {
        get;
        set => Relayout(ref field, Math.Max(1, value));
    } = 1;

    public float Gap { get; init; }

    /// <summary>The width of a cell. Without one, the columns share the width of the grid.</summary>
    public float? CellWidth { get; init; }

    /// <summary>Where a row goes that does not fill the grid.</summary>
    public Align Justify { get; init; } = Align.Start;

    protected override Vector2 MeasureContent(float maxWidth)
    {
        var rows = Shown.Chunk(Columns).ToList();
        if (rows.Count == 0)
            return Vector2.Zero;

        var cell = CellIn(maxWidth);
        var width = CellWidth is null ? Span(Columns, cell) : Span(rows[0].Length, cell);
        return new(width, rows.Sum(row => HeightOf(row, cell) + Gap) - Gap);
    }

    protected override void ArrangeContent(Vector2 origin, Vector2 room)
    {
        var cell = CellIn(room.X);
        var y = origin.Y;
        foreach (var row in Shown.Chunk(Columns))
        {
            var size = new Vector2(cell, HeightOf(row, cell));
            var x = origin.X + Justify.Offset(room.X - Span(row.Length, cell));
            for (var i = 0; i < row.Length; i++)
                row[i].PlaceIn(new(x + i * (cell + Gap), y), size);
            y += size.Y + Gap;
        }
    }

    private static float HeightOf(Element[] row, float cell) => row.Max(child => child.Measure(cell).Y);

    private float Span(int cells, float cell) => cells * (cell + Gap) - Gap;

    private float CellIn(float width) =>
        CellWidth
        ?? (
            float.IsInfinity(width)
                ? Shown.Select(child => child.Measure(width).X).DefaultIfEmpty().Max()
                : (width + Gap) / Columns - Gap
        );
}
