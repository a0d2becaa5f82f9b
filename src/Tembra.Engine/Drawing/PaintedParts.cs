using SkiaSharp;

namespace Tembra.Engine.Drawing;

/// <summary>Where a picture is painted, as shares of its width and height from its lower left corner.</summary>
/// <param name="Whole">Without the glow and shade around it.</param>
/// <param name="Foot">The part that touches the ground. Null if there is none, or if it lies in shade that is painted too.</param>
internal sealed record PaintedParts(Bounds Whole, Bounds? Foot)
{
    private const int Cells = 64;
    private const byte Solid = 64;
    private const byte Clear = 20;

    /// <summary>How much of the painted height still counts as foot.</summary>
    private const float FootHeight = 0.12f;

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
            return new(new(Vector2.Zero, Vector2.One), null);

        var whole = Around(rows);
        var low = rows[(int)(Cells * (1 - whole.Min.Y - FootHeight * whole.Height))..];
        var isShaded = low.Count(row => row.Faint > whole.Width * Cells * ShadedWidth) >= ShadedRows;
        return new(whole, isShaded ? null : Around(low));
    }

    private static Bounds Around(IEnumerable<Row> rows) =>
        rows.Select(row => row.Solid).Where(box => box != default).Aggregate((all, box) => all.Union(box));

    /// <param name="Solid">From the first solid cell to the last.</param>
    /// <param name="Faint">The number of cells that are neither solid nor clear.</param>
    private readonly record struct Row(Bounds Solid, int Faint)
    {
        public static Row Read(SKPixmap pixels, int row)
        {
            var (from, to, faint) = (Cells, 0, 0);
            var cells = pixels.GetPixelSpan().Slice(row * pixels.RowBytes, Cells * pixels.BytesPerPixel);
            for (var column = 0; column < Cells; column++)
                switch (cells[column * pixels.BytesPerPixel + 3])
                {
                    case >= PaintedParts.Solid:
                        (from, to) = (Math.Min(from, column), column + 1);
                        break;
                    case > Clear:
                        faint++;
                        break;
                }
            var bottom = Cells - row - 1;
            return new(
                to == 0 ? default : new(new Vector2(from, bottom) / Cells, new Vector2(to, bottom + 1) / Cells),
                faint
            );
        }
    }
}
