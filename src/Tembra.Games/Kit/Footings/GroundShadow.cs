namespace Tembra.Games.Kit.Footings;

/// <summary>
/// The shade under a thing. What stands has a patch that stays flat on the ground while it leans or hops, and what lies
/// has one of its own shape. It fades as the thing fades, rises or is carried off, until it rests somewhere else. A
/// picture that has a shade of its own gets no second one.
/// </summary>
public sealed class GroundShadow : Renderer
{
    /// <summary>From here on, a thing in the air has no shadow.</summary>
    private const float Height = 1.2f;

    /// <summary>What is very wide, such as a board on two posts, is no deeper for that.</summary>
    private const float Deepest = 0.4f;

    /// <summary>How long a thing must keep still before it counts as resting.</summary>
    private const int FramesAtRest = 3;

    /// <summary>How much wider the shadow of a leg is than the leg, in the picture's units.</summary>
    private const float BesideLeg = 0.6f;

    private const int Unsettled = -1;

    private static readonly Sprite Patch = Props.Shadow();

    /// <summary>How far the shade of what lies shows below it.</summary>
    private static readonly Matrix3x2 Lower = Matrix3x2.CreateTranslation(0, -5 / Screen.PixelsPerUnit);

    private static readonly Color Dark = Color.Black.WithAlpha(0.2f);

    private SpriteRenderer? shown;
    private Sprite? measured;

    /// <summary>The middle and the width of the patch under each of its feet, in the picture's units.</summary>
    private (float X, float Width)[] patches = [];

    private Vector2 lastSpot;
    private int framesStill;
    private float level;
    private bool isJudged;
    private bool isOnGround;
    private Sprite? shape;
    private float strength;
    private Matrix3x2 placing;

    /// <summary>What stands here: this object, or one in it that may leave it, as an option leaves its place.</summary>
    public required SceneObject Thing { get; init; }

    /// <summary>What it looks like, for a thing that is made of several pictures.</summary>
    public Sprite? Picture
    {
        get;
        set => (field, framesStill) = (value, Unsettled);
    }

    /// <summary>
    /// For a thing that may also hang, float or lie on others: it has a shadow only on the bare ground of this place.
    /// </summary>
    public Place? OnlyOn { get; init; }

    /// <summary>Where the thing touches what is under it, while it rests there and can be seen.</summary>
    public Vector2? Foot =>
        strength > 0 && framesStill >= FramesAtRest && (Picture ?? shown?.Sprite) is { Foot: { } foot }
            ? new Vector2(Thing.Position.X, level) + new Vector2(foot.Center.X, foot.Min.Y) * Thing.WorldScale
            : null;

    public override Bounds LocalBounds => default;

    protected override Bounds? Reach =>
        strength == 0 ? default(Bounds)
        : shape != Patch ? shape!.Bounds.Transformed(placing)
        : Patch.Bounds.Transformed(Under(patches[0])).Union(Patch.Bounds.Transformed(Under(patches[^1])));

    /// <summary>Where it stands, but for any motion that it is going through.</summary>
    private Vector2 Spot => Owner.Parent?.ToWorld(Owner.LocalPosition) ?? Owner.LocalPosition;

    /// <summary>What only arrives, or fades for another reason, is followed by its shadow.</summary>
    private float Presence =>
        Thing == Owner
            ? 1
            : Math.Min(1, Thing.WorldOpacity / Math.Max(float.Epsilon, Owner.WorldOpacity * Thing.Opacity));

    protected override int BorrowedLook => Presence.GetHashCode();

    private bool IsCarried =>
        Thing.Get<InteractionManager>() is { shouldMove: true }
        || Thing.Get<TransformAnimation>() is { startAnim: true }
        || (Thing.IsInHand && Thing.Get<LoosePiece>() is not null);

    protected override void OnEnable() => framesStill = Unsettled;

