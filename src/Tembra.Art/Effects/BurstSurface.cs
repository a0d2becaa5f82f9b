using SkiaSharp;

namespace Tembra.Art.Effects;

/// <summary>
/// Beside the picture of something large on which answers lie, such as a board. It would hide what celebrates them, so
/// that passes before it as well, but behind all that lies on it.
/// </summary>
public sealed class BurstSurface : Renderer
{
    /// <summary>In units. Enough of a burst is seen around anything smaller.</summary>
    private static readonly Vector2 Smallest = new(4, 1.5f);

    private readonly List<ParticleEmitter> bursts = [];

    public BurstSurface() => Enabled = false;

    public override Bounds LocalBounds => Picture.Sprite?.PaintedBounds ?? default;

    protected override Bounds? Reach => Bounds;

    private SpriteRenderer Picture => Owner.Require<SpriteRenderer>();

    /// <summary>Has a celebration that begins now seen upon whatever is behind its middle.</summary>
    internal static void Show(ParticleEmitter burst)
    {
        if (burst.SortingLayer != SortingLayer.Celebration)
            return;
        foreach (var surface in World.FindAll<BurstSurface>())
            if (surface.IsBehind(burst.Owner.Position) && !surface.bursts.Contains(burst))
                surface.Add(burst);
    }

    public override void Draw(DrawContext context)
    {
        if (Picture is not { Enabled: true, Alpha: > 0 })
            return;
        var (low, high) = (LocalBounds.Min, LocalBounds.Max);
        context.Canvas.ClipRect(new SKRect(low.X, low.Y, high.X, high.Y));
        foreach (var burst in bursts)
            burst.Draw(context);
    }

    protected override void OnLateUpdate()
    {
        bursts.RemoveAll(static burst => !burst.IsLive || !burst.IsPlaying);
        Enabled = bursts.Count > 0;
        Invalidate();
    }

    private bool IsBehind(Vector2 place) =>
        Bounds is var box && box.Width >= Smallest.X && box.Height >= Smallest.Y && box.Contains(place);

    private void Add(ParticleEmitter burst)
    {
        bursts.Add(burst);
        (SortingLayer, Order, Enabled) = (Picture.SortingLayer, Picture.Order, true);
    }
}
