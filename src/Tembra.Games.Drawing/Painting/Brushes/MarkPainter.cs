/*
 * Groups consecutive marks into runs and paints each run as one stroked path, or a lone mark as
 * its own shape. For each group, Paint first has Load set the shared paint's blend mode, shader,
 * colour and filter, and only then calls PaintRun or PaintOne, which set the style and draw. Both
 * gather their outline in one shared path builder and detach it, which leaves the builder empty
 * for the next group.
 */
namespace Tembra.Games.Drawing.Painting.Brushes;

/// <summary>Paints marks on a canvas whose units are the page's.</summary>
internal sealed class MarkPainter(CanvasController page) : IDisposable
{
    /// <summary>Within a run, marks closer than this share of their size add nothing to its shape.</summary>
    private const float Detail = 0.12f;

    /// <summary>
    /// In page units, over width and height together: 20 by 20 against 20.1 by 20.1 differs by 0.14
    /// and passes, 20.2 by 20.2 differs by 0.28 and does not.
    /// </summary>
    private const float SizeTolerance = 0.25f;

    private readonly MaterialCache materials = new(page);
    private readonly SKPaint paint = new()
    {
        IsAntialias = true,
        StrokeCap = SKStrokeCap.Round,
        StrokeJoin = SKStrokeJoin.Round,
    };
    private readonly SKPathBuilder run = new();

    /// <param name="mayErase">False on the screen, where rubbing out would cut through the whole scene.</param>
    public void Paint(SKCanvas canvas, List<Mark> marks, bool mayErase)
    {
        for (int first = 0, last; first < marks.Count; first = last + 1)
        {
            var mark = marks[last = first];
            // Size, colour and material are held against the first mark, so slow growth cannot
            // drift through a run; only the gap is measured from the previous mark.
            while (last + 1 < marks.Count && Continues(mark, marks[last], marks[last + 1]))
                last++;
            if (mark.Color.A == 0 && !mayErase)
                continue;

            // The paint uses this filter until the group is drawn, so it is disposed only at the
            // end of the pass. The shader is not, as the cache owns it.
            using var tint = Load(mark);
            if (last > first)
                PaintRun(canvas, marks, first, last);
            else
                PaintOne(canvas, mark);
        }
    }

    public void Dispose()
    {
        materials.Dispose();
        paint.Dispose();
        run.Dispose();
    }

    /// <summary>
    /// Round dots of one solid colour that overlap closely are one smooth line, and far quicker to paint so.
    /// </summary>
    private static bool Continues(in Mark first, in Mark previous, in Mark next) =>
        first is { Material: { MainTex: null, IsSquare: false }, Color.A: 0 or 1 }
        && first.Size.X == first.Size.Y
        && next.Color == first.Color
        && next.Material == first.Material
        && Vector2.Distance(next.Size, first.Size) < SizeTolerance
        && Vector2.Distance(previous.Center, next.Center) <= first.Size.X / 2;

    /// <summary>
    /// DstOut removes paint by the source's alpha, so a clear colour would remove nothing and white
    /// stands in for it. A shader replaces the paint's colour, so textured marks are tinted by a
    /// filter instead, with the paint left white lest alpha count twice.
    /// </summary>
    private SKColorFilter? Load(in Mark mark)
    {
        var erases = mark.Color.A == 0;
        var color = erases ? Color.White : mark.Color;
        paint.BlendMode = erases ? SKBlendMode.DstOut : SKBlendMode.SrcOver;
        paint.Shader = materials.GetMaterial(mark.Material);
        var isTextured = paint.Shader is not null || mark.Material.MainTex is not null;
        paint.Color = isTextured ? Color.White : color;
        return paint.ColorFilter = isTextured ? SKColorFilter.CreateBlendMode(color, SKBlendMode.Modulate) : null;
    }

    private void PaintRun(SKCanvas canvas, List<Mark> marks, int first, int last)
    {
        var (at, width) = (marks[first].Center, marks[first].Size.X);
        run.MoveTo(at.X, at.Y);
        for (var i = first + 1; i <= last; i++)
        {
            // The last centre is kept however close, so the line reaches its end. At width 20,
            // centres under 2.4 from the last one kept are dropped.
            if (i < last && Vector2.Distance(at, marks[i].Center) < width * Detail)
                continue;
            at = marks[i].Center;
            run.LineTo(at.X, at.Y);
        }
        using var path = run.Detach();
        (paint.Style, paint.StrokeWidth) = (SKPaintStyle.Stroke, width);
        canvas.DrawPath(path, paint);
    }

    private void PaintOne(SKCanvas canvas, in Mark mark)
    {
        var (box, material) = (Composed.Around(mark.Center.X, mark.Center.Y, mark.Size.X, mark.Size.Y), mark.Material);
        var turn = SKMatrix.CreateRotationDegrees(mark.Rotation, mark.Center.X, mark.Center.Y);
        // A mark 20 wide with a scale of 2 gets tiles 10 wide, counted from its bottom left corner
        // and turned with it.
        using var stamp = material.MainTex is { } picture
            ? MaterialCache.Tiles(picture, mark.Center - mark.Size / 2, mark.Size / material.MainTexScale, turn)
            : null;
        using var both =
            stamp is not null && paint.Shader is { } ground
                ? SKShader.CreateCompose(ground, stamp, SKBlendMode.Modulate)
                : null;
        (paint.Style, paint.Shader) = (SKPaintStyle.Fill, both ?? stamp ?? paint.Shader);

        // A stamped mark fills its box, so that the picture's own alpha gives the shape.
        if (material.IsSquare || stamp is not null)
            run.AddRect(box);
        else
            run.AddOval(box);
        using var shape = run.Detach();
        shape.Transform(turn);
        canvas.DrawPath(shape, paint);
    }
}
