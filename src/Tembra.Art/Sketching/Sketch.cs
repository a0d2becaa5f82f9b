using SkiaSharp;

namespace Tembra.Art.Sketching;

/// <summary>Paints forms in the house style: flat colour, lit from the upper left, with a crescent of shade.</summary>
public sealed class Sketch(SKCanvas canvas)
{
    private const float DeepestShade = 18;

    internal const float CurvePrecision = 4;
    private const float ContourWidth = 5;

    /// <summary>All that has been painted so far.</summary>
    public SKRect Bounds { get; private set; }

    public void Flat(Form form, Ink ink)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = ink.Value };
        Paint(form, paint);
    }

    public void Line(string path, Ink ink, float width) => Edge(Forms.Curve(path), ink, width);

    public void Edge(Form form, Ink ink, float width)
    {
        using var pen = Pen(width);
        pen.Color = ink.Value;
        Paint(form, pen);
    }

    /// <summary>A form with body: its lower right edge lies in shade.</summary>
    public void Solid(Form form, Ink ink, float? depth = null)
    {
        var reach = depth ?? Math.Min(form.Bounds.Width, form.Bounds.Height) * 0.13f;
        Flat(form, ink.Dark(0.14f));
        using (Within(form))
            Flat(form.Moved(-reach * 0.7f, -reach), ink);
    }

    /// <summary>A solid form with a contour, for what must stand out from the scenery.</summary>
    public void Bold(Form form, Ink ink, float? depth = null)
    {
        Edge(form, ink.Contour, ContourWidth);
        Solid(form, ink, depth);
    }

    /// <summary>A form that changes colour evenly from its top to its bottom.</summary>
    public void Fade(Form form, params Ink[] inks)
    {
        var box = form.Bounds;
        SKColor[] colors = [.. inks.Select(ink => ink.Value)];
        Shade(form, SKShader.CreateLinearGradient(new(0, box.Top), new(0, box.Bottom), colors, SKShaderTileMode.Clamp));
    }

    /// <summary>Light that dies away from its middle.</summary>
    public void Glow(float x, float y, float radius, Ink ink) =>
        Shade(
            Forms.Disc(x, y, radius),
            SKShader.CreateRadialGradient(new(x, y), radius, [ink.Value, ink.Alpha(0).Value], SKShaderTileMode.Clamp)
        );

    /// <summary>The patch of shade on which a thing stands. What is very wide is no deeper for that.</summary>
    public void Shadow(float x, float y, float radius) =>
        Flat(Forms.Oval(x, y, radius, Math.Min(radius * 0.17f, DeepestShade)), Ink.Dusk.Alpha(0.14f));

    /// <summary>Until the result is disposed, (x, y) is the origin. A negative size mirrors left and right.</summary>
    public IDisposable At(float x, float y, float size = 1, float degrees = 0)
    {
        var scope = new SKAutoCanvasRestore(canvas);
        canvas.Translate(x, y);
        canvas.RotateDegrees(degrees);
        canvas.Scale(size, Math.Abs(size));
        return scope;
    }

    /// <summary>
    /// Until the result is disposed, what is painted about the origin lies on the ground: of that height, its far edge
    /// is narrower by a share, and its near edge stays as it is.
    /// </summary>
    public IDisposable Lying(float height, float narrower)
    {
        var scope = new SKAutoCanvasRestore(canvas);
        var far = 1 / (1 - narrower);
        var (mean, change) = ((1 + far) / 2, (1 - far) / height);
        canvas.Concat(new SKMatrix(1, 0, 0, 0, mean, change * height * height / 4, 0, change, mean));
        return scope;
    }

    /// <summary>Until the result is disposed, nothing is painted outside the form.</summary>
    public IDisposable Within(Form form)
    {
        var scope = new SKAutoCanvasRestore(canvas);
        canvas.ClipPath(form.Path, antialias: true);
        return scope;
    }

    /// <summary>Paints a piece that is drawn about its own origin.</summary>
    public void Put(Action<Sketch> piece, float x, float y, float size = 1, float degrees = 0)
    {
        using (At(x, y, size, degrees))
            piece(this);
    }

    internal static SKPaint Pen(float width) =>
        new()
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = width,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };

    private void Shade(Form form, SKShader shader)
    {
        using (shader)
        {
            using var paint = new SKPaint { IsAntialias = true, Shader = shader };
            Paint(form, paint);
        }
    }

    private void Paint(Form form, SKPaint paint)
    {
        canvas.DrawPath(form.Path, paint);
        var margin = paint.StrokeWidth / 2;
        var painted = canvas.TotalMatrix.MapRect(SKRect.Inflate(form.Bounds, margin, margin));
        painted.Intersect(canvas.DeviceClipBounds);
        if (!painted.IsEmpty)
            Bounds = Bounds.IsEmpty ? painted : SKRect.Union(Bounds, painted);
    }
}
