namespace Tembra.Games.Drawing.Painting.Sand;

/// <summary>As much of a numeral as a hand has written so far.</summary>
public sealed class RevealedNumber(Vector2 size) : Renderer
{
    private const float LineWidth = 0.3f;

    /// <summary>The places that the hand has uncovered, by stroke.</summary>
    private readonly List<List<Vector2>> masks = [];

    public override Bounds LocalBounds => Bounds.Around(Vector2.Zero, size);

    protected override Bounds? Reach => BoundsWith(LineWidth / 2);

    public void BeginStroke(Vector2 start) => masks.Add([Owner.ToLocal(start)]);

    public void Uncover(Vector2 place)
    {
        masks[^1].Add(Owner.ToLocal(place));
        Invalidate();
    }

    public void Clear()
    {
        masks.Clear();
        Invalidate();
    }

    public override void Draw(DrawContext context)
    {
        foreach (var stroke in masks)
        {
            using var line = Polyline.ToPath(stroke, closed: false);
            context.Canvas.DrawPath(line, context.Stroke(Color, LineWidth));
        }
    }
}
