namespace Tembra.Games.Kit.Footings;

/// <summary>
/// The posts on which a board stands wherever there is no wall to hang it on. They reach from behind the board to the
/// ground, and go where it goes.
/// </summary>
public sealed class BoardPosts : Renderer
{
    /// <summary>
    /// How far inside the ground's far edge a high board stands, and how far under a low one its feet are.
    /// </summary>
    private const float Foothold = 0.3f;

    /// <summary>A narrower board has a single post.</summary>
    private const float NarrowestPair = 3.3f;

    /// <summary>How far from its sides a board's posts are, as a part of its width.</summary>
    private const float FromSide = 0.16f;

    /// <summary>Posts come in steps of this length, and end just above the middle of their board.</summary>
    private const float Step = 0.1f;

    private const float FootWidth = 0.4f;

    private Sprite? post;
    private int steps;
    private Sprite? judged;
    private float? moved;

    public required Setting Setting { get; init; }

    /// <summary>A board further down, on which this one is mounted. Without one, it stands on the ground.</summary>
    public SceneObject? Base { get; init; }

    /// <summary>The width of the narrowest board beside it, since all in a row stand alike.</summary>
    public float NarrowestInRow { get; set; } = float.MaxValue;

    /// <summary>What may stand before its feet, in any round.</summary>
    public IReadOnlyList<Bounds> Answers { get; set; } = [];

    public override Bounds LocalBounds => default;

    internal bool Hangs => Setting.Place.Hangs(AtRest.Min.Y);

    protected override Bounds? Reach => Board.Bounds.Union(Bounds.Of(Middle with { Y = Ground })).Grown(Foothold);

    protected override int BorrowedLook => HashCode.Combine(Board.Alpha, Board.Sprite);

    private SpriteRenderer Board => Owner.Picture();

    private Vector2 Middle => Board.Bounds.Center;

    /// <summary>Where the board is once it has been put up.</summary>
    private Bounds AtRest
    {
        get
        {
            var area = Board.LocalBounds;
            for (var thing = Owner; thing is not null; thing = thing.Parent)
                area = area.Transformed(
                    Matrix3x2.CreateScale(thing.Scale) * Matrix3x2.CreateTranslation(thing.LocalPosition)
                );
            return area;
        }
    }

    private float Ground =>
        Base?.Picture().Bounds.Center.Y ?? Math.Min(Setting.Place.Ground.Max.Y, AtRest.Min.Y) - Foothold;

    public override void Draw(DrawContext context)
    {
        if (Hangs || !Matrix3x2.Invert(Owner.WorldMatrix, out var toOwner))
            return;

        var length = (int)MathF.Ceiling((Middle.Y - Ground) / Step);
        if (post is null || steps != length)
            (post, steps) = (Setting.Furniture.Post((int)(length * Step * Screen.PixelsPerUnit)), length);
        var apart = Apart();
        DrawPost(-apart);
        if (apart > 0)
            DrawPost(apart);

        void DrawPost(float x) =>
            context.DrawSprite(
                post,
                Color.White.WithAlpha(Board.Alpha),
                Matrix3x2.CreateTranslation(Middle.X + x, Ground) * toOwner
            );
    }

    /// <summary>Puts the board up. Where it hangs on a wall, it swells there.</summary>
    internal void Rise() => Owner.Play(Hangs ? Motions.PopIn : Motions.GrowUp(Ground - AtRest.Center.Y));

    /// <summary>Takes down a board that stands.</summary>
    internal void Sink(double seconds) => Owner.Play(Motions.SinkDown(Ground - AtRest.Center.Y, (float)seconds));

    /// <summary>How far its posts are from its middle. It is chosen once for each board that it shows.</summary>
    private float Apart()
    {
        var width = AtRest.Width;
        if (Math.Min(width, NarrowestInRow) < NarrowestPair)
            return 0;
        var usual = width * (0.5f - FromSide);
        if (judged != Board.Sprite)
            (judged, moved) = (
                Board.Sprite,
                Base is null ? Legroom.Find(Answers, Middle with { Y = Ground }, width, FootWidth, -usual, usual) : null
            );
        return moved ?? usual;
    }
}
