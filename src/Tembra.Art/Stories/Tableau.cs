using SkiaSharp;
using Tembra.Art.Backdrops;
using Tembra.Art.Characters;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Stories;

/// <summary>The picture on the page of a story: who does what, and where. Up to four act in it, side by side.</summary>
public sealed class Tableau(Setting where, params Role[] roles)
{
    private const float Side = 240;

    /// <summary>The picture is drawn in the pixels of its figures, and shows so many of them each way.</summary>
    private const float View = 420;

    private const float Feet = 172;
    private const float TableTop = 64;
    private const float WallFoot = 26;
    private const float ThingSize = 88;
    private const float PersonSize = 270;
    private const float HatSize = 120;

    private const float HatLevel = -236;

    /// <summary>At both sides, since the cloud may be behind an umbrella.</summary>
    private const string Drops =
        "M-176-150v20M-132-96v20M-184-40v20M-150 30v20M-190 90v20M176-150v20M132-96v20M184-40v20M150 30v20M190 90v20";

    /// <summary>Where a figure holds an umbrella for itself, and where it does for two.</summary>
    private static readonly SKRect Umbrella = Composed.Around(62, -222, 290, 290);
    private static readonly SKRect SharedUmbrella = Composed.Around(86, -252, 330, 330);

    /// <summary>A crown sits on top of a head, into which a hat is pulled down.</summary>
    private static readonly SKRect Crown = Composed.Around(0, -262, 92, 92);

    /// <summary>How much of the stage is seen behind the figures, and from which height down.</summary>
    private const float Scenery = 640;

    private const float SceneryTop = 120;

    /// <summary>So much at the side of the place, such as a vine, would be cut off in a picture.</summary>
    private const float Edge = 34;

    /// <summary>What is ridden in full view, with the place and the stance of its rider.</summary>
    private static readonly Dictionary<Thing, Saddle> Saddles = new()
    {
        [Pictures.Bike] = new(-108, 34, -74, 0.62f, Stance.Gives),
        [Pictures.Scooter] = new(-108, 22, -50, 0.66f, Stance.Gives),
        [Pictures.Sled] = new(-78, 10, -62, 0.72f, Stance.Sits, Tilt: 24),
    };

    private readonly Role[] cast = Array.FindAll(
        roles,
        role => role.Deed is not (Deed.Towers or Deed.Opens or Deed.Hovers)
    );

    /// <summary>All that a child can make out in it, also at the sides of the place.</summary>
    public IEnumerable<Thing> Things =>
        roles.SelectMany(role => role.Things).Concat(where.Place.Landmarks.SelectMany(landmark => landmark.Shows));

    /// <summary>Whom or what it is about.</summary>
    public Thing Hero => roles[0].Who;

    /// <summary>The hero alone, for a cover.</summary>
    public Sprite Portrait => Actor.Playing(Hero)?.Portrait ?? Hero.Sprite;

    public Sprite Picture => field ??= Sprite.Painted(ToString(), Side, Side, Paint);

    private bool IsAlone => cast.Length == 1;
    private bool IsSheltered => !IsAlone && Array.Exists(cast, role => role.With == Pictures.Umbrella);
    private bool IsHug => Array.Exists(cast, role => role.Deed == Deed.Hugs);

    /// <summary>Beside whom things look small.</summary>
    private bool HasSomebody =>
        Array.Exists(cast, role => role.Who.Topic == Topic.People || Actor.Playing(role.Who) is not null);

    private bool HasAnimal => Array.Exists(cast, role => role.Who.Topic == Topic.Animals);

    public static implicit operator Sprite(Tableau tableau) => tableau.Picture;

    public override string ToString() => $"{string.Join(", ", roles.AsEnumerable())} at {where}";

