using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>What is dug out of a mine.</summary>
public static class Gems
{
    /// <summary>Cut round, so that nobody who looks for a shape with corners takes it for one.</summary>
    public static Sprite Round(Hue hue) =>
        Drawn.Sprite(
            $"{hue} round gem",
            s =>
            {
                s.Bold(Disc(0, 0, 44), hue.Ink, 4);
                for (var degrees = 0; degrees < 360; degrees += 45)
                    s.Put(facet => facet.Line("M0-27V-40", hue.Ink.Light(0.5f), 3), 0, 0, degrees: degrees);
                s.Flat(Disc(0, 0, 27), hue.Ink.Light(0.45f));
                s.Flat(Oval(-9, -11, 9, 5).Turned(-35), Ink.White.Alpha(0.9f));
            }
        );

    /// <summary>Seen from the side, as in a treasure.</summary>
    public static Sprite Cut(Hue hue) =>
        Drawn.Sprite(
            $"{hue} cut gem",
            s =>
            {
                s.Bold(Polygon(-25, -36, 25, -36, 48, -8, 0, 44, -48, -8).Rounded(3), hue.Ink, 4);
                s.Flat(Polygon(-25, -34, 25, -34, 15, -8, -15, -8), hue.Ink.Light(0.35f));
                s.Flat(Polygon(-15, -8, 15, -8, 0, 40), hue.Ink.Light(0.5f));
                s.Flat(Polygon(-27, -33, -15, -8, -44, -8), hue.Ink.Light(0.65f));
                s.Flat(Oval(-6, -24, 9, 4).Turned(-12), Ink.White.Alpha(0.9f));
            }
        );
}
