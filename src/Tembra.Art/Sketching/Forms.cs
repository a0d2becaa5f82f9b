using SkiaSharp;

namespace Tembra.Art.Sketching;

/// <summary>The plain outlines that every drawing is made of, in stage pixels with y down.</summary>
public static class Forms
{
    public static Form Disc(float x, float y, float radius) => Oval(x, y, radius, radius);

    public static Form Oval(float x, float y, float radiusX, float radiusY) =>
        Built(path => path.AddOval(new SKRect(x - radiusX, y - radiusY, x + radiusX, y + radiusY)));

    public static Form Box(float left, float top, float width, float height, float corner = 0) =>
        Built(path => path.AddRoundRect(SKRect.Create(left, top, width, height), corner, corner));

    /// <summary>A doorway: straight sides under a half circle, standing on (x, bottom).</summary>
    public static Form Arch(float x, float bottom, float width, float height) =>
        Box(x - width / 2, bottom - height, width, height + width, width / 2)
        & Box(x - width, bottom - height - 1, 2 * width, height + 1);

    /// <summary>An outline in the path notation of SVG.</summary>
    public static Form Curve(string path) =>
        new(SKPath.ParseSvgPathData(path) ?? throw new ArgumentException($"Not a path: {path}", nameof(path)));

    /// <summary>A limb, branch or pipe: a path given a thickness and round ends.</summary>
    public static Form Tube(string path, float width) => Curve(path).Traced(width);

    /// <summary>Straight edges through the points x1, y1, x2, y2 …</summary>
    public static Form Polygon(params float[] points) =>
        Built(path => path.AddPoly([.. points.Chunk(2).Select(point => new SKPoint(point[0], point[1]))]));

    public static Form Star(float x, float y, float radius, int points = 5, float waist = 0.5f) =>
        Polygon([
            .. Enumerable
                .Range(0, 2 * points)
                .SelectMany(corner =>
                {
                    var (sin, cos) = MathF.SinCos(corner * MathF.PI / points);
                    var reach = corner % 2 == 0 ? radius : radius * waist;
                    return new[] { x + reach * sin, y - reach * cos };
                }),
        ]);

    /// <summary>A cloud, bush or crown of leaves: the discs x, y, radius … joined.</summary>
    public static Form Puffs(params float[] discs) =>
        discs.Chunk(3).Select(disc => Disc(disc[0], disc[1], disc[2])).Aggregate((a, b) => a + b);

    /// <summary>A pointed leaf that grows from (x, y), <paramref name="degrees"/> clockwise from straight up.</summary>
    public static Form Leaf(float x, float y, float length, float degrees, float plumpness = 0.36f) =>
        Built(path =>
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
            SKPoint Point(float along, float across) =>
                new(x + length * (along * sin + across * cos), y + length * (across * sin - along * cos));
            path.MoveTo(x, y);
            path.CubicTo(Point(0.15f, plumpness), Point(0.7f, plumpness), Point(1, 0));
            path.CubicTo(Point(0.7f, -plumpness), Point(0.15f, -plumpness), Point(0, 0));
            path.Close();
        });

    internal static Form Built(Action<SKPathBuilder> build)
    {
        using var path = new SKPathBuilder();
        build(path);
        return new(path.Detach());
    }
}
