namespace Tembra.Games.Kit;

/// <summary>
/// The patch of shade under a standing thing. It lies flat on the ground while that thing leans or hops, and fades as it
/// fades or is carried off. A picture that has a shade of its own gets no second one.
/// </summary>
internal sealed class GroundShadow : Renderer
{
    /// <summary>From here on, a thing in the air has no shadow.</summary>
    private const float Height = 1.2f;

    private static readonly Sprite Shade = Props.Shadow();

    /// <summary>What stands here: this object, or one in it that may leave it, as an option leaves its place.</summary>
    public required SceneObject Thing { get; init; }

    /// <summary>What it looks like, for a thing that is made of several pictures.</summary>
    public Sprite? Picture { get; set; }

    public override Bounds LocalBounds => default;

    protected override Bounds? Reach => Shade.Bounds.Transformed(Placing);

    protected override int BorrowedLook => HashCode.Combine(Strength, Placing);

    private SpriteRenderer? Shown => Thing.GetInChildren<SpriteRenderer>();

    /// <summary>Where it stands, but for any motion that it is going through.</summary>
    private Vector2 Ground => Owner.Parent?.ToWorld(Owner.LocalPosition) ?? Owner.LocalPosition;

    private float Strength
    {
        get
        {
            if (!Thing.IsActive || IsCarried || Shown is not { } shown)
                return 0;
            var away = Math.Abs(Thing.Position.Y - Ground.Y) + (Thing == Owner ? 0 : Thing.LocalPosition.Length());
            return shown.Alpha * Thing.Opacity * Math.Clamp(1 - away / Height, 0, 1);
        }
    }

    private bool IsCarried =>
        Thing.Get<InteractionManager>() is { shouldMove: true }
        || Thing.Get<TransformAnimation>() is { startAnim: true };

    /// <summary>From the shade to the world. It is as wide as the thing and its foot are on average.</summary>
    private Matrix3x2 Placing
    {
        get
        {
            if ((Picture ?? Shown?.Sprite) is not { Foot: { } foot } picture)
                return default;
            var (whole, size) = (picture.PaintedBounds, Thing.WorldScale);
            var middle = new Vector2((foot.Center.X + whole.Center.X) / 2, foot.Min.Y) * size;
            var placing = Matrix3x2.CreateScale(Math.Abs(size.X) * (foot.Width + whole.Width) / 2 / Shade.Size.X);
            placing.Translation = middle + Ground with { X = Thing.Position.X };
            return placing;
        }
    }

    public override void Draw(DrawContext context)
    {
        if (Strength is > 0 and var alpha && Matrix3x2.Invert(Owner.WorldMatrix, out var toOwner))
            context.DrawSprite(Shade, Color.White.WithAlpha(alpha), Placing * toOwner);
    }
}
