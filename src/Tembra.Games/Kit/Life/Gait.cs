namespace Tembra.Games.Kit.Life;

/// <summary>
/// Whoever travels is seen to do so in their own way, and looks where they go: on the ground they hop along, in the air
/// and in the water they beat their wings or fins, and what drives jolts. Nothing that moves them has to say so.
/// </summary>
internal sealed class Gait : Component
{
    /// <summary>In units a second, from which on they are in full swing.</summary>
    private const float Brisk = 2;

    /// <summary>In units. Nobody travels as far in a frame, so they have been put there.</summary>
    private const float Farthest = 1;

    /// <summary>In units. What has a place of its own may miss it by a rounding error.</summary>
    private const float Still = 0.0001f;

    /// <summary>Whoever rises or falls by more for each unit ahead leaps, or only changes height.</summary>
    private const float Steepest = 0.4f;
    private const float BeatsPerSecond = 3;
    private const float MostFolded = 0.5f;
    private const float Smoothness = 12;
    private const float Faint = 0.02f;

    /// <summary>They look to the side. The actors of a story look to the front, or to either.</summary>
    private static readonly HashSet<string> Catalogue = [.. Pictures.All.Select(thing => thing.Sprite.Name)];

    private static readonly Limb Tail = new(new(0.61f, 1), -90);
    private static readonly Limb Wings = new(new(0.36f, 0.55f), 0);

    /// <summary>Their wings or tails.</summary>
    private static readonly Dictionary<string, Limb> Beating = new()
    {
        [Pictures.Bee.Sprite.Name] = new(new(0.44f, 0.58f), -14),
        [Pictures.Dove.Sprite.Name] = new(new(0.36f, 0.6f), -14),
        [Pictures.Eagle.Sprite.Name] = new(new(0, 0.62f), 0),
        [Pictures.Fly.Sprite.Name] = new(new(0, 0.55f), 0),
        [Creatures.FlyingBird.Name] = Wings,
        [Creatures.Gull.Name] = Wings,
        [Pictures.Fish.Sprite.Name] = Tail,
        [Pictures.TropicalFish.Sprite.Name] = Tail,
    };

    /// <summary>They are all wings, so the whole picture folds.</summary>
    private static readonly HashSet<string> Fluttering = [Pictures.Bat.Sprite.Name, Pictures.Butterfly.Sprite.Name];

    private SpriteRenderer picture = null!;
    private bool drives;

    /// <summary>What somebody holds would stay behind if more of them moved than the wings.</summary>
    private bool carries;
    private Vector2 place;
    private float vigour;
    private float way;
    private bool isTurned;

    private bool Stands => Owner.Get<GroundShadow>() is not null;

    public static bool Suits(SceneObject thing) =>
        Alive.IsLiving(thing) || Comings.Drives(thing) || Beating.ContainsKey(NameOf(thing.Get<SpriteRenderer>()));

    /// <summary>Whether one hop of that height along the ground would only be a glide.</summary>
    public static bool TakesSeveralHops(SceneObject thing, Vector2 to, float hop) =>
        thing.Get<Gait>() is { Stands: true }
        && Math.Abs(to.Y - thing.Position.Y) < 1
        && Math.Abs(hop) < Vector2.Distance(thing.Position, to) / 4;

    /// <summary>Whether it stands there, with all that is in it, and nobody would carry it along the ground.</summary>
    public static bool WouldSlide(SceneObject thing, Vector2 to)
    {
        var way = Vector2.Abs(to - thing.Position);
        return way.X > way.Y
            && thing.GetInChildren<Gait>() is null
            && thing.GetInChildren<GroundShadow>() is { Foot: not null };
    }

    protected override void OnStart()
    {
        (picture, drives, place) = (Owner.Require<SpriteRenderer>(), Comings.Drives(Owner), Owner.LocalPosition);
        carries = Owner.GetAllInChildren<SpriteRenderer>().Count > 1;
    }

    protected override void OnLateUpdate()
    {
        var step = Owner.LocalPosition - place;
        place = Owner.LocalPosition;
        if (step.Length() < Still)
            step = Vector2.Zero;
        if (Clock.Delta == 0 || (step == Vector2.Zero && vigour == 0))
            return;
        var travels = step.Length() < Farthest && !Owner.IsInHand;
        var goesAhead = Math.Abs(step.X) * Steepest >= Math.Abs(step.Y);
        var pace = travels && (goesAhead || !Stands) ? Math.Min(1, step.Length() / Clock.Delta / Brisk) : 0;
        vigour += (pace - vigour) * Math.Min(1, Smoothness * Clock.Delta);
        way += Stands || drives ? step.Length() : BeatsPerSecond * Clock.Delta;
        if (step == Vector2.Zero && vigour < Faint)
            (vigour, way) = (0, 0);
        var name = NameOf(picture);
        var beats = Beating.TryGetValue(name, out var limb);
        if (!travels)
            isTurned = false;
        else if (Math.Abs(step.X) > Math.Abs(step.Y) && (beats || Catalogue.Contains(name)))
            isTurned = step.X > 0 != (picture.FlipX != Owner.Scale.X < 0);
        var beat = vigour * float.SinPi(drives ? 3 * way : way);
        var spread = 1 - MostFolded * beat * beat;
        if (beats)
            picture.Limb = limb with { Spread = spread };
        if (carries)
            return;
        var width = (isTurned ? -1 : 1) * (Fluttering.Contains(name) ? spread : 1);
        picture.Gait =
            Matrix3x2.CreateScale(width, 1, picture.Sprite?.Bounds.Center ?? Vector2.Zero)
            * (beats ? Matrix3x2.Identity : Swing(beat));
    }

    private Matrix3x2 Swing(float beat) =>
        drives ? Matrix3x2.CreateTranslation(0, 0.03f * Math.Abs(beat))
        : Stands ? Matrix3x2.CreateRotation(0.07f * beat) * Matrix3x2.CreateTranslation(0, 0.25f * Math.Abs(beat))
        : Matrix3x2.CreateScale(1 - 0.12f * beat, 1 + 0.12f * beat);

    private static string NameOf(SpriteRenderer? picture) => picture?.Sprite?.Subject() ?? "";
}
