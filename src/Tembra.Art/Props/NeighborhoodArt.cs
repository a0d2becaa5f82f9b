/*
 * Holds a cart and two pieces of road, painted from back to front, with loops that set out the
 * stripes and dashes evenly about x 0.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>What stands and lies in the streets of a town.</summary>
public static class NeighborhoodArt
{
    public static readonly Sprite FruitCart = Drawn.Sprite(
        "fruit cart",
        s =>
        {
            // Comes before the wagon, which covers the posts where they overlap.
            s.Bold(Box(330, -270, 20, 280, 6).Paired, Paints.Bark, 4);
            s.FlatWagon(0, 126, 768, deck: 126, Paints.Cherry);
        }
    );

    public static readonly Sprite Crosswalk = Drawn.Sprite(
        "crosswalk",
        s =>
        {
            s.Flat(Polygon(-250, -70, 250, -70, 290, 70, -290, 70).Rounded(8), Ink.Dusk.Light(0.35f));
            // The pitch grows from 68 at the far edge to 77 at the near one, for depth. Stripe 3
            // spans 185 to 223 above and 209 to 253 below.
            for (var stripe = -3; stripe <= 3; stripe++)
                s.Flat(
                    Polygon(stripe * 68 - 19, -52, stripe * 68 + 19, -52, stripe * 77 + 22, 52, stripe * 77 - 22, 52),
                    Ink.White
                );
        }
    );

    public static readonly Sprite Street = Drawn.Sprite(
        "neighborhood street",
        s =>
        {
            s.Flat(Box(-420, -28, 840, 56, 28), Ink.Dusk.Light(0.4f));
            // The last of ten dashes runs from 340 to 380 and so mirrors the first.
            for (var x = -380; x < 380; x += 80)
                s.Flat(Box(x, -3, 40, 6, 3), Ink.White);
        }
    );
}
