using SkiaSharp;

namespace Tembra.Engine.Drawing;

/// <summary>
/// The stage's pixels in squares, of which some are marked for drawing. Each is drawn by itself, always whole: the edge
/// of what is drawn shifts the pixels beside it a little, so it must not lie elsewhere from one frame to the next.
/// </summary>
internal sealed class Cells
{
    public const int Side = 128;

    /// <summary>What smooth edges and rounding can add around a shape.</summary>
    private const float Margin = 2;

    private SKRectI area;
    private int columns;
    private bool[] marked = [];

    public bool AnyMarked => Next(-1) >= 0;

    /// <summary>Unmarks all, and covers an area that may have changed.</summary>
    public void Reset(SKRectI stage)
    {
        area = stage;
        columns = (area.Width + Side - 1) / Side;
        var count = columns * ((area.Height + Side - 1) / Side);
        if (marked.Length == count)
            Array.Clear(marked);
        else
            marked = new bool[count];
    }

    public void MarkAll() => Array.Fill(marked, true);

    /// <summary>Marks those that a box in device pixels touches.</summary>
    public void Mark(in Bounds box)
    {
        var (left, right) = Range(box.Min.X - area.Left, box.Max.X - area.Left, columns);
        var (top, bottom) = Range(box.Min.Y - area.Top, box.Max.Y - area.Top, marked.Length / columns);
        for (var row = top; row < bottom && left < right; row++)
            marked.AsSpan(row * columns + left, right - left).Fill(true);
    }

    /// <summary>The next marked one after that number, or -1. Start from -1.</summary>
    public int Next(int cell)
    {
        var next = marked.AsSpan(cell + 1).IndexOf(true);
        return next < 0 ? -1 : cell + 1 + next;
    }

    public SKRectI this[int cell] => At(cell / columns, cell % columns);

    public static bool Touches(SKRectI cell, in Bounds box) =>
        box.Min.X < cell.Right + Margin
        && box.Max.X > cell.Left - Margin
        && box.Min.Y < cell.Bottom + Margin
        && box.Max.Y > cell.Top - Margin;

    /// <summary>Adds the marked ones to a list, joined into larger rectangles.</summary>
    public void JoinInto(List<SKRectI> rectangles)
    {
        for (var row = 0; row < marked.Length / columns; row++)
        for (int column = 0, end; column < columns; column = end + 1)
        {
            for (end = column; end < columns && marked[row * columns + end]; )
                end++;
            if (end > column)
                Join(rectangles, SKRectI.Union(At(row, column), At(row, end - 1)));
        }
    }

    private static (int From, int To) Range(float min, float max, int count) =>
        (
            (int)Math.Clamp(MathF.Floor((min - Margin) / Side), 0, count),
            (int)Math.Clamp(MathF.Ceiling((max + Margin) / Side), 0, count)
        );

    private SKRectI At(int row, int column)
    {
        var (left, top) = (area.Left + column * Side, area.Top + row * Side);
        return new SKRectI(left, top, Math.Min(left + Side, area.Right), Math.Min(top + Side, area.Bottom));
    }

    /// <summary>A row of cells that lies right under a rectangle of the same width makes it taller.</summary>
    private static void Join(List<SKRectI> joined, SKRectI run)
    {
        for (var i = joined.Count - 1; i >= 0; i--)
        {
            var above = joined[i];
            if ((above.Left, above.Right, above.Bottom) != (run.Left, run.Right, run.Top))
                continue;
            joined[i] = SKRectI.Union(above, run);
            return;
        }
        joined.Add(run);
    }
}
