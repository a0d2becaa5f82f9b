namespace Tembra.Games.Kit.Life;

/// <summary>
/// Things come, are glad and leave by what they are: whoever has eyes hops, what has roots grows, what drives or
/// sails comes from the side, what flies lands, a board is put up on its posts, and whatever else stands there is set
/// down. No scene has to say how.
/// </summary>
public static class Comings
{
    /// <summary>The pictures of the catalogue look to the left, so they come from the right.</summary>
    private const float Ahead = -1;

    public const double LeavingTime = 1.6;

    /// <summary>For which all look at what has come, if nothing else comes.</summary>
    private const double LookTime = 0.9;

    private static readonly HashSet<string> Driving = NamesOf(
        Pictures.Ambulance,
        Pictures.Bike,
        Pictures.Bus,
        Pictures.Car,
        Pictures.FireTruck,
        Pictures.Motorcycle,
        Pictures.PoliceCar,
        Pictures.RaceCar,
        Pictures.Scooter,
        Pictures.Ship,
        Pictures.Taxi,
        Pictures.Tractor,
        Pictures.Train,
        Pictures.Truck,
        Pictures.Van
    );

    /// <summary>With the side to which they look.</summary>
    private static readonly Dictionary<string, float> Flying = new()
    {
        [Pictures.Airplane.Sprite.Name] = 1,
        [Pictures.Rocket.Sprite.Name] = 1,
        [Pictures.Helicopter.Sprite.Name] = Ahead,
    };

    private static readonly HashSet<string> Rooted =
    [
        .. NamesOf(
            Pictures.BareTree,
            Pictures.Cactus,
            Pictures.Daisy,
            Pictures.Flower,
            Pictures.Mushroom,
            Pictures.PalmTree,
            Pictures.PineTree,
            Pictures.Plant,
            Pictures.Rose,
            Pictures.Sprout,
            Pictures.Sunflower,
            Pictures.Tree,
            Pictures.Tulip
        ),
        .. Hue.All.Select(hue => Holders.Flower(hue).Sprite.Name),
    ];

    /// <summary>Holders that stand on a post or a foot, and come up out of the ground like a plant.</summary>
    private static readonly string[] Posted = ["sign ", "signpost", "billboard", "monitor", "easel"];

    /// <summary>Brings a hidden thing onto the stage.</summary>
    public static Steps Enters(this Steps steps, SceneObject thing) =>
        steps.ComeInTurn ? steps.Joins(thing) : steps.Signal(thing.Enter, $"{thing.Name} comes");

    /// <summary>Whoever was helped shows it.</summary>
    public static Steps IsGlad(this Steps steps, SceneObject thing) =>
        steps.Signal(() => thing.Play(Joy(thing)), $"{thing.Name} is glad");

    /// <summary>Takes a thing off the stage, while the next step follows at once.</summary>
    public static Steps Leaves(this Steps steps, SceneObject thing) =>
        steps.Signal(() => Leave(thing), $"{thing.Name} leaves");

    /// <inheritdoc cref="Enters"/>
    public static void Enter(this SceneObject thing)
    {
        thing.Active = true;
        thing.Play(Entrance(thing));
        Onlookers.Watch(thing, LookTime);
    }

    internal static bool Drives(SceneObject thing) => Driving.Contains(NameOf(thing));

    internal static AnimationClip Joy(SceneObject thing) =>
        Drives(thing) ? Motions.RollForth(Way(thing))
        : Flying.ContainsKey(NameOf(thing)) || Stands(thing) ? Motions.Hop
        : Motions.Swell;

    private static AnimationClip Entrance(SceneObject thing) =>
        Drives(thing) ? Motions.RollIn(-Way(thing) * 2.6f)
        : Flying.TryGetValue(NameOf(thing), out var heading) ? Motions.Land(new(-1.8f * heading, 1.2f))
        : Stands(thing)
            ? (
                Alive.IsLiving(thing) ? Motions.HopIn
                : IsRooted(thing.Get<SpriteRenderer>()?.Sprite) ? Motions.GrowUp(FootOf(thing))
                : Motions.SetDown(FootOf(thing))
            )
        : thing.Get<BoardPosts>() is not null ? Motions.PutUp
        : Reunion.IsPond(thing.Get<SpriteRenderer>()?.Sprite) ? Motions.Spread
        : Motions.PinUp;

