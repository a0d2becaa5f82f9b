namespace Tembra.Games.Kit.Options;

/// <summary>
/// Brings the options of a round one after another, from the moment at which the game fades them in: what stands is set
/// down, what hangs rolls down from its line, and all of them come out of what brings them, if there is such a thing.
/// </summary>
/// <param name="queue">Shared by all that lie side by side.</param>
internal sealed class OptionArrival(OptionStyle style, OptionArrival.Queue queue) : Component
{
    private const float Time = 0.35f;
    private const float FlightTime = 0.5f;

    /// <summary>For all to have set out.</summary>
    private const float GatheringTime = 0.4f;
    private const float Longest = 0.12f;

    private SpriteRenderer[] pictures = [];
    private Vector2 home;
    private Bounds area;
    private double? start;

    /// <summary>Waits for the pictures to be shown, of an option at that place.</summary>
    public void Await(IEnumerable<SpriteRenderer> shown, Vector2 place, Mounted look)
    {
        (pictures, home, start, Enabled, Owner.Pose) = ([.. shown], place, null, true, Pose.Rest);
        var box = style.Layout is { Stands: true } ? look.Ground.PaintedBounds : look.Whole.Bounds;
        area = new(box.Min + place, box.Max + place);
    }

    protected override void OnLateUpdate()
    {
        if (start is null && !Array.Exists(pictures, picture => picture is { IsLive: true, Alpha: > 0 }))
            return;
        start ??= queue.Take(Math.Min(Longest, GatheringTime / style.Count));
        var part = (float)(Clock.Time - start.Value) / (style.From is null ? Time : FlightTime);
        Owner.Pose = part < 1 ? At(Math.Max(0, part)) : Pose.Rest;
        Enabled = part < 1;
    }

    private Pose At(float part)
    {
        const float Fading = 0.25f;
        var (offset, stretch, fixedPoint) =
            style.From is { } source ? OutOf(source, part)
            : style.Layout is { Stands: true } ? SetDown(part)
            : style.Layout is { Hangs: true } ? RolledDown(part)
            : Risen(part);
        return new(offset + fixedPoint * (Vector2.One - stretch), 0, stretch, Math.Min(1, part / Fading));
    }

    private (Vector2, Vector2, Vector2) OutOf(SceneObject source, float part)
    {
        const float Height = 1.2f;
        var (there, left) = (source.Get<SpriteRenderer>()?.Bounds.Center ?? source.Position, 1 - Ease.OutQuad.At(part));
        var hop = Vector2.UnitY * 4 * Height * left * (1 - left);
        return ((there - home) * left + hop, new Vector2(1 - 0.7f * left), home);
    }

    private (Vector2, Vector2, Vector2) SetDown(float part)
    {
        const float Height = 0.9f;
        const float Landing = 0.55f;
        var give = part < Landing ? 0 : 0.1f * float.SinPi((part - Landing) / (1 - Landing));
        var above = Height * (1 - Ease.InQuad.At(part / Landing));
        return (Vector2.UnitY * above, new(1 + 0.7f * give, 1 - give), area.Center with { Y = area.Min.Y });
    }

    private (Vector2, Vector2, Vector2) RolledDown(float part) =>
        (Vector2.Zero, new(1, 0.1f + 0.9f * Ease.OutBack.At(part)), area.Center with { Y = area.Max.Y });

    private static readonly Vector2 Below = new(0, -0.5f);

    private (Vector2, Vector2, Vector2) Risen(float part) =>
        (Below * (1 - Ease.OutCubic.At(part)), new(0.75f + 0.25f * Ease.OutBack.At(part)), area.Center);

    /// <summary>Lets no two set out at once.</summary>
    internal sealed class Queue
    {
        private double next;

        public double Take(float apart)
        {
            var turn = Math.Max(Clock.Time, next);
            next = turn + apart;
            return turn;
        }
    }
}
