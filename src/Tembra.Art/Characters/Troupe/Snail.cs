/*
 * Paints a snail whose shell is part of Tail, together with the foot that trails behind. Leg and
 * Arm stay empty, and the eyestalks take the place of ears.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A snail, who carries his house on his back.</summary>
internal sealed class Snail() : Animal(0xFFD79A, 0xFFEBC8)
{
    private static readonly Ink Shell = 0xE8766A;

    public override Ink Iris => 0x7A4A86;

    public override float Size => 0.82f;

    public override void Tail(Sketch s)
    {
        // The foot comes before the shell: the disc reaches down to y = -20, past the top of the
        // foot at about -34, and so rests on it. The spiral must come last or the disc would cover
        // it.
        s.Bold(Curve("M-150-4Q-120-36-60-34H20V0H-140Q-152 0-150-4Z").Rounded(2), Fur, 5);
        s.Bold(Disc(-66, -88, 68), Shell, 8);
        s.Flat(
            Tube("M-122-62C-110-30-44-28-28-70C-18-110-54-138-86-122C-112-106-104-70-78-70C-62-72-58-92-72-98", 9),
            Shell.Dark(0.35f)
        );
    }

    public override void Leg(Sketch s) { }

    public override void Body(Sketch s) =>
        s.Bold(Curve("M-30-138C-40-100-34-60-46-30Q-50 0-30 0H40Q66 0 58-22C44-50 44-100 32-138Z"), Fur, 6);

    public override void Arm(Sketch s) { }

    public override void Ear(Sketch s)
    {
        s.Bold(Tube("M26-224Q30-252 42-264", 8), Fur, 2);
        // Caps the stalk, covering its end at (42, -264).
        s.Bold(Disc(44, -268, 11), Fur, 3);
    }

    public override void Head(Sketch s)
    {
        s.Bold(Oval(0, -182, 64, 54), Fur, 7);
        Cheeks(s, -162, 45);
        Sheen(s, -36, -216);
    }

    public override void Snout(Sketch s) { }
}
