/*
 * Strokes a path through its points and keeps that path between draws. Changing points goes
 * through Reshape, which drops the path, and the next Draw builds it again.
 */
using System.Runtime.InteropServices;

namespace Tembra.Engine.Drawing;

/// <summary>A line through points, in its object's own units or in the world's.</summary>
public sealed class LineRenderer : Renderer
{
    private readonly List<Vector2> points = [];
    private SkiaSharp.SKPath? path;

    public IReadOnlyList<Vector2> Points
    {
        get => points;
        set
        {
            // This also covers assigning the list to itself, which Clear would otherwise empty
            // before it was copied.
            if (points.SequenceEqual(value))
                return;
            points.Clear();
            points.AddRange(value);
            Reshape();
        }
    }

    public float Width
    {
        get;
        set => Change(ref field, value);
    } = 0.1f;

    public bool IsClosed { get; init; }
    public bool InWorld { get; init; }

    public override Bounds LocalBounds =>
        Bounds.Of([.. points.Select(point => InWorld ? Owner.ToLocal(point) : point)]).Grown(Width / 2);

    protected internal override Bounds? Reach
    {
        get
        {
            // Half the width is added before the transform, so it scales with the object unless
            // the points are in the world.
            var line = Bounds.Of(CollectionsMarshal.AsSpan(points)).Grown(Width / 2);
            return InWorld ? line : line.Transformed(Owner.WorldMatrix);
        }
    }

    public void SetPoint(int index, Vector2 point)
    {
        points[index] = point;
        Reshape();
    }

    public override void Draw(DrawContext context)
    {
        if (points.Count < 2)
            return;
        if (InWorld)
            context.UseWorld();
        context.Canvas.DrawPath(path ??= Polyline.ToPath(points, IsClosed), context.Stroke(Color, Width));
    }

    /// <summary>
    /// Dropped but not disposed: a path shared with the source of the clone must stay usable there.
    /// </summary>
    protected internal override void OnCloned() => path = null;

    private void Reshape()
    {
        path?.Dispose();
        path = null;
        Invalidate();
    }
}
