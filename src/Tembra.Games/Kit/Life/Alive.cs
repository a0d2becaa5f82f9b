namespace Tembra.Games.Kit.Life;

/// <summary>
/// Whoever has eyes breathes while nothing else moves them, and hops when all are glad. Answers keep still, for they
/// are to be compared.
/// </summary>
internal sealed class Alive : Component
{
    private const float Breath = 3;

    /// <summary>A breath moves nothing by as much as a pixel from one pose to the next.</summary>
    private const float PosesPerSecond = 8;
    private static readonly Vector2 Chest = new(0.008f, 0.022f);

    private static readonly HashSet<string> Living =
    [
        .. Pictures.All.Where(thing => thing.Topic is Topic.Animals or Topic.People).Select(thing => thing.Sprite.Name),
        .. Actor.All.SelectMany(actor => Enum.GetValues<Stance>().Select(stance => actor.In(stance).Name)),
    ];

    private Pose own = Pose.Rest;
    private float time;

    public static bool IsLiving(SceneObject thing) => IsLiving(thing.Get<SpriteRenderer>()?.Sprite);

    public static bool IsLiving(Sprite? picture) => picture is not null && Living.Contains(picture.Subject());

    /// <summary>Whether it does so by itself when all are glad.</summary>
    public static bool Hops(SceneObject thing) =>
        thing.Get<Alive>() is not null && thing.Get<GroundShadow>() is not null;

    public static void WakeAll(Stage stage)
    {
        var answers = stage.Rounds.SelectMany(round => round.Options).Select(option => option.Object).ToList();
        foreach (var group in stage.Reunions.Prepend(stage.Play))
        foreach (var picture in group.GetAllInChildren<SpriteRenderer>(includeInactive: true))
        {
            var thing = picture.Owner;
            if (!Gait.Suits(thing) || answers.Exists(thing.IsWithin))
                continue;
            thing.Add(new Gait());
            if (IsLiving(thing) && thing.GetInParent<Animator>() is null)
                thing.Add(new Alive());
        }
    }

    /// <summary>Those who stand on the ground hop, each in their own time.</summary>
    public static void Rejoice()
    {
        foreach (var one in World.FindAll<Alive>())
            if (one.Owner.Pose == one.own && one.Owner.Get<GroundShadow>()?.Foot is { } foot)
                one.Owner.Play(Motions.Hop).After(Math.Abs(foot.X) % 0.25);
    }

    protected override void OnLateUpdate()
    {
        if (Owner.Pose != own)
        {
            (own, time) = (Pose.Rest, 0);
            return;
        }
        time += Clock.Delta;
        var drawn = MathF.Floor(time * PosesPerSecond) / PosesPerSecond;
        var depth = (1 - MathF.Cos(drawn * MathF.Tau / Breath)) / 2;
        Owner.Pose = own = Pose.Rest with { Stretch = Vector2.One + Chest * depth };
    }
}
