/*
 * Turns the common bird into a chick, with a small size, one-leaf wings and a tuft.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A fluffy yellow chick, new to the world.</summary>
internal sealed class Chick() : Fowl(0xFFDC4A, 0xFFC52E, 0xFFF0A8)
{
    public override Ink Iris => 0x7A4A22;

    public override float Size => 0.62f;

    public override void Tail(Sketch s) => s.Bold(Leaf(-40, -66, 32, -70, 0.5f), Quills, 3);

    public override void Arm(Sketch s) => s.Bold(Leaf(40, -116, 50, 142, 0.42f), Quills, 4);

    public override void Head(Sketch s)
    {
        // Painted before the head, whose top is at -182 - 58 = -240, so the roots at -232 are
        // hidden.
        s.Bold(Leaf(0, -232, 26, -28) + Leaf(0, -232, 30, 8) + Leaf(2, -232, 24, 44), Plumage, 2);
        s.Bold(Oval(0, -182, 68, 58), Plumage, 7);
        Cheeks(s, -162, 46);
        Sheen(s, -38, -221);
    }
}
