/*
 * Records where its owner has been and draws lines between neighbouring marks. Each late update
 * drops expired marks and adds one once the owner has moved far enough; Draw then sets each line's
 * width by its age. Marks are world positions, oldest first, so they stay put as the owner moves
 * on.
 */
namespace Tembra.Engine.Drawing;

/// <summary>A ribbon behind a moving object, which thins out as it ages.</summary>
public sealed class TrailRenderer : Renderer
{
    private const float LeastStep = 0.04f;

    private readonly List<(Vector2 Point, double Born)> marks = [];
    private Vector2? last;

    /// <summary>How many seconds a piece of it lasts.</summary>
    public float Lifetime { get; set; } = 0.4f;

    public float Width { get; set; } = 0.3f;
    public bool Emitting { get; set; } = true;

    public override Bounds LocalBounds => Bounds.Of([.. marks.Select(mark => Owner.ToLocal(mark.Point))]);

    protected internal override Bounds? Reach
    {
        get
        {
            var reach = new Bounds(Owner.Position, Owner.Position);
            foreach (var (point, _) in marks)
                reach = reach.Union(new Bounds(point, point));
            // Lines spread half their width to either side of the marks.
            return reach.Grown(Width / 2);
        }
    }

    public void Clear()
    {
        marks.Clear();
        last = null;
        Invalidate();
    }

    public override void Draw(DrawContext context)
    {
        context.UseWorld();
        for (var i = 1; i < marks.Count; i++)
        {
            var (from, to) = (marks[i - 1].Point, marks[i].Point);
            // A mark 0.1 seconds old with a lifetime of 0.4 has 0.75 of the width. The lower limit
            // keeps the width above zero, which Skia would draw as a hairline.
            var freshness = Math.Clamp(1 - (float)(Clock.Time - marks[i].Born) / Lifetime, 0.01f, 1);
            context.Canvas.DrawLine(from.X, from.Y, to.X, to.Y, context.Stroke(Color, Width * freshness));
        }
    }

    /// <summary>
    /// Forgetting the last position too keeps a line from being drawn from there after enabling.
    /// </summary>
    protected override void OnDisable() => Clear();

    protected override void OnLateUpdate()
    {
        // Comes before the removal, so that the disappearance of the final mark is redrawn as
        // well.
        if (marks.Count > 0)
            Invalidate();
        while (marks.Count > 0 && Clock.Time - marks[0].Born >= Lifetime)
            marks.RemoveAt(0);

        var here = Owner.Position;
        // The last position stays as it is here, so short steps add up: two of 0.03 make a mark.
        if (last is { } before && Vector2.Distance(before, here) < LeastStep)
            return;
        if (Emitting && last is not null)
            marks.Add((here, Clock.Time));
        last = here;
    }
}
