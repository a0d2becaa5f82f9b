namespace Tembra.Games.Kit.Footings;

/// <summary>Finds out what things stand on, and gives shadows to those that stand on the ground.</summary>
public static class Footing
{
    /// <summary>How far down something reaches at least from the foot of what it carries.</summary>
    private const float Depth = 0.08f;

    /// <summary>What is further back belongs to the scenery, unless it stands on legs.</summary>
    private const int FarthestOrder = -11;

    /// <summary>Height to width. What is flatter lies on the ground itself, such as a road or a pool.</summary>
    private const float Flattest = 0.3f;

    /// <summary>What starts higher up stays in the air.</summary>
    private const float Hop = 0.5f;

    /// <summary>Whether there is bare, dry ground under a thing's foot.</summary>
    public static bool IsOnGround(SceneObject thing, Sprite picture, Place place)
    {
        return picture.Posture is Posture.Stands or Posture.Lies
            && FeetOf(thing, picture).Any(foot => place.Carries(foot) && CarrierOf(thing, foot) is null);
    }

    /// <summary>What else of the play is under a thing's foot, even if it has still to fade in.</summary>
    private static SpriteRenderer? CarrierOf(SceneObject thing, Vector2 foot)
    {
        var play = thing;
        while (play.Parent is { } parent)
            play = parent;
        return CarrierOf(thing, foot, play);
    }

    /// <summary>The same among all that is within some object.</summary>
    public static SpriteRenderer? CarrierOf(SceneObject thing, Vector2 foot, SceneObject among)
    {
        var under = foot - Depth * Vector2.UnitY;
        return among
            .GetAllInChildren<SpriteRenderer>()
            .Find(other =>
                other is { Sprite: { } picture, SortingLayer: not SortingLayer.Backdrop }
                && other.Bounds.Contains(under)
                && !other.Owner.IsWithin(thing)
                && picture.PaintedBounds.Transformed(other.Owner.WorldMatrix).Contains(under)
            );
    }

    /// <summary>
    /// Whether a picture, or one that it will get, is a thing by itself that may stand on the ground.
    /// </summary>
    public static bool WantsShadow(SpriteRenderer picture, SceneObject play, Place place) =>
        picture.SortingLayer <= SortingLayer.Default
        && (picture.Order > FarthestOrder || picture.Sprite?.Legs.Any() == true)
        && (picture.Sprite is not { } sprite || MayStand(sprite, picture.Bounds, place))
        && !IsPart(picture, play);

    /// <summary>Whether it is part of the scenery, and nothing that hangs in the sky or has been put up there.</summary>
    internal static bool IsLand(SceneObject thing, Place place) =>
        thing.Get<SpriteRenderer>()
            is { Order: <= FarthestOrder, Sprite: { Posture: Posture.Stands or Posture.Lies } sprite, Bounds: var box }
        && box.Min.Y < place.FarEdge(box.Center.X) + Hop
        && !sprite.Legs.Any()
        && thing.Get<BoardPosts>() is null;

    /// <summary>Has all that is put on the stage throw a shadow while it is on the ground.</summary>
    internal static void CastShadows(Stage stage)
    {
        var place = stage.Scene.Setting.Place;
        foreach (var picture in stage.Play.GetAllInChildren<SpriteRenderer>(includeInactive: true))
            if (WantsShadow(picture, stage.Play, place))
                picture.Owner.Add(
                    new GroundShadow
                    {
                        Thing = picture.Owner,
                        OnlyOn = place,
                        SortingLayer = picture.SortingLayer,
                        Order = picture.Order - 1,
                    }
                );
    }

    private static bool MayStand(Sprite sprite, Bounds box, Place place) =>
        sprite.Size.Y > Flattest * sprite.Size.X && box.Min.Y < place.FarEdge(box.Center.X) + Hop;

    private static IEnumerable<Vector2> FeetOf(SceneObject thing, Sprite picture) =>
        picture
            .Legs.DefaultIfEmpty(picture.Foot ?? picture.PaintedBounds)
            .Select(foot => Vector2.Transform(new Vector2(foot.Center.X, foot.Min.Y), thing.WorldMatrix));

    /// <summary>
    /// Whether it belongs to another picture, or to something that has a shadow or a support of its own.
    /// </summary>
    private static bool IsPart(SpriteRenderer picture, SceneObject play)
    {
        if (picture.Get<BoardPosts>() is not null || picture.Get<BoardPegs>() is not null)
            return true;
        for (var thing = picture.Owner; thing != play; thing = thing.Parent!)
            if (thing.Get<GroundShadow>() is not null || (thing != picture.Owner && thing.Get<Renderer>() is not null))
                return true;
        return false;
    }
}
