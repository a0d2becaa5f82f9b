using SkiaSharp;

namespace Tembra.Engine.Drawing;

/// <summary>Where a picture is painted, as shares of its width and height from its lower left corner.</summary>
/// <param name="Whole">Without the glow and shade around it.</param>
/// <param name="Foot">
/// The part that touches the ground. Null if there is none, or if it lies in shade that is painted too.
/// </param>
/// <param name="Legs">Its separate parts, if they are far apart, as the posts of a board are.</param>
internal sealed record PaintedParts(Bounds Whole, Bounds? Foot, IReadOnlyList<Bounds> Legs)
{
    private const int Cells = 64;
    private const byte Solid = 64;
    private const byte Clear = 20;

    /// <summary>How much of the painted height still counts as foot.</summary>
    private const float FootHeight = 0.12f;

    /// <summary>The same for legs, which may be short.</summary>
    private const float LegHeight = 0.04f;

    /// <summary>How much of the painted width is free between two legs. Those of an animal are closer.</summary>
    private const float BetweenLegs = 0.45f;

    /// <summary>Two rows are shade: one may be the smooth edge of a flat foot.</summary>
    private const int ShadedRows = 2;

    /// <summary>How much of the width is shade there. Three table legs have little.</summary>
    private const float ShadedWidth = 0.15f;

    public static PaintedParts Of(Artwork artwork)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Cells, Cells));
        surface.Canvas.Scale(Cells / artwork.Size.X, Cells / artwork.Size.Y);
        Log.Guard(artwork.Paint, surface.Canvas);
        using var pixels = surface.PeekPixels();

        Row[] rows = [.. Enumerable.Range(0, Cells).Select(row => Row.Read(pixels, row))];
        if (rows.All(row => row.Solid == default))
            return new(new(Vector2.Zero, Vector2.One), null, []);

        var whole = Around(rows);
        var low = Lowest(FootHeight);
        var isShaded = low.Count(row => row.Faint > whole.Width * Cells * ShadedWidth) >= ShadedRows;
        return isShaded ? new(whole, null, []) : new(whole, Around(low), LegsIn(Lowest(LegHeight), whole));

        Row[] Lowest(float part) => rows[(int)(Cells * (1 - whole.Min.Y - part * whole.Height))..];
    }

    private static Bounds[] LegsIn(Row[] low, Bounds whole)
    {
        var columns = low.Aggregate(0ul, (all, row) => all | row.Columns);
        var between = BetweenLegs * whole.Width * Cells;
        List<(int From, int To)> legs = [];
        for (var column = 0; column < Cells; column++)
            if ((columns >> column & 1) == 0)
                continue;
            else if (legs is [.., var last] && column - last.To < between)
                legs[^1] = (last.From, column + 1);
            else
                legs.Add((column, column + 1));
        return legs.Count < 2
            ? []
            :
            [
                .. legs.Select(leg =>
                    whole with
                    {
                        Min = new((float)leg.From / Cells, whole.Min.Y),
                        Max = new((float)leg.To / Cells, whole.Max.Y),
                    }
                ),
            ];
    }

    private static Bounds Around(IEnumerable<Row> rows) =>
        rows.Select(row => row.Solid).Where(box => box != default).Aggregate((all, box) => all.Union(box));

    /// <param name="Solid">From the first solid cell to the last.</param>
    /// <param name="Columns">A bit for each solid cell.</param>
    /// <param name="Faint">The number of cells that are neither solid nor clear.</param>
    private readonly record struct Row(Bounds Solid, ulong Columns, int Faint)
    {
        public static Row Read(SKPixmap pixels, int row)
        {
            var (from, to, faint, columns) = (Cells, 0, 0, 0ul);
            var cells = pixels.GetPixelSpan().Slice(row * pixels.RowBytes, Cells * pixels.BytesPerPixel);
            for (var column = 0; column < Cells; column++)
                switch (cells[column * pixels.BytesPerPixel + 3])
                {
                    case >= PaintedParts.Solid:
                        (from, to, columns) = (Math.Min(from, column), column + 1, columns | 1ul << column);
                        break;
                    case > Clear:
                        faint++;
                        break;
                }
            var bottom = Cells - row - 1;
            return new(
                to == 0 ? default : new(new Vector2(from, bottom) / Cells, new Vector2(to, bottom + 1) / Cells),
                columns,
                faint
            );
        }
    }
}
