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

    /// <summary>The picture is drawn in the pixels of its figures, and shows so many of them each way.</summary>
    private const float View = 420;

    private const float Feet = 172;
    private const float TableTop = 64;
    private const float ThingSize = 88;

    /// <summary>How much of the stage is seen behind the figures, and from which height down.</summary>
    private const float Scenery = 640;

    private const float SceneryTop = 120;

    private static readonly Ink Sea = 0x3AAEE8;
    private static readonly Ink Wood = 0xC98A52;

    private readonly Role[] cast = Array.FindAll(roles, role => role.Deed is not (Deed.Towers or Deed.Hovers));

    /// <summary>All that a child can make out in it, also at the sides of the place.</summary>
    public IEnumerable<Thing> Things =>
        roles.SelectMany(role => role.Things).Concat(where.Place.Landmarks.SelectMany(landmark => landmark.Shows));

    /// <summary>Whom or what it is about.</summary>
    public Thing Hero => roles[0].Who;

    /// <summary>The hero alone, for a cover.</summary>
    public Sprite Portrait => Actor.Playing(Hero)?.Portrait ?? Hero.Sprite;

    public Sprite Picture => field ??= Sprite.Painted(ToString(), Side, Side, Paint);

    private bool IsAlone => cast.Length == 1;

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
            s.Flat(page, Ink.Dusk.Alpha(0.2f));
        if (Array.Exists(cast, role => role.Deed == Deed.Sails))
        {
            s.Fade(Box(-View / 2, -50, View, 66), Sea.Alpha(0), Sea);
            s.Fade(Box(-View / 2, 16, View, View), Sea, Sea.Dark(0.3f));
        }
        if (Array.Exists(cast, role => role.Deed == Deed.Lies))
            PaintTable(s);
        foreach (var role in roles)
            if (role.Deed == Deed.Towers)
                Stand(canvas, s, role.Who, cast.Length == 0 ? 0 : 88, Feet - 28, 236);
            else if (role.Deed == Deed.Hovers)
                canvas.DrawFitted(role.Who, Composed.Around(IsAlone ? 118 : 0, -138, 118, 118));
        foreach (var (place, role) in cast.Index())
            Act(canvas, s, role, place);
        if (Array.Find(cast, role => role.Deed == Deed.Gives) is { With: { } gift })
            canvas.DrawFitted(gift, Composed.Around(2, 34, ThingSize, ThingSize));
    }

    /// <summary>Somebody alone leaves room to see what stands at the side of the place.</summary>
    private void PaintPlace(SKCanvas canvas)
    {
        var zoom = View / Scenery;
        var left = IsAlone ? 0 : (Screen.Width - Scenery) / 2;
        where.Still.Draw(
            canvas,
            SKRect.Create(
                -View / 2 - left * zoom,
                -View / 2 - SceneryTop * zoom,
                Screen.Width * zoom,
                Screen.Height * zoom
            )
        );
    }

    private static void PaintTable(Sketch s)
    {
        s.Shadow(0, Feet, 190);
        s.Bold(Box(130, TableTop, 22, Feet - TableTop, 6).Paired, Wood.Dark(), 4);
        s.Bold(Box(-182, TableTop - 8, 364, 26, 10), Wood, 6);
    }

    /// <summary>The second one looks back at the first.</summary>
    private void Act(SKCanvas canvas, Sketch s, Role role, int place)
    {
        var x =
            !IsAlone ? 98 * (2 * place - 1)
            : roles.Length == 1 ? 0
            : -66;
        if (Actor.Playing(role.Who) is not { } actor)
        {
            Stand(canvas, s, role.Who, x, role.Deed == Deed.Lies ? TableTop : Feet, IsAlone ? 150 : 130);
            return;
        }
        using var _ = s.At(x, Feet, place == 0 ? 1 : -1);
        if (role.Deed == Deed.Sails)
            Sail(s, actor);
        else if (role.Deed == Deed.Rides)
            LookOut(s, actor);
        else
        {
            s.Shadow(0, -2, 76);
            actor.Paint(
                s,
                StanceOf(role),
                role.Deed switch
                {
                    Deed.Holds => Front(-76, ThingSize),
                    Deed.Wears when role.With == Pictures.Coat => Coat,
                    Deed.Wears => Front(-92, 124),
                    _ => null,
                }
            );
        }

        Action<Sketch> Front(float y, float size) =>
            _ => canvas.DrawFitted(role.With!, Composed.Around(2, y, size, size));
    }

    private Stance StanceOf(Role role) =>
        role.Deed switch
        {
            Deed.Holds => Stance.Holds,
            Deed.Cheers => Stance.Cheers,
            Deed.Gasps => Stance.Gasps,
            Deed.Sleeps => Stance.Dozes,
            _ when Array.Exists(cast, other => other.Deed == Deed.Gives) => Stance.Gives,
            _ => Stance.Stands,
        };

    private static void Coat(Sketch s)
    {
        Ink tan = 0xE0AC62;
        s.Bold(Curve("M-32-138C-50-112-60-70-58-30Q0-14 62-30C62-70 52-112 34-138Z"), tan, 6);
        s.Bold(Tube("M38-114Q54-102 60-84", 28).Paired, tan, 5);
        s.Line("M2-132V-24M-56-76H60", tan.Dark(0.45f), 4);
        s.Flat(Puffs(-14, -104, 4, 18, -104, 4, -14, -54, 4, 18, -54, 4), tan.Dark(0.55f));
    }

    private static void LookOut(Sketch s, Actor actor)
    {
        var window = Box(-132, -196, 156, 112, 18);
        s.Shadow(0, -2, 176);
        s.Bold(Box(-168, -226, 336, 204, 34), 0xFFC53A, 10);
        s.Flat(Box(-166, -72, 332, 16), 0xE8504A);
        s.Flat(window, 0xD6F1FF);
        using (s.Within(window))
        using (s.At(-54, -6, 0.72f))
            actor.Paint(s, Stance.Cheers);
        s.Edge(window, 0x5A4A6E, 6);
        s.Bold(Box(48, -196, 92, 158, 14), 0xA9E0FA, 5);
        s.Line("M94-194V-40", 0x5A4A6E, 5);
        foreach (var x in new[] { -96, 100 })
        {
            s.Bold(Disc(x, -24, 32), 0x4A4468, 4);
            s.Flat(Disc(x, -24, 13), 0xD9DFEE);
        }
    }

    private static void Sail(Sketch s, Actor actor)
    {
        using var _ = s.At(0, -36);
        s.Bold(Tube("M62-30V-268", 8), Wood, 2);
        s.Bold(Curve("M70-262Q152-190 150-84H70Z"), 0xFFF4DF, 7);
        s.Flat(Curve("M70-150H142Q150-118 150-98H70Z") & Curve("M70-262Q152-190 150-84H70Z"), 0xFF7F6B);
        using (s.At(-34, -24, 0.84f))
            actor.Paint(s, Stance.Cheers);
        s.Bold(Curve("M-152-70H160Q146 6 92 8H-84Q-138 6-152-70Z"), 0xE8504A, 10);
        s.Line("M-142-50H150", Ink.White, 7);
        s.Fade(
            Curve("M-260-6Q-230-22-200-6T-140-6T-80-6T-20-6T40-6T100-6T160-6T220-6T280-6V120H-260Z"),
            Sea.Light(0.12f),
            Sea.Dark(0.3f)
        );
    }

    private static void Stand(SKCanvas canvas, Sketch s, Thing thing, float x, float feet, float size)
    {
        s.Shadow(x, feet - 2, size * 0.42f);
        canvas.DrawFitted(thing, Composed.Around(x, feet - size / 2 + 4, size, size));
    }
}
