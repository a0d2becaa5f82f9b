/*
 * Keeps the sprite, placing and colour a SpriteRenderer has at one moment, to compare with it
 * later or to fade out in its place. Of makes one only for a live picture that has a sprite, some
 * opacity and no mask found above it. FadeAway gives a Ghost to a new scene object, fades that
 * object and then destroys it, while the Ghost draws from the kept values.
 */
namespace Tembra.Engine.Animation;

/// <summary>How a picture looks at one moment. It can still fade there once the picture itself has gone.</summary>
public sealed class Afterimage
{
    private readonly Sprite sprite;
    private readonly Matrix3x2 placing;
    private readonly Color color;
    /// <summary>
    /// The renderer itself, not a copy: IsStill compares against it, and FadeAway reads its layer
    /// and order only when the fade begins.
    /// </summary>
    private readonly SpriteRenderer picture;
    private readonly Sorted rank;
    private readonly bool isOnScreen;

    /// <summary>
    /// Relies on Of having checked that there is a sprite.
    /// </summary>
    private Afterimage(SpriteRenderer picture)
    {
        (this.picture, sprite) = (picture, picture.Sprite!);
        (placing, color) = (PlacingOf(picture), ColorOf(picture));
        (rank, isOnScreen) = (StandIn.RankOf(picture, within: null), picture.Owner.ScreenSpace);
    }

    public Sprite Sprite => sprite;
    public Vector2 Position => placing.Translation;
    public float Opacity => color.A;

    /// <summary>Null of what cannot be seen, or only through a mask.</summary>
    public static Afterimage? Of(SpriteRenderer picture) =>
        picture is { IsLive: true, Sprite: not null }
        && picture.Alpha * picture.Owner.WorldOpacity > 0
        && picture.Owner.GetInParent<Mask>() is null
            ? new(picture)
            : null;

    /// <summary>Whether the picture still looks like this.</summary>
    public bool IsStill() =>
        picture.IsLive && picture.Sprite == sprite && PlacingOf(picture) == placing && ColorOf(picture) == color;

    public void FadeAway(double seconds)
    {
        var thing = new SceneObject("Afterimage") { ScreenSpace = isOnScreen };
        thing.Add(new Ghost(this) { SortingLayer = picture.SortingLayer, Order = picture.Order });
        thing.FadeTo(0, seconds).InRealTime().Then(thing.Destroy);
    }

    /// <summary>
    /// The picture's own placing applies first, then its owner's place in the world.
    /// </summary>
    private static Matrix3x2 PlacingOf(SpriteRenderer picture) => picture.Placing * picture.Owner.WorldMatrix;

    /// <summary>
    /// An alpha of 0.8 under a world opacity of 0.5 gives 0.4.
    /// </summary>
    private static Color ColorOf(SpriteRenderer picture) =>
        picture.Color.WithAlpha(picture.Alpha * picture.Owner.WorldOpacity);

    private sealed class Ghost(Afterimage look) : StandIn(look.picture, look.rank)
    {
        /// <summary>
        /// The placing already holds the world matrix, and FadeAway gives the new object no place
        /// of its own.
        /// </summary>
        public override Bounds LocalBounds => look.sprite.Bounds.Transformed(look.placing);

        protected internal override Bounds? Reach => Bounds;

        public override void Draw(DrawContext context) => context.DrawSprite(look.sprite, look.color, look.placing);
    }
}
