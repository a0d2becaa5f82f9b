namespace Tembra.Playtesting.Players;

/// <summary>
/// Looks at what is on the stage now as a parent would: everything stands, lies or hangs on something.
/// </summary>
/// <param name="play">The parent of all that the child plays with.</param>
internal sealed class FootingCheck(SceneObject play, Place place)
{
    /// <summary>The ground rolls a little, and feet at its far edge may still seem to touch it.</summary>
    private const float Roll = 0.15f;
    private const float FaintestPicture = 0.3f;

    private readonly SceneObject scenery = World.FindByName("Backdrop")!;

    public string? Fault() =>
        play.GetAllInChildren<GroundShadow>().Find(StandsOnNothing) is { } shadow
            ? $"has {shadow.Thing.Name} standing on nothing"
        : Pictures().Find(HangsOnNothing) is { } board ? $"has {board.Sprite} hanging on nothing"
        : Pictures().Find(LacksShadow) is { } thing ? $"has {thing.Sprite} standing without a shadow"
        : null;

    private List<SpriteRenderer> Pictures() =>
        play.GetAllInChildren<SpriteRenderer>()
            .FindAll(picture =>
                picture.Sprite is not null && picture.Alpha * picture.Owner.WorldOpacity >= FaintestPicture
            );

    private bool StandsOnNothing(GroundShadow shadow) =>
        shadow is { OnlyOn: null, Foot: { } foot } && !IsCarried(shadow.Thing, foot);

    private bool HangsOnNothing(SpriteRenderer board)
    {
        var (box, thing) = (board.Bounds, board.Owner);
        return board.Sprite!.Posture == Posture.Hangs
            && !place.Hangs(box.Min.Y)
            && thing.GetInParent<BoardPosts>() is null
            && thing.GetInParent<BoardPegs>() is null
            && !IsCarried(thing, new Vector2(box.Center.X, box.Min.Y));
    }

    private bool LacksShadow(SpriteRenderer picture) =>
        picture.Sprite is { Foot: not null } sprite
        && Footing.WantsShadow(picture, play, place)
        && Footing.IsOnGround(picture.Owner, sprite, place);

    private bool IsCarried(SceneObject thing, Vector2 foot) =>
        foot.Y < place.FarEdge(foot.X) + Roll
        || Math.Abs(foot.Y - place.Worktop ?? float.MaxValue) < Roll
        || Footing.CarrierOf(thing, foot, play) is not null
        || Footing.CarrierOf(thing, foot, scenery) is not null;
}
