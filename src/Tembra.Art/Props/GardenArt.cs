/*
 * Draws a labelled pot, its glow and a round bush, with pot and bush shaped by the FlowerPot and
 * RoundBush extensions in Greenery.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

public static class GardenArt
{
    public static readonly Holder Pot = new(
        "labelled flower pot",
        180,
        160,
        Composed.Around(0, 18, 104, 52),
        s =>
        {
            s.FlowerPot(0, 76, 172, 150);
            s.Flat(Box(-60, -18, 120, 72, 14), Paints.Linen);
        }
    );

    public static readonly Sprite Glow = Drawn.Sprite(
        "glow of a flower pot",
        s =>
        {
            // The rim box follows Pot: FlowerPot(0, 76, 172, 150) has its rim from -86 to 86 and
            // its top at 76 - 150 = -74.
            s.Edge(PotShape + Box(-86, -74, 172, 36, 9), Paints.Lemon, 24);
            s.Bold(Forms.Star(74, -96, 24).Rounded(2), Paints.Lemon, 2);
        }
    );

    public static readonly Sprite Bush = Drawn.Sprite("round bush", s => s.RoundBush(0, 0, 332, 262, Paints.Leaves));

    private static Form PotShape => Polygon(-76, -44, 76, -44, 62, 72, -62, 72).Rounded(4);
}
