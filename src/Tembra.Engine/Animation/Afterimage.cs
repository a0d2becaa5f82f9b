namespace Tembra.Engine.Animation;

/// <summary>How a picture looks at one moment. It can still fade there once the picture itself has gone.</summary>
public sealed class Afterimage
{
    private readonly Sprite sprite;
    private readonly Matrix3x2 placing;
    private readonly Color color;
    private readonly Sorted rank;
    private readonly bool isOnScreen;

    private Afterimage(SpriteRenderer picture)
    {
        var thing = picture.Owner;
        sprite = picture.Sprite!;
        placing = Matrix3x2.CreateScale(picture.FlipX ? -1 : 1, picture.FlipY ? -1 : 1) * thing.WorldMatrix;
        color = picture.Color.WithAlpha(picture.Alpha * thing.WorldOpacity);
        (rank, isOnScreen) = (picture, thing.ScreenSpace);
        for (var holder = thing; holder is not null; holder = holder.Parent)
            rank = holder.Get<SortingGroup>() ?? rank;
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

    public void FadeAway(double seconds)
    {
        var thing = new SceneObject("Afterimage") { ScreenSpace = isOnScreen };
        thing.Add(new Ghost(this) { SortingLayer = rank.SortingLayer, Order = rank.Order });
        thing.FadeTo(0, seconds).InRealTime().Then(thing.Destroy);
    }

    private sealed class Ghost(Afterimage look) : Renderer
    {
        public override Bounds LocalBounds => look.sprite.Bounds.Transformed(look.placing);

        protected internal override Bounds? Reach => Bounds;

        public override void Draw(DrawContext context) => context.DrawSprite(look.sprite, look.color, look.placing);
    }
}
