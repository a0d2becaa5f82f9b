/*
 * Draws the cog, robot and antennas of the moon world. Robot sets a finished head picture on a
 * body sketched on the same canvas, and Antenna looks up its lean by number.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>Machines and feelers of the moon world.</summary>
public static class SpaceArt
{
    public static readonly Sprite Cog = Drawn.Sprite("word machine cog", s => s.Cog(0, 0, 1, Paints.Tangerine));

    public static readonly Sprite Robot = Composed.Painted(
        "whole robot",
        160,
        260,
        canvas =>
        {
            var (s, steel) = (new Sketch(canvas), (Ink)0x90A4AE);
            // Limbs go first so that the body covers where they join it. Paired adds the mirrored
            // arm and leg.
            s.Solid((Tube("M22 70V116", 20) + Box(8, 110, 44, 18, 8) + Tube("M44 8L68 52", 16)).Paired, steel.Dark());
            s.Bold(Box(-48, -14, 96, 92, 16), steel);
            s.Solid(Disc(0, 32, 18), new Ink(Palette.Yellow));
            canvas.DrawFitted(Pictures.Robot, Composed.Around(0, -68, 124, 124));
        }
    );

    /// <summary>
    /// Upright first, then pairs leaning ever further to either side, so the first one, three or
    /// five antennas form an even fan. Antenna accepts 0 to 4 accordingly.
    /// </summary>
    private static readonly float[] Leans = [0, -28, 28, -56, 56];

    public static Sprite Antenna(int number) =>
        Drawn.Sprite(
            $"moon creature's antenna {number}",
            s =>
            {
                using var lean = s.At(0, 0, degrees: Leans[number]);
                s.Line("M0 0V-130", Paints.Grass, 8);
                s.Bold(Disc(0, -134, 16), Paints.Bright(number), 4);
            }
        );
}
