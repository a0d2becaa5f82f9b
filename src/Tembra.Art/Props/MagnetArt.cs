/*
 * Draws a magnet by cutting one form out of another, over a rod that comes first so that its lower
 * end is hidden.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>A horseshoe magnet on a rod.</summary>
public static class MagnetArt
{
    public static Sprite Hanging(Hue hue) =>
        Drawn.Sprite(
            $"{hue} hanging magnet",
            s =>
            {
                s.Line("M0-230V-100", Paints.Steel.Dark(0.4f), 10);
                // The cut reaches down to y 80 and the legs only to 70, so the gap is open at the
                // bottom.
                var horseshoe =
                    (Disc(0, -20, 96) + Box(-96, -20, 192, 90)) - (Disc(0, -20, 40) + Box(-40, -20, 80, 100));
                s.Bold(horseshoe, new Ink(hue.Color), 8);
                s.Bold(Box(40, 34, 56, 36, 3).Paired, Paints.Steel.Light(0.5f), 4);
            }
        );
}
