using SkiaSharp;
using Tembra.Art.Backdrops;
using Tembra.Art.Characters;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Stories;

/// <summary>The picture on the page of a story: who does what, and where. One or two act in it, side by side.</summary>
public sealed class Tableau(Setting where, params Role[] roles)
{
    private const float Side = 240;

    /// <summary>The picture is drawn in the pixels of its figures, and shows so many of them.</summary>
    private const float View = 420;

    private const float Feet = 168;
    private const float ThingSize = 92;

    /// <summary>The part of the stage that is seen behind the figures: its calm middle, with the horizon.</summary>
    private static readonly SKRect Scenery = SKRect.Create(320, 120, 640, 640);

    private static readonly Ink Water = 0x3FB2EA;

    private readonly Role[] cast = Array.FindAll(roles, role => role.Deed is not (Deed.Towers or Deed.Hovers));

    public Setting Where => where;

    public IReadOnlyList<Role> Roles => roles;

    /// <summary>Whom or what it is about.</summary>
    public Thing Hero => roles[0].Who;

    /// <summary>The hero alone, for a cover.</summary>
    public Sprite Star => Actor.Playing(Hero)?.In(Stance.Stands).WithPivot(0.5f, 0.5f) ?? Hero.Sprite;

    public Sprite Picture => Composed.Painted(ToString(), Side, Side, Paint);

    public static implicit operator Sprite(Tableau tableau) => tableau.Picture;

    public override string ToString() => $"{string.Join(", ", roles.AsEnumerable())} at {where}";

    private void Paint(SKCanvas canvas)
    {
        canvas.Scale(Side / View);
        var s = new Sketch(canvas);
        using var _ = s.Within(Box(-View / 2, -View / 2, View, View, 26));
        var zoom = View / Scenery.Width;
        where.Still.Draw(
            canvas,
            SKRect.Create(
                -View / 2 - Scenery.Left * zoom,
                -View / 2 - Scenery.Top * zoom,
                Screen.Width * zoom,
                Screen.Height * zoom
            )
        );
        foreach (var role in roles)
            if (role.Deed == Deed.Towers)
                Stand(canvas, s, role.Who, cast.Length == 0 ? 0 : 92, Feet - 26, 270);
            else if (role.Deed == Deed.Hovers)
                canvas.DrawFitted(role.Who, Composed.Around(cast.Length == 1 ? 112 : 0, -136, 120, 120));
        foreach (var (place, role) in cast.Index())
            Act(canvas, s, role, place);
        if (Array.Find(cast, role => role.Deed == Deed.Gives) is { With: { } gift })
            canvas.DrawFitted(gift, Composed.Around(2, 20, ThingSize, ThingSize));
    }

    /// <summary>The second one looks back at the first.</summary>
    private void Act(SKCanvas canvas, Sketch s, Role role, int place)
    {
        var isAlone = cast.Length == 1;
        var x =
            !isAlone ? 104 * (2 * place - 1)
            : roles.Length == 1 ? 0
            : -66;
        if (Actor.Playing(role.Who) is not { } actor)
        {
            Stand(canvas, s, role.Who, x, Feet, isAlone ? 190 : 140);
            return;
        }
        using var _ = s.At(x, Feet, place == 0 ? 1 : -1);
        if (role is { Deed: Deed.Rides or Deed.Sails, With: { } vehicle })
        {
            Ride(canvas, s, actor, vehicle, isAfloat: role.Deed == Deed.Sails);
            return;
        }
        s.Shadow(0, -2, 76);
        actor.Paint(
            s,
            StanceOf(role),
            held: role.Deed == Deed.Holds ? Shown(-80, ThingSize) : null,
            worn: role.Deed == Deed.Wears ? Shown(-88, 128) : null
        );

        Action<Sketch> Shown(float y, float size) =>
            _ => canvas.DrawFitted(role.With!, Composed.Around(2, y, size, size));
    }

    private Stance StanceOf(Role role) =>
        role.Deed switch
        {
            Deed.Holds => Stance.Holds,
            Deed.Gives => Stance.Gives,
            Deed.Cheers => Stance.Cheers,
            Deed.Gasps => Stance.Gasps,
            Deed.Sleeps => Stance.Dozes,
            _ when Array.Exists(cast, other => other.Deed == Deed.Gives) => Stance.Gives,
            _ => Stance.Stands,
        };

    private static void Ride(SKCanvas canvas, Sketch s, Actor actor, Thing vehicle, bool isAfloat)
    {
        if (isAfloat)
            s.Flat(Box(-View, -130, 2 * View, 260), Water);
        else
            s.Shadow(0, -2, 110);
        using (s.At(0, -74, 0.86f))
            actor.Paint(s, Stance.Cheers);
        canvas.DrawFitted(vehicle, Composed.Around(0, -78, 220, 160));
        if (isAfloat)
            s.Flat(Box(-View, -22, 2 * View, 200), Water.Dark());
    }

    private static void Stand(SKCanvas canvas, Sketch s, Thing thing, float x, float feet, float size)
    {
        s.Shadow(x, feet - 2, size * 0.42f);
        canvas.DrawFitted(thing, Composed.Around(x, feet - size / 2 + 4, size, size));
    }
}
