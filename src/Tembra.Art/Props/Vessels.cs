/*
 * Draws a vase of fixed colour and an ice cream tub in the hue asked for, both laid out about (0,
 * 0).
 */
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>A vase with room for a label, and a tub of ice cream.</summary>
public static class Vessels
{
    public static readonly Holder Vase = new(
        "dotted vase",
        150,
        146,
        Composed.Around(0, 18, 92, 92),
        s =>
        {
            // Belly and neck are joined into one form, so that no contour runs across the place
            // where they meet.
            s.Bold(Box(-66, -44, 132, 114, 40) + Box(-34, -64, 68, 40), new Ink(Palette.Teal), 8);
            s.Bold(Box(-44, -70, 88, 14, 7), new Ink(Palette.Teal).Light(0.3f), 3);
        }
    );

    public static Sprite Tub(Hue hue) =>
        Composed.Drawn(
            $"{hue} ice cream tub",
            180,
            190,
            s =>
            {
                var flavour = new Ink(hue.Color);
                // The side scoops reach down to -22 + 36 = 14, so the cup and its rim have to come
                // afterwards to cover their lower edge.
                s.Bold(Puffs(-40, -22, 36, 40, -22, 36, 0, -48, 42), flavour.Light(0.45f), 8);
                s.Bold(Polygon(-76, -8, 76, -8, 62, 84, -62, 84).Rounded(5), flavour, 9);
                s.Bold(Box(-86, -18, 172, 22, 9), Ink.White, 4);
                s.Flat(Star(0, 44, 26).Rounded(2), Ink.White);
            }
        );
}
