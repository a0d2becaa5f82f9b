/*
 * Holds a clay flower pot, drawn at 130 by 110 by the sketch's FlowerPot.
 */
using Tembra.Art.Sketching;
using Tembra.Art.Things;

namespace Tembra.Art.Props;

public static class SideArt
{
    public static readonly Sprite FlowerPot = Composed.Drawn(
        "clay flower pot",
        130,
        110,
        s => s.FlowerPot(0, 50, 120, 100)
    );
}