    private void Paint(SKCanvas canvas)
    {
        canvas.Scale(Side / View);
        canvas.Translate(View / 2, View / 2);
        var s = new Sketch(canvas);
        var page = Box(-View / 2, -View / 2, View, View, 26);
        using var _ = s.Within(page);
        PaintPlace(canvas);
        if (Array.Exists(roles, role => role.Who == Pictures.Rain))
        {
            s.Flat(page, Ink.Dusk.Alpha(0.25f));
            s.Flat(Oval(-104, Feet + 16, 74, 11) + Oval(112, Feet - 6, 62, 9), 0x8FC4E8);
            s.Line(Drops, 0x8FC4E8, 6);
        }
        if (Array.Exists(cast, role => role.Deed == Deed.Sails))
            s.Waters(View);
        if (Array.Exists(cast, role => role.Deed == Deed.Lies))
            s.Put(table => table.LongTable(Feet - TableTop), 0, Feet);
        foreach (var role in roles)
            if (role.Deed == Deed.Towers)
                Stand(canvas, s, role.Who, 88, Feet - 28, 236);
            else if (role.Deed == Deed.Opens)
                canvas.DrawFitted(role.Who, Composed.Around(88, WallFoot - 88, 184, 184));
        if (Array.Exists(roles, role => role.Who == Pictures.Rainbow))
            canvas.DrawFitted(Pictures.Rainbow, Composed.Around(0, -64, 390, 390));
        var sky = Array.FindAll(roles, role => role.Deed == Deed.Hovers && role.Who != Pictures.Rainbow);
        foreach (var (place, role) in sky.Index())
        {
            var x = IsAlone ? 118 : 130 * (place - (sky.Length - 1) / 2f);
            canvas.DrawFitted(role.Who, Composed.Around(x, -138, 118, 118));
        }
        foreach (var (place, role) in cast.Index())
            Act(canvas, s, role, place);
        if (Array.Find(cast, role => role.Deed == Deed.Gives) is { With: { } gift })
            canvas.DrawFitted(gift, Composed.Around(2, 34, ThingSize, ThingSize));
    }

    /// <summary>Somebody alone leaves room to see what stands at the side of the place.</summary>
    private void PaintPlace(SKCanvas canvas)
    {
        var zoom = View / Scenery;
        var left = IsAlone ? Edge : (Screen.Width - Scenery) / 2;
        where.Picture.Draw(
            canvas,
            SKRect.Create(
                -View / 2 - left * zoom,
                -View / 2 - SceneryTop * zoom,
                Screen.Width * zoom,
                Screen.Height * zoom
            )
        );
    }

    /// <summary>The last one looks back at the first.</summary>
    private void Act(SKCanvas canvas, Sketch s, Role role, int place)
    {
        var isCrowded = cast.Length > 2;
        var x =
            isCrowded ? 268f * place / (cast.Length - 1) - 134
            : !IsAlone
                ? (
                    IsHug ? 62
                    : IsSheltered ? 76
                    : 98
                ) * (2 * place - 1)
            : roles.Length == 1 ? 0
            : -66;
        if (Actor.Playing(role.Who) is not { } actor)
        {
            if (role is { Deed: Deed.Rides })
            {
                using var here = s.At(x, Feet);
                s.Bus(_ => canvas.DrawFitted(role.Who, Composed.Around(0, -140, 280, 280)));
                return;
            }
            if (role.Deed == Deed.Holds)
                canvas.DrawFitted(role.With!, Composed.Around(x + 8, Feet - 132, ThingSize, ThingSize));
            Stand(
                canvas,
                s,
                role.Who,
                x,
                role.Deed == Deed.Lies ? TableTop : Feet,
                role.Who.Topic == Topic.People ? PersonSize
                    : IsAlone ? 150
                    : HasSomebody || (HasAnimal && role.Who.Topic != Topic.Animals) ? 130
                    : 190
            );
            return;
        }
        using var _ = s.At(
            x,
            Feet,
            (
                isCrowded ? 2.4f / cast.Length
                : IsSheltered ? 0.8f
                : 1
            ) * (place > 0 && place == cast.Length - 1 ? -1 : 1)
        );
        if (role.Deed == Deed.Sails && role.With == Pictures.Canoe)
        {
            s.Put(paddler => actor.Paint(paddler, Stance.Cheers), 0, -60, 0.84f);
            Front(-76, 280)(s);
            s.Waves();
        }
        else if (role.Deed == Deed.Sails)
            s.SailingBoat(sailor =>
                actor.Paint(sailor, Stance.Cheers, role.With == Pictures.Boat ? null : Front(-116, ThingSize))
            );
        else if (role is { Deed: Deed.Rides, With: { } ridden } && Saddles.TryGetValue(ridden, out var saddle))
            Ride(canvas, s, actor, role, saddle);
        else if (role is { Deed: Deed.Rides, With: { } seat } && seat != Pictures.Bus)
        {
            s.Shadow(0, -2, 96);
            s.Put(rider => actor.Paint(rider, Stance.Cheers), 0, -70, 0.78f);
            Front(-88, 244)(s);
        }
        else if (role.Deed == Deed.Rides)
            s.Bus(passenger => actor.Paint(passenger, Stance.Cheers));
        else if (role is { Deed: Deed.Sleeps, With: { } box } && box == Pictures.Box)
            s.OpenBox(sleeper => actor.Paint(sleeper, Stance.Dozes));
        else if (role is { Deed: Deed.Sleeps, With: not null })
            s.Bed(sleeper => actor.Paint(sleeper, Stance.Dozes));
        else
        {
            s.Shadow(0, -2, 76);
            if (role.With == Pictures.Umbrella)
                canvas.DrawFitted(role.With, IsSheltered ? SharedUmbrella : Umbrella);
            actor.Paint(
                s,
                StanceOf(role),
                (role.Also is { } scarf ? RoundNeck(canvas, scarf) : null)
                    + role.Deed switch
                    {
                        Deed.Holds when role.With != Pictures.Umbrella => Front(-76, ThingSize),
                        Deed.Wears when role.With == Pictures.Coat => StoryProps.Coat,
                        Deed.Wears when role.Who == Pictures.Snowman => null,
                        Deed.Wears => Front(-92, 124),
                        _ => null,
                    }
            );
            if (role.Hat is { } hat)
                canvas.DrawFitted(hat, hat == Pictures.Crown ? Crown : Composed.Around(0, HatLevel, HatSize, HatSize));
            if (role is { Deed: Deed.Wears, With: { } clothes } && role.Who == Pictures.Snowman)
                s.DressSnowman(isWarm: clothes == Pictures.Scarf);
        }

        Action<Sketch> Front(float y, float size) =>
            role.With == Pictures.Flashlight
                ? StoryProps.LitFlashlight
                : _ => canvas.DrawFitted(role.With!, Composed.Around(2, y, size, size));
    }