    protected override void OnLateUpdate()
    {
        Follow();
        if (isJudged && !isOnGround)
        {
            Change(ref strength, 0);
            // What nobody can touch stays where it is, and there may be many such parts of a picture.
            if (Thing.Get<HitArea>() is null)
                Enabled = false;
            return;
        }

        shown = Thing.IsActive ? Thing.GetInChildren<SpriteRenderer>() : null;
        var picture = Picture ?? shown?.Sprite;
        Change(ref strength, StrengthOf(picture));
        if (strength == 0)
            return;

        Change(ref shape, picture!.Posture == Posture.Lies ? picture : Patch);
        if (measured != picture)
            Change(ref patches, PatchesOf(measured = picture));
        Change(ref placing, shape == Patch ? AtFoot(picture) : Below());
    }

    public override void Draw(DrawContext context)
    {
        if (strength == 0 || !Matrix3x2.Invert(Owner.WorldMatrix, out var toOwner))
            return;
        var depth = strength * Presence;
        if (shape != Patch)
            context.DrawSprite(shape!, Dark.WithAlpha(Dark.A * depth), placing * toOwner);
        else
            foreach (var patch in patches)
                context.DrawSprite(Patch, Color.White.WithAlpha(depth), Under(patch) * toOwner);
    }

    /// <summary>One under each leg, or else one that is as wide as the thing and its foot are on average.</summary>
    private static (float X, float Width)[] PatchesOf(Sprite picture)
    {
        var (foot, whole) = (picture.Foot!.Value, picture.PaintedBounds);
        var legs = picture.Legs.Select(leg => (leg.Center.X, leg.Width + BesideLeg)).ToArray();
        return legs is [] ? [((foot.Center.X + whole.Center.X) / 2, (foot.Width + whole.Width) / 2)] : legs;
    }

    /// <summary>
    /// What comes down or nearer takes its shadow along, and what rises leaves it until it rests again.
    /// </summary>
    private void Follow()
    {
        var (spot, isNew) = (Spot, framesStill == Unsettled);
        framesStill = isNew || spot == lastSpot ? framesStill + 1 : 0;
        if (isNew || spot.Y < level || framesStill == FramesAtRest)
            level = spot.Y;
        if (isNew || framesStill == FramesAtRest)
            isJudged = false;
        lastSpot = spot;
    }

    private float StrengthOf(Sprite? picture)
    {
        if (shown is null || picture?.Foot is null || Picture is { Posture: Posture.Floats } || IsCarried)
            return 0;
        var away = Math.Abs(Thing.Position.Y - level) + (Thing == Owner ? 0 : Thing.LocalPosition.Length());
        var alpha = shown.Alpha * Thing.Opacity * Math.Clamp(1 - away / Height, 0, 1);
        return alpha > 0 && (OnlyOn is null || IsOnGround(picture)) ? alpha : 0;
    }

    /// <summary>Looked up once for each place where it rests.</summary>
    private bool IsOnGround(Sprite picture)
    {
        if (!isJudged && framesStill >= FramesAtRest)
            (isJudged, isOnGround) = (true, Footing.IsOnGround(Thing, picture, OnlyOn!));
        return isOnGround;
    }

    /// <summary>From the patch to the world.</summary>
    private Matrix3x2 Under((float X, float Width) patch)
    {
        var width = Math.Abs(placing.M11) * patch.Width;
        var scaling = Matrix3x2.CreateScale(
            width / Patch.Size.X,
            Math.Min(width / Patch.Size.X, Deepest / Patch.Size.Y)
        );
        scaling.Translation = placing.Translation + Vector2.UnitX * patch.X * placing.M11;
        return scaling;
    }

    /// <summary>From the middle of the picture's lower edge to the world.</summary>
    private Matrix3x2 AtFoot(Sprite picture)
    {
        var size = Thing.WorldScale;
        var placing = Matrix3x2.CreateScale(size);
        placing.Translation = new(Thing.Position.X, level + picture.Foot!.Value.Min.Y * size.Y);
        return placing;
    }

    private Matrix3x2 Below()
    {
        var flip = Picture is null ? new Vector2(shown!.FlipX ? -1 : 1, shown.FlipY ? -1 : 1) : Vector2.One;
        return Matrix3x2.CreateScale(flip) * (Picture is null ? shown!.Owner : Thing).WorldMatrix * Lower;
    }
}
