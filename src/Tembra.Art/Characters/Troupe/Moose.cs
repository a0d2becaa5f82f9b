/*
 * Turns the common animal into a moose, with hooves, antlers and a head narrower than the shared
 * Skull.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A moose with broad antlers.</summary>
internal sealed class Moose() : Animal(0x9A6646, 0xD9AE84)
{
    private static readonly Ink Antler = 0xF2D2A0;

    public override Ink Iris => 0x6A4228;

    /// <summary>
    /// Clears the muzzle, whose top is at -150 - 29 = -179.
    /// </summary>
    public override float EyeLevel => -193;

    public override float MouthLevel => -142;

    public override void Tail(Sketch s) => s.Bold(Leaf(-40, -54, 30, -100, 0.5f), Fur, 3);

    public override void Leg(Sketch s)
    {
        s.Bold(Shank, Fur, 5);
        // The hoof covers the shank's end from -22 down to the ground at 0.
        s.Bold(Box(8, -22, 36, 22, 8), Fur.Dark(0.55f), 4);
    }

    public override void Ear(Sketch s)
    {
        // Drawn within Ear so that Still mirrors the antler too; the ear then overlaps it, and the
        // head covers the roots of both.
        s.Bold(
            Curve(
                    "M28-232Q46-244 52-262Q40-282 50-296Q62-292 66-278Q72-298 86-304Q94-292 88-276Q104-288 116-282Q116-266 100-254Q82-236 40-222Z"
                )
                .Rounded(2),
            Antler,
            5
        );
        s.Bold(Leaf(52, -202, 42, 96, 0.36f), Fur, 4);
    }

    public override void Head(Sketch s)
    {
        s.Bold(Curve("M0-240C38-240 58-218 58-190C58-176 54-166 56-156C58-136 34-122 0-122Z").Paired, Fur, 7);
        s.Bold(Oval(Gaze, -150, 50, 29), Belly, 5);
        Cheeks(s, -176, 40);
        // The forelock goes on after the head, so it hangs over the brow.
        s.Flat(Leaf(2, -232, 24, 200) + Leaf(2, -232, 24, 160), Fur.Dark(0.4f));
    }

    public override void Snout(Sketch s) => s.Flat(Oval(17, -161, 5, 6.5f).Turned(16).Paired, Fur.Dark(0.6f));
}
