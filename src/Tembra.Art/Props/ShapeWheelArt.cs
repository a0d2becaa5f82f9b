/*
 * Draws a wheel and its stand as separate sprites about one hub at (0, 0), so the wheel can turn
 * while the stand keeps still.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>A wheel to spin, and its stand. The pivot of both is the hub.</summary>
public static class ShapeWheelArt
{
    public static readonly Sprite Stand = Drawn.Sprite(
        "stand of the shape wheel",
        s =>
        {
            s.Shadow(0, 318, 150);
            s.Bold(Tube("M0 0L96 312", 22).Paired, Paints.Bark, 5);
        }
    );

    public static readonly Sprite Wheel = Drawn.Sprite(
        "shape wheel",
        s =>
        {
            s.Bold(Disc(0, 0, 184), Paints.Cherry, 8);
            // Each peg is drawn at the same spot in a frame turned by another 30 degrees. An even
            // count keeps the two colours alternating all the way round.
            for (var peg = 0; peg < 12; peg++)
                using (s.At(0, 0, degrees: 30 * peg))
                    s.Solid(Disc(0, 158, 13), peg % 2 == 0 ? Paints.Lemon : Ink.White);
            s.Flat(Disc(0, 0, 132), Paints.Linen);
        }
    );
}
