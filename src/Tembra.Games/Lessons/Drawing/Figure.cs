using SkiaSharp;
using Tembra.Art.Sketching;
using Tembra.Art.Type;

namespace Tembra.Games.Lessons.Drawing;

/// <summary>Something to draw, as the lines that make it in the order in which they are taught.</summary>
/// <param name="Path">
/// In the path notation of SVG, within a box of 100 by 100 with y down. Each move begins a line.
/// </param>
public sealed record Figure(string Name, string Path)
{
    private const float Box = 100;
    private const float SampleStep = 4;

    /// <summary>Each line as points from -0.5 to 0.5, with y up.</summary>
    public IReadOnlyList<Vector2[]> Strokes
    {
        get
        {
            using var path = SKPath.ParseSvgPathData(Path);
            using var measure = new SKPathMeasure(path);
            List<Vector2[]> strokes = [];
            do
            {
                var steps = (int)Math.Ceiling(measure.Length / SampleStep);
                strokes.Add([
                    .. Enumerable
                        .Range(0, steps + 1)
                        .Select(step => measure.GetPosition(measure.Length * step / steps))
                        .Select(point => new Vector2(point.X / Box - 0.5f, 0.5f - point.Y / Box)),
                ]);
            } while (measure.NextContour());
            return strokes;
        }
    }

    /// <summary>How it looks when it is done.</summary>
    /// <param name="side">In stage pixels, as is the line's width.</param>
    public Sprite Drawn(Color color, float side = 140, float width = 11) =>
        Picture(
            $"figure {Name} {color} {width}",
            side,
            width,
            (canvas, _) => new Sketch(canvas).Line(Path, new Ink(color), width * Box / side)
        );

    /// <summary>A dotted line to follow, with a numbered green spot where each line begins.</summary>
    /// <param name="side">In stage pixels.</param>
    public Sprite Guide(Color color, float side) =>
        Picture(
            $"guide {Name} {color}",
            side,
            margin: 40,
            (canvas, pixel) =>
            {
                var sketch = new Sketch(canvas);
                sketch.Line(Path, new Ink(color).Alpha(0.3f), 40 * pixel);
                foreach (var point in Strokes.SelectMany(stroke => stroke).Select(InBox))
                    sketch.Flat(Forms.Disc(point.X, point.Y, 5.5f * pixel), new Ink(color));

                List<Vector2> spots = [];
                foreach (var (index, stroke) in Strokes.Index())
                {
                    // Two lines that begin in one place each get a spot, the later one a little along its way.
                    var spot = stroke
                        .Select(InBox)
                        .FirstOrDefault(
                            at => spots.All(other => Vector2.Distance(at, other) > 34 * pixel),
                            InBox(stroke[0])
                        );
                    spots.Add(spot);
                    using var scope = sketch.At(spot.X, spot.Y, pixel);
                    sketch.Flat(Forms.Disc(0, 0, 18), Ink.White);
                    sketch.Flat(Forms.Disc(0, 0, 15), new Ink(Palette.Green).Dark(0.3f));
                    Fonts.LearningBold.DrawCentered(canvas, $"{index + 1}", 0, -1, 22, Palette.White);
                }
            }
        );

    private static Vector2 InBox(Vector2 point) => new Vector2(point.X + 0.5f, 0.5f - point.Y) * Box;

    /// <param name="paint">Paints in the box, and is told how much of it a stage pixel is.</param>
    private static Sprite Picture(string name, float side, float margin, Action<SKCanvas, float> paint) =>
        Composed.Painted(
            name,
            side + 2 * margin,
            side + 2 * margin,
            canvas =>
            {
                canvas.Scale(side / Box);
                canvas.Translate(-Box / 2, -Box / 2);
                paint(canvas, Box / side);
            }
        );
}
