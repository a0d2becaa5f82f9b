/*
 * Turns the common animal into a frog with long toes, no tail or outer ears, and eyes on top of
 * its head.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A green frog, whose eyes stand up from its head.</summary>
internal sealed class Frog() : Animal(0x74CC4A, 0xEAF7B4)
{
    public override Ink Iris => 0xD98A1F;

    /// <summary>
    /// Matches the eye bumps, centred at -212 in Head; move them together.
    /// </summary>
    public override float EyeLevel => -213;

    /// <summary>
    /// Inside the pale muzzle, whose top is at -150 - 19 = -169.
    /// </summary>
    public override float MouthLevel => -165;

    public override void Tail(Sketch s) { }

    public override void Leg(Sketch s)
    {
        s.Bold(Tube("M22-46Q40-34 26-12", 22) + Leaf(18, -9, 46, 84, 0.22f) + Leaf(18, -8, 40, 104, 0.2f), Fur, 5);
    }

    public override void Ear(Sketch s) { }

    public override void Head(Sketch s)
    {
        // Joining the bumps to the head makes them one shape.
        s.Bold(Oval(0, -172, 74, 46) + Disc(29, -212, 28).Paired.Moved(4, 0), Fur, 7);
        s.Flat(Oval(Gaze, -150, 46, 19), Belly);
        s.Flat(Puffs(-46, -190, 5, -56, -178, 3.5f, 54, -192, 4), Fur.Dark(0.2f));
        Cheeks(s, -168, 50);
    }

    public override void Snout(Sketch s) => s.Flat(Oval(6, -182, 2.2f, 2.8f).Paired, Fur.Dark(0.55f));
}
