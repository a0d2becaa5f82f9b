using Tembra.Art.Sketching;
using Tembra.Art.Things;

namespace Tembra.Art.Props;

public static class SideArt
{
    private static readonly Ink Clay = 0xD9774B;

    public static readonly Sprite FlowerPot = Composed.Drawn(
        "clay flower pot",
        130,
        110,
        s =>
        {
            s.Bold(Forms.Polygon(-50, -26, 50, -26, 36, 50, -36, 50), Clay, 8);
            s.Bold(Forms.Box(-60, -50, 120, 28, 7), Clay.Light(0.15f), 4);
        }
    );
}
