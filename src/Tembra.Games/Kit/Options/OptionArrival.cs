namespace Tembra.Games.Kit.Options;

/// <summary>How an option comes to its place.</summary>
public enum ArrivalWay
{
    /// <summary>Whatever has legs hops instead, and whatever has roots sprouts.</summary>
    SetDown,
    HopIn,
    Sprout,
    RollDown,

    /// <summary>Swells from its stem.</summary>
    Ripen,
    Rise,
    Grow,
}

/// <summary>
/// Brings the options of a round one after another, from the moment at which the game shows them, each in its way or
/// out of what brings them. It gives way to whatever else moves them.
/// </summary>
/// <param name="queue">Shared by all on the stage.</param>
/// <param name="count">How many come together.</param>
public sealed class OptionArrival(OptionArrival.Queue queue, int count, ArrivalWay way, SceneObject? source = null)
    : Component
{
    private const float Time = 0.35f;
    private const float FlightTime = 0.5f;

    /// <summary>For all to have set out.</summary>
    private const float GatheringTime = 0.4f;
    private const float Longest = 0.12f;

    /// <summary>What is still in view after so long stays from round to round.</summary>
    private const double LongestLook = 1;

    private static readonly Vector2 Below = new(0, -0.5f);

    private SpriteRenderer[] pictures = [];
    private ArrivalWay ownWay;
    private Bounds area;
    private Pose own = Pose.Rest;
    private double opened;
    private double? start;
    private bool wasHidden;
    private bool wasShown;

    /// <summary>Whether it is about to bring something into view, or does so now.</summary>
    public bool Brings => Enabled && wasHidden;

    private Vector2 Foot => area.Center with { Y = area.Min.Y };

    /// <summary>For the options that a scene has made itself.</summary>
    public static void BringOwn(Stage stage)
    {
        foreach (var round in stage.Rounds)
        foreach (var thing in round.Options.Select(option => option.Object).Distinct())
        {
            var arrival = thing.GetInParent<OptionArrival>();
            if (arrival is null)
                thing.Add(
                    arrival = new(
                        stage.Arrivals,
                        round.Options.Count,
                        thing.Get<GroundShadow>() is null ? ArrivalWay.Grow : ArrivalWay.SetDown
                    )
                );
            if (arrival.Owner == thing)
                round.Prepare(() =>
                    arrival.Await(
                        thing.GetAllInChildren<SpriteRenderer>(includeInactive: true),
                        thing.Get<SpriteRenderer>() is { } picture ? Scaled(picture.LocalBounds, thing.Scale) : default
                    )
                );
        }

        static Bounds Scaled(Bounds box, Vector2 scale) => new(box.Min * scale, box.Max * scale);
    }

    /// <summary>Has all within an object just appear, as copies do that lie on what they are copies of.</summary>
    public static SceneObject InPlace(SceneObject parent)
    {
        parent.Add(new OptionArrival(new(), 1, ArrivalWay.Grow) { Enabled = false });
        return parent;
    }

    /// <summary>Waits for the pictures to be shown.</summary>
    /// <param name="box">What they take up, from the pivot of this object.</param>
    public void Await(IEnumerable<SpriteRenderer> all, Bounds box)
    {
        (pictures, area, start, wasHidden, wasShown, opened) = ([.. all], box, null, false, false, Clock.Time);
        (Enabled, Owner.Pose, own) = (pictures.Length > 0, Pose.Rest, Pose.Rest);
    }

    protected override void OnLateUpdate()
    {
        if (start is null)
        {
            var isShown = Array.Exists(pictures, IsShown);
            wasHidden |= !isShown;
            if (!wasHidden && Clock.Time > opened + LongestLook)
                Enabled = false;
            wasShown |= wasHidden && isShown;
            if (!wasShown)
                return;
            if (queue.LetsOut(Math.Min(Longest, GatheringTime / count)))
                (start, ownWay) = (Clock.Time, WayOf(pictures));
        }
        var part = start is { } turn ? (float)(Clock.Time - turn) / (source is null ? Time : FlightTime) : 0;
        var isMoved = Owner.Pose != own;
        Owner.Pose = own =
            isMoved ? WithoutOwn(Owner.Pose)
            : part < 1 ? At(part)
            : Pose.Rest;
        Enabled = part < 1 && !isMoved;
    }

    /// <summary>The rearmost picture tells what it is, such as the card on which an animal is shown.</summary>
    private ArrivalWay WayOf(SpriteRenderer[] all)
    {
        var picture = all.MinBy(one => one.Order)?.Sprite;
        return way != ArrivalWay.SetDown ? way
            : Comings.IsRooted(picture) ? ArrivalWay.Sprout
            : Alive.IsLiving(picture) ? ArrivalWay.HopIn
            : way;
    }

    private static bool IsShown(SpriteRenderer picture) =>
        picture is { IsLive: true, Alpha: > 0, Owner.WorldOpacity: > 0 };

    private Pose WithoutOwn(Pose pose) =>
        new(
            pose.Offset == own.Offset ? Vector2.Zero : pose.Offset,
            pose.Turn,
            pose.Stretch == own.Stretch ? Vector2.One : pose.Stretch,
            pose.Opacity == own.Opacity ? 1 : pose.Opacity
        );

    private Pose At(float part)
    {
        const float Fading = 0.25f;
        var (offset, stretch, fixedPoint) =
            source is not null ? OutOf(source, part)
            : ownWay == ArrivalWay.SetDown ? SetDown(part)
            : ownWay == ArrivalWay.HopIn ? HopIn(part)
            : ownWay == ArrivalWay.Sprout
                ? (Vector2.Zero, new(0.6f + 0.4f * Ease.OutCubic.At(part), 0.1f + 0.9f * Ease.OutBack.At(part)), Foot)
            : ownWay == ArrivalWay.RollDown
                ? (Vector2.Zero, new(1, 0.1f + 0.9f * Ease.OutBack.At(part)), area.Center with { Y = area.Max.Y })
            : ownWay == ArrivalWay.Ripen
                ? (Vector2.Zero, new(0.4f + 0.6f * Ease.OutBack.At(part)), area.Center with { Y = area.Max.Y })
            : (
                ownWay == ArrivalWay.Rise ? Below * (1 - Ease.OutCubic.At(part)) : Vector2.Zero,
                new(0.75f + 0.25f * Ease.OutBack.At(part)),
                area.Center
            );
        return new(offset + fixedPoint * (Vector2.One - stretch), 0, stretch, Math.Min(1, part / Fading));
    }

    private (Vector2, Vector2, Vector2) OutOf(SceneObject source, float part)
    {
        const float Height = 1.2f;
        var (there, left) = (source.Get<SpriteRenderer>()?.Bounds.Center ?? source.Position, 1 - Ease.OutQuad.At(part));
        var hop = Vector2.UnitY * 4 * Height * left * (1 - left);
        return ((there - area.Center) * left + hop, new Vector2(1 - 0.7f * left), area.Center);
    }

    private (Vector2, Vector2, Vector2) HopIn(float part)
    {
        const float Height = 0.4f;
        return (Vector2.UnitY * 4 * Height * part * (1 - part), new(0.9f + 0.1f * Ease.OutCubic.At(part)), Foot);
    }

    private (Vector2, Vector2, Vector2) SetDown(float part)
    {
        const float Height = 0.3f;
        const float Landing = 0.55f;
        var give = part < Landing ? 0 : 0.05f * float.SinPi((part - Landing) / (1 - Landing));
        var above = Height * (1 - Ease.InQuad.At(part / Landing));
        return (Vector2.UnitY * above, new(1 + 0.7f * give, 1 - give), Foot);
    }

    /// <summary>Lets no two set out at once.</summary>
    public sealed class Queue
    {
        private double next;

        public bool LetsOut(float apart)
        {
            if (Clock.Time < next)
                return false;
            next = Math.Max(next, Clock.Time - Clock.Delta) + apart;
            return true;
        }

        /// <summary>Lets nobody set out before something else has come or moved, such as the page of a book.</summary>
        public void Hold(double seconds) => next = Math.Max(next, Clock.Time + seconds);
    }
}
