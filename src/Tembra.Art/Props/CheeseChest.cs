/*
 * Paints one open chest from back to front: lid and dark inside, three wedges of cheese, then the
 * front, which hides the wedges' lower ends.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>The treasure of a mouse.</summary>
public static class CheeseChest
{
    /// <summary>An open chest, full of cheese. It stands on its feet.</summary>
    public static readonly Sprite Open = Drawn.Sprite(
        "open chest of cheese",
        s =>
        {
            s.Shadow(0, 0, 100);
            s.ChestBack(0, 0, 176, 76, Bark.Light(0.15f));
            // The wedges end at -60, below the rim at -76. The middle one comes last, so it
            // overlaps both neighbours.
            foreach (var (x, tip) in ((float, float)[])[(-40, -118), (40, -112), (0, -136)])
            {
                s.Bold(Polygon(x - 40, -60, x - 34, tip + 22, x + 36, tip, x + 42, -60).Rounded(5), Lemon, 4);
                s.Flat(Disc(x - 12, tip + 38, 8) + Disc(x + 18, tip + 26, 10), Lemon.Dark(0.2f));
            }
            s.ChestFront(0, 0, 176, 76, Bark.Light(0.15f));
        }
    );
}
