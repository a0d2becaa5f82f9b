using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>What shows the way, and the streets it leads across.</summary>
public static class Signs
{
    /// <summary>
    /// A street that comes out of the city and joins the one in front. Its pivot is the middle of its crosswalk.
    /// </summary>
    public static readonly Sprite SideStreet = Drawn.Sprite(
        "side street",
        s =>
        {
            s.Flat(Polygon(-247, -144, 247, -144, 326, 124, -326, 124), Linen);
            s.Flat(Polygon(-231, -136, 231, -136, 306, 124, -306, 124), 0x7C86B0);
            s.Flat(Polygon(-4, -120, 4, -120, 5, -76, -5, -76) + Polygon(-6, 78, 6, 78, 7, 114, -7, 114), Linen);
            for (var stripe = -3; stripe <= 3; stripe++)
                s.Flat(
                    Polygon(stripe * 68 - 19, -52, stripe * 68 + 19, -52, stripe * 77 + 22, 52, stripe * 77 - 22, 52),
                    Ink.White
                );
        },
        Posture.Floats
    );

    public static readonly Sprite Street = Drawn.Sprite(
        "neighborhood street",
        s =>
        {
            s.Flat(Box(-660, -28, 1320, 56), Ink.Dusk.Light(0.4f));
            for (var x = -620; x < 640; x += 80)
                s.Flat(Box(x, -3, 40, 6, 3), Ink.White);
        }
    );

    /// <summary>A dashed square in which something is to be built.</summary>
    public static Sprite Plot(Hue hue) =>
        Composed.Drawn(
            $"{hue} dashed plot",
            150,
            150,
            s =>
            {
                var ink = new Ink(hue.Color);
                s.Flat(Box(-72, -72, 144, 144, 14), ink.Light(0.75f).Alpha(0.85f));
                for (var side = 0; side < 4; side++)
                    s.Put(edge => edge.Line("M-56-66H-32M-12-66H12M32-66H56", ink.Dark(), 6), 0, 0, degrees: 90 * side);
            }
        );

    /// <summary>A plump arrow 100 long at full size, about its (x, y). It points right, and turns clockwise.</summary>
    public static void Arrow(this Sketch s, float x, float y, float size, Ink ink, float degrees = 0)
    {
        using var _ = s.At(x, y, size, degrees);
        s.Bold(Polygon(-48, -16, 4, -16, 4, -40, 50, 0, 4, 40, 4, 16, -48, 16).Rounded(3), ink, 5);
    }

    /// <summary>A traffic light on a post, 286 high at full size.</summary>
    /// <param name="lit">One of its lamps, from 0 for green up to 2 for red.</param>
    public static void TrafficLight(this Sketch s, float x, float y, float size = 1, int? lit = null)
    {
        using var _ = s.At(x, y, size);
        var housing = Ink.Dusk.Light(0.1f);
        s.Shadow(0, 0, 36);
        s.Bold(Box(-7, -130, 14, 130) + Box(-18, -16, 36, 16, 5), Steel, 3);
        s.Bold(Box(-33, -286, 66, 164, 18), housing, 4);
        foreach (var (lamp, ink) in new[] { Leaves, Lemon, Cherry }.Index())
        {
            if (lamp == lit)
                s.Glow(0, -156 - 48 * lamp, 40, ink);
            s.Flat(Disc(0, -156 - 48 * lamp, 20), lamp == lit ? ink : ink.Mix(housing, 0.75f));
        }
    }
}
