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

    /// <summary>In units. Nothing bursts farther from what it celebrates.</summary>
    private const float Farthest = 2.7f;

    private readonly List<ParticleEmitter> bursts = [];

    public BurstSurface() => Enabled = false;

    public override Bounds LocalBounds => Picture.Sprite?.PaintedBounds ?? default;

    protected override Bounds? Reach => Bounds;

    private SpriteRenderer Picture => Owner.Require<SpriteRenderer>();

    /// <summary>
    /// Has a celebration that begins now seen upon whatever is behind its middle, and around whatever hides that.
    /// </summary>
    /// <param name="rim">How far from its middle it begins if there is nothing large.</param>
    internal static void Show(ParticleEmitter burst, float rim)
    {
        if (burst.SortingLayer != SortingLayer.Celebration)
            return;
        var middle = burst.Owner.Position;
        var surfaces = World.FindAll<BurstSurface>().FindAll(surface => surface.IsBehind(middle));
        foreach (var surface in surfaces)
            if (!surface.bursts.Contains(burst))
                surface.Add(burst);
        if (rim > 0)
            burst.Rim = World
                .FindAll<SpriteRenderer>()
                .Where(picture => Hides(picture, middle) && !surfaces.Exists(surface => surface.Owner == picture.Owner))
                .Select(picture => Math.Min(Farthest, Math.Min(picture.Bounds.Width, picture.Bounds.Height) / 2))
                .Append(rim)
                .Max();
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

    private static bool Hides(SpriteRenderer picture, Vector2 place) =>
        picture is { IsLive: true, SortingLayer: > SortingLayer.Celebration }
        && picture.Alpha * picture.Owner.WorldOpacity > 0.5f
        && picture.Bounds.Contains(place);

    private bool IsBehind(Vector2 place) =>
        Bounds is var box && box.Width >= Smallest.X && box.Height >= Smallest.Y && box.Contains(place);

    private void Add(ParticleEmitter burst)
    {
        bursts.Add(burst);
        (SortingLayer, Order, Enabled) = (Picture.SortingLayer, Picture.Order, true);
    }
}
