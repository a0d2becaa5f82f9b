using SkiaSharp;

namespace Tembra.Engine.Drawing.Text;

/// <summary>
/// Text that is shaped, wrapped and ready to be drawn again and again without further work.
/// Measures are in stage pixels from its top left corner, y down.
/// </summary>
public sealed class TextLayout : IDisposable
{
    /// <summary>How far letters may stick out of their lines, as a share of the font size.</summary>
    public const float Overhang = 0.3f;

    private const float UnderlineDrop = 0.14f;
    private const float UnderlineThickness = 0.06f;

    [ThreadStatic]
    private static SKPaint? paint;

    private readonly TextStyle style;
    private readonly List<Run> runs = [];
    private readonly (float X, float Top)[] edges;

    /// <summary>Lays text out. What does not fit into <paramref name="maxLines"/> ends in an ellipsis.</summary>
    public TextLayout(
        string text,
        TextStyle style,
        float maxWidth = float.PositiveInfinity,
        int maxLines = int.MaxValue
    )
    {
        this.style = style;
        (Text, var looks) = Markup.Parse(text, style);
        var lines = LineBreaker.Break(Text, looks, maxWidth, maxLines, out var truncated);
        IsTruncated = truncated;
        LineCount = Math.Max(1, lines.Count);
        edges = new (float, float)[Text.Length + 1];

        var width = lines.Select(WidthOf).DefaultIfEmpty().Max();
        var top = 0f;
        foreach (var line in lines.Where(line => line.Count > 0))
        {
            var height = line.Max(glyph => glyph.Look.Size * glyph.Look.LineHeight);
            // A taller line break makes room below its line, as between paragraphs.
            var ownHeight = line.Max(glyph =>
                Text.ElementAtOrDefault(glyph.Index) == '\n' && line.Count > 1
                    ? 0
                    : glyph.Look.Size * glyph.Look.LineHeight
            );
            var capitals = line.Max(glyph => glyph.Look.Size * glyph.Look.Font.Face.CapHeight);
            Place(line, (width - WidthOf(line)) * (int)style.Align / 2, top, top + (ownHeight + capitals) / 2);
            top += height;
        }

        Size = new Vector2(width, lines.Count > 0 ? top : style.Size * style.LineHeight);
    }

    /// <summary>The text without its markup.</summary>
    public string Text { get; }

    public Vector2 Size { get; }

    public int LineCount { get; }

    public bool IsTruncated { get; }

    /// <summary>Where a caret before the letter at <paramref name="index"/> stands in its line.</summary>
    public float CaretAt(int index) => edges[Math.Clamp(index, 0, Text.Length)].X;

    /// <summary>The top of the line in which that caret stands.</summary>
    public float LineAt(int index) => edges[Math.Clamp(index, 0, Text.Length)].Top;

    public void Draw(SKCanvas canvas, float x, float y, Color color, float opacity = 1)
    {
        paint ??= new SKPaint { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };
        if (style.Outline > 0)
        {
            paint.Style = SKPaintStyle.Stroke;
            paint.StrokeWidth = style.Outline * 2;
            paint.Color = Faded(style.OutlineColor, opacity);
            foreach (var run in runs)
                canvas.DrawText(run.Blob, x, y, paint);
        }

        paint.Style = SKPaintStyle.Fill;
        foreach (var run in runs)
        {
            paint.Color = Faded(run.Look.Color ?? color, opacity);
            canvas.DrawText(run.Blob, x, y, paint);
            if (run.Look.Underline)
                canvas.DrawRect(
                    x + run.Left,
                    y + run.Baseline + run.Look.Size * UnderlineDrop,
                    run.Width,
                    run.Look.Size * UnderlineThickness,
                    paint
                );
        }
    }

    public void Dispose()
    {
        foreach (var run in runs)
            run.Blob.Dispose();
        runs.Clear();
    }

    private static float WidthOf(List<Glyph> line) => line.Sum(glyph => glyph.Advance);

    private static SKColor Faded(SKColor color, float opacity) =>
        color.WithAlpha((byte)(color.Alpha * Math.Clamp(opacity, 0, 1)));

    private void Place(List<Glyph> line, float x, float top, float baseline)
    {
        var first = line[0].Index;
        edges[first] = (x, top);
        line.RemoveAll(glyph => glyph.Id == 0 && Text[glyph.Index] == '\n');
        for (var i = 0; i < line.Count; i++)
            line[i] = line[i] with { Next = i + 1 < line.Count ? line[i + 1].Index : Text.Length };
        ReadingOrder.Arrange(Text, line);
        for (int start = 0, end; start < line.Count; start = end)
        {
            var look = line[start].Look;
            for (end = start; end < line.Count && ReferenceEquals(line[end].Look, look); )
                end++;

            using var font = look.Font.Face.AtSize(look.Size);
            using var builder = new SKTextBlobBuilder();
            var buffer = builder.AllocatePositionedRun(font, end - start);
            var left = x;
            for (var i = start; i < end; i++)
            {
                buffer.Glyphs[i - start] = line[i].Id;
                buffer.Positions[i - start] = new SKPoint(x, baseline) + line[i].Offset;
                MarkEdges(line[i], first, top, x, x += line[i].Advance);
            }

            runs.Add(new Run(builder.Build()!, look, left, x - left, baseline));
        }
    }

    /// <summary>
    /// Notes where the caret stands behind a letter: on its right, or in Arabic and the like on its left.
    /// </summary>
    private void MarkEdges(Glyph glyph, int first, float top, float left, float right)
    {
        if (glyph.IsTurned && glyph.Index == first)
            edges[first] = (right, top);
        edges.AsSpan(glyph.Index + 1, Math.Max(0, glyph.Next - glyph.Index)).Fill((glyph.IsTurned ? left : right, top));
    }

    private sealed record Run(SKTextBlob Blob, TextLook Look, float Left, float Width, float Baseline);
}
