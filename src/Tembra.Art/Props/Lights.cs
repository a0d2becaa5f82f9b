using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>What shines.</summary>
public static class Lights
{
    /// <summary>Light around a thing that the child is to notice, or has found.</summary>
    /// <param name="ink">Yellow, unless told otherwise.</param>
    public static Sprite Halo(float radius, Ink? ink = null)
    {
        var light = ink ?? Lemon;
        return Composed.Drawn($"{light.Value} halo", 2 * radius, 2 * radius, s => s.Glow(0, 0, radius, light));
    }

    /// <summary>A star that has come out.</summary>
    public static void ShiningStar(this Sketch s, float radius)
    {
        s.Glow(0, 0, radius * 1.8f, Lemon.Alpha(0.6f));
        s.Solid(Star(0, 0, radius).Rounded(radius * 0.08f), Lemon, 3);
    }

    /// <summary>The place of a star that is yet to shine.</summary>
    public static readonly Sprite UnlitStar = Drawn.Sprite(
        "unlit star",
        s =>
        {
            var star = Star(0, 0, 78, waist: 0.6f).Rounded(12);
            s.Flat(star, Ink.Dusk.Alpha(0.4f));
            s.Edge(star, Linen.Alpha(0.45f), 7);
        }
    );

    /// <summary>A paper lantern that shines, on a cord from the upper edge of the picture.</summary>
    public static Sprite HungLantern(int number) =>
        Drawn.Sprite(
            $"paper lantern {number}",
            s =>
            {
                s.Line("M0-250V-120", Linen, 4);
                s.Glow(0, 0, 180, Lemon.Alpha(0.5f));
                s.PaperLantern(0, 0, 140, Bright(number));
            }
        );

    /// <summary>A paper lantern about its (x, y), on a cord that is drawn elsewhere.</summary>
    public static void PaperLantern(this Sketch s, float x, float y, float radius, Ink paper)
    {
        using var _ = s.At(x, y, radius / 100);
        s.Bold(Box(-34, -96, 68, 192, 8), Cherry, 3);
        s.Bold(Oval(0, 0, 100, 85), paper, 9);
        s.Edge(Oval(0, 0, 74, 84), paper.Dark(0.16f), 4);
        s.Edge(Oval(0, 0, 36, 84), paper.Dark(0.16f), 4);
    }

    /// <summary>
    /// A flashlight 142 long at full size, about its (x, y). It points right, or left at a negative size.
    /// </summary>
    public static void Flashlight(this Sketch s, float x, float y, float size, Ink ink, float degrees = 0)
    {
        using var _ = s.At(x, y, size, degrees);
        s.Bold(Box(-70, -19, 94, 38, 12), ink, 4);
        s.Bold(Polygon(62, -33, 20, -20, 20, 20, 62, 33), Stone, 3);
        s.Bold(Box(58, -34, 13, 68, 6), Lemon, 2);
        s.Flat(Box(-32, -7, 24, 13, 6), ink.Light(0.6f));
    }

    /// <summary>A spotlight on three legs, which points up to the left, or to the right at a negative size.</summary>
    public static void Spotlight(this Sketch s, float x, float y, float size = 1)
    {
        using var _ = s.At(x, y, size);
        s.Shadow(0, 0, 50);
        s.Line("M0-110V-40L-36 0M0-40L36 0", Steel.Dark(0.3f), 9);
        using var head = s.At(0, -130, degrees: 20);
        s.Bold(Polygon(-44, -36, 34, -22, 34, 22, -44, 36).Rounded(6), Tangerine, 6);
        s.Bold(Oval(-46, 0, 11, 38), Lemon, 0);
    }

    /// <summary>One of five, whose pivot is the middle of the star.</summary>
    public static Sprite StarPoint(int point, bool isLit) =>
        Drawn.Sprite(
            $"{(isLit ? "lit" : "dark")} star point {point + 1}",
            s =>
                s.Put(
                    one => one.Bold(Polygon(0, 0, -28, -38, 0, -100, 28, -38), isLit ? Lemon : Steel, 4),
                    0,
                    0,
                    degrees: 72 * point
                )
        );

    /// <summary>A lamp that is on.</summary>
    public static void LitLamp(this Sketch s, float radius, Ink ink)
    {
        s.Glow(0, 0, radius * 2.7f, ink.Alpha(0.7f));
        s.Solid(Disc(0, 0, radius), ink);
        s.Flat(Disc(radius * -0.32f, radius * -0.32f, radius * 0.28f), ink.Light(0.7f));
    }
}
