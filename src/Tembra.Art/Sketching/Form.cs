using SkiaSharp;

namespace Tembra.Art.Sketching;

/// <summary>An outline to fill. Forms join with <c>+</c>, cut with <c>-</c> and overlap with <c>&amp;</c>.</summary>
public readonly record struct Form(SKPath Path)
{
    public SKRect Bounds => Path.TightBounds;

    /// <summary>The form together with its mirror image about x = 0.</summary>
    public Form Paired => this + Mapped(SKMatrix.CreateScale(-1, 1));

    public static Form operator +(Form a, Form b) => a.Combined(b, SKPathOp.Union);

    public static Form operator -(Form a, Form b) => a.Combined(b, SKPathOp.Difference);

    public static Form operator &(Form a, Form b) => a.Combined(b, SKPathOp.Intersect);

    public Form Moved(float x, float y) => Mapped(SKMatrix.CreateTranslation(x, y));

    /// <summary>Turned clockwise about its own middle.</summary>
    public Form Turned(float degrees) => Mapped(SKMatrix.CreateRotationDegrees(degrees, Bounds.MidX, Bounds.MidY));

    /// <summary>Grown by <paramref name="radius"/> all round, which softens its corners.</summary>
    public Form Rounded(float radius) => this + Traced(2 * radius);

    /// <summary>The mark that a round pen leaves when it follows the outline.</summary>
    public Form Traced(float width)
    {
        using var pen = Sketch.Pen(width);
        return new(pen.GetFillPath(Path, Sketch.CurvePrecision));
    }

    private Form Combined(Form other, SKPathOp operation) => new(Path.Op(other.Path, operation) ?? Path);

    private Form Mapped(SKMatrix matrix)
    {
        var copy = new SKPath(Path);
        copy.Transform(matrix);
        return new(copy);
    }
}
