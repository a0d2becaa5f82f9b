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
}
