/*
 * Makes two food words with their pictures through one helper, which takes the names, the colour
 * and the form of the body and puts the same stem on both.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>Two peppers that differ in colour and in shape.</summary>
public static class Peppers
{
    public static readonly Thing Red = Pepper(
        "red pepper",
        "el chile rojo",
        Paints.Cherry,
        Curve("M-20-34Q4-46 24-32Q34 26-30 56Q-6 14-20-34Z")
    );

    /// <summary>
    /// Three lobes that overlap by 12 join into one body. The middle one ends at y 54, which is 8
    /// below its neighbours.
    /// </summary>
    public static readonly Thing Green = Pepper(
        "green pepper",
        "el pimiento verde",
        Paints.Leaves,
        Box(-42, -36, 36, 82, 18) + Box(-18, -34, 36, 88, 18) + Box(6, -36, 36, 82, 18)
    );

    private static Thing Pepper(string english, string spanish, Ink skin, Form body) =>
        new(
            Topic.Food,
            english,
            spanish,
            Composed.Drawn(
                english,
                Thing.Size,
                Thing.Size,
                s =>
                {
                    s.Bold(body, skin, 7);
                    // Drawn over the body at a fixed place, so the top of a body must lie near (0,
                    // -36) to meet the stem.
                    s.Bold(Tube("M0-36Q0-52 12-55", 9) + Oval(1, -36, 18, 7), Paints.Evergreen, 0);
                }
            )
        );
}
