namespace Tembra.Games.Kit.Life;

/// <summary>
/// Things come, are glad and leave by what they are: whoever has eyes hops, what has wheels rolls, what flies lands,
/// a board is put up on its posts, and whatever else stands there is set down. No scene has to say how.
/// </summary>
public static class Comings
{
    /// <summary>The pictures of the catalogue look to the left, so they come from the right.</summary>
    private const float Ahead = -1;

    private const double LeavingTime = 1.6;
    private const float OffStage = 10.5f;

    private static readonly HashSet<string> Wheeled = NamesOf(
        Pictures.Ambulance,
        Pictures.Bike,
        Pictures.Bus,
        Pictures.Car,
        Pictures.FireTruck,
        Pictures.Motorcycle,
        Pictures.PoliceCar,
        Pictures.RaceCar,
        Pictures.Scooter,
        Pictures.Taxi,
        Pictures.Tractor,
        Pictures.Train,
        Pictures.Truck,
        Pictures.Van
    );

    private static readonly HashSet<string> Flying = NamesOf(Pictures.Airplane, Pictures.Helicopter, Pictures.Rocket);

    /// <summary>Brings a hidden thing onto the stage.</summary>
    public static Steps Enters(this Steps steps, SceneObject thing) => steps.Signal(thing.Enter, $"{thing.Name} comes");

    /// <summary>Whoever was helped shows it.</summary>
    public static Steps IsGlad(this Steps steps, SceneObject thing) =>
        steps.Signal(() => thing.Play(Joy(thing)), $"{thing.Name} is glad");

    /// <summary>Takes a thing off the stage, while the next step follows at once.</summary>
    public static Steps Leaves(this Steps steps, SceneObject thing) =>
        steps.Signal(() => Leave(thing), $"{thing.Name} leaves");

    internal static void Enter(this SceneObject thing)
    {
        thing.Active = true;
        thing.Play(Entrance(thing));
    }

    internal static AnimationClip Joy(SceneObject thing) =>
        Is(thing, Wheeled) ? Motions.RollForth
        : Is(thing, Flying) || Stands(thing) ? Motions.Hop
        : Motions.Swell;

    private static AnimationClip Entrance(SceneObject thing) =>
        Is(thing, Wheeled) ? Motions.RollIn(-Way(thing) * 2.6f)
        : Is(thing, Flying) ? Motions.Land
        : Stands(thing) ? (Alive.IsLiving(thing) ? Motions.HopIn : Motions.SetDown(FootOf(thing)))
        : thing.Get<BoardPosts>() is not null ? Motions.PutUp
        : Motions.PinUp;

    private static void Leave(SceneObject thing)
    {
        var place = thing.Position;
        var leaving =
            Is(thing, Flying) ? thing.MoveTo(place with { Y = OffStage }, LeavingTime).Ease(Ease.InCubic)
            : Is(thing, Wheeled) ? thing.MoveTo(place with { X = Way(thing) * OffStage }, LeavingTime).Ease(Ease.InQuad)
            : thing.FadeTo(0, LeavingTime / 4);
        leaving.Then(() => (thing.Active, thing.Position, thing.Opacity) = (false, place, 1));
    }

    private static float Way(SceneObject thing) => thing.Picture().FlipX ? -Ahead : Ahead;

    private static bool Stands(SceneObject thing) => thing.Get<GroundShadow>() is not null;

    private static float FootOf(SceneObject thing) =>
        thing.Get<SpriteRenderer>()?.Sprite is { } picture ? picture.PaintedBounds.Min.Y * thing.Scale.Y : 0;

    private static bool Is(SceneObject thing, HashSet<string> kind) =>
        kind.Contains(thing.Get<SpriteRenderer>()?.Sprite?.Name ?? "");

    private static HashSet<string> NamesOf(params Thing[] things) => [.. things.Select(thing => thing.Sprite.Name)];
}