    private static void Leave(SceneObject thing)
    {
        var (place, area) = (thing.Position, AreaOf(thing));
        var leaving =
            Flying.TryGetValue(NameOf(thing), out var heading)
                ? thing.MoveBy(new Vector2(heading, 1) * (Screen.Bounds.Max.Y - area.Min.Y), LeavingTime)
            : Drives(thing)
                ? thing.MoveBy(
                    Vector2.UnitX
                        * (Way(thing) < 0 ? Screen.Bounds.Min.X - area.Max.X : Screen.Bounds.Max.X - area.Min.X),
                    LeavingTime
                )
            : thing.FadeTo(0, LeavingTime / 4);
        leaving.Ease(Ease.InQuad).Then(() => (thing.Active, thing.Position, thing.Opacity) = (false, place, 1));
    }

    /// <summary>At the farewell, the things of a row show one after another that they are glad too.</summary>
    internal static void Rejoice(IEnumerable<SceneObject> rows)
    {
        const double Step = 0.08;
        foreach (var row in rows)
        foreach (var (place, thing) in row.Children.Where(thing => thing.IsActive && !Alive.IsLiving(thing)).Index())
            thing.Play(Stands(thing) && !Drives(thing) ? Motions.Skip : Joy(thing)).After(place * Step);
    }

    /// <summary>
    /// Whatever was glad of the answers, and is still there, is glad at the farewell too. Only what bears a row keeps
    /// still.
    /// </summary>
    internal static void RejoiceAgain(Stage stage)
    {
        var shown = stage.Reunions.SelectMany(row => row.Children).Where(thing => thing.IsActive).ToList();
        var glad = stage
            .Rounds.Select(round => round.Correct)
            .SelectMany(answer => (Steps[])[answer.Before, answer.Speech, answer.After])
            .SelectMany(steps => steps.Played)
            .Where(joy => Motions.Joys.Contains(joy.Clip) && joy.Thing is { IsActive: true, WorldOpacity: > 0.5f })
            .Where(joy => joy.Thing.GetInChildren<SpriteRenderer>() is not null)
            .DistinctBy(joy => joy.Thing);
        foreach (var (thing, clip) in glad)
            if (!Alive.Hops(thing) && !shown.Exists(other => AreaOf(thing).Contains(other.Position)))
                thing.Play(Alive.IsLiving(thing) ? Motions.Hop : clip).After(Math.Abs(thing.Position.X) % 0.25);
    }

    /// <summary>Also where something is shown on its blossom.</summary>
    internal static bool IsRooted(Sprite? picture) =>
        picture is not null
        && (
            Rooted.Contains(picture.Subject())
            || Rooted.Any(plant => picture.Name.Contains($" on {plant} "))
            || Posted.Any(picture.Name.Contains)
        );

    private static float Way(SceneObject thing) => thing.Get<SpriteRenderer>()?.FlipX is true ? -Ahead : Ahead;

    private static bool Stands(SceneObject thing) => thing.Get<GroundShadow>() is not null;

    private static float FootOf(SceneObject thing) =>
        thing.Get<SpriteRenderer>()?.Sprite is { } picture ? picture.PaintedBounds.Min.Y * thing.Scale.Y : 0;

    /// <summary>
    /// A train with all its cars, or a tractor with its trailer, is what its first picture is. On a board each is but a
    /// picture, and drives over none beside it.
    /// </summary>
    private static string NameOf(SceneObject thing) =>
        thing.Parent?.Name == Exhibition.Board ? "" : thing.GetInChildren<SpriteRenderer>()?.Sprite?.Name ?? "";

    private static Bounds AreaOf(SceneObject thing) =>
        thing
            .GetAllInChildren<SpriteRenderer>()
            .Select(picture => picture.Bounds)
            .Aggregate((one, two) => one.Union(two));

    private static HashSet<string> NamesOf(params Thing[] things) => [.. things.Select(thing => thing.Sprite.Name)];
}
