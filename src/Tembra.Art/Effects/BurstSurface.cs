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

    private const int SceneryOrder = -20;

    /// <summary>In units. What rises begins so far around what hides its middle.</summary>
    private static readonly Vector2 Margin = new(1.6f, 0.8f);

    private readonly List<ParticleEmitter> bursts = [];

    public BurstSurface() => Enabled = false;

    public override Bounds LocalBounds => Picture.Sprite?.PaintedBounds ?? default;

    protected override Bounds? Reach => Bounds;

    private SpriteRenderer Picture => Owner.Require<SpriteRenderer>();

    /// <summary>
    /// Has a celebration that begins now seen upon whatever is behind its middle, and around whatever hides that.
    /// </summary>
    /// <param name="rim">How far from its middle it begins if there is nothing large.</param>
    /// <param name="area">In which it begins then.</param>
    internal static void Show(ParticleEmitter burst, float rim, Vector2 area)
    {
        if (burst.SortingLayer != SortingLayer.Celebration)
            return;
        var (middle, view) = (burst.Owner.Position, Camera.Main.View);
        var all = World.FindAll<BurstSurface>();
        // What falls over the whole stage does so behind the rows that a board may show.
        var fallsEverywhere = area.X >= Screen.Bounds.Width;
        var behind = fallsEverywhere ? [] : all.FindAll(surface => surface.IsBehind(middle));
        var surfaces = all.FindAll(surface => surface.IsScenery || behind.Exists(surface.IsPartOf));
        foreach (var surface in surfaces)
            if (!surface.bursts.Contains(burst))
                surface.Add(burst);
        if (fallsEverywhere)
            return;
        var covers = World
            .FindAll<SpriteRenderer>()
            .Where(picture => Hides(picture) && !surfaces.Exists(surface => surface.Owner == picture.Owner))
            .Where(picture => !behind.Exists(surface => surface.IsPaintedWith(picture)))
            .Select(picture => picture.Bounds)
            .ToList();
        var inFront = covers.Where(cover => cover.Contains(middle)).Select(cover => cover.Size).ToList();
        if (rim > 0)
            burst.Rim = inFront.Select(size => Math.Min(Farthest, Math.Min(size.X, size.Y) / 2)).Append(rim).Max();
        else if (area.Y > 0)
            burst.Area = inFront
                .Select(size => Vector2.Min(size + Margin, new(2 * Farthest)) / burst.Owner.WorldScale)
                .Aggregate(area, Vector2.Max);
        burst.Ceiling = view.Max.Y;
        burst.IsHidden = place => !view.Contains(place) || covers.Exists(cover => cover.Contains(place));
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

    private static bool Hides(SpriteRenderer picture) =>
        picture is { IsLive: true, SortingLayer: > SortingLayer.Celebration }
        && picture.Alpha * picture.Owner.WorldOpacity > 0.5f;

    /// <summary>Whether it belongs to the place, and nothing is ever written on it.</summary>
    private bool IsScenery =>
        IsLarge && (Picture.SortingLayer == SortingLayer.Background || Picture.Order <= SceneryOrder);

    private bool IsLarge => Bounds.Width >= Smallest.X && Bounds.Height >= Smallest.Y;

    private bool IsBehind(Vector2 place) => IsLarge && Bounds.Contains(place);

    /// <summary>As a panel is of a board. What is smaller, such as a card, may be what was learned.</summary>
    private bool IsPartOf(BurstSurface whole) => IsLarge && whole.Bounds.Contains(Bounds);

    /// <summary>As a map is with a road, which hides little of it, though it may lead all across.</summary>
    private bool IsPaintedWith(SpriteRenderer picture) =>
        picture is { Order: < 0, Bounds: var box } && box.Width >= Bounds.Width && box.Height >= Bounds.Height;

    private void Add(ParticleEmitter burst)
    {
        bursts.Add(burst);
        (SortingLayer, Order, Enabled) = (Picture.SortingLayer, Picture.Order, true);
    }
}
