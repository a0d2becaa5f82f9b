/*
 * Draws the round badge and the badge with ribbon tails as holders for a category's picture, both
 * through Rosette.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game633;

/// <summary>What a full category earns.</summary>
internal static class BadgeArt
{
    public static Holder Badge(Hue hue) =>
        new($"{hue} badge", 124, 124, Composed.Around(0, 0, 58, 58), s => Rosette(s, hue, y: 0));

    /// <summary>
    /// The centre at -33 is given twice, to the holder and to Rosette, so that the picture lands on
    /// the white disc.
    /// </summary>
    public static Holder Ribbon(Hue hue) =>
        new(
            $"{hue} ribbon",
            124,
            190,
            Composed.Around(0, -33, 58, 58),
            s =>
            {
                s.Bold(Polygon(2, 0, 36, -6, 54, 78, 32, 68, 16, 90).Paired, new Ink(hue.Color), 3);
                Rosette(s, hue, y: -33);
            }
        );

    /// <summary>
    /// Painted from back to front: the coloured disc of radius 44 under the white one of 38 leaves
    /// a ring 6 wide.
    /// </summary>
    private static void Rosette(Sketch s, Hue hue, float y)
    {
        s.Bold(Forms.Star(0, y, 54, 14, 0.86f).Rounded(4), Paints.Lemon, 3);
        s.Flat(Disc(0, y, 44), new Ink(hue.Color));
        s.Flat(Disc(0, y, 38), Ink.White);
    }
}