    /// <summary>Beside its rider all of the bike, the scooter or the sled is seen.</summary>
    private static void Ride(SKCanvas canvas, Sketch s, Actor actor, Role role, Saddle saddle)
    {
        s.Shadow(0, -2, 96);
        using (s.At(0, saddle.Middle, degrees: saddle.Tilt))
            canvas.DrawFitted(role.With!, Composed.Around(0, 0, 244, 244));
        var isCarrier = role.With == Pictures.Bike;
        if (role.Also is { } load && isCarrier)
        {
            s.Line("M50-103H116M70-103V-84", Ink.Dusk, 6);
            canvas.DrawFitted(load, Composed.Around(86, -130, 66, 66));
        }
        // It faces the way it goes, with a hand on the handlebar.
        using (s.At(saddle.X, saddle.Y, -saddle.Size))
            actor.Paint(s, saddle.Stance, role.Also is { } scarf && !isCarrier ? RoundNeck(canvas, scarf) : null);
    }

    private static Action<Sketch> RoundNeck(SKCanvas canvas, Thing scarf) =>
        _ => canvas.DrawFitted(scarf, Composed.Around(2, -92, 124, 124));

    private Stance StanceOf(Role role) =>
        role.Deed switch
        {
            Deed.Holds when role.With == Pictures.Umbrella => Stance.Gives,
            Deed.Holds => Stance.Holds,
            Deed.Cheers => Stance.Cheers,
            Deed.Gasps => Stance.Gasps,
            Deed.Sleeps => Stance.Dozes,
            _ when IsHug || Array.Exists(cast, other => other.Deed == Deed.Gives) => Stance.Gives,
            _ => Stance.Stands,
        };

    private static void Stand(SKCanvas canvas, Sketch s, Thing thing, float x, float feet, float size)
    {
        s.Shadow(x, feet - 2, size * 0.42f);
        canvas.DrawFitted(thing, Composed.Around(x, feet - size / 2 + 4, size, size));
    }

    /// <param name="Middle">The height of the thing's middle, with which it stands on the ground.</param>
    /// <param name="X">Of the rider's feet, as is <paramref name="Y"/>.</param>
    /// <param name="Tilt">By which the picture of the thing is turned, so that it can be sat on.</param>
    private readonly record struct Saddle(float Middle, float X, float Y, float Size, Stance Stance, float Tilt = 0);
}
