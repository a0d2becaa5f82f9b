/*
 * Gives the shared animal body a cat's striped tail, pointed ears and whiskered face, with the
 * stripes clipped to the shape they lie on.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A golden cat with a striped tail.</summary>
internal sealed class Cat() : Animal(0xFFC24B, 0xFFF1CF)
{
    private static readonly Ink Stripe = 0xE8922C;

    public override Ink Iris => 0x4FA63C;

    public override void Tail(Sketch s)
    {
        var tail = Tube("M-34-44C-78-30-104-62-88-96Q-80-116-94-132", 19);
        s.Bold(tail, Fur, 4);
        // The clip lasts until the method ends, so anything painted later in Tail is cut to the
        // tail too.
        using var _ = s.Within(tail);
        s.Line("M-70-68L-64-26M-112-74L-78-66M-104-98L-70-104M-108-136H-74", Stripe, 9);
    }

    public override void Ear(Sketch s)
    {
        s.Bold(Polygon(18, -228, 62, -276, 66, -204).Rounded(4), Fur, 4);
        s.Flat(Polygon(34, -232, 57, -259, 59, -216).Rounded(2), 0xFFA7A0);
    }

    public override void Head(Sketch s)
    {
        s.Bold(Skull, Fur, 7);
        // Here the clip closes after the stripes, leaving the muzzle and cheeks unclipped.
        using (s.Within(Skull))
            s.Line("M-6-246V-224M10-246V-218M26-246V-224M-72-178L-54-174M72-178L58-174", Stripe, 7);
        s.Flat(Oval(Gaze, -151, 32, 20), Belly);
        Cheeks(s, -162, 48);
    }

    public override void Snout(Sketch s)
    {
        // Centred on x 0, because Still already places the snout at Gaze.
        s.Flat(Curve("M-8-168Q0-173 8-168Q8-162 0-159Q-8-162-8-168Z"), 0xE8617A);
        Whiskers(s, Stripe.Dark(0.4f));
    }
}
