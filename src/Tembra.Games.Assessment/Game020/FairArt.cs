/*
 * Draws the fair's wheel, its stand, the bunting and the car as sprites that are created once and
 * shared. Wheel and stand are separate so that the wheel can turn while the stand keeps still.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Assessment.Game020;

/// <summary>The wheel of the street fair, and the buddy's car.</summary>
internal static class FairArt
{
    public static readonly Sprite Wheel = Drawn.Sprite(
        "spinner",
        s =>
        {
            const int Slices = 7;
            s.Spinner(116, Slices);
            // Sets one star per slice by turning the drawing, about 51.4 degrees a step. The float
            // factor keeps the division from being cut to whole degrees.
            for (var slice = 0; slice < Slices; slice++)
                using (s.At(0, 0, 1, 360f * slice / Slices))
                    s.Flat(Star(0, -74, 14), Ink.White);
            s.Bold(Disc(0, 0, 20), Paints.Linen, 3);
        }
    );

    /// <summary>Its pivot is the wheel's hub.</summary>
    public static readonly Sprite Stand = Drawn.Sprite(
        "spinner stand",
        s =>
        {
            s.Shadow(0, 256, 76);
            s.Bold(Tube("M-52 250L0 0 52 250M-38 190H38", 14), Paints.Timber, 3);
            // The pointer's tip is at -116, which matches the 116 given to the wheel's spinner, so
            // it meets the rim.
            s.Bold(Polygon(-18, -146, 18, -146, 0, -116).Rounded(3), Paints.Cherry, 2);
        }
    );

    public static readonly Sprite Bunting = Drawn.Sprite("fair bunting", s => s.Bunting(-274, 532, 0, 26));

    /// <summary>Facing right, standing on its pivot.</summary>
    public static readonly Sprite Car = Drawn.Sprite("open car", s => s.OpenCar(0, 0, 1.08f, Paints.Cherry));
}
