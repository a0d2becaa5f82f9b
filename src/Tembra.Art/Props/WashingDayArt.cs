/*
 * Draws a box with two compartments and a clothes peg as separate sprites.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>What holds socks on the line, and what they are put into.</summary>
public static class WashingDayArt
{
    public static readonly Sprite SockBox = Drawn.Sprite(
        "sock box",
        s =>
        {
            s.Shadow(0, 128, 220);
            s.Bold(Box(-200, -126, 400, 252, 20), Paints.Cobalt, 8);
            s.Flat(Box(8, -110, 176, 216, 12).Paired, Paints.Linen);
        }
    );

    /// <summary>
    /// The origin becomes the pivot, which here lies 27 below the top of the peg and 11 above its
    /// lower end.
    /// </summary>
    public static readonly Sprite Peg = Drawn.Sprite(
        "clothes peg",
        s => s.Bold(Box(-7, -27, 14, 38, 4), Paints.Timber, 3)
    );
}
